/*
 * Declares the shape of the editors' answer and the service that reads it for one language.
 * Missing texts become empty, missing flags false and missing lists of benefits empty. A card that
 * cannot be read is replaced by an empty one, but an answer in which no card is named is refused
 * as a whole.
 */
import { BASEURL, MiddleURL, ServicesCMS } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { isNotEmptyString } from '@/core/text/text';
import { aRecordWhere } from '@/core/validation/expected';
import type { ValueOf } from '@/core/validation/recordSchema';
import { isRecord, schema } from '@/core/validation/recordSchema';
import { hasFailed } from '@/telemetry/requests/recordRequest';
import { cardCode } from './fetchCobrandCards';

const text = schema.string().UIFF().default('');
const flag = schema.boolean().UIFF().default(false);

const aBenefit = schema
  .object()
  .UIFF()
  .shape({
    /** The tracker knows the benefit by this name. */
    cobrandBenefit: text,
    description: text,
    isBasicBenefit: flag,
    isSpendBenefit: flag,
    modal: schema
      .object()
      .UIFF()
      .shape({
        actionType: text,
        benefitDescription: schema
          .array()
          .UIFF()
          .of(schema.object().UIFF().shape({ description: text, profitCounter: text }))
          .default([]),
        benefitIconKey: text,
        buttonCTA: text,
        buttonText: text,
        icon: text,
        noRenewal: flag,
        subtitle: text,
        title: text,
      }),
    title: text,
  });

const aCard = schema
  .object()
  .UIFF()
  .shape({
    CobrandID: cardCode,
    benefits: schema.array().UIFF().of(aBenefit).default([]),
    icon: text,
    nid: text,
    priority: schema.number().UIFF().default(0),
    title: text,
  })
  .default({});

/** A card that the app doesn't know takes none of the others with it. */
const card = aCard.orElse(aCard.cast({}));

/**
 * Has to see the record as it was sent: cardCode turns a missing id into "ZQXGLD", so once
 * defaults are filled in even an empty card would seem named.
 */
const isNamed = (card: unknown): boolean => isRecord(card) && isNotEmptyString(card.CobrandID);

const benefitsAnswer = aRecordWhere((cards) => Object.values(cards).some(isNamed), {
  AmericanExpressBlue: card,
  AmericanExpressGold: card,
  AmericanExpressPlatinum: card,
  SantanderBlanca: card,
  SantanderInfinite: card,
  SantanderPlatino: card,
});

export type CobrandCardsBenefitsAnswer = ValueOf<typeof benefitsAnswer>;
/**
 * One card's type serves for all six, since they share a schema.
 */
export type DescribedBenefit = CobrandCardsBenefitsAnswer['SantanderInfinite']['benefits'][number];

/** The editors' texts for the benefits of every card. */
export const fetchCobrandCardsBenefits = service<string, CobrandCardsBenefitsAnswer>({
  name: 'CobrandCardsBenefits',
  family: BASEURL.CMS_URL,
  method: 'GET',
  path: `${MiddleURL.CMS}${ServicesCMS.COBRAND_BENEFITS}`,
  query: (language) => ({ status: 1, language }),
  expects: benefitsAnswer,
  event: {
    recorder: 'profile',
    isCMS: true,
    // A request that got no status is not recorded; an answer that could not be read still is,
    // unlike in the events of the member's cards.
    when: ({ status }) => status !== undefined,
    isError: hasFailed,
    bodyRQ: (_language, _body, { url }) => url,
  },
});
