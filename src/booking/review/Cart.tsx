/*
 * Draws the foot of a booking step from the cart query. Once the cart is there, its total is
 * formatted for the footer, and pressing it presents a sheet with the price detail. The sheet is
 * opened and closed through one ref, which Cart holds and CartDetail reaches by its close
 * callback.
 */
import type { PropsWithChildren } from 'react';
import { useRef } from 'react';
import styled from 'styled-components/native';
import { formatPriceCurrency } from '@/core/money/money';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import { RowCard } from '@/design-system/components/sections/RowCard';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useProducts } from '../cart/useProducts';
import { PriceDetailComponent } from '../pay/PriceDetailComponent';
import { useBookingForm } from '../store/bookingForm';

const CouponPromotion = ({ coupon }: { coupon: string }) => (
  <RowCard>
    <CustomIcon name="SystemDiscountTag" />
    <Words copyID="BKN_COUPON_CODE_BS_APPLIED_COUPON_BANNER" copyIDOptions={{ coupon }} textType="callout1" />
  </RowCard>
);

/**
 * The coupon's row needs both a promo code in the form and the mark that it was applied; a code
 * that was only typed in shows nothing.
 */
function CartDetail({ close }: { close: () => void }) {
  const { isAppliedPromo, promoCode } = useBookingForm();
  return (
    <SheetBody>
      <PriceDetailComponent title="TH_REVIEW_AND_PAY_ON_HOLD_NATIVE_PRICE_DETAILS_TITLE" isPurchaseSummary />
      {isAppliedPromo && promoCode !== '' && <CouponPromotion coupon={promoCode} />}
      <AppButton appearance="outline" copyID="GENERAL_CLOSE" onPress={close} />
    </SheetBody>
  );
}

/**
 * The footer of a step: the cart's total, which opens its detail, over the step's button. A cart that is being fetched
 * may be a patched one with an old total, so none is shown; one that could not be fetched is all there is to press.
 */
export function Cart({ children, subFunnel }: PropsWithChildren<{ subFunnel: string }>) {
  const { isError, isLoading, isSuccess, products, refetch } = useProducts({
    automaticFetch: true,
    subFunnel,
  });
  const detail = useRef<SheetModalControls>(null);
  // The currency falls back to MXN, but the total has no fallback: it is formatted only after
  // success.
  const { currencyCode = 'MXN', total } = products.currencyTotal;

  // While a failed cart is loading again, the footer returns without an amount. The error leaves
  // out the children, so the step's own button is not offered without a cart.
  if (isError && !isLoading) {
    return (
      <>
        <News role="alert">
          <TextBase copyID="BKN_SHOPPING_CART_NOT_LOADED" />
        </News>
        <AppButton copyID="TH_ERROR_REFRESH" onPress={() => refetch()} />
      </>
    );
  }
  // Until the cart has arrived, a press on the total does nothing.
  return (
    <TotalFooter
      testID="bknCart_btn_total"
      amount={isSuccess ? formatPriceCurrency(total, currencyCode) : undefined}
      onPressTotal={() => isSuccess && detail.current?.present()}
    >
      {children}
      <CustomBottomSheetModal ref={detail} enableDynamicSizing>
        <CartDetail close={() => detail.current?.dismiss()} />
      </CustomBottomSheetModal>
    </TotalFooter>
  );
}

/**
 * Takes the width left beside the icon, so a long text wraps inside the card.
 */
const Words = styled(TextBase)`
  flex: 1;
`;
