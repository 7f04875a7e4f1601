/*
 * Describes arrows, signs and tools as rows of stroked paths or filled outlines. Strokes are
 * written straight in canvas units, while shared outlines are scaled, turned and then moved so
 * that their middle falls at or near that of the canvas. Paints and stroke ends used more than
 * once are constants, so one edit recolours or reshapes several icons. `CrossIcon` is a component
 * with a row made on each render, because a prop decides its parts; the other rows are fixed when
 * the module loads.
 */
import { tint } from '../drawing/drawing';
import { core } from '../outlines/core';
import { controls } from '../outlines/systemControls';
import { trip } from '../outlines/trip';
import type { StandaloneProps } from './standaloneIcon';
import { StandalonePicture, standaloneIcon } from './standaloneIcon';

/** Arrows, signs and tools for buttons and rows. One that a screen needs moves to `laterIcons`. */

const scaled = '0 0 24 24';
/**
 * Shared by the plus and minus in a ring and by `ArrowRightAlt`, so a change recolours all three.
 */
const link = tint(['TEXT_COLORS.PRIMARY', 'MAIN_TINTS.CONTEMPORARY_BLUE']);
/**
 * `as const` keeps `'color'` a literal type instead of a plain string, so the object can still be
 * matched against a paint type where it is used.
 */
const quiet = { prop: 'color', or: 'TEXT_COLORS.TERTIARY', last: '#A3AAB8' } as const;
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

// Plus, minus and cross

export const AddCircleIcon = standaloneIcon({
  name: 'AddCircleIcon',
  size: [16, 17],
  parts: [
    {
      group: [{ path: controls.addRing16, fill: link, at: { move: [0, 0.5] } }],
      mask: { box: [0, 0.5, 16, 16] },
    },
  ],
});
/**
 * The outline's middle, 8, moves to 7.8, half of 15.6. The mask covers the whole canvas, so a
 * change of size means changing the move and the box too.
 */
export const RemoveCircleIcon = standaloneIcon({
  name: 'RemoveCircleIcon',
  size: [15.6, 15.6],
  parts: [
    {
      group: [{ path: controls.removeRing16, fill: link, at: { move: [-0.2, -0.2] } }],
      mask: { box: [0, 0, 15.6, 15.6] },
    },
  ],
});
/**
 * Scale 1.3 takes the middle of the 16 grid to 10.4, and the moves bring it to (7.5, 8), the
 * centre of a 15 by 16 canvas.
 */
export const AddOutlineIcon = standaloneIcon({
  name: 'AddOutlineIcon',
  size: [15, 16],
  viewBox: '0 0 15 16',
  parts: [{ path: core.plus16, fill: tint('Text.TextPrimary'), at: { scale: 1.3, move: [-2.9, -2.4] } }],
});
export const PlusIcon = standaloneIcon({
  name: 'PlusIcon',
  viewBox: '0 0 20 20',
  parts: [
    {
      path: 'M10,3.5L10,16.5M3.5,10L16.5,10',
      stroke: { prop: 'color', or: '#FFFFFF', empty: '#FFFFFF' },
      strokeLinecap: 'round',
    },
  ],
});
export const UnavailableIcon = standaloneIcon({
  name: 'UnavailableIcon',
  size: [24, 24],
  parts: [{ path: 'M6,6L18,18M18,6L6,18', stroke: tint('#FFFFFF'), strokeLinecap: 'round' }],
});

interface CrossProps extends StandaloneProps {
  /** Puts the cross into a ring. */
  isVariant?: boolean;
}

/**
 * `isVariant` is taken out here, so it chooses the parts but isn't passed on to the picture.
 */
export function CrossIcon({ isVariant = false, ...props }: CrossProps) {
  const cross = {
    path: 'M7.5,7.5L16.5,16.5M16.5,7.5L7.5,16.5',
    stroke: quiet,
    strokeLinecap: 'round',
  } as const;
  // Radius 11 plus half of the stroke of 2 makes 12, so the ring just reaches the canvas edge. A
  // thicker stroke needs a smaller radius.
  const ring = { circle: [12, 12, 11], stroke: quiet, strokeWidth: 2 } as const;
  return (
    <StandalonePicture
      row={{ name: 'CrossIcon', size: [24, 24], viewBox: scaled, parts: isVariant ? [ring, cross] : [cross] }}
      {...props}
    />
  );
}

// Arrows

export const ArrowDownRefresh = standaloneIcon({
  name: 'ArrowDownRefresh',
  size: [12, 13],
  viewBox: '0 0 12 13',
  parts: [
    {
      path: core.arrowDown16,
      fill: { prop: 'fill', or: 'Text.TextPrimary', last: '#FFFFFF' },
      at: { scale: 0.92, move: [-1.36, -0.85] },
    },
  ],
});
/**
 * The move of -2.5 brings the line at y 8 of the 16 grid to 5.5, half of the height of 11.
 * `RightArrowAltIcon` relies on the same value.
 */
export const ArrowRightAlt = standaloneIcon({
  name: 'ArrowRightAlt',
  size: [15, 11],
  parts: [{ path: trip.arrowRight16, fill: link, at: { move: [-0.6, -2.5] } }],
});
export const RightArrowAltIcon = standaloneIcon({
  name: 'RightArrowAltIcon',
  size: [14, 11],
  parts: [{ path: trip.arrowRight16, fill: { prop: 'color' }, at: { move: [-1.1, -2.5] } }],
});
export const RightArrowIcon2 = standaloneIcon({
  name: 'RightArrowIcon2',
  size: [20, 20],
  parts: [{ path: 'M3,10L17,10M11.5,4.5L17,10L11.5,15.5', stroke: '#000', strokeWidth: 1.7, ...round }],
});
export const LeftArrowIcon = standaloneIcon({
  name: 'LeftArrowIcon',
  size: [31, 31],
  parts: [
    {
      path: 'M19.5,6.5L10.5,15.5L19.5,24.5',
      stroke: { prop: 'color', or: 'TEXT_COLORS.PRIMARY', last: '#FFFFFF' },
      strokeWidth: 2,
      strokeLinejoin: 'round',
    },
  ],
});
/**
 * The negative horizontal scale mirrors the chevron across the left edge, and the move brings it
 * back: (8, 8) lands on (2.94, 5) in a canvas of 6 by 10.
 */
export const LeftArrowIcon2 = standaloneIcon({
  name: 'LeftArrowIcon2',
  size: [6, 10],
  parts: [
    {
      path: core.chevron16,
      fill: tint('TEXT_COLORS.PRIMARY'),
      at: { scale: [-0.92, 0.92], move: [10.3, -2.36] },
    },
  ],
});
export const ChevronLeft = standaloneIcon({
  name: 'ChevronLeft',
  size: [24, 24],
  parts: [{ group: [{ path: core.chevronLarge, fill: { prop: 'color' } }], mask: { box: [0, 0, 24, 24] } }],
});
const backFill = { prop: 'color', or: 'FILL_COLORS.BACK_ICON', last: '#000000' } as const;
/**
 * The 16 grid is centred by margins of 2 and 1. The move and the mask box repeat those numbers and
 * must change together, or the mask cuts into the arrow.
 */
export const BackIcon2 = standaloneIcon({
  name: 'BackIcon2',
  size: [20, 18],
  viewBox: '0 0 20 18',
  parts: [
    {
      group: [{ path: core.chevron16, fill: backFill, at: { move: [2, 1] } }],
      mask: { box: [2, 1, 16, 16] },
    },
  ],
  isStyled: true,
});
/**
 * The quarter turn sends (x, y) to (17.9 - 1.3y, 1.3x - 5.1), so the middle (8, 8) lands on (7.5,
 * 5.3). The paint reads the `fill` prop, not `color`.
 */
export const BottomArrowIcon = standaloneIcon({
  name: 'BottomArrowIcon',
  size: [15, 10],
  parts: [
    {
      path: core.chevron16,
      fill: { prop: 'fill', or: '#000000', empty: '#000000' },
      at: { scale: 1.3, turn: 90, move: [17.9, -5.1] },
    },
  ],
});

// Tools

export const MenuMoreIcon = standaloneIcon({
  name: 'MenuMoreIcon',
  size: [33, 33],
  parts: [9, 16.5, 24].map((x) => ({ circle: [x, 16.5, 2.2], fill: { prop: 'color' } })),
});
/**
 * Each line breaks for 5 units around a ring, as from 12 to 17 around 14.5. Its round end reaches
 * 12.75, just short of the ring's inner edge at 12.95, so the opening stays empty. Moving a ring
 * means moving its gap too.
 */
export const ControlsIcon = standaloneIcon({
  name: 'ControlsIcon',
  size: [23, 20],
  parts: [
    {
      path: 'M1.5,3.5L12,3.5M17,3.5L21.5,3.5M1.5,10L5,10M10,10L21.5,10M1.5,16.5L13,16.5M18,16.5L21.5,16.5',
      stroke: '#000',
      strokeWidth: 1.5,
      strokeLinecap: 'round',
    },
    ...(
      [
        [14.5, 3.5],
        [7.5, 10],
        [15.5, 16.5],
      ] as const
    ).map(([x, y]) => ({ circle: [x, y, 2.3], stroke: '#000', strokeWidth: 1.5 }) as const),
  ],
});
/**
 * The 16 grid is moved by -1 to centre it on 14, which leaves its outermost unit on each side off
 * the canvas.
 */
export const CopyIcon = standaloneIcon({
  name: 'CopyIcon',
  size: [14, 14],
  viewBox: '0 0 14 14',
  parts: [
    {
      path: core.copy16,
      fill: { prop: 'color', or: 'IconsNew.IconPrimary', empty: 'IconsNew.IconPrimary' },
      at: { move: [-1, -1] },
    },
  ],
});
/**
 * The frame is left open between (9.5, 3.5) and (16.5, 10.5), and the pencil lies across that gap.
 * The view box of 20 on a canvas of 18 shrinks everything to 0.9, so the 1.4 stroke shows as 1.26.
 */
export const EditIconBaggage = standaloneIcon({
  name: 'EditIconBaggage',
  size: [18, 18],
  viewBox: '0 0 20 20',
  parts: [
    {
      path: 'M9.5,3.5L4.5,3.5C3.67,3.5 3,4.17 3,5L3,15.5C3,16.33 3.67,17 4.5,17L15,17C15.83,17 16.5,16.33 16.5,15.5L16.5,10.5',
      stroke: tint('Text.TextPrimary'),
      strokeWidth: 1.4,
      ...round,
    },
    { path: core.pencil, fill: tint('Text.TextPrimary'), at: { scale: 0.66, move: [4.7, -0.9] } },
  ],
});
const shareBold = tint(['TEXT_COLORS.PRIMARY', 'MAIN_TINTS.PREMIUM_BLUE']);
/**
 * Painting the outline's edge in the same colour as its inside makes the sign bolder. 33 / 24
 * stretches the 24 grid over the full canvas.
 */
export const ShareIconBP = standaloneIcon({
  name: 'ShareIconBP',
  size: [33, 33],
  viewBox: '0 0 33 33',
  parts: [{ path: core.share, fill: shareBold, stroke: shareBold, strokeWidth: 0.9, at: { scale: 33 / 24 } }],
});
/**
 * Everything is centred on y 12.5, the middle of a canvas 25 high; the lid runs from 5.8 to 19.2.
 */
export const EyeIcon = standaloneIcon({
  name: 'EyeIcon',
  size: [24, 25],
  viewBox: '0 0 24 25',
  parts: [
    {
      path: 'M2,12.5C4.6,8 8,5.8 12,5.8C16,5.8 19.4,8 22,12.5C19.4,17 16,19.2 12,19.2C8,19.2 4.6,17 2,12.5Z',
      stroke: quiet,
      strokeLinejoin: 'round',
    },
    { circle: [12, 12.5, 3.2], fill: quiet },
  ],
});
