import { isSegmentAvailableToChooseSeat } from '@/core/dates/calendar';
import { aircraftsData } from '@/core/reservation/aircraftsData';
import { CLOSED_WORDS } from '@/reservation/cards/closedWords';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { getBlockedByGroundhandled } from '@/reservation/model/groundhandled';
import type { SalesRules } from '@/reservation/model/offers';
import { whyClosed } from '@/reservation/model/offers';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import type { SeatMapProblem } from '../seatFlow';
import { operatedBy, UNAVAILABLE } from '../seatFlow';

interface Circumstances {
  /** Of a booked trip; a flight that is yet to be booked has none. */
  rules?: SalesRules;
  isSectionList?: boolean;
  /** The screen that opened the map has already found it too late to choose. */
  isErrorDate?: boolean;
}

/** Why the seats of a trip's flight cannot be chosen; nothing when they can. */
export function tripProblemOf(
  now: number,
  trip: FlightDetail,
  segment: SegmentUIModel | undefined,
  { isErrorDate, isSectionList, rules }: Circumstances = {},
): SeatMapProblem | undefined {
  if (!segment) return UNAVAILABLE;
  const { aircraftType } = segment.getFlightToday();
  if (aircraftsData[aircraftType]?.isDrawnInBookingOnly && !isSectionList) return UNAVAILABLE;
  if (getBlockedByGroundhandled(now, trip, segment.segmentCode))
    return { title: 'TH_SEATMAP_GH_ERROR', message: 'TH_SEATMAP_GH_ERROR_DESC' };
  if (trip.isStandBy) return { title: 'TH_SEATMAP_STANDBY_TITLE', message: 'TH_SEATMAP_STANDBY_DESC' };

  const isCheckedIn = rules?.hideSeatsPostCheckin && trip.somePaxHasCKINBySegment(segment.segmentCode);
  if (isCheckedIn && isSectionList) return UNAVAILABLE;
  const flight = trip.getFlightInPlaceOf(segment.segmentCode) ?? segment;
  if (!flight.isOperatedByZq()) return operatedBy(flight.operatingCarrier);
  const reason = rules && whyClosed(now, trip, 'seat', segment, rules);
  if (reason) return { ...UNAVAILABLE, message: CLOSED_WORDS[reason] };
  const isClosed =
    !rules && (isSegmentAvailableToChooseSeat(now, segment) || !segment.getSegmentAvailableForManage(now));
  return isCheckedIn || isErrorDate || isClosed ? UNAVAILABLE : undefined;
}

/** The first flight whose seats can be chosen; where there is none, the next that leaves. */
export function firstToSeat(
  now: number,
  trip: FlightDetail,
  circumstances?: Circumstances,
): SegmentUIModel | undefined {
  const segments = segmentsOf(trip);
  return (
    segments.find((segment) => !tripProblemOf(now, trip, segment, circumstances)) ??
    segments.find((segment) => segment.getSegmentAvailableForManage(now)) ??
    segments[0]
  );
}

export const segmentsOf = (trip: FlightDetail): SegmentUIModel[] =>
  trip.legCollection.flatMap(({ segments }) => segments);
