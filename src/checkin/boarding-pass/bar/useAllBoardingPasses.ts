import { useSyncExternalStore } from 'react';
import { followQueries } from '@/core/cache/followQueries';
import { useMinute } from '@/core/dates/useMinute';
import { turnOf } from '@/reservation/data/ReservationsList';
import { FLIGHT_DETAIL, FLIGHT_STATUS_KEY, readReservation } from '@/reservation/data/reservationCache';
import { lastTripFrom } from '@/reservation/data/tripFrom';
import { CheckinStep } from '../../models/CheckinStep';
import { flightsToBoard } from '../../models/checkinProgress';
import type { CheckinRecord } from '../../models/checkinRecord';
import { CONFIRM_PASSENGERS } from '../../store/checkinKeys';
import { heldResults } from './heldResults';

/** Each held answer that has a pass, with its trip; a trip is found by its code, however the last name was written. */
export const heldPasses = (now: number) =>
  heldResults().flatMap(({ queryKey: [, pnr], state }) => {
    const result = new CheckinStep(state.data as CheckinRecord);
    if (typeof pnr !== 'string' || !result.isBPAvailableByLeg()) return [];
    const record = readReservation({ lastName: result.lastName, pnr });
    const trip = record && lastTripFrom(record);
    const { legCode } = result.getLegCode();
    // Where a connection was replaced, the passes of the other flights still count.
    const flights = result
      .getAllSegmentsWithSomeCKIData()
      .flatMap(({ segmentCode }) => trip?.getSegmentByCode(legCode, segmentCode) ?? []);
    // By the live times: a late flight is still the next one when its connection is all that the timetable has left.
    const segment = flights.find((each) => each.isBeforeDepartureDate(now)) ?? flights.at(-1);
    const isMissed = segment?.isCancelled() === true && !segment.isBeforeDepartureDate(now);
    return { pnr, legCode, trip, result, segment, isMissed };
  });

/** What the held passes are read from. */
export const followPasses = followQueries(CONFIRM_PASSENGERS, FLIGHT_DETAIL, FLIGHT_STATUS_KEY);

/** Code, last name, leg and flight as one text: it is compared whenever one of those changes. */
function nextPass(now: number): string {
  const [next] = heldPasses(now)
    .filter(
      ({ trip, legCode, segment }) =>
        segment &&
        trip?.isBPAvailableByLeg(now, legCode) &&
        flightsToBoard(now, trip, legCode).includes(segment) &&
        !trip.isPastLeg(now, legCode) &&
        // Of a refunded trip only passes of flown flights are left, and whoever was refused at the gate has none.
        !trip.isRefunded &&
        trip.getLegDenied()?.legCode !== legCode,
    )
    .sort(
      (one, other) =>
        Number(one.isMissed) - Number(other.isMissed) ||
        turnOf(now, one.segment) - turnOf(now, other.segment),
    );
  return next ? [next.pnr, next.trip?.lastName, next.legCode, next.segment?.segmentCode].join('\n') : '';
}

/** The leg with passes that is flown next by the live times; a flown or missed one gives way to the next. */
export function useAllBoardingPasses() {
  const now = useMinute();
  const names = useSyncExternalStore(followPasses, () => nextPass(now)).split('\n');
  const [reservationCode = '', currentLastName = '', legCode = '', currentSegmentCode = ''] = names;
  return {
    reservationCode,
    currentLastName,
    legCode,
    currentSegmentCode,
    renderStickyBP: names.every(Boolean),
  };
}
