import { queryOptions, useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { untilItArrives } from '@/core/cms/untilItArrives';
import { getStore } from '@/core/store/access';
import { isLoggedInAs, readAsMember, useAccountNumber } from '@/member/profile/asMember';
import { logUserProperties } from '@/telemetry/analytics/userProperties';
import type { PaymentMethodsAnswer } from '../model/savedCards';
import { PaymentMethods, PaymentMethodsNewUiModel } from '../model/savedCards';
import { setPaymentMethods } from '../store/paymentMethodsSlice';
import { getPaymentMethods } from './services';

export async function fetchPaymentMethods(accountNumber: string): Promise<PaymentMethodsAnswer> {
  const answer = await readAsMember(accountNumber, getPaymentMethods, { message: 'Invalid Token' });
  if (isLoggedInAs(accountNumber)) {
    logUserProperties('paymentMethod', answer);
    const creditCard = (answer.creditCard ?? []).map(({ ccNumber: _token, ...card }) => card);
    // The code of a UATP card is its number.
    const giftCard = (answer.giftCard ?? []).map(({ cardCode: _number, ...card }) => card);
    getStore().dispatch(setPaymentMethods({ accountNumber, creditCard, giftCard }));
  }
  return answer;
}

/** The one list of a member's cards. It is read once, and again around every change. */
export const paymentMethodsQuery = (accountNumber: string) =>
  queryOptions({
    queryKey: ['paymentMethods', accountNumber],
    meta: { of: 'member' },
    queryFn: () => fetchPaymentMethods(accountNumber),
    enabled: accountNumber !== '',
    staleTime: LIFETIMES.aDay,
    gcTime: LIFETIMES.aDay,
    refetchOnMount: false,
    refetchOnReconnect: untilItArrives.refetchOnReconnect,
  });

/** The member's saved cards; the model is null until they have come, and for a guest. */
export function usePaymentMethodsNewViewModel() {
  const accountNumber = useAccountNumber();
  const { data, error, isError, isFetching, isPending, isSuccess, refetch } = useQuery(
    paymentMethodsQuery(accountNumber),
  );
  return {
    currentData: data,
    error,
    isError,
    isFetching,
    /** Also while nobody is logged in. */
    isLoading: isFetching || isPending,
    isPending,
    isSuccess,
    paymentMethodsUiModel: data ? new PaymentMethodsNewUiModel(data) : null,
    retrievePaymentMethods: async (): Promise<void> => {
      if (accountNumber) await refetch();
    },
  };
}

/** The saved cards for a booking, whose model is there at all times: without cards while there is no answer. */
export function usePaymentMethodsViewModel() {
  const { currentData, ...query } = usePaymentMethodsNewViewModel();
  return { ...query, paymentDataUiModel: new PaymentMethods(currentData ?? {}) };
}
