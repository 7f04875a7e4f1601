/*
 * Keeps a draft of seat codes for the flight an exchange will book and gives the seat map what it
 * needs to show and change it. Taking or removing a seat alters the draft alone; a save sends it
 * to the service, then writes it to the store and goes back to the summary. The draft, the stored
 * codes and the names all share one index, the passenger's place in the reservation. Seats kept
 * from the old flight travel separately, through the party, and never enter the draft.
 */
import { useState } from 'react';
import { useMinute } from '@/core/dates/useMinute';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { ROOT_STACK_ID, RootStackScreens } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store/hooks';
import { useStayingToast } from '@/design-system/components/toasts/useStayingToast';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ExchangeSeat } from '@/reservation/store/reserveFlowSlice';
import { getFareFamilyClass } from '@/seatmap/model/fareRules';
import { cartSeatEntry, partyOfTrip } from '@/seatmap/model/party';
import { plainSeatCode } from '@/seatmap/model/seatMapResponse';
import type { SeatMapParams } from '@/seatmap/routes';
import type { SeatFlow } from '@/seatmap/screen/seatFlow';
import { notLoaded, TypeFlowSeatmap, UNAVAILABLE } from '@/seatmap/screen/seatFlow';
import { tripProblemOf } from '@/seatmap/screen/trip/tripProblem';
import { useOneAtATime } from '@/seatmap/screen/useOneAtATime';
import { startTelemetry } from '@/telemetry/start';
import { affectedLegsOf } from '../exchange/affectedLegs';
import { toApiModel } from '../exchange/reattachment';
import { isCurrent, readExchange, updateExchange } from '../exchange/session';
import { fetchSelectSeat, isSeatFree } from './exchangeSeats';
import { useSeatMapIrops } from './useSeatMapIrops';

/** From the fourth failure in a row on, another try is not offered for once. */
const MOST_RETRIES = 3;

/** The seats on the flight that an exchange is about to book. Nothing here touches the seats of the old flight. */
export function useExchangeSeats({ currentPassenger = 0 }: SeatMapParams, isSectionList: boolean) {
  const now = useMinute();
  const navigation = useNavigation();
  const { addToast } = useToast();
  const failure = useStayingToast();
  const { isBusy, run } = useOneAtATime();
  const exchange = useAppSelector((state) => state.reserveFlow.currentIropsPnr);

  const trip = new FlightDetail(exchange.selectedAlternativeFlight);
  const leg = trip.getFirstLeg();
  const segment = leg?.getFirstSegment();
  const segmentCode = segment?.segmentCode ?? '';
  const names = trip.passengers2.map(({ passengerNameNumber }) => passengerNameNumber);

  // Seat codes by the place of their passenger in the reservation.
  const saved = names.map((_, index) => exchange.selectedSeats?.[index]?.seatCode ?? '');
  // Starts from the stored codes on the first render alone, while saved is worked out anew on each
  // one. The difference between the two is what counts as unsaved.
  const [chosen, setChosen] = useState(saved);
  const [attempts, setAttempts] = useState(0);
  const [picked, selectPassenger] = useState(names[currentPassenger]);
  // Without a segment there is nothing to show, and any problem found here also keeps the seat map
  // query from running.
  const closed = segment ? tripProblemOf(now, trip, segment, { isSectionList }) : UNAVAILABLE;
  const { data, isError, isFetching, refetch } = useSeatMapIrops(trip, segmentCode, {
    enabled: !closed,
    isSectionList,
  });

  // Whoever has paid for a seat on the old flight keeps it here, where nobody else has it.
  const { currentFlight } = useFlightDetail({ lastName: exchange.lastName, pnr: exchange.reservationCode });
  const [kept] = toApiModel({
    affectedLegs: affectedLegsOf(now, currentFlight, exchange),
    newLegs: trip.legCollection,
    originalFlight: currentFlight,
  });
  // Members are matched by name number and then by passenger id, so the order of the party does
  // not matter. A seat of the old flight is listed only if this map has the same code as
  // available.
  const party = partyOfTrip(trip).map((member) => {
    const place = names.indexOf(member.passengerNameNumber);
    const seat = kept?.seats.find(({ passengerId }) => passengerId === trip.passengers2[place]?.id);
    const seatCode = plainSeatCode(seat?.seatCode);
    return { ...member, seats: isSeatFree(data, seatCode) ? [{ segmentCode, seatCode }] : [] };
  });
  // Falls back to the first member when the picked name is not in the party, as with a passenger
  // index out of range, and to an empty string when the party is empty.
  const passengerNameNumber =
    (party.find((member) => member.passengerNameNumber === picked) ?? party[0])?.passengerNameNumber ?? '';

  function choose(seatCode: string): void {
    // The toast about a failed save offers a second try, which would save the former choice.
    failure.hide();
    setChosen(chosen.map((code, index) => (names[index] === passengerNameNumber ? seatCode : code)));
  }

  async function save(attempt: number): Promise<void> {
    failure.hide();
    // Read before the request, so that the check after it can tell whether the exchange is still
    // the same one.
    const current = readExchange();
    // Builds an entry for every passenger, also those without a seat: a draft of '' and 20C gives
    // passenger 1 an empty code and passenger 2 seat 20C.
    const seats = chosen.map(
      (seatCode, index): ExchangeSeat => ({
        newSegment: {
          departure: segment?.departureDateTime ?? '',
          destination: leg?.getLastSegment()?.arrivalAirport ?? '',
          origin: segment?.departureAirport ?? '',
        },
        passenger: index + 1,
        seatCode,
      }),
    );
    try {
      // Empty codes are left out of the request, and the service gives up seats that are not
      // named, so this is also how a removal is sent.
      await fetchSelectSeat({ exchange: current, seats: seats.filter(({ seatCode }) => seatCode) });
    } catch {
      // Attempts 1 to 3 store their number and offer a retry. Attempt 4 exceeds MOST_RETRIES,
      // shows the message without a button and sets the count to 0, so the next press of the save
      // button is attempt 1 again.
      setAttempts(attempt > MOST_RETRIES ? 0 : attempt);
      // Somebody else may have the seat by now.
      void refetch();
      failure.show(
        attempt > MOST_RETRIES
          ? { text2: 'IROPS_REASSIGN_FAILED' }
          : {
              text2: 'IROPS_REASSIGN_RETRY',
              label: 'IROPS_SELECTION_ERROR_CTA',
              leftIconType: 'arrow-right',
              // Belongs to the render that started the save, so it sends the same draft again.
              onPressLabel: () => press(attempt + 1),
            },
      );
      return;
    }
    // An answer for an exchange that has since been replaced must neither overwrite the seats of
    // the new one nor move the traveller.
    if (!isCurrent(current)) return;
    // Stores the full list with its empty codes, since the stored seats are read back by index;
    // the filtered list would shift 20C to the first passenger.
    updateExchange({ selectedSeats: seats });
    // The seats are saved, whatever becomes of the rest.
    void startTelemetry('after a seat save', () => {
      addToast({
        iconType: 'info',
        isLeftIconCentered: true,
        text2: 'IROPS_REASSIGN_SUCCESS',
        textType2: 'body3',
      });
    });
    navigation
      .getParent(ROOT_STACK_ID)
      ?.popTo(RootStackScreens.IROPS_VIEW, { screen: IropsScreens.FLIGHT_SUMMARY, pop: true });
  }
  // Both the save button and the retry come through here, so the busy state that locks the map
  // covers either.
  const press = (attempt: number): void => void run(() => save(attempt));

  const flow: SeatFlow = {
    flow: TypeFlowSeatmap.IROPS,
    segment,
    fareClass: getFareFamilyClass(trip, segmentCode, leg?.legCode),
    map: data ?? undefined,
    problem: closed ?? (isError && !data && !isFetching ? notLoaded(() => void refetch()) : undefined),
    isNewBF: trip.isNewBF,
    hidesPrices: true,
    party,
    passengerNameNumber,
    selectPassenger,
    allSeatsinCart: chosen.flatMap((seatCode, index) =>
      seatCode ? cartSeatEntry(names[index] ?? '', segmentCode, seatCode) : [],
    ),
    isLocked: isBusy,
    // Resolves to true straight away because nothing is sent until the save.
    takeSeat: async ({ seat }) => {
      choose(seat.code);
      return true;
    },
    removeSeat: () => choose(''),
  };
  return {
    flow,
    segment,
    count: chosen.filter(Boolean).length,
    hasChanged: chosen.some((code, index) => code !== saved[index]),
    discard: (): void => setChosen(saved),
    isSaving: isBusy,
    // After two failures this is attempt 3, the same number the retry in the toast would use.
    selectSeatIrops: (): void => press(attempts + 1),
  };
}
