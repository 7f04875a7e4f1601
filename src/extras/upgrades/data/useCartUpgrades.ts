import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { CardFields } from '@/payments/model/cardRecord';
import type { CartUpgrade } from '../../store/cartUpgradesSlice';
import {
  addPaymentDetailUpgrade,
  addToCartUpgrade,
  deleteToCartUpgrade,
  ressetCartUpgradesState,
} from '../../store/cartUpgradesSlice';

/** The chosen upgrades. What is in here is ticked, on every screen, and its total is the one that is charged. */
export function useCartUpgrades() {
  const dispatch = useAppDispatch();
  return {
    cart: useAppSelector((state) => state.cartUpgradesSlice),
    addToCart: (upgrade: CartUpgrade): void => void dispatch(addToCartUpgrade(upgrade)),
    deleteToCart: (segmentCode: string): void => void dispatch(deleteToCartUpgrade(segmentCode)),
    createCart: (): void => void dispatch(ressetCartUpgradesState()),
    addPaymentUpgrade: (card?: CardFields): void => void dispatch(addPaymentDetailUpgrade(card)),
  };
}
