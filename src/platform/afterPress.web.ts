let isPressing = false;
const waiting: (() => void)[] = [];

window.addEventListener('mousedown', () => (isPressing = true), true);
// The press itself is told right after this.
window.addEventListener('mouseup', () => setTimeout(runWaiting), true);

function runWaiting(): void {
  isPressing = false;
  for (const run of waiting.splice(0)) run();
}

/**
 * Runs at once or, while something is being pressed, after the press. A mistake that is shown as its field is left moves
 * what lies below: a browser that finds another control under the pointer on the way up tells nobody of the press.
 */
export const afterPress = (run: () => void): void => {
  if (isPressing) waiting.push(run);
  else run();
};
