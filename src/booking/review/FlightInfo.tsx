/*
 * Turns booked legs into what a flight card shows, and draws that card. useFligthInfo wraps each
 * leg in a Flight, reads its times and stops through useFlightDetails, and adds the cabin, fare
 * title and icon that belong to its fare family. FlightInfo takes one such entry as its props and
 * hands it on whole to DetailsCol.
 */
import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { dateWithin } from '@/core/dates/tripLabels';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card, Column, Divider } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { SvgIconCached } from '@/reservation/leg-card/fare-family/SvgIconCached';
import { useProducts } from '../cart/useProducts';
import { getCabinConfig } from '../fares/cabins';
import { Flight } from '../fares/Flight';
import { useFareConfiguration } from '../fares/useFareConfiguration';
import { getImageBFCMS } from '../flight-details/brandedFareLooks';
import { DetailsCol } from '../results/card/DetailsCol';
import { useFlightDetails } from '../results/useFlightDetails';

/** A leg as a search, a cart or a trip has it, with the fare that it is booked in. */
export interface BookedLeg {
  /**
   * Loosely typed on purpose of use: search, cart and trip shape their legs differently, and the
   * Flight built from it gives them one form.
   */
  leg: object;
  fareFamily: string;
}

/** What the cards say of the given legs, or else of those in the booking's cart; outbound first. */
export function useFligthInfo(legs?: readonly BookedLeg[], isNewBF?: boolean) {
  const isDarkTheme = useTheme().currentThemeString === 'dark';
  const { products } = useProducts();
  const { getItinerary } = useFlightDetails();
  const { brandedFares, cabins, fareTitle } = useFareConfiguration(isNewBF);
  // Only absent legs fall back to the cart. An empty list counts as given and yields no cards.
  const booked =
    legs ?? products.legCollection.map((leg) => ({ leg, fareFamily: leg.fare.fareFamily ?? '' }));

  // Position decides the direction: index 0 is the departure and index 1 the return. A caller that
  // passes a return alone would see it labelled as a departure.
  const flightInfoArray = booked.map(({ fareFamily, leg }, index) => {
    // Each leg gets a Flight of its own, because getItinerary reads a flight's first leg. Put
    // together in one Flight, both cards would show the departure.
    const flight = new Flight({ legCollection: [leg] });
    // A family that no cabin lists leaves this undefined, and the looks are then taken from an
    // empty cabin.
    const cabin = cabins.find(({ cabinFareFamilies }) => cabinFareFamilies.includes(fareFamily));
    const looks = getCabinConfig(cabin ?? {}, isDarkTheme);
    return {
      ...getItinerary(flight),
      cabinKey: looks.value,
      departureLabel: dateWithin(flight.getFlightDetails().departureDate),
      fare: fareTitle(fareFamily),
      fareFamily,
      fareIcon: getImageBFCMS(fareFamily, brandedFares),
      fareIconColor: looks.color,
      flight,
      isReturnFlight: index === 1,
      legCode: flight.getFirstLeg()?.legCode ?? '',
    };
  });
  return { flightInfoArray };
}

/**
 * Derived from the hook's result, so a field added there reaches the card's props without a second
 * declaration.
 */
export type FlightInfoEntry = ReturnType<typeof useFligthInfo>['flightInfoArray'][number];

/** One flight of a booking: day, times, stops and fare. Its children stand beside the fare. */
export function FlightInfo({
  children,
  onPress,
  ...entry
}: PropsWithChildren<FlightInfoEntry & { onPress?: () => void }>) {
  const { departureLabel, fare, fareIcon, fareIconColor, isReturnFlight } = entry;
  const translate = useTranslate();
  const direction = translate(
    isReturnFlight ? 'BKN_REVIEW_ITINERARY_RETURN' : 'BKN_REVIEW_ITINERARY_DEPARTURE',
  );
  // Built once and used either way: wrapped in a Touchable when there is an onPress, plain
  // otherwise. The link to the details shows only in the first case, so a card that cannot be
  // pressed does not promise any.
  const way = (
    <Column $gap={12}>
      <Line>
        <TextBase textType="footnote">{[direction, departureLabel].join(' · ')}</TextBase>
        {onPress && (
          <Line>
            <TextBase copyID="BKN_REVIEW_AND_PAY_TRIP_DETAILS" textType="callout1" fontColor="TextLinks" />
            <CustomIcon name="SystemControlsChevronright16" />
          </Line>
        )}
      </Line>
      <DetailsCol {...entry} />
    </Column>
  );
  // The divider and the fare's line appear if there is a fare title or a child. With an empty
  // title and no children the card ends after the flight.
  return (
    <Frame>
      {onPress ? <Touchable onPress={onPress}>{way}</Touchable> : way}
      {(fare !== '' || Boolean(children)) && (
        <Column>
          <Divider />
          <FareLine>
            <Fare>
              {!!fareIcon && <SvgIconCached image={fareIcon} color={fareIconColor} width={20} height={20} />}
              <TextBase textType="body2">{fare}</TextBase>
            </Fare>
            {children}
          </FareLine>
        </Column>
      )}
    </Frame>
  );
}

const Frame = styled(Card)`
  gap: 16px;
  padding-bottom: 4px;
`;

const Line = styled.View`
  flex-flow: row wrap;
  align-items: center;
  justify-content: space-between;
  gap: 8px;
`;

/**
 * The minimum height keeps this line equally tall with and without children beside the fare.
 */
const FareLine = styled(Line)`
  align-content: center;
  min-height: 48px;
`;

/**
 * May shrink, so a long fare name gives way to the children next to it.
 */
const Fare = styled(Line)`
  flex-shrink: 1;
`;
