import { navigateReravoZozToManageExtras } from '@/core/navigation/navigateReravoZoz';
import { ManageExtras } from '@/reservation/cards/extras/ManageExtras';
import { useWayTo } from '@/reservation/cards/useWayTo';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';

/** Origin and destination stand at the start of every leg and segment code: "MEX_CUN…". */
const ROUTE_LENGTH = 7;

const routeOf = (code: string): string => code.slice(0, ROUTE_LENGTH).replace('_', '-');

/** The bridge across the border has a code of its own on the far side of Tijuana's airport. */
const routeAcrossBorder = (code: string): string => routeOf(code).toUpperCase().replace('TIJ', 'TJX');

export function usePassengerDetailExtras(nameNumber = '') {
  const { currentFlight } = useFlightDetail();
  return {
    extrasByPassenger: new ManageExtras(currentFlight).getExtrasByPassenger(nameNumber),
    /** The flights that extras are for: "MEX-CUN". */
    getDepartureAndDestionation: (extras: { segments?: string[] }[]): string[] =>
      extras.flatMap(({ segments = [] }) => segments.map(routeOf)),
    /** The legs that extras are for. */
    getDepartureAndDestionationLeg: (extras: { legs?: string[] }[]): string[] =>
      extras.flatMap(({ legs = [] }) => legs.map(routeAcrossBorder)),
    redirectManageExtras: useWayTo(navigateReravoZozToManageExtras),
  };
}
