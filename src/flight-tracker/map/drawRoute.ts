import { geoInterpolate, geoMercator, geoPath } from 'd3-geo';
import type { AirportLocation } from '@/core/cms/airports/record';
import { OUTLINES, STEPS_PER_DEGREE } from './outlines';

type Point = [x: number, y: number];

/** Each outline is its first point and the steps from there, longitude and latitude in turn. */
function pointsOf(outline: string): Point[] {
  const steps = outline.split(' ').map((step) => Number.parseInt(step, 36));
  const points: Point[] = [];
  let [x, y] = [0, 0];
  for (let index = 0; index < steps.length; index += 2) {
    x += steps[index] ?? 0;
    y += steps[index + 1] ?? 0;
    points.push([x / STEPS_PER_DEGREE, y / STEPS_PER_DEGREE]);
  }
  return points;
}

const LAND = {
  type: 'MultiPolygon' as const,
  coordinates: OUTLINES.land.map((rings) => rings.map(pointsOf)),
};
const BORDERS = { type: 'MultiLineString' as const, coordinates: OUTLINES.borders.map(pointsOf) };

/** A short hop still shows enough coast to tell where it is, and no more detail than the outlines have. */
const LARGEST_SCALE = 1300;

/** Room for the airports' codes, and below for the card that lies over the map. */
const MARGIN = { side: 56, top: 48, bottom: 72 };

interface MapFrame {
  width: number;
  height: number;
}

/** The great circle between two airports over the land around it, as paths in a frame. */
export function drawRoute(from: AirportLocation, to: AirportLocation, { width, height }: MapFrame) {
  const along = geoInterpolate([from.longitude, from.latitude], [to.longitude, to.latitude]);
  const lineOf = (start: number, end: number) => ({
    type: 'LineString' as const,
    coordinates: [along(start), along(end)],
  });
  const whole = lineOf(0, 1);
  // Turned towards the route, so that one across the Pacific is not cut in two.
  const projection = geoMercator()
    .rotate([-along(0.5)[0], 0])
    .fitExtent(
      [
        [MARGIN.side, MARGIN.top],
        [width - MARGIN.side, height - MARGIN.bottom],
      ],
      whole,
    );
  if (!(projection.scale() <= LARGEST_SCALE)) {
    projection
      .scale(LARGEST_SCALE)
      .center([0, along(0.5)[1]])
      .translate([width / 2, (MARGIN.top + height - MARGIN.bottom) / 2]);
  }
  projection.clipExtent([
    [-2, -2],
    [width + 2, height + 2],
  ]);
  const path = geoPath(projection).digits(1);
  const at = (share: number): Point => projection(along(share)) ?? [0, 0];

  return {
    land: path(LAND) ?? '',
    borders: path(BORDERS) ?? '',
    at,
    /** The part of the route between two shares of it. */
    between: (start: number, end: number): string => path(lineOf(start, end)) ?? '',
    /** Where a plane points there, in degrees clockwise from east. */
    headingAt: (share: number): number => {
      const [[x1, y1], [x2, y2]] = [at(share - 0.01), at(share + 0.01)];
      return (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI;
    },
  };
}
