import { BASEURL, MiddleURL, ServicesCMS } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aList, aNumber, aRecord, aTable, aText, maybe, someOf } from '@/core/validation/expected';
import type { ValueOf } from '@/core/validation/recordSchema';

const aWay = aRecord({
  /** Path of a picture. */
  Icon: maybe(aText, ''),
  title: aText,
  description: maybe(aText, ''),
  textLink: maybe(aText, ''),
});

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
  /** By "zenqora", "partners" and "zqr_shop"; any of the three may be missing. */
  redemptions: aTable(maybe(aList(maybe(aWay)))),
  goals: maybe(someOf(aNumber), []),
  cards: maybe(someOf(aCard), []),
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
  expects: aList(maybe(aRedemptionsRecord)).min(1),
  event: {
    recorder: 'profile',
    isCMS: true,
    when: ({ isUnreadable, status }) => status !== undefined && !isUnreadable,
    bodyRQ: (language) => ({ language }),
  },
});
