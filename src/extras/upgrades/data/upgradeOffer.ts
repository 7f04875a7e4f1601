import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { ReravoZozFlows } from '@/core/reservation/redemption';
import { aNumber, anAnswer, aRecord, aText, maybe, someOf } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import { flightOnOffer } from '../../services/flightOnOffer';
import { hasAnswered } from '../../services/hasAnswered';

const CONFIRMED = 'HK';

/** Storefront values that decide what may be offered. */
interface OfferRules {
  isEnableUpgradeWithCkn: boolean;
  /** Minutes before departure at which the offer ends. */
  remainingTimeToOfferUpg: number;
}

interface Subject extends OfferRules {
  flight: FlightDetail;
}

/** Whether a cabin upgrade of this flight may be offered at all. The minutes are those of the record; the service checks its own clock. */
export function isUpgradable(
  segment: SegmentUIModel,
  { flight, isEnableUpgradeWithCkn, remainingTimeToOfferUpg }: Subject,
): boolean {
  const { isSummit, stem } = fareFamilyFacts(segment.getFareFamily());
  return (
    segment.isOperatedByZq() &&
    !isSummit &&
    stem !== 'REVENUE' &&
    segment.segmentStatusCode === CONFIRMED &&
    !segment.isCancelled() &&
    (isEnableUpgradeWithCkn || !flight.somePaxHasCKINBySegment(segment.segmentCode)) &&
    Math.trunc(segment.remainingSegmentTimeToDeparture ?? 0) > Math.trunc(remainingTimeToOfferUpg)
  );
}

const toSegment = (segment: SegmentUIModel) => ({
  ...flightOnOffer(segment),
  bookingCabin: segment.cabinClass,
  sequence: segment.sequence,
});

export const upgradeOfferTransformer = {
  /** The request for an offer; nothing while no flight may be offered. */
  toApiModel(subject: Subject) {
    const { flight } = subject;
    const legs = flight.legCollection
      .map(({ legCode, legRegion, segments, windowLegStatus }) => ({
        legCode,
        legRegion,
        segments: segments.filter((segment) => isUpgradable(segment, subject)).map(toSegment),
        windowLegStatus,
      }))
      .filter(({ segments }) => segments.length > 0);
    if (legs.length === 0) return undefined;
    return {
      legs,
      passengerNumbers: flight.passengerNumbers,
      reservationCode: flight.reservationCode,
      travelerInfo: flight.passengers2.map(
        ({ passengerDetails, passengerInfo, passengerNameNumber, ticketInfo }) => ({
          dateOfBirth: passengerInfo.dateOfBirth,
          firstName: passengerDetails.firstName,
          lastName: passengerDetails.lastName,
          loyaltyAccount: {
            frequentFlyerNumber: passengerInfo.ffNumber,
            frequentFlyerProgram: passengerInfo.ffName,
          },
          nameNumber: passengerNameNumber,
          ticketNumber: ticketInfo.eticket,
          type: passengerInfo.originalType,
        }),
      ),
    };
  },
};

export type UpgradeOfferRequest = NonNullable<ReturnType<typeof upgradeOfferTransformer.toApiModel>>;

/** What a flight's upgrade costs one passenger. */
interface UpgradePrice {
  segmentCode: string;
  currency: { total: number; base?: number; tax?: number; currencyCode: string };
}

export interface UpgradeOffer {
  upgrades: { currencyPerSegment: UpgradePrice[] }[];
}

/** A flight without its price is not on offer. */
const price = aRecord({
  segmentCode: aText,
  currency: aRecord({ total: aNumber, base: maybe(aNumber), tax: maybe(aNumber), currencyCode: aText }),
});

interface OfferInput {
  bodyRQ: UpgradeOfferRequest;
  reservationCode: string;
  lastName: string;
  transactionId: string;
}

/** The upgrades on offer for the flights of a trip. */
export const fetchUpgradeOffer = service<OfferInput, UpgradeOffer>({
  name: 'upgradeOffer',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/ancillaries/v2/upgrade',
  headers: ({ transactionId }) => ({
    ...commonHeaders(),
    channel: 'app',
    flow: 'myb',
    store: 'mx',
    'x-transactionId': transactionId,
  }),
  body: ({ bodyRQ }) => bodyRQ,
  expects: anAnswer({ upgrades: someOf(aRecord({ currencyPerSegment: someOf(price) })) }),
  event: {
    recorder: 'tripHub',
    when: hasAnswered,
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    transactionId: ({ transactionId }) => transactionId,
    customAttributes: () => ({ flow: ReravoZozFlows.UPGRADE }),
  },
});

/** The price of each flight of an offer. */
export const pricesOf = (offer?: UpgradeOffer): UpgradePrice[] =>
  (offer?.upgrades ?? []).flatMap(({ currencyPerSegment }) => currencyPerSegment);
