/** Coloured lines. */
export const LINES = {
  BEIGE: '#8D807A',
  REWARDS: '#0AE9CE',
  ROSE: '#FA0073',
  SKY: '#0000E3',
  WHITE_INVERSE: '#FFFFFF',
} as const;

/**
 * The same object again, for those that import it without braces.
 */
export default LINES;
