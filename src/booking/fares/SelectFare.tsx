/*
 * Draws the fare selection modal and ties it to the booking funnel. One choice object feeds the
 * list, the total and the button, so they show the same state. Confirming hands the booked fares
 * to the ancillaries check, whose callback moves on to the review.
 */
import { useNavigation } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import { BookingHeader } from '../funnel/BookingHeader';
import { navigateSelectFareToReviewItinerary } from '../funnel/navigateBooking';
import { FlightFaresList } from './FlightFaresList';
import { useConfirmFares } from './useConfirmFares';
import { useFareChoice } from './useFareChoice';
import { useViewItemEvent } from './useViewItemEvent';

/** The modal in which the fares of the chosen flights are picked and put into the cart. */
export function SelectFare() {
  const { choice, confirm, isSaving } = useSelectFareController();
  // The button stays disabled until the choice has booked fares. The footer is withheld altogether
  // when isEachRequestFailed is set.
  const footer = (
    <TotalFooter label="BKN_SELECT_FARE_TOTAL" amount={choice.total} testID="bknSelectFare_lbl_total">
      <AppButton
        idTest="bknSelectFare_btn_confirm"
        copyID="BKN_SELECT_FARE_BUTTON_FARE_SELECTION"
        isDisabled={!choice.booked}
        isLoading={isSaving}
        onPress={confirm}
      />
    </TotalFooter>
  );
  return (
    <>
      <BookingHeader
        title="BKN_FARESELECTION_FARE_TITLE"
        hasItineraryHeader={false}
        isModal
        showBackButton={false}
        showCross
      />
      <FlowScreen
        testID="bknSelectFare_pnl_containerSelectFare"
        footer={!choice.isEachRequestFailed && footer}
      >
        <FlightFaresList choice={choice} />
      </FlowScreen>
    </>
  );
}

function useSelectFareController() {
  const navigation = useNavigation();
  const choice = useFareChoice();
  // The modal is left before the review opens, so it does not stay beneath it. The currency is
  // read from the choice when the callback runs.
  const { checkAncillaries, isSaving } = useConfirmFares(() => {
    navigation.goBack();
    navigateSelectFareToReviewItinerary(navigation, { currencyCode: choice.currencyCode });
  });
  useViewItemEvent(choice);
  // Without booked fares confirm does nothing.
  return { choice, confirm: () => choice.booked && checkAncillaries(choice.booked), isSaving };
}
