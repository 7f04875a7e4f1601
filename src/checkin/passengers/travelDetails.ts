import type { CopyId } from '@/core/copy/dictionary';
import { formatDate } from '@/core/dates/bookingLabels';
import { getCountryList } from '@/core/places/countries';
import { phoneLabel } from '@/core/text/phoneLabel';
import type { PassengerInfoRecord } from '@/reservation/model/record';
import type { Passenger } from '@/reservation/model/reservationPassenger';

export interface TravelDetail {
  label: CopyId;
  value: string;
}

/** The name of a country, of which reservations have either code. */
export function countryName(code: unknown, languageCode: string): string {
  const country = getCountryList(languageCode).find(
    ({ isoCode, value }) => code === isoCode || code === value,
  );
  return country?.label ?? '';
}

/** Where the airline reaches a passenger; empty texts for what it doesn't know. */
export function contactOf({ emails, phones }: PassengerInfoRecord): { email: string; phone: string } {
  const { countryCode, number } = phones.at(-1) ?? {};
  return { email: emails[0]?.toLowerCase() ?? '', phone: phoneLabel(countryCode, number) };
}

/** What the reservation knows of a passenger; only what there is. */
export function travelDetailsOf(passenger: Passenger, languageCode: string): TravelDetail[] {
  const { passengerDetails, passengerInfo } = passenger;
  const { dateOfBirth, ffNumber } = passengerInfo;
  const { email, phone } = contactOf(passengerInfo);
  const details: TravelDetail[] = [
    { label: 'TH_PASSENGER_BIRTH_DATE', value: formatDate(dateOfBirth) },
    { label: 'TH_PASSENGER_NATIONALITY', value: countryName(passengerDetails.nationality, languageCode) },
    { label: 'TH_PASSENGER_EMAIL', value: email },
    { label: 'TH_PASSENGER_PHONE', value: phone },
    { label: 'TH_PASSENGER_MEMBER_NUMBER', value: ffNumber },
  ];
  return details.filter(({ value }) => value !== '');
}
