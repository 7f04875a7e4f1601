/*
 * Fetches the loyalty tracker of one account and passes its tier on before handing back the
 * record. `readTracker` awaits the service, has `tellOthers` inform the store, analytics, session
 * replay and the survey properties, and only then transforms the answer for its caller. What goes
 * wrong on that path is thrown again, so `useProfileTrackerViewModel` sees the query fail.
 */
import { BASEURL, MiddleURL, Services } from '@/core/config/urls';
import { ServiceFailure } from '@/core/requests/failure';
import { service } from '@/core/requests/service';
import { getStore } from '@/core/store/access';
import { logUserProperties } from '@/telemetry/analytics/userProperties';
import { getFullStorySessionURL } from '@/telemetry/replay';
import { setTierPropertiesFullStory } from '@/telemetry/replayIdentity';
import { startTelemetry } from '@/telemetry/start';
import { FormsFlow, showFormMedallia } from '@/telemetry/surveys/feedback';
import { QualtricsCustomProperties as Property, setParamsString } from '@/telemetry/surveys/properties';
import type { AsMember } from '../profile/asMember';
import { isLoggedInAs, profileHeaders, readAsMember } from '../profile/asMember';
import { setTier } from '../store/profileSlice';
import type { TrackerAnswer, TrackerRecord } from './ProfileTracker';
import { aTracker, profileTrackerTransform } from './ProfileTracker';

const getTracker = service<AsMember, TrackerAnswer>({
  name: 'Tracker',
  family: BASEURL.LOYALTY,
  method: 'GET',
  path: `${MiddleURL.UC}${Services.TRACKER}`,
  query: ({ accountNumber }) => ({ accountNumber }),
  headers: ({ token }) => profileHeaders(token),
  expects: aTracker,
  event: {
    recorder: 'profile',
    // A request that ended without a status is left out of the event record.
    when: ({ status }) => status !== undefined,
    bodyRQ: ({ accountNumber }) => ({ accountNumber }),
  },
});

function tellOthers(accountNumber: string, answer: TrackerAnswer): void {
  // The account can change while the request runs; a late answer must not set the tier of whoever
  // is logged in by then.
  if (!isLoggedInAs(accountNumber)) return;
  // An answer without a tier dispatches nothing here, so the store keeps the last one told, which
  // the view model falls back on.
  if (answer.tier) getStore().dispatch(setTier(answer.tier));
  logUserProperties('tracker', answer);
  setTierPropertiesFullStory(answer.english_tier ?? '');
  setParamsString([{ key: Property.PFF_TIER_LEVEL, value: answer.tier }]);
  // Nothing awaits this, so the record does not wait for the session's address.
  startTelemetry('tracker', async () =>
    setParamsString([{ key: Property.FULLSTORY_URL, value: (await getFullStorySessionURL()) || '-' }]),
  );
}

/** Reads the member's tier, balance and progress. An answer that is of no use opens the feedback form. */
export async function readTracker(accountNumber: string): Promise<TrackerRecord> {
  try {
    const answer = await readAsMember(accountNumber, getTracker);
    tellOthers(accountNumber, answer);
    return profileTrackerTransform(answer);
  } catch (error) {
    // Only a `ServiceFailure` of another kind than `unreachable` counts as an answer; any other
    // error skips the form.
    const hasAnswer = error instanceof ServiceFailure && error.kind !== 'unreachable';
    if (hasAnswer && isLoggedInAs(accountNumber)) showFormMedallia(FormsFlow.CRASH);
    throw error;
  }
}

/** `readTracker` for whoever may not have an account yet: then it reads nothing. */
const fetchTracker = async ({ accountNumber }: { accountNumber?: string }) =>
  accountNumber ? readTracker(accountNumber) : undefined;

/** A read that nothing keeps; screens take `useProfileTrackerViewModel`. */
// Kept, though nothing uses it yet.
export const useFetchTracker = () => ({ fetchTracker });
