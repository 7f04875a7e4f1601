/** The finger hasn't moved: the next control's middle is at least twice as far away. */
const NEAR = 24;

/** Slow hands take up to half a second from one half of a double press to the other. */
const DOUBLE_MS = 600;

/** Out of impatience some press a third time. Whoever goes on for longer means it. */
const SERIES_MS = 1000;

/** Nobody reads what has come and presses it sooner. */
const READING_MS = 300;

/** Where and when a finger or a mouse has pressed. A busy device tells of it late. */
interface Press {
  x: number;
  y: number;
  timeStamp: number;
}

interface Control {
  textContent: string | null;
}

let last: Press;
/** What has had it, unless something else has come since. */
let pressed: Control | undefined;
/** React may make the next button of the last one. */
let words: string | null;
/** Until then a press in the same place belongs to the last one. */
let end = 0;

let arrival: ReturnType<typeof setTimeout> | undefined;
let bar: { contains(control: unknown): boolean } | null;

/** The bar of the tabs stays while all above it changes. */
export function noteBar(view: unknown): void {
  bar = view as typeof bar;
}

/** A screen, a step or a sheet has come, whether somebody asked for it or not. */
export function noteArrival(): void {
  // The next step may have the very same button.
  pressed = undefined;
  clearTimeout(arrival);
  // Not by the clock: a busy phone hands on a press late, though still before it runs this.
  arrival = setTimeout(() => {
    arrival = undefined;
  }, READING_MS);
}

export function notePress(control: Control, press: Press): void {
  pressed = control;
  words = control.textContent;
  last = press;
  end = press.timeStamp + DOUBLE_MS;
}

/**
 * Whether a press was meant for what stood there before: it is the second half of a double press, whose first half
 * another control has had, or it met what had only just come.
 */
export function isMisplaced(control: Control, press: Press): boolean {
  const { timeStamp, x, y } = press;
  const saysTheSame = control.textContent === words;
  if (timeStamp < end && Math.hypot(x - last.x, y - last.y) < NEAR) {
    // Through pages with the same button people go quickly.
    if (!saysTheSame) end = last.timeStamp + SERIES_MS;
    return !saysTheSame || control !== pressed;
  }
  if (!arrival || bar?.contains(control)) return false;
  notePress(control, press);
  pressed = undefined;
  return true;
}
