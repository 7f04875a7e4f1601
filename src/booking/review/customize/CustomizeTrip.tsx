/*
 * Shows the add-ons of a trip as cards and leads on to the trip summary. useAddOns supplies each
 * card's words, state and press handler; this code decides whether a press runs that handler or
 * opens the allowance sheet. One bottom sheet serves all cards: the screen remembers the key of
 * the card being explained and draws that add-on's own Sheet component inside it. The
 * begin-checkout event is sent from here, guarded by a ref.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import styled from 'styled-components/native';
import { LoginButton } from '@/account/home-card/LoginButton';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { BookingFlowScreens } from '@/core/navigation/routes';
import { routeLabel } from '@/core/text/signs';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card, Column, Divider } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { FlowRow } from '@/design-system/components/flow/rows';
import { SeatNumberItem } from '@/design-system/components/lists/SeatNumberItem';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { hasExtras } from '@/member/tiers/tierLevels';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useProducts } from '../../cart/useProducts';
import type { BookingFlowParams } from '../../routes';
import { Cart } from '../Cart';
import { useCheckoutEvents } from '../checkoutEvents';
import type { AddOn, SeatedFlight } from './useAddOns';
import { useAddOns } from './useAddOns';

interface AddOnCardProps {
  addOn: AddOn;
  /** Opens the sheet that tells what the fares include. */
  onExplain: () => void;
}

/** The whole row is the button; its last word says what it does. */
function AddOnCard({ addOn, onExplain }: AddOnCardProps) {
  // The allowance's opensFrom sets where the sheet is reached. With 'card' the row itself opens it
  // and the add-on's onPress is not used; with 'button' the row keeps onPress and a separate
  // button below opens the sheet. Without an allowance there is only onPress.
  const { allowance, icon, isLoading, msg, msgOptions, nextPrice, onPress, seatedFlights } = addOn;
  const translate = useTranslate();
  // Without a next price the second entry is falsy and is filtered out before joining, so no stray
  // full stop is left. With both, "A" and "B" become "A. B". The result is already translated,
  // which is why it is passed through asIs.
  const words = [
    translate(msg, msgOptions),
    nextPrice && translate('BKN_CUSTOMIZE_YOUR_TRIP_BAGS_ONE_MORE', { ...msgOptions, price: nextPrice }),
  ];
  return (
    <Frame>
      <Touchable disabled={isLoading} onPress={allowance?.opensFrom === 'card' ? onExplain : onPress}>
        <FlowRow
          icon={<CustomIcon name={icon} />}
          title={addOn.title}
          detail={isLoading ? 'GENERAL_LOADER_LOADING' : asIs(words.filter(Boolean).join('. '))}
        >
          {!isLoading && <TextBase copyID={addOn.titleButton} textType="footnote" fontColor="CTATextLinks" />}
        </FlowRow>
      </Touchable>
      {seatedFlights && (
        <Below>
          <Divider />
          {seatedFlights.map((flight) => (
            <SeatsRouteComponent key={flight.segmentCode} route={flight} />
          ))}
        </Below>
      )}
      {allowance?.opensFrom === 'button' && !isLoading && (
        <Column>
          <Divider />
          <AppButton appearance="text" copyID="BKN_CUSTOMIZE_YOUR_TRIP_BAGS_BY_FLIGHT" onPress={onExplain} />
        </Column>
      )}
    </Frame>
  );
}

/**
 * The most seats listed for one flight before the rest are summed up as a number.
 */
const SEATS_NUMBER_LIMIT = 5;

function SeatsRouteComponent({ route }: { route: SeatedFlight }) {
  // With 7 seats, 5 are listed and the remaining 2 are given as a count. With 5 the difference is
  // 0 and with 3 it is -2, and in both cases no count is shown.
  const remaining = route.seats.length - SEATS_NUMBER_LIMIT;
  // Seats are keyed by their position in the list, so entries with equal values don't clash as
  // keys.
  return (
    <Route>
      <Ends copyID={asIs(routeLabel(route.departureAirport, route.arrivalAirport))} textType="callout1" />
      {route.seats.slice(0, SEATS_NUMBER_LIMIT).map((seat, position) => (
        <SeatNumberItem key={position} seatNumber={seat} textType="caption2" />
      ))}
      {remaining > 0 && (
        <TextBase copyID="BKN_CUSTOMIZE_YOUR_TRIP_MORE_PAXES" copyIDOptions={{ number: remaining }} />
      )}
    </Route>
  );
}

/** The second step: what can be added to the trip. */
export function CustomizeTrip() {
  const navigation = useNavigation<BookingFlowParams>();
  const addOns = useAddOns();
  const { isSuccess } = useProducts();
  const { profileTrackerUiModel } = useProfileTrackerViewModel();
  const sheet = useRef<SheetModalControls>(null);
  // Holds the add-on's key, not its allowance, so an open sheet follows the add-ons when they are
  // recomputed.
  const [explained, setExplained] = useState('');
  // Undefined while no add-on matches the key or the matching one has no allowance; the sheet then
  // has no content.
  const allowance = addOns.find(({ key }) => key === explained)?.allowance;

  // The checkout is recorded as begun once a visit, as soon as the cart's totals count.
  const isTracked = useRef(false);
  // Wrapped as an effect event so that the effect below can depend on isSuccess alone and still
  // send the cart of the latest render.
  const track = useEffectEvent(useCheckoutEvents().trackBeginCheckoutMetrics);
  useEffect(() => {
    // isSuccess can drop and return while the screen stays mounted, which would run the effect
    // again; the ref blocks a second event. It is set before the call, and as a ref it causes no
    // extra render.
    if (!isSuccess || isTracked.current) return;
    isTracked.current = true;
    track();
  }, [isSuccess]);

  // The key must be set along with presenting the sheet, because the sheet's content is chosen by
  // that key. Presenting alone would show the add-on explained before.
  const explain = (key: string): void => {
    setExplained(key);
    sheet.current?.present();
  };

  // Continuing has no precondition on this step: add-ons are optional, and passenger details and
  // seats are checked on the trip summary.
  const footer = (
    <Cart subFunnel={SubFunnels.CUSTOMIZE_YOUR_TRIP}>
      <AppButton
        copyID="GENERAL_BUTTONS_CONTINUE"
        idTest="bknCustomizeTrip_btn_continue"
        onPress={() => navigation.navigate(BookingFlowScreens.TRIP_SUMMARY)}
      />
    </Cart>
  );
  return (
    <FlowScreen
      heading="BKN_CUSTOMIZE_YOUR_TRIP_HEADING"
      // A booking knows no benefits of a level: whoever pays here pays for what is free afterwards.
      detail={
        hasExtras(profileTrackerUiModel?.tier)
          ? 'BKN_CUSTOMIZE_YOUR_TRIP_DESC_LEVEL'
          : 'BKN_CUSTOMIZE_YOUR_TRIP_DESC'
      }
      footer={footer}
    >
      <Column $gap={8}>
        {addOns.map((addOn) => (
          <AddOnCard key={addOn.key} addOn={addOn} onExplain={() => explain(addOn.key)} />
        ))}
      </Column>
      <LoginButton
        buttonType="text"
        copyId="BKN_CUSTOMIZE_YOUR_TRIP_LOG_IN"
        origin={SubFunnels.CUSTOMIZE_YOUR_TRIP}
      />
      <CustomBottomSheetModal ref={sheet} enableDynamicSizing>
        {allowance && <allowance.Sheet legs={allowance.legs} onClose={() => sheet.current?.dismiss()} />}
      </CustomBottomSheetModal>
    </FlowScreen>
  );
}

const Frame = styled(Card)`
  padding: 0 16px;
`;

const Below = styled.View`
  gap: 12px;
  padding-bottom: 16px;
`;

const Route = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  gap: 4px;
`;

const Ends = styled(TextBase)`
  flex-grow: 1;
`;
