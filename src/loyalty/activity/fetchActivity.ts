import { BASEURL, MiddleURL, Services, ServicesCMS } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import {
  aCode,
  aNumber,
  anAnswer,
  aRecord,
  aRecordWhere,
  aText,
  maybe,
  someOf,
} from '@/core/validation/expected';
import type { ValueOf } from '@/core/validation/recordSchema';
import type { AsMember } from '@/member/profile/asMember';
import { profileHeaders } from '@/member/profile/asMember';

const aTransaction = aRecord({
  id: maybe(aCode),
  date: aText.matches(/^\d{4}-\d\d-\d\d/),
  description: maybe(aText, ''),
  /** Points to redeem that came, or went if negative. */
  zqPoints: maybe(aNumber),
  qualificablePoints: maybe(aNumber),
  segmentsEarned: maybe(aNumber),
  /** Ticket numbers, joined by commas. */
  ticketNumberTrans: maybe(aText),
});

const statement = aRecordWhere(({ transactions }) => transactions !== undefined, {
  transactions: someOf(aTransaction),
});

/** One movement of a member's account. */
export type Transaction = ValueOf<typeof aTransaction>;

/** Days as "DD/MM/YYYY". */
export interface Period {
  startDate: string;
  endDate: string;
}

/** The movements of a member's account within a period. */
export const fetchActivityProfile = service<AsMember & Period, ValueOf<typeof statement>>({
  name: 'AccountStatement',
  family: BASEURL.LOYALTY,
  method: 'GET',
  path: `${MiddleURL.UC}${Services.ACCOUNT_STATEMENT}`,
  query: ({ accountNumber, endDate, startDate }) => ({ accountNumber, startDate, endDate }),
  headers: ({ token }) => profileHeaders(token),
  expects: statement,
  event: {
    recorder: 'profile',
    when: ({ status }) => status !== undefined,
    bodyRQ: ({ accountNumber, endDate, startDate }) => ({ accountNumber, startDate, endDate }),
  },
});

const anAction = maybe(aRecord({ title: aText, textButton: aText, actionType: aText, ctaButton: aText }));

/** What the editors offer at the end of the list, and with a gift. */
const activityTexts = anAnswer({ endCard: anAction, giftAction: anAction });

export type ActivityTexts = ValueOf<typeof activityTexts>;

export const fetchActivityCMS = service<string, ActivityTexts>({
  name: 'MyActivityApp',
  family: BASEURL.CMS_URL,
  method: 'GET',
  path: `${MiddleURL.CMS}${ServicesCMS.ACCOUNT_STATEMENT}`,
  query: (language) => ({ language, status: 1 }),
  expects: activityTexts,
  event: {
    recorder: 'profile',
    isCMS: true,
    when: ({ status }) => status !== undefined,
    bodyRQ: (languageCode) => ({ languageCode }),
  },
});
