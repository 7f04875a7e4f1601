/*
 * Shows one form for a new bag or extra carry-on and another for an item that the cart already
 * holds, with weight, payment and total in the same layout. The route params decide which form
 * opens and with which words. Each form takes its state, price and actions from its own
 * controller, so the parts here only draw that state and pass presses back. The weight and payment
 * controls are shared by both.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useRoute } from '@/core/navigation/navigation';
import { BagsPropertyName, TypeBaggage } from '@/core/reservation/bagCodes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ChoiceRow } from '@/design-system/components/flow/ChoiceRow';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import { SegmentPillToggles } from '@/design-system/components/selection/SegmentPillToggles';
import { ErrorLoadSomeBenefit } from '@/reservation/benefits/ErrorLoadSomeBenefit';
import { UnavailableContent } from '@/reservation/flight-details/UnavailableContent';
import { cartBagsOf } from '../../cart/cartBags';
import type { ItemPrice } from '../../cart/cartLabels';
import { priceLabel } from '../../cart/cartLabels';
import { PaymentTypeChoice } from '../../cart/PaymentTypeChoice';
import { useCart } from '../../cart/useCart';
import { useCartPoints } from '../../cart/useCartPoints';
import type { CartAncillary } from '../../model/tripCart';
import type { ManageBaggageParams } from '../../routes';
import type { BagKind } from './bagChoice';
import { DropdownBaggage } from './DropdownBaggage';
import { useAddBaggageController } from './useAddBaggageController';
import { useEditBaggageController } from './useEditBaggageController';

type Words = { heading: CopyId; detail?: CopyId };

/**
 * Used for checked bags whether they are added or edited; the other two sets are for the cabin.
 */
const NEW_BAG: Words = { heading: 'TH_BAGS_WEIGHT_HEADING', detail: 'TH_BAGS_WEIGHT_DETAIL' };
const CARRY_ON: Words = { heading: 'TH_BAGS_CARRY_ON_HEADING', detail: 'TH_BAGS_CARRY_ON_DETAIL' };
const ADD_ON: Words = { heading: 'TH_BAGS_ADD_ON_HEADING', detail: 'TH_BAGS_ADD_ON_DETAIL' };

/** Puts a bag into the cart, or changes one that it holds. No server hears of either. */
export function AddEditBaggageView() {
  const { params } = useRoute<ManageBaggageParams, 'ADD_EDIT_BAGGAGE'>();
  const { baggageType, doc, editMode, passengerNameNumber } = params;
  // The cart is read here only to find the edited bag, and only at the first render. Later changes
  // to the cart reach the forms through their controllers.
  const { cart } = useCart();
  // As it was at the start: the screen stays what it is while it slides away after a change.
  const [current] = useState(
    editMode &&
      cartBagsOf(cart, passengerNameNumber, editMode.legCode).find(({ code }) => code === editMode.code),
  );
  // The doc decides whether the form is about the cabin. The baggage type then only picks between
  // the words for a carry-on and those for extra weight, so it has no effect on a checked bag.
  const isCarryOn = doc === 'CARRY_ON';
  const forCabin = baggageType === TypeBaggage.CARRY_ON ? CARRY_ON : ADD_ON;
  const words = isCarryOn ? forCabin : NEW_BAG;
  // Without an edit mode, or when the cart has no bag of that code on that leg, there is nothing
  // to edit and the form for adding opens instead.
  return current ? (
    <EditBaggage nameNumber={passengerNameNumber} current={current} words={words} />
  ) : (
    <AddBaggage nameNumber={passengerNameNumber} isCarryOn={isCarryOn} words={words} />
  );
}

function AddBaggage({
  isCarryOn,
  nameNumber,
  words,
}: {
  isCarryOn: boolean;
  nameNumber: string;
  words: Words;
}) {
  const choice = useAddBaggageController(nameNumber, isCarryOn);
  const { count, currencyCode, hasParty, isCash, isForAll, isPartlyForPoints, leftOut, obstacle, price } =
    choice;
  // Three labels are possible: a subtotal while no flight is selected, the plain total for a
  // single item, and the total with its count from two items on. Without a price the plain one is
  // used.
  const total = price && count > 1 ? 'TH_BAGS_TOTAL_OF' : 'TH_CART_TOTAL';
  const footer = (
    <TotalFooter
      label={choice.selected.length > 0 ? total : 'TH_BAGS_SUBTOTAL'}
      labelOptions={{ count }}
      amount={price && priceLabel(price, isCash, currencyCode)}
      testID="bag-total"
    >
      <AppButton
        copyID="TH_BAGS_ADD_TO_CART"
        isDisabled={!choice.canAdd}
        isLoading={choice.isLoading}
        onPress={choice.add}
      />
    </TotalFooter>
  );
  // When only some of the flights take points, the payment choice gets a copy of the price with 0
  // points, while the footer keeps the real one. The retry appears only beside an obstacle, and
  // only if something failed to load. The names of those left out wait until loading ends, since
  // the list may still change.
  return (
    <FlowScreen {...words} footer={footer}>
      <WeightChoice kind={choice.kind} onChange={choice.setKind} />
      <Column $gap={8}>
        <DropdownBaggage options={choice.options} selected={choice.selected} onChange={choice.select} />
        {hasParty && (
          <CardList>
            <ChoiceRow
              isMultiple
              isMasked
              title="TH_BAGS_ALL_PASSENGERS"
              detail={leftOut.length > 0 && !choice.isLoading ? 'TH_BAGS_ALL_PASSENGERS_BUT' : undefined}
              detailOptions={{ count: leftOut.length, names: leftOut.join(', ') }}
              isChosen={isForAll}
              onPress={() => choice.setIsForAll(!isForAll)}
            />
          </CardList>
        )}
      </Column>
      {obstacle && <UnavailableContent text={obstacle} />}
      {obstacle && choice.isError && <ErrorLoadSomeBenefit onRefresh={choice.retry} />}
      <PaymentTypeBaggage
        {...choice}
        price={price && isPartlyForPoints ? { ...price, totalCPPoints: 0 } : price}
      />
    </FlowScreen>
  );
}

function EditBaggage({
  current,
  nameNumber,
  words,
}: {
  current: CartAncillary;
  nameNumber: string;
  words: Words;
}) {
  // The bag passed in is the one from the first render, so the form still has its data after
  // saving or removing takes that bag out of the cart.
  const edit = useEditBaggageController(nameNumber, current);
  const { currencyCode, isCash, price } = edit;
  // The route is finished text and not a copy ID, hence asIs. Without the remove button, the save
  // button takes the full width.
  const footer = (
    <TotalFooter
      label={asIs(edit.route)}
      amount={price && priceLabel(price, isCash, currencyCode)}
      testID="bag-total"
    >
      <Buttons>
        {edit.canRemove && (
          <Half>
            <AppButton appearance="outline" copyID="TH_BAGS_REMOVE_OPT" onPress={edit.deleteBaggageAlert} />
          </Half>
        )}
        <Half>
          <AppButton copyID="TH_BAGS_SAVE" isDisabled={!edit.canSave} onPress={edit.save} />
        </Half>
      </Buttons>
    </TotalFooter>
  );
  // A bag's code depends on its position on the leg, so they leave last first. With 08K and 0G8 in
  // the cart, 08K shows the hint in place of the remove button until 0G8 is gone.
  return (
    <FlowScreen {...words} footer={footer}>
      <WeightChoice kind={edit.kind} onChange={edit.setKind} />
      {edit.hasNoPrice && <UnavailableContent text="TH_BAGS_NO_PRICE" />}
      <PaymentTypeBaggage {...edit} />
      {!edit.canRemove && <UnavailableContent text="TH_BAGS_REMOVE_LAST_FIRST" />}
    </FlowScreen>
  );
}

const WEIGHTS = [
  [BagsPropertyName.EXTRA_BAGS_LIGHT, 'TH_BAGS_20_KG'],
  [BagsPropertyName.EXTRA_BAGS, 'TH_BAGS_25_KG'],
] as const;

function WeightChoice({ kind, onChange }: { kind: BagKind; onChange: (kind: BagKind) => void }) {
  const translate = useTranslate();
  // A carry-on has no weight to choose. The return comes after the hook, which must run on every
  // render.
  if (kind === 'carryOn') return null;
  const tabs = WEIGHTS.map(([each, name]) => ({
    pillText: translate(name),
    isActive: each === kind,
    handlePress: () => onChange(each),
  }));
  return <SegmentPillToggles tabs={tabs} />;
}

interface PaymentTypeBaggageProps {
  price?: ItemPrice;
  currencyCode: string;
  isCash: boolean;
  setIsCash: (isCash: boolean) => void;
  canUsePoints: boolean;
  /** The points that the edited bag holds, which are at hand for it. */
  freed?: number;
}

/** Money or points: only a member has a choice. */
function PaymentTypeBaggage({
  canUsePoints,
  currencyCode,
  freed = 0,
  isCash,
  price,
  setIsCash,
}: PaymentTypeBaggageProps) {
  const { showPaymenPointsBaggage } = useStorefront();
  const { isMember, pointsLeft } = useCartPoints();
  // While points are chosen the control stays, even for someone who would not be offered it,
  // because it is the only way back to money here.
  if (isCash && !(isMember && showPaymenPointsBaggage)) return null;
  // Points that the edited bag already uses count as available: with 300 left and 3,200 in the
  // bag, 3,500 can be spent. An unknown balance stays undefined, since adding to it would give
  // NaN.
  return (
    <PaymentTypeChoice
      heading="TH_BAGS_HOW_TO_PAY"
      price={price}
      currencyCode={currencyCode}
      isCash={isCash}
      onChange={setIsCash}
      pointsLeft={pointsLeft === undefined ? undefined : pointsLeft + freed}
      noPoints={canUsePoints ? undefined : 'TH_BAGS_POINTS_NOT_HERE'}
    />
  );
}

const Buttons = styled.View`
  flex-direction: row;
  gap: 8px;
`;

/**
 * Equal shares of the row, so one button alone fills it and two split it evenly.
 */
const Half = styled.View`
  flex: 1;
`;
