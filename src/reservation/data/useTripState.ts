import { useMinute } from '@/core/dates/useMinute';
import type { TripState } from '../model/tripState';
import { tripStateOf } from '../model/tripState';
import { useFlightDetail } from './useFlightDetail';

/** How the trip stands that `useFlightDetail` gives for the same names; anew each minute. */
export const useTripState = (names?: Parameters<typeof useFlightDetail>[0]): TripState =>
  tripStateOf(useMinute(), useFlightDetail(names).currentFlight);
