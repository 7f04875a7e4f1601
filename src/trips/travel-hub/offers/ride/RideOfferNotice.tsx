import { useEffect, useEffectEvent, useRef, useState } from 'react';
import styled from 'styled-components/native';
import { Badge } from '@/design-system/components/badges/Badge';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GAP_SIZE, HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { openAddress } from '@/platform/links';
import { readFlag } from '@/telemetry/experiments/useAppState';
import { useReravoZozRenderTabsController } from '../../legs/useReravoZozRenderTabsController';
import { dismissalOf, markModalAsSeen, takeRideOffer } from './rideOffer';

/** The partner's page opens its app where the phone has it. */
const RIDES = 'https://m.uber.com/ul/?action=setPickup&pickup=my_location';

/** Offers a ride to the airport when the day of the flight comes near. */
export function RideOfferSheet() {
  const { currentFlight, legCollectionInfo } = useReravoZozRenderTabsController();
  const { reservationCode } = currentFlight;
  const [leg] = legCollectionInfo;
  const sheet = useRef<SheetModalControls>(null);
  const [isRepeated, setIsRepeated] = useState(false);

  const checkAndShowModal = useEffectEvent(async () => {
    if (!readFlag('isUberReserveEnabled', false)) return;
    const offer = await takeRideOffer(reservationCode, leg);
    if (!offer) return;
    setIsRepeated(offer.isRepeated);
    sheet.current?.present();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each trip that is opened
  useEffect(() => {
    checkAndShowModal();
  }, [reservationCode]);

  const close = (): void => sheet.current?.dismiss();
  const reserve = (): void => {
    close();
    openAddress(RIDES);
  };
  const dismiss = (): void => {
    if (isRepeated && leg) markModalAsSeen(dismissalOf(leg));
    close();
  };

  return (
    <CustomBottomSheetModal ref={sheet} enableDynamicSizing>
      <Content>
        <Badge copyID="TH_RIDE_BADGE" backgroundColor="BackgroundToast" fontColor="TextPrimary" />
        <TextBase copyID="TH_RIDE_TITLE" textType="title3" align="center" role="heading" />
        <TextBase copyID="TH_RIDE_DESC" textType="body1" fontColor="TextSeconday" align="center" />
        <AppButton copyID="TH_RIDE_RESERVE" onPress={reserve} />
        <AppButton
          appearance="text"
          copyID={isRepeated ? 'TH_RIDE_NEVER' : 'TH_RIDE_LATER'}
          onPress={dismiss}
        />
      </Content>
    </CustomBottomSheetModal>
  );
}

const Content = styled.View`
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px ${HORIZONTAL_PADDING}px ${VERTICAL_PADDING}px;
`;
