import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { showGenericAlert } from '@/core/alerts/alerts';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useTranslate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useProfileViewModel } from '@/member/profile/useProfileViewModel';
import { readMemberSession } from '@/member/session/memberSession';
import { askForLogin, openLogin } from '@/member/session/tellLapse';
import { useSessionToken } from '@/member/session/useSessionToken';
import { showDialog } from '@/platform/dialog';
import { openAddress } from '@/platform/links';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { tripPage } from '../shell/tripPage';
import { useExternalNavigation } from '../shell/useExternalNavigation';
import type { RefundQuote } from './quote';
import { quoteRefund } from './quote';

/** The least time from the press on a way into the refund to its first screen, in ms. */
export const REFUND_OPENS_AFTER = 2000;

/** For how long the steps of a refund go by the same quote, in ms. */
export const QUOTE_HOLDS_FOR = LIFETIMES.aMinute;

export const quoteRefundKey = ({
  lastName,
  reservationCode,
}: Pick<FlightDetail, 'lastName' | 'reservationCode'>) => ['quoteRefund', reservationCode, lastName] as const;

interface Refund {
  involuntaryExchange: boolean;
  isCommercial?: boolean;
  /** Asks by itself, as the screen of the tickets does; otherwise only a press asks. */
  automaticFetch?: boolean;
}

/** What the tickets of the current trip would give back. All who ask share one answer. */
function useQuoteRefund({ automaticFetch = false, involuntaryExchange, isCommercial }: Refund) {
  const { currentFlight } = useFlightDetail();
  const { getMemberInfo } = useProfileViewModel();
  return useQuery({
    queryKey: quoteRefundKey(currentFlight),
    meta: { of: 'trip' },
    queryFn: (): Promise<RefundQuote> => {
      const { email, name } = getMemberInfo();
      return quoteRefund(currentFlight, { involuntaryExchange, isCommercial, member: { email, name } });
    },
    enabled: automaticFetch && currentFlight.reservationCode !== '',
    staleTime: QUOTE_HOLDS_FOR,
    retry: false,
  });
}

/** Whether the current trip can be refunded, and where. */
export function useRefundsEligibility(refund: Refund) {
  const { currentFlight } = useFlightDetail();
  const { isLoggedIn } = useSessionToken();
  const { redirectRefundsToWeb } = useStorefront();
  const { data, isError, isFetching, refetch } = useQuoteRefund(refund);
  const { showAlertRedirect } = useExternalNavigation(tripPage());
  const navigation = useNavigation();
  const translate = useTranslate();
  const { addToast } = useToast();
  const awaitsLogin = useRef(false);
  const isRefundedHere = currentFlight.currency?.currencyCode === 'MXN' && !redirectRefundsToWeb;
  const isLoggedInAndIsNationalCurrency = isLoggedIn && isRefundedHere;

  /** Tells why there is no refund: nobody has answered, or the answer was a no. */
  const tellRefusal = (answer?: RefundQuote): void => {
    if (!answer) addToast({ text2: 'IROPS_REFUNDS_NO_ANSWER', type: 'error', iconType: 'alert' });
    else
      showGenericAlert({
        title: 'IROPS_REFUNDS_NOT_ELIGIBLE_TITLE',
        description: 'IROPS_REFUNDS_NOT_ELIGIBLE',
        cancelText: translate('GENERAL_CLOSE'),
        confirmText: translate('IROPS_NON_ELIGIBLE_CONTACT'),
        confirmAction: () => openContact(navigation),
        hasSessionId: false,
      });
  };

  const offerLogin = (): void =>
    showDialog({
      title: translate('IROPS_REFUNDS_LOG_IN_TITLE'),
      message: translate('IROPS_REFUNDS_LOG_IN'),
      buttons: [
        { text: translate('GENERAL_CANCEL'), style: 'cancel' },
        {
          text: translate('ZQR_LOG_IN_LOG_IN'),
          onPress: () => {
            awaitsLogin.current = true;
            openLogin();
          },
        },
        { text: translate('IROPS_REFUNDS_ON_WEB'), onPress: () => void openAddress(tripPage()) },
      ],
    });

  return {
    quote: data,
    isFetching,
    isError,
    isErrorNotEligibleForRefund: data?.isEligible === false,
    isValidatingRefund: isFetching,
    /** Whether the traveller gets the refund within the app; all others are led to the web. */
    isLoggedInAndIsNationalCurrency,
    tellRefusal,
    /** Says it once: whether the traveller has left the refund to log in, and has done so. */
    takesUpRefund: (): boolean => {
      const isLoggedInForIt = awaitsLogin.current && isLoggedInAndIsNationalCurrency;
      awaitsLogin.current = false;
      return isLoggedInForIt;
    },
    /** Asks the service. A no, a failure, or a refund that only the web can give is told to the traveller. */
    isRefundable: async (): Promise<{ isEligible: boolean; reason: string }> => {
      const { data: answer, isError: hasFailed } = await refetch({ cancelRefetch: false });
      const quote = hasFailed ? undefined : answer;
      if (!quote?.isEligible) tellRefusal(quote);
      else if (!isLoggedIn && isRefundedHere) offerLogin();
      else if (!isRefundedHere) showAlertRedirect();
      return { isEligible: quote?.isEligible ?? false, reason: quote?.reason ?? 'NO_ANSWER' };
    },
  };
}

/** A refund is a member's. Asks for the login where that has ended on the way, and says whether it has. */
export function needsLogin(): boolean {
  if (readMemberSession()) return false;
  askForLogin('IROPS_REFUNDS_LOG_IN_TITLE', 'IROPS_REFUNDS_LOG_IN');
  return true;
}

/** Whoever comes back from the login that a refund has asked for need not press again. */
export function useBackFromLogin(
  { takesUpRefund }: Pick<ReturnType<typeof useRefundsEligibility>, 'takesUpRefund'>,
  press: () => void,
): void {
  const isFocused = useIsFocused();
  const goOn = useEffectEvent(() => {
    if (takesUpRefund()) press();
  });
  useEffect(() => {
    if (isFocused) goOn();
  }, [isFocused]);
}
