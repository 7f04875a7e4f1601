import type { CopyId } from '@/core/copy/dictionary';
import { formatDate } from '@/core/dates/bookingLabels';
import { getCountryList } from '@/core/places/countries';
import { hideCharactersPassport } from '@/core/text/text';
import { isOnFile } from '@/reservation/model/isOnFile';
import type { DocumentRecord, PassengerInfoRecord } from '@/reservation/model/record';
import type { Passenger } from '@/reservation/model/reservationPassenger';

export interface TravelDetail {
  label: CopyId;
  value: string;
}

/** Reservations name countries by either of their codes. */
function countryName(code: unknown, languageCode: string): string {
  const country = getCountryList(languageCode).find(
    ({ isoCode, value }) => code === isoCode || code === value,
  );
  return country?.label ?? '';
}

function documentText(document: DocumentRecord | null): string {
  const number = document?.number;
  return isOnFile(document) ? hideCharactersPassport(typeof number === 'string' ? number : '') : '';
}

/** Where the airline reaches a passenger; empty texts for what it doesn't know. */
export function contactOf({ emails, phones }: PassengerInfoRecord): { email: string; phone: string } {
  const { countryCode = '', number = '' } = phones.at(-1) ?? {};
  return {
    email: emails[0]?.toLowerCase() ?? '',
    phone: number && countryCode ? `+${countryCode} ${number}` : number,
  };
}

/** What the reservation knows of a passenger; only what there is. */
export function travelDetailsOf(
  passenger: Passenger,
  languageCode: string,
  isPassportScanned: boolean,
): TravelDetail[] {
  const { passengerDetails, passengerInfo, ticketInfo } = passenger;
  const { dateOfBirth, ffNumber, passport, permanentResidentCard, visa } = passengerInfo;
  const { email, phone } = contactOf(passengerInfo);
  const details: TravelDetail[] = [
    { label: 'TH_PASSENGER_TICKET', value: ticketInfo.eticket },
    { label: 'TH_PASSENGER_BIRTH_DATE', value: formatDate(dateOfBirth) },
    { label: 'TH_PASSENGER_NATIONALITY', value: countryName(passengerDetails.nationality, languageCode) },
    { label: 'TH_PASSENGER_EMAIL', value: email },
    { label: 'TH_PASSENGER_PHONE', value: phone },
    { label: 'TH_PASSENGER_MEMBER_NUMBER', value: ffNumber },
    {
      label: isPassportScanned ? 'TH_PASSENGER_PASSPORT_SCANNED' : 'TH_PASSENGER_PASSPORT',
      value: documentText(passport),
    },
    { label: 'TH_PASSENGER_VISA', value: documentText(visa) },
    { label: 'TH_PASSENGER_RESIDENCE_CARD', value: documentText(permanentResidentCard) },
  ];
  return details.filter(({ value }) => value !== '');
}
