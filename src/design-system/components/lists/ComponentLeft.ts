/** What stands at the left of a list row. */
export const ComponentLeft = {
  Checkbox: 'Checkbox',
  IconPlaceholder: 'IconPlaceholder',
  Radio: 'Radio',
  SeatNumberItem: 'SeatNumberItem',
  Switch: 'Switch',
} as const;

export type ComponentLeft = keyof typeof ComponentLeft;
