import { setFirebaseUserId } from '@/telemetry/analytics/send';
import { setPropertiesFullStory } from '@/telemetry/replayIdentity';
import { Services, setCustomParameters } from '@/telemetry/surveys/feedback';
import { ContactabilityStep } from '../consent/consentBody';
import { recordConsent } from '../consent/useContactability';
import { isLoggedInAs, readAsMember } from './asMember';
import type { ProfileAnswer } from './model/records';
import { getProfile } from './services';

/** Reads the profile and tells the vendors who this is. Each read records the member's consent anew. */
export async function fetchProfile(accountNumber: string): Promise<ProfileAnswer> {
  const answer = await readAsMember(accountNumber, getProfile, {
    refused: 'GetProfile',
    missing: 'GetProfileNotToken',
  });
  if (!isLoggedInAs(accountNumber)) throw new Error('The member has logged out');
  setPropertiesFullStory(answer.data);
  setFirebaseUserId(answer.data.accountNumber ?? '');
  setCustomParameters(answer.data, Services.PROFILE_DATA);
  recordConsent({ profileData: answer.data, step: ContactabilityStep.Loggin });
  return answer;
}

/** A read that nothing keeps; screens take `useProfileData`. */
// Kept, though nothing uses it yet.
export const useFetchProfile = (accountNumber?: string) => ({
  fetchProfile: async (): Promise<ProfileAnswer | undefined> =>
    accountNumber ? fetchProfile(accountNumber) : undefined,
});
