import type { PropsWithChildren } from 'react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import styled from 'styled-components/native';
import { LoginButton } from '@/account/home-card/LoginButton';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { BookingFlowScreens } from '@/core/navigation/routes';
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
import type { IconName } from '@/icons/iconNames';
import { hasExtras } from '@/member/tiers/tierLevels';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useProducts } from '../../cart/useProducts';
import type { BookingFlowParams } from '../../routes';
import { Cart } from '../Cart';
import { useCheckoutEvents } from '../checkoutEvents';
import { CarryOnBagsInfo, CheckBagsInfoComponent } from './infoSheets';
import type { CardMessage } from './messages';
import type { AddOns } from './useAddOns';
import { useAddOns } from './useAddOns';

export const ADD_ON_ICONS = {
  CARRY_ON: 'SystemBookedCarryOn24',
  CHECKED_BAGS: 'SystemBookedCheckedBag24',
  SEATS: 'SystemManageSeat24',
} as const;

const SEATS_NUMBER_LIMIT = 5;

interface AddOnCardProps extends Pick<CardMessage, 'msg' | 'msgOptions' | 'title' | 'titleButton'> {
  icon: IconName;
  isLoading?: boolean;
  onPress: () => void;
}

/** The whole row is the button; its last word says what it does. */
function AddOnCard({ children, icon, isLoading, onPress, ...card }: PropsWithChildren<AddOnCardProps>) {
  const waiting: CopyId = 'GENERAL_LOADER_LOADING';
  return (
    <Frame>
      <Touchable disabled={isLoading} onPress={onPress}>
        <FlowRow
          icon={<CustomIcon name={icon} />}
          title={card.title}
          detail={isLoading ? waiting : card.msg}
          detailOptions={card.msgOptions}
        >
          {!isLoading && <TextBase copyID={card.titleButton} textType="footnote" fontColor="CTATextLinks" />}
        </FlowRow>
      </Touchable>
      {children}
    </Frame>
  );
}

function SeatsRouteComponent({ route }: { route: AddOns['seats']['routes'][number] }) {
  const remaining = route.seats.length - SEATS_NUMBER_LIMIT;
  return (
    <Route>
      <Ends copyID={asIs(`${route.departureAirport} - ${route.arrivalAirport}`)} textType="callout1" />
      {route.seats.slice(0, SEATS_NUMBER_LIMIT).map(({ code, passengerIndex }) => (
        <SeatNumberItem key={passengerIndex} seatNumber={code} textType="caption2" />
      ))}
      {remaining > 0 && (
        <TextBase copyID="BKN_CUSTOMIZE_YOUR_TRIP_MORE_PAXES" copyIDOptions={{ number: remaining }} />
      )}
    </Route>
  );
}

/** The second step: seats, carry-on and checked bags. */
export function CustomizeTrip() {
  const navigation = useNavigation<BookingFlowParams>();
  const { bags, carryOn, isLoading, seats } = useAddOns();
  const { isSuccess } = useProducts();
  const { profileTrackerUiModel } = useProfileTrackerViewModel();
  const sheet = useRef<SheetModalControls>(null);
  const [topic, setTopic] = useState<'bags' | 'carryOn'>('bags');

  // Once a visit, as soon as the cart's totals count.
  const isTracked = useRef(false);
  const track = useEffectEvent(useCheckoutEvents().trackBeginCheckoutMetrics);
  useEffect(() => {
    if (!isSuccess || isTracked.current) return;
    isTracked.current = true;
    track();
  }, [isSuccess]);

  const explain = (next: typeof topic) => (): void => {
    setTopic(next);
    sheet.current?.present();
  };
  const Info = topic === 'bags' ? CheckBagsInfoComponent : CarryOnBagsInfo;
  const onlyExplains =
    carryOn.titleButton === 'BKN_CUSTOMIZE_YOUR_TRIP_CARRY_ON_VIEW_DETAIL' && carryOn.isKnown;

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
        <AddOnCard
          {...seats}
          icon={ADD_ON_ICONS.SEATS}
          titleButton={seats.chosen.length > 0 ? 'ZQR_PROFILE_EDIT' : 'BKN_CUSTOMIZE_YOUR_TRIP_SEATS_CHOOSE'}
        >
          {seats.chosen.length > 0 && (
            <Below>
              <Divider />
              {seats.routes.map((route) => (
                <SeatsRouteComponent key={route.segmentCode} route={route} />
              ))}
            </Below>
          )}
        </AddOnCard>
        <AddOnCard
          {...carryOn}
          icon={ADD_ON_ICONS.CARRY_ON}
          isLoading={isLoading}
          onPress={onlyExplains ? explain('carryOn') : carryOn.onPress}
        />
        <AddOnCard {...bags} icon={ADD_ON_ICONS.CHECKED_BAGS} isLoading={isLoading}>
          {bags.showInfo && !isLoading && (
            <Column>
              <Divider />
              <AppButton
                appearance="text"
                copyID="BKN_CUSTOMIZE_YOUR_TRIP_BAGS_BY_FLIGHT"
                onPress={explain('bags')}
              />
            </Column>
          )}
        </AddOnCard>
      </Column>
      <LoginButton
        buttonType="text"
        copyId="BKN_CUSTOMIZE_YOUR_TRIP_LOG_IN"
        origin={SubFunnels.CUSTOMIZE_YOUR_TRIP}
      />
      <CustomBottomSheetModal ref={sheet} enableDynamicSizing>
        <Info legs={bags.legs} onClose={() => sheet.current?.dismiss()} />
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
