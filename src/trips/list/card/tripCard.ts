import { mayOfferCheckin } from '@/checkin/trip-card/useCheckinStatus';
import type { CopyId } from '@/core/copy/dictionary';
import type { useTranslate } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { formatArrivalDepartureDates } from '@/core/dates/tripDates';
import { copyIdByFareFamily, MIXED } from '@/core/reservation/fareFamilyNames';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { TripType } from '@/core/reservation/tripType';
import type { IconName } from '@/icons/iconNames';
import { leftBehindWords } from '@/reservation/leg-card/leftBehindWords';
import type { LegNotice } from '@/reservation/leg-card/legNotices';
import { noticesOf } from '@/reservation/leg-card/legNotices';
import { boardingWordsOf, legWordsOf } from '@/reservation/leg-card/legWords';
import type { StepTone } from '@/reservation/leg-card/stepWords';
import { cancelledElsewhereWords, stepWordsOf, toneOfStep } from '@/reservation/leg-card/stepWords';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { leftBehindOf } from '@/reservation/model/leftBehind';
import type { TripState } from '@/reservation/model/tripState';
import { tripStateOf } from '@/reservation/model/tripState';

interface Surroundings {
  translateNow: ReturnType<typeof useTranslate>;
  /** The present minute. */
  now: number;
  cityOf: (airport: string) => string;
  /** The storefront treats trips on several tickets as such. */
  showMultiplesTickets: boolean;
}

/** Words for the next two days, which say more than a date. */
const NEAR_DAYS: CopyId[] = ['TH_MY_TRIPS_TODAY', 'TH_MY_TRIPS_TOMORROW'];

const STEP_ICONS: Record<StepTone, IconName> = {
  urgent: 'SystemControlsWarningfilled16',
  open: 'SystemControlsCheckcircleGreen16',
  quiet: 'SystemControlsSchedule16',
};

const stepNote = (words: string, tone: StepTone): LegNotice => ({
  text: asIs(words),
  icon: STEP_ICONS[tone],
  isUrgent: tone === 'urgent',
});

/** The cancelled flights of other legs, then the next step. Paying has a banner, check-in a button, the gate a line. */
function stepNotesOf({ cancelled, current }: TripState, { cityOf, translateNow }: Surroundings): LegNotice[] {
  const elsewhere = cancelled
    .filter((leg) => leg !== current)
    .map(({ step }) => stepNote(cancelledElsewhereWords(step, cityOf, translateNow), 'urgent'));
  const step = current?.step;
  if (!step || ['pay', 'expired', 'unsold', 'checkin', 'wait'].includes(step.kind)) return elsewhere;
  const { detail, title } = stepWordsOf(step, '', translateNow, cityOf);
  return [...elsewhere, stepNote(step.kind === 'board' && step.gate ? detail : title, toneOfStep(step))];
}

/** The airline has found another flight for the traveller of a disrupted one. */
const isNewFlightAssigned = (trip: FlightDetail): boolean =>
  !trip.isRefunded && trip.remarks.some((remark) => /\bIROPS APP\b/.test(remark?.text ?? ''));

const NOTES: (LegNotice & { isTrue: (trip: FlightDetail, state: TripState) => boolean })[] = [
  {
    text: 'IROPS_NEW_FLIGHT_SUCCESS',
    icon: 'SystemControlsCheckcircleGreen16',
    isTrue: (trip, { current }) => isNewFlightAssigned(trip) && !current?.facts?.arrival.isOff,
  },
  {
    text: 'TH_MY_TRIPS_NO_FLIGHTS',
    icon: 'SystemControlsInfo16',
    isTrue: (trip, { current }) => trip.hasErrorItinerary === true || !current?.facts,
  },
  {
    text: 'TH_MY_TRIPS_NO_PASSENGERS',
    icon: 'SystemControlsInfo16',
    isTrue: (trip) => trip.passengers.length === 0,
  },
];

/** The status on the card. Of a trip that has lost a later flight it tells that: "Scheduled" would be read first. */
function badgeOf(
  { tripType }: FlightDetail,
  { cancelled, current, legs, status }: TripState,
): { status: string; text?: CopyId } {
  const isLaterLost = current && cancelled.some((leg) => legs.indexOf(leg) > legs.indexOf(current));
  if (status !== FLIGHT_STATUS.SCHEDULED || !isLaterLost) return { status };
  return {
    status: FLIGHT_STATUS.CANCELLED,
    text: tripType === TripType.ROUND_TRIP ? 'TH_MY_TRIPS_RETURN_CANCELED' : 'TH_MY_TRIPS_LATER_CANCELED',
  };
}

/** What the card of a trip shows, in the current language. */
export function tripCardOf(trip: FlightDetail, surroundings: Surroundings) {
  const { now, showMultiplesTickets, translateNow } = surroundings;
  const state = tripStateOf(now, trip);
  const { current } = state;
  const facts = current?.facts;
  // As on the trip's own screen, an infant on a lap counts; `passengerNumbers` counts seats.
  const passengers = trip.getPassengersToFly().length;
  const fares = trip.getAllFareFamilyOfLeg(current?.leg.legCode);
  const fare = copyIdByFareFamily(fares.length > 1 ? MIXED : fares[0]);
  const nearDay = state.isOver ? undefined : NEAR_DAYS[current?.daysAway ?? -1];
  const dates = nearDay
    ? translateNow(nearDay)
    : formatArrivalDepartureDates(state.dates.first, state.dates.last, trip.tripType);
  const notices = facts ? noticesOf({ facts, trip, showMultiplesTickets }) : [];
  return {
    /** Where the trip goes: the picture and the name of the card. */
    arrivalAirport: trip.getFirstLeg()?.getEnds().destination ?? '',
    dates,
    /** "Tomorrow · 2 passengers · Classic" */
    summary: [
      dates,
      passengers > 0 && translateNow('TH_MY_TRIPS_PASSENGERS', { count: passengers }),
      fare && translateNow(fare),
    ]
      .filter(Boolean)
      .join(' · '),
    legCode: current?.leg.legCode ?? '',
    step: current?.step,
    /** Check-in is not open yet: the card needs nothing of it but the countdown. */
    isWaiting: current?.step?.kind === 'wait' && !trip.isCKIBySegment(),
    /** Somebody can check in, or has a pass: only then the card loads the buttons of check-in. */
    hasCheckin: current !== undefined && mayOfferCheckin(now, trip, current),
    badge: { ...badgeOf(trip, state), movedBy: facts?.movedBy },
    /** The flight that the traveller is on or takes next. */
    next: facts && legWordsOf(facts, translateNow),
    /** Far ahead only where the traveller goes on from: the times above are those of the whole way. */
    boarding:
      facts && (current.isLive || facts.boarding?.airport) ? boardingWordsOf(facts, translateNow) : null,
    notes: [
      ...stepNotesOf(state, surroundings),
      ...(current ? leftBehindOf(now, trip, current) : []).map((left) =>
        stepNote(leftBehindWords(left, translateNow).title, 'urgent'),
      ),
      ...NOTES.filter(({ isTrue }) => isTrue(trip, state)),
      // The next step tells of a missed connection already.
      ...notices.filter(({ text }) => text !== 'TH_LEG_CONNECTION_MISSED'),
    ],
  };
}

export type TripCard = ReturnType<typeof tripCardOf>;
