import { LIFETIMES } from '../cache/lifetimes';
import type { Owner } from '../cache/owners';
import { queryClient } from '../cache/queryClient';

/**
 * The groups of queries that are forgotten together, by the names that they have everywhere. Most have no query: their
 * answers are asked for by writes, or kept under keys of their own.
 */
export type Shell =
  | 'aircraftTypes'
  | 'airportsInfo'
  | 'amenities'
  | 'ancillaries'
  | 'ancillariesUpdate'
  | 'androidWalletApi'
  | 'appleWalletApi'
  | 'benefits'
  | 'benefitsCore'
  | 'cmsCalls'
  | 'cobrandCard'
  | 'digitalCard'
  | 'flightCentral'
  | 'flightStatus'
  | 'flightTracker'
  | 'getBalance'
  | 'getSeatmap'
  | 'myTrips'
  | 'paymentMethods'
  | 'payments'
  | 'profile'
  | 'profileData'
  | 'profileEnrollment'
  | 'profileOtpCode'
  | 'profileRemoveToken'
  | 'profileRewardsActivity'
  | 'profileSessionID'
  | 'profileSessionToken'
  | 'profileTracker'
  | 'recoverAccount'
  | 'recoverPassword'
  | 'rollBackBags'
  | 'searchPnrLogin'
  | 'seatSelection';

/**
 * The options that put a query into a shell: `useQuery({ queryKey, queryFn, ...inShell('getBalance') })`. While its
 * answer lives, another screen takes it without asking again. The third argument says whose data it is.
 */
export const inShell = (shell: Shell, gcTime: number = LIFETIMES.aMinute, of?: Owner) => ({
  meta: { shell, of },
  staleTime: LIFETIMES.untilTheAppCloses,
  gcTime,
});

/** Forgets every answer and failure of a shell's queries at once; those that a screen is showing ask again. */
export function resetApiState(shell: Shell): void {
  queryClient.resetQueries({ predicate: ({ meta }) => meta?.shell === shell });
}
