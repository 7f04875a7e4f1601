/*
 * Serves a member's point balance, progress between tiers and digital card. LADDER is the shared
 * basis: stepOf finds the member's rung, and its neighbour above is the next tier. The handlers go
 * through forOwner, and the tracker and card also get the current year from ofThisYear.
 */
import type { DigitalCardAnswer } from '@/member/card/DigitalCard';
import type { TrackerAnswer } from '@/member/tiers/ProfileTracker';
import type { Member } from '../fixtures/members';
import type { Endpoint } from '../service';
import { answer } from '../service';
import { accountInQuery, forOwner } from './profile';

/** The tiers from the lowest, with the qualifying points and flights that each takes. */
const LADDER = [
  { key: 'classic', name: 'CLASICO', english: 'CLASSIC', points: 0, flights: 0 },
  { key: 'silver', name: 'PLATA', english: 'SILVER', points: 30_000, flights: 20 },
  { key: 'gold', name: 'ORO', english: 'GOLD', points: 50_000, flights: 30 },
  { key: 'platinum', name: 'PLATINO', english: 'PLATINUM', points: 80_000, flights: 50 },
  { key: 'titanium', name: 'TITANIO', english: 'TITANIUM', points: 100_000, flights: 70 },
  { key: 'topTier', name: 'PALADIN HALCON', english: 'PALADIN HALCON', points: 250_000, flights: 100 },
] as const;

/**
 * A tier that matches no rung falls back to the lowest. It returns the entry of LADDER itself,
 * which the indexOf calls below rely on.
 */
const stepOf = ({ tier }: Member) => LADDER.find(({ key }) => key === tier) ?? LADDER[0];

export const englishTierOf = (member: Member): string => stepOf(member).english;

const missing = (needed: number, earned: number): number => Math.max(needed - earned, 0);

/**
 * A tier that needs nothing counts as fully reached, which also avoids dividing by zero. The
 * result is capped at 100: 15,000 of 30,000 gives 50, and 40,000 gives 100.
 */
const percent = (needed: number, earned: number): number =>
  needed > 0 ? Math.min(Math.round((earned / needed) * 100), 100) : 100;

/** Whoever holds the highest tier has no next one. */
function trackerOf(member: Member, year: number): TrackerAnswer {
  if (member.hasNoLevel) return { account_balance: member.points };
  const held = stepOf(member);
  // Past the last rung this is undefined, and the fields about the next tier are then undefined
  // too.
  const next = LADDER[LADDER.indexOf(held) + 1];
  // Whoever has no goal of their own has just reached their tier.
  const { points, flights } = member.goal ?? held;
  const graph = member.goal?.status ?? (next ? 'GO_UP' : 'ACUMMULATED_POINTS');
  // The graph measures against the next tier while climbing, otherwise against the held one. A
  // gold member with a GO_UP goal of 65,000 points and 24 flights aims at platinum: 81 and 48
  // percent. They lack 0 points and 6 flights to keep gold, and 15,000 points and 26 flights to go
  // up.
  const aim = graph === 'GO_UP' && next ? next : held;
  return {
    account_balance: member.points,
    code_tier: held.english.slice(0, 3),
    end_tier_date: `${year}-12-31`,
    english_next_tier: next?.english,
    english_tier: held.english,
    graph_percentage_points: percent(aim.points, points),
    graph_percentage_segm: percent(aim.flights, flights),
    keep_qualifying_points: missing(held.points, points),
    keep_qualifying_segments: missing(held.flights, flights),
    miss_points_go_up: next && missing(next.points, points),
    miss_segments_go_up: next && missing(next.flights, flights),
    next_tier: next?.name,
    next_tier_points: next?.points,
    next_tier_segments: next?.flights,
    qualifying_tier_flights: flights,
    qualifying_tier_points: points,
    tier: held.name,
    tier_points: held.points,
    tier_segments: held.flights,
    type_graph_points: graph,
    type_graph_segm: graph,
  };
}

/** The name stands in the profile. */
function cardOf(member: Member, year: number): DigitalCardAnswer {
  // Month 11 is December. The date is both built and printed in UTC, so the machine's time zone
  // can't shift the weekday: 2027 gives "Fri".
  const weekday = new Date(Date.UTC(year, 11, 31)).toUTCString().slice(0, 3);
  // The rung's position sets the years of membership: platinum is at index 3, so in 2027 the card
  // says 2021.
  const step = stepOf(member);
  return {
    // Two years for each tier climbed, so that somebody who has just joined did so this year.
    memberSince: String(year - 2 * LADDER.indexOf(step)),
    validThrough: `${weekday} Dec 31 00:00:00 CST ${year}`,
    tier: member.hasNoLevel ? undefined : step.name,
    qrCodeData: member.accountNumber,
    cobrands: member.cobrandCards.join(',') || undefined,
  };
}

/**
 * Adapts a describing function to an endpoint handler. The year comes from the world's clock, not
 * the machine's, and is read anew on each call.
 */
const ofThisYear = (describe: (member: Member, year: number) => object) =>
  forOwner(accountInQuery, (member, { world }) =>
    answer(describe(member, new Date(world.now()).getUTCFullYear())),
  );

export const loyaltyEndpoints: Endpoint[] = [
  {
    service: 'getBalance',
    family: 'LOYALTY',
    method: 'GET',
    path: 'ub/balance',
    handle: forOwner(accountInQuery, ({ points }) => answer({ pointsBalance: points })),
  },
  {
    service: 'fetchTracker',
    family: 'LOYALTY',
    method: 'GET',
    path: 'uc/tracker',
    handle: ofThisYear(trackerOf),
  },
  {
    service: 'fetchDigitalCard',
    family: 'PROFILE',
    method: 'GET',
    path: 'uc/digitalcard',
    handle: ofThisYear(cardOf),
  },
];
