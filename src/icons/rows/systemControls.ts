/*
 * Builds the rows for arrows, buttons, handles and fare marks, reusing a few outlines at several
 * sizes. A place is applied as scale, then turn, then move, so an outline that is mirrored or
 * turned about the origin needs a move to bring it back: the left arrow of 10 flips with a scale
 * of -0.765 and returns with 5.98. A pair of colours holds the one for dark ground first and the
 * one for light ground second, and tint lets the caller's colour replace either. Repeated dots and
 * bars are generated from lists of coordinates, in painting order.
 */
import type { Colour, Part, Place } from '../drawing/drawing';
import { ink, rose, tint } from '../drawing/drawing';
import { core } from '../outlines/core';
import { controls } from '../outlines/systemControls';
import { trip } from '../outlines/trip';
import type { IconRow, IconRows } from '../registry/iconRow';
import { faint, faintGlyph, glyph, lines } from './glyph';

/**
 * Fixed colour of the discs behind the chat and address book marks, but for
 * SystemControlsArrowRight16 just the light half of a pair that the caller can override.
 */
const blue = '#035CF7';
/**
 * Paints the bars of the reorder handle, the same on either ground.
 */
const grey = '#81859E';
/** Where yellow would be lost on light ground. */
const DARK_AMBER = '#9A6B00';

/** Sizes of a control that is drawn on the 24 grid. */
const to16 = { scale: 2 / 3 };
/**
 * Fills a canvas of 32 from the 24 grid, as 24 × 4/3 = 32. The factor must go with a side of 32 in
 * the same call, since the canvas does not follow from it.
 */
const to32 = { scale: 4 / 3 };

/**
 * Uses half the side as centre and radius, so the disc touches the four edges of its canvas: a
 * side of 32 gives a circle of radius 16 about 16, 16. The disc comes first because the given
 * parts are painted over it, and those are in canvas units unless they bring a place of their own.
 */
const onDisc = (side: number, colour: Colour, ...parts: Part[]): IconRow => ({
  size: [side, side],
  parts: [{ circle: [side / 2, side / 2, side / 2], fill: colour }, ...parts],
});

/** A bin on a pink disc; `left` is the room that the canvas has beside it. */
const bin = (side: number, left = 0): IconRow => {
  // The bin comes from the 24 grid and takes up 24/40, or 0.6, of the disc, which leaves a fifth
  // on the left and on the right. For a side of 32 the scale is 0.8, the bin 19.2 wide and the
  // margins 6.4. The downward move of 6.8 sets it slightly below the middle. The value of left is
  // added to x here, in the disc and in the mask box alike; leaving it out of one would pull them
  // apart. With left at 0.5 the canvas becomes 33 by 32.
  const at = { scale: side / 40, move: [side / 5 + left, side * 0.2125] } as const;
  return {
    size: [side + left * 2, side],
    parts: [
      { rect: [left, 0, side, side, side / 2], fill: rose },
      {
        group: [{ path: core.bin, fill: '#FFFFFF', at }],
        mask: { box: [left + side / 8, side / 8, side * 0.75, side * 0.75] },
      },
    ],
  };
};

/**
 * One row object under two names, so a change here shows in both. The place centres the outline:
 * 24 × 0.9 = 21.6, and half of the remaining 10.4 is 5.2.
 */
const bubble = onDisc(32, blue, {
  path: controls.bubbleInfo,
  fill: '#FFFFFF',
  at: { scale: 0.9, move: [5.2, 5.2] },
});

/** Two thin lines, whatever the size. */
const thinCross = (side: number): IconRow => ({
  size: [side, side],
  viewBox: '0 0 24 24',
  parts: [
    { line: [4.00004, 20.2929, 20.2938, 4.00087], stroke: tint(ink), strokeLinecap: 'round' },
    { line: [3.70711, 3.99991, 20.002, 20.2908], stroke: tint(ink), strokeLinecap: 'round' },
  ],
});

/** What a fare leaves out, under a red line. */
const struck = (path: string): IconRow => ({
  size: [16, 16],
  parts: [
    { path, fill: tint(ink), fillOpacity: 0.75 },
    { path: 'M1.336,14.073L14.24,1.169', stroke: '#CF2208', strokeWidth: 0.6, fill: 'none' },
  ],
});

/**
 * The side sets the canvas but does not enlarge the outline, so a size other than 24 needs help.
 * At 20 the place does it, as 24 × 5/6 = 20; at 32 the entry overrides viewBox with the 24 grid
 * instead. Using both for one icon would scale it twice.
 */
const chevron = (side: number, at?: Place) => glyph(side, core.chevron, tint(ink), at);

/** Arrows, buttons and handles. */
export const SystemControlIcons = {
  SystemControlsArrowRight10: {
    size: [10, 10],
    viewBox: '0 0 8 14',
    parts: [{ path: controls.chevronSmall, fill: tint(ink) }],
  },
  SystemControlsArrowRight16: glyph(16, core.chevron16, tint(['#FFFFFF', blue])),
  SystemControlsArrowRight20: chevron(20, { scale: 5 / 6 }),
  SystemControlsArrowRight24: chevron(24),
  SystemControlsArrowRight32: { ...chevron(32), viewBox: '0 0 24 24' },
  SystemControlsArrowLeft10: {
    size: [6, 10],
    parts: [
      { path: controls.chevronSmall, fill: tint(ink), at: { scale: [-0.765, 0.765], move: [5.98, -0.35] } },
    ],
  },
  SystemControlsArrowLeft24: faintGlyph(24, core.chevronLarge, tint(ink), {
    scale: 19 / 18,
    move: [0.72, -1.17],
  }),
  SystemControlsArrowdropdown24: glyph(24, core.caret, tint(ink)),
  SystemControlsArrowdropright24: glyph(24, core.caret, tint(ink), { turn: -90, move: [0, 24] }),
  SystemArrowUp: glyph(16, controls.arrowUp16, tint(ink)),
  SystemRightArrow16: glyph(16, trip.arrowRight16, tint(ink)),
  SystemLeftRightArrow16: glyph(16, controls.rightAndLeft16, ink),
  SystemNavigationArrow14: {
    size: [18, 9],
    viewBox: '0 0 50 25',
    parts: [{ path: 'M0,10L37.5,10L37.5,0L50,12.5L37.5,25L37.5,15L0,15Z', fill: ['#FFFFFF40', '#020C4140'] }],
  },
  SwapArrow36: {
    size: [36, 36],
    parts: [
      { rect: [0.692308, 0.692308, 34.6154, 34.6154, 4.84615], fill: ['#0F184B', '#FFFFFF'] },
      {
        rect: [0.692308, 0.692308, 34.6154, 34.6154, 4.84615],
        stroke: tint('#D1D3DD'),
        strokeWidth: 1.38462,
      },
      {
        path: controls.rightAndLeft16,
        fill: tint('#D1D3DD'),
        at: { scale: [1.55, -1.55], turn: 90, move: [5.31, 5.6] },
      },
    ],
  },

  SystemCrossIcon16: thinCross(16),
  SystemCrossIcon24: thinCross(24),
  SystemControlsCloseCircle: {
    size: [38, 38],
    parts: [
      { circle: [19, 18, 16], fill: ['#0F184B', '#FFFFFF'] },
      { path: core.cross, fill: ink, at: { scale: 2 / 3, move: [11, 10] } },
    ],
  },
  SystemControlsAdd_Circle16: glyph(16, controls.addRing16, tint(ink)),
  SystemControlsRemove_Circle16: glyph(16, controls.removeRing16, tint(ink)),
  SystemControlsRemovefilled16: bin(16),
  SystemControlsRemovefilled24: bin(24),
  SystemControlsTrashProfile: bin(32, 0.5),

  SystemControlsDragVertical: {
    size: [24, 24],
    parts: [3.5, 7.5, 11.5, 15.5, 19.5].flatMap((y) =>
      [9, 13].map((x): Part => ({ rect: [x, y, 2, 2], fill: tint(['#676D8D', '#A9A7B6']) })),
    ),
  },
  SystemProfileRewardReorder: {
    size: [24, 24],
    parts: [faint(24, ...[5, 9, 13, 17].map((y): Part => ({ rect: [3, y, 18, 2], fill: grey })))],
  },

  SystemControlsFlashon16: glyph(16, controls.bolt, ink, to16),
  SystemControlsFlashon24: glyph(24, controls.bolt, ink),
  SystemControlsFlashon32: glyph(32, controls.bolt, ink, to32),
  SystemControlsFlashoff24: glyph(24, controls.boltOff, ink),
  SystemControlsUpgrade16: glyph(16, controls.upgrade, ink, to16),
  SystemControlsUpgrade24: glyph(24, controls.upgrade, ink),
  SystemControlsUpgrade32: glyph(32, controls.upgrade, ink, to32),
  SystemControlsFilter16: faintGlyph(16, controls.funnel, ink, to16),
  SystemControlsFilter24: faintGlyph(24, controls.funnel, ink),
  SystemControlsFilter32: faintGlyph(32, controls.funnel, ink, to32),
  SystemMasterButton24: glyph(24, controls.sliders, tint(ink)),
  SystemControlsGrid_View24: faintGlyph(24, controls.grid, ink),
  SystemControlsCamera24: glyph(24, controls.camera, tint(ink)),
  SystemControlsCustomersupportRose16: faintGlyph(16, core.handset, rose, to16),
  SystemControlsCustomersupportRose32: faintGlyph(32, core.handset, rose, to32),

  SystemControlsCorporate16: faintGlyph(16, controls.offices, ink, to16),
  SystemControlsCorporate24: faintGlyph(24, controls.offices, ink),
  SystemControlsCorporate32: faintGlyph(32, controls.offices, ink, to32),
  SystemControlsLevelup24: faintGlyph(24, controls.gemOutline, ink),
  SystemMemberShipDiamond: glyph(24, controls.gemOutline, '#06CCB4'),
  SystemControlsMoon16: glyph(16, controls.moon16, ['#FECB2F', DARK_AMBER]),
  SystemControlsInfant16: glyph(16, controls.baby16, tint(ink)),
  SystemControlsCoupon24: glyph(24, controls.tag, tint(ink), { move: [-0.75, -0.75] }),
  SystemControlsPromotionfilled24: glyph(24, controls.sealPercent, tint(['#FCC732', DARK_AMBER])),

  SystemControlsAddressBook32: onDisc(
    32,
    blue,
    { path: controls.contactCard, fill: '#FFFFFF', fillRule: 'evenodd' },
    { path: controls.bust, fill: '#FFFFFF' },
    ...[12.3636, 15.2727, 18.1818].map(
      (y): Part => ({ rect: [8.72656, y, 2.90909, 1.45455, 0.727273], fill: '#FFFFFF' }),
    ),
  ),
  SystemControlsChatInfo32: bubble,
  SystemMessageInfo: bubble,

  SystemNoCarryOn16: struck(controls.struckBag16),
  SystemNoSeatSelection: {
    size: [16, 16],
    // A line through so small a seat leaves nothing of it.
    parts: [
      { path: trip.seat16, fill: tint(ink), fillOpacity: 0.75, at: { move: [-1.2, 0] } },
      lines('M10.6,1.6L14.8,5.8M14.8,1.6L10.6,5.8', ['#E93F19', '#CF2208']),
    ],
  },
} satisfies IconRows;
