import { useQuery } from '@tanstack/react-query';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aFlag, aRecord } from '@/core/validation/expected';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';

const FRONT_CABIN = 'J';
const MINUTE = 60_000;

/** The flights of the front cabin for which it is neither too early nor too late to choose a meal. */
interface MealRequest {
  segments: { cabinClass: string; remainingSegmentTimeToDeparture: number; segmentCode: string }[];
}

interface Window {
  flight: FlightDetail;
  /** Meals are chosen between these two, in minutes before the departure. */
  maxLimitToMealPreselect: number;
  minLimitToMealPreselect: number;
}

/** The request about the flights that qualify; null where the trip has none. */
export function toApiModel(
  now: number,
  { flight, maxLimitToMealPreselect, minLimitToMealPreselect }: Window,
): MealRequest | null {
  const elapsed = Math.trunc((now - Date.parse(flight.lastUpdated ?? '')) / MINUTE);
  const segments = flight.legCollection
    .flatMap(({ legCode, segments }) => {
      const toFly = flight.getFlightsToFly(now, legCode).flatMap(({ bookedCodes }) => bookedCodes);
      return segments.filter(({ segmentCode }) => toFly.includes(segmentCode));
    })
    .flatMap(({ cabinClass, remainingSegmentTimeToDeparture: stored, segmentCode }) => {
      const remaining = stored === null ? Number.NaN : stored - elapsed;
      const isOpen = minLimitToMealPreselect <= remaining && remaining <= maxLimitToMealPreselect;
      return cabinClass === FRONT_CABIN && isOpen
        ? { cabinClass, remainingSegmentTimeToDeparture: remaining, segmentCode }
        : [];
    });
  return segments.length > 0 ? { segments } : null;
}

interface Question {
  bodyRQ: MealRequest;
  trip: FlightDetail;
}

const fetchEligibilityMealPreSelect = service<Question, { isEligible: boolean }>({
  name: 'eligibilityMealPreselect',
  family: 'MYTRIPS',
  method: 'POST',
  path: 'tb/meals/routemeals',
  headers: ({ trip }) => ({
    'Content-Type': 'application/json',
    'User-Agent': getUserAgent(),
    channel: 'TH-APP',
    flow: 'myb',
    storeFront: 'es',
    'x-transactionId': trip.transactionId,
  }),
  body: ({ bodyRQ }) => bodyRQ,
  expects: aRecord({ isEligible: aFlag }),
  event: {
    recorder: 'tripHub',
    names: ({ trip: { lastName, reservationCode } }) => ({ lastName, reservationCode }),
    transactionId: ({ trip }) => trip.transactionId,
  },
});

/** What the first screen asks for first is not to wait for this. */
const HEAD_START = 2000;

interface Options {
  lastName: string;
  reservationCode: string;
  startFetching?: boolean;
}

/** Whether the travellers may choose their meals now, and how many minutes they have left for it. */
export function useEligibilityMealPreSelect({ lastName, reservationCode, startFetching = true }: Options) {
  const now = useMinute();
  const { currentFlight: trip } = useFlightDetail({ lastName, pnr: reservationCode });
  const { maxLimitToMealPreselect, minLimitToMealPreselect, showMealPreselect } = useStorefront();
  const bodyRQ = toApiModel(now, { flight: trip, maxLimitToMealPreselect, minLimitToMealPreselect });
  const withoutMeal = trip.passengers2.find((passenger) => !passenger.hasMeal() && passenger.takesSeat());
  const isWanted =
    showMealPreselect && startFetching && trip.reservationCode !== '' && withoutMeal !== undefined;
  const { data, isError, isLoading } = useQuery({
    queryKey: ['eligibilityMealPreSelect', trip.reservationCode],
    meta: { of: 'trip' },
    queryFn: async () => {
      await new Promise((resolve) => setTimeout(resolve, HEAD_START));
      return bodyRQ && fetchEligibilityMealPreSelect({ bodyRQ, trip });
    },
    enabled: isWanted && bodyRQ !== null,
    retry: false,
  });
  const [first] = bodyRQ?.segments ?? [];
  return {
    eligibilityData: data,
    hasError: isError,
    /** The first who can still choose one. */
    firstName: withoutMeal?.getDisplayFirstName() ?? '',
    isLoading,
    /** Null once a meal can't or needn't be chosen, whatever was answered before. */
    minutesLeft:
      isWanted && first && data?.isEligible
        ? first.remainingSegmentTimeToDeparture - minLimitToMealPreselect
        : null,
  };
}
