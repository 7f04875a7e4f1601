import type { Props, View } from '../native/view';
import { isField, isScrolled, isText, isWindow, lettersOf, shownChildren } from '../native/view';
import type { Check } from './checks';
import type { Display } from './display';
import { isControl, middleOf, nameOf } from './finger';
import type { Box, Screen } from './layout';
import { fieldLook } from './layout';
import { faultsOfLines, isSqueezed } from './lines';
import { isHidden } from './spoken';
import type { Line } from './text';
import { breakLines, runsOf, scaled, widthOf } from './text';

interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
/** A text, or what hides whatever lies under it. */
interface Drawn {
  area: Area;
  name: string;
  isText: boolean;
}
/** What lies on one ground, such as a scrolled page, in the order in which it is drawn. */
interface Ground {
  drawn: Drawn[];
  controls: Box[];
}

const areaOf = ({ height, left, top, width }: Box): Area => ({
  left,
  top,
  right: left + width,
  bottom: top + height,
});
const overlap = (one: Area, other: Area): Area => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});
const sizeOf = ({ bottom, left, right, top }: Area): { width: number; height: number } => ({
  width: right - left,
  height: bottom - top,
});
/** What touches by less is no fault that anybody sees. */
const meet = (one: Area, other: Area): boolean => {
  const { height, width } = sizeOf(overlap(one, other));
  return width > 3 && height > 4;
};

/** One begins right where the other ends, and in the same line. */
const isRunInto = (one: Area, other: Area): boolean =>
  Math.abs(other.left - one.right) < 1.5 &&
  overlap(one, { ...other, left: one.left, right: one.right }).bottom - Math.max(one.top, other.top) >
    Math.min(sizeOf(one).height, sizeOf(other).height) / 2;

const IS_WORD = /[\p{L}\p{N}]/u;

/** Whether a finger on the middle of one meets the other. */
function isUpon(cover: Box, box: Box): boolean {
  const { x, y } = middleOf(box);
  const { bottom, left, right, top } = areaOf(cover);
  return x > left && x < right && y > top && y < bottom;
}
const isWithin = ({ parent }: Box, around: Box): boolean =>
  parent !== undefined && (parent === around || isWithin(parent, around));

/** What a box cuts off. A list moves it into its frame, but only the way that it scrolls. */
function frameOf(box: Box, around: Area): Area {
  const { bottom, left, right, top } = overlap(areaOf(box), around);
  const isList = isScrolled(box.view);
  const isWide = isList && box.content.width > box.width + 1;
  // A keyboard has a short page scrolled too.
  const isHigh = isList && (!isWide || box.content.height > box.height + 1);
  return {
    left: isWide ? Number.NEGATIVE_INFINITY : left,
    right: isWide ? Number.POSITIVE_INFINITY : right,
    top: isHigh ? Number.NEGATIVE_INFINITY : top,
    bottom: isHigh ? Number.POSITIVE_INFINITY : bottom,
  };
}

const innerWidthOf = ({ border, padding, width }: Box): number =>
  width - padding.left - padding.right - border.left - border.right;

/** Where its letters stand within its box. */
function inkOf(box: Box, lines: Line[], { textAlign }: Props): Area {
  const { left, ...area } = areaOf(box);
  const width = Math.max(...lines.map((line) => line.width));
  const rest = box.width - width;
  const from = left + (textAlign === 'center' ? rest / 2 : textAlign === 'right' ? rest : 0);
  return { ...area, left: from, right: from + width };
}

/** What a box hides for certain: a round one leaves its corners free. */
function coverOf(box: Box, { borderRadius, borderTopLeftRadius = borderRadius }: Props): Area {
  const corner = 0.3 * Math.min(Number(borderTopLeftRadius) || 0, box.width / 2, box.height / 2);
  const { bottom, left, right, top } = areaOf(box);
  return { left: left + corner, top: top + corner, right: right - corner, bottom: bottom - corner };
}

const isOpaque = ({ backgroundColor, opacity = 1 }: Props): boolean =>
  typeof backgroundColor === 'number' && backgroundColor >>> 24 > 230 && opacity > 0.9;

function linesOf(view: View, width: number, { fontScale, os }: Screen): Line[] {
  const runs = runsOf(view).map(({ look, text }) => ({ text, look: scaled(look, os, fontScale) }));
  return breakLines(runs, width + 0.5);
}

function faultsOfText(box: Box, lines: Line[], frame: Area, display: Display, screen: Screen): string[] {
  const { view } = box;
  const most = Number(view.props.numberOfLines) || lines.length;
  const isBroken = lines.some((line) => line.isBroken);
  const width = (): number =>
    Math.max(...linesOf(view, Number.POSITIVE_INFINITY, screen).map((line) => line.width));
  const height = lines.slice(0, most).reduce((sum, line) => sum + line.height, 0);
  const ink = inkOf(box, lines, view.props);
  const { bottom, left, right, top } = overlap(ink, frame);
  // A closed sheet and a picture's other pages wait outside of their frame.
  const isInFrame = left < right && top < bottom;
  return [
    // An address may be longer than any line.
    ...(isBroken && !lettersOf(view).includes('@') ? ['broken within a word'] : []),
    ...(!isBroken && lines.length > 1 && isSqueezed(box, width(), display)
      ? ['squeezed into two lines']
      : []),
    ...faultsOfLines(lines),
    ...(lines.length > most ? [`cut off after ${most} of ${lines.length} lines`] : []),
    ...(height > box.height - box.padding.top - box.padding.bottom + 1.5 ? ['higher than its box'] : []),
    ...(isInFrame && (left > ink.left + 1 || right < ink.right - 1) ? ['cut off at its side'] : []),
    ...(isInFrame && (top > ink.top + 2 || bottom < ink.bottom - 2) ? ['cut off above or below'] : []),
  ];
}

function faultsOfField({ props }: View, box: Box, screen: Screen): string[] {
  const width = widthOf(props.text || props.placeholder || '', fieldLook(props, screen));
  return !props.multiline && width > innerWidthOf(box) + 0.5 ? ['wider than its field'] : [];
}

/** Texts that can't be read as a whole: they are cut off, broken within a word, or lie under something else. */
export const textsWithoutRoom: Check = (display, screen) => {
  const boxes = display.boxes();
  const faults: string[] = [];
  const grounds: Ground[] = [];
  const depthOf = (view: View): number => display.propsOf(view).zIndex ?? 0;

  function open(): Ground {
    const ground = { drawn: [], controls: [] };
    grounds.push(ground);
    return ground;
  }

  function visit(view: View, frame: Area, ground: Ground, isInList = false): void {
    const box = boxes.get(view.tag);
    const props = display.propsOf(view);
    const cutsOff = /hidden|scroll/.test(props.overflow ?? '');
    // What is closed on purpose is hidden from screen readers as well.
    const isClosed = cutsOff && isHidden(view);
    if (!box || isClosed || props.opacity === 0) return;
    // A sheet, a bar or a pinned heading lies upon its page on purpose.
    const isPinned = props.transform?.some((move) => 'translateY' in move);
    const isLaidUpon = isWindow(view) || isPinned || (props.position === 'absolute' && !isInList);
    const own = isLaidUpon ? open() : ground;
    if (isControl(view)) own.controls.push(box);
    if (isText(view) || isField(view)) {
      const name = isText(view) ? lettersOf(view).trim() : props.text || props.placeholder || '';
      if (!name) return;
      const written = { runs: [], height: box.height, width: widthOf(name, fieldLook(props, screen)) };
      const lines = isText(view) ? linesOf(view, innerWidthOf(box), screen) : [written];
      const found = isText(view)
        ? faultsOfText(box, lines, frame, display, screen)
        : faultsOfField(view, box, screen);
      faults.push(...found.map((fault) => `a text without room, ${fault}: "${name}"`));
      own.drawn.push({ area: inkOf(box, lines, props), name, isText: true });
      return;
    }
    if (isOpaque(props)) own.drawn.push({ area: coverOf(box, props), name: view.kind, isText: false });
    const inner = isScrolled(view) ? open() : own;
    const children = shownChildren(view).sort((one, other) => depthOf(one) - depthOf(other));
    for (const child of children)
      visit(
        child,
        cutsOff || isScrolled(view) ? frameOf(box, frame) : frame,
        inner,
        isInList || isScrolled(view),
      );
  }

  const whole = {
    left: 0,
    top: Number.NEGATIVE_INFINITY,
    right: screen.width,
    bottom: Number.POSITIVE_INFINITY,
  };
  for (const root of display.roots()) visit(root, whole, open());
  for (const { controls, drawn } of grounds) {
    drawn.forEach(({ area, isText, name }, index) => {
      if (!isText) return;
      const cover = drawn.slice(index + 1).find((later) => meet(area, later.area));
      if (cover) faults.push(`a text under "${cover.name}": "${name}"`);
      const next = drawn.find((other) => other.isText && isRunInto(area, other.area));
      if (next && IS_WORD.test(name.slice(-1)) && IS_WORD.test(next.name.charAt(0)))
        faults.push(`a text that runs into "${next.name}": "${name}"`);
    });
    controls.forEach((box, index) => {
      const cover = controls.slice(index + 1).find((later) => !isWithin(later, box) && isUpon(later, box));
      if (cover) faults.push(`a control under ${nameOf(cover.view)}: ${nameOf(box.view)}`);
    });
  }
  return faults;
};
