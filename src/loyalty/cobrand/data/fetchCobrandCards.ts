import { BASEURL, MiddleURL, Services } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { isNotEmptyString } from '@/core/text/text';
import { aNumber, anAnswer, aRecordWhere, maybe, someOf } from '@/core/validation/expected';
import type { ValueOf } from '@/core/validation/recordSchema';
import { schema } from '@/core/validation/recordSchema';
import type { CobrandCardId } from '@/member/card/cobrands';
import { COBRAND_CARDS_IDS } from '@/member/card/cobrands';
import type { AsMember } from '@/member/profile/asMember';
import type { RequestEvent } from '@/telemetry/requests/recordRequest';
import { hasFailed } from '@/telemetry/requests/recordRequest';
import { BenefitStatus, BenefitType } from './vocabulary';

const text = schema.string().UIFF().default('');
const amount = schema.number().UIFF().default(0);

/** The code of a co-brand card; a record without a known one counts as the card "ZQXGLD". */
export const cardCode = schema.string().UIFF().oneOf(Object.values(COBRAND_CARDS_IDS)).default('ZQXGLD');

const aCard = aRecordWhere(
  ({ cardId, contractNumber }) => isNotEmptyString(cardId) || isNotEmptyString(contractNumber),
  {
    anniversaryDate: text,
    cardId: cardCode,
    cardName: text,
    contractNumber: text,
  },
);

const anIssuer = schema
  .object()
  .UIFF()
  .shape({ elements: someOf(aCard), title: text })
  .default({});

/** An issuer that is missing has issued none. */
const cardsAnswer = anAnswer({ amex: anIssuer, santander: anIssuer });

export type CobrandCardsAnswer = ValueOf<typeof cardsAnswer>;
export type CobrandCard = CobrandCardsAnswer['amex']['elements'][number];

const spend = {
  accumulatedExpense06MXN: amount,
  accumulatedExpense06USD: amount,
  accumulatedExpense12MXN: amount,
  accumulatedExpense12USD: amount,
  accumulatedExpenseMXN: amount,
  accumulatedExpenseUSD: amount,
  accumulatedExpenseZq06MXN: amount,
  accumulatedExpenseZq06USD: amount,
  accumulatedExpenseZq12MXN: amount,
  accumulatedExpenseZq12USD: amount,
  accumulatedExpenseZqMXN: amount,
  accumulatedExpenseZqUSD: amount,
};

/** What was spent with a card, in two series over three windows, in pesos and in dollars. */
export type SpendAmounts = Record<keyof typeof spend, number>;

export const NOTHING_SPENT = Object.fromEntries(Object.keys(spend).map((name) => [name, 0])) as SpendAmounts;

const aTrackedBenefit = schema
  .object()
  .UIFF()
  .shape({
    benefitCode: text,
    crisCode: text,
    currencyGoal: text,
    daysLeft: schema.number().UIFF(),
    expiryDate: text,
    goal: amount,
    percentageGraph: amount,
    percentageGraphZq: schema.number().UIFF(),
    /** These two are absent where the app does not know the word. */
    status: maybe(schema.string().UIFF().oneOf(Object.values(BenefitStatus)).default('BLOCKED')),
    type: maybe(schema.string().UIFF().oneOf(Object.values(BenefitType)).default('BASE')),
    /** Vouchers that are left; null where none are counted. */
    voucherCount: schema
      .number()
      .UIFF()
      .nullable()
      .transform((value) => (value === '' ? null : (value as number))),
    voucherNumber: text,
  });

const expenseAnswer = aRecordWhere(
  (answer) =>
    isNotEmptyString(answer.cardCode) || Object.keys(spend).some((name) => aNumber.isValidSync(answer[name])),
  {
    ...spend,
    acquisitionDate: text,
    benefitsList: someOf(aTrackedBenefit),
    cardCode: maybe(schema.string().oneOf(Object.values(COBRAND_CARDS_IDS)).required()),
    statementDate: text,
  },
);

export type ExpenseAnswer = ValueOf<typeof expenseAnswer> & {
  cardCode: CobrandCardId;
  /** The service says of itself that there is nothing newer. */
  isFresh?: unknown;
};
export type TrackedBenefit = ExpenseAnswer['benefitsList'][number];

const headers = ({ token }: AsMember) => ({ flow: 'profile', pos: 'app', token });

const event: RequestEvent<AsMember> = {
  recorder: 'profile',
  when: ({ isUnreadable, status }) => status !== undefined && !isUnreadable,
  isError: hasFailed,
  bodyRQ: ({ accountNumber }, _body, { url }) => ({ accountNumber, url }),
};

/** The member's co-brand cards, by issuer. */
export const fetchCobrandCards = service<AsMember, CobrandCardsAnswer>({
  name: 'CobrandCards',
  family: BASEURL.PROFILE,
  method: 'GET',
  path: `${MiddleURL.UC}${Services.COBRAND_CARDS}`,
  query: ({ accountNumber }) => ({ accountNumber }),
  headers,
  expects: cardsAnswer,
  event,
});

export interface ExpenseRequest {
  accountNumber: string;
  anniversaryDate: string;
  cardCode: CobrandCardId;
  contractNumber: string;
}

/** What was spent with one card, and how far that has taken its benefits. */
export const fetchCobrandCardsExpense = service<
  AsMember & ExpenseRequest,
  ValueOf<typeof expenseAnswer>,
  ExpenseAnswer
>({
  name: 'CobrandCardsExpense',
  family: BASEURL.PROFILE,
  method: 'GET',
  path: `${MiddleURL.UC}${Services.COBRAND_CARDS_EXPENSE}`,
  query: ({ accountNumber, anniversaryDate, cardCode: code, contractNumber }) => ({
    accountNumber,
    contractNumber,
    anniversaryDate,
    cardCode: code,
  }),
  headers,
  expects: expenseAnswer,
  // An answer that names no card is about the one that was asked about.
  answer: (tracker, _reply, asked) => ({ ...tracker, cardCode: tracker.cardCode ?? asked.cardCode }),
  event,
});
