/*
 * Shows one saved card with its default switch, billing address, email and delete button. The
 * route supplies a card to draw at once, while the query supplies the saved one, which replaces it
 * in the picture and is the only one used for changes. Both deleting and switching go through ask,
 * which puts the question, runs the change and then resets the state. The ref isAtWork is held for
 * that whole time, so a second question cannot open over the first.
 */
import { useRef, useState } from 'react';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { AppToggle } from '@/design-system/components/selection/AppToggle';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import {
  usePaymentMethodsDeleteViewModel,
  usePaymentMethodsUpdateViewModel,
} from '@/payments/cards/useCardWrites';
import { usePaymentMethodsNewViewModel } from '@/payments/cards/usePaymentMethods';
import type { CreditCard } from '@/payments/model/savedCards';
import { Card } from '../frame/blocks';
import { Detail } from '../frame/Detail';
import type { ProfileDataParams } from '../routes';
import { confirm } from '../rows/confirm';
import { CardFace } from './CardFace';
import { DELETING_CARD } from './shownCard';
import { WalletScreen } from './WalletScreen';

type Props = ScreenProps<ProfileDataParams, 'PaymentMethodsList'>;

/** One saved card, whatever the route's name says. */
export const PaymentMethodsList = (props: Props) => (
  <WalletScreen
    screen="PaymentMethodsList"
    component="PaymentMethodDetialsComponent"
    title="ZQR_PAYMENTS_PAYMENT_METHOD_DETAILS"
  >
    <PaymentMethodDetails {...props} />
  </WalletScreen>
);

/**
 * Joins only the parts that exist. With addressOne "A", no addressTwo, zip code "12345" and no
 * city, the last part is trimmed to "12345" and the result is "A, 12345".
 */
const addressOf = ({ billingAddress: { addressOne, addressTwo, city, zipCode } }: CreditCard): string =>
  [addressOne, addressTwo, `${zipCode ?? ''} ${city ?? ''}`.trim()].filter(Boolean).join(', ');

function PaymentMethodDetails(props: Props) {
  const { isBusy, isDefault, isDeleting, onPressDelete, onPressEdit, onPressUpdate, saved, shown } =
    usePaymentMethodDetailsController(props);
  // During a deletion the delete button shows its progress, while any other reason for being busy
  // disables it. Address and email wait for the saved card, as the route's card is not read for
  // them.
  return (
    <FlowScreen
      testID="pay_elm_paymentmethodsdetails_paymentmethodslist_testid"
      footer={
        <AppButton copyID="ZQR_PAYMENTS_EDIT_PAYMENT_METHOD" isDisabled={isBusy} onPress={onPressEdit} />
      }
    >
      <CardFace card={shown} testID="pay_elm_paymentmethoddetails_paymentmethoddetialscomponent_testid" />
      <Card>
        <AppToggle
          title="ZQR_WALLET_MAKE_DEFAULT"
          textType="body2"
          value={isDefault}
          isDisabled={isBusy}
          handleChange={onPressUpdate}
        />
      </Card>
      {saved && (
        <Card>
          <Detail label="ZQR_AUTOCOMPLETE_BILLING_ADDRESS" value={addressOf(saved)} />
          <Detail label="ZQR_PROFILE_EMAIL" value={saved.maskedEmail} />
        </Card>
      )}
      <AppButton
        appearance="outline"
        copyID="ZQR_WALLET_DELETE"
        isDisabled={isBusy && !isDeleting}
        isLoading={isDeleting}
        onPress={onPressDelete}
      />
    </FlowScreen>
  );
}

/**
 * Words the question for either direction of the switch. The const assertion keeps the ids as
 * literals, so they still count as copy ids and not as plain strings.
 */
const defaultQuestion = (isToBeDefault: boolean) =>
  ({
    alertTitle: 'ZQR_WALLET_DEFAULT_TITLE',
    alertMessage: isToBeDefault ? 'ZQR_WALLET_DEFAULT_MESSAGE' : 'ZQR_WALLET_END_DEFAULT_MESSAGE',
    cancelButton: 'GENERAL_CANCEL',
    confirmButton: isToBeDefault ? 'ZQR_WALLET_DEFAULT_CONFIRM' : 'ZQR_WALLET_END_DEFAULT_CONFIRM',
  }) as const;

function usePaymentMethodDetailsController({ navigation, route }: Props) {
  const { cardId } = route.params.card;
  // The route's card is only the first picture: an edit must show, and must never be saved over.
  const saved = usePaymentMethodsNewViewModel().paymentMethodsUiModel?.getCardToEdit(cardId);
  const { isLoading: isSaving, savePaymentMethod } = usePaymentMethodsUpdateViewModel();
  const { deletePaymentMethod, isLoading: isDeleting } = usePaymentMethodsDeleteViewModel();
  const { showToastSuccess } = useToastNotification();
  /** Where the switch stands while it is being asked about or saved. */
  const [wanted, setWanted] = useState<boolean>();
  // Covers the time the question is open, when neither isSaving nor isDeleting is true yet.
  const isAtWork = useRef(false);
  const shown = saved ?? route.params.card;

  // Ends a question or a change. With wanted gone the switch shows the card's own value again,
  // which after a cancel or a failure puts it back where it was.
  const rest = (): void => {
    isAtWork.current = false;
    setWanted(undefined);
  };

  /** One question and one change at a time. A change tells of its own failure. */
  const ask = (
    question: Parameters<typeof confirm>[0],
    change: () => Promise<unknown>,
    isDestructive = false,
  ): void => {
    // Taken before the dialog opens, and given back by rest on cancel or once the change has
    // ended.
    isAtWork.current = true;
    // The change starts only on confirmation. Passing rest twice handles the rejection here as
    // well, so a failed change also frees the screen.
    confirm(question, { isDestructive, onCancel: rest, onConfirm: () => change().then(rest, rest) });
  };

  const leave = (): void => {
    showToastSuccess('ZQR_WALLET_DELETED');
    // The member may have moved on while the deletion ran; going back then would close a different
    // screen.
    if (navigation.isFocused()) navigation.goBack();
  };

  // Without the saved card the screen counts as busy, because there is nothing complete to edit or
  // to send. For the switch, ?? lets a wanted value of false stand: a default card being switched
  // off shows false although defaultPayment is still true.
  return {
    isBusy: !saved || isSaving || isDeleting,
    isDefault: wanted ?? shown.defaultPayment,
    isDeleting,
    onPressDelete: (): void => {
      if (!isAtWork.current)
        ask(DELETING_CARD, () => deletePaymentMethod(cardId, { onSuccess: leave }), true);
    },
    // Hands over the id alone, so the form looks up the saved card for itself.
    onPressEdit: (): void => navigation.navigate('PaymentMethod', { cardId }),
    onPressUpdate: (makeDefaultPayment: boolean): void => {
      if (isAtWork.current) return;
      // Moves the switch before the question is answered; rest takes it back if the answer is no.
      setWanted(makeDefaultPayment);
      const onSuccess = () => showToastSuccess('ZQR_PAYMENTS_PAYMENT_METHOD_UPDATED');
      ask(defaultQuestion(makeDefaultPayment), () =>
        savePaymentMethod({ ...saved, makeDefaultPayment }, { onSuccess }),
      );
    },
    saved,
    shown,
  };
}
