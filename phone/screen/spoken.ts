// What TalkBack and VoiceOver stop at, and what a double tap on it presses.
import type { View } from '../native/view';
import { isField, isLetters, isScrolled, isText, isWindow, lettersOf, shownChildren } from '../native/view';
import type { Check } from './checks';
import { isControl, middleOf, touchedAt } from './finger';
import type { Box, Point, Screen } from './layout';

type Os = Screen['os'];

/** Something that a screen reader stops at, or would if it weren't within another one. */
interface Stop {
  view: View;
  name: string;
  within?: View;
}

export const isHidden = ({ props }: View): boolean =>
  Boolean(props.accessibilityElementsHidden) || props.importantForAccessibility === 'no-hide-descendants';

const isElement = (view: View, os: Os): boolean => {
  const { accessible, focusable } = view.props;
  const isFocused = os === 'android' && (focusable === true || isControl(view));
  return accessible === true || isFocused || isField(view) || /Switch$/.test(view.kind);
};

/** Of screens that lie on each other the uppermost is read. */
function readChildren(view: View): View[] {
  const children = shownChildren(view).filter((child) => !isLetters(child) && !isHidden(child));
  return view.kind === 'RNSScreenStack' ? children.slice(-1) : children;
}

/** An element without a label is called after what it holds; on Android without the elements in it. */
function nameOf(view: View, os: Os): string {
  const { accessibilityLabel, placeholder, text } = view.props;
  if (accessibilityLabel) return accessibilityLabel;
  if (/Text$/.test(view.kind)) return lettersOf(view);
  if (isField(view)) return text || placeholder || '';
  const parts = readChildren(view).filter((child) => os === 'ios' || !isElement(child, os));
  return parts.flatMap((part) => nameOf(part, os) || []).join(', ');
}

const linksIn = (view: View): View[] =>
  view.children.flatMap((child) => (isControl(child) ? [child] : linksIn(child)));

/** After React Native's native views, and what TalkBack takes for worth a stop. */
function stopsIn(view: View, os: Os, around?: View): Stop[] {
  const speaks = isText(view) || (os === 'android' && Boolean(view.props.accessibilityLabel));
  const isStop = isElement(view, os) || (speaks && !around);
  const stop = { view, name: nameOf(view, os), within: os === 'ios' ? around : undefined };
  if (isText(view)) {
    const links = stop.within ? linksIn(view) : [];
    return [
      ...(isStop ? [stop] : []),
      ...links.map((link) => ({ ...stop, view: link, name: lettersOf(link) })),
    ];
  }
  const outer = around ?? (isStop ? view : undefined);
  const inner = readChildren(view).flatMap((child) => stopsIn(child, os, outer));
  // What says nothing itself and holds something to stop at is passed over.
  return isStop && (os === 'ios' || stop.name || inner.length === 0) ? [stop, ...inner] : inner;
}

const isWithin = ({ height, left, top, width }: Box, { x, y }: Point): boolean =>
  x >= left && x <= left + width && y >= top && y <= top + height;

/** What a screen reader can't press, or has pressed in the place of something else. */
export const spokenFaults: Check = (display, screen) => {
  const { height, os } = screen;
  const boxes = display.boxes();
  const called = (view: View): string =>
    `"${nameOf(view, os).slice(0, 60) || (view.props.testID ?? view.kind)}"`;
  const wayTo = (view: View): Box[] => {
    const way: Box[] = [];
    for (let box = boxes.get(view.tag); box; box = box.parent) way.push(box);
    return way;
  };
  /** Not a bar below which a list goes on, nor what holds a toast; the splash, which isn't read either, goes soon. */
  const isSheet = (view: View): boolean =>
    view.props.pointerEvents !== 'box-none' &&
    !isWindow(view) &&
    (boxes.get(view.tag)?.height ?? 0) > height / 2;

  function faultOf({ name, view, within }: Stop): string | undefined {
    if (within)
      return isControl(view) ? `a reader can't reach "${name}" within ${called(within)}` : undefined;
    if (isControl(view) && !name.trim()) return `a control without a name: ${called(view)}`;
    const way = wayTo(view);
    const [box, ...around] = way;
    // The frame of a field that opens a list has said it already.
    if (isField(view) && !isControl(view) && around.some((frame) => isControl(frame.view)))
      return `a reader stops twice at ${called(view)}`;
    const frames = way.filter(({ parent, view: frame }) => !parent || isScrolled(frame));
    // What isn't in sight is scrolled to first.
    if (!box || !frames.every((frame) => isWithin(frame, middleOf(box)))) return undefined;
    const touched = touchedAt(display, middleOf(box), screen);
    if (touched.some(({ tag }) => tag === view.tag)) {
      const pressed = touched.find(isControl);
      // TalkBack presses the control itself.
      const isMissed = os === 'ios' && isControl(view) && pressed && pressed.tag !== view.tag;
      return isMissed ? `a double tap on ${called(view)} presses ${called(pressed)}` : undefined;
    }
    const front = touched.filter(({ tag }) => way.every((each) => each.view.tag !== tag));
    return front.some(isSheet) && !front.some(isHidden)
      ? `a reader finds ${called(view)} behind a sheet`
      : undefined;
  }

  return display
    .roots()
    .flatMap((root) => stopsIn(root, os))
    .flatMap((stop) => faultOf(stop) ?? []);
};
