/** The finger hasn't moved: the next control's middle is at least twice as far away. */
const NEAR = 24;

/** Slow hands take up to half a second from one half of a double press to the other. */
const DOUBLE_MS = 600;

/** Out of impatience some press a third time. Whoever goes on for longer means it. */
const SERIES_MS = 800;

/** Nobody reads what has come and presses it sooner. */
const READING_MS = 300;

/** Where and when a finger or a mouse has pressed. A busy device tells of it late. */
interface Press {
  x: number;
  y: number;
  timeStamp: number;
}

interface Part {
  contains(control: unknown): boolean;
}

interface Control extends Part {
  textContent: string | null;
}

let last: Press;
/** What has had it, unless something else has come since. */
let pressed: Control | undefined;
/** React may make the next button of the last one. */
let words: string | null;
/** Until then a press in the same place belongs to the last one. */
let end = 0;

/** By the clock of the app, which is another one than that of the presses. */
let pressedAt = 0;

let arrival: ReturnType<typeof setTimeout> | undefined;
let cameUnasked = false;
/** Over what somebody was about to press. */
let cameSuddenly = false;
/** Until then what comes takes presses at once. */
let wishEnd = 0;
let bar: Part | null;

/** Each "Back" of the screens that are open. */
const backs = new Set<Part>();
const isBack = (control: unknown): boolean => [...backs].some((back) => back.contains(control));
let wasBack = false;

/** The bar of the tabs stays while all above it changes. */
export function noteBar(view: unknown): void {
  bar = view as typeof bar;
}

export function noteBack(view: unknown): (() => void) | undefined {
  if (!view) return;
  backs.add(view as Part);
  return () => void backs.delete(view as Part);
}

/** The next step has the very same button, with the same words. */
export function noteStep(): void {
  pressed = undefined;
}

/**
 * Somebody has asked for what comes, though not by a press that the app has seen. After the system's Back or a pull it
 * takes presses at once; an answered alert may have been pressed twice.
 */
export function noteWish(ms = SERIES_MS): void {
  pressedAt = Date.now();
  wishEnd = pressedAt + ms;
}

/** A screen, a step or a sheet has come. Nobody has asked for it who hasn't pressed anything lately. */
export function noteArrival(isSudden?: boolean): void {
  noteStep();
  if (!isSudden && Date.now() < wishEnd) return;
  cameSuddenly = isSudden || (arrival !== undefined && cameSuddenly);
  cameUnasked = isSudden ?? Date.now() - pressedAt > SERIES_MS;
  clearTimeout(arrival);
  // Not by the clock: a busy phone hands on a press late, though still before it runs this.
  arrival = setTimeout(() => {
    arrival = undefined;
  }, READING_MS);
}

export function notePress(control: Control, press: Press): void {
  pressed = control;
  words = control.textContent;
  wasBack = isBack(control);
  pressedAt = Date.now();
  wishEnd = 0;
  last = press;
  end = press.timeStamp + DOUBLE_MS;
}

const isNear = ({ x, y }: Press): boolean => Math.hypot(x - last.x, y - last.y) < NEAR;

/** A touch or a click that has pressed nothing has no second half. Impatience also presses a button that is busy. */
export function noteMiss(control?: Control, press?: Press): void {
  if (control && press && control === pressed && isNear(press)) notePress(control, press);
  else end = 0;
}

/**
 * Whether a press was meant for what stood there before: it is the second half of a double press, whose first half
 * another control has had, or it met what had only just come. A mouse that is clicked once is quick, but sure of what it
 * sees: it only misses what has come suddenly.
 */
export function isMisplaced(control: Control, press: Press, isOneClick = false): boolean {
  const saysTheSame = control.textContent === words;
  if (press.timeStamp < end && isNear(press)) {
    // Whoever presses "Back" again means it, once the screen before is there.
    if (wasBack && isBack(control)) return arrival !== undefined;
    // Whoever has pressed beside a button, on the ground around it, presses again.
    if (control === pressed ? saysTheSame : pressed?.contains(control)) return false;
    // Through pages with the same button people go quickly.
    if (!saysTheSame) end = last.timeStamp + SERIES_MS;
    return true;
  }
  if (!arrival || (isOneClick && !cameSuddenly) || bar?.contains(control)) return false;
  // Whoever has asked for it was only too quick, and presses again.
  if (cameUnasked) {
    notePress(control, press);
    pressed = undefined;
  }
  return true;
}
