import type { App } from './app';
import { dimensionsOf } from './native/modules';
import type { View } from './native/view';
import { isText, lettersOf, shownChildren } from './native/view';
import { faultsOn } from './screen/checks';
import type { Screen } from './screen/layout';
import { isHidden } from './screen/spoken';

type Size = Pick<Screen, 'fontScale' | 'height' | 'width'>;

/** Between the sizes that a road is walked in lies what most people have: letters one or two steps larger. */
const SIZES: Size[] = [
  { width: 360, height: 800, fontScale: 1.15 },
  { width: 360, height: 640, fontScale: 1.3 },
  { width: 375, height: 667, fontScale: 1.3 },
  { width: 320, height: 568, fontScale: 1 },
  { width: 393, height: 852, fontScale: 1.5 },
  { width: 375, height: 812, fontScale: 2 },
];
const nameOf = ({ fontScale, height, width }: Size): string =>
  `--size ${width}x${height} --letters ${fontScale}`;

/** Some screens never rest. */
const LONGEST = 1500;
/** What is wrong for a moment only is no fault. */
const PASSING = 500;

const pause = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));

/** What stands on the screen. Another price or another time makes no other screen. */
const textsIn = (view: View): string =>
  isHidden(view)
    ? ''
    : isText(view)
      ? `${lettersOf(view).replace(/\d/g, '0')}\n`
      : `${view.props.text ?? view.props.placeholder ?? ''}${shownChildren(view).map(textsIn).join('')}`;

export interface EverySize {
  /** Whether no road has shown a screen with these texts yet. */
  isNew(texts: string): boolean;
  onFault(fault: string, sizes: string): void;
  /** The screen is still as it was when something was wrong with it. */
  onFaultySize(size: string): void;
}

/** Lays the screen out anew in every size, and leaves it as it was. */
export async function lookInEverySize(
  app: App,
  screen: Screen,
  { isNew, onFault, onFaultySize }: EverySize,
): Promise<void> {
  const { display, session } = app;
  // A dialog and the keyboard belong to the phone.
  if (app.alert || screen.keyboard > 0 || !isNew(display.roots().map(textsIn).join(''))) return;
  const { fontScale, height, width } = screen;

  async function resize(size: Size): Promise<void> {
    Object.assign(screen, size);
    session.tell('didUpdateDimensions', dimensionsOf(screen));
    display.resize();
    const end = Date.now() + LONGEST;
    do await pause(1);
    while (!app.isIdle() && Date.now() < end);
  }

  const found = new Map<string, string[]>();
  for (const size of SIZES) {
    await resize(size);
    const first = faultsOn(display, screen);
    if (first.length === 0) continue;
    await pause(PASSING);
    const lasting = faultsOn(display, screen).filter((fault) => first.includes(fault));
    for (const fault of lasting) found.set(fault, [...(found.get(fault) ?? []), nameOf(size)]);
    if (lasting.length > 0) onFaultySize(nameOf(size));
  }
  await resize({ width, height, fontScale });
  for (const [fault, sizes] of found) onFault(fault, sizes.join(' and '));
}
