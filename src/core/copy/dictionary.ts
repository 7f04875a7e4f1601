import { designEn } from './texts/design.en';
import { fareOptionsEn } from './texts/fareOptions.en';
import { flightDetailsEn } from './texts/flightDetails.en';
import { flightStatusEn } from './texts/flightStatus.en';
import { formsEn } from './texts/forms.en';
import { framesEn } from './texts/frames.en';
import { generalEn } from './texts/general.en';
import { legCardEn } from './texts/legCard.en';
import { moreEn } from './texts/more.en';
import { noticesEn } from './texts/notices.en';
import { passengerDetailEn } from './texts/passengerDetail.en';
import { tripDetailEn } from './texts/tripDetail.en';
import { tripsEn } from './texts/trips.en';

/** The built-in English texts by copy id; one file per area, which has its twin in spanish.ts. */
export const english = {
  ...generalEn,
  ...designEn,
  ...formsEn,
  ...framesEn,
  ...moreEn,
  ...noticesEn,
  ...flightStatusEn,
  ...tripsEn,
  ...tripDetailEn,
  ...flightDetailsEn,
  ...legCardEn,
  ...passengerDetailEn,
  ...fareOptionsEn,
} as const;

/** Every visible text has one of these ids. */
export type CopyId = keyof typeof english;
