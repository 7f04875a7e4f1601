import { boardingPassEn } from './texts/boardingPass.en';
import { checkinButtonsEn } from './texts/checkinButtons.en';
import { designEn } from './texts/design.en';
import { disruptionEn } from './texts/disruption.en';
import { flightStatusEn } from './texts/flightStatus.en';
import { framesEn } from './texts/frames.en';
import { generalEn } from './texts/general.en';
import { homeOffersEn } from './texts/homeOffers.en';
import { homeScreenEn } from './texts/homeScreen.en';
import { legCardEn } from './texts/legCard.en';
import { noticesEn } from './texts/notices.en';
import { tripDetailEn } from './texts/tripDetail.en';

/**
 * What the first screen says, and what can be said at any time: errors, dialogs, a boarding pass. Code that is in the
 * first load takes its texts from these areas; spanishAtStart.ts has their twins.
 */
export const englishAtStart = {
  ...generalEn,
  ...designEn,
  ...framesEn,
  ...noticesEn,
  ...flightStatusEn,
  ...tripDetailEn,
  ...legCardEn,
  ...checkinButtonsEn,
  ...boardingPassEn,
  ...disruptionEn,
  ...homeScreenEn,
  ...homeOffersEn,
} as const;
