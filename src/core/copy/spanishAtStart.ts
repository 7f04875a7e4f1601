// In the browser a download of its own, like spanish.ts.
import type { englishAtStart } from './englishAtStart';
import { boardingPassEs } from './texts/boardingPass.es';
import { checkinButtonsEs } from './texts/checkinButtons.es';
import { designEs } from './texts/design.es';
import { disruptionEs } from './texts/disruption.es';
import { flightStatusEs } from './texts/flightStatus.es';
import { framesEs } from './texts/frames.es';
import { generalEs } from './texts/general.es';
import { homeOffersEs } from './texts/homeOffers.es';
import { homeScreenEs } from './texts/homeScreen.es';
import { legCardEs } from './texts/legCard.es';
import { noticesEs } from './texts/notices.es';
import { tripDetailEs } from './texts/tripDetail.es';

/** The same ids as in englishAtStart.ts; a missing one does not compile. */
export const spanishAtStart: Record<keyof typeof englishAtStart, string> = {
  ...generalEs,
  ...designEs,
  ...framesEs,
  ...noticesEs,
  ...flightStatusEs,
  ...tripDetailEs,
  ...legCardEs,
  ...checkinButtonsEs,
  ...boardingPassEs,
  ...disruptionEs,
  ...homeScreenEs,
  ...homeOffersEs,
};
