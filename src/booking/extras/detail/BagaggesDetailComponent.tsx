/*
 * Shows the bags of a price detail, leg by leg, as lines for what the fare includes and lines for
 * what was paid on top. The section's header carries the price, or a text from `unpaidCopy` when
 * no price is passed. `LegLines` draws one leg: it counts the included pieces itself and gets the
 * paid ones from `getBaggageDetail`. For a light fare a sentence on what is still lacking comes
 * first, and without any paid bag it stands alone.
 */
import { Fragment } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs, useTranslate } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import type { BaggageType } from '@/core/reservation/bagCodes';
import { PassengerType } from '@/core/reservation/passengerType';
import { routeLabel } from '@/core/text/signs';
import { DetailLine } from '@/design-system/components/flow/DetailLine';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { BaggageLeg, PassengerBags } from '../bags/baggageLeg';
import { calculateDataCurrency, calculateLegsCurrency } from '../bags/baggageList';
import { isMainLight } from '../carry-on/carryOnLeg';
import { useCities } from '../controls';
import type { BagAmount } from '../offers/baggageOffers';
import { RouteBlock } from './blocks';
import { CollapsibleComponent } from './CollapsibleComponent';

interface BagaggesDetailProps {
  /**
   * Left out, it counts as no legs, and the header then falls back to its unpaid text or the given
   * description.
   */
  baggageList?: BaggageLeg[];
  collapsibleInitialValue?: boolean;
  currencyCode: string;
  /** What the bags cost, written already; empty where none is paid for. */
  description?: string;
  /** False leaves out the carry-on. */
  hasCarryOn?: boolean;
  /** Names the cities, and offers each passenger's share. */
  isReviewYourBaggage?: boolean;
  /** Shows the prices as they were offered, where the taxes are no line that is added. */
  includesTaxes?: boolean;
  /**
   * Left out, it counts as false: no sentence on what is lacking, and the legs are listed even
   * when nothing is paid.
   */
  isSelectedFareLight?: boolean;
  showDivider?: boolean;
}

/** What the light fare still lacks, going by the first passenger of each leg. */
export function getBaggageDetailCopy(legs: readonly BaggageLeg[]): CopyId | '' {
  // One leg without a bag is enough to make this false, and a leg without passengers counts as
  // having none. With no legs at all both tests hold, so the result is the empty string.
  const hasBags = legs.every(({ data: [first] }) => (first?.quantityBags ?? 0) > 0);
  // The carry-on is judged by what was paid for it, not by its quantity as the bags are.
  const hasCarryOn = legs.every(({ data: [first] }) => (first?.bags.carryOn.currency.total ?? 0) > 0);
  // Four outcomes: both present gives no text, bags alone the carry-on text, carry-on alone the
  // text on checked bags, neither the text on both.
  if (hasBags) return hasCarryOn ? '' : 'BKN_SHOPPING_CART_CARRY_ON_EXTRA_CHARGE_DESC';
  return hasCarryOn
    ? 'BKN_SHOPPING_CART_CARRY_ON_CHECKED_BAGS_NI'
    : 'BKN_SHOPPING_CART_CARRY_ON_AND_CHECKED_BAGS_NI';
}

/** What stands for a price where no bag is paid for. A fare without a checked bag must not read as if it had one. */
function unpaidCopy(legs: readonly BaggageLeg[], isLight = false): CopyId {
  // Comes first because the tests below look at what a fare includes and would end in "included"
  // for a fare with no bag at all.
  if (isLight) return 'BKN_CUSTOMIZE_YOUR_TRIP_BOTTOM_SHEET_BAGS_NOT_INCLUDED';
  const hasCarryOnOnly = ({ data: [first] }: BaggageLeg): boolean =>
    first !== undefined && first.bags.carryOn.included > 0 && first.bags.extraBags.included === 0;
  // This has to stand before the `every` below, which is true for an empty list and would claim
  // "carry-on only" without a single leg.
  if (!legs.some(hasCarryOnOnly)) return 'BKN_REVIEW_AND_PAY_INCLUDED';
  // Reached when at least one leg lacks a checked bag. Outbound with 0 included and return with 1
  // gives the "vary" text; 0 on both gives "carry-on only".
  return legs.every(hasCarryOnOnly) ? 'BKN_REVIEW_AND_PAY_CARRY_ON_ONLY' : 'BKN_REVIEW_AND_PAY_BAGS_VARY';
}

/** The bags of a price detail: for each leg what the fare includes and what was added. */
export function BagaggesDetailComponent(props: BagaggesDetailProps) {
  const { baggageList = [], collapsibleInitialValue, description, isSelectedFareLight, showDivider } = props;
  const lacking = isSelectedFareLight ? getBaggageDetailCopy(baggageList) : '';
  // A light fare with nothing paid has no lines worth listing, so the legs are dropped and the
  // text above them remains.
  const hasNoBags = isSelectedFareLight && calculateLegsCurrency(baggageList).total <= 0;
  return (
    <CollapsibleComponent
      title="TH_FLIGHT_DETAIL_BAGGAGE_TITLE"
      description={description ? asIs(description) : unpaidCopy(baggageList, isSelectedFareLight)}
      collapsibleInitialValue={collapsibleInitialValue}
      showDivider={showDivider}
    >
      {lacking !== '' && <TextBase copyID={lacking} textType="callout1" fontColor="TextSeconday" />}
      {!hasNoBags && baggageList.map((leg) => <LegLines key={leg.legIndex} {...props} leg={leg} />)}
    </CollapsibleComponent>
  );
}

/** The bags of one kind that are paid for. */
export function getBaggageDetail(baggage: readonly PassengerBags[], baggageType: BaggageType) {
  // Returning an empty array drops a passenger from the result, so the filter and the mapping are
  // done in one pass.
  const paxDetails = baggage.flatMap(({ bags, name, passengerIndex }) => {
    const { currency, included, quantity, weightKg } = bags[baggageType];
    // A piece within the allowance still counts if it has a price. With 1 included, a quantity of
    // 3 gives 2 paid pieces, while a quantity of 1 with a total above 0 gives 1, as for extra
    // weight on an included carry-on.
    if (quantity <= included && currency.total === 0) return [];
    return {
      currency,
      passenger: name,
      passengerIndex,
      quantity: quantity > included ? quantity - included : quantity,
      weightKg,
    };
  });
  // The weight is that of the first paying passenger and stands for the whole line; it is 0 when
  // nobody pays.
  return {
    baggageType,
    currency: calculateDataCurrency(paxDetails),
    paxDetails,
    quantity: paxDetails.reduce((sum, { quantity }) => sum + quantity, 0),
    weight: paxDetails[0]?.weightKg ?? 0,
  };
}

/**
 * Shared by three kinds in `LABELS`, so their wording stays the same.
 */
const CHECKED_BAGS = [
  'BKN_REVIEW_AND_PAY_PRICE_DETAIL_CHECKED_BAG',
  'BKN_REVIEW_AND_PAY_PRICE_DETAIL_CHECKED_BAG_PLURAL',
] as const;

/** What one of a kind is called, and several, with their `quantity`. */
const LABELS: Record<BaggageType, readonly [one: CopyId, several: CopyId]> = {
  carryOn: ['BKN_REVIEW_AND_PAY_CARRY_ON_QUANTITY', 'BKN_REVIEW_AND_PAY_CARRY_ON_QUANTITY'],
  extraBags: CHECKED_BAGS,
  extraBagsLight: CHECKED_BAGS,
  extraWeights: CHECKED_BAGS,
  specialBags: [
    'BKN_MANAGE_BAGGAGE_SPECIAL_BAGGAGE_QUANTITY_SINGULAR',
    'BKN_MANAGE_BAGGAGE_SPECIAL_BAGGAGE_QUANTITY_PLURAL',
  ],
};

/**
 * The plural starts above 1; 0 and 1 both take the first label.
 */
const labelOf = (type: BaggageType, quantity: number): CopyId => LABELS[type][quantity > 1 ? 1 : 0];

const LINE_IDS = {
  labelTestID: 'bknDetails_lbl_quantity',
  noteTestID: 'bknDetails_lbl_weight',
  amountTestID: 'bknDetails_lbl_description',
};

/**
 * The order here is the order of the lines, and a kind that is not listed gets no line, whatever
 * `LABELS` has for it.
 */
const KINDS: BaggageType[] = ['carryOn', 'extraBags', 'extraBagsLight', 'specialBags'];

function LegLines({
  currencyCode,
  hasCarryOn,
  includesTaxes,
  isReviewYourBaggage,
  leg,
}: BagaggesDetailProps & { leg: BaggageLeg }) {
  const cities = useCities();
  const translate = useTranslate();
  // Only an explicit false removes the carry-on; left out, the prop means it is shown.
  const kinds = KINDS.filter((kind) => hasCarryOn !== false || kind !== 'carryOn');
  // Infants are kept out of the included count, while the paid lines below go through all
  // passengers of the leg.
  const seated = leg.data.filter(({ passengerType }) => passengerType !== PassengerType.INFANT);
  // The first passenger's allowance is taken for everyone: 1 included piece and 3 passengers give
  // one line of 3. With nobody but infants there is no line.
  const included = kinds.flatMap((kind) => {
    const bag = seated[0]?.bags[kind];
    return bag?.included
      ? { kind, quantity: bag.included * seated.length, weight: bag.includedWeightKg }
      : [];
  });
  // Kinds nobody paid for are dropped here, so the length of `paid` tells whether there is
  // anything to unfold and whether the leg has no bags.
  const paid = kinds.map((kind) => getBaggageDetail(leg.data, kind)).filter(({ quantity }) => quantity > 0);
  const priceOf = ({ base, total }: BagAmount) =>
    asIs(formatPriceCurrency(includesTaxes ? total : base, currencyCode));
  // A weight of 0 means none is known, so the note is left out instead of reading 0.
  const noteOf = (weight: number) =>
    weight ? translate('BKN_REVIEW_AND_PAY_CHECKED_BAGS_WEIGHT', { weight }) : undefined;

  // A kind can appear twice, once as included and once as paid. Each passenger's share shows just
  // when the block is unfolded, which needs the review mode and at least one paid line.
  return (
    <RouteBlock
      route={isReviewYourBaggage ? cities(leg) : routeLabel(leg.departureIATA, leg.arrivalIATA)}
      hasDetails={Boolean(isReviewYourBaggage) && paid.length > 0}
    >
      {(showsDetails) => (
        <>
          {included.map(({ kind, quantity, weight }) => (
            <DetailLine
              {...LINE_IDS}
              key={kind}
              label={labelOf(kind, quantity)}
              labelOptions={{ quantity }}
              note={noteOf(weight)}
              amount="BKN_REVIEW_AND_PAY_INCLUDED"
            />
          ))}
          {paid.map(({ baggageType, currency, paxDetails, quantity, weight }) => (
            <Fragment key={baggageType}>
              <DetailLine
                {...LINE_IDS}
                label={
                  baggageType === 'carryOn' && !isMainLight(leg.fareFamily)
                    ? 'BKN_REVIEW_AND_PAY_CARRY_ON_UPGRADE'
                    : labelOf(baggageType, quantity)
                }
                labelOptions={{ quantity }}
                note={noteOf(weight)}
                amount={priceOf(currency)}
              />
              {showsDetails &&
                paxDetails.map((share) => (
                  <DetailLine
                    key={share.passengerIndex}
                    isShare
                    testID="bknManageBaggage_pnl_paxDetailsContainer"
                    labelTestID="bknManageBaggage_lbl_passengerNameQuantity"
                    amountTestID="bknManageBaggage_lbl_totalPerPassenger"
                    label="BKN_MANAGE_BAGGAGE_CART_INFO_PAX"
                    labelOptions={{ paxName: share.passenger, quantity: share.quantity }}
                    amount={priceOf(share.currency)}
                  />
                ))}
            </Fragment>
          ))}
          {included.length + paid.length === 0 && (
            <TextBase copyID="BKN_SHOPPING_CART_NO_BAGS" textType="callout1" fontColor="TextSeconday" />
          )}
        </>
      )}
    </RouteBlock>
  );
}
