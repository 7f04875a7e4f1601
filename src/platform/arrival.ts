/** Nobody reads a screen and presses a button of it sooner. */
const READING_MS = 300;

let timer: ReturnType<typeof setTimeout> | undefined;

/** A screen, a step or a sheet has come in the place of what stood there. */
export function noteArrival(): void {
  clearTimeout(timer);
  // Not by the clock: a busy phone hands on a press late, though still before it runs this.
  timer = setTimeout(() => {
    timer = undefined;
  }, READING_MS);
}

/** Whether a press was meant for what stood there before: the second half of a double press, or one out of impatience. */
export const isPressedTooSoon = (): boolean => timer !== undefined;
