/** One-letter booking classes by the fare family they are sold in; the letter A belongs to none. */
export const FARE_FAMILY_CLASS_SUMMIT: readonly string[] = ['C', 'D', 'F', 'I', 'J', 'O', 'Z'];
export const FARE_FAMILY_CLASS_ZQ_PLUS_FLEX: readonly string[] = ['W'];
export const FARE_FAMILY_CLASS_CLASSIC: readonly string[] = [
  'B',
  'E',
  'H',
  'K',
  'L',
  'M',
  'N',
  'Q',
  'P',
  'S',
  'G',
  'X',
  'R',
  'T',
  'U',
  'Y',
];
export const FARE_FAMILY_CLASS_BASIC: readonly string[] = ['V'];

/** A group of booking classes from several fare families. Nothing in the app asks for it yet. */
// Kept, though nothing uses it yet.
export const bookingClassTypes: readonly string[] = ['S', 'O', 'X', 'Z'];
