/*
 * Shows the detail screen behind the subtotal of the bags, with one section for the bags and one
 * for the taxes. Everything comes from the route's params, so the screen reflects the list it was
 * opened with and not the cart.
 */
import { formatPriceCurrency } from '@/core/money/money';
import { useRoute } from '@/core/navigation/navigation';
import type { BaggageLeg } from '../bags/baggageLeg';
import { calculateLegsCurrency } from '../bags/baggageList';
import type { BaggageParams } from '../routes';
import { BagaggesDetailComponent } from './BagaggesDetailComponent';
import { CartDetailScreen } from './blocks';
import { Section, TaxesAndFeesComponent } from './TaxesAndFeesComponent';

/** What the subtotal of the bags is made of, saved or not. */
export function BaggageDetailComponent() {
  const { params } = useRoute<BaggageParams, 'BaggageDetail'>();
  // The amount without taxes is put before the currency code as it comes, so the caller has to
  // format it beforehand.
  const { currencyCode, hasCarryOn, totalOfAncillaries, totalOfAncillariesWithoutTaxes } = params;
  // The legs travel as a JSON string, so they must stay plain data: methods and undefined fields
  // do not survive. Malformed text throws during the render.
  const baggageList: BaggageLeg[] = JSON.parse(params.baggageList);
  return (
    <CartDetailScreen
      testID="bknManageBaggage_pnl_modalBody"
      heading="BKN_MANAGE_BAGGAGE_CART_SUBTITLE"
      headingTestID="bknManageBaggage_lbl_modalHSubTitle"
      title="TH_FLIGHT_DETAIL_BAGGAGE_TITLE"
      total={totalOfAncillaries}
      currency={currencyCode}
    >
      <BagaggesDetailComponent
        baggageList={baggageList}
        collapsibleInitialValue={false}
        currencyCode={currencyCode}
        description={`${totalOfAncillariesWithoutTaxes} ${currencyCode}`}
        hasCarryOn={hasCarryOn}
        isReviewYourBaggage
        showDivider
      />
      <TaxesAndFeesComponent
        collapsibleInitialValue={false}
        section={Section.BAGGAGES}
        taxesInfo={formatPriceCurrency(calculateLegsCurrency(baggageList).totalTax, currencyCode)}
      />
    </CartDetailScreen>
  );
}
