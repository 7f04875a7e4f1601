/*
 * Draws the step for checked bags: a block for each leg and in it a card for each seated
 * passenger. The counters report to the controller, which supplies the baggage list, the totals
 * and the saving; the only state kept here is which cards are open. When one choice holds for all
 * flights, only the first leg is drawn, but its cards stand for every leg, and `legs` carries that
 * down to the prices and sums.
 */
import { useState } from 'react';
import { addAmounts } from '@/core/money/addAmounts';
import { formatPriceCurrency } from '@/core/money/money';
import { PassengerType } from '@/core/reservation/passengerType';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { FlowRow, PassengerRow } from '@/design-system/components/flow/rows';
import CustomIcon from '@/icons/CustomIcon';
import { BookingHeader } from '../../funnel/BookingHeader';
import { AllFlightsSwitch, CartAncillary, LoadingCards, OffersError, RTLegLabel } from '../controls';
import { AlertInlineComponent } from '../detail/blocks';
import { calculateSpecialBagsCurrencyForAllLegs, hasSpecialOffers } from '../special-bags/specialBags';
import { BaggageItem, isMaxBaggageReached, MaxBaggageWarning, nextPriceOf } from './BaggageItem';
import type { BaggageLeg, CheckedBagType, PassengerBags } from './baggageLeg';
import { useManageBaggageController } from './useManageBaggageController';

type Controller = ReturnType<typeof useManageBaggageController>;

/** The step at which checked bags are added, by leg and passenger. */
export function ManageBaggage() {
  const controller = useManageBaggageController();
  const { baggageList, hasAllFlights, isLoadingScreen, isLoadingService } = controller;
  // While loading, the list may still be empty and `some` would give false, so the step counts as
  // for sale until the legs are known.
  const isForSale = isLoadingScreen || baggageList.some(({ isLegOperatedByZQ }) => isLegOperatedByZQ);
  // Built on every render but shown only after loading. If no leg is for sale, its button just
  // says done instead of save.
  const footer = (
    <CartAncillary
      testID="bknManageBaggage_btn_footerSingleButton"
      title="TH_FLIGHT_DETAIL_BAGGAGE_TITLE"
      amount={controller.totalOfAncillaries}
      currencyCode={controller.currencyCode}
      copyID={isForSale ? 'CKI_PASSENGERINFO_SAVE_DONE' : 'GENERAL_DONE_ALERT'}
      isLoading={isLoadingService}
      onPressDetail={controller.handleOnPressDetail}
      onPressSave={controller.addAncillaryBaggage}
    />
  );
  return (
    <>
      <BookingHeader title="BKN_MANAGE_BAGGAGE_TITLE" isDisabledBackButton={isLoadingService} />
      {controller.hasFullScreenError ? (
        <OffersError onRefresh={controller.ancillaryBaggageCall} />
      ) : (
        <FlowScreen
          testID="bknManageBaggage_pnl_container"
          heading={isForSale ? 'BKN_MANAGE_BAGGAGE_HEADING' : 'BKN_MANAGE_BAGGAGE_CHECKED_BAGS'}
          footer={!isLoadingScreen && footer}
        >
          {isLoadingScreen && <LoadingCards />}
          {controller.offersAllFlights && (
            <AllFlightsSwitch
              value={hasAllFlights}
              onChange={controller.handleAllFlights}
              isDisabled={isLoadingService}
            />
          )}
          {(hasAllFlights ? baggageList.slice(0, 1) : baggageList).map((leg) => (
            <Leg key={leg.legIndex} leg={leg} controller={controller} />
          ))}
        </FlowScreen>
      )}
    </>
  );
}

/** With more open cards, the return and the special baggage would lie far out of sight. */
const MOST_OPEN_CARDS = 2;

const isInfant = ({ passengerType }: PassengerBags): boolean => passengerType === PassengerType.INFANT;

function Leg({ controller, leg }: { controller: Controller; leg: BaggageLeg }) {
  const { baggageList, hasAllFlights, isLoadingService } = controller;
  // The legs this block answers for. With two legs and one choice for all flights there is one
  // block for both, 2 > 2 is false and the leg label is left out; with separate choices each block
  // has one leg, 2 > 1 holds and the label tells them apart.
  const legs = hasAllFlights ? baggageList : [leg];
  // Infants get no card. The first one found decides the note at the foot of the block.
  const infant = leg.data.find(isInfant);
  // Infants do not count towards folding either: two adults with an infant keep both cards open,
  // three adults get cards that fold.
  const seated = leg.data.filter((passenger) => !isInfant(passenger));
  // Summed over the same legs as the counters. Above 0, the row tells what was added instead of
  // describing the offer.
  const special = calculateSpecialBagsCurrencyForAllLegs(legs).total;
  return (
    <Column $gap={12} testID="bknManageBaggage_pnl_baggageLegList">
      {baggageList.length > legs.length && <RTLegLabel {...leg} />}
      {!leg.isLegOperatedByZQ && (
        <AlertInlineComponent icon="SystemControlsInfo24" label="BKN_MANAGE_BAGGAGE_OTHER_AIRLINE" />
      )}
      {seated.map((passenger) => (
        <ExtraBaggageCard
          key={passenger.passengerIndex}
          hasCollapsedPax={seated.length > MOST_OPEN_CARDS}
          {...{ controller, leg, legs, passenger }}
        />
      ))}
      {hasSpecialOffers(leg) && (
        <CardList>
          <FlowRow
            testID={`bknManageBaggage_btn_specialBaggage${leg.legIndex}`}
            icon={<CustomIcon name="SystemBookedSports24" />}
            title="BKN_MANAGE_BAGGAGE_SPECIAL_BAGGAGE"
            detail={special > 0 ? 'BKN_MANAGE_BAGGAGE_SPECIAL_ADDED' : 'BKN_MANAGE_BAGGAGE_SPECIAL_DESC'}
            detailOptions={{ price: formatPriceCurrency(special, leg.currencyCode) }}
            isDisabled={isLoadingService}
            onPress={() => controller.handleSpecialBaggage(leg.legIndex)}
          />
        </CardList>
      )}
      {infant && (
        <AlertInlineComponent
          icon="SystemControlsInfo24"
          label={
            infant.bags.extraBags.included > 0
              ? 'BKN_MANAGE_BAGGAGE_INFANT_INCLUDED'
              : 'BKN_MANAGE_BAGGAGE_INFANT_NOT_INCLUDED'
          }
        />
      )}
    </Column>
  );
}

interface CardProps {
  controller: Controller;
  /**
   * Its index goes into each reported change, and its currency formats the card's prices.
   */
  leg: BaggageLeg;
  /** The legs that the card's counters stand for. */
  legs: BaggageLeg[];
  /**
   * Taken from `leg`, so with one choice for all flights the counts shown are those of the first
   * leg.
   */
  passenger: PassengerBags;
  /** Only the first passenger's card starts open. */
  hasCollapsedPax: boolean;
}

/**
 * Also the order of the rows in a card. Special bags are left out, as they have a row of their
 * own.
 */
const KINDS: CheckedBagType[] = ['extraBags', 'extraBagsLight'];

function ExtraBaggageCard({
  controller,
  hasCollapsedPax,
  leg: { currencyCode, legIndex },
  legs,
  passenger,
}: CardProps) {
  const { bags, initials, name, passengerIndex } = passenger;
  // The allowance in the heading is read from `extraBags` alone, not added up over both kinds.
  const { included, includedWeightKg } = bags.extraBags;
  // Passenger indexes start at 1. This is only the starting state; afterwards the card keeps what
  // the traveller chose.
  const [isOpened, setIsOpened] = useState(passengerIndex === 1);
  // A limit of 0 means that this kind can have no bags on the leg, so it gets no row.
  const kinds = KINDS.filter((kind) => bags[kind].limit > 0);
  const isFoldable = hasCollapsedPax && kinds.length > 0;
  // A card that cannot fold is open whatever the state says. Of three passengers with bags to
  // choose, the second starts closed; of two, both are open.
  const isOpen = isOpened || !isFoldable;
  const added = passenger.checkedBagsHistory.length;
  // Passengers are matched by index on every leg the card stands for, while `added` counts this
  // leg only: one bag at 500 on each of two legs gives a count of 1 and a sum of 1000.
  const paid = addAmounts(
    legs
      .flatMap(({ data }) => data.filter((each) => each.passengerIndex === passengerIndex))
      .flatMap((each) => KINDS.map((kind) => each.bags[kind].currency.total)),
  );

  const row = (baggageType: CheckedBagType) => {
    const bagInfo = bags[baggageType];
    // The sum over all the legs, or undefined as soon as one of them sells no more: 500 and 600
    // give 1100, 500 and nothing give undefined. Undefined disables the plus button and changes
    // the subtitle.
    const price = nextPriceOf(legs, passenger, baggageType);
    // The bags of a Summit fare are heavier than those that are sold.
    const isMixed = bagInfo.included > 0 && includedWeightKg !== bagInfo.weightKg;
    // Beside a count, a bare price would read as that of the bags that are counted.
    const sole = passenger.quantityBags > 0 ? 'BKN_MANAGE_BAGGAGE_ONE_MORE' : 'BKN_MANAGE_BAGGAGE_NEXT_PRICE';
    // A differing weight takes precedence over the wording for a count. With one bag of 32 kg
    // included and paid ones of 25 kg, the title names no weight and the offer gives the 25 kg.
    const offer = isMixed ? 'BKN_MANAGE_BAGGAGE_NEXT_PRICE_WEIGHT' : sole;
    // A change names only the drawn leg; applying it to the others is left to the controller.
    return (
      <BaggageItem
        key={baggageType}
        testID={`bknManageBaggage_counter_${baggageType}${legIndex}${passengerIndex}`}
        bagInfo={bagInfo}
        icon="SystemBookedCheckedBag24"
        passengerName={name}
        title={isMixed ? 'BKN_MANAGE_BAGGAGE_CHECKED_BAGS' : 'BKN_MANAGE_BAGGAGE_BAG'}
        subtitle={price === undefined ? 'BKN_MANAGE_BAGGAGE_NO_MORE_BAGS' : offer}
        subtitleOptions={{ price: formatPriceCurrency(price, currencyCode), weightKg: bagInfo.weightKg }}
        isDisabledPlusButton={price === undefined}
        isLocked={controller.isLoadingService}
        onChange={(counter) =>
          controller.updateBaggageList({ baggageType, counter, legIndex, passengerIndex })
        }
      />
    );
  };

  const allowance = included > 0 ? 'BKN_MANAGE_BAGGAGE_INCLUDED' : 'BKN_MANAGE_BAGGAGE_NONE_INCLUDED';
  // A closed card hides its counters, so its heading tells the paid bags and their price; an open
  // one tells the allowance.
  const tellsAdded = !isOpen && added > 0;
  const heading = (
    <PassengerRow
      name={name}
      initials={initials}
      detail={tellsAdded ? 'BKN_MANAGE_BAGGAGE_ADDED_FOR' : allowance}
      detailOptions={{
        count: tellsAdded ? added : included,
        price: formatPriceCurrency(paid, currencyCode),
        weightKg: includedWeightKg,
      }}
    >
      {isFoldable && (
        <CustomIcon name={isOpen ? 'SystemControlsChevronup24' : 'SystemControlsChevrondown24'} />
      )}
    </PassengerRow>
  );

  // The warning depends on checked and special bags together, so it can appear while the counters
  // here are still low.
  return (
    <CardList>
      {isFoldable ? (
        <Touchable aria-expanded={isOpen} onPress={() => setIsOpened(!isOpen)}>
          {heading}
        </Touchable>
      ) : (
        heading
      )}
      {isOpen && kinds.map(row)}
      {isOpen && isMaxBaggageReached(passenger) && <MaxBaggageWarning />}
    </CardList>
  );
}
