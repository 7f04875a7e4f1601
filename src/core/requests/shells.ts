import { queryClient } from '../cache/queryClient';

/** How long an answer stays after the last screen that used it has gone, in ms. */
const LIFETIMES = {
  whileInUse: 0,
  aMinute: 60_000,
  aQuarterHour: 900_000,
  untilTheAppCloses: Number.POSITIVE_INFINITY,
};

type Lifetime = keyof typeof LIFETIMES;

/** A shell is a group of queries that are forgotten together. Here is each with the lifetime of its answers. */
const SHELLS = {
  aircraftTypes: 'untilTheAppCloses',
  airportsInfo: 'aMinute',
  amenities: 'untilTheAppCloses',
  ancillaries: 'aMinute',
  ancillariesUpdate: 'aMinute',
  androidWalletApi: 'aMinute',
  appleWalletApi: 'aMinute',
  benefits: 'aMinute',
  benefitsCore: 'aMinute',
  cmsCalls: 'aMinute',
  cobrandCard: 'aMinute',
  digitalCard: 'aMinute',
  flightCentral: 'aMinute',
  flightStatus: 'aMinute',
  flightTracker: 'aMinute',
  getBalance: 'aMinute',
  getSeatmap: 'aMinute',
  myTrips: 'aMinute',
  paymentMethods: 'aMinute',
  payments: 'aMinute',
  profile: 'aMinute',
  profileData: 'aMinute',
  profileEnrollment: 'aMinute',
  profileOtpCode: 'aMinute',
  profileRemoveToken: 'aMinute',
  profileRewardsActivity: 'aMinute',
  profileSessionID: 'aMinute',
  profileSessionToken: 'aMinute',
  profileTracker: 'aMinute',
  recoverAccount: 'aMinute',
  recoverPassword: 'aMinute',
  rollBackBags: 'aMinute',
  searchPnrLogin: 'aMinute',
  seatSelection: 'aMinute',
} satisfies Record<string, Lifetime>;

type Shell = keyof typeof SHELLS;

/**
 * The options that put a query into a shell: `useQuery({ queryKey, queryFn, ...inShell('getBalance') })`. While its
 * answer lives, another screen takes it without asking again.
 */
export const inShell = (shell: Shell, lifetime: Lifetime = SHELLS[shell]) => ({
  meta: { shell },
  staleTime: Number.POSITIVE_INFINITY,
  gcTime: LIFETIMES[lifetime],
});

/** Forgets every answer and failure of a shell's queries at once; those that a screen is showing ask again. */
export function resetApiState(shell: Shell): void {
  queryClient.resetQueries({ predicate: ({ meta }) => meta?.shell === shell });
}
