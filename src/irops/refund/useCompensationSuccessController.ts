import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { goBack } from '@/core/navigation/leaveScreen';
import { navigatePaymentConfirmationToReravoZoz } from '@/core/navigation/navigatePayment';
import type { NavigationIn } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { BottomTabsScreens, RootStackScreens } from '@/core/navigation/routes';
import { useDisabledNavigationBack } from '@/core/navigation/useDisabledNavigationBack';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useProfileViewModel } from '@/member/profile/useProfileViewModel';
import type { CheckoutOutcome } from '@/payments/checkout/pay';
import { PayReasons, pay, reopenPayment } from '@/payments/checkout/pay';
import { isPaying } from '@/payments/checkout/paymentState';
import { refreshTrip } from '@/payments/checkout/reloadTrip';
import { useTripOfPayment } from '@/payments/checkout/useTripOfPayment';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { IropsParams } from '../routes';
import { useIropsViewModel } from '../rules/useIropsViewModel';
import {
  contentsOfRefund,
  formOf,
  hasQuoteChanged,
  mayBeRefunded,
  refundedOf,
  refundPurchase,
  showRefund,
} from './refundPurchase';
import { needsLogin } from './useRefundsEligibility';

/** Sends the refund that the press on the step before has asked for: once, and never after a reload. */
export function useCompensationSuccessController(navigation: NavigationIn<IropsParams>) {
  const { currentRefund, setRefund } = useReservationFlow();
  const [refund] = useState(currentRefund);
  const { refundOption: option, reservationCode = '' } = refund;
  const { currentFlight } = useTripOfPayment(reservationCode);
  const { getInfoContact, getMemberInfo } = useProfileViewModel();
  const { isCommercial } = useIropsViewModel({
    currentPnrCode: reservationCode,
    lastName: currentFlight.lastName,
  });
  const [ending, setEnding] = useState<CheckoutOutcome<unknown>>();
  const isLoading = option !== undefined && !ending;
  useDisabledNavigationBack({ isDisabledAllStack: isLoading });

  const lock = { id: `refund ${reservationCode}`, contents: option ? contentsOfRefund(refund, option) : '' };

  const end = (found: CheckoutOutcome<unknown>): void => {
    // A second press has found the first refund still on its way, and that one tells how it ends.
    if (isPaying(lock.id)) return;
    if (found.kind === 'done') showRefund(currentFlight, refundedOf(refund, found));
    // The reservation may tell more: of this refund, or of one on another device that was quicker.
    else if (found.kind === 'unknown' || hasQuoteChanged(found)) refreshTrip(currentFlight);
    const isOver = found.kind === 'done' || found.kind === 'unknown' || hasQuoteChanged(found);
    // Whatever has stopped another try, the first one may show later.
    setEnding(isOver || !mayBeRefunded(refund) ? found : { kind: 'refused', reason: PayReasons.NOT_PAID });
  };

  const send = async (): Promise<void> => {
    if (!option) return;
    setEnding(undefined);
    const { email, name } = getMemberInfo();
    const member = { email, name, phone: getInfoContact().phoneNumber };
    const purchase = refundPurchase({ trip: currentFlight, isCommercial, member, option, refund });
    // An earlier refund of this trip may still be without its answer.
    const earlier = await reopenPayment(lock.id, lock.contents);
    end(earlier ?? (await pay({ ...purchase, ...lock })) ?? { kind: 'unknown' });
  };

  const begin = useEffectEvent(() => {
    if (!option || currentRefund.refundOption === undefined) return;
    setRefund({ ...currentRefund, refundOption: undefined });
    send();
  });
  useEffect(() => begin(), []);

  const isNotShown = ending?.kind === 'refused' && ending.reason === PayReasons.NOT_PAID;
  const isRefused = !isNotShown && (ending?.kind === 'refused' || ending?.kind === 'stopped');
  const way = useRef<() => void>(undefined);
  const toTab = (screen: 'HomeTab' | 'Profile' | 'Booking') => () =>
    navigation.popTo(RootStackScreens.BOTTOM_TABS, { screen });
  const toTickets = (): void =>
    navigation.popTo(IropsScreens.TICKETS_REFUND, { exchangeType: refund.exchangeType ?? 'voluntary' });
  const leave = useNoWayBack(
    () => {
      if (way.current) way.current();
      // The screen before this one still offers the former amounts, so the way leads past it.
      else if (hasQuoteChanged(ending)) toTickets();
      else if (isRefused) goBack(navigation);
      else toTab(BottomTabsScreens.HOME)();
    },
    { ignoresBack: isLoading },
  );
  const by = (exit: () => void) => (): void => {
    way.current = exit;
    leave();
  };

  return {
    currentFlight,
    ending,
    firstName: currentFlight.getFirstPassenger().firstName,
    hasChanged: hasQuoteChanged(ending),
    isLoading,
    /** It was sent, and the trip doesn't show it yet. */
    isNotShown,
    option: formOf(refund, ending),
    refund,
    retry: async (): Promise<void> => {
      if (!needsLogin()) await send();
    },
    lookAgain: async (): Promise<void> => {
      setEnding(undefined);
      // What was open was the refund of another ticket, and this one has not been sent.
      end((await reopenPayment(lock.id, lock.contents)) ?? { kind: 'stopped', reason: '' });
    },
    /** Leads home; after a refusal, to the choice of another way to be refunded. */
    leave,
    goToContact: by(() => openContact(navigation)),
    goHome: by(toTab(BottomTabsScreens.HOME)),
    goToBooking: by(toTab(BottomTabsScreens.BOOKING)),
    goToPoints: by(toTab(BottomTabsScreens.PROFILE)),
    goToTickets: by(toTickets),
    goToTrip: by(() => navigatePaymentConfirmationToReravoZoz(navigation)),
  };
}
