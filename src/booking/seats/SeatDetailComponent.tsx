/*
 * Breaks the seats' subtotal down into the seats themselves and the taxes and fees on them. The
 * total comes from the cart, as on the list and the map, so the three agree; a cart without a
 * currency code is shown in MXN. A seat of $349 appears as $300.86 plus $48.14.
 */
import { amountLabel } from '@/core/money/money';
import { useProducts } from '../cart/useProducts';
import { CartDetailScreen } from '../extras/detail/blocks';
import { SeatsDetailComponent } from '../extras/detail/SeatsDetailComponent';
import { Section, TaxesAndFeesComponent } from '../extras/detail/TaxesAndFeesComponent';

/** What the subtotal of the seats is made of. */
export function SeatDetailComponent() {
  const { products } = useProducts();
  return (
    <CartDetailScreen
      testID="bknSeatsDetail_pnl_wrapper"
      headerTitle="BKN_SEATS_SHOPPING_CART_TITLE"
      heading="BKN_SEATS_SHOPPING_CART_SUBTITLE"
      title="TH_FLIGHT_DETAIL_SEATS_TITLE"
      total={amountLabel(products.getTotalSeatsPrice())}
      currency={products.currencyTotal.currencyCode ?? 'MXN'}
    >
      <SeatsDetailComponent collapsibleInitialValue={false} isReviewYourSeats showDivider />
      <TaxesAndFeesComponent collapsibleInitialValue={false} section={Section.SEATS} />
    </CartDetailScreen>
  );
}
