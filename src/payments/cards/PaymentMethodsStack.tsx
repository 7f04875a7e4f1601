/*
 * Runs the choice of a card, and of its plan, as a small stack above the screen that asked for it.
 * The first screen is either the list of saved cards or the form of a new one, settled once when
 * the stack mounts. A chosen card goes out through `handleAddPaymentMethod`, a chosen plan through
 * the callback in the route's params; in both cases the whole stack then closes, not just the
 * screen on top.
 */
import { useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { CopyId } from '@/core/copy/dictionary';
import { createStack } from '@/core/navigation/createStack';
import { ModalCatalog } from '@/core/navigation/modals';
import type { Navigation, ScreenProps } from '@/core/navigation/navigation';
import { onShownScreen } from '@/core/navigation/onShownScreen';
import { PAYMENT_METHOD_STACK_ID, PaymentMethodsScreens, RootStackScreens } from '@/core/navigation/routes';
import { TitleHeader } from '@/design-system/components/header/TitleHeader';
import { useSessionToken } from '@/member/session/useSessionToken';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { succesRateViewCustomEvent } from '@/telemetry/screens/view';
import { PaymentBoundary } from '../checkout/PaymentBoundary';
import { handleAddPaymentMethod } from '../checkout/paymentHandler';
import { fromSavedCard } from '../model/converters';
import { planRowsOf } from '../plan/planRows';
import { SelectPaymentPlan } from '../plan/SelectPaymentPlan';
import { useInstallments } from '../plan/useInstallments';
import type { PaymentMethodsParams, PaymentParams } from '../routes';
import AddPaymentMethodModal from './form/AddPaymentMethodModal';
import { FormFlow } from './form/paymentCardSchema';
import { cardItemOf } from './list/PaymentMethodItem';
import { SelectPaymentMethod } from './list/SelectPaymentMethod';
import { usePaymentMethodsNewViewModel } from './usePaymentMethods';

const Stack = createStack<PaymentMethodsParams>();

const titled = (title: CopyId) => ({ title, header: () => <TitleHeader title={title} /> });

/** Whether there is no saved card to choose; a list that has not come may hold one. */
function useHasNoCards(): boolean {
  // A guest, or a storefront without saved cards, has none whatever the list says. For a member
  // the list decides: while it is missing, the count is undefined, which isn't 0, so the answer is
  // false and the stack starts on the list.
  const { showSavedPaymentMethods } = useStorefront();
  const { isLoggedIn } = useSessionToken();
  const { paymentMethodsUiModel } = usePaymentMethodsNewViewModel();
  return !isLoggedIn || !showSavedPaymentMethods || paymentMethodsUiModel?.getOrderedCards().length === 0;
}

/** Choosing the card, and its plan, for a payment on a booked trip. Without saved cards it is the form of a new one. */
export function PaymentMethodsStack({ route }: { route: { params?: PaymentParams['PaymentMethod'] } }) {
  const { currentFlight } = useFlightDetail();
  const recordView = onShownScreen((boundaryType) =>
    succesRateViewCustomEvent({ boundaryType, currentFlight }),
  );
  // A card that is saved in the form must not put a list in its place.
  const hasNoCards = useHasNoCards();
  // `useState` takes its argument on the first render only. Later changes of `hasNoCards` are
  // ignored, and the first screen stays what it was.
  const [startsWithForm] = useState(hasNoCards);
  return (
    <Stack.Navigator
      id={PAYMENT_METHOD_STACK_ID}
      screenOptions={{ animation: 'slide_from_right', gestureEnabled: true }}
      screenListeners={{ state: recordView }}
    >
      <Stack.Screen
        name={PaymentMethodsScreens.SELECT_PAYMENT_METHOD}
        component={startsWithForm ? NewCardWithBoundary : SelectPaymentMethodWithBoundary}
        initialParams={route.params}
        options={
          startsWithForm
            ? { title: 'ZQR_PAYMENTS_ADD_NEW_PAYMENT_CARD', headerShown: false }
            : titled('TH_PAYMENT_METHOD_SELECT_PM')
        }
      />
      <Stack.Screen
        name={PaymentMethodsScreens.PAYMENT_PLAN}
        component={PaymentPlanWithBoundary}
        options={titled('TH_INSTALLMENTS_PAYMENT_PLAN_TITLE')}
      />
    </Stack.Navigator>
  );
}

/** Back to the screen that opened the choice, from whichever of its screens. */
const leaveChoice = (navigation: Navigation): void => navigation.getParent()?.goBack();

type SelectProps = ScreenProps<PaymentMethodsParams, 'SelectPaymentMethod'>;

/**
 * The cards are a child of the boundary, so that their hooks run inside it. The wrapper is defined
 * once at module level because the navigator would mount the screen anew if it got another
 * component at each render.
 */
const SelectPaymentMethodWithBoundary = (props: SelectProps) => (
  <PaymentBoundary boundaryType="PaymentMethod">
    <Cards {...props} />
  </PaymentBoundary>
);

function Cards({ navigation, route }: SelectProps) {
  const { paymentMethodsUiModel } = usePaymentMethodsNewViewModel();
  // Asked again here, as the first screen no longer follows it: if the storefront turns saved
  // cards off later, the list stays open without its section.
  const { showSavedPaymentMethods } = useStorefront();
  const data = (paymentMethodsUiModel?.getOrderedCards() ?? []).map((card) => ({
    ...cardItemOf(card),
    isSelected: card.cardId === route.params?.selectedCardId,
    onPress: (): void => {
      // A second press while the screens are closing must do nothing, or the card would be handed
      // over twice and one screen too many would close.
      if (!navigation.isFocused()) return;
      handleAddPaymentMethod(fromSavedCard(card));
      leaveChoice(navigation);
    },
  }));
  const openPaymentMethodModal = (): void =>
    navigation.navigate(RootStackScreens.MODAL_FORM, {
      type: ModalCatalog.ADD_PAYMENT_METHOD,
      flow: FormFlow.ANCILLARIES,
      // The form closes itself first and then calls this, which takes the list away as well.
      returnToReviewAndPay: () => leaveChoice(navigation),
    });
  return (
    <SelectPaymentMethod
      data={showSavedPaymentMethods ? [{ title: 'TH_PAYMENT_METHOD_SAVED_CARDS', data }] : []}
      flowByTestId="bkn"
      onPressAddButton={openPaymentMethodModal}
    />
  );
}

/**
 * Here the form is the stack's first screen. Its `goBack` finds nothing to pop in the stack and
 * passes to the parent, so no `returnToReviewAndPay` is needed.
 */
const NewCardWithBoundary = () => (
  <PaymentBoundary boundaryType="PaymentMethod">
    <AddPaymentMethodModal flow={FormFlow.ANCILLARIES} isModal={false} />
  </PaymentBoundary>
);

type PlanProps = ScreenProps<PaymentMethodsParams, 'PaymentPlan'>;

const PaymentPlanWithBoundary = (props: PlanProps) => (
  <PaymentBoundary boundaryType="PaymentPlan">
    <PaymentPlan {...props} />
  </PaymentBoundary>
);

function PaymentPlan({ navigation, route }: PlanProps) {
  const { card, flow, selectInstallment, total } = route.params;
  // The params bring the card's id; the number comes from the saved cards. A card that isn't among
  // them leaves `binCard` empty.
  const saved = usePaymentMethodsNewViewModel().paymentMethodsUiModel?.getCardToEdit(card.cardId);
  const { installmentsData } = useInstallments({ binCard: saved?.ccNumber ?? '', flow, total });
  const rows = planRowsOf(total, installmentsData?.installments);
  const onSelectOption = (index: number): void => {
    if (!navigation.isFocused()) return;
    // The first row is the single payment and is handed over as null, as is an index without a
    // row. With a total of 3000, "1 × $ 3,000" gives null and "3 × $ 1,000" gives its installment.
    selectInstallment({ cardId: card.cardId, installment: (index > 0 && rows[index]) || null });
    leaveChoice(navigation);
  };
  return <SelectPaymentPlan cardData={card} installmentsData={rows} onSelectOption={onSelectOption} />;
}
