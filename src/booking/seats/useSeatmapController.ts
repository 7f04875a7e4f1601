/*
 * Joins cart, seat maps and saving into the state of the seat map screen. The flight code and
 * passenger number in local state are looked up in the cart on each render, and the flight, its
 * map, the passenger and any problem follow from them. Choosing or removing a seat goes through
 * one save function, which asks useSeatsUpdate to change the cart and then either records the seat
 * for analytics or shows an error and reloads the maps.
 */
import { useState } from 'react';
import { useRoute } from '@/core/navigation/navigation';
import { FareFamily, fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import { getSeat, getSeatsPassenger, partyOfBooking } from '@/seatmap/model/bookingSeats';
import { fareClassOf } from '@/seatmap/model/fareRules';
import type { SectionSeat } from '@/seatmap/model/SeatMapDetail';
import type { SeatFlow } from '@/seatmap/screen/seatFlow';
import { notLoaded, operatedBy, TypeFlowSeatmap, UNAVAILABLE } from '@/seatmap/screen/seatFlow';
import { useProducts } from '../cart/useProducts';
import type { SeatsParams } from '../extras/routes';
import { travelerOf } from '../extras/travelerOf';
import { useAirlineName } from '../extras/useAirlineName';
import { useFareConfiguration } from '../fares/useFareConfiguration';
import { seatMapOfSegment, useBookingSeatMaps } from './useBookingSeatMaps';
import { useSeatEvent } from './useSeatEvent';
import { useSeatsUpdate } from './useSeatsUpdate';

/**
 * Fare families that share the ZQPLUS stem demand a seat, with ZQPLUS_BASIC as the exception.
 */
const demandsSeats = (fareFamily: string): boolean =>
  fareFamilyFacts(fareFamily).stem === 'ZQPLUS' && fareFamily !== FareFamily.ZQPLUS_BASIC;

/** The seat map of a booking: which flight is shown, who is being seated, and the saves. */
export function useSeatmapController() {
  const { params } = useRoute<SeatsParams, 'SeatmapBooking'>();
  const { products } = useProducts();
  const { isNewBF } = useFareConfiguration();
  const maps = useBookingSeatMaps({ automaticFetch: true });
  const { continueWithSeatUpdateError, setSeats } = useSeatsUpdate();
  const { showToastErrorTry } = useToastNotification();
  const airlineName = useAirlineName();
  const recordSeat = useSeatEvent();
  // The route's flight code is only the starting value; later changes go through showSegment and
  // selectPassenger.
  const [shown, setShown] = useState({ segmentCode: params?.segmentCode, nameNumber: '' });

  const segments = products.getAllSegments();
  // An unknown or absent code gives -1, which becomes 0, so the first flight is shown. With no
  // flights at all, segment is undefined.
  const segmentIndex = Math.max(
    0,
    segments.findIndex(({ segmentCode }) => segmentCode === shown.segmentCode),
  );
  const segment = segments[segmentIndex];
  const passengers = products.getPaxWithoutInfants();
  const passengerIndex = Math.max(
    0,
    passengers.findIndex((each) => each.passengerNameNumber === shown.nameNumber),
  );
  const passenger = passengers[passengerIndex];
  const map = segment && seatMapOfSegment(maps.data, segment.segmentCode);

  // The order matters: a flight of another operator is named as such whatever became of the maps,
  // and maps already loaded win over a later failed refetch. Without data or error the maps are
  // still on their way, which is no problem to report.
  function problemOf() {
    if (!segment) return UNAVAILABLE;
    if (!segment.getIsOperatedByZQ()) return operatedBy(airlineName(segment.operatingCarrier));
    if (maps.data) return map ? undefined : UNAVAILABLE;
    return maps.isError ? notLoaded(() => maps.refetch()) : undefined;
  }

  // Resolves to true when the caller is done with the seat, to false when the same choice may be
  // tried again or when there is no flight or passenger.
  async function save(chosen?: SectionSeat): Promise<boolean> {
    if (!segment || !passenger) return false;
    const outcome = await setSeats({ passenger, seat: chosen?.seat, segment });
    if (outcome === 'saved') {
      // A seat given back has no chosen seat and so sends no event.
      if (chosen) recordSeat(chosen, segment, passenger);
      return true;
    }
    showToastErrorTry(outcome === 'taken' ? 'BKN_SEATMAP_TAKEN_MEANWHILE' : 'TH_SEATMAP_ALERT_FAIL_DESC');
    // After a refusal the occupancy on screen may be out of date, so the maps are asked for again
    // without waiting.
    maps.refetch();
    // A seat that has gone is not worth another try: its modal closes.
    return outcome === 'taken';
  }

  const flow: SeatFlow = {
    allSeatsinCart: segment ? getSeatsPassenger(products, segment) : [],
    fareClass: fareClassOf(segment?.bookingClass),
    flow: TypeFlowSeatmap.BOOKING,
    isNewBF,
    map: map && { ...maps.data, seatMap: [map] },
    party: partyOfBooking(products).map((member, index) => {
      // Party members are paired with passengers by index; a member beyond the end of that list
      // keeps its own name.
      const named = passengers[index];
      return named ? { ...member, name: travelerOf(named).name } : member;
    }),
    passengerNameNumber: passenger?.passengerNameNumber ?? '',
    problem: problemOf(),
    // Called without a seat, save gives the passenger's present one back.
    removeSeat: () => save(),
    segment,
    selectPassenger: (nameNumber) => setShown({ ...shown, nameNumber }),
    takeSeat: save,
  };

  // With three passengers, nextPassenger is undefined at index 2, the last one.
  return {
    flow,
    /** The traveller was sent here for a seat that this passenger still lacks. */
    isSeatDemanded:
      params?.hasZQPlusForceSelectSeats === true &&
      !continueWithSeatUpdateError &&
      segment !== undefined &&
      demandsSeats(segment.fareFamily) &&
      getSeat(passenger?.seat, segment) === '',
    nextPassenger: passengers[passengerIndex + 1]?.passengerNameNumber,
    products,
    segment,
    segmentIndex,
    /** Another flight starts with the first passenger. */
    showSegment: (index: number): void =>
      setShown({ segmentCode: segments[index]?.segmentCode, nameNumber: '' }),
    totalFlights: segments.length,
  };
}
