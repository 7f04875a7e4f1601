const STEPS: Partial<Record<string, number>> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  PageDown: -10,
  PageUp: 10,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

/** Lets the keyboard move a slider's thumb: its keys change a value, which no press can stand for. */
export const sliderKeys = (move: (steps: number) => void): object => ({
  tabIndex: 0,
  onKeyDown: (event: KeyboardEvent) => {
    const steps = STEPS[event.key];
    if (!steps) return;
    event.preventDefault();
    move(steps);
  },
});
