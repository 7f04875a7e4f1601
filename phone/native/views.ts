/*
 * Fakes the Fabric calls of React Native's renderer and installs them on a session's engine, along
 * with the answers for the DOM-like calls. The renderer makes and clones views, then hands a
 * finished tree to `completeRoot`, which has the display show it; measures are later answered from
 * the display's boxes. Events go the other way: `session.send` passes them to the handler the
 * renderer registered, then to the worklets that listen on that view's tag. A clone keeps the tag
 * of its original, so lookups go by tag and not by object.
 */
import type { Display } from '../screen/display';
import type { Keyboard } from '../screen/keyboard';
import type { Box } from '../screen/layout';
import type { Callback, Session } from './session';
import type { Fiber, Props, View } from './view';
import { allIn, isField, isLetters, isScrolled, isText, lettersOf } from './view';
import { isKnownView } from './viewKinds';

const NOWHERE = { x: 0, y: 0, width: 0, height: 0, left: 0, top: 0 };

/** What the DOM answers where the other view is in the one that is asked. */
const CONTAINED_BY = 16;

/** What each view can be told to do. */
const COMMANDS =
  /^(blur|focus|scrollTo|scrollToEnd|setTextAndSelection|flashScrollIndicators|hotspotUpdate|setPressed|synchronizeFocusedInputLayout|play|pause|reset)$/;

/** What a library has the second thread do at an event. */
interface Worklet {
  listeners: Record<string, Callback | undefined>;
}

/** The native side of React Native's renderer: it keeps the views and answers what the app asks of them. */
export function installViews(session: Session, display: Display, keyboard: Keyboard): void {
  const { device, engine, report } = session;
  const strayTexts = new Set<string>();
  const worklets = new Map<number, Set<Worklet>>();
  let handleEvent: (fiber: Fiber | undefined, event: string, payload: object) => void = () => undefined;

  // What a listener throws ends up in the report and not with the caller. A throw in the app's
  // handler also keeps the worklets from hearing that event.
  session.send = (view, event, payload = {}) => {
    try {
      // The payload is spread last, so a `target` of its own wins over the view's tag.
      const nativeEvent = session.own({ target: view.tag, ...payload });
      handleEvent(view.fiber, event, nativeEvent);
      // Worklets list their listeners by prop name: `topScroll` is looked up as `onScroll`.
      for (const { listeners } of worklets.get(view.tag) ?? [])
        listeners[event.replace('top', 'on')]?.({ nativeEvent });
    } catch (error) {
      report(`event ${event}`, error);
    }
  };

  const make = (tag: number, kind: string, props: Props, fiber?: Fiber, children: View[] = []): View => ({
    tag,
    kind,
    props,
    fiber,
    children,
  });
  // New props are laid over the old ones, so a prop that isn't mentioned keeps its value. The list
  // of children is copied because `appendChild` pushes into it; a shared list would change the old
  // view as well.
  const copy = (old: View, props: Props, children: View[] = []): View =>
    make(old.tag, old.kind, { ...old.props, ...props }, old.fiber, [...children]);
  /** An iPhone measures from the page that is laid over others, wherever that begins. */
  const boxOf = (view?: View): Omit<Box, 'view' | 'padding' | 'border' | 'content'> => {
    const box = view && display.boxes().get(view.tag);
    // A view that isn't laid out measures as zeros, and has no `parent` either.
    if (!box) return NOWHERE;
    // The search begins at the parent, so a modal screen itself isn't measured from its own
    // corner. With a modal screen at top 50, a button at top 170 inside it is answered as 120.
    let page = box.parent;
    while (page && page.view.kind !== 'RNSModalScreen') page = page.parent;
    return { ...box, left: box.left - (page?.left ?? 0), top: box.top - (page?.top ?? 0) };
  };

  /** As it is now: the app may hold it as it was before a change. */
  const current = (view: View): View =>
    display
      .roots()
      .flatMap(allIn)
      .find(({ tag }) => tag === view.tag) ?? view;

  /** TalkBack says what stands in a live region, and says it again when that changes. */
  let regions = new Map<number, string>();
  function sayNews(views: View[]): void {
    const shown = views
      .flatMap(allIn)
      .filter(({ props }) => /^(polite|assertive)$/.test(`${props.accessibilityLiveRegion}`));
    // Keyed by tag, so that a region is recognised after it was cloned. A label stands for the
    // whole region; without one its texts are joined, such as "Saved. 3 left".
    const next = new Map(
      shown.map((view) => [
        view.tag,
        view.props.accessibilityLabel ?? allIn(view).filter(isText).map(lettersOf).join('. '),
      ]),
    );
    for (const [tag, words] of next) if (words && words !== regions.get(tag)) session.note(`says "${words}"`);
    // Regions that are gone are forgotten here, so the same words are said again if one comes
    // back.
    regions = next;
  }

  function findStrayTexts(view: View, parent?: View): void {
    const text = view.props.text ?? '';
    // Letters may stand only in a parent whose kind ends in `Text` or contains `TSpan`. Each text
    // is reported once, however many commits or places it turns up in.
    if (isLetters(view) && !/Text$|TSpan/.test(parent?.kind ?? '') && !strayTexts.has(text)) {
      strayTexts.add(text);
      report('text outside of a Text', `"${text}" in ${parent?.kind}`);
    }
    for (const child of view.children) findStrayTexts(child, view);
  }

  const measure = (view: View, callback: Callback): void => {
    const { height, left, top, width, x, y } = boxOf(view);
    session.answer(callback, x, y, width, height, left, top);
  };
  const measureInWindow = (view: View, callback: Callback): void => {
    const { height, left, top, width } = boxOf(view);
    session.answer(callback, left, top, width, height);
  };
  // `_onFail` is never called: a view without a box counts as lying at 0, 0. Lefts of 30 and 10
  // give 20.
  const measureLayout = (view: View, relativeTo: View, _onFail: Callback, callback: Callback): void => {
    const { height, left, top, width } = boxOf(view);
    const from = boxOf(relativeTo);
    session.answer(callback, left - from.left, top - from.top, width, height);
  };
  const getBoundingClientRect = (view: View): number[] => {
    const { height, left, top, width } = boxOf(view);
    return [left, top, width, height];
  };
  const setNativeProps = (view: View, props: Props): void => display.override(view, props);

  Object.assign(engine, {
    // The calls that `onOneThread` writes into the bundle end up here. Each addition makes a new
    // set, so a `send` that is going through the old one isn't disturbed.
    hearEvents: (worklet: Worklet, tag: number) =>
      void worklets.set(tag, new Set(worklets.get(tag)).add(worklet)),
    ignoreEvents: (worklet: Worklet, tag: number) => void worklets.get(tag)?.delete(worklet),
    nativeFabricUIManager: {
      createNode(tag: number, kind: string, _root: number, props: Props | null, fiber: Fiber) {
        // An unknown kind is only reported; the view is made all the same, and the app goes on.
        if (!isKnownView(kind, device)) report('native view', `${device.screen.os} has no ${kind}`);
        return make(tag, kind, props ?? {}, fiber);
      },
      cloneNode: (view: View) => copy(view, {}, view.children),
      // Without `children` the clone starts empty, to be filled by `appendChild`; `cloneNode`
      // keeps the children.
      cloneNodeWithNewChildren: (view: View, children?: View[]) => copy(view, {}, children),
      cloneNodeWithNewProps: (view: View, props: Props) => copy(view, props, view.children),
      // Called either with children and props or with props alone; in the second case the clone
      // starts empty.
      cloneNodeWithNewChildrenAndProps: (view: View, one: View[] | Props, other: Props) =>
        Array.isArray(one) ? copy(view, other, one) : copy(view, one),
      createChildSet: () => [],
      appendChild(parent: View, child: View) {
        parent.children.push(child);
        return parent;
      },
      appendChildToSet: (set: View[], child: View) => void set.push(child),
      completeRoot(_root: number, views: View[]) {
        for (const view of views) findStrayTexts(view);
        display.show(views);
        if (device.screen.os === 'android') sayNews(views);
        // Put off by a timer, so the keyboard follows after this commit has returned to the
        // renderer.
        session.startTimer(keyboard.follow, 0);
      },
      registerEventHandler: (handler: typeof handleEvent) => {
        handleEvent = handler;
      },
      measure,
      measureInWindow,
      measureLayout,
      getBoundingClientRect,
      findNodeAtPoint: (_view: View, _x: number, _y: number, callback: Callback) => callback(null),
      findShadowNodeByTag_DEPRECATED: (tag: number) => display.boxes().get(tag)?.view,
      compareDocumentPosition: () => 0,
      configureNextLayoutAnimation: () => undefined,
      sendAccessibilityEvent: (view: View) =>
        session.note(`reads on from "${view.props.accessibilityLabel ?? lettersOf(view)}"`),
      setNativeProps,
      setIsJSResponder(view: View, isResponder: boolean) {
        if (isResponder && allIn(view).some(({ kind }) => kind === 'RNSScreenStack'))
          report('touch', 'what holds whole screens has taken the finger: nothing in them scrolls');
      },
      // An unknown command is reported and then matches no branch below. Those that `COMMANDS`
      // lists but no branch handles, such as `play`, pass without effect.
      dispatchCommand(view: View, command: string, [first, second]: unknown[] = []) {
        if (!COMMANDS.test(command)) report('command', `The phone fakes no "${command}" of ${view.kind}`);
        if (isScrolled(view) && command === 'scrollTo')
          display.scroll(view, { x: Number(first), y: Number(second) });
        if (isScrolled(view) && command === 'scrollToEnd')
          display.scroll(view, { y: Number.POSITIVE_INFINITY });
        if (command === 'synchronizeFocusedInputLayout') session.startTimer(keyboard.tellPlace, 0);
        // The command's name is also the name of the keyboard's method. The timer lets the app's
        // own call finish before the focus moves.
        if (isField(view) && (command === 'focus' || command === 'blur'))
          session.startTimer(() => keyboard[command](view), 0);
      },
      unstable_DefaultEventPriority: 16,
      unstable_DiscreteEventPriority: 1,
      unstable_ContinuousEventPriority: 4,
      unstable_IdleEventPriority: 536870912,
      unstable_getCurrentEventPriority: () => 16,
    },
  });

  session.dom = {
    linkRootNode: () => ({}),
    isConnected: () => true,
    getTagName: (view: View) => `RN:${isText(view) ? 'Paragraph' : view.kind}`,
    // Read from the tree on display, since the app may ask with a view from before the last
    // commit.
    getTextContent: (view: View) => lettersOf(current(view)),
    getBoundingClientRect,
    getOffset: (view: View) => [null, boxOf(view).top, boxOf(view).left],
    // The values are passed on in the order of the object's keys, so that order is part of the
    // answer.
    getScrollPosition: (view: View) => Object.values(display.offsetOf(view)),
    getScrollSize: (view: View) => Object.values(display.boxes().get(view.tag)?.content ?? {}),
    getInnerSize: (view: View) => [boxOf(view).width, boxOf(view).height],
    getBorderWidth: () => [0, 0, 0, 0],
    getChildNodes: (view: View) => current(view).children.map(({ fiber }) => fiber),
    getParentNode: (view: View) => boxOf(view).parent?.view ?? null,
    // Compared by tag within the tree on display, so older copies of either view still match.
    compareDocumentPosition: (view: View, other: View) =>
      allIn(current(view)).some(({ tag }) => tag === other.tag) ? CONTAINED_BY : 0,
    measure,
    measureInWindow,
    measureLayout,
    setNativeProps,
  };
}
