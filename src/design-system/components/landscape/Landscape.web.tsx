/*
 * Draws an airport's landscape as SVG text and shows it as an ordinary image with a data URL. The
 * finished URL is kept by airport code for as long as the module lives, so each landscape is built
 * once, however many images show it. Width and height stay out of the key because they only style
 * the image.
 */
import { HEIGHT, WIDTH } from './drawing';
import type { LandscapeProps } from './Landscape';
import type { Outline } from './scene';
import { GLOW, SKY_STOPS, sceneOf } from './scene';

/**
 * Opacity needs its default here, or the text would say "undefined".
 */
const drawOutline = ({ color, line, opacity = 1, path }: Outline): string => {
  const ink = line
    ? `fill="none" stroke="${color}" stroke-width="${line}" stroke-linecap="round" stroke-linejoin="round"`
    : `fill="${color}"`;
  return `<path d="${path}" ${ink} opacity="${opacity}"/>`;
};

function draw(airport: string): string {
  const { light, outlines, sun } = sceneOf(airport);
  const [x, y] = sun;
  const sky = light.sky.map((color, index) => `<stop offset="${SKY_STOPS[index]}" stop-color="${color}"/>`);
  const glow = GLOW.stops.map(
    ([offset, opacity]) => `<stop offset="${offset}" stop-color="${light.disc}" stop-opacity="${opacity}"/>`,
  );
  // The plain ids cannot clash between pictures, since each image is a document of its own.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">
<linearGradient id="sky" x2="0" y2="1">${sky.join('')}</linearGradient>
<radialGradient id="glow">${glow.join('')}</radialGradient>
<path d="M0 0H${WIDTH}V${HEIGHT}H0Z" fill="url(#sky)"/>
<circle cx="${x}" cy="${y}" r="${light.discSize * GLOW.size}" fill="url(#glow)"/>
<circle cx="${x}" cy="${y}" r="${light.discSize}" fill="${light.disc}"/>
${outlines.map(drawOutline).join('')}</svg>`;
}

const pictures = new Map<string, string>();

function pictureOf(airport: string): string {
  const known = pictures.get(airport);
  if (known) return known;
  // Encoding is needed because the # of a colour would otherwise end the URL and start a fragment.
  const picture = `data:image/svg+xml,${encodeURIComponent(draw(airport))}`;
  pictures.set(airport, picture);
  return picture;
}

/** In the browser the drawing is one picture: a list of trips scrolls over dozens of them. */
export const Landscape = ({ airport, height, width }: LandscapeProps) => (
  <img
    alt=""
    draggable={false}
    src={pictureOf(airport)}
    style={{ display: 'block', width, height, objectFit: 'cover', objectPosition: 'bottom' }}
  />
);
