/*
 * Joins the search for other flights, the filters and the window of days into the state of a list
 * for one day. The first successful search prepares the filter with a day to start on; only then
 * are flights handed out and does a change of day reach the search.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useMinute } from '@/core/dates/useMinute';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { usePnrDataViewModel } from '../exchange/usePnrDataViewModel';
import { useAlternatives } from '../filters/useAlternatives';
import { useFilters } from '../filters/useFilters';
import { needsOtherLeg } from '../rules/room';
import { useIropsViewModel } from '../rules/useIropsViewModel';
import { OrderBy, TypeModal } from '../store/filterIropsSlice';
import { daysAround } from './dateWindow';

const dayOf = ({ departureDateTime }: LegEntry): string => departureDateTime.slice(0, 10);
/**
 * The codes of all segments in order, so two flights are equal only if every segment is.
 */
const codesOf = ({ leg }: Pick<LegEntry, 'leg'>): string => leg.getAllSegmentCodesArray().join();

/** One search covers the days around the disrupted flight; a day beyond them is searched when it is chosen. */
export function useAlternativeFlights() {
  const now = useMinute();
  const { currentFlight } = useFlightDetail();
  const { lastName, reservationCode } = currentFlight;
  const disruption = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  const { filteredFlights, flights, search } = useAlternatives();
  const { apply, edit, filter, prepare, resetAll } = useFilters();
  const [isReady, setIsReady] = useState(false);
  usePnrDataViewModel({ automaticFetch: true });

  const days = daysAround(now, currentFlight, disruption);
  const { segmentCode } = disruption;
  const booked = currentFlight.getSegmentBySegmentCode(segmentCode)?.departureDateTime.slice(0, 10) ?? '';

  const openFilter = useEffectEvent(() => {
    const found = flights.map(dayOf).sort();
    // Starts on the booked day or the next one with flights, else on the last day found. Booked
    // for 2027-03-11 with flights on 03-09 and 03-12, it opens on 03-12; with 03-09 alone, on
    // 03-09.
    prepare({
      options: flights.map((flight) => [flight]),
      date: found.find((day) => day >= booked) ?? found.at(-1) ?? booked,
      days,
    });
    setIsReady(true);
  });
  useEffect(() => {
    // isReady is never set back, so a later search does not overwrite the day that the traveller
    // chose.
    if (search.isSuccess && !isReady) openFilter();
  }, [isReady, search.isSuccess]);

  const day = filter.date;
  const searchDay = useEffectEvent((departureDate: string) => {
    const found = flights.map(dayOf).sort();
    // A day between the first and the last found counts as covered even if it has no flights
    // itself. With nothing found, no day is covered.
    const isCovered = found.some((each) => each >= departureDate) && (found[0] ?? '') <= departureDate;
    if (!isCovered) void search.refetchWithUpdatedBody({ segmentCode, departureDate });
  });
  useEffect(() => {
    if (isReady && day) searchDay(day);
  }, [day, isReady]);

  const proposed = search.searchFlight.bestMatchItinerary?.segments?.segment;
  const isBestMatch = (flight: LegEntry): boolean =>
    proposed?.map((segment) => segment.segmentCode).join() === codesOf(flight);
  // Copied first, as sort works in place. It is stable, so behind the best match the others keep
  // their order.
  const shown =
    filter.orderBy === OrderBy.RECOMMENDED
      ? [...filteredFlights].sort((one, other) => Number(isBestMatch(other)) - Number(isBestMatch(one)))
      : filteredFlights;

  return {
    chooseDay: (next: string): void => {
      edit({ date: next });
      apply(TypeModal.DateRange);
    },
    day,
    days,
    flights: isReady ? shown : [],
    hasFailed: search.isError,
    hasFlightsOfDay: flights.some((flight) => dayOf(flight) === day),
    isBestMatch,
    /** On this day the traveller could fly, did they not take another flight of the trip. */
    isHemmedIn:
      day !== null && needsOtherLeg(now, currentFlight, currentFlight.getLegBySegmentCode(segmentCode), day),
    isLoading: search.isFetching || (!isReady && !search.isError),
    resetFilters: resetAll,
    searchAgain: () => void search.refetch(),
  };
}
