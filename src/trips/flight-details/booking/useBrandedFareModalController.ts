import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { closebrandedFareModal, openbrandedFareModal } from '../../store/brandedFareModalSlice';

/** Which fare family is being explained, for whoever draws the explanation elsewhere on the screen. */
export function useBrandedFareModalController() {
  const dispatch = useAppDispatch();
  return {
    ...useAppSelector((state) => state.brandedFareModalSlice),
    openModalbrandedFare: (fareFamily: string): void => {
      dispatch(openbrandedFareModal(fareFamily));
    },
    closeModal: (): void => {
      dispatch(closebrandedFareModal());
    },
  };
}
