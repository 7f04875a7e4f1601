/*
 * Lays out one band across the cabin: rooms at the walls and in the middle, stripes, doors and
 * exit signs. The hull is asked for its wall at several depths, so whatever stands there follows
 * the curve of nose and tail. Outlines are made first and go into one drawing; the captions then
 * reuse the centres found along the way.
 */
import { useTranslate } from '@/core/copy/translate';
import { Caption, Drawing } from './Drawing';
import type { Hull } from './hull';
import { wallAt } from './hull';
import type { Facility } from './layouts/layout';
import type { Paints } from './paints';
import { doorShape, facilityShape } from './paints';
import type { FacilityBlock } from './planCabin';
import type { Point } from './shapes';
import { bothSides, cornersOf, line, outline } from './shapes';
import { Strip } from './strokes';

/** The gap between a wall and what stands against it. */
const CLEARANCE = 10;
const RADIUS = 6;

interface FacilitiesProps {
  block: FacilityBlock;
  hull: Hull;
  paints: Paints;
  unit: number;
}

/** Restrooms, galleys, closets, partitions and doors that stand side by side. */
export function Facilities({ block, hull, paints, unit }: FacilitiesProps) {
  const translate = useTranslate();
  const { hasExits, height, left, middle, right, stripes, y } = block;
  // `down` counts from the top of this block, while the hull counts from the nose, hence the added
  // `y`.
  const wall = (down: number): number => wallAt(hull, y + down);

  // `side` is -1 for left, 0 for the middle and 1 for right. Multiplying x by it mirrors one set
  // of corners.
  function room(side: number, { height: depth, label, width }: Facility) {
    const [front, back] = [wall(0) - CLEARANCE, wall(depth) - CLEARANCE];
    // The inner edge is straight and measured from the wider end, so a room in the curve has its
    // full width there and less at the other end. At a straight wall both ends are 177 - 10 = 167,
    // and a width of 84 puts the inner edge at 83.
    const inner = Math.max(front, back) - width;
    // A middle room is centred in the height of the band; those at the walls begin at its top.
    const top = side === 0 ? (height - depth) / 2 : 0;
    const corners: Point[] =
      side === 0
        ? cornersOf(-width / 2, top, width / 2, top + depth)
        : [
            [side * inner, 0],
            [side * front, 0],
            [side * back, depth],
            [side * inner, depth],
          ];
    // Halfway between the inner edge and the mean of the outer one: 83 and 167 give 125. For the
    // middle room x becomes 0.
    const centre: Point = [(side * (inner + (front + back) / 2)) / 2, top + depth / 2];
    return { side, label, width, centre, path: outline(corners, RADIUS) };
  }

  // An absent room yields nothing, and the others keep their side because it comes from the place
  // in the list.
  const rooms = [left, middle, right].flatMap((each, place) => (each ? room(place - 1, each) : []));
  const half = height / 2;
  // The tip of the arrow, 14 units inside the wall. Its arms start 4 units nearer the middle, so
  // it points outwards.
  const arrow = (side: number) => side * (wall(half) - 14);
  const shapes = [
    facilityShape(rooms.map(({ path }) => path).join(''), paints),
    {
      path: stripes
        ? bothSides((side) => line([side * wall(half), half], [side * (wall(half) - stripes), half]))
        : '',
      stroke: paints.wall,
      strokeWidth: 4,
    },
    doorShape(
      hasExits
        ? bothSides((side) => line([side * wall(half - 18), half - 18], [side * wall(half + 18), half + 18]))
        : '',
      paints,
    ),
    {
      path: hasExits
        ? bothSides((side) =>
            line([arrow(side) - side * 4, half - 4], [arrow(side), half], [arrow(side) - side * 4, half + 4]),
          )
        : '',
      stroke: paints.exit,
      strokeWidth: 1.6,
    },
  ];
  // A room without a label is drawn but gets no caption. The exit sign stands on both sides, and
  // only the left one is read out.
  return (
    <Strip top={y * unit} height={height * unit}>
      <Drawing shapes={shapes} unit={unit} from={-2} to={height + 2} />
      {rooms.map(
        ({ centre, label, side, width }) =>
          label && (
            <Caption key={side} centre={centre} width={width} unit={unit} color={paints.ink}>
              {translate(label)}
            </Caption>
          ),
      )}
      {hasExits &&
        [-1, 1].map((side) => (
          <Caption
            key={side}
            centre={[arrow(side) - side * 28, half]}
            width={52}
            unit={unit}
            color={paints.exit}
            isSilent={side > 0}
          >
            {translate('TH_SEATMAP_EXIT')}
          </Caption>
        ))}
    </Strip>
  );
}
