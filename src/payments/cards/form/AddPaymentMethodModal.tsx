import styled from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useNavigation } from '@/core/navigation/navigation';
import type { ModalParams } from '@/core/navigation/params';
import { useAppSelector } from '@/core/store/hooks';
import { Screen } from '@/design-system/components/containers/Screen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useSessionToken } from '@/member/session/useSessionToken';
import { handleAddPaymentMethod } from '../../checkout/paymentHandler';
import { fromCardForm, sameOwner } from '../../model/converters';
import { PaymentMethodContainer } from './PaymentMethod';
import { FormFlow } from './paymentCardSchema';

type NewCardProps = ModalParams['ADD_PAYMENT_METHOD'] & {
  /** A page reaches up behind the status bar. */
  isModal?: boolean;
};

/** A new card for the payment in progress, whose review screen takes it. A member may save it on the way. */
export default function AddPaymentMethodModal({ isModal = true, ...props }: NewCardProps) {
  const flow = props.flow ?? FormFlow.BOOKING;
  const navigation = useNavigation();
  const { isLoggedIn } = useSessionToken();
  const { showSavedPaymentMethods, showSavedPaymentMethodsInBooking } = useStorefront();
  const offersSaved = flow === FormFlow.BOOKING ? showSavedPaymentMethodsInBooking : showSavedPaymentMethods;

  // One that was refused, for instance, or what is left of it after a step back.
  const before = useAppSelector(({ typedCards }) => Object.values(typedCards).at(-1));

  const handleOnBack = (): void => navigation.goBack();
  const onClose = (): void => {
    navigation.goBack();
    props.returnToReviewAndPay?.();
  };

  const title = (
    <Title>
      <HeaderTitle title="ZQR_PAYMENTS_ADD_NEW_PAYMENT_CARD" />
    </Title>
  );
  const cancel = (
    <Cancel>
      <TextBase copyID="GENERAL_CANCEL" textType="footnote" numberOfLines={1} maxFontScaling={1} />
    </Cancel>
  );
  return (
    <Screen>
      <CustomHeader
        isModal={isModal}
        customGoBack={handleOnBack}
        customHeaderTitle={{ component: title }}
        customRight={{ component: cancel, onPress: handleOnBack }}
      />
      <PaymentMethodContainer
        flow={flow}
        forceBillingInformation
        initFormValues={before && sameOwner(before)}
        showSaveCardBottom={isLoggedIn && offersSaved}
        onSubmit={(record) => navigation.isFocused() && handleAddPaymentMethod(fromCardForm(record))}
        onClose={onClose}
      />
    </Screen>
  );
}

/* Keeps clear of "Cancel". */
const Title = styled.View`
  align-self: stretch;
  padding: 0 16px;
`;

/* Reaches out of the header's corner, which is narrower than the word on small phones. */
const Cancel = styled.View`
  align-items: flex-end;
  width: 64px;
`;
