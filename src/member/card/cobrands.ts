import { scaleHeight, scaleWidth } from '@/design-system/theme/scale';

/** The credit cards that two issuers put out under the programme's name. */
export const COBRAND_CARDS_IDS = {
  SEIFNT: 'SEIFNT',
  SEPLAT: 'SEPLAT',
  SECLAS: 'SECLAS',
  ZQXPLT: 'ZQXPLT',
  ZQXGLD: 'ZQXGLD',
  ZQXGRN: 'ZQXGRN',
} as const;

export type CobrandCardId = keyof typeof COBRAND_CARDS_IDS;

export const VALID_COBRANDS = { AMERICAN_EXPRESS: 'amex', SANTANDER: 'santander' } as const;

/** The most valuable first. */
export const conbrandCardsByPriority: readonly CobrandCardId[] = [
  'ZQXPLT',
  'SEIFNT',
  'ZQXGLD',
  'SEPLAT',
  'ZQXGRN',
  'SECLAS',
];

/** The next card up of the same issuer; a top card has none. */
export const NEXT_COBRAND_CARDS_IDS: Readonly<Partial<Record<CobrandCardId, CobrandCardId>>> = {
  ZQXGRN: 'ZQXGLD',
  ZQXGLD: 'ZQXPLT',
  SECLAS: 'SEPLAT',
  SEPLAT: 'SEIFNT',
};

/** The cards that somebody can move up to; despite the name, issuer by issuer and the lower first. */
// Kept, though nothing uses it yet.
export const nextCobrandCardsByPriority = Object.values(NEXT_COBRAND_CARDS_IDS);

/** The box of a card's picture: one issuer's cards lie, the other's stand. */
export const getSizeCobrandCardBenefits = (issuer?: string | null): { height: number; witdh: number } =>
  issuer?.toLowerCase() === VALID_COBRANDS.AMERICAN_EXPRESS
    ? { height: scaleHeight(109), witdh: scaleWidth(156) }
    : { height: scaleHeight(156), witdh: scaleWidth(109) };
