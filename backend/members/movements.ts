/*
 * Keeps points balances in step with the statement that explains them. A change made while the
 * world runs alters the member in place and leaves a movement in one list for all accounts. A
 * statement joins these entries to a history that is worked out afresh on each call from the
 * member's balance and tier and the current time, and is stored nowhere.
 */
import { localTimeAt } from '@/core/dates/airportTime';
import type { Transaction } from '@/loyalty/activity/fetchActivity';
import { countOf, currentMonth, monthOf } from '@/loyalty/activity/months';
import type { Member } from '../fixtures/members';
import type { World } from '../world';

type Movement = Required<Transaction>;

/** Points that came or went while the world has run, by account. */
const changes = (_world: World): { accountNumber: string; movement: Movement }[] => [];

const DAY = 86_400_000;

/** The one way to change a member's balance: the statement tells of it. */
export function changePoints(member: Member, points: number, description: string, world: World): void {
  // A change of zero leaves no line in the statement. No lower limit is checked here: charge
  // compares the balance with the price before it takes points.
  if (points === 0) return;
  member.points += points;
  const all = world.of(changes);
  // Ids count over all accounts: with two entries held, the next is N3, whoever it belongs to.
  // Removing an entry would make an id come twice.
  all.push({
    accountNumber: member.accountNumber,
    movement: {
      id: `N${all.length + 1}`,
      date: localTimeAt(world.now()),
      description,
      zqPoints: points,
      qualificablePoints: 0,
      segmentsEarned: 0,
      ticketNumberTrans: '',
    },
  });
}

type Told = Pick<Movement, 'description'> & Partial<Movement>;

/** What a year of flying and shopping looks like; names need no translation. */
const A_YEAR: readonly (Told & { monthsAgo: number; day: number })[] = [
  {
    monthsAgo: 1,
    day: 21,
    description: 'MEX – CUN',
    zqPoints: 2000,
    qualificablePoints: 500,
    segmentsEarned: 1,
  },
  { monthsAgo: 1, day: 8, description: 'Hotel Altamar', zqPoints: 1200 },
  { monthsAgo: 1, day: 2, description: 'Zenqora Lounge' },
  {
    monthsAgo: 2,
    day: 14,
    description: 'MEX – GDL',
    zqPoints: -1500,
    ticketNumberTrans: '1390000012345,1390000012346',
  },
  {
    monthsAgo: 2,
    day: 3,
    description: 'CUN – MEX',
    zqPoints: 1850,
    qualificablePoints: 450,
    segmentsEarned: 1,
  },
  { monthsAgo: 4, day: 17, description: 'Renta Sol', zqPoints: 640 },
  {
    monthsAgo: 5,
    day: 9,
    description: 'MEX – JFK',
    zqPoints: 6200,
    qualificablePoints: 2100,
    segmentsEarned: 2,
  },
  { monthsAgo: 9, day: 28, description: 'Zenqora Shop', zqPoints: -2500 },
  {
    monthsAgo: 13,
    day: 12,
    description: 'MEX – MTY',
    zqPoints: 980,
    qualificablePoints: 300,
    segmentsEarned: 1,
  },
];

/** Whoever flies every day has so many movements in a few weeks. */
const OF_A_FREQUENT_FLYER = 2000;

/**
 * What is told is spread last, so that its values replace the zeros.
 */
const movement = (id: string, date: string, told: Told): Movement => ({
  id,
  date,
  zqPoints: 0,
  qualificablePoints: 0,
  segmentsEarned: 0,
  ticketNumberTrans: '',
  ...told,
});

function movementsBefore({ points, tier }: Member, now: number): Movement[] {
  if (points === 0) return [];
  const thisMonth = countOf(currentMonth(now));
  // Counting in months lets the subtraction cross a year's end: in March, four months ago is
  // November. Day 8 is written as 08.
  const year = A_YEAR.map(({ day, monthsAgo, ...told }, index) =>
    movement(`F${index}`, `${monthOf(thisMonth - monthsAgo)}-${String(day).padStart(2, '0')}T12:00:00`, told),
  );
  if (tier !== 'topTier') return year;
  const [flight, stay] = A_YEAR;
  // These 1995 entries join the nine of the year, so a topTier member has 2004.
  const many = Array.from({ length: OF_A_FREQUENT_FLYER - 5 }, (_none, index) => {
    // The remainder spreads them over today and the 54 days before, 36 or 37 to a day.
    const date = localTimeAt(now - (index % 55) * DAY);
    return movement(`D${index}`, date, (index % 3 === 0 ? stay : flight) ?? { description: '' });
  });
  return [...year, ...many];
}

/** All that has moved the member's account, in no order. */
export const movementsOf = (member: Member, world: World): Movement[] => [
  ...movementsBefore(member, world.now()),
  ...world
    .of(changes)
    .filter(({ accountNumber }) => accountNumber === member.accountNumber)
    .map((change) => change.movement),
];
