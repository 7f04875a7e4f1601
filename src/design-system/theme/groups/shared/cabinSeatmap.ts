/** Cabins of the seat map. */
export const CABIN_SEATMAP = {
  ZQ_PLUS: '#035CF7',
  BASIC: '#493D3A',
  BORDER: '#B1B4C5',
  CLASSIC: '#017197',
  SUMMIT: '#5215FC',
  SUMMIT_LITE: '#E05F0A',
  SELECTED: '#E8006B',
} as const;
