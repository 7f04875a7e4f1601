/*
 * Lays out the screen on which a purchase is reviewed and paid, and leaves the decisions to its
 * controller. Pay in the footer calls `handlePayment`; when the controller then asks for a code,
 * the sheet opens and its own button hands the typed code to `handlePay`. The one `state` from the
 * props drives the footer, the notice, the card row and the sheet's spinner, so they change
 * together.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { totalLabels } from '../model/prices';
import { FooterReviewAndPay, LockNotice, PaymentInformationOption, PaymentNotice, SecureNote } from './rows';
import { SecurityCode } from './SecurityCode';
import type { ReviewAndPayProps } from './useReviewAndPayController';
import { useReviewAndPayController } from './useReviewAndPayController';

interface FrameProps extends ReviewAndPayProps {
  /**
   * Reaches only the footer's Pay; the card row goes by `state` alone.
   */
  isDisabled?: boolean;
  /** What Pay waits for. It stands above the total, where it is always in sight. */
  condition?: ReactNode;
  /** The small print at the end. */
  terms?: ReactNode;
}

/** The frame in which a purchase for a booked trip is paid. Its children show what is bought. */
export function ReviewAndPay({
  children,
  condition,
  isDisabled,
  terms,
  ...props
}: PropsWithChildren<FrameProps>) {
  const { card, onChooseCard, price, state } = props;
  const { closeSecurityCodeModal, handlePay, handlePayment, isCodeAsked, isInDoubt, label } =
    useReviewAndPayController(props);
  // A total of 0 hides the choice of a card but keeps the footer, so a free purchase still has its
  // Pay. The code sheet needs a card as well as the controller's wish, since the code belongs to
  // that card.
  return (
    <FlowScreen
      testID="reviewAndPay"
      footer={
        <>
          {condition}
          <FooterReviewAndPay price={price} state={state} isDisabled={isDisabled} onPay={handlePayment} />
        </>
      }
    >
      <LockNotice state={state} />
      {isInDoubt && <PaymentNotice title="PAY_EARLIER_TITLE" text="PAY_EARLIER_TEXT" />}
      {children}
      {price.total > 0 && (
        <Column $gap={16}>
          <CardList heading="PAY_PAYMENT">
            <PaymentInformationOption
              card={card}
              label={label}
              isDisabled={state !== 'open'}
              onPress={onChooseCard}
            />
          </CardList>
          <SecureNote />
        </Column>
      )}
      {terms}
      <SecurityCode
        visible={isCodeAsked && card !== undefined}
        typeCard={card?.cardCode}
        getCardPayment={label}
        amount={totalLabels(price).join(' ')}
        isFetching={state === 'paying'}
        handlePay={handlePay}
        closeSecurityCodeModal={closeSecurityCodeModal}
      />
    </FlowScreen>
  );
}
