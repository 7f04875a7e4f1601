import { readState } from '@/core/store/access';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { IropsPnr } from '@/reservation/store/reserveFlowSlice';

/** The booked legs that an exchange replaces, in travel order. */
export function affectedLegsOf(
  { legCollection }: Pick<FlightDetail, 'legCollection'>,
  { searched }: Pick<IropsPnr, 'searched'>,
): LegUIModel[] {
  if (!searched) return [];
  if ('segmentCode' in searched)
    return legCollection.filter((leg) => leg.getSegmentByCode(searched.segmentCode));
  const { legCode } = readState().reserveFlow.currentVoluntaryChangeReservation;
  const { length } = searched.flightsInfo;
  const named = length === 1 ? legCollection.filter((leg) => leg.legCode === legCode) : [];
  // Those that can still be changed come last.
  return named.length > 0 ? named : legCollection.slice(-length);
}

/** The flights of the legs, in travel order. */
export const segmentCodesOf = (legs: readonly LegUIModel[]): string[] =>
  legs.flatMap((leg) => leg.getAllSegmentCodesArray());
