import type { ReactNode } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useTranslate } from '@/core/copy/translate';
import { modalContentOf } from '@/core/navigation/modalContents';
import { ModalCatalog } from '@/core/navigation/modals';
import { useFlightDetailModal } from '../flight-details/flightDetailModal';
import type { LegUIModel } from '../model/LegUIModel';
import { noticesOf } from './legNotices';
import { boardingWordsOf } from './legWords';
import { useSimpleReravoZozController } from './useSimpleReravoZozController';
import type { CardLeg } from './useTripOfCard';

export interface LegCardProps extends CardLeg {
  /** The fare-family line. */
  children?: ReactNode;
  isLoading?: boolean;
  /** Leaves out what only matters on the day of travel. */
  showBasicInfo?: boolean;
  underlineDetails?: boolean;
  /** Padding at the sides, in units of 8. */
  horizontalSpacing?: number;
  /** The card shows a flight that is offered in place of a disrupted one. */
  isAlternativeFlightView?: boolean;
  /** The card shows the best of the flights on offer. */
  isBestMatch?: boolean;
  /** The card shows the flight that the traveller was given in place of a disrupted one, and says so in a strip. */
  isAssigned?: boolean;
  /** Leaves out the link to the details. */
  hideBottomButtons?: boolean;
  /** Told when the details are opened. */
  onPressCustomItem?: (() => void) | null;
  testID?: string;
}

export function useReravoZozContainerController(props: LegCardProps) {
  const translateNow = useTranslate();
  const { showMultiplesTickets } = useStorefront();
  const { facts, trip, isBig, leg, status } = useSimpleReravoZozController(props);
  const openDetails = useDetails(props, leg);

  return {
    leg,
    status,
    openDetails,
    isBig,
    facts,
    notices: facts
      ? noticesOf({ facts, trip, showMultiplesTickets }).filter(
          // The strip above says so.
          ({ text }) => !(props.isAssigned && text === 'TH_LEG_NEW_FLIGHT'),
        )
      : [],
    /** Nothing for a flight that does not leave. */
    boarding: facts && boardingWordsOf(facts, translateNow),
  };
}

/** Opens the details of the leg; undefined where there is nothing to open. */
function useDetails(props: LegCardProps, leg?: LegUIModel): (() => void) | undefined {
  const {
    disableIropsCurrenFlight = false,
    hideBottomButtons,
    indexOfLeg = 0,
    isAlternativeFlightView = false,
    isAssigned = false,
    onPressCustomItem,
    showBasicInfo = false,
  } = props;
  const { showModalFlightDetail } = useFlightDetailModal();
  if (hideBottomButtons || !modalContentOf(ModalCatalog.FLIGHT_DETAIL_MODAL)) return undefined;

  return () => {
    onPressCustomItem?.();
    showModalFlightDetail(
      leg?.legCode ?? '',
      // A flight that is not booked is read as a trip of one leg, though it may be the way back.
      disableIropsCurrenFlight ? undefined : indexOfLeg + 1,
      isAlternativeFlightView,
      isAssigned,
      showBasicInfo,
      disableIropsCurrenFlight,
      // A route takes plain records only.
      disableIropsCurrenFlight && leg ? JSON.parse(JSON.stringify(leg)) : undefined,
    );
  };
}
