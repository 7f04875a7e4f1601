import type { Animations } from '../native/animations';
import { createAnimations } from '../native/animations';
import type { Session } from '../native/session';
import type { Props, View } from '../native/view';
import { isScrolled } from '../native/view';
import type { Box, Insets, Point } from './layout';
import { insetsOf, layOut, place } from './layout';

/** The app's views as they lie on the screen now. What the app asks of their sizes is answered from here. */
export interface Display {
  animations: Animations;
  show(roots: View[]): void;
  roots(): View[];
  /** With what animations have made of them. */
  propsOf(view: View): Props;
  boxes(): Map<number, Box>;
  offsetOf(view: View): Point;
  /** What setNativeProps and Reanimated change without a new view. */
  override(view: View, props: Props): void;
  scroll(view: View, to: Partial<Point>): void;
  /** The screen has another size now, or other letters. */
  resize(): void;
}

const isSame = (one?: object, other?: object): boolean => JSON.stringify(one) === JSON.stringify(other);
const frameOf = ({ height, width, x, y }: Box): object => ({ x, y, width, height });

/** What changes how a view looks and where it is drawn, but not its size. */
const LOOKS = /^(style|transform|opacity|zIndex|pointerEvents|elevation|shadow.*|.*([cC]olor|Radius))$/;

export function createDisplay(session: Session, onChange: () => void): Display {
  const { screen } = session.device;
  let roots: View[] = [];
  let boxes = new Map<number, Box>();
  let told = new Map<number, Box>();
  let isStale = false;
  let isMoved = false;
  let isPlanned = false;
  const overrides = new Map<number, Props>();
  const offsets = new Map<number, Point>();
  const insets = new Map<number, Insets>();
  let props = new WeakMap<View, Props>();

  const animations = createAnimations(session, move);

  function propsOf(view: View): Props {
    const known = props.get(view);
    if (known) return known;
    const override = overrides.get(view.tag);
    const animated = animations.propsOf(view.tag);
    const all =
      override || animated
        ? { ...view.props, ...override, ...(override?.style as Props), ...animated }
        : view.props;
    props.set(view, all);
    return all;
  }

  /** Lays out right when somebody asks, and tells the app of it when its own work is done. */
  function change(): void {
    isStale = true;
    move();
  }

  /** As long as no size changes, that takes no new layout: a sheet that slides in moves sixty times in a second. */
  function move(): void {
    isMoved = true;
    onChange();
    if (isPlanned) return;
    isPlanned = true;
    session.startTimer(tell, 0);
  }

  function lay(): Map<number, Box> {
    if (isMoved) {
      isMoved = false;
      props = new WeakMap();
      if (isStale) boxes = layOut(roots, screen, { insets, propsOf });
      isStale = false;
      place(boxes, { offsets, propsOf });
    }
    return boxes;
  }

  function tell(): void {
    isPlanned = false;
    const before = told;
    told = lay();
    for (const [tag, box] of told) {
      const { view } = box;
      const old = before.get(tag);
      const isNew = !old || !isSame(frameOf(old), frameOf(box));
      if (view.kind === 'RNCSafeAreaProvider') {
        const covered = insetsOf(box, screen);
        if (isNew || !isSame(insets.get(tag), covered)) {
          insets.set(tag, covered);
          const frame = { x: box.left, y: box.top, width: box.width, height: box.height };
          session.send(view, 'topInsetsChange', { insets: covered, frame });
          change();
        }
      }
      if (isNew && view.props.onLayout) session.send(view, 'topLayout', { layout: frameOf(box) });
      if (view.kind === 'RCTModalHostView' && !old) session.send(view, 'topShow');
      const start = view.props.contentOffset as Point | undefined;
      if (start && isScrolled(view) && !offsets.has(tag) && box.content.height > 0) scroll(view, start);
      else if (offsets.has(tag)) scroll(view, {});
    }
  }

  /** The room that a list makes below its end for the keyboard. */
  function roomBelow({ parent, view }: Box): number {
    const { contentInset } = propsOf(view) as { contentInset?: { bottom?: number } };
    const { contentInsetBottom } = parent ? propsOf(parent.view) : {};
    return Number((screen.os === 'ios' ? contentInset?.bottom : contentInsetBottom) ?? 0);
  }

  function scroll(view: View, to: Partial<Point>): void {
    const box = lay().get(view.tag);
    if (!box) return;
    const { content, height, width } = box;
    const from = offsets.get(view.tag) ?? { x: 0, y: 0 };
    const offset = {
      x: Math.max(0, Math.min(to.x ?? from.x, content.width - width)),
      y: Math.max(0, Math.min(to.y ?? from.y, content.height + roomBelow(box) - height)),
    };
    if (isSame(offset, from)) return;
    offsets.set(view.tag, offset);
    animations.follow(view.tag, { ...offset });
    session.send(view, 'topScroll', {
      contentOffset: offset,
      contentSize: content,
      layoutMeasurement: { width, height },
      contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
      zoomScale: 1,
      // Only a finger's touch makes a list answer for what follows.
      responderIgnoreScroll: true,
    });
    move();
  }

  return {
    animations,
    show(next) {
      roots = next;
      change();
    },
    roots: () => roots,
    propsOf(view) {
      lay();
      return propsOf(view);
    },
    boxes: lay,
    offsetOf: ({ tag }) => offsets.get(tag) ?? { x: 0, y: 0 },
    override(view, changed) {
      const before = overrides.get(view.tag);
      overrides.set(view.tag, { ...before, ...changed });
      const style = { ...changed, ...(changed.style as Props) };
      const old = { ...before, ...(before?.style as Props) };
      const hasNewSize = Object.keys(style).some(
        (name) => !LOOKS.test(name) && !isSame([style[name]], [old[name]]),
      );
      if (hasNewSize) change();
      else move();
    },
    scroll,
    resize: change,
  };
}
