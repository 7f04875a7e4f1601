/*
 * Stores the documents and personal data that passengers send in before check-in. The call as a
 * whole is checked first; after that each passenger is judged alone, so one expired passport does
 * not hold up the others. Accepted updates go into the reservation at once, and the answer lists
 * the updated and failed fields of each passenger.
 */
import type { UpdateAnswer } from '@/checkin/documents/logic/UpdateAnswer';
import type { PassengerUpdate } from '@/checkin/documents/logic/updateBody';
import type { UpdateDocumentsBody } from '@/checkin/documents/logic/updateDocuments';
import { updatePassenger } from '@/checkin/documents/logic/updatePassenger';
import { changeReservation } from '../reservations/reservations';
import { answer, fieldsOf, refuse } from '../service';
import { aboutTrip, noSuchLeg, selectedLegOf } from './calls';
import { changePassengers } from './state';

type Part = keyof PassengerUpdate;

/** How the answer names each part of an update. */
const CODES: Record<Part, string> = {
  birthDate: 'BIRTH_DATE',
  countryOfResidence: 'COUNTRY_OF_RESIDENCE',
  ctn: 'CANADIAN_TRAVELLER_NUMBER',
  destinationAddress: 'DESTINATION_ADDRESS',
  email: 'EMAIL',
  emergencyContact: 'EMERGENCY_CONTACT',
  ffNumber: 'FREQUENT_FLYER_NUMBER',
  ffProgram: 'FREQUENT_FLYER_NUMBER',
  gender: 'GENDER',
  ktn: 'KNOWN_TRAVELLER_NUMBER',
  nationality: 'NATIONALITY_DOM',
  passport: 'PASSPORT',
  permanentResidentCard: 'PERMANENT_RESIDENT_CARD',
  phone: 'PHONE',
  redress: 'REDRESS_NUMBER',
  residenceAddress: 'COUNTRY_OF_RESIDENCE',
  taok: 'TAOK',
  timaticRQ: 'RETURN_DATE',
  visa: 'VISA',
};

/**
 * Only these three parts can fail an update; the other parts are taken without a check here.
 */
const DOCUMENTS = ['passport', 'visa', 'permanentResidentCard'] as const;

/**
 * Some parts share a code, such as `ffNumber` and `ffProgram`, so the set keeps a code from being
 * named twice.
 */
const codesOf = (parts: readonly Part[]): string[] => [...new Set(parts.map((part) => CODES[part]))];

/** Takes a passenger's update whole, or nothing of it: a document needs its number and must not have expired. */
export const updateDocuments = aboutTrip(
  'updateDocuments',
  'rb/documents/updateDocuments',
  (record, call) => {
    const leg = selectedLegOf(record, call);
    if (!leg) return noSuchLeg();
    const { reservationCode } = record;
    const asked = fieldsOf<UpdateDocumentsBody>(call).passengers ?? [];
    const passengerOf = (nameNumber: string) =>
      record.passengers.find((each) => each.passengerNameNumber === nameNumber);
    // One unknown name number, or an empty list, refuses the whole call before anything has been
    // written.
    if (asked.length === 0 || !asked.every((each) => passengerOf(each.passengerNameNumber)))
      return refuse(400, 'ERR.RB.DOCUMENTS.BAD_REQUEST');

    // The day in UTC as YYYY-MM-DD, a form in which comparing text also compares dates. A document
    // that expires today still passes, since the test is `>=`; one without an expiration date
    // fails it.
    const today = new Date(call.world.now()).toISOString().slice(0, 10);
    const passengers = asked.map(({ passengerNameNumber, ...body }) => {
      // Looks only at documents that are in the body, so leaving one out is no failure.
      const refused = DOCUMENTS.filter(
        (part) => body[part] && !(body[part].number && body[part].expirationDate >= today),
      );
      const isTaken = refused.length === 0;
      if (isTaken) {
        // The gender is written in a second step, after `updatePassenger`, so that the value from
        // the body is the one that remains.
        changeReservation(reservationCode, call.world, (held) =>
          updatePassenger(held, { [passengerNameNumber]: body }),
        );
        // The services hold a gender by its letter.
        changePassengers(reservationCode, call.world, ({ passengerInfo, ...each }) =>
          body.gender && each.passengerNameNumber === passengerNameNumber
            ? { passengerInfo: { ...passengerInfo, gender: body.gender } }
            : undefined,
        );
      }
      // A refused passenger has empty `fieldsUpdate`, even for parts that were fine, because
      // nothing of theirs was stored. Keys without a code are left out of the list.
      return {
        passengerNameNumber,
        lastName: passengerOf(passengerNameNumber)?.passengerDetails.lastName,
        fieldsUpdate: isTaken ? codesOf((Object.keys(body) as Part[]).filter((part) => part in CODES)) : [],
        fieldsFailed: codesOf(refused),
      };
    });
    const segments = leg.segments.map(({ segmentCode }) => ({ segmentCode }));
    return answer({
      reservationCode,
      bookedLegCollection: [{ legCode: leg.legCode, segments }],
      passengers,
    } satisfies UpdateAnswer);
  },
);
