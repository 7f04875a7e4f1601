import { useIsFocused, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import styled from 'styled-components/native';
import { asIs, translate, useTranslate } from '@/core/copy/translate';
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { routeLabel } from '@/core/text/signs';
import { News } from '@/design-system/components/alerts/News';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useCart } from '@/extras/cart/useCart';
import CustomIcon from '@/icons/CustomIcon';
import { showDialog } from '@/platform/dialog';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { navigateSeatMapToReravoZoz } from '../manage-seats/navigateSeats';
import { segmentsOf } from './trip/tripProblem';

/** Navigation actions by which the app itself leads on, as after a save. Any other means that the traveller goes back. */
const WAYS_ON: readonly string[] = ['NAVIGATE', 'POP_TO'];

export function useCloseSeatmap(isPrevUpgrade?: boolean): () => void {
  const navigation = useNavigation();
  return () => (isPrevUpgrade ? navigateSeatMapToReravoZoz(navigation, true) : goBack(navigation));
}

/** Seats that are chosen and not saved. */
interface UnsavedSeats {
  hasSeats: boolean;
  discard: () => void;
}

/** The unsaved seats of the trip's cart, for any of its flights. */
function useSeatsInCart(): UnsavedSeats {
  const { cart, removeAllSeatsFromCart } = useCart();
  return {
    hasSeats: cart?.passengers.some(({ seats }) => seats.length > 0) ?? false,
    discard: removeAllSeatsFromCart,
  };
}

/**
 * Asks before unsaved seats are left behind. The function that it returns runs a way out of the screen as the traveller's
 * own, even if the app leads on by it.
 */
function useAbandonedSeatsGuard({ discard, hasSeats }: UnsavedSeats, isSaving: boolean) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isGoingBack = useRef(false);

  usePreventRemove(isFocused && hasSeats, ({ data: { action } }) => {
    if (!isGoingBack.current && WAYS_ON.includes(action.type)) {
      navigation.dispatch(action);
      return;
    }
    // Nobody leaves during a save: it cannot be called back, and leads on by itself.
    if (isSaving) return;
    const leave = (): void => {
      navigation.dispatch(action);
      discard();
    };
    showDialog({
      title: translate('TH_SEATMAP_ABANDONED_CART'),
      message: translate('TH_SEATMAP_DESCRIPTION_UNSAVED_SEATS'),
      buttons: [
        { text: translate('TH_SEATMAP_LEAVE_WITHOUT_SAVING'), style: 'destructive', onPress: leave },
        { text: translate('TH_SEATMAP_CLOSE'), style: 'default' },
      ],
    });
  });
  return (close: () => void): void => {
    isGoingBack.current = true;
    close();
    isGoingBack.current = false;
  };
}

interface SeatMapNavbarProps {
  segment?: { segmentCode: string; departureAirport: string; arrivalAirport: string };
  isPrevUpgrade?: boolean;
  isSaving?: boolean;
  /** Opens the choice among the trip's flights; without it the flight is only named. */
  onPressFlight?: () => void;
  /** The unsaved seats of a flow that has no cart; else those of the trip's cart count. */
  unsaved?: UnsavedSeats;
}

/** The way back, and the flight whose seats are shown. */
export function SeatMapNavbar({
  isPrevUpgrade,
  isSaving = false,
  onPressFlight,
  segment,
  unsaved,
}: SeatMapNavbarProps) {
  const translateNow = useTranslate();
  const closeSeatmap = useCloseSeatmap(isPrevUpgrade);
  const segments = segmentsOf(useFlightDetail().currentFlight);
  const inCart = useSeatsInCart();
  const goBackBy = useAbandonedSeatsGuard(unsaved ?? inCart, isSaving);

  const route = segment
    ? routeLabel(segment.departureAirport, segment.arrivalAirport)
    : translateNow('TH_SEATMAP_INFO_TITLE');
  const number = segments.findIndex(({ segmentCode }) => segmentCode === segment?.segmentCode) + 1;
  const onPress = segments.length > 1 ? onPressFlight : undefined;
  const component = onPress ? (
    // The footer leads on to the next flight, on the same screen.
    <Flight aria-live="polite">
      <TextBase
        copyID="TH_SEATMAP_FLIGHT_OF"
        copyIDOptions={{ route, number, total: segments.length }}
        textType="body2"
        align="center"
        maxFontScaling={1.3}
      />
      <CustomIcon name="SystemControlsChevrondown16" />
    </Flight>
  ) : (
    <TextBase copyID={asIs(route)} textType="body2" role="heading" />
  );
  return (
    <CustomHeader
      customGoBack={() => goBackBy(closeSeatmap)}
      isDisabledBackButton={isSaving}
      customHeaderTitle={{ component, onPress }}
    />
  );
}

const Flight = styled(News)`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 6px;
`;
