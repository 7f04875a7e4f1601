import { PassengerType } from '@/core/reservation/passengerType';
import { Redemption } from '@/core/reservation/redemption';
import type { BenefitsCoreAnswer, BenefitsCoreRequest, Grant } from '@/extras/benefits/benefitsCore';
import type { EligibilityAnswer, EligibilityBody } from '@/extras/benefits/eligibilityFF';
import type { PassengerRecord } from '@/reservation/model/record';
import type { Member } from '../fixtures/members';
import { memberOf } from '../members/members';
import { reservationOf } from '../reservations/reservations';
import type { Endpoint } from '../service';
import { answer, fieldsOf, header, refuse } from '../service';
import { setting } from '../settings';
import type { World } from '../world';

const STANDARD = { tourist: true, preferent: true, exitRow: false, zqPlus: false };
const ANY_SEAT = { tourist: true, preferent: true, exitRow: true, zqPlus: true };

/** From the lowest tier up. Only those of some `rank` share their benefits. */
const TIERS: Record<Member['tier'], { code: string; grant?: Grant; rank: number }> = {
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

/** What a member number, and a tier that somebody shares, give for free; nothing for a passenger without benefits. */
export function benefitsOfPassenger(
  { beneficiaryTier, ffNumber }: { beneficiaryTier?: string; ffNumber?: string },
  world: World,
): BenefitsCoreAnswer | undefined {
  const member = ffNumber ? memberOf(ffNumber, world) : undefined;
  const tier = member && TIERS[member.tier];
  const card = member?.cobrandCards.find((code) => CARDS_WITH_A_BAG.includes(code));
  if (!tier?.grant && !card && !beneficiaryTier) return undefined;
  return {
    accountNumber: member?.accountNumber,
    tier: tier?.code,
    tierBenefits: tier?.grant,
    ...(card && { cobrandCode: card, cobrandBenefits: { baggage: true } }),
    ...(beneficiaryTier && { 'f&fBenefits': { baggage: true, seats: STANDARD } }),
  };
}

const core = ['v1', 'v2'].map(
  (version): Endpoint => ({
    service: 'benefitsCore',
    family: 'PROFILE',
    method: 'POST',
    path: `${version}/uc/benefitscore/vn`,
    handle: ({ body, world }) => {
      const [request]: Partial<BenefitsCoreRequest>[] = Array.isArray(body) ? body : [];
      if (!request) return refuse(400, 'ERR.UC.BENEFITS.BAD_REQUEST');
      const found = benefitsOfPassenger({ ...request, ffNumber: request.accountNumber }, world);
      return answer(found ? [found] : []);
    },
  }),
);

function typeOf({ passengerInfo }: PassengerRecord): string {
  if (passengerInfo.type === PassengerType.INFANT) return 'NON_ELIGIBLE';
  if (passengerInfo.beneficiaryTier) return 'SELECTED';
  return passengerInfo.ffNumber ? 'ELIGIBLE' : 'ADD_FFN';
}

const eligibility = ['', 'v2/'].map(
  (version): Endpoint => ({
    service: 'sharingEligibility',
    family: 'PROFILE',
    method: 'POST',
    path: `${version}uc/elegibility`,
    handle: (call) => {
      if (header(call, 'token') !== setting('SHARING_ELIGIBILITY_TOKEN')) return refuse(401, 'INVALID_TOKEN');
      const record = reservationOf(fieldsOf<EligibilityBody>(call).reservationCode ?? '', call.world);
      if (!record) return refuse(404, 'ERR.UC.ELEGIBILITY.NOT_FOUND');
      const rankOf = ({ passengerInfo }: PassengerRecord): number =>
        TIERS[memberOf(passengerInfo.ffNumber, call.world)?.tier ?? 'classic'].rank;
      const [sharer] = record.passengers.filter(rankOf).sort((one, other) => rankOf(other) - rankOf(one));
      const passengers = record.passengers.map((passenger) => ({
        passengerNameNumber: passenger.passengerNameNumber,
        passengerInfo: {
          ffNumber: passenger.passengerInfo.ffNumber,
          ffTierLevel: passenger.passengerInfo.ffTierLevel,
        },
        friendsAndFamilyType: passenger === sharer ? 'TOP_TIER' : typeOf(passenger),
        topTier: passenger === sharer,
      }));
      return answer({
        reservationCode: record.reservationCode,
        friendsAndFamily: sharer !== undefined,
        beneficiariesSelected: passengers.some(
          ({ friendsAndFamilyType }) => friendsAndFamilyType === 'SELECTED',
        ),
        passengerNumbers: record.passengerNumbers,
        passengers,
      } satisfies EligibilityAnswer);
    },
  }),
);

export const benefitEndpoints = [...core, ...eligibility];
