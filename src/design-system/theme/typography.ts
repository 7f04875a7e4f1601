/** The faces of the app's typeface; each is a family of its own, so no `fontWeight` goes with them. */
export const fontFamilies = {
  GarnettRegular: 'PlusJakartaSans_400Regular',
  GarnettMedium: 'PlusJakartaSans_500Medium',
  GarnettSemibold: 'PlusJakartaSans_600SemiBold',
  GarnettBold: 'PlusJakartaSans_700Bold',
} as const;

/** The semibold face of bold labels, or the face of normal text. */
export const getFontFamily = (isBold = false): string =>
  isBold ? fontFamilies.GarnettSemibold : fontFamilies.GarnettRegular;

export interface TextStyle {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  /** Large letters stand a little closer. */
  letterSpacing?: number;
}

const style = (
  face: keyof typeof fontFamilies,
  fontSize: number,
  lineHeight: number,
  letterSpacing?: number,
) => ({
  fontFamily: fontFamilies[face],
  fontSize,
  lineHeight,
  letterSpacing,
});

const medium = {
  /** Airport codes on a boarding pass. */
  largeTitle2: style('GarnettBold', 40, 46, -1),
  /** A screen's title. */
  largeTitle3: style('GarnettBold', 28, 34, -0.5),
  /** Times of a flight. */
  largeTitle4: style('GarnettBold', 26, 32, -0.4),
  /** Gate, seat and boarding group. */
  title1Semibold: style('GarnettSemibold', 24, 30, -0.2),
  title2: style('GarnettMedium', 20, 26, -0.2),
  title2Semibold: style('GarnettSemibold', 20, 26, -0.2),
  /** A card's heading. */
  title3: style('GarnettBold', 20, 26, -0.2),
  /** A section's heading. */
  title4: style('GarnettBold', 18, 24),
  headline: style('GarnettBold', 16, 22),
  /** Main text. */
  body1: style('GarnettRegular', 16, 22),
  /** Names and buttons. */
  body2: style('GarnettSemibold', 16, 22),
  /** Secondary text. */
  body3: style('GarnettRegular', 14, 20),
  callout1: style('GarnettMedium', 14, 20),
  /** Label over or beside a secondary text. */
  footnote: style('GarnettSemibold', 14, 20),
  caption1: style('GarnettRegular', 12, 16),
  /** Badges and the heading of a caption. */
  caption2: style('GarnettSemibold', 12, 16),
} satisfies Record<string, TextStyle>;

export type TextType = keyof typeof medium;

/** Sizes in points at the normal font size of the device. */
export const textStyles: { medium: Record<TextType, TextStyle> } = { medium };
