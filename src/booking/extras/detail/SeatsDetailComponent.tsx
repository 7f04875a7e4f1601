/*
 * Shows the seats of a price detail, one block per flight, with a line for the sum and, on
 * request, one line per passenger. The hook below reads the cart and shapes it into flights with
 * their seated passengers; the component just lays them out. The same `priceOf` serves the header,
 * the flight and the single seat, so all three follow one rule for taxes and for seats without a
 * price.
 */
import { asIs } from '@/core/copy/translate';
import { addAmounts } from '@/core/money/addAmounts';
import { formatPriceCurrency } from '@/core/money/money';
import { routeLabel } from '@/core/text/signs';
import { DetailLine } from '@/design-system/components/flow/DetailLine';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useProducts } from '../../cart/useProducts';
import { useFareConfiguration } from '../../fares/useFareConfiguration';
import { useCities } from '../controls';
import { travelerOf } from '../travelerOf';
import { AlertInlineComponent, RouteBlock } from './blocks';
import { CollapsibleComponent } from './CollapsibleComponent';

interface SeatsDetailProps {
  collapsibleInitialValue?: boolean;
  /** Names the cities, and offers each passenger's seat. */
  isReviewYourSeats?: boolean;
  /** Shows the prices as the seat map does, where the taxes are no line that is added. */
  includesTaxes?: boolean;
  showDivider?: boolean;
}

/** The seats of a price detail, flight by flight. */
export function SeatsDetailComponent({
  collapsibleInitialValue,
  includesTaxes = false,
  isReviewYourSeats = false,
  showDivider,
}: SeatsDetailProps) {
  const { description, priceOf, segmentsWithPassengers, showNoSeatSelectionMsg } = useSeatsDetailController(
    isReviewYourSeats,
    includesTaxes,
  );
  // Two kinds of empty are told apart: no seat on the whole trip gives one notice in place of the
  // flights, while a single flight without seats keeps its block and says so there.
  return (
    <CollapsibleComponent
      title="TH_FLIGHT_DETAIL_SEATS_TITLE"
      description={description}
      collapsibleInitialValue={collapsibleInitialValue}
      showDivider={showDivider}
    >
      {showNoSeatSelectionMsg ? (
        <AlertInlineComponent icon="SystemNoSeatSelection" label="BKN_REVIEW_AND_PAY_SEATS_NOT_INCLUDED" />
      ) : (
        segmentsWithPassengers.map(({ fare, passengerList, route, segmentCode }) => (
          <RouteBlock
            key={segmentCode}
            route={route}
            hasDetails={isReviewYourSeats && passengerList.length > 0}
          >
            {(showsDetails) =>
              passengerList.length === 0 ? (
                <TextBase
                  copyID="BKN_REVIEW_AND_PAY_SEATS_NONE"
                  textType="callout1"
                  fontColor="TextSeconday"
                />
              ) : (
                <>
                  <DetailLine
                    label="BKN_REVIEW_AND_PAY_PRICE_DETAIL_SEAT"
                    labelOptions={{ count: passengerList.length }}
                    note={fare && `(${fare})`}
                    amount={priceOf(passengerList)}
                  />
                  {showsDetails &&
                    passengerList.map((seat) => (
                      <DetailLine
                        key={seat.seatLabel}
                        isShare
                        label={asIs(`${seat.name} · ${seat.seatLabel}`)}
                        amount={priceOf([seat])}
                      />
                    ))}
                </>
              )
            }
          </RouteBlock>
        ))
      )}
    </CollapsibleComponent>
  );
}

/**
 * Both flags shape the data here: the first picks city names or airport codes for the route, the
 * second decides whether taxes stay in each price.
 */
function useSeatsDetailController(isReviewYourSeats: boolean, includesTaxes: boolean) {
  const { products } = useProducts();
  const { fareTitle } = useFareConfiguration();
  const cities = useCities();

  // Any sum not above 0 reads as "included", so a seat that costs nothing shows no zero amount.
  const priceOf = (seats: readonly { price: number }[]) => {
    const sum = addAmounts(seats.map(({ price }) => price));
    return sum > 0
      ? asIs(formatPriceCurrency(sum, products.currencyTotal.currencyCode ?? 'MXN'))
      : 'BKN_REVIEW_AND_PAY_INCLUDED';
  };

  // Goes by segment and not by leg, as each flight has its own seat; the fare's title belongs to
  // the leg and is repeated on its segments. An entry without a seat label does not count as a
  // seat. Taxes are subtracted unless they are to be included: a total of 120 with 20 in taxes
  // gives 100, or 120 with `includesTaxes`. Missing or unreadable taxes count as 0.
  const segmentsWithPassengers = products.legCollection.flatMap(({ fare, segments }) =>
    segments.map(({ arrivalAirport: arrivalIATA, departureAirport: departureIATA, segmentCode }) => ({
      fare: fareTitle(fare.fareFamily ?? ''),
      passengerList: products.passengers.flatMap((passenger) =>
        passenger.seat
          .filter((seat) => seat.segmentCode === segmentCode && seat.seatLabel)
          .map(({ currency, seatLabel }) => ({
            name: travelerOf(passenger).name,
            price: addAmounts([currency.total, includesTaxes ? 0 : -(Number(currency.totalTaxes) || 0)]),
            seatLabel,
          })),
      ),
      route: isReviewYourSeats
        ? cities({ arrivalIATA, departureIATA })
        : routeLabel(departureIATA, arrivalIATA),
      segmentCode,
    })),
  );
  // One entry per passenger and flight, so a passenger seated on two flights adds two prices to
  // the header's sum.
  const seats = segmentsWithPassengers.flatMap(({ passengerList }) => passengerList);

  // The check for no seats has to come before `priceOf`, which would otherwise call a trip without
  // seats "included".
  return {
    description: seats.length > 0 ? priceOf(seats) : 'BKN_REVIEW_AND_PAY_SEATS_NONE',
    priceOf,
    segmentsWithPassengers,
    showNoSeatSelectionMsg: seats.length === 0,
  } as const;
}
