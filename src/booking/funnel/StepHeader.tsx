import type { Copy } from '@/core/copy/translate';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { CurrentStep } from '@/core/navigation/routes';
import { useIsPaying } from '@/payments/checkout/paymentState';
import type { BookingFlowParams } from '../routes';
import { BookingHeader } from './BookingHeader';
import { Menu, menuOptionsList } from './Menu';
import { navigateReviewItineraryToSelectFare } from './navigateBooking';

/** The header of one of the four steps. Back from the first opens the fares again. */
export function StepHeader({ title, step }: { title: Copy; step: CurrentStep }) {
  const navigation = useNavigation();
  const { params } = useRoute<BookingFlowParams, 'ReviewItinerary'>();

  const isPaying = useIsPaying();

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
