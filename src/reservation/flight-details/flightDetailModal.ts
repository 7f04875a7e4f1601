import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import type { LegInput } from '../model/LegUIModel';

/**
 * What the root's modal route is given beside the type FLIGHT_DETAIL_MODAL. It shows a leg of the trip that the
 * reservation flow names, or the alternative that a disruption has put into `currentIropsPnr`.
 */
export interface FlightDetailModalParams {
  legCode: string;
  /** 1 for the first leg; without it the title is a general one. */
  legNumber?: number;
  /** The leg is one that the traveller may take instead, and has nothing booked on it. */
  isAlternativeFlightView?: boolean;
  /** Reads the disruption's selected alternative instead of the trip. */
  disableIropsCurrenFlight?: boolean;
  /** With that flag: the leg to show, so that a look at it changes nothing of what the traveller has chosen. */
  leg?: LegInput;
  // The openers hand these on from the leg's card; the details are the same either way.
  isAssigned?: boolean;
  showBasicInfo?: boolean;
}

/** The way to the details of a leg. */
export function useFlightDetailModal() {
  const navigation = useNavigation();
  return {
    showModalFlightDetail: (
      legCode: string,
      legNumber?: number,
      isAlternativeFlightView = false,
      isAssigned = true,
      showBasicInfo = true,
      disableIropsCurrenFlight = false,
      leg?: LegInput,
    ): void => {
      const params: FlightDetailModalParams = {
        legCode,
        legNumber,
        isAlternativeFlightView,
        isAssigned,
        showBasicInfo,
        disableIropsCurrenFlight,
        ...(leg && { leg }),
      };
      navigation.navigate(RootStackScreens.MODAL, { type: ModalCatalog.FLIGHT_DETAIL_MODAL, ...params });
    },
  };
}
