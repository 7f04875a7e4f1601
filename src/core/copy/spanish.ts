// In the browser this is a download of its own, which waits for no other: it imports texts and nothing else.
import type { CopyId } from './dictionary';
import { designEs } from './texts/design.es';
import { fareOptionsEs } from './texts/fareOptions.es';
import { flightDetailsEs } from './texts/flightDetails.es';
import { flightStatusEs } from './texts/flightStatus.es';
import { formsEs } from './texts/forms.es';
import { framesEs } from './texts/frames.es';
import { generalEs } from './texts/general.es';
import { legCardEs } from './texts/legCard.es';
import { moreEs } from './texts/more.es';
import { noticesEs } from './texts/notices.es';
import { passengerDetailEs } from './texts/passengerDetail.es';
import { tripDetailEs } from './texts/tripDetail.es';
import { tripsEs } from './texts/trips.es';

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
