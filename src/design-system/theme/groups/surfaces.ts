import { twoThemes } from '../twoThemes';

/** Backgrounds by what lies on them. */
export const MAIN_BACKGROUNDS = twoThemes({
  CARD: ['#0F184B', '#FFFFFF'],
  ICON: ['#000000', '#FFFFFF'],
  NAVBAR: ['#0F184B', '#FFFFFF'],
  PRIMARY: ['#020C41', '#F2F2F0'],
  SECONDARY: ['#030D75', '#F3F7FF'],
  TERTIARY: ['#493D3A', '#F2F2F0'],
  TOAST: ['#676D8D', '#D1D3DD'],
  TOAST_PRIMARY: ['#676D8D', '#D1D3DD'],
});

/** Borders by what they frame. */
export const BORDER_COLORS = twoThemes({
  BUTTON: ['#FFFFFF', '#000000'],
  CARD: '#676D8D',
  FORM: ['#404870', '#979BB1'],
  FORM_SELECTED: ['#FFFFFF', '#020C41'],
  GARY_DARK: '#6f7283',
  GARY_LIGHT: '#D1D3DD',
  INACTIVE: '#979BB1',
  LIGHT: '#020C41',
  MESSAGE_BOX: ['#404870', '#676D8D'],
  PRIMARY: '#FFFFFF',
  SECONDARY: '#F3F7FF',
  TERTIARY: '#F2F2F0',
  TOAST_PRIMARY: ['#81859E', '#979BB1'],
});

/** Dividers of a page and of the navigation bar. */
export const DIVIDER_COLORS = twoThemes({
  IN_PAGE: ['#404870', '#D1D3DD'],
  NAV_BAR: '#404870',
});

/** Separators that let the ground through or not. */
export const SEPARATOR_COLORS = twoThemes({
  NON_OPAQUE: ['#666665', '#E6E6E3'],
  OPAQUE: ['#333332', '#F7F7F7'],
});

/** What lies over the screen behind a dialog. */
export const OVERLAY = twoThemes({
  MAIN: ['#000000BF', '#020C41E5'],
});

/** Fills of drawings. */
export const FILL_COLORS = twoThemes({
  BACK_ICON: ['#FFFFFF', '#000000'],
  BLUE_REWARDS: ['#0F184B', '#F3F7FF'],
  PRIMARY: ['#689DFA', '#035CF7'],
  REWARDS: ['#A6F6ED', '#07E7CC'],
  SECONDARY: ['#FC66AB', '#FA0073'],
  TERTIARY: ['#676D8D', '#030D75'],
});
