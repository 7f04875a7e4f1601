/*
 * Answers three requests about cobrand cards: which ones a member holds, how far the spending on
 * one of them has come, and what each card offers. The figures are derived from CARDS, from the
 * benefits table and from a card's place among the member's known cards, with nothing stored
 * between calls. That place yields both the contract number and the anniversary, so a client takes
 * a card from the first answer and sends its code and contract number back to get the tracker. The
 * third answer covers the whole catalogue and needs no member.
 */
import type {
  CobrandCard,
  CobrandCardsAnswer,
  ExpenseAnswer,
  TrackedBenefit,
} from '@/loyalty/cobrand/data/fetchCobrandCards';
import type {
  CobrandCardsBenefitsAnswer,
  DescribedBenefit,
} from '@/loyalty/cobrand/data/fetchCobrandCardsBenefits';
import type { CobrandCardId } from '@/member/card/cobrands';
import type { Member } from '../fixtures/members';
import { accountInQuery, forOwner } from '../members/profile';
import type { Endpoint, Language } from '../service';
import { answer, languageOf, refuse } from '../service';
import type { Benefit } from './cobrandBenefits';
import { BENEFITS } from './cobrandBenefits';

/**
 * Milliseconds in a day, to move a timestamp by whole days.
 */
const DAY = 86_400_000;

/** The cards as issuer and editors name them, with the pesos that a year has brought to each. */
const CARDS: Record<
  CobrandCardId,
  { issuer: keyof CobrandCardsAnswer; key: keyof CobrandCardsBenefitsAnswer; name: string; spent: number }
> = {
  ZQXGRN: { issuer: 'amex', key: 'AmericanExpressBlue', name: 'American Express Green', spent: 12_600 },
  ZQXGLD: { issuer: 'amex', key: 'AmericanExpressGold', name: 'American Express Gold', spent: 92_400 },
  ZQXPLT: {
    issuer: 'amex',
    key: 'AmericanExpressPlatinum',
    name: 'American Express Platinum',
    spent: 210_000,
  },
  SECLAS: { issuer: 'santander', key: 'SantanderBlanca', name: 'Santander Classic', spent: 21_900 },
  SEPLAT: { issuer: 'santander', key: 'SantanderPlatino', name: 'Santander Platinum', spent: 48_750 },
  SEIFNT: { issuer: 'santander', key: 'SantanderInfinite', name: 'Santander Infinite', spent: 148_300 },
};

/**
 * Narrows a plain string to a card code, so that CARDS can be indexed with it. Object.hasOwn keeps
 * inherited names such as "toString" from passing as cards.
 */
const isCard = (code: string): code is CobrandCardId => Object.hasOwn(CARDS, code);

/** Days until the next anniversary of a member's card, by its place among their cards. */
const daysToAnniversary = (place: number): number => 47 + 110 * place;

/**
 * The day is taken in UTC, since toISOString writes UTC; late in a Mexican evening it is already
 * the next day.
 */
const dayAt = (time: number): string => new Date(time).toISOString().slice(0, 10);

/**
 * Unknown codes are dropped before places are counted, so `place` is an index into this filtered
 * list and not into cobrandCards. For an account ending in 12345, the second known card gets
 * contract 123452 and an anniversary 47 + 110 = 157 days from now.
 */
const cardsOf = ({ accountNumber, cobrandCards }: Member, now: number): CobrandCard[] =>
  cobrandCards.filter(isCard).map((cardId, place) => ({
    cardId,
    cardName: CARDS[cardId].name,
    contractNumber: `${accountNumber.slice(-5)}${place + 1}`,
    anniversaryDate: dayAt(now + daysToAnniversary(place) * DAY),
  }));

/**
 * NFD splits an accented letter into the letter and its mark, and the pattern then removes the
 * mark: "Acceso al salón" becomes "ACCESO AL SALON".
 */
const trackedName = (name: string): string =>
  name
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toUpperCase();

/**
 * Six months are taken as 60% of the year's spending: 92,400 pesos give 55,440.
 */
const inHalfAYear = (spent: number): number => Math.round(spent * 0.6);

/**
 * Measures one benefit against the spending. On ZQXGLD, 92,400 pesos against the 60,000 of the 15%
 * voucher make 154%, capped at 100, so it is COMPLETED with 1 - 1 = 0 vouchers left. The six-month
 * Gold level counts 55,440 of 150,000, which is 37% and BLOCKED.
 */
function trackedBenefit(benefit: Benefit, spent: number, daysLeft: number): TrackedBenefit {
  // A benefit without a goal gets 0 here, so it is reached at once and comes out as UNLIMITED; the
  // tests for `goal > 0` also keep the percentage from dividing by zero.
  const { goal = 0, name, parts, type, used = 0 } = benefit;
  // The period is read from the benefit's name, so renaming a level without "06 meses" would
  // measure it against the whole year.
  const counted = name.includes('06 meses') ? inHalfAYear(spent) : spent;
  const isReached = counted >= goal;
  // Takes the first part that grants vouchers; a second such part would not be added to the count.
  const granted = parts.find((part) => part.granted)?.granted;
  // voucherCount is null while the goal is not reached or when no part grants vouchers, and 0 when
  // those granted are used up.
  return {
    benefitCode: trackedName(name),
    crisCode: '',
    currencyGoal: 'MXN',
    daysLeft: goal > 0 ? daysLeft : undefined,
    expiryDate: '',
    goal,
    percentageGraph: goal > 0 ? Math.min(Math.round((counted / goal) * 100), 100) : 0,
    percentageGraphZq: undefined,
    status: isReached ? (goal > 0 ? 'COMPLETED' : 'UNLIMITED') : 'BLOCKED',
    type,
    voucherCount: isReached && granted ? granted - used : null,
    voucherNumber: '',
  };
}

/**
 * `place` has to be the index from cardsOf, so that daysLeft runs to the same anniversary that the
 * card list shows.
 */
function trackerOf(cardId: CobrandCardId, place: number, now: number): ExpenseAnswer {
  const { spent } = CARDS[cardId];
  const half = inHalfAYear(spent);
  // A quarter of the spending counts as spent with the airline: 23,100 of 92,400 pesos.
  const withAirline = Math.round(spent * 0.25);
  const inDollars = (pesos: number): number => Math.round(pesos / 18);
  return {
    cardCode: cardId,
    acquisitionDate: '',
    statementDate: dayAt(now - 6 * DAY),
    accumulatedExpenseMXN: spent,
    accumulatedExpenseUSD: inDollars(spent),
    accumulatedExpense12MXN: spent,
    accumulatedExpense12USD: inDollars(spent),
    accumulatedExpense06MXN: half,
    accumulatedExpense06USD: inDollars(half),
    accumulatedExpenseZqMXN: withAirline,
    accumulatedExpenseZqUSD: inDollars(withAirline),
    accumulatedExpenseZq12MXN: withAirline,
    accumulatedExpenseZq12USD: inDollars(withAirline),
    accumulatedExpenseZq06MXN: Math.round(withAirline * 0.6),
    accumulatedExpenseZq06USD: inDollars(withAirline * 0.6),
    benefitsList: BENEFITS[cardId]
      .filter(({ isUntracked }) => !isUntracked)
      .map((benefit) => trackedBenefit(benefit, spent, daysToAnniversary(place))),
  };
}

/**
 * Puts a benefit into one language for the catalogue. Whether a goal is defined decides between
 * basic and spend benefit, so exactly one of the two flags is true. Vouchers are shown as granted,
 * without taking off the used ones, because no member is known here.
 */
const described = (benefit: Benefit, language: Language): DescribedBenefit => ({
  cobrandBenefit: benefit.name,
  title: benefit.title[language],
  description: benefit.description[language],
  isBasicBenefit: benefit.goal === undefined,
  isSpendBenefit: benefit.goal !== undefined,
  modal: {
    title: benefit.title[language],
    subtitle: benefit.description[language],
    icon: '',
    benefitIconKey: benefit.icon,
    benefitDescription: benefit.parts.map(({ granted, text }) => ({
      description: text[language],
      profitCounter: granted ? String(granted) : '',
    })),
    actionType: benefit.isForBooking ? 'inapp' : '',
    buttonCTA: benefit.isForBooking ? 'OPEN_BKN' : 'sin cta',
    buttonText: benefit.isForBooking ? 'ZQR_EARN_TIER_BOOK' : '',
    noRenewal: benefit.noRenewal ?? false,
  },
});

export const cobrandEndpoints: Endpoint[] = [
  {
    service: 'fetchCobrandCards',
    family: 'PROFILE',
    method: 'GET',
    path: 'uc/cobrandcards',
    handle: forOwner(accountInQuery, (member, { world }) => {
      // The cards are built once and then split by issuer; an issuer with none of them still gets
      // its title and an empty list.
      const cards = cardsOf(member, world.now());
      const issuedBy = (issuer: keyof CobrandCardsAnswer, title: string) => ({
        title,
        elements: cards.filter(({ cardId }) => CARDS[cardId].issuer === issuer),
      });
      return answer({
        amex: issuedBy('amex', 'American Express'),
        santander: issuedBy('santander', 'Santander'),
      } satisfies CobrandCardsAnswer);
    }),
  },
  {
    service: 'fetchCobrandCardsExpense',
    family: 'PROFILE',
    method: 'GET',
    path: 'uc/cobrandcards/expense-and-benefits',
    handle: forOwner(accountInQuery, (member, { query, world }) => {
      // The clock is read once, so both lists of cards and the tracker share the same moment.
      const now = world.now();
      const place = cardsOf(member, now).findIndex(
        ({ cardId, contractNumber }) =>
          cardId === query.get('cardCode') && contractNumber === query.get('contractNumber'),
      );
      // When code and contract do not belong to the same card, findIndex gives -1, the lookup
      // gives undefined and the call ends in the 404. A parameter left out is null and matches no
      // card.
      const cardId = cardsOf(member, now)[place]?.cardId;
      return cardId
        ? answer(trackerOf(cardId, place, now))
        : refuse(404, 'ERR.UC.COBRANDCARDS.CONTRACT_NOT_FOUND');
    }),
  },
  {
    service: 'fetchCobrandCardsBenefits',
    family: 'CMS_URL',
    method: 'GET',
    path: 'api/v1/cobrandcardbenefitsapp',
    // The order of CARDS matters here: the index gives both nid and priority, so ZQXGLD, second in
    // the table, has nid 4101 and priority 1. Inserting a card before others would shift theirs.
    handle: (call) =>
      answer(
        Object.fromEntries(
          Object.entries(CARDS).map(([cardId, { key, name }], index) => [
            key,
            {
              CobrandID: cardId,
              title: name,
              icon: '',
              nid: String(4100 + index),
              priority: index,
              benefits: BENEFITS[cardId as CobrandCardId].map((benefit) =>
                described(benefit, languageOf(call)),
              ),
            },
          ]),
        ),
      ),
  },
];
