import { twoThemes } from '../twoThemes';

const tokens = twoThemes({
  GREEN: ['#6ABA43', '#58A633'],
  GREEN_AT_10: ['#F0F9EB', '#EEF6EB'],
  GREEN_AT_30: ['#D1ECC4', '#CDE4C2'],
  RED: ['#F3472C', '#F7391B'],
  RED_AT_10: ['#FEE8E8', '#FCE8E8'],
  RED_AT_30: ['#FDBBBB', '#F7BABA'],
  YELLOW: ['#FFBE32', '#FBAF28'],
  YELLOW_AT_10: ['#FFF9EA', '#FFF7E9'],
  YELLOW_AT_30: ['#FFECC1', '#FEE7BE'],
});

type HelperColors = typeof tokens.light & { GRAY_REWARDS?: string; WHITE?: string };

/** Status colours of the older screens with their lighter tints. The light theme has no grey and no white. */
export const HELPER_COLORS: Record<'dark' | 'light', HelperColors> = {
  dark: { ...tokens.dark, GRAY_REWARDS: '#81859e', WHITE: '#FFFFFF' },
  light: tokens.light,
};
