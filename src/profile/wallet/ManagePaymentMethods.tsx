/*
 * Lists the saved cards and lets the member open, delete or add one, or choose the default. One
 * component draws two views, and chosenId decides between them: undefined means the list, anything
 * else the choice of a default. The controller hook owns that state, reads the cards from the
 * shared query and sends the changes. Choosing a card only moves the mark; nothing is saved before
 * the confirm button is pressed. Another screen can have a message shown here by setting the
 * banner and msg parameters of the route.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { FlowRow } from '@/design-system/components/flow/rows';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import { CardIcon, getCardMasked } from '@/payments/cards/list/cardLooks';
import { cardItemOf } from '@/payments/cards/list/PaymentMethodItem';
import { NoCards, PaymentMethodList } from '@/payments/cards/list/SelectPaymentMethod';
import {
  usePaymentMethodsDeleteViewModel,
  usePaymentMethodsUpdateViewModel,
} from '@/payments/cards/useCardWrites';
import { usePaymentMethodsNewViewModel } from '@/payments/cards/usePaymentMethods';
import { hasRunOut } from '@/payments/model/savedCards';
import type { ProfileDataParams } from '../routes';
import { SwipeToDelete } from '../rows/SwipeToDelete';
import { DELETING_CARD, shownCardOf } from './shownCard';
import { WalletScreen } from './WalletScreen';

type Props = ScreenProps<ProfileDataParams, 'ManagePaymentMethods'>;

/** All saved cards: each opens its detail and can be deleted, and one is chosen as the default. */
export const ManagePaymentMethods = (props: Props) => (
  <WalletScreen screen="ManagePaymentMethods" title="ZQR_HUB_SECTION_MY_WALLET">
    <ManagePaymentMethodsComponent {...props} />
  </WalletScreen>
);

/**
 * Stands apart from ManagePaymentMethods so that its hooks run inside the frame's error boundary;
 * an error thrown while drawing is then caught there, with the header still in place.
 */
function ManagePaymentMethodsComponent(props: Props) {
  const { navigation } = props;
  const translate = useTranslate();
  const now = useMinute();
  const controller = useManagePaymentMethodsController(props);
  const { cards, chosenId, choose } = controller;

  // Compared with undefined and not tested for truth, because choosing can also begin with no card
  // marked.
  if (chosenId !== undefined) {
    // Takes the common list item for each card and adds the mark and the press. The mark follows
    // chosenId, not defaultPayment, so it moves before anything is saved.
    const data = cards.map((card) => ({
      ...cardItemOf(card),
      isSelected: card.cardId === chosenId,
      onPress: () => choose(card.cardId),
    }));
    return (
      <FlowScreen
        heading="ZQR_WALLET_DEFAULT_HEADING"
        footer={
          <>
            <AppButton
              copyID="ZQR_WALLET_DEFAULT_CONFIRM"
              isDisabled={!controller.canSaveDefault}
              isLoading={controller.isSaving}
              onPress={controller.handleUpdateDefaultCard}
            />
            <AppButton appearance="text" copyID="GENERAL_CANCEL" onPress={() => choose(undefined)} />
          </>
        }
      >
        <PaymentMethodList data={[{ title: 'TH_PAYMENT_METHOD_SAVED_CARDS', data }]} />
      </FlowScreen>
    );
  }

  // The button for choosing a default appears only if some card is not the default. With no cards,
  // or with a single one that is already the default, there is nothing to choose.
  return (
    <FlowScreen
      testID="pay_elm_managepaymentmethodscomponent_managepaymentmethods_testid"
      heading="TH_PAYMENT_METHOD_SAVED_CARDS"
      footer={
        <AppButton
          copyID="ZQR_PAYMENTS_ADD_NEW_PAYMENT_CARD"
          onPress={() => navigation.navigate('PaymentMethod')}
        />
      }
    >
      {cards.length === 0 ? (
        <NoCards />
      ) : (
        <Column>
          {cards.map((card) => {
            // Serves as the row's title and also names the card to SwipeToDelete.
            const name = getCardMasked(card.cardType, card.maskedCreditCard);
            // Parts that do not apply are false or empty and are filtered out before joining. A
            // valid default card gives [false, default label, holder] and reads "default label ·
            // holder", with no stray dot in front.
            const marks = [
              hasRunOut(now, card.expiryDate) && translate('ZQR_WALLET_EXPIRED'),
              card.defaultPayment && translate('ZQR_WALLET_DEFAULT'),
              card.cardHolderName,
            ];
            // The loading flag belongs to the one delete request that all rows share, so during a
            // deletion each row receives it, not just the row concerned.
            return (
              <SwipeToDelete
                key={card.cardId}
                name={name}
                copies={DELETING_CARD}
                staysOpen
                testID="pro_elm_swipetodelete_managepaymentmethodscomponent_testid"
                isLoading={controller.isDeleting}
                deleteCard={() => controller.deletePaymentMethod(card.cardId)}
              >
                <Inset>
                  <FlowRow
                    icon={<CardIcon cardType={card.cardType} />}
                    title={asIs(name)}
                    detail={asIs(marks.filter(Boolean).join(' · '))}
                    isMasked
                    onPress={() => navigation.navigate('PaymentMethodsList', { card: shownCardOf(card) })}
                  />
                </Inset>
              </SwipeToDelete>
            );
          })}
        </Column>
      )}
      {cards.some(({ defaultPayment }) => !defaultPayment) && (
        <AppButton
          appearance="outline"
          copyID="ZQR_WALLET_CHOOSE_DEFAULT"
          onPress={controller.startChoosing}
        />
      )}
    </FlowScreen>
  );
}

/**
 * Holds the state and the writes of both views. The cards are read anew from the query on each
 * render, and only the id of the chosen one is kept here.
 */
function useManagePaymentMethodsController({ navigation, route }: Props) {
  const { paymentMethodsUiModel } = usePaymentMethodsNewViewModel();
  const { isLoading: isSaving, savePaymentMethod } = usePaymentMethodsUpdateViewModel();
  const { deletePaymentMethod, isLoading: isDeleting } = usePaymentMethodsDeleteViewModel();
  const { showToastSuccess } = useToastNotification();
  /** The card that is to become the default; undefined while none is being chosen. */
  const [chosenId, choose] = useState<string>();
  // Set and read at once, unlike isSaving, which reaches the button only with the next render.
  const isAtWork = useRef(false);
  // An empty list stands in while the model is missing, so the list view then looks the same as
  // for a member without cards.
  const cards = paymentMethodsUiModel?.getOrderedCards() ?? [];
  // Looked up by id on each render. If the chosen card disappears from the list, this becomes
  // undefined and the confirm button is disabled.
  const chosen = cards.find(({ cardId }) => cardId === chosenId);

  const banner = route.params?.banner;
  // An effect event sees the current route and navigation without being a dependency, so a new msg
  // alone does not repeat the toast.
  const showBanner = useEffectEvent(() => {
    showToastSuccess(route.params?.msg);
    navigation.setParams({ banner: false });
  });
  // Setting banner back to false makes the next true a change again: true shows the toast, false
  // runs the effect without one, and a later true shows it once more.
  useEffect(() => {
    if (banner) showBanner();
  }, [banner]);

  // Leaves the choice and returns to the list. It runs on success only, so after a failure the
  // view stays open with the same card marked.
  const onSuccess = (): void => {
    choose(undefined);
    showToastSuccess('ZQR_WALLET_DEFAULT_CHANGED');
  };

  // Saving needs a chosen card that is not yet the default. With no card found, the comparison is
  // undefined === false and the button stays disabled, as it does for the present default.
  return {
    canSaveDefault: chosen?.defaultPayment === false,
    cards,
    choose,
    chosenId,
    deletePaymentMethod,
    handleUpdateDefaultCard: (): void => {
      if (!chosen || isAtWork.current) return;
      isAtWork.current = true;
      // The whole card is sent along with the new flag. Since catch comes before finally, the ref
      // is released after success and failure alike and no rejection is left unhandled.
      savePaymentMethod({ ...chosen, makeDefaultPayment: true }, { onSuccess })
        // The member has been told, and may try again.
        .catch(() => undefined)
        .finally(() => {
          isAtWork.current = false;
        });
    },
    isDeleting,
    isSaving,
    // Starts with the present default marked. The fallback must not be undefined, since that would
    // leave the list view on screen and the press without effect.
    startChoosing: (): void => choose(paymentMethodsUiModel?.getDefaultCard()?.cardId ?? ''),
  };
}

const Inset = styled.View`
  padding-left: 8px;
`;
