import type { ColorToken } from '@/design-system/theme/themes';

/** The colour of each section of a seat map, by the section's code. */
export const sectionColorSeat: Partial<Record<string, ColorToken<'Seats'>>> = {
  FIRST_CLASS: 'Summit',
  SUMMIT_LIGHT: 'SummitLight',
  ZQ_PLUS: 'ZqPlus',
  EXIT_ROW: 'ZqPlus',
  PREFERRED: 'Classic',
  COACH: 'Basic',
};
