/*
 * Draws the step at which carry-ons are chosen by leg and passenger. It keeps no state itself:
 * `useManageCarryOnController` supplies the legs, the flags and the handlers, and each choice goes
 * back to it as a new count. `ManageCarryOn` picks between the error and the list and decides
 * which legs appear. A leg with `isLegOperatedByZQ` gets a card per passenger, any other a single
 * card that only informs. While a save runs, `isSaving` locks the inputs and the way back.
 */
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { addAmounts } from '@/core/money/addAmounts';
import { formatPriceCurrency } from '@/core/money/money';
import { CardList, Column, Row } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Amounts, FlowRow, PassengerRow } from '@/design-system/components/flow/rows';
import { AppCheckBox } from '@/design-system/components/selection/AppCheckBox';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { BookingHeader } from '../../funnel/BookingHeader';
import { BaggageItem, Inset } from '../bags/BaggageItem';
import { AllFlightsSwitch, CartAncillary, LoadingCards, OffersError, RTLegLabel } from '../controls';
import { useAirlineName } from '../useAirlineName';
import type { CarryOnItem, CarryOnLeg } from './carryOnLeg';
import { getDefaultCarryOnWeightKgByFare, isMainLight } from './carryOnLeg';
import { useManageCarryOnController } from './useManageCarryOnController';

/**
 * Taken from the hook's return type, so a change there surfaces as a type error here.
 */
type Controller = ReturnType<typeof useManageCarryOnController>;

/** The step at which the light fare buys a carry-on, and any other more weight for it. */
export function ManageCarryOn() {
  const controller = useManageCarryOnController();
  const { carryOnList, hasAllFlights, isLoading, isSaving } = controller;
  // With the switch on, the rows of the first leg stand for all, so only that leg is drawn.
  // `slice` keeps an empty list empty, where taking the first element would give undefined.
  const shown = hasAllFlights ? carryOnList.slice(0, 1) : carryOnList;
  // Handed to the screen only after loading, so there is no save button before there are rows.
  const footer = (
    <CartAncillary
      testID="bknManageCarryOn_btn_footerSingleButton"
      title="BKN_MANAGE_BAGGAGE_CON_TOOLTIP_TITLE"
      amount={controller.total}
      currencyCode={controller.currencyCode}
      copyID="CKI_PASSENGERINFO_SAVE_DONE"
      isLoading={isSaving}
      onPressDetail={controller.openDetail}
      onPressSave={controller.save}
    />
  );
  // An error replaces the list and the footer but leaves the header, so the way back remains. Leg
  // labels appear only when more than one leg is drawn, as a single set of rows may stand for
  // both.
  return (
    <>
      <BookingHeader title="BKN_MANAGE_CARRY_ON_TITLE" isDisabledBackButton={isSaving} />
      {controller.hasFullScreenError ? (
        <OffersError onRefresh={controller.refresh} />
      ) : (
        <FlowScreen
          testID="bknManageCarryOn_pnl_container"
          heading={
            controller.isFareMainLight
              ? 'BKN_MANAGE_CARRY_ON_CARRY_ON_DOM_BASIC'
              : 'BKN_CUSTOMIZE_YOUR_TRIP_CARRY_ON_VIEW_INCLUDED_DETAIL'
          }
          headingTestID="bknManageCarryOn_lbl_manageCarryOnTitle"
          detail="BKN_MANAGE_BAGGAGE_CON_TOOLTIP_DESC"
          detailTestID="bknManageCarryOn_lbl_manageCarryOnTooltipDesc"
          footer={!isLoading && footer}
        >
          {isLoading && <LoadingCards />}
          {controller.offersAllFlights && (
            <AllFlightsSwitch
              value={hasAllFlights}
              onChange={controller.handleSelectAllFlights}
              isDisabled={isSaving}
            />
          )}
          {shown.map((leg) => (
            <Column key={leg.legIndex} $gap={12}>
              {shown.length > 1 && <RTLegLabel {...leg} testID="bknManageCarryOn_pnl_rtLegLabel" />}
              {leg.isLegOperatedByZQ ? (
                leg.data.map((item) => (
                  <PassengerCard key={item.passengerIndex} {...{ controller, item, leg }} />
                ))
              ) : (
                <OtherAirlineCard leg={leg} />
              )}
            </Column>
          ))}
        </FlowScreen>
      )}
    </>
  );
}

const ICON = 'SystemBookedCarryOn24';

/** The carry-on as the fare has it. */
function FareRow({ fareFamily }: { fareFamily: string }) {
  // The weight stays the fare's default even when more is chosen, because the extra weight has its
  // own row in the passenger's card.
  return (
    <FlowRow
      testID="bknCustomizeTrip_lbl_carryOnIncluded"
      icon={<CustomIcon name={ICON} testID="bknCustomizeTrip_icn_check" />}
      title="BKN_MANAGE_BAGGAGE_CARRY_ON_DESC"
      titleOptions={{ weightKg: getDefaultCarryOnWeightKgByFare(fareFamily) }}
      detail={
        isMainLight(fareFamily)
          ? 'BKN_CUSTOMIZE_YOUR_TRIP_BOTTOM_SHEET_BAGS_NOT_INCLUDED'
          : 'BKN_REVIEW_AND_PAY_INCLUDED'
      }
    />
  );
}

/**
 * Two questions decide what the card offers. A light fare with something on sale gets the counter
 * in place of the fare row. Any other fare keeps the fare row and gets the checkbox below it if
 * more weight is on sale. With nothing on sale, only the fare row is left.
 */
function PassengerCard({
  controller,
  item,
  leg,
}: {
  controller: Controller;
  item: CarryOnItem;
  leg: CarryOnLeg;
}) {
  const { carryOnList, hasAllFlights, isSaving, onChangeBaggage } = controller;
  const { bag, passengerIndex } = item;
  const translate = useTranslate();
  // A row that stands for all legs must show the price of all: 300 on one leg and 350 on the other
  // give 650. Passengers are matched by `passengerIndex`, not by their place in the list, and one
  // who is missing on a leg yields undefined.
  const prices = (hasAllFlights ? carryOnList : [leg]).map(
    ({ data }) => data.find((each) => each.passengerIndex === passengerIndex)?.price.total,
  );
  // The sum is labelled with this leg's currency, so the legs added up must share it.
  const price = formatPriceCurrency(addAmounts(prices), leg.currencyCode);
  // Reports the new count, not a difference, together with the leg that is drawn. With the switch
  // on that is the first leg, and what follows for the others is up to the controller.
  const onChange = (counter: number) => onChangeBaggage({ counter, legIndex: leg.legIndex, passengerIndex });
  const isLight = isMainLight(leg.fareFamily);
  // A limit of 0 means that neither the counter nor the checkbox is drawn.
  const isSold = bag.limit > 0;

  // The counter gets `included` as 0 whatever the bag says, in line with the fare row, which calls
  // the carry-on not included on a light fare. The checkbox ignores its own new state and works
  // from the list: a quantity above 0 sends 0, otherwise 1.
  return (
    <CardList>
      <PassengerRow name={item.name} initials={item.initials} />
      {isLight && isSold ? (
        <BaggageItem
          testID="bknCustomizeTrip_lbl_carryOnCounter"
          bagInfo={{ ...bag, included: 0 }}
          icon={ICON}
          passengerName={item.name}
          title="BKN_MANAGE_BAGGAGE_CARRY_ON_DESC"
          subtitle={asIs(price)}
          subtitleTestID="bknCustomizeTrip_lbl_carryOnPrice"
          isLocked={isSaving}
          onChange={onChange}
        />
      ) : (
        <FareRow fareFamily={leg.fareFamily} />
      )}
      {!isLight && isSold && (
        <AddOn>
          {/* A key can still flip the box during a save; drawn anew, it shows what counts. */}
          <Box key={String(isSaving)} pointerEvents={isSaving ? 'none' : 'auto'}>
            <AppCheckBox
              isRightLabel
              label={translate('BKN_MANAGE_cARRY_ON_ADD_ON_DESC')}
              initialChecked={bag.quantity > 0}
              onCheckedChange={() => onChange(bag.quantity > 0 ? 0 : 1)}
            />
          </Box>
          <Amounts amount={price} amountTestID="bknCustomizeTrip_lbl_carryOnPrice" />
        </AddOn>
      )}
    </CardList>
  );
}

/**
 * One card speaks for all passengers of the leg and gets no handler, so nothing can be chosen on
 * it.
 */
function OtherAirlineCard({ leg }: { leg: CarryOnLeg }) {
  // The hook returns a lookup function, which is then called with the carrier of this leg.
  const airline = useAirlineName()(leg.operatingCarrier);
  return (
    <CardList>
      <FlowRow title="BKN_MANAGE_BAGGAGE_ALL_PASSENGERS" titleOptions={{ quantity: leg.data.length }} />
      <FareRow fareFamily={leg.fareFamily} />
      <Inset>
        <TextBase
          copyID="BKN_CUSTOMIZE_YOUR_TRIP_CARRY_ON_ADD_ON_OA"
          copyIDOptions={{ airline }}
          fontColor="TextSeconday"
        />
      </Inset>
    </CardList>
  );
}

/**
 * Wrapping lets the price drop to a line of its own when it does not fit beside the box, and
 * `flex-end` keeps it on the right there.
 */
const AddOn = styled(Row)`
  flex-wrap: wrap;
  justify-content: flex-end;
  padding: 8px 0;
`;

/**
 * The box may grow but not shrink, so a long label pushes the price to the next line instead of
 * being squeezed. Without the maximum width such a label could run out of the card.
 */
const Box = styled.View`
  flex: 1 0 auto;
  max-width: 100%;
`;
