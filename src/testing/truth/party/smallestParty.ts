/*
 * Cuts a party plan down while judgeParty still reports the given claim, then puts the smallest
 * one in words. simplerThan lists plans one step plainer, and shrink moves to the first that keeps
 * the claim and starts over from there. partyExampleOf judges the result again, since shrink hands
 * back the plan alone.
 */
import { localAt, timeAt } from '../flights';
import { isSame, without } from '../smallest';
import { live } from './partyDays';
import { judgeParty } from './partyJudge';
import type { Guest, PartyPlan } from './partyPlan';
import { PLAIN } from './partyPlan';

/**
 * checksIn runs parallel to the plan's ways, so a value from PLAIN that changes its length is
 * discarded. The last variant flattens the times: [90, 0, 30] becomes [1440, 0, 1440].
 */
function plainerThan(guest: Guest): Guest[] {
  const { checksIn } = guest;
  const plainer = (Object.keys(PLAIN) as (keyof Guest)[]).map((key) => ({ ...guest, [key]: PLAIN[key] }));
  return [
    ...plainer.filter((each) => each.checksIn.length === checksIn.length),
    ...checksIn.map((_, way) => ({
      ...guest,
      checksIn: checksIn.map((each, at) => (at === way ? 0 : each)),
    })),
    { ...guest, checksIn: checksIn.map((minutes) => (minutes > 0 ? 1440 : 0)) },
  ];
}

function simplerThan(plan: PartyPlan): PartyPlan[] {
  const { guests, ways } = plan;
  // A way goes together with its entry in each guest's checksIn; otherwise the later entries would
  // slide to the wrong way.
  const fewerWays = ways.map((_, way) => ({
    ways: without(ways, way),
    guests: guests.map((guest) => ({ ...guest, checksIn: without(guest.checksIn, way) })),
  }));
  // A way of one flight comes out empty both times, and the filter below drops it.
  const shorter = ways.flatMap((way, at) =>
    [way.slice(1), way.slice(0, -1)].map((flights) => ({
      ways: ways.map((each, place) => (place === at ? flights : each)),
    })),
  );
  const fewer = guests.map((_, place) => ({ guests: without(guests, place) }));
  const plainer = guests.flatMap((guest, place) =>
    plainerThan(guest).map((each) => ({ guests: guests.map((other, at) => (at === place ? each : other)) })),
  );
  // Whole ways go first, because shrink takes the first plan that holds. Dropping unchanged plans
  // lets shrink end: an equal one would show the claim again and be followed forever.
  return [...fewerWays, ...shorter, ...fewer, ...plainer, { isStandby: false }]
    .map((change) => ({ ...plan, ...change }))
    .filter(
      (simpler) =>
        !isSame(simpler, plan) &&
        simpler.guests.length > 0 &&
        simpler.ways.length > 0 &&
        simpler.ways.every((way) => way.length > 0),
    );
}

async function shrink(plan: PartyPlan, claim: string): Promise<PartyPlan> {
  for (const simpler of simplerThan(plan))
    if ((await judgeParty(simpler)).found.some((each) => each.claim === claim)) return shrink(simpler, claim);
  return plan;
}

/** The smallest party that shows a contradiction. */
export async function partyExampleOf(plan: PartyPlan, claim: string): Promise<string> {
  const smallest = await shrink(plan, claim);
  const { found } = await judgeParty(smallest);
  const { flights, people } = await live(smallest);
  const example = found.find((each) => each.claim === claim);
  const { now } = smallest;
  return [
    ...flights.map(({ arrives, departs, from, name, to, way }) => {
      // 125 minutes read as "in 2 h 5 min".
      const minutes = Math.round((departs - now) / 60_000);
      const when =
        minutes > 0
          ? `in ${Math.floor(minutes / 60)} h ${minutes % 60} min`
          : now < arrives
            ? 'in the air'
            : 'flown';
      return `way ${way + 1}: ${name} ${from} ${localAt(departs, from).slice(5).replace('T', ' ')} – ${to} ${timeAt(arrives, to)}, ${when}`;
    }),
    ...people.map(
      ({ coupons, name, refusedOn }) =>
        `${name}: ${flights.map(({ code }) => coupons[code]).join(', ')}${refusedOn ? ', refused at the gate' : ''}`,
    ),
    ...(smallest.isStandby ? ['on standby'] : []),
    `said  ${JSON.stringify(example?.said)}`,
    `truth ${JSON.stringify(example?.truth)}`,
  ]
    .map((line) => `    ${line}`)
    .join('\n');
}
