import { useRef } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/store';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { closeScreen } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { useToast } from '@/design-system/components/toasts/useToast';
import { usePnrDataViewModel } from '@/irops/exchange/usePnrDataViewModel';
import { useSearchFlightIrops } from '@/irops/exchange/useSearchFlightIrops';
import { useSelectFlightViewModel } from '@/irops/exchange/useSelectFlightViewModel';
import { useIropsViewModel } from '@/irops/useIropsViewModel';
import { readReservation } from '@/reservation/data/reservationCache';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { LegInput } from '@/reservation/model/LegUIModel';
import type { ReservationRecord } from '@/reservation/model/record';
import { useFlightShown } from './useFlightShown';

/** Takes the alternative on show into the exchange, and goes on to its summary. */
export function useFlightDetailModalFooterController(handed?: LegInput) {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const { addToast, hideToastByID } = useToast();
  const retryToast = useRef<number>(undefined);
  const isSelecting = useRef(false);
  const { currentIropsPnr, setSelectedIropsPnr } = useReservationFlow();
  const { lastName, reservationCode: currentPnrCode, transactionId } = currentIropsPnr;
  const { involuntaryExchange, isCommercial } = useIropsViewModel({ currentPnrCode, lastName });
  const { pnrData } = usePnrDataViewModel({ currentPnrCode });
  const { searchFlight } = useSearchFlightIrops({ currentPnrCode });
  const leg = useFlightShown({ disableIropsCurrenFlight: true, leg: handed, legCode: '' }).getFirstLeg();
  const { isLoading, refetch } = useSelectFlightViewModel({
    cookie: pnrData.cookie,
    execution: pnrData.execution,
    fareId: searchFlight.getFareIdBySegmentsCode(leg?.getAllSegmentCodesArray() ?? []),
    involuntaryExchange,
    isCommercial,
    reservationCode: pnrData.reservationCode,
    transactionId,
  });

  function showToastErrorTry(onPressLabel: () => void): void {
    retryToast.current = addToast({
      type: 'error',
      iconType: 'alert',
      text2: 'IROPS_FLIGHT_SELECTION_RETRY',
      label: 'TH_BAGS_ANCILLARIES_TRY_AGAIN',
      leftIconType: 'arrow-right',
      onPressLabel,
      showRemove: true,
      autoHide: false,
    });
  }

  const onPressSelectionFlight = async (): Promise<void> => {
    if (retryToast.current !== undefined) hideToastByID(retryToast.current);
    // A second press may come before the button is busy, or while the details are closing.
    if (isSelecting.current || !navigation.isFocused()) return;
    isSelecting.current = true;
    const { isSuccess } = await refetch();
    isSelecting.current = false;
    // The traveller may have left the details meanwhile.
    if (!navigation.isFocused()) return;
    if (!isSuccess) return showToastErrorTry(onPressSelectionFlight);
    if (handed) {
      // Only now is the flight on show the chosen one. The call has just renewed the exchange's session.
      const chosen = { bookedLegCollection: [handed] } as ReservationRecord;
      setSelectedIropsPnr({
        ...store.getState().reserveFlow.currentIropsPnr,
        // The summary and the seat map take the travellers from it.
        selectedAlternativeFlight: { ...readReservation({ lastName, pnr: currentPnrCode }), ...chosen },
        selectedAlternativeLeg: chosen,
      });
    }
    closeScreen(navigation);
    navigation.navigate(RootStackScreens.IROPS_VIEW, { screen: IropsScreens.FLIGHT_SUMMARY });
  };

  return { isLoading, onPressSelectionFlight };
}
