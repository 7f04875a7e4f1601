/*
 * A press hands a leg to `selectFlight` and acts on its answer: success closes the screen and
 * opens the summary, failure puts up a toast whose button runs the same handler again. Two refs
 * carry the toast's id and the running state from one press to the next.
 */
import { useRef } from 'react';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { closeScreen } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useSelectFlightViewModel } from '@/irops/exchange/useSelectFlightViewModel';
import type { LegInput } from '@/reservation/model/LegUIModel';
import { useTripShown } from './useTripShown';

/** Takes the alternative on show into the exchange, and goes on to its summary. */
export function useFlightDetailModalFooterController(handed?: LegInput) {
  const navigation = useNavigation();
  const { addToast, hideToastByID } = useToast();
  const retryToast = useRef<number>(undefined);
  // A ref changes at once, where a state would still read false to a second press before the next
  // render.
  const isSelecting = useRef(false);
  // With an empty code this is the first leg of the handed leg's own trip, or else of the first
  // selected alternative; without either there is no leg and a press does nothing.
  const leg = useTripShown({ disableIropsCurrenFlight: true, leg: handed, legCode: '' }).getFirstLeg();
  const { isLoading, selectFlight } = useSelectFlightViewModel();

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
    // The toast doesn't hide by itself, so an earlier failure would stay up beside the new
    // attempt.
    if (retryToast.current !== undefined) hideToastByID(retryToast.current);
    // A second press may come before the button is busy, or while the details are closing.
    if (!leg || isSelecting.current || !navigation.isFocused()) return;
    isSelecting.current = true;
    const isSelected = await selectFlight(handed ?? leg);
    isSelecting.current = false;
    // The traveller may have left the details meanwhile.
    if (!navigation.isFocused()) return;
    if (!isSelected) return showToastErrorTry(onPressSelectionFlight);
    closeScreen(navigation);
    navigation.navigate(RootStackScreens.IROPS_VIEW, { screen: IropsScreens.FLIGHT_SUMMARY });
  };

  return { isLoading, onPressSelectionFlight };
}
