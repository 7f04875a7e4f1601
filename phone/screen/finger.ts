import type { View } from '../native/view';
import { isField, isScrolled, isText, isWindow, lettersOf, shownChildren } from '../native/view';
import type { Display } from './display';
import type { Box, Point, Screen } from './layout';

const windowsIn = (view: View): View[] => [
  ...(isWindow(view) ? [view] : []),
  ...shownChildren(view).flatMap(windowsIn),
];

export const middleOf = ({ height, left, top, width }: Box): Point => ({
  x: left + width / 2,
  y: top + height / 2,
});

/** The views that a finger meets at a place: the one it touches, and those around it up to the root. */
export function touchedAt(display: Display, { x, y }: Point, { os }: Screen): View[] {
  const boxes = display.boxes();

  function touch(view: View): View[] {
    const box = boxes.get(view.tag);
    const { opacity, overflow, pointerEvents } = display.propsOf(view);
    // A finger passes through what can't be seen on an iPhone only.
    if (!box || pointerEvents === 'none' || (opacity === 0 && os === 'ios')) return [];
    const { height, left, top, width } = box;
    const isInside = x >= left && x <= left + width && y >= top && y <= top + height;
    if (!isInside && (isScrolled(view) || /hidden|scroll/.test(overflow ?? ''))) return [];
    if (pointerEvents !== 'box-only') {
      const depth = (child: View): number => display.propsOf(child).zIndex ?? 0;
      const children = shownChildren(view).filter((child) => !isWindow(child));
      for (const child of [...children].sort((one, other) => depth(one) - depth(other)).reverse()) {
        const way = touch(child);
        if (way.length > 0) return [...way, view];
      }
    }
    return isInside && pointerEvents !== 'box-none' ? [view] : [];
  }

  const roots = display.roots();
  for (const window of roots.flatMap(windowsIn).reverse()) {
    const way = touch(window);
    // A touch beside what an iPhone lays over its window goes through it.
    if (way.length > 1 || (way.length === 1 && window.kind === 'RCTModalHostView')) return way;
  }
  for (const root of [...roots].reverse()) {
    const way = touch(root);
    if (way.length > 0) return way;
  }
  return [];
}

export const isControl = (view: View): boolean =>
  view.props.pointerEvents !== 'none' &&
  (Boolean(view.fiber?.memoizedProps?.onClick) || (isField(view) && view.props.editable !== false));

export const nameOf = (view: View): string =>
  `"${view.props.accessibilityLabel ?? view.props.testID ?? (lettersOf(view).slice(0, 60) || view.kind)}"`;

/** Where a finger goes to press a view. A link within a text has no box of its own. */
export const boxOf = (view: View, display: Display): Box | undefined =>
  display.boxes().get(view.tag) ??
  [...display.boxes().values()].find((box) => isText(box.view) && holds(box.view, view));

/** Where the place of a touch is counted from: on an iPhone that is the page's own corner, if it lies on others. */
export function cornerOf(view: View, display: Display): Point {
  let box = boxOf(view, display);
  while (box && box.view.kind !== 'RNSModalScreen') box = box.parent;
  return { x: box?.left ?? 0, y: box?.top ?? 0 };
}

/** A control of which the keyboard covers more than a quarter is no longer found. */
export const isBehindKeyboard = ({ height, top }: Box, screen: Screen): boolean =>
  screen.keyboard > 0 && top + height - (screen.height - screen.keyboard) > height / 4;

/** Why a finger can't press a control at one of its parts, if it can't. */
export function obstacleTo(control: View, part: View, display: Display, screen: Screen): string | undefined {
  const box = boxOf(part, display);
  if (!box || box.width < 1 || box.height < 1) return 'has no size';
  const { x, y } = middleOf(box);
  const place = `(at ${Math.round(x)}, ${Math.round(y)})`;
  if (x < 0 || x > screen.width || y < 0 || y > screen.height) return `lies off the screen ${place}`;
  if (isBehindKeyboard(box, screen)) return `lies behind the keyboard ${place}`;
  const { bars, height } = screen;
  const covered = Math.max(bars.top - box.top, box.top + box.height - (height - bars.bottom));
  if (covered > box.height / 4) return `lies under the phone's own bar ${place}`;
  const way = touchedAt(display, { x, y }, screen);
  const met = way.find((view) => isControl(view) || holds(view, control));
  if (met && (met.tag === control.tag || isText(met))) return undefined;
  if (way.some(({ tag }) => tag === control.tag))
    return `is covered by its own ${nameOf(met ?? control)} ${place}`;
  const inFront = way.filter((view) => !holds(view, control)).at(-1);
  return `lies behind ${inFront ? nameOf(inFront) : 'a view without touch'} ${place}`;
}

const holds = (view: View, part: View): boolean =>
  view.children.some((child) => child.tag === part.tag || holds(child, part));

/** Where a finger meets a list and nothing in it: a tap there closes an iPhone's keyboard, unless the list keeps it. */
export function freeSpot(display: Display, screen: Screen): Point | undefined {
  for (let y = screen.bars.top; y < screen.height - screen.keyboard; y += 4)
    for (const x of [8, screen.width / 2, screen.width - 8]) {
      const way = touchedAt(display, { x, y }, screen);
      if (way.some(isScrolled) && !way.some(isControl)) return { x, y };
    }
  return undefined;
}

/** Whether a view stands in something that scrolls up and down. */
export function canBeScrolled(view: View, display: Display): boolean {
  let around = boxOf(view, display)?.parent;
  while (around && !(isScrolled(around.view) && around.content.width < around.width + 1))
    around = around.parent;
  return around !== undefined;
}

/** Scrolls whatever can be scrolled until a view lies in the middle of what is seen of it. */
export function bringNear(view: View, display: Display, { height, keyboard }: Screen): void {
  let around = boxOf(view, display)?.parent;
  while (around) {
    const box = boxOf(view, display);
    if (box && isScrolled(around.view)) {
      const from = display.offsetOf(around.view);
      const seen = Math.min(around.height, height - keyboard - around.top);
      const [inner, outer] = [middleOf(box), middleOf({ ...around, height: seen })];
      display.scroll(around.view, { x: from.x + inner.x - outer.x, y: from.y + inner.y - outer.y });
    }
    around = around.parent;
  }
}
