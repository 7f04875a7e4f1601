/*
 * Turns a passenger of a reservation into labelled rows of text. Each source value is first made
 * into a string, with '' standing for nothing known, and one filter at the end drops the empty
 * rows. The order of the list is the order of the result.
 */
import type { CopyId } from '@/core/copy/dictionary';
import { formatDate } from '@/core/dates/bookingLabels';
import { getCountryList } from '@/core/places/countries';
import { hideCharactersPassport } from '@/core/text/text';
import type { DocumentRecord } from '../../model/record';
import type { Passenger } from '../../model/reservationPassenger';

export interface TravelDetail {
  label: CopyId;
  value: string;
}

/** Reservations name countries by either of their codes. */
function countryName(code: unknown, languageCode: string): string {
  // A code that matches neither field of any country gives '', so the nationality row disappears
  // instead of showing a raw code.
  const country = getCountryList(languageCode).find(
    ({ isoCode, value }) => code === isoCode || code === value,
  );
  return country?.label ?? '';
}

function documentText(document: DocumentRecord | null): string {
  const number = document?.number;
  // Document numbers leave here only through hideCharactersPassport. No document, or a number that
  // is not a string, gives ''.
  return typeof number === 'string' && number ? hideCharactersPassport(number) : '';
}

/** What the reservation knows of a passenger; only what there is. */
export function travelDetailsOf(passenger: Passenger, languageCode: string): TravelDetail[] {
  const { passengerDetails, passengerInfo, ticketInfo } = passenger;
  const { dateOfBirth, emails, ffNumber, passport, permanentResidentCard, phones, visa } = passengerInfo;
  // The last phone is taken, but the first e-mail address.
  const phone = phones.at(-1);
  // Calling code 52 and number 5587654321 give "+52 5587654321". Without a code the join leaves a
  // leading space, which trim removes.
  const details: TravelDetail[] = [
    { label: 'TH_PASSENGER_TICKET', value: ticketInfo.eticket },
    { label: 'TH_PASSENGER_BIRTH_DATE', value: formatDate(dateOfBirth) },
    { label: 'TH_PASSENGER_NATIONALITY', value: countryName(passengerDetails.nationality, languageCode) },
    { label: 'TH_PASSENGER_EMAIL', value: emails[0]?.toLowerCase() ?? '' },
    {
      label: 'TH_PASSENGER_PHONE',
      value: phone?.number
        ? [phone.countryCode && `+${phone.countryCode}`, phone.number].join(' ').trim()
        : '',
    },
    { label: 'TH_PASSENGER_MEMBER_NUMBER', value: ffNumber },
    { label: 'TH_PASSENGER_PASSPORT', value: documentText(passport) },
    { label: 'TH_PASSENGER_VISA', value: documentText(visa) },
    { label: 'TH_PASSENGER_RESIDENCE_CARD', value: documentText(permanentResidentCard) },
  ];
  // Only an exact '' is dropped, so a new row has to use '' when it has nothing to show.
  return details.filter(({ value }) => value !== '');
}
