import type { ButtonColor } from './buttonTypes';

/** Colours of the older buttons, the same in both themes. */
export const Colors = {
  blue: '#035CF7',
  blurred: '#FFFFFF1A',
  darkBlue: '#020C41',
  gray: '#BFBFBD',
  noColor: 'transparent',
  // A step darker than the accent, on which white letters cannot be read.
  pink: '#E6006B',
  turquoise: '#07E7CC',
  warging: '#FBAF28',
  white: '#FFFFFF',
} as const;

type ColorTable = Record<ButtonColor, keyof typeof Colors>;

/** Fill and border while a finger is on the button. */
export const UnderlayColors: Record<ButtonColor | 'noColor', string> = {
  blue: '#0256E6',
  blurred: '#F2F2F0',
  darkBlue: '#020C41',
  noColor: 'transparent',
  pink: '#CC005F',
  turquoise: '#06CFB6',
  white: '#F2F2F0',
};

export const PrimaryBackgroundColors: ColorTable = {
  blue: 'blue',
  blurred: 'blurred',
  darkBlue: 'darkBlue',
  pink: 'pink',
  turquoise: 'turquoise',
  white: 'white',
};

export const PrimaryTextColors: ColorTable = {
  blue: 'white',
  blurred: 'white',
  darkBlue: 'darkBlue',
  pink: 'white',
  turquoise: 'darkBlue',
  white: 'darkBlue',
};

export const SecondaryBackgroundColors: ColorTable = {
  blue: 'white',
  blurred: 'blurred',
  darkBlue: 'darkBlue',
  pink: 'white',
  turquoise: 'noColor',
  white: 'noColor',
};

export const PressedTextColors: ColorTable = {
  blue: 'white',
  blurred: 'darkBlue',
  darkBlue: 'darkBlue',
  pink: 'white',
  turquoise: 'darkBlue',
  white: 'darkBlue',
};

export const OutlineColors = (isDarkTheme: boolean): ColorTable => ({
  blue: 'blue',
  blurred: 'white',
  darkBlue: 'darkBlue',
  pink: 'pink',
  turquoise: 'turquoise',
  white: isDarkTheme ? 'white' : 'darkBlue',
});
