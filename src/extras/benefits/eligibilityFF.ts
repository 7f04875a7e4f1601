/*
 * Asks a service who on a reservation shares benefits, who receives them and who still could, and
 * wraps the answer in a model that tells whether anybody is left to name. The transformer cuts the
 * trip down to the request body, the service sends it and checks the answer, and useEligibilityFF
 * caches that plain answer and builds the model from it. The request also carries a last name and
 * a reservation code beside the body, for the recorded event.
 */
import { isPreProduction, isProduction } from '@/core/config/environment';
import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { ReravoZozFlows } from '@/core/reservation/redemption';
import { aCode, aFlag, anAnswer, aRecord, aText, maybe, someOf } from '@/core/validation/expected';
import { recordModel } from '@/core/validation/recordModel';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { fragmentStringToNewRelic } from '@/telemetry/requests/attributes';
import { toSafeText } from '@/telemetry/requests/redact';
import { hasAnswered } from '../services/hasAnswered';

/** Where a passenger stands in the sharing of a member's benefits. */
export const FriendsAndFamilyType = {
  /** The member who shares. */
  TOP_TIER: 'TOP_TIER',
  ELIGIBLE: 'ELIGIBLE',
  SELECTED: 'SELECTED',
  NON_ELIGIBLE: 'NON_ELIGIBLE',
  /** Needs a member number on the reservation first. */
  ADD_FFN: 'ADD_FFN',
} as const;

/**
 * Of these fields, the answer's check names only passengerNameNumber and friendsAndFamilyType,
 * both as text. The type is any string here, so code that compares it must cope with a value
 * outside FriendsAndFamilyType.
 */
export interface EligibilityPassenger {
  passengerNameNumber: string;
  passengerInfo?: { ffNumber?: string; ffProgram?: string; ffTierLevel?: string };
  /** A `FriendsAndFamilyType` value. */
  friendsAndFamilyType: string;
  topTier?: boolean;
  minor?: boolean;
}

export interface EligibilityAnswer {
  reservationCode: string;
  friendsAndFamily: boolean;
  beneficiariesSelected: boolean;
  passengerNumbers?: string;
  passengers: EligibilityPassenger[];
}

/** So many passengers of a reservation can be given benefits. */
export const MOST_BENEFICIARIES = 2;
/**
 * Types that never take a place. Any other value counts as a candidate, ADD_FFN included, although
 * that passenger needs a member number first.
 */
const NO_CANDIDATES: readonly string[] = [FriendsAndFamilyType.TOP_TIER, FriendsAndFamilyType.NON_ELIGIBLE];

/**
 * Adds behaviour to the plain answer. The query cache keeps the plain record and useEligibilityFF
 * makes a new instance at each render, so two instances with the same data are not the same object
 * and suit no dependency list.
 */
export class EligibilityFF extends recordModel<EligibilityAnswer>({
  reservationCode: '',
  friendsAndFamily: false,
  beneficiariesSelected: false,
  passengerNumbers: '',
  passengers: [],
}) {
  /** Nobody is left to name: both places are taken, or everybody who could have one has. */
  // Kept, though nothing uses it yet.
  hasBeneficiariesSelected(): boolean {
    const candidates = this.passengers.filter((each) => !NO_CANDIDATES.includes(each.friendsAndFamilyType));
    const named = candidates.filter((each) => each.friendsAndFamilyType === FriendsAndFamilyType.SELECTED);
    // Done when the number named equals 2 or the number of candidates. With one SELECTED and one
    // ADD_FFN it is 1 against 2 and 2, so not done; with one SELECTED and one NON_ELIGIBLE it is 1
    // against 2 and 1, so done. No candidates at all also counts as done, but a false
    // beneficiariesSelected overrules every count.
    return this.beneficiariesSelected && [MOST_BENEFICIARIES, candidates.length].includes(named.length);
  }
}

/**
 * Copies field by field, so only what is listed here reaches the service, and a new field of the
 * trip stays out until it is added. The trip's legCollection is sent under the name
 * bookedLegCollection.
 */
export const eligibilityFFTransformer = {
  toApiModel: (trip: FlightDetail) => ({
    bookedLegCollection: trip.legCollection.map(
      ({ fareFamily, legCode, legEntity, legRegion, segments }) => ({
        fareFamily,
        legCode,
        legEntity,
        legRegion,
        segments: segments.map((segment) => ({
          arrivalAirport: segment.arrivalAirport,
          arrivalAirportRegion: segment.arrivalAirportRegion,
          arrivalCountry: segment.arrivalCountry,
          bookingClass: segment.bookingClass,
          departureAirport: segment.departureAirport,
          departureAirportRegion: segment.departureAirportRegion,
          departureCountry: segment.departureCountry,
          marketingCarrier: segment.marketingCarrier,
          operatingCarrier: segment.operatingCarrier,
          segmentCode: segment.segmentCode,
          segmentEntity: segment.segmentEntity,
          segmentRegion: segment.segmentRegion,
        })),
      }),
    ),
    isEmployee: trip.isEmployee,
    isStandBy: trip.isStandBy,
    passengerNumbers: trip.passengerNumbers,
    passengers: trip.passengers.map(({ passengerInfo, passengerNameNumber }) => {
      // Picks six fields, which keeps the rest of the passenger's record out of both the request
      // and the event made from the same body.
      const { dateOfBirth, ffName, ffNumber, ffProgram, ffTierLevel, type } = passengerInfo;
      return {
        passengerInfo: { dateOfBirth, ffName, ffNumber, ffProgram, ffTierLevel, type },
        passengerNameNumber,
      };
    }),
    remarks: trip.remarks,
    reservationCode: trip.reservationCode,
    transactionId: trip.transactionId,
  }),
};

/**
 * Follows the transformer's result, so changing the fields there changes what fetchEligibilityFF
 * accepts.
 */
export type EligibilityBody = ReturnType<typeof eligibilityFFTransformer.toApiModel>;

/** Who on a reservation shares their benefits, who receives them and who could. */
export const fetchEligibilityFF = service<
  { bodyRQ: EligibilityBody; lastName: string; reservationCode: string },
  EligibilityAnswer
>({
  name: 'getEligibilityFF',
  family: 'PROFILE',
  method: 'POST',
  // The service spells "elegibility" so.
  path: () => `${isProduction() || isPreProduction() ? '' : 'v2/'}uc/elegibility`,
  headers: () => ({
    'Content-Type': 'application/json',
    'User-Agent': getUserAgent(),
    flow: 'profile',
    pos: 'app',
    store: 'mx',
    token: process.env.EXPO_PUBLIC_SHARING_ELIGIBILITY_TOKEN,
  }),
  // Only bodyRQ is sent. The lastName and reservationCode beside it serve the event below.
  body: ({ bodyRQ }) => bodyRQ,
  expects: anAnswer({
    reservationCode: maybe(aText, ''),
    friendsAndFamily: maybe(aFlag, false),
    beneficiariesSelected: maybe(aFlag, false),
    passengerNumbers: maybe(aCode),
    passengers: someOf(aRecord({ passengerNameNumber: aText, friendsAndFamilyType: aText })),
  }),
  event: {
    recorder: 'tripHub',
    recordedAs: 'GET',
    when: hasAnswered,
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    transactionId: ({ bodyRQ }) => bodyRQ.transactionId,
    // A call without a body is recorded with dashes. An answer of false is kept as the text
    // "false", because only null and undefined fall back to the dash.
    customAttributes: ({ bodyRQ }, { body }) => {
      const { beneficiariesSelected, friendsAndFamily } = (body ?? {}) as Partial<EligibilityAnswer>;
      return {
        beneficiariesSelected: String(beneficiariesSelected ?? '-'),
        friendsAndFamily: String(friendsAndFamily ?? '-'),
        flow: ReravoZozFlows.FRIENDS_AND_FAMILY,
        ...fragmentStringToNewRelic('bodyRQ', toSafeText(bodyRQ)),
      };
    },
  },
});
