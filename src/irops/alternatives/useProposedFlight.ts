import { useEffect, useEffectEvent, useState } from 'react';
import { localTimeAt } from '@/core/dates/airportTime';
import { useMinute } from '@/core/dates/useMinute';
import { wallClock } from '@/core/dates/wallClock';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { SearchFlightTransform } from '../exchange/searchFlightTransform';
import { readExchange } from '../exchange/session';
import { useSearchFlightIrops } from '../exchange/useSearchFlightIrops';
import { needsOtherLeg } from '../rules/room';
import { assignedFlight } from './assignedFlight';

/** Days after the disrupted flight's on which another is looked for, one after the other. */
const DAYS_TO_TRY = [0, 1, 2];

/** Other flights were found, there are none, or nobody knows. */
type SearchEnd = 'found' | 'none' | 'failed';

/** The flight that the airline offers in place of a disrupted one: the assigned one, else the best that is found. */
export function useProposedFlight(trip: FlightDetail, segmentCode: string, isSettled: boolean) {
  const now = useMinute();
  const search = useSearchFlightIrops();
  const { bestMatchItinerary, itineraryOptions } = search.searchFlight;
  const assigned = assignedFlight(now, trip, segmentCode);
  const [end, setEnd] = useState<SearchEnd>();

  const segment = trip.getSegmentBySegmentCode(segmentCode);
  const today = localTimeAt(now, segment?.departureAirportTimeZoneId).slice(0, 10);
  const from = [today, segment?.departureDateTime.slice(0, 10) ?? ''].sort().at(-1);
  const days = DAYS_TO_TRY.map((after) => wallClock(from).add(after, 'day').format('YYYY-MM-DD'));

  const findFlights = async (): Promise<SearchEnd | undefined> => {
    if (!segment) return undefined;
    setEnd(undefined);
    for (const departureDate of days) {
      const { data, isError } = await search.refetchWithUpdatedBody({ segmentCode, departureDate });
      // Neither found nor failed: another search has taken the place of this one, and tells how it ended.
      if (!data && !isError) return undefined;
      if (isError || data?.bestMatchItinerary || data?.itineraryOptions.length) {
        setEnd(isError ? 'failed' : 'found');
        return isError ? 'failed' : 'found';
      }
    }
    setEnd('none');
    return 'none';
  };

  const isAssigned = assigned !== undefined;
  const begin = useEffectEvent(() => {
    // Who comes back from the other flights finds the offer as it was.
    if (readExchange().searched) setEnd('found');
    else void findFlights();
  });
  useEffect(() => {
    // An assigned flight can be taken at once; others are looked for when the traveller wants to see them.
    if (segmentCode && !isAssigned && !isSettled) begin();
  }, [segmentCode, isAssigned, isSettled]);

  const options = bestMatchItinerary ? [bestMatchItinerary] : itineraryOptions.slice(0, 1);
  return {
    isAssigned,
    flight: assigned ?? SearchFlightTransform.getAllFlight(now, options)[0],
    isSearching: search.isFetching || (!isAssigned && end === undefined),
    end,
    findFlights,
    /** Another leg of the trip takes the time for the days on which a flight was looked for. */
    isHemmedIn: days.some((day) => needsOtherLeg(now, trip, trip.getLegBySegmentCode(segmentCode), day)),
  };
}
