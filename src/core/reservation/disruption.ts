import type { CopyId } from '../copy/dictionary';
import { dayjs } from '../dates/language';
import { dateTimeFormatAn } from '../dates/tripDates';
import { FLIGHT_STATUS, isEarlyOrDelayed } from './flightStatus';

type Maybe<Value> = Value | null | undefined;

/** What the disruption screens ask of a reservation; the reservation model answers all of it. */
interface DisruptedTrip<Segment> {
  getSegmentBySegmentCode(segmentCode: string): Maybe<Segment>;
  getSegmentByOriginDestination(originDestination: string): Maybe<Segment>;
  getAffectationOnlySC(): { legDelayed?: unknown };
  getSegmentAffectationOnlySC(): Maybe<Segment>;
  getSegmentDelayed(now: number): Maybe<Segment>;
  getSegmentEarly(now: number): Maybe<Segment>;
  getSegmentCanceled(now: number): Maybe<Segment>;
  getFirstLeg(): Maybe<{ getFirstSegment(): Maybe<Segment> }>;
}

interface RetimedTrip {
  getSegmentDelayedProtection(now: number): Maybe<{ departureDateTime?: string | null }>;
  getDelayedData(now: number): { departureDateTime?: string | null };
  getEarlyData(now: number): { departureDateTimeEarly?: string | null };
}

/** The segment that a disruption is about: the one asked for, else the one its status points at. */
export function getIropsSegment<Segment>(
  now: number,
  trip: DisruptedTrip<Segment>,
  status: Maybe<string>,
  code?: string,
): Maybe<Segment> {
  const affected = (): Maybe<Segment> => {
    if (code) return trip.getSegmentBySegmentCode(code) ?? trip.getSegmentByOriginDestination(code);
    if (status === FLIGHT_STATUS.EARLY) return trip.getSegmentEarly(now);
    if (status !== FLIGHT_STATUS.DELAYED) return trip.getSegmentCanceled(now);
    return trip.getAffectationOnlySC().legDelayed
      ? trip.getSegmentAffectationOnlySC()
      : trip.getSegmentDelayed(now);
  };
  return affected() ?? trip.getFirstLeg()?.getFirstSegment();
}

/** When the disrupted flight leaves now, or "--". */
// Kept, though nothing uses it yet.
export function getDepartureTime(
  now: number,
  trip: RetimedTrip,
  status: Maybe<string>,
  departure?: string | null,
): string {
  const retimed = isEarlyOrDelayed(status)
    ? departure || trip.getSegmentDelayedProtection(now)?.departureDateTime
    : undefined;
  return (
    dateTimeFormatAn(
      retimed || trip.getDelayedData(now).departureDateTime || trip.getEarlyData(now).departureDateTimeEarly,
    ) || '--'
  );
}

interface Reassignment {
  isSeatsError: boolean;
  hasSeatsUnavailable: boolean;
  isAncillariesError: boolean;
  hasPaidBaggage: boolean;
  hasPaidExtras: boolean;
  hasSameNumberOfSegments: boolean;
  wasSeatsServiceCalled: boolean;
}

interface ReassignmentDisclaimer {
  type: 'seats' | 'baggage' | 'extras';
  hasError: boolean;
  icon: string;
  title: CopyId;
  body: CopyId;
}

/** What a confirmed rebooking could not carry over; callers show the ones with an error. */
export const errorsDisclaimerConfirmation = (reassignment: Reassignment): ReassignmentDisclaimer[] => [
  {
    type: 'seats',
    hasError:
      reassignment.isSeatsError ||
      reassignment.hasSeatsUnavailable ||
      (reassignment.wasSeatsServiceCalled && !reassignment.hasSameNumberOfSegments),
    icon: 'WarningSeats',
    title: 'IROPS_REASSIGN_SEATS_UNSUCCESS_TITLE',
    body: 'IROPS_REASSIGN_SEATS_UNSUCCESS_BODY',
  },
  {
    type: 'baggage',
    hasError: reassignment.isAncillariesError && reassignment.hasPaidBaggage,
    icon: 'WarningBags',
    title: 'IROPS_REASSIGN_BAGS_UNSUCCESS_TITLE',
    body: 'IROPS_REASSIGN_BAGS_UNSUCCESS_BODY',
  },
  {
    type: 'extras',
    hasError: reassignment.isAncillariesError && reassignment.hasPaidExtras,
    icon: 'WarningExtras',
    title: 'IROPS_REASSIGN_EXTRAS_UNSUCCESS_TITLE',
    body: 'IROPS_REASSIGN_EXTRAS_UNSUCCESS_BODY',
  },
];

/** The time stamp of a reservation remark: now, by the phone's clock. */
export const formatDateRemark = (withBlank = true): string =>
  dayjs().format(withBlank ? 'DDMMYY HHmm' : 'DDMMYYHHmm');
