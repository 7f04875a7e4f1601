/**
 * Builds the palette of the home screen widget, where a name leads to one colour for dark mode and
 * one for light. `onBoth` gives both modes the same value; only `background` and `primary` differ,
 * and they mirror each other, navy against white. Each call returns a new object.
 */
const onBoth = (color: string) => ({ dark: color, light: color });

const WHITE = '#FFFFFF';
const NAVY = '#020C41';
/**
 * Shared by basic and unassigned seats, so a change moves both.
 */
const PLAIN = '#7A6661';
const SUMMIT = '#5215FC';

/** Colours that the home screen's widget draws itself in, by the names that it knows them by. */
export const NativeGlobalWidgetStyle = () => ({
  accentCanceled: onBoth('#F7391B'),
  accentDelayed: onBoth('#FBAF28'),
  accentOnTime: onBoth('#58A633'),
  background: { dark: NAVY, light: WHITE },
  fightStatusTint: onBoth(NAVY),
  primary: { dark: WHITE, light: NAVY },
  secondary: onBoth('#81859E'),
  seatBoxBasicBackground: onBoth(PLAIN),
  seatBoxBasicTint: onBoth(WHITE),
  seatBoxClassicBackground: onBoth('#017197'),
  seatBoxClassicTint: onBoth(WHITE),
  seatBoxZqPlusBackground: onBoth('#035CF7'),
  seatBoxZqPlusTint: onBoth(WHITE),
  seatBoxSummitBackground: onBoth(SUMMIT),
  seatBoxSummitTint: onBoth(WHITE),
  seatBoxDevuzuDozBackground: onBoth(SUMMIT),
  seatBoxDevuzuDozTint: onBoth(WHITE),
  seatBoxSummitLiteBackground: onBoth('#E05F0A'),
  seatBoxSummitLiteTint: onBoth(WHITE),
  seatBoxNoRevenueBackground: onBoth('#0000E3'),
  seatBoxNoRevenueTint: onBoth(WHITE),
  seatBoxUnassignedBackground: onBoth(PLAIN),
  seatBoxUnassignedTint: onBoth(WHITE),
});
