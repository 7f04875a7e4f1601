/*
 * Lets each passenger count special bags and pick an item for each, on one leg or on all legs at
 * once. The controller parses the list of legs from the route into state of its own, and the cards
 * change that state through `updateBaggageLeg`. Each render derives the request body, the subtotal
 * and the disabled state anew from the list, so they cannot drift apart. Nothing reaches the
 * service until the footer's save, and that stays disabled while a counted bag has no item.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { useTranslate } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { getCopyIdByCodeBag } from '@/core/reservation/bagNames';
import { News } from '@/design-system/components/alerts/News';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { PassengerRow } from '@/design-system/components/flow/rows';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import type { DropdownItem } from '@/design-system/components/selection/useDropdownController';
import { TextBase } from '@/design-system/components/text/TextBase';
import { BookingHeader } from '../../funnel/BookingHeader';
import { BaggageItem, Inset, isMaxBaggageReached, MaxBaggageWarning, nextPriceOf } from '../bags/BaggageItem';
import type { BaggageLeg, PassengerBags, SpecialBagItem } from '../bags/baggageLeg';
import { calculateLegsCurrency } from '../bags/baggageList';
import { openBaggageDetail } from '../bags/useManageBaggageController';
import { CartAncillary, RTLegLabel } from '../controls';
import { hasChanges } from '../offers/ancillaryBodies';
import type { BaggageParams } from '../routes';
import { useSaveAndLeave } from '../useSaveAndLeave';
import type { SpecialBagChange } from './specialBags';
import {
  getSpecialBagsReqBody,
  hasEmptySlot,
  specialCodesOf,
  updateSpecialBagsLegData,
  withSpecialBags,
} from './specialBags';

type Controller = ReturnType<typeof useSpecialBaggageController>;

/** Sports equipment and instruments, for one leg or for both. */
export function SpecialBaggage() {
  const controller = useSpecialBaggageController();
  const { baggageLeg, hasRTLabel, isDisabled, isLoadingService } = controller;
  // A `legIndex` outside the list gives no leg and an empty screen.
  if (!baggageLeg) return null;
  const footer = (
    <>
      {isDisabled && (
        <News role="status">
          <TextBase copyID="BKN_MANAGE_BAGGAGE_SPECIAL_MISSING" />
        </News>
      )}
      <CartAncillary
        testID="bknSpecialBaggage_btn_footerSingleButton"
        title="TH_FLIGHT_DETAIL_BAGGAGE_TITLE"
        amount={controller.subTotal}
        currencyCode={baggageLeg.currencyCode}
        copyID="BKN_CHANGE_CABIN_FARE_SAVE"
        isDisabled={isDisabled}
        isLoading={isLoadingService}
        onPressDetail={controller.handleOnPressDetail}
        onPressSave={controller.addAncillaryBaggage}
      />
    </>
  );
  // Passengers whose limit of special bags is 0 get no card. The back button is off during a save,
  // so the screen stays until the outcome is known.
  return (
    <>
      <BookingHeader title="BKN_MANAGE_BAGGAGE_ADD_SPECIAL_BAGGAGE" isDisabledBackButton={isLoadingService} />
      <FlowScreen
        testID="bknSpecialBaggage_modal_container"
        heading="BKN_MANAGE_BAGGAGE_SPECIAL_HEADING"
        detail={controller.legs.length > 1 ? 'BKN_MANAGE_BAGGAGE_BOTH_WAYS' : undefined}
        footer={footer}
      >
        <Column $gap={12} testID="bknSpecialBaggage_pnl_specialBaggageList">
          {hasRTLabel && <RTLegLabel {...baggageLeg} testID="bknSpecialBaggage_pnl_rtLegLabel" />}
          {baggageLeg.data
            .filter(({ bags }) => bags.specialBags.limit > 0)
            .map((item) => (
              <SpecialBaggageCard
                key={item.passengerIndex}
                controller={controller}
                item={item}
                leg={baggageLeg}
              />
            ))}
        </Column>
      </FlowScreen>
    </>
  );
}

function useSpecialBaggageController() {
  const navigation = useNavigation<BaggageParams>();
  const { params } = useRoute<BaggageParams, 'SpecialBaggage'>();
  const { hasAllFlights, legIndex } = params;
  // Parsed once, on the first render: later edits live only in this state, and the list of the
  // screen before stays untouched.
  const [baggageList, setBaggageList] = useState<BaggageLeg[]>(() => JSON.parse(params.baggageList));
  const baggageLeg = baggageList[legIndex];
  const body = getSpecialBagsReqBody(baggageList);
  const isDisabled = hasEmptySlot(baggageList);
  // An empty slot counts as unsaved too. It never gets into the body, so `hasChanges` alone would
  // let the traveller leave without being asked.
  const { isSaving, saveAndLeave } = useSaveAndLeave(isDisabled || hasChanges(body));

  function updateBaggageLeg(change: SpecialBagChange): void {
    // The body being saved was built from the current list, so changes are ignored until the save
    // has ended.
    if (!baggageLeg || isSaving) return;
    const changed = updateSpecialBagsLegData({ ...change, leg: baggageLeg });
    const passenger = changed.data.find(({ passengerIndex }) => passengerIndex === change.passengerIndex);
    // The other legs take over the passenger's codes, not the prices: `withSpecialBags` prices
    // them by each leg's own offers. If the outbound leg goes from one bag to two, the inbound leg
    // gets the same two codes, including an empty one for the new slot.
    const follow = (leg: BaggageLeg) =>
      hasAllFlights && passenger
        ? withSpecialBags(leg, passenger.passengerIndex, specialCodesOf(passenger))
        : leg;
    // Comparing by identity works because `baggageLeg` was taken from this very list in the same
    // render.
    setBaggageList(baggageList.map((leg) => (leg === baggageLeg ? changed : follow(leg))));
  }

  return {
    addAncillaryBaggage: () => saveAndLeave(body),
    baggageLeg,
    // Opens the detail with the list as edited here, saved or not.
    handleOnPressDetail: (): void => {
      if (!isSaving) openBaggageDetail(navigation, baggageList);
    },
    hasRTLabel: baggageList.length > 1 && !hasAllFlights,
    isDisabled,
    isLoadingService: isSaving,
    /** The legs that a change holds for. */
    legs: baggageList.filter((leg) => hasAllFlights || leg === baggageLeg),
    subTotal: calculateLegsCurrency(baggageList).total,
    updateBaggageLeg,
  };
}

/**
 * The counter and the slots both end in `updateBaggageLeg`. The counter sends only a new count; a
 * slot sends its name and the chosen code, with the number of slots shown as the count.
 */
function SpecialBaggageCard({
  controller,
  item,
  leg,
}: {
  controller: Controller;
  item: PassengerBags;
  leg: BaggageLeg;
}) {
  const { isLoadingService, legs, updateBaggageLeg } = controller;
  const { bags, initials, name, passengerIndex, passengerType } = item;
  const translate = useTranslate();
  // Asked for all legs that the change will hold for. Undefined means that no further bag can be
  // added, which turns off the plus button and changes the subtitle.
  const price = nextPriceOf(legs, item, 'specialBags');
  // As long as the count, not as the list of slots. At count 0 `withSpecialItems` still keeps one
  // empty slot, so `chosen` is [] while one slot shows; picking an item in it sends counter 1 and
  // so adds the bag.
  const chosen = specialCodesOf(item);
  // At the limit of bags no empty slot is shown: an item chosen in it would add a bag that the counter refuses.
  const slots = price === undefined && chosen.length === 0 ? [] : (bags.specialBags.specialBagItems ?? []);

  /** A passenger takes each item once. */
  const itemsFor = (slot: SpecialBagItem): DropdownItem[] =>
    (leg.specialBags[passengerType] ?? []).flatMap(({ ancillaryCode: value }) => {
      // A code without a label is left out. With A and B chosen, the first slot lists A and the
      // free items but not B; its own A must stay, or the pick list could not show the current
      // choice.
      const label = getCopyIdByCodeBag(value);
      return label && (value === slot.ancillaryCode || !chosen.includes(value))
        ? { label: translate(label), value }
        : [];
    });

  // The key of the slots' inset flips with `isLoadingService`, so the slots are mounted afresh
  // when a save starts and when it ends.
  return (
    <CardList testID="bknSpecialBaggage_card_specialBaggageCard">
      <PassengerRow name={name} initials={initials} />
      <BaggageItem
        testID={`bknSpecialBaggage_counter_${passengerIndex}`}
        bagInfo={bags.specialBags}
        icon="SystemBookedSports24"
        passengerName={name}
        title="BKN_MANAGE_BAGGAGE_SPECIAL_BAGGAGE"
        subtitle={
          price === undefined ? 'BKN_MANAGE_BAGGAGE_NO_MORE_BAGS' : 'BKN_MANAGE_BAGGAGE_SPECIAL_PRICE'
        }
        subtitleOptions={{ price: formatPriceCurrency(price, leg.currencyCode) }}
        isDisabledPlusButton={price === undefined}
        isLocked={isLoadingService}
        onChange={(counter) => updateBaggageLeg({ counter, passengerIndex })}
      />
      {slots.length > 0 && (
        <Inset key={String(isLoadingService)} pointerEvents={isLoadingService ? 'none' : 'auto'}>
          {slots.map((slot, index) => (
            <Slot
              key={slot.name}
              slot={slot}
              position={index + 1}
              items={itemsFor(slot)}
              onChoose={(ancillaryCode) =>
                updateBaggageLeg({
                  ancillaryCode,
                  counter: slots.length,
                  passengerIndex,
                  specialBagItemName: slot.name,
                })
              }
            />
          ))}
        </Inset>
      )}
      {isMaxBaggageReached(item) && <MaxBaggageWarning />}
    </CardList>
  );
}

interface SlotProps {
  slot: SpecialBagItem;
  /**
   * Counts from 1 and serves the label only; a choice is matched to its slot by name.
   */
  position: number;
  items: DropdownItem[];
  onChoose: (ancillaryCode: string) => void;
}

/** A pick list needs a form; this one only mirrors its slot. */
function Slot({ items, onChoose, position, slot: { ancillaryCode, name } }: SlotProps) {
  // Passing `values` rather than default values makes the form follow the slot when its code
  // changes from outside.
  const form = useForm({ values: { [name]: ancillaryCode } });
  const { subscribe } = form;
  // An effect event sees the latest `ancillaryCode` and `onChoose`, so the subscription below need
  // not be renewed on each render.
  const onValues = useEffectEvent((values: Record<string, string>) => {
    const value = values[name];
    // The form also reports values that came from the slot itself; without this check they would
    // go back up as new choices.
    if (value && value !== ancillaryCode) onChoose(value);
  });
  // `subscribe` returns its own unsubscribe function, which the effect hands on as its cleanup.
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values }) => onValues(values) }),
    [subscribe],
  );
  return (
    <FormProvider {...form}>
      <Dropdown
        name={name}
        items={items}
        copyID="BKN_MANAGE_BAGGAGE_SPECIAL_BAGGAGE_COUNTER"
        copyIDOptions={{ count: position }}
        placeholderCopyID="BKN_MANAGE_BAGGAGE_SPECIAL_CHOOSE"
      />
    </FormProvider>
  );
}
