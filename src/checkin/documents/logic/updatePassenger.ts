import { transformAccountNumberQuitZero } from '@/member/session/accountNumber';
import type { PassengerInfoRecord, PassengerRecord, ReservationRecord } from '@/reservation/model/record';
import type { PassengerUpdate, PassengerUpdates } from './updateBody';

/** The words that a reservation has for the letters of an update. */
export const genderList = [
  { label: 'female', value: 'F' },
  { label: 'male', value: 'M' },
  { label: 'unknown', value: 'U' },
  { label: 'unspecified', value: 'X' },
];

/** What a reservation holds for a passenger who has declared not to be a US person. */
export const NOT_US_PERSON = 'N';

function detailsOf(old: PassengerInfoRecord, body: PassengerUpdate): PassengerInfoRecord {
  const phones = body.phone?.slice(0, 1).map(({ country, countryCode, number, type }) => ({
    countryCode: String(country ?? countryCode),
    number,
    type,
  }));
  return {
    ...old,
    dateOfBirth: body.birthDate ?? old.dateOfBirth,
    emails: body.email ?? old.emails,
    emergencyContact: body.emergencyContact ?? old.emergencyContact,
    ffNumber: body.ffNumber ? transformAccountNumberQuitZero(body.ffNumber) : old.ffNumber,
    ffProgram: body.ffProgram || old.ffProgram,
    gender: genderList.find(({ value }) => value === body.gender)?.label ?? old.gender,
    phones: phones ?? old.phones,
  };
}

function withDocuments(passenger: PassengerRecord, body: PassengerUpdate): PassengerRecord {
  const { passengerDetails, passengerInfo: old } = passenger;
  const { destinationAddress, passport, permanentResidentCard, redress, taok, timaticRQ, visa } = body;
  // A reservation has room for one of the two: the new one.
  const travelerNumber = [body.ktn, body.ctn].find(
    (each) => each && each.number !== old.travelerNumber?.number,
  );
  return {
    ...passenger,
    passengerDetails: {
      ...passengerDetails,
      nationality: passport?.nationality ?? body.nationality ?? passengerDetails.nationality,
    },
    passengerInfo: {
      ...detailsOf(old, body),
      countryResidence: body.countryOfResidence ?? body.residenceAddress?.country ?? old.countryResidence,
      ...(passport && { passport: { ...passport } }),
      ...(visa && { visa }),
      ...(permanentResidentCard && { permanentResidentCard: { ...permanentResidentCard } }),
      ...(destinationAddress && { destinationAddress }),
      ...(timaticRQ && { timaticRQ }),
      ...(travelerNumber && { travelerNumber }),
      ...(redress && { redressNumber: redress }),
      ...(taok && { taok: taok.isUSPerson ? taok.selectionOption : NOT_US_PERSON }),
    },
  };
}

const changing =
  (change: (passenger: PassengerRecord, body: PassengerUpdate) => PassengerRecord) =>
  (record: ReservationRecord, updates: PassengerUpdates): ReservationRecord => ({
    ...record,
    passengers: record.passengers.map((passenger) => {
      const body = updates[passenger.passengerNameNumber];
      return body ? change(passenger, body) : passenger;
    }),
  });

/** The reservation with the personal details of an update written into it. */
// Kept, though nothing uses it yet.
export const updatePassengerOptimistc = changing((passenger, body) => ({
  ...passenger,
  passengerInfo: detailsOf(passenger.passengerInfo, body),
}));

/** The reservation with the personal details and the documents of an update written into it. */
export const updatePassenger = changing(withDocuments);
