/*
 * Works out which bags and seats a passenger gets for free, from the member's tier, a card that
 * brings a bag, and a tier shared by somebody else. The endpoint passes the first passenger of a
 * request to benefitsOfPassenger, which looks up the member and keeps the three sources in
 * separate fields of the answer.
 */
import { FareFamily } from '@/core/reservation/fareFamilies';
import { Redemption } from '@/core/reservation/redemption';
import type { BenefitsCoreAnswer, BenefitsCoreRequest, Grant } from '@/extras/benefits/benefitsCore';
import type { Member } from '../fixtures/members';
import { memberOf } from '../members/members';
import type { Endpoint } from '../service';
import { answer, refuse } from '../service';
import type { World } from '../world';

const STANDARD = { tourist: true, preferent: true, exitRow: false, zqPlus: false };
const ANY_SEAT = { tourist: true, preferent: true, exitRow: true, zqPlus: true };

/** From the lowest tier up. Only those of some `rank` share their benefits. */
export const TIERS: Record<Member['tier'], { code: string; grant?: Grant; rank: number }> = {
  classic: { code: 'CLASSIC', rank: 0 },
  silver: { code: 'SILVER', rank: 0 },
  gold: {
    code: Redemption.GOLD,
    grant: { baggage: true, seats: { ...STANDARD, preferent: false } },
    rank: 0,
  },
  platinum: { code: Redemption.PLATINUM, grant: { baggage: true, seats: STANDARD }, rank: 1 },
  titanium: { code: Redemption.TITANIUM, grant: { baggage: true, seats: ANY_SEAT }, rank: 2 },
  topTier: { code: Redemption.PALADIN_HALCON, grant: { baggage: true, seats: ANY_SEAT }, rank: 3 },
};

const CARDS_WITH_A_BAG: readonly string[] = [Redemption.SANTANDER, Redemption.AMEX];

/**
 * Typed as unknown so that a missing fare can be looked up too; it is not in the list and
 * therefore does not take the seats away.
 */
const FARES_WITHOUT_SEATS: readonly unknown[] = [
  FareFamily.BASIC,
  FareFamily.MAIN_BASIC,
  FareFamily.MAIN_LIGHT,
];

interface Beneficiary {
  beneficiaryTier?: string;
  ffNumber?: string;
  fareFamily?: string;
}

/** What a member number, and a tier that somebody shares, give for free; nothing for a passenger without benefits. */
export function benefitsOfPassenger(
  { beneficiaryTier, fareFamily, ffNumber }: Beneficiary,
  world: World,
): BenefitsCoreAnswer | undefined {
  const member = ffNumber ? memberOf(ffNumber, world) : undefined;
  const tier = member && TIERS[member.tier];
  // At most one card counts: the first in the member's own order that brings a bag.
  const card = member?.cobrandCards.find((code) => CARDS_WITH_A_BAG.includes(code));
  // On the simplest fares only the tiers that share their benefits choose a seat for free.
  const hasSeats = Boolean(tier?.rank) || !FARES_WITHOUT_SEATS.includes(fareFamily);
  // A classic or silver member has a tier but no grant, so without such a card or a shared tier
  // the result is nothing.
  if (!tier?.grant && !card && !beneficiaryTier) return undefined;
  // Gold on a BASIC fare has rank 0 and keeps the bag but loses the seats; platinum, with rank 1,
  // keeps both. The seats are removed in a copy, because the grants in TIERS are shared by all
  // calls. A shared tier gives the same bag and standard seats whatever its name or the fare.
  return {
    accountNumber: member?.accountNumber,
    tier: tier?.code,
    tierBenefits: tier?.grant && (hasSeats ? tier.grant : { ...tier.grant, seats: undefined }),
    ...(card && { cobrandCode: card, cobrandBenefits: { baggage: true } }),
    ...(beneficiaryTier && { 'f&fBenefits': { baggage: true, seats: STANDARD } }),
  };
}

/**
 * Both versions of the path get the same handler and the same answer.
 */
export const benefitEndpoints = ['v1', 'v2'].map(
  (version): Endpoint => ({
    service: 'benefitsCore',
    family: 'PROFILE',
    method: 'POST',
    path: `${version}/uc/benefitscore/vn`,
    handle: ({ body, world }) => {
      // Only the first entry of the list is read; a body that is no list, or an empty one, ends in
      // the 400 below.
      const [request]: Partial<BenefitsCoreRequest>[] = Array.isArray(body) ? body : [];
      if (!request) return refuse(400, 'ERR.UC.BENEFITS.BAD_REQUEST');
      // The request calls the member number accountNumber, so it is handed over here as ffNumber.
      const found = benefitsOfPassenger({ ...request, ffNumber: request.accountNumber }, world);
      return answer(found ? [found] : []);
    },
  }),
);
