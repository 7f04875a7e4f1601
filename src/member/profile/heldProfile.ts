import { queryOptions } from '@tanstack/react-query';
import { Mutex } from 'async-mutex';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { isRefusal, ServiceFailure } from '@/core/requests/failure';
import { getStore } from '@/core/store/access';
import { transformAccountNumber } from '../session/accountNumber';
import { setProfileData } from '../store/profileSlice';
import { isLoggedInAs } from './asMember';
import { fetchProfile } from './fetchProfile';
import type { ProfileAnswer } from './model/records';

// The profile has two homes, the query cache and the store. Only this file writes to them, and always to both.

const keyOf = (accountNumber: string) => ['profileData', transformAccountNumber(accountNumber)];

// Not only for the query: a save writes the entry too.
queryClient.setQueryDefaults(['profileData'], { meta: { of: 'member' } });

const isMissing = ({ state }: { state: { data?: unknown } }): boolean => state.data === undefined;

export const profileQuery = (accountNumber: string) =>
  queryOptions({
    queryKey: keyOf(accountNumber),
    queryFn: async ({ signal }) => {
      const answer = await fetchProfile(accountNumber);
      // A read that was aborted has been overtaken by a save.
      if (!signal.aborted) getStore().dispatch(setProfileData(answer.data));
      return answer;
    },
    enabled: accountNumber !== '',
    staleTime: LIFETIMES.fiveMinutes,
    // A screen that shows a failure mounts readers of its own, which would try again without end.
    retryOnMount: false,
    refetchOnReconnect: isMissing,
    refetchOnWindowFocus: isMissing,
  });

export const readProfile = (accountNumber: string) =>
  queryClient.getQueryData<ProfileAnswer>(keyOf(accountNumber));

function hold(accountNumber: string, answer: ProfileAnswer): void {
  if (!isLoggedInAs(accountNumber)) return;
  queryClient.cancelQueries({ queryKey: keyOf(accountNumber) });
  queryClient.setQueryData(keyOf(accountNumber), answer);
  getStore().dispatch(setProfileData(answer.data));
}

/** Has the next screen or save read the profile again. */
export const doubtProfile = (accountNumber: string): void =>
  void queryClient.invalidateQueries({ queryKey: keyOf(accountNumber), refetchType: 'none' });

/** One at a time, or a slow reload would undo on the screen what was changed after it. */
const reloads = new Mutex();

/**
 * Reads the profile again after a write; never rejects, and a failure does not put the open form into its error view.
 * Then what the caller `expects` it to be by now is held.
 */
export const refreshProfile = (
  accountNumber: string,
  expects?: (held?: ProfileAnswer) => ProfileAnswer | undefined,
): Promise<ProfileAnswer | undefined> =>
  reloads.runExclusive(async () => {
    const answer = await fetchProfile(accountNumber).catch(() => undefined);
    const held = answer ?? expects?.(readProfile(accountNumber));
    if (held) hold(accountNumber, held);
    else doubtProfile(accountNumber);
    return answer;
  });

/** The profile that a save may be built on: read again first where the held one is missing or in doubt. */
export const profileToBuildOn = (accountNumber: string): Promise<ProfileAnswer> =>
  reloads.runExclusive(async () => {
    const state = queryClient.getQueryState<ProfileAnswer>(keyOf(accountNumber));
    if (state?.data && !state.isInvalidated) return state.data;
    const answer = await fetchProfile(accountNumber);
    hold(accountNumber, answer);
    return answer;
  });

/** After a write that has failed: the profile as it is now, unless the service surely holds what it held. */
export async function lookAfter(error: unknown, accountNumber: string): Promise<ProfileAnswer | undefined> {
  // "Not found" says that the held profile is out of date.
  const isInDoubt = error instanceof ServiceFailure && (!isRefusal(error) || error.status === 404);
  return isInDoubt ? refreshProfile(accountNumber) : undefined;
}
