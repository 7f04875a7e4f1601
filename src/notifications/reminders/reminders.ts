import type { CopyId } from '@/core/copy/dictionary';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import { hasUsedCoupon } from '@/reservation/model/PassengerQueries';
import { currentMinutes } from '@/reservation/model/remainingTime';
import type { LegState } from '@/reservation/model/tripState';
import { tripStateOf } from '@/reservation/model/tripState';
import type { NotificationRequest } from '../service/NotificationManager';

const CHECK_IN_IS_OPEN = 'TH_NOTIFICATIONS_CKI_FIRST_TIME';

/** Hours before departure, and what is said then. */
const SCHEDULE: [number, CopyId][] = [
  [48, CHECK_IN_IS_OPEN],
  [24, 'TH_NOTIFICATIONS_CKI_SECOND_TIME'],
  [12, 'TH_NOTIFICATIONS_CKI_THIRD_TIME'],
  [4, 'TH_NOTIFICATIONS_CKI_FOURTH_TIME'],
];

interface Reminder {
  id: string;
  leg: LegUIModel;
  body: CopyId;
  /** From now. */
  minutes: number;
  /** It says that check-in is open already, and is shown once, when the trip is added. */
  isImmediate: boolean;
}

/** All have a pass for the next flight, and somebody can still check in for one after it. On standby each has its own. */
function isHalfCheckedIn(now: number, trip: FlightDetail, { leg, step }: LegState): boolean {
  if (step || trip.isCKIBySegment() || !leg.isCheckingWindow(now)) return false;
  const flights = trip.getFlightsToFly(now, leg.legCode);
  return trip
    .getPassesFor(now, leg.legCode)
    .holders.some(({ ticketInfo }) =>
      flights.some(({ segmentCode }) => !hasUsedCoupon(ticketInfo, trip.getCodesOfFlight(segmentCode))),
    );
}

/** The legs that wait for a check-in: none that is cancelled, unpaid, refunded, flown or checked in. */
export const legsToRemindOf = (now: number, trip: FlightDetail): LegState[] =>
  tripStateOf(now, trip).legs.filter(
    (state) =>
      state.step?.kind === 'checkin' || state.step?.kind === 'wait' || isHalfCheckedIn(now, trip, state),
  );

/** The reservation's own count, unless the flight has been moved since, or the leg has begun without it. */
function minutesToDeparture(now: number, { facts, leg }: LegState): number | null {
  const counted = currentMinutes(now, leg.remainingTimeToDeparture, leg.lastUpdated);
  const next = leg.getNextDeparture(now);
  const isFirst = next === leg.getFirstSegment();
  const isAsBooked = !facts?.departure.formerDateTime && !facts?.hasNewSchedule;
  if (counted === null || !next || (isFirst && isAsBooked)) return counted;
  const expected = next.minutesToDeparture(now);
  return Math.abs(expected - counted) > 1 ? expected : counted;
}

function remindersOfLeg(now: number, reservationCode: string, state: LegState): Reminder[] {
  const { leg } = state;
  const toDeparture = minutesToDeparture(now, state);
  const toCheckin = leg.minutesToCheckin(now, leg.getNextDeparture(now));
  if (toDeparture === null || toDeparture <= 0 || toCheckin === null) return [];
  const id = `${reservationCode}-${leg.legCode}`;
  const immediate: Reminder = { id, leg, body: CHECK_IN_IS_OPEN, minutes: 0, isImmediate: true };
  const timed = SCHEDULE.map(([hours, body]) => ({
    id: `${id}-${hours}`,
    leg,
    body,
    minutes: toDeparture - hours * 60,
    isImmediate: false,
  })).filter(({ minutes }) => minutes >= Math.max(0, toCheckin));
  return toCheckin <= 0 ? [immediate, ...timed] : timed;
}

/** Every reminder to check in that a trip can still get. */
export const remindersOf = (now: number, trip: FlightDetail): Reminder[] =>
  legsToRemindOf(now, trip).flatMap((state) => remindersOfLeg(now, trip.reservationCode, state));

/** The reservation that a reminder is about; nothing for the id of any other notification. */
export const reservationCodeOfReminder = (id: string): string | undefined => /^([A-Z\d]{6})-/.exec(id)?.[1];

const BOARDING_MINUTES = 40;

export function CknReminderNotification(
  leg: LegUIModel,
  id: string,
  body: string,
  minutes: number,
): NotificationRequest {
  const flights = leg.getFlights();
  const next = leg.getNextDeparture(Date.now()) ?? flights[0];
  const [first, last] = [next, flights.at(-1)].map((flight) => flight?.getFlightToday());
  return {
    id,
    body,
    fireDateComponents: { amountOfTime: minutes, type: 'minute' },
    android: { data: { screen: 'home' } },
    ios: {
      category: 'ZqCkiReminder',
      // The times are those of their airports, although they end as if they were UTC.
      userInfo: {
        arrivalAirport: last?.arrivalAirport,
        arrivalDate: `${last?.arrivalDateTime}.000Z`,
        boardingTime: BOARDING_MINUTES,
        departureAirport: first?.departureAirport,
        departureDate: `${first?.departureDateTime}.000Z`,
        flightCode: leg.legCode,
        flightStatus: {
          airlineCode: first?.operatingCarrier,
          departureDate: first?.departureDateTime,
          flight: first?.operatingFlightCode,
          legCode: leg.legCode,
          segmentCode: first?.segmentCode,
        },
        layover: { total: leg.getLayoverNumber(), totalMinutes: leg.getTotalLayoverDuration() },
        remainingTime: minutes,
        screen: 'home',
      },
    },
  };
}
