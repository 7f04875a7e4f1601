import { RAW_TEXT } from '../../src/testing/rawText';
import type { View } from '../native/view';
import { allIn, isText, lettersOf, shownChildren } from '../native/view';
import { paleTexts } from './contrast';
import type { Display } from './display';
import type { Screen } from './layout';
import { strayParts } from './lines';
import { textsWithoutRoom } from './room';
import { isHidden, spokenFaults } from './spoken';
import { unheard } from './unheard';

/** Looks at a whole screen once a step is over, and tells what is wrong with it. */
export type Check = (display: Display, screen: Screen) => string[];

const rawTexts: Check = (display) =>
  display
    .roots()
    .flatMap(allIn)
    .flatMap(({ props: { accessibilityLabel, placeholder, text } }) => [
      text,
      accessibilityLabel,
      placeholder,
    ])
    .filter((text) => text && RAW_TEXT.test(text))
    .map((text) => `a raw copy id or placeholder: "${text}"`);

/**
 * What stands on the screen and can't be read, since its box has no width or no height, or one that cuts it off. What an
 * app closes so on purpose it also hides from screen readers.
 */
function lostTexts(display: Display): string[] {
  const boxes = display.boxes();
  const lostIn = (view: View, isCutOff = false): string[] => {
    const { opacity, overflow } = display.propsOf(view);
    if (opacity === 0) return [];
    const { height = 0, width = 0 } = boxes.get(view.tag) ?? {};
    const cutsOff = overflow === 'hidden' && !isHidden(view);
    const isLost = isCutOff || ((isText(view) || cutsOff) && (width < 1 || height < 1));
    if (!isText(view)) return shownChildren(view).flatMap((child) => lostIn(child, isLost));
    const text = lettersOf(view).trim();
    return text && isLost ? [`a text in a box without size: "${text}"`] : [];
  };
  return display.roots().flatMap((root) => lostIn(root));
}

const CHECKS: Check[] = [lostTexts, rawTexts, spokenFaults, unheard, textsWithoutRoom, strayParts, paleTexts];

export const faultsOn: Check = (display, screen) => [
  ...new Set(CHECKS.flatMap((check) => check(display, screen))),
];
