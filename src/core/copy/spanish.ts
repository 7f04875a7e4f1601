// In the browser this is a download of its own, which waits for no other: it imports texts and nothing else.
import type { CopyId } from './dictionary';
import { boardingPassEs } from './texts/boardingPass.es';
import { checkinEs } from './texts/checkin.es';
import { checkinButtonsEs } from './texts/checkinButtons.es';
import { checkinDocumentsEs } from './texts/checkinDocuments.es';
import { designEs } from './texts/design.es';
import { fareOptionsEs } from './texts/fareOptions.es';
import { flightDetailsEs } from './texts/flightDetails.es';
import { flightStatusEs } from './texts/flightStatus.es';
import { formsEs } from './texts/forms.es';
import { framesEs } from './texts/frames.es';
import { generalEs } from './texts/general.es';
import { hubEs } from './texts/hub.es';
import { legCardEs } from './texts/legCard.es';
import { loginEs } from './texts/login.es';
import { memberEs } from './texts/member.es';
import { moreEs } from './texts/more.es';
import { noticesEs } from './texts/notices.es';
import { notificationsEs } from './texts/notifications.es';
import { passengerDetailEs } from './texts/passengerDetail.es';
import { pickersEs } from './texts/pickers.es';
import { profileEs } from './texts/profile.es';
import { profileDocumentsEs } from './texts/profileDocuments.es';
import { recoveryEs } from './texts/recovery.es';
import { signUpEs } from './texts/signUp.es';
import { standbyListsEs } from './texts/standbyLists.es';
import { trackerEs } from './texts/tracker.es';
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
  ...loginEs,
  ...signUpEs,
  ...recoveryEs,
  ...pickersEs,
  ...memberEs,
  ...hubEs,
  ...profileEs,
  ...profileDocumentsEs,
  ...checkinEs,
  ...checkinButtonsEs,
  ...boardingPassEs,
  ...checkinDocumentsEs,
  ...standbyListsEs,
  ...trackerEs,
  ...notificationsEs,
};
