import { twoThemes } from '../twoThemes';

/** Ends of the gradient that lets a list fade out. */
export const Gradients = twoThemes({
  BOTTOM: ['#01011F00', '#FFFFFF00'],
  TOP: ['#020C41', '#F2F2F0'],
});
