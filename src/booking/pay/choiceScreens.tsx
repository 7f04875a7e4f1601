/*
 * Lets the traveller choose a card and then a way to pay with it, writing both to the payment
 * choice that the two screens share. Plans are looked up for the cards on show, and a press stores
 * the card before any navigation happens. A card with more than one way to pay leads to the plan
 * screen, another goes back. Choosing a plan stores it with the product that carries its fee, then
 * returns to the review.
 */
import { ModalCatalog } from '@/core/navigation/modals';
import type { ScreenProps } from '@/core/navigation/navigation';
import { BookingFlowScreens } from '@/core/navigation/routes';
import { cardItemOf } from '@/payments/cards/list/PaymentMethodItem';
import { SelectPaymentMethod as CardChoice } from '@/payments/cards/list/SelectPaymentMethod';
import { usePaymentMethodsViewModel } from '@/payments/cards/usePaymentMethods';
import { convertCardCodeToType } from '@/payments/model/cardTypes';
import { fromSavedCard, lastFourOf } from '@/payments/model/converters';
import { SelectPaymentPlan } from '@/payments/plan/SelectPaymentPlan';
import { BookingHeader } from '../funnel/BookingHeader';
import type { BookingFlowParams } from '../routes';
import {
  getAvailableInstallmentFlag,
  useBinCardInstallments,
  useSavedCardsInstallments,
} from './installments';
import { paymentChoice, usePaymentChoice } from './paymentChoice';

const { MODAL_FORM, PAYMENT_PLAN, REVIEW_AND_PAY } = BookingFlowScreens;

/** The member's cards. One that has plans leads on to them. */
export function SelectPaymentMethod({ navigation }: ScreenProps<BookingFlowParams, 'SelectPaymentMethod'>) {
  const { card: chosen, chooseCard, isChanging } = usePaymentChoice();
  const cards = usePaymentMethodsViewModel().paymentDataUiModel.getOrderedCards();
  const plans = useSavedCardsInstallments(cards);

  // Cards and plans are matched by position, so both lists must keep the same order. A card
  // without an entry gets no rows, which makes both flags false.
  const data = cards.map((card, position) => {
    const { hasInstallments, hasInterestFree } = getAvailableInstallmentFlag(plans[position]?.rows ?? []);
    return {
      ...cardItemOf(card),
      isInstallments: hasInstallments && !hasInterestFree,
      isInterestFree: hasInterestFree,
      isLoadingInstallments: plans[position]?.isLoading,
      isSelected: card.cardId === chosen?.cardId,
      onPress: async (): Promise<void> => {
        // Focus is checked twice: first to ignore a press after the screen was left, then again
        // because the traveller may leave while the card is being stored. A falsy answer from
        // chooseCard keeps the screen open.
        if (!navigation.isFocused() || !(await chooseCard(fromSavedCard(card))) || !navigation.isFocused())
          return;
        if (hasInstallments) navigation.navigate(PAYMENT_PLAN);
        else navigation.goBack();
      },
    };
  });
  const openPaymentMethodModal = (): void =>
    navigation.navigate(MODAL_FORM, {
      type: ModalCatalog.ADD_PAYMENT_METHOD,
      returnToReviewAndPay: () => navigation.popTo(REVIEW_AND_PAY),
    });

  return (
    <>
      <BookingHeader title="TH_PAYMENT_METHOD_SELECT_PM" hasItineraryHeader={false} />
      <CardChoice
        data={[{ title: 'TH_PAYMENT_METHOD_SAVED_CARDS', data }]}
        flowByTestId="bkn"
        isLoading={isChanging}
        onPressAddButton={openPaymentMethodModal}
      />
    </>
  );
}

/** The plans of the chosen card. */
export function PaymentPlan({ navigation }: ScreenProps<BookingFlowParams, 'PaymentPlan'>) {
  const { card, choosePlan, isChanging } = usePaymentChoice();
  const { bankName, feeProductOf, rows } = useBinCardInstallments(card);

  const onSelectOption = async (index: number): Promise<void> => {
    // Row 0 is the single payment, so it becomes no plan and no fee; index 2 takes rows[2]. An
    // index past the end also counts as one payment.
    const row = index > 0 ? rows[index] : undefined;
    // Read at the moment of the press, since the isChanging of the render may be out of date by
    // then.
    if (paymentChoice.read().isChanging) return;
    await choosePlan(row && { ...row, bankName }, row && feeProductOf(row.totalPayments));
    if (navigation.isFocused()) navigation.popTo(REVIEW_AND_PAY);
  };

  return (
    <>
      <BookingHeader
        title="BKN_INSTALLMENTS_PAYMENT_PLAN_TITLE"
        hasItineraryHeader={false}
        showBorderBottom={false}
      />
      <SelectPaymentPlan
        cardData={
          card && {
            cardHolderName: card.cardHolderName,
            cardType: convertCardCodeToType(card.cardCode),
            maskedCreditCard: lastFourOf(card),
          }
        }
        installmentsData={rows}
        isLoading={isChanging}
        onSelectOption={onSelectOption}
      />
    </>
  );
}
