import { useState } from 'react';
import type { ScreenProps } from '@/core/navigation/navigation';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import { PaymentMethodContainer } from '@/payments/cards/form/PaymentMethod';
import { FormFlow } from '@/payments/cards/form/paymentCardSchema';
import { NoCards } from '@/payments/cards/list/SelectPaymentMethod';
import { usePaymentMethodsNewViewModel } from '@/payments/cards/usePaymentMethods';
import type { ProfileDataParams } from '../routes';
import { WalletScreen } from './WalletScreen';

/** The card form of the profile: for a new card, or for the saved one that the route names. */
export function PaymentMethod({ route }: ScreenProps<ProfileDataParams, 'PaymentMethod'>) {
  const cardId = route.params?.cardId;
  const { paymentMethodsUiModel } = usePaymentMethodsNewViewModel();
  const { showToastSuccess } = useToastNotification();
  // A form that is open stays so when the cards are away, as they are after the login has lapsed.
  const [isOpen, setIsOpen] = useState(false);
  if (!isOpen && (!cardId || paymentMethodsUiModel)) setIsOpen(true);
  const isEdited = Boolean(cardId && paymentMethodsUiModel?.getCardToEdit(cardId));
  return (
    <WalletScreen
      screen="PaymentMethod"
      title={cardId ? 'ZQR_PAYMENTS_EDIT_PAYMENT_METHOD' : 'ZQR_PAYMENTS_ADD_NEW_PAYMENT_CARD'}
    >
      {!isOpen ? (
        <FlowScreen>
          <NoCards />
        </FlowScreen>
      ) : (
        <PaymentMethodContainer
          key={cardId}
          testID="pay_elm_paymentmethodcomponent_paymentmethod_testid"
          flow={FormFlow.PROFILE}
          cardId={cardId}
          onSuccess={() =>
            showToastSuccess(
              isEdited ? 'ZQR_PAYMENTS_PAYMENT_METHOD_UPDATED' : 'ZQR_PAYMENTS_PAYMENT_METHOD_ADDED',
            )
          }
        />
      )}
    </WalletScreen>
  );
}
