/**
 * The codes of extra checked bags by their weight class. The code says which bag of a traveller it is: the first one
 * bought has the first code, up to seven.
 */
export const bagsCodeOrder = {
  /** 25 kg */
  extraBags: ['08K', '0G8', '0MB', '0JZ', '0C4', '03Q', 'EB7'],
  /** 20 kg */
  extraBagsLight: ['0LX', '0JH', '0LL', '02T', 'XB5', 'XB6', 'XB7'],
} as const satisfies Record<string, readonly string[]>;

/** Sports equipment and musical instruments. */
export const specialBagsCodes: readonly string[] = [
  '0H0',
  '0HR',
  '0HT',
  '0HV',
  '0KG',
  '0KO',
  '0N4',
  '0N8',
  '0NS',
];
