import type { Session } from '../native/session';
import type { View } from '../native/view';
import { allIn, isField, isScrolled } from '../native/view';
import type { Display } from './display';

/** The phone's own keyboard, which comes and goes with the focus of the fields. `Screen` says how much it covers. */
export interface Keyboard {
  /** The field that is typed into. */
  field(): View | undefined;
  focus(field: View): void;
  blur(field: View): void;
  /** Android's back key closes it, and the field keeps the focus. */
  close(): void;
  /** Tells where the field lies by now; on a phone nobody hears that it was moved. */
  tellPlace(): void;
  /** Looks for fields that ask for the focus as they come, and for one that has gone with it. */
  follow(): void;
}

const HEIGHTS = { android: 300, ios: 336 };
/** On a phone without a bar below it. */
const ON_SMALL_PHONE = 260;
const SMALL_PHONE = 700;
/** It moves for longer on a phone, where nothing waits for it. */
const MOVING = 50;

export function createKeyboard(session: Session, display: Display): Keyboard {
  const { screen } = session.device;
  const { height, os, width } = screen;
  const full = height < SMALL_PHONE ? ON_SMALL_PHONE : HEIGHTS[os];
  const isIOS = os === 'ios';
  let focused = -1;
  let known = new Set<number>();

  const views = (): View[] => display.roots().flatMap(allIn);
  const fieldOf = (tag: number): View | undefined =>
    views().find((view) => view.tag === tag && isField(view));

  /** The library that forms avoid the keyboard by watches it from a view of its own. */
  const tellFrame = (event: string, payload: object): void => {
    const frame = views().find(({ kind }) => kind === 'KeyboardControllerView');
    if (frame) session.send(frame, event, payload);
  };
  const tellPlace = (): void => {
    const box = display.boxes().get(focused);
    let around = box?.parent;
    while (around && !isScrolled(around.view)) around = around.parent;
    const { height = 0, left = 0, top = 0, width = 0, x = 0, y = 0 } = box ?? {};
    tellFrame('topFocusedInputLayoutChanged', {
      target: focused,
      parentScrollViewTarget: around?.view.tag ?? -1,
      layout: { x, y, width, height, absoluteX: left, absoluteY: top },
    });
  };

  function move(to: number): void {
    const isOpening = to > 0;
    const hasMoved = screen.keyboard !== to;
    screen.keyboard = to;
    const frame = { height: to, progress: isOpening ? 1 : 0, duration: hasMoved ? 250 : 0, target: focused };
    // Android counts from the upper edge of its bar.
    const barHeight = isIOS ? 0 : screen.bars.bottom;
    const endCoordinates = {
      screenX: 0,
      screenY: height - to,
      width,
      height: isIOS ? full : Math.max(0, to - barHeight),
    };
    const tell = (when: string): void => {
      const name = `keyboard${when}${isOpening ? 'Show' : 'Hide'}`;
      if (hasMoved && (isIOS || when === 'Did'))
        session.tell(name, { duration: isIOS ? 250 : 0, easing: 'keyboard', endCoordinates });
      session.tell(`KeyboardController::${name}`, frame);
    };
    tell('Will');
    tellPlace();
    tellFrame('topKeyboardMoveStart', frame);
    const caret = { x: 0, y: display.boxes().get(focused)?.height ?? 0, position: 0 };
    if (isOpening)
      tellFrame('topFocusedInputSelectionChanged', {
        target: focused,
        selection: { start: caret, end: caret },
      });
    session.startTimer(() => {
      if (screen.keyboard !== to) return;
      if (hasMoved) tellFrame('topKeyboardMove', frame);
      tellFrame('topKeyboardMoveEnd', frame);
      tell('Did');
    }, MOVING);
  }

  function end(tag: number): void {
    const field = fieldOf(tag);
    if (!field) return;
    const events = ['topEndEditing', 'topBlur'];
    for (const event of isIOS ? events : events.reverse())
      session.send(field, event, { text: field.props.text ?? '' });
  }

  const keyboard: Keyboard = {
    field: () => fieldOf(focused),
    focus(field) {
      const before = focused;
      focused = field.tag;
      if (before !== focused) {
        end(before);
        session.send(field, 'topFocus');
      }
      if (before !== focused || screen.keyboard === 0) move(full);
    },
    blur({ tag }) {
      if (tag !== focused) return;
      focused = -1;
      end(tag);
      // Another field may take it over.
      session.startTimer(() => {
        if (focused === -1 && screen.keyboard > 0) move(0);
      }, 0);
    },
    close: () => move(0),
    tellPlace() {
      tellPlace();
      session.tell('KeyboardController::layoutDidSynchronize');
    },
    follow() {
      const fields = views().filter(isField);
      const next = fields.find(({ props, tag }) => props.autoFocus && !known.has(tag));
      known = new Set(fields.map(({ tag }) => tag));
      if (next) keyboard.focus(next);
      else if (focused !== -1 && !known.has(focused)) {
        focused = -1;
        move(0);
      }
    },
  };
  return keyboard;
}
