import type { LegUIModel } from './LegUIModel';
import type { LegRecord, SegmentRecord } from './record';
import type { SegmentUIModel } from './SegmentUIModel';

/** A flight as the reservation has it, without what the model has added of schedule changes and live statuses. */
export const toSegmentRecord = ({
  bookedCodes: _codes,
  bookedTimes: _times,
  flightStatus: _status,
  lastUpdated: _told,
  replacedBy: _flights,
  ...record
}: SegmentUIModel): SegmentRecord => record;

/** A leg in a request: services know nothing of the model's own fields. */
export const toLegRecord = ({ isCheckinBySegment: _own, segments, ...record }: LegUIModel): LegRecord => ({
  ...record,
  segments: segments.map(toSegmentRecord),
});
