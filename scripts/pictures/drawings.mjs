/*
 * Describes pictures as plain objects holding a size, SVG markup and, where the defaults do not
 * fit, a folder, a scale or opacity; draw.mjs takes these apart, wraps the markup in an svg
 * element of that size and takes a screenshot. The helpers only build text: some return bare
 * markup to be joined with more, others a finished entry. Markup that is joined later is painted
 * over what stands before it, so the order of joining is the order of depth. The table calls the
 * helpers while the module loads, so constants and arrow functions must stand above it.
 */
import { aircraft, plane, seat, sky, stroke, sun, ticket, waves } from './shapes.mjs';

/**
 * These shared colours go into the markup as they are, so each must be text that an SVG fill or
 * stroke accepts. The gift boxes and the shapes module spell out the same blue themselves and do
 * not follow a change made here.
 */
const NAVY = '#020c41';
const BLUE = '#035cf7';
const PINK = '#ff5ba6';
const SAND = '#f4dcae';

/** A white sign for the document scanner, on a grid of 24. */
const sign = (path) => ({ width: 24, height: 24, scale: 3, svg: stroke(path, '#ffffff', 1.8) });

/**
 * The outline closes itself with z, and that lets cameraFlashOff append a second subpath, M4 4l16
 * 16, as the line that strikes it out. Both parts then share one stroke.
 */
const FLASH = 'M13 3 6 13.500h5L10.500 21 18 10.500h-5z';

/** A row of seats over the colour of its section. */
const cabin = (tint, seats) => ({
  width: 342,
  height: 120,
  isOpaque: true,
  svg:
    sky(342, 120, ['#0b1650', tint], 'cabin') +
    `<path d="M0 92H342V120H0Z" fill="${NAVY}" opacity=".45"/>` +
    [0, 1, 2, 3]
      .map(
        (place) =>
          `<rect x="${26 + place * 82}" y="14" width="34" height="46" rx="16" fill="#dceaff" opacity=".85"/>`,
      )
      .join('') +
    seats,
});

/**
 * Shares the 342 points of a cabin's width, less the margin on both sides, evenly among the seats.
 * Six seats with the margin of 24 get (342 - 48) / 6 = 49 points each and start at 28, 77, 126 and
 * so on. A seat is 61 units high, so with its top at 112 - 62 * size its feet end at 112 - size,
 * near the same floor for any size. The exit row passes 60, which puts its first seat at 64, clear
 * of the door that ends at 50.
 */
const row = (count, size, colour, from = 24) =>
  Array.from({ length: count }, (_none, index) =>
    seat(from + index * ((342 - from * 2) / count) + 4, 112 - 62 * size, size, colour),
  ).join('');

/**
 * Half of the mark. The mark draws it a second time, turned by 180 degrees about 20.485 15.635,
 * the middle of the 40.97 by 31.27 box, so the corner at .4 .4 lands on 40.57 30.87. If the extent
 * of this outline changes, the numbers in the mark and the scale of the launch picture must change
 * with it.
 */
const WING = 'M.4.4h37C26.4 8.4 15.2 17 4.2 27.4c5.2-7 11-13 17.2-18.2h-9C6.2 9.2 2 6 .4.4Z';

/** The airline's mark in the middle of a square; it is 41 by 31 before it is scaled. */
const mark = (side, scale) =>
  `<g fill="#ffffff" transform="translate(${(side - 40.97 * scale) / 2} ${(side - 31.27 * scale) / 2}) scale(${scale})"><path d="${WING}"/><path transform="rotate(180 20.485 15.635)" d="${WING}"/></g>`;

/** A full page of the first run: one scene with room for the words below. */
const page = (colours, scene) => ({
  width: 390,
  height: 420,
  isOpaque: true,
  svg: sky(390, 420, colours, 'page') + scene,
});

/** Lies behind a tab and fades into it towards the top, so the upper third is only sky. */
const backdrop = (colours, scene) => ({
  folder: 'src/app/tabs/pictures',
  width: 390,
  height: 590,
  isOpaque: true,
  svg: sky(390, 590, colours, 'backdrop') + scene,
});

/**
 * Closes an open outline along the bottom of a backdrop, so 590 must stay the height that backdrop
 * uses. The outline has to start at x 0 and end at the right edge, because V590 drops straight
 * down from its last point. The one in booker runs 0 + 200 + 190 = 390 points across and ends at y
 * 536.
 */
const ridge = (outline, fill, opacity = 1) =>
  `<path d="${outline}V590H0Z" fill="${fill}" opacity="${opacity}"/>`;

/**
 * The contents are placed from the card's own upper left corner, since the group is moved as a
 * whole, and nothing clips them to the card. The shadow is the same rectangle 8 points lower; it
 * must come first, or it would darken the card.
 */
const card = (x, y, width, height, fill, inside) =>
  `<g transform="translate(${x} ${y})"><rect width="${width}" height="${height}" rx="12" fill="#000" opacity=".18" transform="translate(0 8)"/><rect width="${width}" height="${height}" rx="12" fill="${fill}"/>${inside}</g>`;

/**
 * Stands for a line of text. The radius is half the height, which makes the ends round: a bar 16
 * high gets a radius of 8. The position is the upper left corner, not the middle of the line.
 */
const bar = (x, y, width, fill, height = 8) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${fill}"/>`;

/**
 * Lays 9 by 9 cells from the upper left corner given, so the pattern is nine times the size wide.
 * On the boarding pass that is 108 points, from 45 to 153 on a card of 198, which leaves 45 on
 * both sides. The cells depend on their index alone, so each run draws the same pattern.
 */
const squares = (x, y, size, fill) =>
  Array.from({ length: 81 }, (_none, index) => {
    const column = index % 9;
    const line = Math.floor(index / 9);
    // Marks blocks of three by three cells in the upper left, the upper right and the lower left.
    // The lower right is left out on purpose of the pattern and is filled like the middle.
    const isCorner = (column < 3 && line < 3) || (column > 5 && line < 3) || (column < 3 && line > 5);
    const isDark = isCorner ? !(column % 6 === 1 && line % 6 === 1) : (index * 37 + line * 11) % 5 < 2;
    // The extra 0.3 makes neighbours overlap, so no hairline shows between two dark cells. A light
    // cell draws nothing and lets the ground show through.
    return isDark
      ? `<rect x="${x + column * size}" y="${y + line * size}" width="${size + 0.3}" height="${size + 0.3}" fill="${fill}"/>`
      : '';
  }).join('');

/**
 * Scatters 46 pieces without chance, so a picture comes out the same on each run.
 */
const confetti = (width, height) =>
  Array.from({ length: 46 }, (_none, index) => {
    // The remainder wraps the steps back into the picture: in a width of 390, piece 6 stands at
    // 438 - 390 = 48. A width that is a multiple of 73 would line the pieces up in a few columns,
    // and a height that is a multiple of 41 would do so in rows.
    const x = (index * 73) % width;
    const y = (index * 41) % height;
    const fill = [PINK, SAND, '#5aa2ff', '#ffffff'][index % 4];
    // Turns the piece about its own upper left corner; without the centre in rotate it would swing
    // around the origin of the picture and could leave it.
    return `<rect x="${x}" y="${y}" width="5" height="9" rx="1.500" fill="${fill}" opacity=".75" transform="rotate(${(index * 47) % 180} ${x} ${y})"/>`;
  }).join('');

/**
 * The lid is 80 units wide and the box ends at 76, both before scaling, and x and y give the upper
 * left corner. To centre it, take half of what the width leaves: at 2.25 it is 180 wide, so in 390
 * points it starts at 105.
 */
const gift = (x, y, size) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><rect x="4" y="24" width="72" height="52" rx="5" fill="${BLUE}"/><rect y="14" width="80" height="18" rx="4" fill="#3c83ff"/><path d="M34 14h12v62H34z" fill="${SAND}"/><path d="M40 14C28-8 8 2 18 12c4 4 14 3 22 2zm0 0C52-8 72 2 62 12c-4 4-14 3-22 2z" fill="none" stroke="${SAND}" stroke-width="5"/></g>`;

/**
 * Measures in shares of the picture, so it suits heights of 260 and 420 alike. The waves come
 * after the sun and hide the part of its glow that falls below the horizon at 0.66 of the height.
 * The sand comes last and covers the water's lower edge. The gradient's id is fixed, so a picture
 * can hold one coast and no other gradient of that name.
 */
const coast = (width, height) =>
  sun(width * 0.72, height * 0.5, height * 0.44, '#fff1cf', 'coast') +
  waves(width, height, height * 0.66, ['#0fa3b8', '#0b86a5']) +
  `<path d="M0 ${height}V${height * 0.87}Q${width * 0.3} ${height * 0.78} ${width * 0.58} ${height * 0.88}T${width} ${height * 0.9}V${height}Z" fill="${SAND}"/>`;

/** Every picture that ships with the app, by file name; sizes in points. */
/** A carrier's sign on a disc of its colour. */
const logo = (colour, sign) => ({
  folder: 'src/pickers/carriers/logos',
  width: 32,
  height: 32,
  scale: 3,
  svg: `<circle cx="16" cy="16" r="16" fill="${colour}"/><g fill="#ffffff">${sign}</g>`,
});

/** A wrapped present seen over one corner: its lid, its lit and its shaded side, and a ribbon. */
const giftBox = (lid, lit, shade, ribbon) => ({
  folder: 'src/member/tiers/boxes',
  width: 120,
  height: 120,
  svg: `<path d="M20 54 60 72v40L20 94z" fill="${lit}"/><path d="m100 54-40 18v40l40-18z" fill="${shade}"/>
    <path d="m20 58 40 18 40-18v5L60 81 20 63z" opacity=".14"/>
    <path d="m15 45 45 20v12L15 57z" fill="${lit}"/><path d="M105 45 60 65v12l45-20z" fill="${shade}"/>
    <path d="m60 25 45 20-45 20-45-20z" fill="${lid}"/>
    <g fill="${ribbon}"><path d="m33 53 45-20 9 4-45 20zM33 37l9-4 45 20-9 4z"/>
    <path d="m33 53 9 4v47l-9-4z" opacity=".9"/><path d="m87 53-9 4v47l9-4z" opacity=".72"/></g>
    <path d="M60 43C34 42 34 14 48 17c7 2 11 15 12 26 1-11 5-24 12-26 14-3 14 25-12 26z" fill="none" stroke="${ribbon}" stroke-width="5" stroke-linejoin="round"/>`,
});

/**
 * A key is both the file's name and the argument that picks the drawing. Setting or dropping
 * isOpaque changes the extension between jpg and png, and the file written before stays where it
 * is. The pixels are the size times the scale, which is 2 unless given: launch comes out at 96 * 4
 * = 384.
 */
export const drawings = {
  ZQX_BOX_Clasico: giftBox('#88E8E1', '#60BFB8', '#3D9C95', '#035CF7'),
  ZQX_BOX_Plata: giftBox('#EAE9E7', '#D7D3CF', '#BDBAB8', '#035CF7'),
  ZQX_BOX_Oro: giftBox('#D9BC96', '#BA9568', '#A37F54', '#035CF7'),
  ZQX_BOX_Platino: giftBox('#CBC5BC', '#B2ABA1', '#979188', '#035CF7'),
  ZQX_BOX_Titanio: giftBox('#686D87', '#55596E', '#3F4358', '#A2A4C0'),
  ZQX_BOX_PH: giftBox('#4C5051', '#3A3D3E', '#2C2E2F', '#C9A377'),
  ZQ: logo(BLUE, mark(32, 0.48)),
  DL: logo('#0f8a7a', '<path d="M6 13c5-1 8 1 10 4 2-5 6-8 11-8-4 3-6 7-7 11l-4 4c-2-6-5-9-10-11z"/>'),
  V2: logo('#e0662b', '<path d="M17 6c5 4 7 9 7 15h-7zM15 11v10H9zM8 23h17l-3 3H11z"/>'),
  B5: logo('#5b4bd6', '<path d="m16 5 2.6 8.4L27 16l-8.4 2.6L16 27l-2.6-8.4L5 16l8.4-2.6z"/>'),
  N7: logo('#2d86c9', '<path d="M11 22a4.5 4.5 0 0 1-.5-9 6 6 0 0 1 11.5 1 4 4 0 0 1 0 8z"/>'),
  T8: logo('#b8327a', '<path d="M9 25V14a6 6 0 0 1 6-6h3c5 0 8 3 8 7H16c2 4 0 9-7 10z"/>'),
  icon: {
    folder: 'assets',
    width: 1024,
    height: 1024,
    scale: 1,
    svg: `<rect width="1024" height="1024" fill="${BLUE}"/>${mark(1024, 15)}`,
  },
  // Phones cut this one into a shape of their own and need room around the mark.
  iconForeground: { folder: 'assets', width: 1024, height: 1024, scale: 1, svg: mark(1024, 11) },
  launch: { folder: 'assets', width: 96, height: 96, scale: 4, svg: mark(96, 96 / 40.97) },

  cameraAlert: sign('M12 4 21 19.500H3zM12 10v4.500M12 17h.01'),
  cameraBack: sign('M15 5l-7 7 7 7'),
  cameraFlashOff: sign(`${FLASH}M4 4l16 16`),
  cameraFlashOn: sign(FLASH),
  cameraInfo: sign('M12 3.500a8.500 8.500 0 1 0 0 17 8.500 8.500 0 0 0 0-17zM12 11v5M12 8h.01'),

  default: {
    width: 390,
    height: 260,
    isOpaque: true,
    svg:
      sky(390, 260, ['#0b2a6b', '#2f7fd6', '#ffd9a8'], 'default') +
      coast(390, 260) +
      `<g transform="translate(76 62) rotate(-8)">${plane(0.9, '#ffffff')}</g>`,
  },

  seatTourist: cabin('#2b4a8f', row(6, 0.8, '#7fa4e8')),
  seatZqPlus: cabin('#0b6a8f', row(5, 0.9, '#4fc3e0')),
  seatPreferred: cabin('#5b3fa8', row(6, 0.8, '#b79bff')),
  seatSummit: cabin('#8f6a2b', row(3, 1.2, SAND, 30)),
  seatExit: cabin(
    '#1d7a4f',
    row(4, 0.8, '#7fd6a8', 60) +
      `<rect x="8" y="22" width="42" height="92" rx="8" fill="#0f5c39"/>${stroke('M29 52v28M21 72l8 8 8-8', '#ffffff', 3)}`,
  ),
  exitLeft: { width: 24, height: 24, scale: 3, svg: stroke('M14 5l-7 7 7 7M20 5v14', '#25a661', 2.4) },
  exitRight: { width: 24, height: 24, scale: 3, svg: stroke('M10 5l7 7-7 7M4 5v14', '#25a661', 2.4) },

  scanHelp: {
    width: 342,
    height: 220,
    svg:
      card(
        66,
        28,
        210,
        150,
        '#173a8c',
        `<circle cx="48" cy="56" r="19" fill="${SAND}"/><path d="M16 108c2-24 16-30 32-30s30 6 32 30z" fill="${SAND}"/>${bar(100, 42, 86, '#ffffff')}${bar(100, 60, 62, '#9db8ee')}${bar(100, 78, 74, '#9db8ee')}${bar(16, 122, 178, '#dceaff', 5)}${bar(16, 133, 178, '#dceaff', 5)}`,
      ) + stroke('M40 44V14h34M302 44V14h-34M40 166v30h34M302 166v30h-34', BLUE, 5),
  },

  aircraft737Max7: aircraft({ length: 218, hasSplitWinglet: true }),
  aircraft737Max8: aircraft({ length: 244, hasSplitWinglet: true }),
  aircraft737Max9: aircraft({ length: 262, hasSplitWinglet: true }),
  aircraft787Dash8: aircraft({ length: 268, isWide: true }),
  aircraft787Dash9: aircraft({ length: 296, isWide: true }),
  aircraftE190: aircraft({ length: 210, isSlim: true }),

  error: {
    width: 240,
    height: 180,
    svg:
      '<ellipse cx="120" cy="158" rx="84" ry="10" fill="#8a93b8" opacity=".25"/>' +
      `<path d="M62 132a32 32 0 0 1 4-64 46 46 0 0 1 88-10 38 38 0 0 1 24 74z" fill="#8fb4f7"/><path d="M62 132a32 32 0 0 1 4-64c-2 30 22 50 60 50 30 0 52-8 66-22a38 38 0 0 1-14 36z" fill="#5a8ff0"/>` +
      stroke('M120 66v30M120 110h.01', '#ffffff', 9),
  },

  onboardingWelcome: page(
    ['#0b2a6b', '#2f7fd6', '#ffd9a8'],
    `${coast(390, 420)}<g transform="translate(92 110) rotate(-10)">${plane(1.5, '#ffffff')}</g>`,
  ),
  onboardingBoardingPass: page(
    ['#141b52', '#5b3fa8', '#ff9c7a'],
    sun(110, 250, 150, '#ffe3c2', 'pass') +
      `<g transform="rotate(-7 195 210)">${card(
        96,
        64,
        198,
        290,
        '#ffffff',
        `${bar(20, 22, 60, '#9aa3c4')}${bar(20, 42, 46, NAVY, 16)}${bar(132, 42, 46, NAVY, 16)}${stroke('M82 50h34M108 42l8 8-8 8', BLUE, 3)}<path d="M14 88H184" stroke="#c9cfe4" stroke-width="2" stroke-dasharray="6 6"/>${bar(20, 104, 40, PINK, 12)}${bar(84, 104, 26, NAVY, 12)}${bar(134, 104, 40, NAVY, 12)}${squares(45, 142, 12, NAVY)}`,
      )}</g>`,
  ),
  onboardingFlightStatus: page(
    ['#06264f', '#0b6a8f', '#8fe0d8'],
    `<path d="M-20 330C90 120 300 120 410 300" fill="none" stroke="#ffffff" stroke-width="3" stroke-dasharray="3 11" stroke-linecap="round" opacity=".8"/><g transform="translate(128 126) rotate(-4)">${plane(1.1, '#ffffff')}</g>` +
      card(
        50,
        232,
        290,
        120,
        '#ffffff',
        `<circle cx="26" cy="28" r="5" fill="#25a661"/>${bar(40, 24, 70, '#25a661')}${bar(20, 54, 62, NAVY, 20)}${bar(208, 54, 62, NAVY, 20)}${stroke('M100 64h34M158 64h32', '#9aa3c4', 3)}<circle cx="146" cy="64" r="7" fill="${BLUE}"/>${bar(20, 90, 44, '#9aa3c4')}${bar(226, 90, 44, '#9aa3c4')}`,
      ),
  ),
  onboardingRewards: page(
    ['#2b0f4f', '#a83f8a', '#ffc48a'],
    sun(195, 220, 190, '#fff1cf', 'rewards') + confetti(390, 420) + gift(105, 130, 2.25),
  ),

  booker: backdrop(
    ['#0b2a6b', '#1a56a8', '#4a94dc', '#ffd9a8'],
    sun(112, 396, 150, '#fff1cf', 'booker') +
      '<path d="M190 462l56-34 28 10 48-40 68 44v20Z" fill="#3f7396"/>' +
      waves(390, 590, 460, ['#0e9fb4', '#0b84a3']) +
      stroke('M72 474h80M90 486h44M40 514h56M250 500h84', '#ffffff66', 2) +
      ridge('M0 556q100-34 200-6t190-14', SAND),
  ),

  loginHero: {
    width: 390,
    height: 300,
    isOpaque: true,
    svg:
      sky(390, 300, ['#141b52', '#5b3fa8', '#ff9c7a'], 'hero') +
      sun(280, 176, 120, '#ffe3c2', 'hero-sun') +
      '<path d="M0 224l62-46 44 20 66-62 84 70 50-24 84 48V300H0Z" fill="#3a2c7a" opacity=".85"/><path d="M0 262q90-34 190-12t200 0V300H0Z" fill="#1b1f5e"/>' +
      `<g transform="translate(168 101) rotate(-12)">${plane(1, '#ffffff')}</g>`,
  },
  anniversaryHeader: {
    width: 390,
    height: 160,
    isOpaque: true,
    svg: sky(390, 160, [NAVY, BLUE], 'party') + confetti(390, 160) + gift(155, 36, 1),
  },
  anniversaryCardDark: {
    width: 342,
    height: 140,
    isOpaque: true,
    svg: sky(342, 140, ['#0f184b', '#26307a'], 'dark') + confetti(342, 140) + gift(232, 30, 1),
  },
  anniversaryCardLight: {
    width: 342,
    height: 140,
    isOpaque: true,
    svg: sky(342, 140, ['#ffffff', '#dceaff'], 'light') + confetti(342, 140) + gift(232, 30, 1),
  },

  mealVoucher: {
    width: 240,
    height: 150,
    svg: ticket(
      BLUE,
      `<circle cx="88" cy="75" r="34" fill="#ffffff"/><circle cx="88" cy="75" r="23" fill="#dceaff"/>${stroke('M36 46v18a7 7 0 0 0 14 0V46M43 71v34M43 46v14M138 46c-9 8-9 26 0 32v27', '#ffffff', 4)}${bar(176, 56, 34, '#ffffff')}${bar(176, 74, 24, '#9dc0ff')}`,
    ),
  },
  wallet: {
    width: 342,
    height: 180,
    isOpaque: true,
    svg:
      sky(342, 180, ['#0b2a6b', BLUE], 'wallet') +
      '<path d="M-10 150C70 60 160 190 352 50V190H-10Z" fill="#ffffff" opacity=".09"/><path d="M-10 180C110 90 190 200 352 100V190H-10Z" fill="#ffffff" opacity=".11"/><circle cx="300" cy="34" r="60" fill="#ffffff" opacity=".07"/>',
  },
  carRental: {
    width: 342,
    height: 160,
    isOpaque: true,
    svg:
      sky(342, 160, ['#2f7fd6', '#ffd9a8'], 'road') +
      sun(270, 84, 70, '#fff1cf', 'road-sun') +
      '<path d="M0 106l70-30 54 16 60-34 70 36 88-16v50H0Z" fill="#2c6a7a" opacity=".8"/><path d="M0 118H342V160H0Z" fill="#26304f"/><path d="M0 141H342" stroke="#ffffff" stroke-width="3" stroke-dasharray="22 18" opacity=".7"/>' +
      `<path d="M84 128v-18c0-5 3-8 8-9l20-4 20-18c3-3 6-4 10-4h42c5 0 9 2 12 5l18 17 24 5c6 1 9 5 9 11v15z" fill="#ffd23c"/><path d="M124 97l15-13c2-2 4-3 7-3h16v16zM168 81h17c3 0 6 1 8 3l13 13h-38z" fill="${NAVY}" opacity=".75"/>` +
      [118, 214]
        .map(
          (x) =>
            `<circle cx="${x}" cy="128" r="14" fill="#10162e"/><circle cx="${x}" cy="128" r="6" fill="#c9cfe4"/>`,
        )
        .join(''),
  },
};
