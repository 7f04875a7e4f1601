/** Codes of the extra checked bags in the order in which a passenger adds them, by weight class. */
export const bagsCodeOrder: Readonly<Record<'extraBags' | 'extraBagsLight', readonly string[]>> = {
  extraBags: ['08K', '0G8', '0MB', '0JZ', '0C4', '03Q', 'EB7'],
  extraBagsLight: ['0LX', '0JH', '0LL', '02T', 'XB5', 'XB6', 'XB7'],
};
