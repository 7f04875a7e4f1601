import { designEn } from './texts/design.en';
import { designEs } from './texts/design.es';
import { fareOptionsEn } from './texts/fareOptions.en';
import { fareOptionsEs } from './texts/fareOptions.es';
import { flightDetailsEn } from './texts/flightDetails.en';
import { flightDetailsEs } from './texts/flightDetails.es';
import { flightStatusEn } from './texts/flightStatus.en';
import { flightStatusEs } from './texts/flightStatus.es';
import { formsEn } from './texts/forms.en';
import { formsEs } from './texts/forms.es';
import { framesEn } from './texts/frames.en';
import { framesEs } from './texts/frames.es';
import { generalEn } from './texts/general.en';
import { generalEs } from './texts/general.es';
import { legCardEn } from './texts/legCard.en';
import { legCardEs } from './texts/legCard.es';
import { moreEn } from './texts/more.en';
import { moreEs } from './texts/more.es';
import { noticesEn } from './texts/notices.en';
import { noticesEs } from './texts/notices.es';
import { passengerDetailEn } from './texts/passengerDetail.en';
import { passengerDetailEs } from './texts/passengerDetail.es';
import { tripDetailEn } from './texts/tripDetail.en';
import { tripDetailEs } from './texts/tripDetail.es';
import { tripsEn } from './texts/trips.en';
import { tripsEs } from './texts/trips.es';

/** The built-in English texts by copy id; one file per area. */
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

/** The same ids in Spanish; a missing one does not compile. */
export const spanish: Record<CopyId, string> = {
  ...generalEs,
  ...designEs,
  ...formsEs,
  ...framesEs,
  ...moreEs,
  ...noticesEs,
  ...flightStatusEs,
  ...tripsEs,
  ...tripDetailEs,
  ...flightDetailsEs,
  ...legCardEs,
  ...passengerDetailEs,
  ...fareOptionsEs,
};
