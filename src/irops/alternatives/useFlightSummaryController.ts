/*
 * Gathers what the summary of a chosen flight shows and books it. The flight and the new seats
 * come from the store, the old seats from the disrupted leg of the trip, and a look at the seat
 * map tells whether an old seat is still free. Confirming starts the exchange, and its outcome
 * comes back through one callback that picks the next screen or message. The exchange's state also
 * decides whether the button can be pressed, so a booking with an unclear end is not simply
 * repeated.
 */
import { useState } from 'react';
import { showGenericAlert } from '@/core/alerts/alerts';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { navigatePaymentConfirmationToReravoZoz } from '@/core/navigation/navigatePayment';
import { useNavigation } from '@/core/navigation/navigation';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { useAppSelector } from '@/core/store/hooks';
import { useStayingToast } from '@/design-system/components/toasts/useStayingToast';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useSessionToken } from '@/member/session/useSessionToken';
import type { CheckoutOutcome } from '@/payments/checkout/pay';
import { PayReasons } from '@/payments/checkout/pay';
import { isBusy } from '@/payments/checkout/paymentState';
import { flightDetailLegsSelector } from '@/reservation/data/flightDetailLegsSelector';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import { onEventTime } from '@/telemetry/trips/disruptionEvents';
import type { ExchangeOutcome } from '../exchange/exchangeOutcome';
import { ExchangeReasons } from '../exchange/exchangePurchase';
import { useCompleteExchange } from '../exchange/useCompleteExchange';
import { hasExchangeExpired, isOutdated } from '../exchange/useSelectFlightViewModel';
import type { IropsParams } from '../routes';
import { useKeptSeats } from '../seats/useKeptSeats';
import { useManageSeatsFlightListController } from '../seats/useManageSeatsFlightListController';
import { showOutdatedTrip } from '../shell/showOutdatedTrip';
import { isElegibleForBARM } from './bonusRewards';
import type { SeatWords } from './PassengersBestMatch';
import { useDisruptionInProgress } from './useBestMatchController';

/** What becomes of the old seat, as far as anybody knows whether it is free on the new flight. */
function keptSeatWords(isFree: boolean | undefined): SeatWords['detail'] {
  // Has to come first: undefined means not known yet or not at all, and the line below would tell
  // it as taken.
  if (isFree === undefined) return 'IROPS_FLIGHTSUMMARY_SEAT_KEPT';
  return isFree ? 'IROPS_FLIGHTSUMMARY_SEAT_FREE' : 'IROPS_FLIGHTSUMMARY_SEAT_TAKEN';
}

/** The chosen flight, who flies on it, and its booking. */
export function useFlightSummaryController() {
  const now = useMinute();
  const navigation = useNavigation<IropsParams>();
  const translate = useTranslate();
  const { enableBonusRewards, onlyDirectFlight, showSeatmapIrops } = useStorefront();
  const { isLoggedIn } = useSessionToken();
  const { currentFlight, disruption } = useDisruptionInProgress();
  const { selectedAlternativeLeg, selectedSeats = [] } = useAppSelector(
    (state) => state.reserveFlow.currentIropsPnr,
  );
  const { redirectChooseSeatsThisFlight } = useManageSeatsFlightListController();
  const failure = useStayingToast();
  const { addToast } = useToast();
  // Set once, on the first render, so that the time until the press is counted from when the
  // summary appeared.
  const [shownAt] = useState(() => Date.now());
  const { lastName, reservationCode, transactionId } = currentFlight;

  // The store may hold one leg, a list or nothing; flat() covers all three, and with nothing
  // chosen stays undefined.
  const [chosen] = [selectedAlternativeLeg].flat();
  const [newFlight] = flightDetailLegsSelector(now, chosen).legCollectionInfo;
  const oldCodes = currentFlight.getLegBySegmentCode(disruption.segmentCode)?.getAllSegmentCodesArray() ?? [];
  // Where the storefront allows seats on direct flights alone, a new flight of two segments gives
  // false and one of a single segment true.
  const canChooseSeats = showSeatmapIrops && !(onlyDirectFlight && (newFlight?.leg.segments.length ?? 0) > 1);
  // Seats are stored by the passenger's place in the reservation, so the index must be the one
  // from the full, unfiltered list.
  const chosenSeatOf = (index: number): string | undefined => selectedSeats[index]?.seatCode;
  const oldSeatsOf = (passenger: Passenger): string[] => passenger.getSeatbyAffectedleg(oldCodes);
  // The map is needed just while somebody without a newly chosen seat had one on the old flight.
  const isFree = useKeptSeats(
    canChooseSeats &&
      currentFlight.passengers2.some((each, index) => !chosenSeatOf(index) && oldSeatsOf(each).length > 0),
  );

  // The order of the branches matters: an outcome that may have booked the flight is dealt with
  // before the failures that let the traveller try again.
  const onOutcome = (outcome: CheckoutOutcome<ExchangeOutcome>): void => {
    if (outcome.kind === 'done') {
      navigation.navigate(IropsScreens.CONFIRMATION, {
        isElegibleForBonus: isElegibleForBARM(currentFlight, isLoggedIn, enableBonusRewards),
        isVoluntaryFlow: false,
      });
    } else if (outcome.kind === 'unknown' || outcome.reason === PayReasons.NOT_PAID) {
      // Nobody can say here whether the booking went through, so the way on is the trip itself and
      // not another try.
      showGenericAlert({
        title: 'IROPS_FLIGHTSUMMARY_UNKNOWN',
        description: 'IROPS_FLIGHTSUMMARY_UNKNOWN_DETAIL',
        confirmText: translate('PAY_BACK_TO_TRIP'),
        confirmAction: () => navigatePaymentConfirmationToReravoZoz(navigation),
        hasSessionId: false,
      });
    } else if (hasExchangeExpired(outcome.failure)) {
      // A toast of the other kind, which stays until it is closed, would go with this screen.
      addToast({ text2: 'IROPS_FLIGHTSUMMARY_ENDED', type: 'error', iconType: 'alert' });
      // The proposal is no longer valid, so the traveller goes back to the offer for a new one.
      navigation.popTo(IropsScreens.BEST_MATCH);
    } else if (outcome.reason === ExchangeReasons.TRIP_CHANGED || isOutdated(outcome.failure)) {
      void showOutdatedTrip(currentFlight, navigation);
    } else {
      // Stays on the screen until the next press on confirm hides it.
      failure.show({ text2: 'IROPS_FLIGHTSUMMARY_FAILED' });
    }
  };
  const { completeExchange, state } = useCompleteExchange(onOutcome);

  // The button is disabled without a flight, or when the state is neither open nor busy. While
  // busy it is told as loading instead.
  return {
    newFlight,
    passengers: currentFlight.passengers2,
    /** The seat chosen on the new flight; without one, that of the old flight, which the passenger wants to keep. */
    seatOf: (passenger: Passenger, index: number): SeatWords => {
      // A seat chosen for the new flight wins over the old one, which is not looked at then.
      const chosen = chosenSeatOf(index);
      if (chosen) return { detail: 'IROPS_FLIGHTSUMMARY_SEAT', seats: [chosen] };
      const seats = oldSeatsOf(passenger);
      if (seats.length > 0) return { detail: keptSeatWords(isFree(seats)), seats };
      return { detail: canChooseSeats ? 'IROPS_FLIGHTSUMMARY_SEAT_CHOOSE' : 'IROPS_FLIGHTSUMMARY_SEAT_NONE' };
    },
    choosePassengerSeat: canChooseSeats ? redirectChooseSeatsThisFlight : undefined,
    disableConfirm: !newFlight || (state !== 'open' && !isBusy(state)),
    isLoading: isBusy(state),
    onPressConfirmNewflight: (): void => {
      failure.hide();
      // Sends the seconds spent on the summary as text, 12,400 ms as "12". The booking does not
      // wait for it.
      void onEventTime({
        button: 'confirmNewFlight',
        time: String(Math.round((Date.now() - shownAt) / 1000)),
        isCanceled: disruption.typeDisclaimerEffect === FLIGHT_STATUS.CANCELLED,
        isDelayed: disruption.typeDisclaimerEffect === FLIGHT_STATUS.DELAYED,
        lastName,
        reservationCode,
        screen: IropsScreens.FLIGHT_SUMMARY,
        transactionId,
      });
      // Not awaited, because the result arrives in onOutcome.
      void completeExchange();
    },
  };
}
