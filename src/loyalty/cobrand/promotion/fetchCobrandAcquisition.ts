/*
 * Describes the co-brand promotions the CMS sends and the request that fetches them. One record
 * can carry an `acquisition` part for members without a card and an `info` part for members with
 * one; choosing between records is left to the `Promotion` classes. The schema leaves most missing
 * texts undefined, and those classes turn them into empty strings. The service also settles what
 * monitoring is told about each answer.
 */
import { BASEURL, MiddleURL, ServicesCMS } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aList, maybe } from '@/core/validation/expected';
import type { ValueOf } from '@/core/validation/recordSchema';
import { schema, ValidationError } from '@/core/validation/recordSchema';
import { ActionTypeEnum } from '@/loyalty/common/callToAction';
import { answerOrFlaws } from '@/telemetry/requests/answerOrFlaws';
import { hasFailed } from '@/telemetry/requests/recordRequest';
import { cardCode } from '../data/fetchCobrandCards';

/**
 * Has no default, so a missing text can be told from an empty one; the few fields that need a
 * default add it themselves.
 */
const text = schema.string().UIFF();
const flag = schema.boolean().UIFF();

const AcquisitionSchema = schema
  .object()
  .UIFF()
  .shape({
    /** Where the main button leads. */
    actionable: text,
    benefits: schema
      .array()
      .UIFF()
      .of(schema.object().UIFF().shape({ benefitIcon: text, benefitSubtitle: text, benefitTtitle: text })),
    copyButton: text,
    copyLabel: text,
    description: text,
    image: text,
    secondaryActionable: text,
    secondaryButton: text,
    title: text,
  });

const InfoBenefitSchema = schema
  .object()
  .UIFF()
  .shape({
    actionType: maybe(text.oneOf(Object.values(ActionTypeEnum))),
    benefitCtaButton: text,
    benefitDescription: schema.array().UIFF().of(text.default('')),
    benefitSubtitle: text,
    benefitTextButton: text,
    benefitTtitle: text,
    /** For `getIcon`. */
    iconKey: text,
  });

/**
 * Unlike an acquisition it has no targets of its own: here each benefit carries its button and
 * action.
 */
const InfoSchema = schema
  .object()
  .UIFF()
  .shape({
    benefits: schema.array().UIFF().of(InfoBenefitSchema),
    copyButton: text,
    copyLabel: text,
    description: text,
    image: text,
    title: text,
  });

/**
 * Both content parts may be missing, and a promotion built from a missing part is empty. `cobrand`
 * is put in upper case, so "zqxplt" reads as "ZQXPLT"; the cast to one code only satisfies the
 * type and does not narrow the value.
 */
const CobrandCardPromoSchema = schema
  .object()
  .required()
  .shape({
    acquisition: AcquisitionSchema,
    /** Meant for the banners of Home. */
    activePromo: flag.default(false),
    /** Editors write the code in either case. */
    cobrand: cardCode.transform((code) =>
      typeof code === 'string' ? (code.toUpperCase() as 'ZQXGLD') : undefined,
    ),
    info: InfoSchema,
    /** Meant for the wallet. */
    isWallet: flag,
    nid: text.default(''),
    nidTitle: text,
    type: text,
  });

/** A promotion of the co-brand cards, for members with one, without one, or both. */
export type CobrandCardPromo = ValueOf<typeof CobrandCardPromoSchema>;

/**
 * Each flag decides whether its list is sent: `tiers` goes with `showWithLogin`, `cobrands` with
 * the other. A list given while its flag is 0 is dropped.
 */
export interface PromoRequest {
  language: string;
  showWithLogin: 0 | 1;
  showWithLoginAndCobrand: 0 | 1;
  status: number;
  /** The member's level, with `showWithLogin`: "gold,". */
  tiers?: string;
  /** The member's card, with `showWithLoginAndCobrand`: "zqxgld,". */
  cobrands?: string;
}

export const fetchCobrandAcquisition = service<PromoRequest, CobrandCardPromo[]>({
  name: 'CobrandCardPromo',
  family: BASEURL.CMS_URL,
  method: 'GET',
  path: `${MiddleURL.CMS}${ServicesCMS.COBRAND_ACQUISITION}`,
  // The parameters are named in lower case throughout. A list whose flag is not 1 becomes
  // undefined, which keeps its name out of the query altogether.
  query: ({ cobrands, language, showWithLogin, showWithLoginAndCobrand, status, tiers }) => ({
    language,
    showwithlogin: showWithLogin,
    showwithloginandcobrand: showWithLoginAndCobrand,
    status,
    tiers: showWithLogin === 1 ? tiers : undefined,
    cobrands: showWithLoginAndCobrand === 1 ? cobrands : undefined,
  }),
  expects: aList(maybe(CobrandCardPromoSchema)),
  event: {
    recorder: 'profile',
    isCMS: true,
    // Any answer with a status is recorded, including one whose content can't be read, so that
    // `bodyRQ` and `response` can tell what was wrong with it.
    when: ({ status }) => status !== undefined,
    isError: hasFailed,
    // Of content that can't be used, monitoring asks what it was for.
    bodyRQ: (request, _body, { url }, thrown) => (thrown instanceof ValidationError ? request : url),
    // For an answer that arrived well but failed the check, the thrown error is passed along so
    // its flaws can be recorded. A failed status such as 500 records no response.
    response: (answer, { ok }, thrown) => (ok ? answerOrFlaws(answer, thrown) : undefined),
  },
});
