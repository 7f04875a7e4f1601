import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ModalInfoWithURL } from '@/reservation/offers/ModalInfoWithURL';
import { openModalOnholdFarelock, setUrlModalOnHold } from '@/reservation/store/myTripsSlice';

/** How long the list takes to slide in, before the modal opens over it. */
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
  // Most lists never need the modal, so it is only drawn once it was asked for.
  if (!showModalOnHold && !getUrlModalOnhold) return null;
  return (
    <ModalInfoWithURL
      visible={showModalOnHold}
      alertTitle="TH_MY_TRIPS_FARE_LOCK_TITLE"
      alertDescription="TH_MY_TRIPS_FARE_LOCK_DESC"
      alertButton="TH_MY_TRIPS_FARE_LOCK_BUTTON"
      urlModal={getUrlModalOnhold}
      screenForMetrics="MY_TRIPS"
      onCloseModal={() => setOpenModalOnHold(false)}
    />
  );
}
