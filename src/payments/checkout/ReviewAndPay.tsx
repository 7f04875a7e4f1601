import type { PropsWithChildren, ReactNode } from 'react';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { totalLabels } from '../model/prices';
import { FooterReviewAndPay, LockNotice, PaymentInformationOption, SecureNote } from './rows';
import { SecurityCode } from './SecurityCode';
import type { ReviewAndPayProps } from './useReviewAndPayController';
import { useReviewAndPayController } from './useReviewAndPayController';

/** The frame in which a purchase for a booked trip is paid. Its children show what is bought. */
export function ReviewAndPay({
  children,
  isDisabled,
  terms,
  ...props
}: PropsWithChildren<ReviewAndPayProps & { isDisabled?: boolean; terms?: ReactNode }>) {
  const { card, onChooseCard, price, state } = props;
  const { closeSecurityCodeModal, handlePay, handlePayment, isCodeAsked, label } =
    useReviewAndPayController(props);
  return (
    <FlowScreen
      testID="reviewAndPay"
      footer={
        <FooterReviewAndPay price={price} state={state} isDisabled={isDisabled} onPay={handlePayment} />
      }
    >
      <LockNotice state={state} />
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
