/*
 * Saves seats that cost nothing or that a benefit pays for, and deals with each outcome. A save
 * goes through send, which turns an exception into a value; the callers then tell apart a success,
 * a refusal, a plain failure and an unknown result. Before a refusal or plain failure is reported,
 * the trip is fetched again, since a flight that has closed needs no message here. After a
 * success, trip and cart are brought up to date in separate steps. A cart save then leaves the
 * map, while a redemption reports whether its modal may close.
 */
import { useMutation } from '@tanstack/react-query';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { CopyId } from '@/core/copy/dictionary';
import { translate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useCart } from '@/extras/cart/useCart';
import { showDialog } from '@/platform/dialog';
import type { SeatSelection } from '@/reservation/data/assignedSeats';
import { lastTripFrom } from '@/reservation/data/tripFrom';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useUpdateReservationStore } from '@/reservation/data/useUpdateReservationStore';
import { whyClosed } from '@/reservation/model/offers';
import type { ReservationRecord } from '@/reservation/model/record';
import { soon } from '@/reservation/services/reservationUpdate';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { logReravoZozEvent } from '@/telemetry/screens/tripHubEvent';
import { startTelemetry } from '@/telemetry/start';
import { FormsFlow, showFormMedallia } from '@/telemetry/surveys/feedback';
import { getReservation, getReservationTwoMin } from '@/telemetry/trips/getReservation';
import { journeySuccessAnalyticData } from '@/telemetry/trips/purchaseEvents';
import { reedemSeatAnalyticData } from '@/telemetry/trips/seatEvents';
import { navigateSeatMapToReravoZoz } from '../../manage-seats/navigateSeats';
import { convertSectionCodeToLabel } from '../../select-seat/seatBenefit';
import { isSeatError, reasonsOf, UnknownSeats, updateSeats } from '../../services/seatSelection';
import type { PlacedSeat, SeatSelectionBody } from '../../services/seatSelectionRequestModel';
import { CORPORATE, lacksCoupons, seatSelectionRequestModel } from '../../services/seatSelectionRequestModel';
import { retrying, useOneAtATime } from '../useOneAtATime';

/** Runs the steps that follow the answer to a save. None can undo that answer, so each fails alone. */
function followUp(...steps: (() => unknown)[]): void {
  for (const step of steps) startTelemetry('after a seat save', step);
}

/** Says that nobody knows whether the seats were saved. It offers no second try, as the first may have worked. */
const showUnknownSeats = (): void =>
  showDialog({
    title: translate('TH_SEATMAP_UNKNOWN_TITLE'),
    message: translate('TH_SEATMAP_UNKNOWN_DESC'),
    buttons: [{ text: translate('GENERAL_CLOSE'), style: 'cancel' }],
  });

const showErrorAlertRedeemSeat = (description: CopyId, retry: () => void): void =>
  showDialog({
    title: translate('GENERAL_ALERT_ERROROCCURRED'),
    message: translate(description),
    buttons: [
      { text: translate('GENERAL_ERROR_BUTTON_TRY'), onPress: retry },
      { text: translate('GENERAL_CLOSE'), style: 'cancel' },
    ],
    options: { cancelable: false },
  });

/** Saves seats that need no payment. The redemptions resolve to whether the modal that started them may close. */
export function useSaveSeats(refetchMap: () => void) {
  const navigation = useNavigation();
  const { addToast } = useToast();
  const storefront = useStorefront();
  const { isEnableNewSeatV } = storefront;
  const { currentFlight, refetchAddTrip, reravoZozEvents } = useFlightDetail();
  const { updateMyTripAssignedSeats } = useUpdateReservationStore();
  const { cart, removeAllSeatsFromCart, removeSeatFromCart } = useCart();
  const { mutateAsync } = useMutation({ mutationFn: updateSeats });
  // Shared by the cart save and the redemption that offerFreeSeat starts. The redemptions returned
  // to the caller do not go through run, so isSavingCart says nothing about them.
  const { isBusy, run } = useOneAtATime();
  const { lastName, reservationCode, transactionId } = currentFlight;

  // A failed request does not reject: the result holds either answer or failure, so callers branch
  // on values and need no try.
  const send = (
    body: SeatSelectionBody,
    redemptionType?: string,
  ): Promise<{ answer?: SeatSelection[]; failure?: unknown }> =>
    mutateAsync({ body, isEnableNewSeatV, lastName, redemptionType, transactionId }).then(
      (answer) => ({ answer }),
      (failure) => {
        // Whether the save has happened is seen in the trip and the map, which are asked for again.
        if (failure instanceof UnknownSeats) followUp(refetchAddTrip, refetchMap);
        return { failure };
      },
    );

  const tell = (text2: CopyId) =>
    addToast({ iconType: 'info', isLeftIconCentered: true, text2, textType2: 'body3' });

  /**
   * Asks for the trip after a refusal: the flight may just have been cancelled. No other seat would help then, and the map
   * and the cart say so by themselves.
   */
  async function isClosedNow({ passengers }: SeatSelectionBody): Promise<boolean> {
    const trip = lastTripFrom((await soon(refetchAddTrip()))?.data);
    // A segment code that the fetched trip lacks is passed over.
    const flights = passengers.flatMap(({ seats }) =>
      seats.flatMap(({ segmentCode }) => trip.getSegmentBySegmentCode(segmentCode) ?? []),
    );
    return flights.some((flight) => whyClosed(Date.now(), trip, 'seat', flight, storefront));
  }

  const reportMissingTicket = (flow: string) =>
    logReravoZozEvent({
      name: 'ticketInfoError',
      customAttributes: { flow },
      lastName,
      reservationCode,
      transactionId,
    });

  /** Has the trip show the new seats at once, and fetches it again for what the airline says. */
  async function onRefetchReservation(
    answer: SeatSelection[],
    record: (data: ReservationRecord) => unknown,
  ): Promise<void> {
    // Must come before the refetch, so that the store has the new seats while the request runs.
    // The record goes on to telemetry only when the fetch worked.
    updateMyTripAssignedSeats(reservationCode, answer);
    const { data, isError } = await refetchAddTrip();
    if (data && !isError) record(data);
  }

  async function saveCart(retry: () => void): Promise<void> {
    if (!cart) return;
    const body = seatSelectionRequestModel.ofCart(currentFlight, cart);
    // Without coupons nothing is sent: the gap is logged with the reservation's codes, and the
    // dialog offers another try.
    if (lacksCoupons(body)) {
      reportMissingTicket('selectSeat');
      showErrorAlertRedeemSeat('TH_SEATMAP_ALERT_FAIL_DESC', retry);
      return;
    }
    const { answer, failure } = await send(body);
    // Reasons can come with an answer, when only part of the request went through, or inside a
    // failure.
    const reasons = reasonsOf(answer ?? failure);
    const isRefused = reasons.some(isSeatError);
    const isUnknown = failure instanceof UnknownSeats;
    // The order of the tests matters. An unknown result skips the check, as send has already asked
    // for the trip again, and so does an answer without a seat error. Only a plain failure or a
    // refusal costs the extra fetch.
    if (!isUnknown && (!answer || isRefused) && (await isClosedNow(body))) return;
    // A seat error goes on past this point even when it came as a failure, because it ends in a
    // toast and not in a dialog with a retry.
    if (!answer && !isRefused) {
      showFormMedallia(FormsFlow.CRASH);
      if (isUnknown) showUnknownSeats();
      else showErrorAlertRedeemSeat('TH_SEATMAP_ALERT_FAIL_DESC', retry);
      return;
    }
    const outcome = reasons.length > 0 ? 'TH_SEATMAP_TOAST_PARTIAL_SUCCESS' : 'TH_SEATMAP_TOAST_SUCCESS';
    // For a seat error that came as a failure there is no answer, so trip and cart stay as they
    // are and only the navigation and the toast remain. With an answer, reasons that are no seat
    // errors give the partial toast, and the closing survey is shown only when there are no
    // reasons at all.
    followUp(
      () =>
        answer && onRefetchReservation(answer, (data) => getReservationTwoMin({ data }, 'afterSelectSeat')),
      () => answer && removeAllSeatsFromCart(),
      () => navigateSeatMapToReravoZoz(navigation),
      () => tell(isRefused ? 'TH_SEATMAP_ALERT_FAIL_DESC' : outcome),
      () => reasons.length === 0 && showFormMedallia(FormsFlow.RERAVOZOZ),
    );
  }

  /** Saves a cart in which no seat has a price. */
  const selectSeat = retrying((retry) => run(() => saveCart(retry)));

  /** Redeems a seat. Resolves to why that failed, or to nothing when the seat is the passenger's. */
  async function redeem(
    body: SeatSelectionBody,
    { nameNumber, seat, segmentCode }: PlacedSeat,
    redemptionType: string,
  ): Promise<unknown> {
    const { answer, failure } = await send(body, redemptionType);
    if (!answer) return failure;
    // A redemption places one seat, so the first reason is enough to explain the refusal.
    const [reason] = reasonsOf(answer);
    // The map is asked for again after a refusal too: somebody else may have the seat by now.
    followUp(refetchMap);
    // Wrapped so that the caller gets a truthy value that is no Error, which keeps the crash
    // survey for exceptions.
    if (reason) return { reason };
    // Matches by passenger and flight, not by seat code: redeeming 12A also takes a 14C chosen
    // earlier for that flight out of the cart.
    const chosen = cart?.passengers
      .find(({ passengerNameNumber }) => passengerNameNumber === nameNumber)
      ?.seats.find((each) => each.segmentCode === segmentCode);
    followUp(
      () => onRefetchReservation(answer, (data) => getReservation(data, 'afterRedeemSeat')),
      () => chosen && removeSeatFromCart({ nameNumber, seat: chosen }),
      () => addToast({ text1: 'TH_SEATS_TOAST_REDEEM_SUCCESS', copyIDOptions: { seat: seat.code } }),
    );
    return undefined;
  }

  async function onRedeemSeat(
    placed: PlacedSeat,
    redemptionType: string,
    retry: () => void,
  ): Promise<boolean> {
    const body = seatSelectionRequestModel.ofRedemption(currentFlight, placed, redemptionType);
    if (lacksCoupons(body)) {
      reportMissingTicket('seatSelection');
      showErrorAlertRedeemSeat('TH_SEATS_TOAST_REDEEM_FAIL', retry);
      return false;
    }
    const failure = await redeem(body, placed, redemptionType);
    if (failure) {
      reravoZozEvents.logErrorApi('Modal', failure);
      if (failure instanceof Error) showFormMedallia(FormsFlow.CRASH);
      // A closed flight returns true, so that the modal makes way for the map, which tells why.
      // The other failures return false and leave the modal open.
      if (failure instanceof UnknownSeats) showUnknownSeats();
      else if (await isClosedNow(body)) return true;
      else showErrorAlertRedeemSeat('TH_SEATS_TOAST_REDEEM_FAIL', retry);
      return false;
    }
    // Read from the trip as it was when the redemption began. If the segment is not found,
    // analytics get empty strings.
    const segment = currentFlight.getSegmentBySegmentCode(placed.segmentCode);
    reedemSeatAnalyticData({
      market: [segment?.departureAirport ?? '', segment?.arrivalAirport ?? ''],
      seatSelected: `${convertSectionCodeToLabel(placed.sectionCode).toLowerCase()}-${placed.seat.code}`,
      segmentRegion: segment?.segmentRegion ?? '',
    });
    journeySuccessAnalyticData({
      currentFlight,
      passengerNameNumber: placed.nameNumber,
      screen: SubFunnels.SEATMAP,
    });
    showFormMedallia(FormsFlow.RERAVOZOZ);
    return true;
  }

  /** Offers to redeem a seat of the cart that a benefit pays for, so that nobody buys it. */
  const offerFreeSeat = ({ redemptionType, ...placed }: PlacedSeat & { redemptionType: string }): void =>
    showDialog({
      title: translate('TH_SEATMAP_REDEEM_TITLE'),
      message: translate('TH_SEATMAP_REDEEM_DESC', { seat: placed.seat.code }),
      buttons: [
        {
          text: translate('TH_SELECT_SEAT_REDEEM', { seat: placed.seat.code }),
          onPress: retrying((retry) => run(() => onRedeemSeat(placed, redemptionType, retry))),
        },
        { text: translate('GENERAL_CLOSE'), style: 'cancel' },
      ],
    });

  return {
    selectSeat,
    isSavingCart: isBusy,

    offerFreeSeat,
    onRedeemSeat,

    // Resolves to true after a failure as well, so the modal closes either way. No retry is handed
    // in here, so a refusal is told in a toast, and a flight that has closed meanwhile gets no
    // message at all.
    onRedeeemSeatCorporate: async (placed: PlacedSeat): Promise<boolean> => {
      const body = seatSelectionRequestModel.ofRedemption(currentFlight, placed, CORPORATE);
      const failure = await redeem(body, placed, CORPORATE);
      if (failure instanceof UnknownSeats) showUnknownSeats();
      else if (failure && !(await isClosedNow(body))) tell('TH_SEATMAP_ALERT_FAIL_DESC');
      return true;
    },
  };
}
