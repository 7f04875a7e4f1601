/*
 * Draws what the carry-on subtotal consists of: a collapsible part with one block per leg, then
 * the taxes. Legs and totals arrive as route parameters and are shown without being added up
 * again. `DetailItemComponent` decides from a leg's fare and sum which lines it gets, and
 * `DetailComponent` draws each of them as a summary with optional passenger lines below.
 */
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { amountLabel, formatPriceCurrency } from '@/core/money/money';
import { useRoute } from '@/core/navigation/navigation';
import { DetailLine } from '@/design-system/components/flow/DetailLine';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useCities } from '../controls';
import { AlertInlineComponent, CartDetailScreen, RouteBlock } from '../detail/blocks';
import { CollapsibleComponent } from '../detail/CollapsibleComponent';
import { Section, TaxesAndFeesComponent } from '../detail/TaxesAndFeesComponent';
import { AncillaryBaggageOffersUIModel } from '../offers/baggageOffers';
import type { CarryOnParams } from '../routes';
import type { CarryOnItem, CarryOnLeg } from './carryOnLeg';
import { getCarryOnWeightKgByFare, getDefaultCarryOnWeightKgByFare, isMainLight } from './carryOnLeg';

/** What the subtotal of the carry-on is made of, saved or not. */
export function CarryOnDetailComponent() {
  // The totals are not checked against `carryOnList`, so whoever opens the screen must pass sums
  // that fit the legs.
  const { carryOnList, title, total, totalTaxes, totalWithoutTaxes } = useRoute<
    CarryOnParams,
    'CarryOnDetail'
  >().params;
  // The first leg's currency serves the overall total and the taxes, and an empty list gives an
  // empty code. Each leg block formats its prices with its own currency.
  const currencyCode = carryOnList[0]?.currencyCode ?? '';
  // The fare is read from the first leg only, while one leg without a charge is enough for the
  // note. With a light fare, sums of 0 and 450 show it and sums of 300 and 450 do not.
  const hasEmptyCarryOnForMainLight =
    isMainLight(carryOnList[0]?.fareFamily) && carryOnList.some(({ currency }) => currency.total === 0);
  return (
    <CartDetailScreen
      testID="bknCarryOnDetail_pnl_wrapper"
      headerTitle={title}
      heading="BKN_MODAL_CARRY_ON_CART"
      headingTestID="bknCarryOnDetail_lbl_modalTitle"
      title="BKN_MANAGE_BAGGAGE_CON_TOOLTIP_TITLE"
      total={amountLabel(total)}
      currency={currencyCode}
    >
      <CollapsibleComponent
        title="BKN_MANAGE_BAGGAGE_CON_TOOLTIP_TITLE"
        description={asIs(formatPriceCurrency(totalWithoutTaxes, currencyCode))}
        collapsibleInitialValue={false}
        showDivider
      >
        {hasEmptyCarryOnForMainLight && (
          <TextBase
            copyID="BKN_SHOPPING_CART_CARRY_ON_EXTRA_CHARGE_DESC"
            textType="callout1"
            fontColor="TextSeconday"
            idTest="bknCarryOnDetail_lbl_carryOnDescContent"
          />
        )}
        {carryOnList.map((leg) => (
          <DetailItemComponent key={leg.legIndex} carryOnLeg={leg} />
        ))}
      </CollapsibleComponent>
      <TaxesAndFeesComponent
        collapsibleInitialValue={false}
        section={Section.CARRY_ON}
        taxesInfo={formatPriceCurrency(totalTaxes, currencyCode)}
      />
    </CartDetailScreen>
  );
}

/**
 * A light fare gets either the notice that nothing is included or the paid line. Another fare
 * always gets the included line and, once something is paid, a second line for the upgrade.
 */
function DetailItemComponent({ carryOnLeg }: { carryOnLeg: CarryOnLeg }) {
  const { currency, currencyCode, data, fareFamily } = carryOnLeg;
  const cities = useCities();
  const isLight = isMainLight(fareFamily);
  // The leg's sum decides, not the quantities: a carry-on that costs nothing gets no paid line.
  const hasCarryOnSelected = currency.total > 0;
  // In this case there are no passenger lines to open, so the block is also told that it has no
  // details.
  const isEmpty = isLight && !hasCarryOnSelected;
  // `asIs` is needed because the amount props take copy, which may be an ID, and this text is
  // already formatted.
  const price = (amount: number) => asIs(formatPriceCurrency(amount, currencyCode));
  // Lines show base amounts, as the taxes have a section of their own. The included line counts
  // all passengers and the paid one only those with a carry-on: with three passengers and one
  // upgrade the quantities are 3 and 1.
  return (
    <RouteBlock
      route={cities(carryOnLeg)}
      hasDetails={!isEmpty}
      testID="bknCarryOnDetail_pnl_body"
      routeTestID="bknCarryOnDetail_lbl_labelLeftContent"
      linkTestID="bknCarryOnDetail_lbl_labelButton"
    >
      {(showDetails) => (
        <>
          {isEmpty && (
            <AlertInlineComponent icon="SystemNoCarryOn16" label="BKN_SHOPPING_CART_CARRY_ON_NOT_INCLUDED" />
          )}
          {!isLight && (
            <DetailComponent
              items={data}
              weight={getDefaultCarryOnWeightKgByFare(fareFamily)}
              description="BKN_REVIEW_AND_PAY_INCLUDED"
              shareOf={() => 'BKN_REVIEW_AND_PAY_INCLUDED'}
              showDetails={showDetails}
            />
          )}
          {hasCarryOnSelected && (
            <DetailComponent
              items={data.filter(({ bag }) => bag.quantity > 0)}
              isUpgrade={!isLight}
              weight={getCarryOnWeightKgByFare(fareFamily)}
              description={price(currency.base)}
              shareOf={({ bag }) => price(bag.currency.base)}
              showDetails={showDetails}
            />
          )}
        </>
      )}
    </RouteBlock>
  );
}

interface DetailProps {
  items: CarryOnItem[];
  /** More weight for the included carry-on, not a second one. */
  isUpgrade?: boolean;
  /**
   * In kilograms: the fare's default weight on the included line, the weight from
   * `getCarryOnWeightKgByFare` on the paid one.
   */
  weight: number;
  description: Copy;
  /**
   * Called once per passenger, and only while the details are open.
   */
  shareOf: (item: CarryOnItem) => Copy;
  showDetails: boolean;
}

/**
 * The summary's quantity is the length of `items`, so callers must filter out whoever should not
 * count. A passenger line shows the fixed `CARRY_ON_LIMIT` instead of the item's own quantity.
 * `passengerIndex` is the key and has to be unique within `items`.
 */
function DetailComponent({ description, isUpgrade, items, shareOf, showDetails, weight }: DetailProps) {
  const translate = useTranslate();
  return (
    <>
      <DetailLine
        label={isUpgrade ? 'BKN_REVIEW_AND_PAY_CARRY_ON_UPGRADE' : 'BKN_REVIEW_AND_PAY_CARRY_ON_QUANTITY'}
        labelOptions={{ quantity: items.length }}
        note={translate('BKN_REVIEW_AND_PAY_CHECKED_BAGS_WEIGHT', { weight })}
        amount={description}
        labelTestID="bknCarryOnDetail_lbl_passengers"
        noteTestID="bknCarryOnDetail_lbl_weight"
        amountTestID="bknCarryOnDetail_lbl_description"
      />
      {showDetails &&
        items.map((item) => (
          <DetailLine
            key={item.passengerIndex}
            isShare
            label="BKN_MANAGE_BAGGAGE_CART_INFO_PAX"
            labelOptions={{ paxName: item.name, quantity: AncillaryBaggageOffersUIModel.CARRY_ON_LIMIT }}
            amount={shareOf(item)}
            labelTestID="bknCarryOnDetail_lbl_infoPax"
            amountTestID="bknCarryOnDetail_lbl_total"
          />
        ))}
    </>
  );
}
