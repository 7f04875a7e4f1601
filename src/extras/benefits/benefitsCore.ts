import { LIFETIMES } from '@/core/cache/lifetimes';
import { isPreProduction, isProduction } from '@/core/config/environment';
import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { inShell } from '@/core/requests/shells';
import { aList, aRecord, aText, maybe } from '@/core/validation/expected';
import type { Schema } from '@/core/validation/recordSchema';
import { schema } from '@/core/validation/recordSchema';
import { transformAccountNumber } from '@/member/session/accountNumber';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { hasAnswered } from '../services/hasAnswered';

/** The sections of the cabin in which a benefit pays for the seat. */
export type FreeSeats = Partial<Record<'exitRow' | 'preferent' | 'tourist' | 'zqPlus', boolean>>;

/** What one benefit gives. */
export interface Grant {
  baggage?: boolean;
  seats?: FreeSeats;
}

export interface BenefitsCoreAnswer {
  accountNumber?: string;
  /** The tier and the card that give something, as `Redemption` values. */
  tier?: string;
  cobrandCode?: string;
  cobrandBenefits?: Grant;
  tierBenefits?: Grant;
  'f&fBenefits'?: Grant;
}

/** What a passenger can have for free on a flight. */
export interface BenefitsCore extends BenefitsCoreAnswer {
  friendsFamilyBenefits?: Grant;
}

export interface BenefitQuestion {
  passengerNameNumber?: string;
  segmentCode?: string;
  isBag?: boolean;
  /** Asks for a free seat, also where `isBag` is set. */
  isSeat?: boolean;
}

/** What the service is asked about a passenger and a flight; nothing where no benefit can apply. */
export function toApiModel(now: number, trip: FlightDetail, question: BenefitQuestion) {
  const { isBag = true, isSeat = false, passengerNameNumber, segmentCode } = question;
  const passenger = trip.getPaxByNameNumber2(passengerNameNumber);
  const leg = trip.getLegBySegmentCode(segmentCode);
  const first = leg?.getFirstSegment();
  if (!passenger || !leg?.getLastSegment()?.getSegmentAvailableForManage(now)) return undefined;
  if (!passenger.getFFNumber() && !passenger.hasBeneficiaryTier()) return undefined;
  if (!trip.isSomeOperatedByZq()) return undefined;
  if (!isSeat && (!isBag || trip.hasRedeemBags(passengerNameNumber))) return undefined;

  const region = isSeat ? leg.getSegmentByCode(segmentCode)?.segmentRegion : leg.legRegion;
  return {
    accountNumber: transformAccountNumber(passenger.getFFNumber()),
    ancillaries: passenger.ancillaries.map((extra) => ({
      code: extra.code,
      emd: extra.emd,
      groupCode: extra.groupCode,
      id: extra.id,
      isRedemptionCobrand: Boolean(extra.isRedemptionCobrand),
      isRedemptionTier: Boolean(extra.isRedemptionTier),
      nameDescription: extra.nameDescription,
      passengerId: extra.passengerId,
      segmentCode: extra.segmentCode,
      status: extra.status,
    })),
    bookingClass: first?.bookingClass ?? '',
    details: [first?.departureAirport, first?.arrivalAirport, passengerNameNumber].join('_'),
    fareFamily: leg.fareFamily ?? '',
    ffProgram: passenger.passengerInfo.ffProgram,
    ffTierLevel: passenger.getSkyTierLevel(),
    isStandBy: trip.isStandBy,
    region: (region ?? '').slice(0, 3),
    timeToDeparture: leg.remainingTimeToDeparture,
    ...(passenger.hasBeneficiaryTier() && { beneficiaryTier: passenger.getBeneficiaryTier() }),
  };
}

export type BenefitsCoreRequest = NonNullable<ReturnType<typeof toApiModel>>;

// A grant may be missing or null. One that can't be read fails the answer: taken for none, a free bag would be sold.
const flag = schema.boolean().nullable();
const seats = schema
  .object()
  .shape({ exitRow: flag, preferent: flag, tourist: flag, zqPlus: flag })
  .nullable();
const grant = schema.object().shape({ baggage: flag, seats }).nullable() as Schema<Grant | undefined>;

/** The benefits of a passenger; null for one who has none. It takes no session: the number is the reservation's. */
export const getBenefitsCore = service<BenefitsCoreRequest, BenefitsCoreAnswer[], BenefitsCore | null>({
  name: 'getBenefitsCore',
  family: 'PROFILE',
  method: 'POST',
  path: () => `${isProduction() || isPreProduction() ? 'v1' : 'v2'}/uc/benefitscore/vn`,
  headers: () => ({
    'Content-Type': 'application/json',
    'User-Agent': getUserAgent(),
    flow: 'Profile',
    pos: 'app',
  }),
  body: (request) => [request],
  expects: aList(
    aRecord({
      accountNumber: maybe(aText),
      tier: maybe(aText),
      cobrandCode: maybe(aText),
      cobrandBenefits: grant,
      tierBenefits: grant,
      'f&fBenefits': grant,
    }),
  ),
  answer: ([first]) => (first ? { ...first, friendsFamilyBenefits: first['f&fBenefits'] } : null),
  event: {
    recorder: 'tripHub',
    when: hasAnswered,
    bodyRQ: (request) => request,
    customAttributes: (request, { body, ok }) => {
      if (!ok) return { accountNumber: request.accountNumber || '-' };
      const [first]: BenefitsCoreAnswer[] = Array.isArray(body) ? body : [];
      return {
        accountNumber: first?.accountNumber ?? '-',
        cobrandCode: first?.cobrandCode ?? '-',
        tierName: first?.tier ?? '-',
      };
    },
  },
});

/** The question as a query, which is enabled where it may be asked. It is another one once the passenger's extras are. */
export function benefitsCoreQuery(
  now: number,
  trip: FlightDetail,
  question: BenefitQuestion,
  startFetching = true,
) {
  const request = toApiModel(now, trip, question);
  return {
    // The minutes to departure change with every look at the reservation, and the benefits don't.
    queryKey: ['benefitsCore', trip.reservationCode, request && { ...request, timeToDeparture: 0 }],
    queryFn: async () => (request ? getBenefitsCore(request) : null),
    enabled: startFetching && request !== undefined && !trip.isStandbyEmployee(),
    ...inShell('benefitsCore', LIFETIMES.aMinute, 'trip'),
  };
}

const gives = (grant?: Grant): boolean => Boolean(grant?.baggage || grant?.seats);

/** A card or a tier of the passenger's own goes before what a company grants. */
export const hasHigherPriorityBenefits = (core?: BenefitsCore | null): boolean =>
  Boolean(core?.cobrandBenefits?.baggage) || gives(core?.tierBenefits);

export const hasVnBenefitsAvailable = (core?: BenefitsCore | null): boolean =>
  hasHigherPriorityBenefits(core) || gives(core?.friendsFamilyBenefits);

export const hasFreeBag = (core?: BenefitsCore | null): boolean =>
  [core?.cobrandBenefits, core?.friendsFamilyBenefits, core?.tierBenefits].some((each) => each?.baggage);

/** The company is asked once the passenger's own benefits are known to leave room for it, or can't be known. */
export function shouldFetchCorporateAfterVn(
  canVn: boolean,
  vn: { data?: BenefitsCore | null; isError: boolean; isLoading: boolean },
): boolean {
  if (vn.isLoading) return false;
  return !canVn || vn.isError || (vn.data !== undefined && !hasHigherPriorityBenefits(vn.data));
}
