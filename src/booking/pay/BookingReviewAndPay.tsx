/*
 * Draws the last step of a booking, where the traveller sees the price, chooses a card and perhaps
 * a plan, and pays or puts the booking on hold. The component keeps no state of its own:
 * useBookingPayment supplies the data and the handlers, and the page is derived from them on every
 * render. The hook's state value steers the notices, the locked rows, the code field and the
 * cover, while canOnlyHold removes the payment block and changes the button's label. A cart that
 * failed to load replaces the whole page with a retry.
 */
import { FormProvider } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { News } from '@/design-system/components/alerts/News';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { FlowRow } from '@/design-system/components/flow/rows';
import { GeneralLoader } from '@/design-system/components/loaders/GeneralLoader';
import {
  FooterReviewAndPay,
  PaymentInformationOption,
  PaymentNotice,
  SecureNote,
} from '@/payments/checkout/rows';
import { SecurityCodeField } from '@/payments/checkout/SecurityCode';
import { InstallmentsOffer } from './InstallmentsOffer';
import { getAvailableInstallmentFlag } from './installments';
import { PriceDetailComponent } from './PriceDetailComponent';
import { useBookingPayment } from './useBookingPayment';

export function BookingReviewAndPay() {
  const payment = useBookingPayment();
  const { canOnlyHold, card, code, isReady, onPay, plan, price, state } = payment;
  const { hasInstallments, hasInterestFree } = getAvailableInstallmentFlag(payment.rows);
  // Card and plan can be changed only while nothing is being paid and the hook reports ready. The
  // code field looks at state alone, so typing stays possible while the page is open but not yet
  // ready.
  const isIdle = state === 'open' && isReady;
  // The second line of the plan row when no plan is chosen; it prefers the interest-free wording
  // when both kinds exist. Once a plan is chosen, planKind takes its place.
  const offer = hasInterestFree ? 'BKN_PAY_INTEREST_FREE_AVAILABLE' : 'BKN_PAY_INSTALLMENTS_AVAILABLE';
  const planKind = plan?.isInterestFree ? 'BKN_PAY_PLAN_INTEREST_FREE' : 'BKN_PAY_PLAN_WITH_FEE';

  // This return stands below the hook call on purpose: React needs the same hooks to run on every
  // render, also when the cart has failed.
  if (payment.hasFailed)
    return (
      <FlowScreen>
        <ScreenNotLoaded
          title="BKN_PAY_CART_FAILED"
          detail="BKN_PAY_CART_FAILED_TEXT"
          retry={payment.loadCart}
        />
      </FlowScreen>
    );
  // The cover comes after FlowScreen as its sibling, so it lies over the footer as well as the
  // rows. It stays for done as well as paying, so the form does not reappear once the payment is
  // through. The plan row is also drawn for a chosen plan when hasInstallments is false; otherwise
  // the traveller could not get back to one payment.
  return (
    <Screen>
      <FlowScreen
        avoidsKeyboard
        testID="bknReviewAndPay"
        footer={
          <FooterReviewAndPay
            price={price}
            state={state}
            label={canOnlyHold ? 'BKN_PAY_HOLD_BUTTON' : undefined}
            onPay={onPay}
          />
        }
      >
        {state === 'unknown' && <PaymentNotice {...payment.unknown} />}
        {payment.earlierRoute !== '' && (
          <PaymentNotice
            title="PAY_EARLIER_TITLE"
            text="BKN_PAY_EARLIER_TEXT"
            textOptions={{ route: payment.earlierRoute }}
          />
        )}
        {payment.earlierTrip !== '' && <PaymentNotice text={asIs(payment.earlierTrip)} />}
        {canOnlyHold && state === 'open' && (
          <PaymentNotice title="BKN_PAY_TWO_REFUSALS" text="BKN_PAY_HOLD_TEXT" />
        )}
        <PriceDetailComponent title="BKN_PAY_YOUR_TRIP" />
        {!canOnlyHold && (
          <Column $gap={16}>
            <CardList heading="PAY_PAYMENT">
              <PaymentInformationOption
                card={card}
                label={payment.label}
                isDisabled={!isIdle}
                onPress={payment.openCards}
              />
              {(hasInstallments || plan) && (
                <FlowRow
                  testID="paymentPlanRow"
                  title={plan ? 'BKN_INSTALLMENTS_PLAN_OPTION' : 'BKN_PAY_ONE_PAYMENT'}
                  titleOptions={{
                    amount: formatPriceCurrency(plan?.amountPrice ?? 0, price?.currencyCode ?? 'MXN'),
                    quantityPayments: plan?.totalPayments,
                  }}
                  detail={plan ? planKind : offer}
                  isDisabled={!isIdle}
                  onPress={payment.openPlans}
                />
              )}
            </CardList>
            {payment.offersSaved && isIdle && !payment.isLoadingPlans && !hasInstallments && !plan && (
              <InstallmentsOffer onPress={payment.openCards} />
            )}
            {payment.asksCode && state !== 'unknown' && (
              <FormProvider {...code.formMethods}>
                <SecurityCodeField typeCard={card?.cardCode} editable={state === 'open'} onSubmit={onPay} />
              </FormProvider>
            )}
          </Column>
        )}
        <CardList>
          <FlowRow
            title="BKN_GENERAL_CART_FARE_RULES"
            detail="BKN_PAY_FARE_RULES_HINT"
            isDisabled={state === 'paying'}
            onPress={payment.openFareRules}
          />
        </CardList>
        <SecureNote />
      </FlowScreen>
      {(state === 'paying' || state === 'done') && (
        <Cover style={StyleSheet.absoluteFill} role="status">
          <GeneralLoader descriptionLoading="BKN_PAY_WAIT" />
        </Cover>
      )}
    </Screen>
  );
}

/**
 * Fills the space the navigator gives, and is the box against which the absolutely placed cover is
 * measured.
 */
const Screen = styled.View`
  flex: 1;
`;

/** Lies over the step while it pays. The second half of a double click lands on it, and would select the whole page. */
const Cover = styled(News)`
  user-select: none;
  padding: 0 24px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
