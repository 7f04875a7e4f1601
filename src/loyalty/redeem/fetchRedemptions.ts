import { BASEURL, MiddleURL, ServicesCMS } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aList, aNumber, aRecord, aText, maybe } from '@/core/validation/expected';
import type { ValueOf } from '@/core/validation/recordSchema';
import { schema } from '@/core/validation/recordSchema';

const aWay = aRecord({
  /** Path of a picture. */
  Icon: maybe(aText, ''),
  title: aText,
  description: maybe(aText, ''),
  textLink: maybe(aText, ''),
});

/** A list may be missing; one that holds nothing but bad entries is no answer. */
const ways = schema.array().of(maybe(aWay));

const aCard = aRecord({
  title: aText,
  description: maybe(aText, ''),
  /** A key for `getIcon`. */
  icon: maybe(aText, ''),
  points: aNumber,
  textButton: maybe(aText, ''),
  actionType: maybe(aText, ''),
  actionable: maybe(aText, ''),
});

const aRedemptionsRecord = aRecord({
  redemptions: aRecord({ zenqora: ways, partners: ways, zqr_shop: ways }),
  goals: schema.array().of(aNumber).default([]),
  cards: schema.array().of(maybe(aCard)).default([]),
});

/** A way to spend points, as the CMS describes it. */
export type WayToRedeem = ValueOf<typeof aWay>;
export type RewardCard = ValueOf<typeof aCard>;
export type RedemptionsRecord = ValueOf<typeof aRedemptionsRecord>;

/** What a member can redeem points for; the first entry is the language's record. */
export const fetchRedemptions = service<string, RedemptionsRecord[]>({
  name: 'RedemptionsApp',
  family: BASEURL.CMS_URL,
  method: 'GET',
  path: `${MiddleURL.CMS}${ServicesCMS.REDEMPTIONS}`,
  query: (language) => ({ language, status: 1 }),
  expects: aList(aRedemptionsRecord),
  event: {
    recorder: 'profile',
    isCMS: true,
    when: ({ isUnreadable, status }) => status !== undefined && !isUnreadable,
    bodyRQ: (language) => ({ language }),
  },
});
