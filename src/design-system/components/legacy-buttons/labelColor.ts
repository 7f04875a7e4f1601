import type { ButtonColor, ButtonSize, ButtonType } from './buttonTypes';
import {
  Colors,
  PressedTextColors,
  PrimaryBackgroundColors,
  PrimaryTextColors,
  SecondaryBackgroundColors,
} from './colors';
import { IconSizes } from './sizes';

const backgrounds = { primary: PrimaryBackgroundColors, secondary: SecondaryBackgroundColors };

function labelOf(isDarkTheme: boolean, isPressed: boolean, color: ButtonColor, type: ButtonType) {
  if (type === 'secondary') return (isDarkTheme ? PrimaryBackgroundColors : PrimaryTextColors)[color];
  return (isPressed ? PressedTextColors : PrimaryTextColors)[color];
}

/** The colour of a label. */
export function TextColor(
  disabled: boolean,
  isDarkTheme: boolean,
  isPressed: boolean,
  color: ButtonColor,
  type: ButtonType,
): string {
  if (disabled) return Colors.white;
  const label = labelOf(isDarkTheme, isPressed, color, type);
  const background = backgrounds[type][color];
  if (label !== background) return Colors[label];
  // Some pairs of the tables would hide the label in its own background.
  return background === 'white' ? Colors[color] : Colors.white;
}

/** How an icon in a button is drawn: as large as the size asks for, in the colour of the label. */
export function IconProps(
  disabled: boolean,
  type: ButtonType,
  isDarkTheme: boolean,
  isPressed: boolean,
  color: ButtonColor,
  size: ButtonSize,
) {
  const ink = TextColor(disabled, isDarkTheme, isPressed, color, type);
  return { color: ink, fill: ink, stroke: ink, width: IconSizes[size], height: IconSizes[size] };
}
