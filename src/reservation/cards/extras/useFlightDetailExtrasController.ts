/*
 * Prepares the extras of a leg for display: `ManageExtras` groups and counts them, `lookOf` adds
 * label and icon, and `extraInfoOf` adds what stands behind the label. The trip is read anew on
 * each render, so nothing is kept here that could go stale.
 */
import { navigateFlightDetailsExtrasToManageExtras } from '@/core/navigation/navigateFlightDetails';
import { ExtrasCodes } from '@/core/reservation/extrasNames';
import { routeLabel } from '@/core/text/signs';
import { useFlightDetail } from '../../data/useFlightDetail';
import type { FlightDetail } from '../../model/FlightDetail';
import { useWayTo } from '../useWayTo';
import { lookOf } from './extrasCodes';
import type { BoughtExtra } from './ManageExtras';
import { ManageExtras } from './ManageExtras';

/** How often an extra was bought. Of a "green flight" it tells on which flights, where one traveller flies alone. */
function extraInfoOf(trip: FlightDetail, { code, segments, total }: BoughtExtra) {
  // Two purchases read "x2", a form that `IconLabelWithExtraInfo` recognises as a count.
  if (code !== ExtrasCodes._09T) return { extraInfoText: `x${total}` };
  // In a party the flights may differ from one traveller to the next, so the line only says that
  // it was added.
  if (!trip.isOnlyOnePassenger()) return { extraInfoCopyID: 'TH_FLIGHT_DETAILS_EXTRAS_ADDED' } as const;
  const routes = segments.flatMap((segmentCode) => {
    const segment = trip.getSegmentBySegmentCode(segmentCode);
    // `flatMap` drops the empty array, so a segment code that the trip doesn't know leaves no gap
    // in the list.
    return segment ? routeLabel(segment.departureAirport, segment.arrivalAirport) : [];
  });
  return { extraInfoText: routes.join(', ') };
}

/** What is bought on a leg beyond seats and baggage. */
export function useFlightDetailExtrasController({ legCode }: { legCode: string }) {
  const { currentFlight } = useFlightDetail();
  const redirectManageExtras = useWayTo(navigateFlightDetailsExtrasToManageExtras);
  const extras = new ManageExtras(currentFlight).getExtrasByLeg(legCode);
  return {
    extrasData: extras.map((extra) => ({
      code: extra.code,
      total: extra.total,
      ...lookOf(extra),
      ...extraInfoOf(currentFlight, extra),
    })),
    hasExtrasByLeg: extras.length > 0,
    redirectManageExtras,
  };
}
