import { twoThemes } from '../twoThemes';

/** Icon colours of the older screens. */
export const ICONS = twoThemes({
  INVERSE: ['#020C41', '#FFFFFF'],
  PRIMARY: ['#FFFFFF', '#020C41'],
  REVERSED: ['#FFFFFF', '#020C41'],
  ROSE: '#FA0073',
});
