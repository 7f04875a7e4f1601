import { minutesBetween, momentAt } from '@/core/dates/airportTime';
import type { HiddenStopRecord } from './record';
import type { SegmentFields } from './SegmentUIModel';
import { SegmentUIModel } from './SegmentUIModel';

/** How long a stop lasts: as it says itself, or by its times. Both are of one clock, so any zone gives the same minutes. */
export const minutesAtStop = ({ arrivalDateTime, departureDateTime, duration }: HiddenStopRecord): number =>
  Number(duration) || minutesBetween(momentAt(arrivalDateTime), momentAt(departureDateTime)) || 0;

/**
 * The two parts of a segment with a stop at which the traveller stays on board, each under its own code: plain
 * records, not models. Nothing for a segment without such a stop.
 */
export function splitAtHiddenStop(segment: SegmentUIModel): [SegmentFields, SegmentFields] | null {
  // These are of the whole.
  const { bookedTimes: _times, flightStatus: _status, replacedBy: _change, ...fields } = segment;
  const stop = segment.hiddenStop;
  if (!stop) return null;
  return [
    {
      ...fields,
      arrivalAirport: stop.airport,
      arrivalDateTime: stop.arrivalDateTime,
      originalArrivalTime: stop.arrivalDateTime,
      segmentCode: stop.departureSegment,
    },
    {
      ...fields,
      departureAirport: stop.airport,
      departureDateTime: stop.departureDateTime,
      originalDepartureTime: stop.departureDateTime,
      segmentCode: stop.arrivalSegment,
    },
  ];
}

/** The segments as a list shows them, one entry for each flight between two airports. */
export function listSegments(segments: readonly SegmentUIModel[]): SegmentUIModel[] {
  let isLayover = false;
  return segments.flatMap((segment, index) => {
    const halves = splitAtHiddenStop(segment);
    isLayover ||= halves !== null || segment.layoverDuration > 0;
    if (!halves) return [new SegmentUIModel({ ...segment, isLayover, segmentPosition: index })];
    const [first, second] = halves;
    const ofBoth = { isHiddenSegment: true, isLayover, originalSegmentCode: segment.segmentCode };
    return [
      new SegmentUIModel({
        ...first,
        ...ofBoth,
        isFirstHidden: true,
        isHiddenStop: true,
        layoverDuration: segment.hiddenStop ? minutesAtStop(segment.hiddenStop) : 0,
        segmentPosition: index,
      }),
      new SegmentUIModel({ ...second, ...ofBoth, segmentPosition: index + 1 }),
    ];
  });
}
