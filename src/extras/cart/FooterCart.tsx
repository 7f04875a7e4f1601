import { AppButton } from '@/design-system/components/buttons/AppButton';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import type { TripCart } from '../model/tripCart';
import { amountsOf, countItems } from './cartLabels';

interface FooterCartProps {
  cart: TripCart;
  /** Opens the summary of the cart. */
  navigateToCart: () => void;
  navigateReviewAndPay: () => void;
}

/** The `footer` of a screen that fills the cart: how much is in it, what it costs, and the way to pay. */
export function FooterCart({ cart, navigateReviewAndPay, navigateToCart }: FooterCartProps) {
  return (
    <TotalFooter
      label="TH_CART_ITEMS"
      labelOptions={{ count: countItems(cart) }}
      amount={amountsOf(cart)}
      onPressTotal={navigateToCart}
      testID="cart-total"
    >
      <AppButton copyID="TH_CART_REVIEW_AND_PAY" onPress={navigateReviewAndPay} />
    </TotalFooter>
  );
}
