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
export const codeSpecialBags: readonly string[] = [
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

/** Checked bags that a traveller may hold on one leg. */
export const MAX_BAGS = 7;

/** Which of a traveller's checked bags the code stands for, from 0; -1 for anything else. */
export const bagPositionOf = (code: string): number =>
  Math.max(...Object.values<readonly string[]>(bagsCodeOrder).map((codes) => codes.indexOf(code)));

/**
 * Where in the order of codes the next bag of a traveller stands who has `count` bags, those with these codes among
 * them. The codes may have gaps; whatever has none, such as a bag of the fare, stands in the first free places.
 */
export function nextBagPosition(count: number, codes: readonly string[]): number {
  const taken = new Set(codes.map(bagPositionOf).filter((position) => position >= 0));
  const free = bagsCodeOrder.extraBags.flatMap((_code, position) => (taken.has(position) ? [] : position));
  return free[count - taken.size] ?? MAX_BAGS;
}

export const codeBags25Kg: readonly string[] = bagsCodeOrder.extraBags;
export const codeBags20Kg: readonly string[] = bagsCodeOrder.extraBagsLight;

/** The two weight classes, as the offer names its lists. */
export const BagsPropertyName = { EXTRA_BAGS: 'extraBags', EXTRA_BAGS_LIGHT: 'extraBagsLight' } as const;

export type BagsPropertyName = (typeof BagsPropertyName)[keyof typeof BagsPropertyName];

/** The groups in which a booking holds a traveller's bags. */
export const BaggageType = {
  carryOn: 'carryOn',
  extraBags: 'extraBags',
  extraBagsLight: 'extraBagsLight',
  extraWeights: 'extraWeights',
  specialBags: 'specialBags',
} as const;

export type BaggageType = keyof typeof BaggageType;

export const CarryOnCode = {
  /** Five more kilograms for the carry-on. */
  ADD_ON_CARRY_ON: '07X',
  /** The carry-on itself, for a fare that includes none. */
  CARRY_ON: '0CZ',
} as const;

/** What goes into the cabin, and so never counts as a checked bag. */
export const codeExtraBag: readonly string[] = [CarryOnCode.ADD_ON_CARRY_ON, CarryOnCode.CARRY_ON];
export const codeCarryOn: readonly string[] = [CarryOnCode.CARRY_ON];

/** What a fare includes: the carry-on, a checked bag, the infant's bag. */
export const CodeBags = { CIB: 'CIB', BIB: 'BIB', INF: 'INF' } as const;

/** Where a bag stands. */
export const Status = {
  PAID: 'PAID',
  /** Included in the fare. */
  BENEFIT: 'BENEFIT',
  /** Free through a benefit, and still to be redeemed. */
  BENEFITSCORE: 'BENEFITSCORE',
  /** In the cart. */
  ADDED: 'ADDED',
  OFFER: 'OFFER',
} as const;

/** What the screen that adds and edits is opened for. */
export const TypeBaggage = {
  ADD_ON_CARRY_ON: 'ADD_ON_CARRY_ON',
  CARRY_ON: 'CARRY_ON',
  BAGGAGE: 'BAGGAGE',
  REDEEM_BAGGAGE: 'REDEEM_BAGGAGE',
} as const;

export type TypeBaggage = keyof typeof TypeBaggage;

/** The special request that holds a traveller's ticket number. */
export const SSRCodes = { TKNE: 'TKNE' } as const;
