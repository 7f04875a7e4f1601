/** Distances of a pop-over from the edges of the app, in points. */
export type MenuPlace = Partial<Record<'top' | 'bottom' | 'left' | 'right', number>>;

const GAP = 4;

/** The side of an element on which the app has more room; for the browser. */
export function placeBeside(element: HTMLElement): MenuPlace {
  const frame = document.body.getBoundingClientRect();
  const { top, bottom, left, right } = element.getBoundingClientRect();
  const isLow = (top + bottom) / 2 > (frame.top + frame.bottom) / 2;
  const isRight = (left + right) / 2 > (frame.left + frame.right) / 2;
  return {
    ...(isLow ? { bottom: frame.bottom - top + GAP } : { top: bottom - frame.top + GAP }),
    ...(isRight ? { right: frame.right - right } : { left: left - frame.left }),
  };
}
