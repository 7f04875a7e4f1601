import { recordsOf } from '@/core/validation/recordModel';
import type { ZoneOf } from '@/reservation/flight-details/segments/listedFlights';
import type { HiddenStopRecord } from '@/reservation/model/record';
import type { SegmentFields } from '@/reservation/model/SegmentUIModel';
import { SegmentUIModel } from '@/reservation/model/SegmentUIModel';

/** A flight on offer, as a search answers it, with what the traveller has chosen for it. */
export type BookingSegment = SegmentFields & {
  /** Minutes in the air. */
  duration?: number;
  /** Stops at which the traveller stays on board. */
  stopAirports?: HiddenStopRecord[];
  /** Key of the cabin; missing while nobody knows in which one the chosen fare is sold. */
  bookingCabin?: string;
  subjectToGovernmentApproval?: boolean;
};

export interface BookingLeg {
  segments: BookingSegment[];
}

/** The legs of a flight that was handed over as JSON text; none of a text that makes no sense. */
export function legsOf(flight: string): BookingLeg[] {
  try {
    const { legCollection } = JSON.parse(flight) as { legCollection?: unknown };
    return recordsOf<Partial<BookingLeg>>(legCollection).map((leg) => ({
      // The model gives what is missing a default, and keeps what only a search knows.
      segments: recordsOf<BookingSegment>(leg.segments).map((segment) => ({
        ...segment,
        ...new SegmentUIModel(segment),
      })),
    }));
  } catch {
    return [];
  }
}

/** Whether the cabin of every flight of the leg is known; stops and approvals are told only then. */
export const isCabinKnown = ({ segments }: BookingLeg): boolean =>
  segments.every(({ bookingCabin }) => Boolean(bookingCabin?.trim()));

/** The flights as trips have them; a search names no time zones. */
export function segmentsOf(leg: BookingLeg, zoneOf: ZoneOf): SegmentUIModel[] {
  const hasStops = isCabinKnown(leg);
  return leg.segments.map(
    (segment) =>
      new SegmentUIModel({
        ...segment,
        arrivalAirportTimeZoneId: zoneOf(segment.arrivalAirport),
        departureAirportTimeZoneId: zoneOf(segment.departureAirport),
        flightDuration: segment.flightDuration || segment.duration,
        hiddenStop: segment.hiddenStop ?? (hasStops ? segment.stopAirports?.[0] : null),
      }),
  );
}
