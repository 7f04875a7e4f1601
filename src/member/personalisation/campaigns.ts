import { aCode, anAnswer, aRecord, aText, maybe, someOf } from '@/core/validation/expected';

const aProduct = aRecord({
  id: maybe(aCode, ''),
  attributes: maybe(aRecord({ destination: maybe(aRecord({ value: maybe(aText, '') })) })),
});

/** What the marketing cloud recommends: a destination, or an extra by its id. */
export type ProductAttributes = ReturnType<typeof aProduct.validateSync>;

const aPromotion = aRecord({
  destination: aText,
  /** As written for people: "MX$1,899.00". */
  price: maybe(aCode, ''),
  priceMax: maybe(aCode, ''),
});

const NO_PAYLOAD = { CART_originDestiny1: '', LastBusqueda: '', products: [], promotions: [] };

const aCampaign = aRecord({
  campaignId: maybe(aCode, ''),
  campaignName: maybe(aText, ''),
  experienceId: maybe(aCode, ''),
  experienceName: maybe(aText, ''),
  payload: maybe(
    aRecord({
      /** The route in the member's cart, "MEX-CUN" or "MEX_CUN". */
      CART_originDestiny1: maybe(aText, ''),
      /** The destination that the member searched for last. */
      LastBusqueda: maybe(aText, ''),
      products: someOf(aProduct),
      promotions: someOf(aPromotion),
    }),
    NO_PAYLOAD,
  ),
});

/** One of the campaigns that the marketing cloud has chosen for the member. */
export type Campaign = ReturnType<typeof aCampaign.validateSync>;

export const aCampaignAnswer = anAnswer({ campaignResponses: someOf(aCampaign) });

/** Airport code of a recommended destination; empty for a product that is none. */
export const destinationOf = ({ attributes }: ProductAttributes): string =>
  attributes?.destination?.value ?? '';
