import { useEffect, useRef, useState } from 'react';
import styled from 'styled-components/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GAP_SIZE, HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { openAddress } from '@/platform/links';
import { openModalOnholdFarelock, setUrlModalOnHold } from '@/reservation/store/myTripsSlice';

/** The list slides in first. */
const DELAY = 300;

export function useMyTripsListFLightStatusController() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector((state) => state.myTripsSlice.isOpenModalOnHoldFareLock);
  const getUrlModalOnhold = useAppSelector((state) => state.myTripsSlice.urlModalOnHold);
  const [showModalOnHold, setShowModalOnHold] = useState(isOpen);

  useEffect(() => {
    const timer = setTimeout(() => setShowModalOnHold(isOpen), DELAY);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return {
    showModalOnHold,
    getUrlModalOnhold,
    setOpenModalOnHold: (next: boolean): void => {
      dispatch(openModalOnholdFarelock(next));
    },
  };
}

/** Has the list tell that the traveller is about to leave the app, to pay at the given address. */
export function useOpenFareLock(): (address: string) => void {
  const dispatch = useAppDispatch();
  return (address) => {
    dispatch(setUrlModalOnHold(address));
    dispatch(openModalOnholdFarelock(true));
  };
}

/** Tells that a held fare is paid on the website, when a card or a flow has asked for it. */
export function FareLockModal() {
  const { getUrlModalOnhold, setOpenModalOnHold, showModalOnHold } = useMyTripsListFLightStatusController();
  const sheet = useRef<SheetModalControls>(null);

  useEffect(() => {
    if (showModalOnHold) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [showModalOnHold]);

  return (
    <CustomBottomSheetModal
      ref={sheet}
      enableDynamicSizing
      onChange={(index) => {
        if (index < 0) setOpenModalOnHold(false);
      }}
    >
      <Content>
        <TextBase copyID="TH_MY_TRIPS_FARE_LOCK_TITLE" textType="title3" role="heading" />
        <TextBase copyID="TH_MY_TRIPS_FARE_LOCK_DESC" textType="body1" fontColor="TextSeconday" />
        {getUrlModalOnhold !== '' && (
          <AppButton
            appearance="outline"
            copyID="TH_MY_TRIPS_FARE_LOCK_BUTTON"
            onPress={() => openAddress(getUrlModalOnhold)}
          />
        )}
        <AppButton appearance="text" copyID="GENERAL_CLOSE" onPress={() => setOpenModalOnHold(false)} />
      </Content>
    </CustomBottomSheetModal>
  );
}

const Content = styled.View`
  gap: ${2 * GAP_SIZE}px;
  padding: ${GAP_SIZE}px ${HORIZONTAL_PADDING}px ${VERTICAL_PADDING}px;
`;
