/** A vertical run of colours over the whole picture. Ids must differ within one picture. */
export const sky = (width, height, colours, id) =>
  `<defs><linearGradient id="${id}" x2="0" y2="1">${colours
    .map(
      (colour, index) => `<stop offset="${(index / (colours.length - 1)) * 0.85}" stop-color="${colour}"/>`,
    )
    .join('')}</linearGradient></defs><rect width="${width}" height="${height}" fill="url(#${id})"/>`;

/**
 * The glow is a radius: the colour is at half strength at 35 percent of it and gone at its edge,
 * and the solid disc takes 18 percent. A glow of 150 has a disc of 27. The id must differ from
 * that of the sky in the same picture, or both would be filled from one gradient.
 */
export const sun = (x, y, glow, colour, id) =>
  `<defs><radialGradient id="${id}"><stop offset="0" stop-color="${colour}"/><stop offset=".35" stop-color="${colour}" stop-opacity=".5"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient></defs><circle cx="${x}" cy="${y}" r="${glow}" fill="url(#${id})"/><circle cx="${x}" cy="${y}" r="${glow * 0.18}" fill="${colour}"/>`;

/**
 * The round caps turn a piece as short as h.01 into a dot, which the signs use for the point of an
 * exclamation mark.
 */
export const stroke = (path, colour, width) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * The first colour fills the water down to the bottom, and the second is laid over its top as a
 * strip of 7 percent of the height. Swapping the two paths would hide the strip.
 */
export const waves = (width, height, top, [near, far]) =>
  `<path d="M0 ${top}H${width}V${height}H0Z" fill="${near}"/><path d="M0 ${top}H${width}V${top + height * 0.07}H0Z" fill="${far}"/>`;

/** A plane in flight, seen from the side; about 130 by 56. */
export const plane = (size, colour) =>
  `<g transform="scale(${size})" fill="${colour}"><path d="M4 34c22-10 70-14 104-12 12 1 20 5 22 10-6 6-16 8-30 8H34C20 40 8 38 4 34z"/><path d="M12 32 2 8h12l18 20z"/><path d="M70 35 40 58h13l42-20z" opacity=".9"/><path d="M66 23 50 10h9l24 13z" opacity=".75"/><path d="M112 27c5 0 9 1 12 3h-12z" fill="#0b2a6b" opacity=".7"/></g>`;

/**
 * Takes 40 by 61 units before scaling; row relies on that height to set the feet on the floor. The
 * cushion is drawn twice, the second time in thin black, so it is a shade darker than the back in
 * any colour.
 */
export const seat = (x, y, size, colour) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M6 8c0-5 4-8 9-8h10c5 0 9 3 9 8v30H6z" fill="${colour}"/><rect x="2" y="34" width="36" height="15" rx="6" fill="${colour}"/><rect x="2" y="34" width="36" height="15" rx="6" fill="#000" opacity=".16"/><rect x="11" y="4" width="18" height="10" rx="4" fill="#fff" opacity=".45"/><path d="M8 49h5v12H8zM27 49h5v12h-5z" fill="#0a1136"/></g>`;

/** An aircraft of the fleet on the ground line, nose to the right; lengths keep the fleet's proportions. */
export function aircraft({ length, isWide = false, isSlim = false, hasSplitWinglet = false }) {
  // The height of the fuselage. It grows evenly around y 52, so the windows at 48 to 52 fit all
  // three; isWide wins over isSlim.
  const body = isWide ? 27 : isSlim ? 17 : 20;
  // Centres the fuselage in 320. The tail reaches 4 further left, so a length above 312 would be
  // cut off.
  const left = (320 - length) / 2;
  const right = left + length;
  const top = 52 - body / 2;
  const bottom = 52 + body / 2;
  const middle = left + length * 0.52;
  // Keeps 46 units free at the tail and at least 32 at the nose, with a window every 7: a length
  // of 244 gives 166 / 7, rounded down to 23.
  const windows = Array.from(
    { length: Math.floor((length - 78) / 7) },
    (_none, index) =>
      `<rect x="${left + 46 + index * 7}" y="48" width="3" height="4" rx="1.500" fill="#173a8c"/>`,
  ).join('');
  // The engine's height; its width is 2.1 times that, and the dark intake fills the last 0.4.
  const engine = isWide ? 15 : isSlim ? 9 : 12;
  return {
    width: 320,
    height: 100,
    svg:
      `<path d="M${left + 8} ${top + 4}L${left - 4} 10h20l24 ${top - 8}z" fill="#035cf7"/>` +
      `<path d="M${left} ${top + 6}Q${left + 26} ${top} ${left + 56} ${top}H${right - 34}Q${right - 8} ${top + 1} ${right} 54Q${right - 8} ${bottom} ${right - 36} ${bottom}H${left + 62}Q${left + 28} ${bottom - 2} ${left} ${top + 6}Z" fill="#eef2fb"/>` +
      `<path d="M${left + 34} ${bottom - 5}H${right - 8}Q${right - 20} ${bottom} ${right - 36} ${bottom}H${left + 62}Q${left + 46} ${bottom} ${left + 34} ${bottom - 5}Z" fill="#b9c4e0"/>` +
      windows +
      `<path d="M${right - 24} ${top + 6}q10 1 15 7h-17z" fill="#0b1650"/>` +
      `<path d="M${middle + 26} ${bottom - 5}L${middle - 50} ${bottom + 20}h14L${middle - 8} ${bottom - 4}z" fill="#8d9cc4"/>` +
      (hasSplitWinglet
        ? `<path d="M${middle - 50} ${bottom + 20}l-9-15h5l11 15zM${middle - 50} ${bottom + 20}l-6 7h5l9-7z" fill="#035cf7"/>`
        : `<path d="M${middle - 50} ${bottom + 20}l-13-9h7l15 9z" fill="#035cf7"/>`) +
      `<rect x="${middle - 6}" y="${bottom + 1}" width="${engine * 2.1}" height="${engine}" rx="${engine / 2}" fill="#5f6f9e"/><rect x="${middle - 6 + engine * 1.7}" y="${bottom + 1}" width="${engine * 0.4}" height="${engine}" rx="2" fill="#0b1650"/>`,
  };
}

/** A voucher with two notches and a tear-off line; 240 by 150. */
export const ticket = (colour, inside) =>
  `<path d="M14 22h212a10 10 0 0 1 10 10v29a14 14 0 0 0 0 28v29a10 10 0 0 1-10 10H14a10 10 0 0 1-10-10V89a14 14 0 0 0 0-28V32a10 10 0 0 1 10-10z" fill="${colour}"/><path d="M160 32v86" stroke="#ffffff" stroke-width="2" stroke-dasharray="5 6" opacity=".7"/>${inside}`;
