import { setFirebaseUserId } from './analytics/send';
import { logUserProperties } from './analytics/userProperties';
import { anonymizeFullStory } from './replayIdentity';
import { forgetCustomParameters } from './surveys/feedback';
import { QualtricsCustomProperties, setParamsString } from './surveys/properties';
import { setTravelerProperties } from './surveys/travelerProperties';

/** Part of every logout: the next person on this device must not be taken for the member who left. */
export function forgetMember(): void {
  logUserProperties('signOut');
  setFirebaseUserId('');
  anonymizeFullStory();
  setTravelerProperties(false);
  setParamsString([{ key: QualtricsCustomProperties.RESERVATION_CODE, value: '' }]);
  forgetCustomParameters();
}
