import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { flightDetailLegsSelector } from '@/reservation/data/flightDetailLegsSelector';
import type { LegInput } from '@/reservation/model/LegUIModel';
import type { SegmentInput } from '@/reservation/model/SegmentUIModel';
import type { ItineraryOptionClass } from './itineraryOption';

/** An option with its legs as the cards take them: the outbound first, then the return. */
export interface TripOption {
  fares: ItineraryOptionClass['fares'];
  legs: LegEntry[];
}

const entriesOf = (now: number, legs: LegInput[]): LegEntry[] =>
  flightDetailLegsSelector(now, { bookedLegCollection: legs }).legCollectionInfo;

/** Leg and flight codes begin alike: "MEX_CUN_ZQ_2027-03-04T10:00:00". */
function legCodeOf(segments: readonly SegmentInput[]): string {
  const [origin, , carrier, departure] = segments[0]?.segmentCode?.split('_') ?? [];
  return [origin, segments.at(-1)?.arrivalAirport, carrier, departure].join('_');
}

/** The options of a search as the lists show them. */
export const SearchFlightTransform = {
  /** Options that each put one leg in the place of the named one. */
  getAllFlight: (now: number, options: readonly ItineraryOptionClass[] = [], legCode = ''): LegEntry[] =>
    options.flatMap(({ fares, segments }) =>
      entriesOf(now, [
        {
          fareFamily: segments?.fareFamily || fares.family[0]?.fareFamily,
          // The details of a leg are looked up by its code.
          legCode: legCode || legCodeOf(segments?.segment ?? []),
          segments: segments?.segment ?? [],
          totalFlightDuration: segments?.totalFlightTimeInMinutes ?? 0,
        },
      ]),
    ),

  /** Options that are each a new trip with fares to choose from. */
  getAllFlightV2: (now: number, options: readonly ItineraryOptionClass[] = []): TripOption[] =>
    options.map(({ fares, itinerary }) => ({
      fares,
      legs: entriesOf(
        now,
        (itinerary?.legs ?? []).map(({ legCode, segments = [], totalFlightTimeInMinutes = 0 }) => ({
          fareFamily: fares.family[0]?.fareFamily ?? '',
          legCode,
          segments,
          totalFlightDuration: totalFlightTimeInMinutes,
        })),
      ),
    })),
};
