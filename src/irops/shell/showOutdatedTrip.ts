import { navigatePaymentConfirmationToReravoZoz } from '@/core/navigation/navigatePayment';
import type { Navigation } from '@/core/navigation/navigation';
import { displayPaymentError } from '@/payments/checkout/paymentErrors';
import { refreshTrip } from '@/payments/checkout/reloadTrip';
import type { FlightDetail } from '@/reservation/model/FlightDetail';

/** For a change of a trip that was refunded or changed elsewhere since: leads to the trip as it is now. */
export const showOutdatedTrip = (trip: FlightDetail, navigation: Navigation): Promise<void> =>
  displayPaymentError('', {
    customTitle: 'IROPS_REVIEW_AND_PAY_ENDED',
    customSubtitle: 'IROPS_CHANGE_OUTDATED',
    buttonTitle: 'PAY_SEE_TRIP',
    onPress: () => {
      refreshTrip(trip);
      navigatePaymentConfirmationToReravoZoz(navigation);
    },
  });
