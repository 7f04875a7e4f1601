import { useEffect, useEffectEvent } from 'react';
import type { Copy } from '@/core/copy/translate';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { CurrentStep } from '@/core/navigation/routes';
import { useIsPaying } from '@/payments/checkout/paymentState';
import { useProducts } from '../cart/useProducts';
import type { BookingFlowParams } from '../routes';
import { useBookingSession } from '../search/searchSession';
import { BookingHeader } from './BookingHeader';
import { Menu, menuOptionsList } from './Menu';
import {
  navigateBookerToFlightOptions,
  navigateReviewItineraryToSelectFare,
  navigateToBooker,
} from './navigateBooking';

/** The header of one of the four steps. Back from the first opens the fares again. */
export function StepHeader({ title, step }: { title: Copy; step: CurrentStep }) {
  const navigation = useNavigation();
  const { params } = useRoute<BookingFlowParams, 'ReviewItinerary'>();

  const isPaying = useIsPaying();

  // The browser's Forward can bring back a step of a booking that has been paid or left.
  const { trackId } = useBookingSession();
  const leaveIfOver = useEffectEvent(() => {
    if (trackId === '' && navigation.isFocused()) navigateToBooker(navigation);
  });
  useEffect(() => leaveIfOver(), []);

  // The browser's Forward can bring back a step from before the search was edited, whose cart is now empty.
  const cart = useProducts();
  const hasNoFlight = cart.isSuccess && cart.products.legCollection.length === 0;
  useEffect(() => {
    if (hasNoFlight && navigation.isFocused()) navigateBookerToFlightOptions(navigation);
  }, [hasNoFlight, navigation]);

  const backToFares = () =>
    navigateReviewItineraryToSelectFare({
      modalNavigation: navigation.getParent() ?? navigation,
      reviewItineraryNavigation: navigation,
      selectFareParams: params,
      rememberFareSelection: true,
    });

  return (
    <BookingHeader
      title={title}
      currentStep={step}
      isDisabledBackButton={isPaying}
      customRight={isPaying ? undefined : { component: <Menu menuData={menuOptionsList} /> }}
      customGoBack={step === CurrentStep.REVIEW_ITINERARY_STEP ? backToFares : undefined}
    />
  );
}
