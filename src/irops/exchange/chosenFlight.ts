import { isRecord } from '@/core/validation/recordSchema';
import type { LegInput } from '@/reservation/model/LegUIModel';
import type { ReservationRecord } from '@/reservation/model/record';

/** What tells of the old flight alone: how it stands, and when it should have left. */
const OF_THE_OLD_FLIGHT: ReadonlySet<string> = new Set([
  'boardingGate',
  'boardingTerminal',
  'hiddenStop',
  'lastUpdated',
  'originalArrivalTime',
  'originalDepartureTime',
  'remainingSegmentTimeToCheckin',
  'remainingSegmentTimeToDeparture',
  'remainingTimeToCheckin',
  'remainingTimeToDeparture',
  'replacedBy',
  'scheduledDepartureTime',
  'segmentFlightStatus',
  'segmentStatusCode',
  'status',
  'windowLegStatus',
  'windowSegmentStatus',
]);

const isBlank = (value: unknown): boolean =>
  value === undefined || value === null || value === '' || value === '--';

function filled(alternative: unknown, current: unknown): unknown {
  if (!isRecord(alternative) || !isRecord(current)) return alternative;
  const merged: Record<string, unknown> = { ...alternative };
  for (const [field, value] of Object.entries(current)) {
    const own = alternative[field];
    if (Array.isArray(value))
      merged[field] = Array.isArray(own) ? own.map((entry, index) => filled(entry, value[index])) : [];
    else if (isBlank(own) && !OF_THE_OLD_FLIGHT.has(field)) merged[field] = value;
  }
  return merged;
}

/** The alternative legs, with what they don't say taken from the booked ones in their place. */
export function currentFlightTransformer(
  currentLegs?: readonly LegInput[] | null,
  alternativeLegs?: readonly LegInput[] | null,
): LegInput[] {
  if (!alternativeLegs) return [...(currentLegs ?? [])];
  return alternativeLegs.map((leg, index) => filled(leg, currentLegs?.[index]) as LegInput);
}

/** A flight as the exchange keeps it: a plain record of these legs, which may come as models. */
export const flightOfLegs = (legs: readonly LegInput[], trip?: ReservationRecord): ReservationRecord =>
  JSON.parse(JSON.stringify({ ...trip, bookedLegCollection: legs, oldBookedLegCollection: [] }));

/** What the exchange learns of a chosen leg; the booked leg in whose place it comes lends what it does not say. */
export const chosenFlight = (leg: LegInput, trip?: ReservationRecord, bookedLeg?: LegInput) => ({
  selectedAlternativeLeg: flightOfLegs([leg]),
  /** It holds the travellers too, for the seat map and the summary. */
  selectedAlternativeFlight: flightOfLegs(currentFlightTransformer(bookedLeg && [bookedLeg], [leg]), trip),
  selectedSeats: [],
});
