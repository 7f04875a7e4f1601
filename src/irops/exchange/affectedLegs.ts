import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { LegUIModel } from '@/reservation/model/LegUIModel';
import type { IropsPnr } from '@/reservation/store/reserveFlowSlice';

/** What an exchange gives up of a leg: the booked flights that are not flown. */
export function openPartOf(now: number, trip: FlightDetail, leg: LegUIModel): LegUIModel {
  const codes = trip.getOpenFlights(now, leg.legCode).flatMap(({ bookedCodes }) => bookedCodes);
  return new LegUIModel({
    ...leg,
    segments: leg.segments.filter((each) => codes.includes(each.segmentCode)),
  });
}

/** The booked legs that an exchange replaces, in travel order, each without the flights that are flown. */
export function affectedLegsOf(
  now: number,
  trip: FlightDetail,
  { searched }: Pick<IropsPnr, 'searched'>,
): LegUIModel[] {
  if (!searched) return [];
  return trip.legCollection
    .filter((leg) =>
      'segmentCode' in searched
        ? leg.getSegmentByCode(searched.segmentCode)
        : searched.legCodes.includes(leg.legCode),
    )
    .map((leg) => openPartOf(now, trip, leg));
}

/** The trip no longer has a leg that the exchange was to replace: somebody has changed it elsewhere. */
export const hasLostLegs = (trip: FlightDetail, { searched }: Pick<IropsPnr, 'searched'>): boolean =>
  searched !== undefined &&
  'legCodes' in searched &&
  trip.legCollection.length > 0 &&
  searched.legCodes.some((legCode) => !trip.getLegByCode(legCode));

/** The flights of the legs, in travel order. */
export const segmentCodesOf = (legs: readonly LegUIModel[]): string[] =>
  legs.flatMap((leg) => leg.getAllSegmentCodesArray());
