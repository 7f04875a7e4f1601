import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { BASEURL } from '@/core/config/urls';
import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { inShell, resetApiState } from '@/core/requests/shells';
import { aNumber, aRecord } from '@/core/validation/expected';
import type { AsMember } from '../profile/asMember';
import { readAccountNumber, readAsMember, useAccountNumber } from '../profile/asMember';
import { transformAccountNumber } from '../session/accountNumber';

interface BalanceAnswer {
  pointsBalance: number;
}

const getBalance = service<AsMember, BalanceAnswer>({
  name: 'getBalance',
  family: BASEURL.LOYALTY,
  method: 'GET',
  path: 'ub/balance',
  query: ({ accountNumber }) => ({ accountNumber }),
  headers: ({ token }) => ({ 'User-Agent': getUserAgent(), flow: 'profile', pos: 'app', token }),
  expects: aRecord({ pointsBalance: aNumber }),
  event: null,
});

/** By member, so that nobody sees the points of whoever was logged in before. */
const balanceQuery = (accountNumber: string) => ({
  queryKey: ['getBalance', accountNumber],
  queryFn: () => readAsMember(accountNumber, getBalance),
  ...inShell('getBalance', LIFETIMES.aMinute, 'member'),
});

/** What a request for the balance names: the account of a session. */
// Kept, though nothing uses it yet.
export const balanceTransform = {
  toApiModel: (session?: { accountNumber?: string } | null) => ({
    accountNumber: session?.accountNumber ?? '',
  }),
};

/** Always asks anew, by default for the member who is logged in; rejects when there is no answer. */
export const retrieveBalance = (member?: { accountNumber: string }): Promise<BalanceAnswer> =>
  queryClient.fetchQuery({
    ...balanceQuery(member ? transformAccountNumber(member.accountNumber) : readAccountNumber()),
    staleTime: 0,
  });

export const resetGetBalanceApiState = (): void => resetApiState('getBalance');

/** Points were spent: whatever shows them asks again. */
export function forgetSpentPoints(): void {
  resetGetBalanceApiState();
  queryClient.invalidateQueries({ queryKey: ['tracker'] });
}

/** The points of the member as `retrieveBalance` last heard them; it asks nobody by itself. */
export function useBalance() {
  const { data, error, isError, isFetching, isLoading, isSuccess } = useQuery({
    ...balanceQuery(useAccountNumber()),
    enabled: false,
  });
  return {
    retrieveBalance,
    pointsBalance: data?.pointsBalance ?? 0,
    error,
    isError,
    isFetching,
    isLoading,
    isSuccess,
    resetGetBalanceApiState,
  };
}
