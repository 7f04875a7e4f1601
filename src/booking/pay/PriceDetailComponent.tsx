/*
 * Breaks the price of the booking in the cart down into collapsible sections for flights, seats,
 * bags and a financing fee, with the taxes at the end. The flight section works out its amounts
 * here from the fares per passenger type, while seats and taxes are left to their own components.
 * Both components here read the cart through useProducts, so the sections follow the same booking.
 * Amounts are formatted in the cart's currency, or in MXN when it names none.
 */
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { addAmounts } from '@/core/money/addAmounts';
import { formatPriceCurrency } from '@/core/money/money';
import { FareFamily } from '@/core/reservation/fareFamilies';
import { Card, Column, Divider } from '@/design-system/components/flow/cards';
import { DetailLine } from '@/design-system/components/flow/DetailLine';
import { PriceRow } from '@/design-system/components/flow/rows';
import { TextBase } from '@/design-system/components/text/TextBase';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useProducts } from '../cart/useProducts';
import { useBaggageInfo } from '../extras/bags/useBaggageInfo';
import { BagaggesDetailComponent } from '../extras/detail/BagaggesDetailComponent';
import { CollapsibleComponent } from '../extras/detail/CollapsibleComponent';
import { SeatsDetailComponent } from '../extras/detail/SeatsDetailComponent';
import { TaxesAndFeesComponent } from '../extras/detail/TaxesAndFeesComponent';
import { useTripType } from '../store/bookingForm';
import { feeInCart } from './installments';

interface PriceDetailProps {
  title: Copy;
  /** Shows the total, where no footer does. */
  isPurchaseSummary?: boolean;
}

/** What the booking's total is made of: every price as it was offered, and below the total the taxes in it. */
export function PriceDetailComponent({ isPurchaseSummary = false, title }: PriceDetailProps) {
  const { products } = useProducts();
  const { getInitialBaggageList } = useBaggageInfo({
    automaticFetch: true,
    subFunnel: SubFunnels.REVIEW_PAY,
  });
  // These defaults step in only for undefined, as while the cart has no total yet; a null would
  // pass through.
  const { currencyCode = 'MXN', total = 0 } = products.currencyTotal;
  const baggageList = getInitialBaggageList({ currencyCode, products });
  // The sum of all bag rows only feeds the heading of the baggage section, where a price is
  // formatted only if the sum is above zero.
  const bags = addAmounts(baggageList.map(({ currency }) => currency.total));
  // The fee gets a section of its own, so that it is not mistaken for part of the fare. Without a
  // fee the section is left out.
  const fee = feeInCart(products);
  return (
    <Column $gap={8}>
      <TextBase copyID={title} textType="title4" role="heading" />
      <Sections>
        <FlightDetailComponent />
        <SeatsDetailComponent isReviewYourSeats includesTaxes showDivider />
        <BagaggesDetailComponent
          baggageList={baggageList}
          currencyCode={currencyCode}
          description={bags > 0 ? formatPriceCurrency(bags, currencyCode) : ''}
          isReviewYourBaggage
          includesTaxes
          isSelectedFareLight={products.getFirstLeg()?.fare.fareFamily === FareFamily.MAIN_LIGHT}
          showDivider
        />
        {fee > 0 && (
          <CollapsibleComponent
            title="BKN_INSTALLMENTS_FINANCING_FEE"
            description={asIs(formatPriceCurrency(fee, currencyCode))}
            showDivider
          >
            <TextBase copyID="BKN_PAY_FEE_HINT" textType="callout1" fontColor="TextSeconday" />
          </CollapsibleComponent>
        )}
        {isPurchaseSummary && (
          <>
            <PriceRow
              title="TH_PAYCONFIRMATION_TOTAL"
              amount={formatPriceCurrency(total, currencyCode)}
              isTotal
            />
            <Divider />
          </>
        )}
        <TaxesAndFeesComponent />
      </Sections>
    </Column>
  );
}

/**
 * A passenger type that is not listed here is shown by its bare code instead of breaking the row.
 */
const PASSENGER_LABELS: Record<string, Copy> = {
  ADT: 'CKI_PASSENGER_TYPE_ADT',
  CHD: 'CKI_PASSENGER_TYPE_CNN',
  INF: 'CKI_PASSENGER_TYPE_INF',
};

/**
 * A trip type without an entry gives undefined, and the line above the fares is then left out.
 */
const TRIP_LABELS: Record<string, Copy> = {
  OW: 'BKN_SEARCHFLIGHTS_TRIP_ONEWAY',
  RT: 'BKN_SEARCHFLIGHTS_TRIP_ROUNDTRIP',
};

function FlightDetailComponent() {
  const translate = useTranslate();
  const trip = TRIP_LABELS[useTripType()];
  const { currencyTotal, passengerFareBreakdowns, passengers } = useProducts().products;
  const price = (amount: number) => asIs(formatPriceCurrency(amount, currencyTotal.currencyCode ?? 'MXN'));
  // A breakdown holds the price for one passenger of its type, so it is multiplied by the number
  // of passengers of that type. With a base of 800, surcharges of 50 and taxes of 150, two ADT
  // passengers make (800 + 50 + 150) × 2 = 2000. A type nobody travels as counts 0 and adds
  // nothing.
  const fares = passengerFareBreakdowns.map(({ base, totalSurcharges, totalTaxes, type }) => {
    const count = passengers.filter(({ passengerInfo }) => passengerInfo.type === type).length;
    return { count, total: addAmounts([base, totalSurcharges, totalTaxes]) * count, type };
  });
  // The heading adds up the same totals the rows show, so the two cannot differ. The type is the
  // key of a row, which relies on one breakdown per type.
  return (
    <CollapsibleComponent
      title="BKN_PAY_FLIGHTS"
      description={price(addAmounts(fares.map(({ total }) => total)))}
      showDivider
    >
      <Column $gap={10}>
        {trip && <TextBase copyID={trip} textType="footnote" />}
        {fares.map(({ count, total, type }) => (
          <DetailLine
            key={type}
            label={asIs(`${translate(PASSENGER_LABELS[type] ?? asIs(type))} × ${count}`)}
            amount={price(total)}
          />
        ))}
      </Column>
    </CollapsibleComponent>
  );
}

const Sections = styled(Card)`
  padding: 0 16px;
`;
