/*
 * Asks two questions about a trip's documents: what each passenger still has to provide, and which
 * forms apply. Each transform flattens a `FlightDetail` into the body of its service, and both
 * services post with the shared check-in settings plus the document headers. The first sends
 * everybody and marks one leg as selected; the second marks none and leaves out passengers whose
 * country details are incomplete. Only the first stamps its answer and shapes its failures here;
 * the second sets its event to null.
 */
import { countryTransformIsoCode2 } from '@/core/places/countries';
import { service } from '@/core/requests/service';
import { aList, anAnswer, aRecord, aText, maybe, someOf } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { genderLetter } from '../models/genderLetter';
import type { MissingFormsRecord } from '../models/MissingFormsDocuments';
import type { PassengerDocumentsRecord } from '../models/PassengerDocuments';
import type { CheckinInput } from './checkinRequest';
import { checkinFailure, checkinPost, documentHeaders, flightInRequest, stamped } from './checkinRequest';

/**
 * The one ancillary code that validation is told about; a passenger's other ancillaries are
 * filtered out of the body.
 */
const INCLUDED_CARRY_ON = '0CZ';

/**
 * The least that either answer must say of a passenger; the name number is what ties an entry to
 * somebody in the request.
 */
const aPassenger = aRecord({ passengerNameNumber: aText });

/**
 * Sends all legs, not just the current one: with legs A and B and `currentLegCode` B,
 * `selectedLeg` is false for A and true for B. Every passenger goes out as selected for check-in,
 * and an empty birth date, gender or infant becomes null.
 */
export const missingDocumentsTransform = ({
  currentFlight,
  currentLegCode,
}: {
  currentFlight: FlightDetail;
  /**
   * Also decides the fare family put on each passenger, which is an empty string if the trip has
   * no such leg.
   */
  currentLegCode: string;
}) => ({
  bookedLegCollection: currentFlight.bookedLegCollection.map(
    ({ legCode, legEntity, legRegion, segments }) => ({
      legCode,
      legEntity,
      legRegion,
      segments: segments.map((segment) => ({
        ...flightInRequest(segment),
        bookingClass: segment.bookingClass,
        fareFamily: segment.fareFamily,
        segmentRegion: segment.segmentRegion,
      })),
      selectedLeg: legCode === currentLegCode,
    }),
  ),
  isStandBy: currentFlight.isStandBy,
  lastName: currentFlight.lastName,
  passengers: currentFlight.getAllPassengers().map((passenger) => ({
    ancillaries: passenger.allAncillaries
      .filter(({ code }) => code === INCLUDED_CARRY_ON)
      .map(({ code, segmentCode, status }) => ({ code, segmentCode, status })),
    birthDate: passenger.dateOfBirth || null,
    email: passenger.passengerInfo.emails,
    eticket: passenger.ticketInfo.eticket,
    fareFamily: currentFlight.getLegByCode(currentLegCode)?.getFareFamily() ?? '',
    firstName: passenger.firstName,
    gender: genderLetter(passenger.passengerInfo.gender) || null,
    lastName: passenger.lastName,
    passengerInfant: passenger.passengerInfant || null,
    passengerNameNumber: passenger.nameNumber,
    phone: passenger.passengerInfo.phones,
    selectedForCheckin: true,
    type: passenger.passengerType,
  })),
  reservationCode: currentFlight.reservationCode,
  tripType: currentFlight.tripType,
});

type ValidateDocumentsBody = ReturnType<typeof missingDocumentsTransform>;

/** What each passenger still owes for the selected leg, and whether they may board. */
export const fetchValidatedDocuments = service<
  CheckinInput<ValidateDocumentsBody>,
  object,
  PassengerDocumentsRecord
>({
  ...checkinPost,
  name: 'validateDocuments',
  path: 'rb/documents/validateDocuments',
  headers: documentHeaders,
  // Without anybody it would read as nothing missing.
  expects: aRecord({ passengers: aList(maybe(aPassenger)) }),
  // `statusCode` comes after the spread, so the status of the reply wins over a field of that name
  // in the answer. Failures carry the same field, so callers can read it either way.
  answer: (answer, { status }) => ({ ...stamped(answer), statusCode: status }),
  failure: checkinFailure,
});

/**
 * Passengers lacking a country of residence or a passport nationality are dropped, so the list can
 * be shorter than the trip's, or empty. A country that the look-up can't resolve is sent as an
 * empty string.
 */
export const missingFormsTransform = ({
  currentFlight,
  lang = 'ES',
}: {
  /**
   * Sent as given but lower-cased for the country look-up: "ES" goes out as "ES" and searches with
   * "es".
   */
  currentFlight: FlightDetail;
  lang?: string;
}) => ({
  bookedLegCollection: currentFlight.bookedLegCollection.map(
    ({ legCode, legEntity, legRegion, segments }) => ({
      legCode,
      legEntity,
      legRegion,
      segments: segments.map((segment) => ({
        ...flightInRequest(segment),
        arrivalAirport: segment.arrivalAirport,
        bookingClass: segment.bookingClass,
      })),
    }),
  ),
  isEmployee: currentFlight.isEmployee,
  isStandBy: currentFlight.isStandBy,
  language: lang,
  passengers: currentFlight
    .getAllPassengers()
    .filter(({ passengerInfo }) => passengerInfo.countryResidence && passengerInfo.passport?.nationality)
    .map(({ passengerInfo, ...passenger }) => ({
      countryOfResidence: countryTransformIsoCode2(passengerInfo.countryResidence, lang.toLowerCase()) ?? '',
      nationality: countryTransformIsoCode2(passengerInfo.passport?.nationality, lang.toLowerCase()) ?? '',
      firstName: passenger.firstName,
      gender: genderLetter(passengerInfo.gender) || null,
      lastName: passenger.lastName,
      passengerInfant: passenger.passengerInfant || null,
      passengerNameNumber: passenger.nameNumber,
      ssrs: passenger.ssrs.map(({ code }) => code),
      type: passenger.passengerType,
    })),
  reservationCode: currentFlight.reservationCode,
  tripType: currentFlight.tripType,
});

/**
 * Follows the transform, so the body that callers pass and the one built here can't drift apart.
 */
export type MissingFormsBody = ReturnType<typeof missingFormsTransform>;

/** The forms that the trip's destinations ask for. */
export const fetchMissingDocuments = service<CheckinInput<MissingFormsBody>, MissingFormsRecord>({
  ...checkinPost,
  name: 'getMissingForms',
  path: 'rb/missingForms/v1/getMissingForms',
  headers: documentHeaders,
  expects: anAnswer({ passengers: someOf(aPassenger) }),
  event: null,
});
