/*
 * Ties the session recordings to a member and cuts that tie again. Each exported call runs through
 * `attempt`, which logs a failure and still resolves, so `forgetMember` can start the anonymizing
 * without awaiting it and the rest of the logout goes on.
 */
import type { EventParameters } from '@/platform/vendors';
import { vendors } from '@/platform/vendors';

const attempt = async (failure: string, work: () => unknown): Promise<void> => {
  try {
    // Awaited inside the try, so that a rejected promise is caught just like a direct throw.
    await work();
  } catch (error) {
    console.log(failure, error);
  }
};

const setVariables = (variables: EventParameters): Promise<void> =>
  attempt('Error al identificar en FullStory:', () => vendors.replay.setUserVariables(variables));

/** Tells the recordings whose sessions these are: an account number or an e-mail address. */
export const setIdentifyFullStory = (account: string): Promise<void> =>
  attempt('Error al identificar en FullStory:', () => vendors.replay.identify(account));

/**
 * Without a member the name becomes a single space and the e-mail an empty text.
 */
export const setPropertiesFullStory = (profile: {
  member?: { name?: string; lastName?: string; email?: string } | null;
}): Promise<void> =>
  setVariables({
    MemberOf: 'ZQRewards',
    displayName: `${profile.member?.name ?? ''} ${profile.member?.lastName ?? ''}`,
    email: profile.member?.email ?? '',
  });

export const setTierPropertiesFullStory = (tierLevel: string): Promise<void> => setVariables({ tierLevel });

export const setCobrandPropertiesFullStory = (cobrandCard: string): Promise<void> =>
  setVariables({ cobrandCard });

export const anonymizeFullStory = (): Promise<void> =>
  attempt('Error al anonimizar en FullStory:', () => vendors.replay.anonymize());
