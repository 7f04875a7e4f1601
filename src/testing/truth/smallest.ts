/*
 * Reduces a trip plan that contradicts the truth to the smallest one that still does, and
 * describes it for a failing test. shrink walks from plan to plainer plan, asking judge each time
 * whether the same claim turns up. exampleOf then joins the plan in words, what Home and the card
 * show, and the two conflicting values. The party counterpart borrows without and isSame from
 * here.
 */
import { translate } from '@/core/copy/translate';
import { headerStateOf } from '@/home/trip/headerState';
import { flightFactsOf, headerTitleOf } from '@/home/trip/headerWords';
import { nearestTripOf } from '@/home/trip/useNearestTrip';
import { tripCardOf } from '@/trips/list/card/tripCard';
import type { Case } from './case';
import { aboutCard } from './case';
import { localAt, timeAt } from './flights';
import { judge } from './judge';
import type { Plan } from './plan';
import { prepare } from './prepare';

export const without = <Item>(items: readonly Item[], index: number): Item[] =>
  items.filter((_, each) => each !== index);
/**
 * Compares the JSON text, so the order of keys counts. The plans compared here are spread from one
 * another, which keeps that order.
 */
export const isSame = (one: unknown, other: unknown): boolean =>
  JSON.stringify(one) === JSON.stringify(other);

function simplerThan(plan: Plan): Plan[] {
  const plainFlights = [{ delay: 0 }, { isCancelled: false }, { change: '' as const }];
  // Fields that depend on the number of travellers change together: two travellers with 2 checked
  // in become one with 1, not one with 2.
  const alone = { travellers: 1, isOneRefunded: false, checkedIn: Math.min(1, plan.checkedIn) };
  const plain = [
    alone,
    { hasInfant: false },
    { isOneRefunded: false },
    { checkedIn: 0 },
    { isRebooked: false },
    { offline: 0 },
  ];
  // The guards on length keep at least one leg in the trip and one flight in a leg, so no filter
  // for empty ones is needed. Two legs of two flights and one give 9 + 4 = 13 variants: a leg
  // removed, an end cut off, or one field of one flight made plain.
  const legs = plan.legs.flatMap((leg, index) => [
    ...(plan.legs.length > 1 ? [without(plan.legs, index)] : []),
    ...[
      ...(leg.length > 1 ? [leg.slice(1), leg.slice(0, -1)] : []),
      ...leg.flatMap((_, at) =>
        plainFlights.map((change) =>
          leg.map((flight, place) => (place === at ? { ...flight, ...change } : flight)),
        ),
      ),
    ].map((changed) => plan.legs.map((each, place) => (place === index ? changed : each))),
  ]);
  // A change that was already plain gives back an equal plan. Left in, it would keep the claim and
  // shrink would never finish.
  return [
    ...legs.map((changed) => ({ ...plan, legs: changed })),
    ...plain.map((change) => ({ ...plan, ...change })),
  ].filter((simpler) => !isSame(simpler, plan));
}

/**
 * Greedy: the first plainer plan with the claim wins and the others are not tried. Only the claim
 * has to match, so the values said and true may differ from those of the plan it began with. The
 * result is a plan that no single step can simplify further.
 */
async function shrink(plan: Plan, claim: string): Promise<Plan> {
  for (const simpler of simplerThan(plan)) {
    if ((await judge(simpler)).found.some((each) => each.claim === claim)) return shrink(simpler, claim);
  }
  return plan;
}

function wordsOf(plan: Plan): string {
  const { checkedIn, hasInfant, isOneRefunded, isRebooked, now, offline, travellers } = plan;
  const party = [
    `${travellers} travelling`,
    hasInfant && 'an infant',
    isOneRefunded && 'one refunded',
    checkedIn > 0 && `${checkedIn} checked in`,
    isRebooked && 'rebooked on the way',
    offline > 0 && `offline for ${offline} min`,
  ];
  // prepare is run for its facts, but it also sets the mocked clock and renews the back end.
  const flights = prepare(plan).map((fact) =>
    [
      `leg ${fact.leg + 1}: ${fact.name}`,
      `${fact.from} ${localAt(fact.departs, fact.from).slice(5).replace('T', ' ')} – ${fact.to} ${timeAt(fact.arrives, fact.to)}`,
      fact.fate,
      fact.delay && `moved by ${fact.delay} min`,
      fact.isChanged && `booked as ${Number(fact.bookedCode.slice(-4))} at ${fact.bookedCode.slice(22, 27)}`,
    ]
      .filter(Boolean)
      .join(' '),
  );
  // exampleOf indents this text as a single entry, so the lines after the first bring their own
  // four blanks.
  return [
    `${localAt(now, 'MEX').slice(5).replace('T', ' ')} in Mexico City; ${party.filter(Boolean).join(', ')}`,
    ...flights,
  ].join('\n    ');
}
/** What a traveller reads on Home and on the card. */
function screensOf({ now, trip }: Case): string[] {
  // Without a nearest trip, header and strip stay empty, and the line is still printed with gaps
  // in it.
  const nearest = nearestTripOf(now, [trip]);
  const header = nearest && headerStateOf(now, nearest);
  const strip = header && flightFactsOf(now, header, translate);
  const card = tripCardOf(trip, aboutCard(now));
  const { arrival, departure } = strip?.words ?? {};
  return [
    `home  ${header && headerTitleOf(header, (airport) => airport, translate)} · ${strip?.status} ${strip?.movedBy || ''} · ${strip?.flightNumbers} ${departure?.airport} ${departure?.time} – ${arrival?.airport} ${arrival?.time}`,
    `card  ${card.badge.status} ${card.badge.movedBy || ''} · ${card.next?.departure.airport} ${card.next?.departure.time} – ${card.next?.arrival.airport} ${card.next?.arrival.time} · ${card.boarding?.place.join(' ')} · ${card.notes.map(({ text }) => translate(text)).join(' · ')}`,
  ];
}

/** The smallest trip that shows a contradiction, with what Home and the card say then. */
export async function exampleOf(plan: Plan, claim: string): Promise<string> {
  const smallest = await shrink(plan, claim);
  const { about, found } = await judge(smallest);
  const example = found.find((each) => each.claim === claim);
  return [
    wordsOf(smallest),
    ...screensOf(about),
    `said  ${JSON.stringify(example?.said)}`,
    `truth ${JSON.stringify(example?.truth)}`,
  ]
    .map((line) => `    ${line}`)
    .join('\n');
}
