/**
 * Writes the coasts and borders of the flight map, from Natural Earth's public-domain data:
 * node scripts/pictures/outlines.mjs
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { gzipSync } from 'node:zlib';
import { geoArea } from 'd3-geo';
import { feature, mesh } from 'topojson-client';
import { presimplify, simplify, sphericalTriangleArea } from 'topojson-simplify';

const STEPS_PER_DEGREE = 20;
/** In steradians: the least that a point must add to an outline, and the smallest island. */
const LEAST_DETAIL = 1.8e-6;
const LEAST_ISLAND = 1e-5;
const MOST_BYTES = 45_000;

const source = createRequire(import.meta.url).resolve('world-atlas/countries-50m.json');
const world = simplify(
  presimplify(JSON.parse(readFileSync(source, 'utf8')), sphericalTriangleArea),
  LEAST_DETAIL,
);

const rounded = (line) => line.map((point) => point.map((degrees) => Math.round(degrees * STEPS_PER_DEGREE)));

const written = (line) =>
  rounded(line)
    .flatMap(([x, y], index, all) => [x - (all[index - 1]?.[0] ?? 0), y - (all[index - 1]?.[1] ?? 0)])
    .map((step) => step.toString(36))
    .join(' ');

/** Rounding can turn a sliver inside out, and it would then cover the globe. Nobody flies to Antarctica. */
function isWanted([coast]) {
  const ring = rounded(coast).map((point) => point.map((steps) => steps / STEPS_PER_DEGREE));
  const area = geoArea({ type: 'Polygon', coordinates: [ring] });
  return area > LEAST_ISLAND && area < 2 * Math.PI && coast.some(([, latitude]) => latitude > -60);
}

const outlines = {
  land: feature(world, world.objects.land)
    .features.flatMap(({ geometry }) => geometry.coordinates)
    .filter(isWanted)
    .map((rings) => rings.filter((ring, index) => index === 0 || ring.length > 20).map(written)),
  borders: mesh(world, world.objects.countries, (one, other) => one !== other).coordinates.map(written),
};

const text = `// Written by scripts/pictures/outlines.mjs from Natural Earth's public-domain data.

export const STEPS_PER_DEGREE = ${STEPS_PER_DEGREE};

// biome-ignore format: nobody reads it
export const OUTLINES: { land: string[][]; borders: string[] } = ${JSON.stringify(outlines)};
`;
const size = gzipSync(text).length;
if (size > MOST_BYTES)
  throw new Error(`The outlines have ${size} bytes compressed; they may have ${MOST_BYTES}.`);
writeFileSync(new URL('../../src/flight-tracker/map/outlines.ts', import.meta.url), text);
console.log(`${size} bytes compressed.`);
