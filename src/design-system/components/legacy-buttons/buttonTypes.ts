/**
 * Names the colours, types and sizes of the older buttons once, as objects from which the types
 * are derived; a name added here must also get an entry in the tables keyed by it.
 */
export const ButtonColor = {
  blue: 'blue',
  blurred: 'blurred',
  pink: 'pink',
  turquoise: 'turquoise',
  white: 'white',
  darkBlue: 'darkBlue',
} as const;

export const ButtonType = { primary: 'primary', secondary: 'secondary' } as const;

export const ButtonSize = { normal: 'normal', small: 'small', mini: 'mini' } as const;

export type ButtonColor = keyof typeof ButtonColor;
export type ButtonType = keyof typeof ButtonType;
export type ButtonSize = keyof typeof ButtonSize;

export const DefaultProps = {
  defaultBorder: true,
  defaultColor: ButtonColor.pink,
  defaultDisabled: false,
  defaultFullWidth: false,
  defaultSize: ButtonSize.normal,
  defaultType: ButtonType.primary,
};
