/**
 * How what is chosen looks, where a control has no look of its own as tabs, pills and boxes have: a chip is filled with
 * the colour of the text, a card gets a frame. Neither is in the buttons' blue, which belongs to the next step.
 */

import type { ThemeTree } from '@/design-system/theme/themes';

export const chipFill = ({ colors }: ThemeTree, isChosen: boolean): string =>
  isChosen ? colors.Text.TextPrimary : colors.Background.Background1;

export const chipInk = ({ colors }: ThemeTree, isChosen: boolean): string =>
  isChosen ? colors.Background.Background0 : colors.Text.TextPrimary;

/** The frame of a card that lies on the screen; it takes the same room around one that isn't chosen. */
export const cardFrame = ({ colors }: ThemeTree, isChosen: boolean): string =>
  isChosen ? colors.Elements.UIRoseAX : colors.Background.Background1;
