import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { closebrandedFareModal, openbrandedFareModal } from '@/reservation/store/brandedFareModalSlice';

/** Which fare family a screen explains in a modal of its own, and whether it does so now. */
export function useBrandedFareModalController() {
  const dispatch = useAppDispatch();
  const { brandedFare, isOpen } = useAppSelector((state) => state.brandedFareModalSlice);
  return {
    brandedFare,
    isOpen,
    openModalbrandedFare: (fareFamily: string): void => {
      dispatch(openbrandedFareModal(fareFamily));
    },
    closeModal: (): void => {
      dispatch(closebrandedFareModal());
    },
  };
}
