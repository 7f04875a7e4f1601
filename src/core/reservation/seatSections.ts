/** The sections of a cabin. No answer names SUMMIT_LIGHT: it is what some aircraft make of their FIRST_CLASS. */
export const SeatSectionCode = {
  FIRST_CLASS: 'FIRST_CLASS',
  ZQ_PLUS: 'ZQ_PLUS',
  PREFERRED: 'PREFERRED',
  EXIT_ROW: 'EXIT_ROW',
  COACH: 'COACH',
  SUMMIT_LIGHT: 'SUMMIT_LIGHT',
} as const;

export type SeatSectionCode = (typeof SeatSectionCode)[keyof typeof SeatSectionCode];

/** The code of a section without the number of its block: "EXIT_ROW_2" and "EXIT_ROW2" are exit rows like the first. */
export const plainSectionCode = (code?: string | null): string => (code ?? '').replace(/_?\d+$/, '');
