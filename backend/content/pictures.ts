/*
 * Draws the CMS's pictures as SVG text and serves them by folder and file name. Small helpers
 * return fragments or whole drawings, which are gathered by kind and then merged into one table
 * keyed "folder/name". The table is filled once, when the module loads, so a request is a plain
 * lookup that ends in the drawing or a 404. Light versions of the icons are not drawn separately
 * but made from the dark ones by swapping the fill colour.
 */
import type { Endpoint } from '../service';
import { refuse } from '../service';

/** The CMS's pictures, drawn here. An answer names one as "/cms/files/<name>.svg". */

const svg = (width: number, height: number, drawing: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${drawing}</svg>`;

/** Icons are filled shapes throughout: the app recolours every fill and leaves strokes alone. */
const icon = (path: string): string => svg(24, 24, `<path fill="#020C41" fill-rule="evenodd" d="${path}"/>`);

/**
 * Drawn for the full box of 24. seatWith() shifts it 3 to the left and shrinks the sign to .52, so
 * a sign's own box of 24 becomes about 12.5 wide and fills the upper right corner from x 11.5 to
 * 24.
 */
const SEAT =
  'M5.1 3.9a1.7 1.7 0 0 1 3.3-.8L11.1 14h6.4a1.75 1.75 0 0 1 0 3.5H10a2 2 0 0 1-1.9-1.5zM12.5 17.5h2V20H18v2H9v-2h3.5z';

/** A seat with the sign of its fare above the cushion: by itself a tick or a lock would read as a status. */
const seatWith = (sign: string): string =>
  svg(
    24,
    24,
    `<g fill="#020C41" fill-rule="evenodd"><path transform="translate(-3)" d="${SEAT}"/><path transform="translate(11.5 -.5) scale(.52)" d="${sign}"/></g>`,
  );

/**
 * Each key becomes a file name, and the route takes only letters and hyphens, so a key with a
 * digit or an underscore could not be fetched. Keep the fill at exactly '#020C41': the light
 * version is made by replacing that text, and a shape in another colour would stay as it is.
 */
const ICONS: Record<string, string> = {
  tail: icon('M3 20 14.5 4H21l-3 16zM13 9.5l-5.2 7.3h8.1L17.5 9z'),
  alliance: icon(
    'M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20zm0 2a8 8 0 1 0 0 16 8 8 0 0 0 0-16zm0 2.5 1.6 3.6 3.9.4-2.9 2.6.8 3.9-3.4-2-3.4 2 .8-3.9-2.9-2.6 3.9-.4z',
  ),
  star: icon('m12 2.5 2.9 6.2 6.8.8-5 4.6 1.3 6.7-6-3.4-6 3.4 1.3-6.7-5-4.6 6.8-.8z'),
  bag: icon(
    'M9 3h6a2 2 0 0 1 2 2v2h2a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2h2V5a2 2 0 0 1 2-2zm0 2v2h6V5zM5 9v10h2V9zm4 0v10h6V9zm8 0v10h2V9z',
  ),
  bed: icon(
    'M2 5h2v8h7V8h7a4 4 0 0 1 4 4v7h-2v-3H4v3H2zm11 5v3h7v-1a2 2 0 0 0-2-2zM7.500 7a2.500 2.500 0 1 1 0 5 2.500 2.500 0 0 1 0-5z',
  ),
  car: icon(
    'M7 5h10l2.200 5.200A2.500 2.500 0 0 1 21 12.500V19h-3v-2H6v2H3v-6.500a2.500 2.500 0 0 1 1.800-2.300zm1.300 2L7 10h10l-1.300-3zM5 12v3h14v-3zm1.500.500h2v2h-2zm9 0h2v2h-2z',
  ),
  cart: icon(
    'M2 3h3.200l.8 3h15l-2.400 9H7.800L4.600 5H2zm4.800 5 1.300 5h9l1.300-5zM9 17a2 2 0 1 1 0 4 2 2 0 0 1 0-4zm8 0a2 2 0 1 1 0 4 2 2 0 0 1 0-4z',
  ),
  coin: icon(
    'M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20zm0 2a8 8 0 1 0 0 16 8 8 0 0 0 0-16zM9 7h4a3.500 3.500 0 0 1 0 7h-2v3H9zm2 2v3h2a1.500 1.500 0 0 0 0-3z',
  ),
  gift: icon(
    'M3 7h4.200a3 3 0 0 1 4.800-3.500A3 3 0 0 1 16.800 7H21v5h-1v9H4v-9H3zm2 2v1h6V9zm8 0v1h6V9zm-7 3v7h5v-7zm7 0v7h5v-7zM9.500 5a1 1 0 0 0 0 2h1V6a1 1 0 0 0-1-1zm5 0a1 1 0 0 0-1 1v1h1a1 1 0 0 0 0-2z',
  ),
  lock: icon(
    'M7 9V7a5 5 0 0 1 10 0v2h1a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2zm2 0h6V7a3 3 0 0 0-6 0zm-3 2v9h12v-9zm5 3h2v3h-2z',
  ),
  lounge: icon(
    'M7 4h10a3 3 0 0 1 3 3v2.200A3 3 0 0 1 22 12v6h-2v2h-2v-2H6v2H4v-2H2v-6a3 3 0 0 1 2-2.800V7a3 3 0 0 1 3-3zm0 2a1 1 0 0 0-1 1v2.200A3 3 0 0 1 8 12v1h8v-1a3 3 0 0 1 2-2.800V7a1 1 0 0 0-1-1zm-2 5a1 1 0 0 0-1 1v4h16v-4a1 1 0 0 0-2 0v3H6v-3a1 1 0 0 0-1-1z',
  ),
  phone: icon(
    'M6.500 2.500 10 7 8.200 9.300a13 13 0 0 0 6.500 6.500L17 14l4.500 3.500-2 4C11 21.500 2.500 13 2.500 4.500zM6 5l-1.400.700C5 12.400 11.600 19 18.300 19.400l.700-1.400-2-1.600-2 1.600A15 15 0 0 1 6 9l1.600-2z',
  ),
  priority: icon('m5 5 7 7-7 7-1.500-1.500L9 12 3.500 6.500zm8 0 7 7-7 7-1.500-1.500L17 12l-5.500-5.500z'),
  upgrade: icon('M12 3l7 7-1.500 1.500L13 7v10h-2V7l-4.500 4.500L5 10zM4 19h16v2H4z'),
  'seat-plain': icon(SEAT),
  'seat-lock': seatWith(
    'M8 10V7.5a4 4 0 0 1 8 0V10h1.5A1.5 1.5 0 0 1 19 11.5v8a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 5 19.5v-8A1.5 1.5 0 0 1 6.5 10zm2 0h4V7.5a2 2 0 0 0-4 0zm1 4v3.5h2V14z',
  ),
  'seat-check': seatWith('m9.6 18.6-6-6L5.5 10.700l4.1 4.100L18.6 5.800l1.9 1.900z'),
  'seat-plus': seatWith('M10.6 4h2.800v6.600H20v2.800h-6.600V20h-2.800v-6.600H4v-2.800h6.600z'),
  'seat-crown': seatWith('M3 7.5 7.5 11 12 4.5 16.5 11 21 7.5 19.2 17H4.800zM4.8 18.500h14.400v2H4.800z'),
  'seat-one': seatWith(
    'M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20zm0 2a8 8 0 1 0 0 16 8 8 0 0 0 0-16zm-.9 3h2v10h-2.200V9.700l-2 .8V8.400z',
  ),
};

/** Gradients carry the name of their picture, as several pictures may stand in one document. */
const sky = (name: string, top: string, bottom: string): string =>
  `<defs><linearGradient id="${name}-sky" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient><radialGradient id="${name}-glow"><stop stop-color="#fff1cf" stop-opacity=".9"/><stop offset="1" stop-color="#fff1cf" stop-opacity="0"/></radialGradient></defs><rect width="800" height="400" fill="url(#${name}-sky)"/>`;

/**
 * The glow's gradient is defined by sky(), so the same drawing must call sky() with the same name;
 * otherwise the fill points at nothing. The small disc comes second in order to lie on top of the
 * glow.
 */
const sun = (name: string, x: number, y: number): string =>
  `<circle cx="${x}" cy="${y}" r="130" fill="url(#${name}-glow)"/><circle cx="${x}" cy="${y}" r="30" fill="#fff1cf"/>`;

/**
 * The transform works from right to left: the leaf is turned first and then mirrored when side is
 * -1. The same turn therefore lifts or lowers a leaf alike on both sides of the trunk.
 */
const leaf = (turn: number, side: 1 | -1): string =>
  `<path d="M0 0C26-26 64-26 92 4 62-8 30-6 0 0z" transform="scale(${side} 1) rotate(${turn})"/>`;

/**
 * Four turns on two sides give eight leaves. The mirrored ones are turned 6 degrees further, so
 * that the crown is not perfectly symmetrical.
 */
const LEAVES = [-62, -28, 4, 36].flatMap((turn) => [leaf(turn, 1), leaf(turn + 6, -1)]).join('');

/**
 * The point given is the top of the trunk, not its foot. The trunk is 168 long before scaling, so
 * palm(150, 176, 1.1) stands at about 176 + 185 = 361, on the sand. The leaves follow the trunk so
 * that they cover its top.
 */
const palm = (x: number, y: number, scale: number): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})" fill="#083a4d"><path d="M-5 168C-2 110 4 60-3 0h7c8 60 3 112 6 168z"/>${LEAVES}</g>`;

/**
 * Left edge, width and height of each house; all stand on the bottom edge at 400.
 */
const houses: [x: number, width: number, height: number][] = [
  [20, 66, 96],
  [96, 50, 60],
  [156, 76, 128],
  [242, 44, 78],
  [296, 60, 168],
  [366, 82, 110],
  [458, 36, 196],
  [504, 66, 122],
  [580, 50, 158],
  [640, 58, 92],
  [708, 72, 132],
];

/**
 * Draws the wall first and the lit windows over it. Windows that are not lit are simply left out.
 */
const house = ([x, width, height]: (typeof houses)[number]): string => {
  // A height of 96 gives floor(76 / 22) = 3 rows, with window tops at 320, 342 and 364. Taking off
  // 20 first keeps at least 17 of plain wall below the last row.
  const rows = Math.floor((height - 20) / 22);
  // Which windows are dark follows from row, column and x, not from chance, so the picture is the
  // same on each start. For the house at x 20, the sums in the first row are 20 and 21: the left
  // window is lit and the right one, divisible by 3, stays dark. Adding x gives neighbouring
  // houses different patterns.
  const windows = Array.from({ length: rows }, (_row, row) =>
    [12, width - 20]
      .filter((_column, column) => (row * 2 + column + x) % 3 !== 0)
      .map((left) => `<rect x="${x + left}" y="${400 - height + 16 + row * 22}" width="7" height="9"/>`)
      .join(''),
  ).join('');
  return `<rect x="${x}" y="${400 - height}" width="${width}" height="${height}" fill="#1b1f5e"/><g fill="#ffd28a">${windows}</g>`;
};

/**
 * Shapes are painted in the order written: the sky covers the whole 800 by 400 and has to come
 * first, then the sun, then the land from far to near. The name given to sky() and sun() is the
 * key itself, which keeps the gradient ids apart.
 */
const LANDSCAPES: Record<string, string> = {
  beach: svg(
    800,
    400,
    `${sky('beach', '#0b2a6b', '#4fa3e6')}${sun('beach', 600, 190)}<path fill="#0b86a5" d="M0 262h800v138H0z"/><path fill="#0fa3b8" d="M0 284c130-14 260 12 400 2s270-12 400 4v110H0z"/><path fill="#f4dcae" d="M0 340c140-34 300-14 430 16s260 10 370-10v54H0z"/>${palm(150, 176, 1.1)}${palm(214, 214, 0.8)}`,
  ),
  city: svg(
    800,
    400,
    `${sky('city', '#2a2068', '#ff9c7a')}${sun('city', 240, 190)}<path fill="#4a3590" d="M0 290 130 200l90 40 130-120 150 140 120-50 180 90v110H0z"/>${houses.map(house).join('')}`,
  ),
  mountains: svg(
    800,
    400,
    `${sky('mountains', '#12406f', '#ffd9a8')}${sun('mountains', 560, 170)}<path fill="#5c83a8" d="M0 300 190 130l110 90 150-140 160 150 190-80v250H0z"/><path fill="#fff" d="m450 80 46 43-26-4-20 16-20-14-28 4zM190 130l36 30-22-3-14 12-16-12-18 3z"/><path fill="#2c5d68" d="M0 330c170-70 290 10 420-10s250-50 380 10v70H0z"/><path fill="#143f47" d="M0 372c200-40 380 6 540-8s180-10 260 2v34H0z"/>`,
  ),
};

/**
 * Back and cushion take the section's colour; legs, armrest, shadow and highlights are the same
 * for every section.
 */
const seat = (colour: string): string =>
  svg(
    240,
    240,
    `<ellipse cx="124" cy="222" rx="88" ry="10" fill="#020C41" opacity=".12"/><rect x="84" y="172" width="12" height="44" rx="4" fill="#81859e"/><rect x="160" y="172" width="12" height="44" rx="4" fill="#81859e"/><rect x="54" y="20" width="76" height="150" rx="22" fill="${colour}" transform="rotate(-8 92 95)"/><rect x="60" y="28" width="54" height="36" rx="14" fill="#fff" opacity=".35" transform="rotate(-8 92 95)"/><rect x="76" y="132" width="120" height="46" rx="20" fill="${colour}"/><rect x="76" y="156" width="120" height="22" rx="11" fill="#020C41" opacity=".18"/><rect x="96" y="104" width="88" height="14" rx="7" fill="#404870"/>`,
  );

/** Colour of each section of the cabin. */
export const SECTION_COLOURS = {
  standard: '#4F8DFD',
  zqPlus: '#25A661',
  preferred: '#7A5AF0',
  summit: '#035CF7',
  exitRow: '#F08A24',
};

/** Colour of each level's emblem. */
const LEVEL_COLOURS = {
  classic: '#09BCA6',
  silver: '#8E939F',
  gold: '#C9A377',
  platinum: '#67686B',
  titanium: '#7F82A8',
  paladinHalcon: '#363535',
};

/**
 * A white star on a disc of the given colour, used for the levels and for the deal offer.
 */
const emblem = (colour: string): string =>
  svg(
    48,
    48,
    `<circle cx="24" cy="24" r="22" fill="${colour}"/><path fill="#fff" d="m24 11 3.800 8 8.800 1.100-6.500 6 1.700 8.700-7.800-4.300-7.800 4.300 1.700-8.700-6.500-6 8.800-1.100z"/>`,
  );

/**
 * Keys hold one slash, as the route has one folder and one file. Each icon is entered twice, for
 * example as icons/star and icons/star-light. If two groups gave the same key, the later one would
 * win without notice.
 */
const PICTURES: Record<string, string> = {
  ...Object.fromEntries(
    Object.entries(LEVEL_COLOURS).map(([name, colour]) => [`icons/level-${name}`, emblem(colour)]),
  ),
  ...Object.fromEntries(
    Object.entries(ICONS).flatMap(([name, drawing]) => [
      [`icons/${name}`, drawing],
      // For dark ground.
      [`icons/${name}-light`, drawing.replaceAll('#020C41', '#FFFFFF')],
    ]),
  ),
  ...Object.fromEntries(Object.entries(LANDSCAPES).map(([name, drawing]) => [`landscapes/${name}`, drawing])),
  ...Object.fromEntries(
    Object.entries(SECTION_COLOURS).map(([name, colour]) => [`seats/${name}`, seat(colour)]),
  ),
  'offers/deal': emblem('#035CF7'),
  'offers/car': svg(
    320,
    180,
    '<ellipse cx="160" cy="150" rx="140" ry="10" fill="#020C41" opacity=".14"/><path fill="#FCC732" d="M24 116c0-16 12-22 30-25l34-6 30-31c6-6 13-9 22-9h68c11 0 19 4 26 12l24 28 22 4c14 3 20 11 20 24v17c0 7-4 10-10 10H34c-7 0-10-4-10-10z"/><path fill="#020C41" opacity=".8" d="m104 84 22-23c4-4 8-6 14-6h22v29zm68-29h34c7 0 12 2 16 7l18 22h-68z"/><g fill="#020C41"><circle cx="88" cy="138" r="24"/><circle cx="240" cy="138" r="24"/></g><g fill="#C9CCD8"><circle cx="88" cy="138" r="11"/><circle cx="240" cy="138" r="11"/></g><rect x="280" y="102" width="16" height="9" rx="4" fill="#FF5BA6"/>',
  ),
};

const picture: Endpoint = {
  service: 'picture',
  family: 'CMS_URL',
  method: 'GET',
  path: 'files/:folder/:file{[a-zA-Z-]+\\.svg}',
  // For icons/seat-lock-light.svg the key is "icons/seat-lock-light". The response is built by
  // hand because a browser shows the text as a picture only with the SVG content type.
  handle: ({ params }) => {
    const drawing = PICTURES[`${params.folder}/${params.file?.replace('.svg', '')}`];
    return drawing
      ? new Response(drawing, { headers: { 'Content-Type': 'image/svg+xml' } })
      : refuse(404, 'FILE_NOT_FOUND');
  },
};

export const pictureEndpoints = [picture];
