import { useState } from 'react';
import { formatPriceCurrency } from '@/core/money/money';
import { useChosenFlights } from '../funnel/FlightOptionsProvider';
import type { FlightType } from '../model/searchAnswer';
import { useSearchFlightData } from '../search/searchSession';
import type { FareWish } from './fareChoice';
import { chooseFares, priceOf } from './fareChoice';
import { tripOf, wishOf } from './references';
import { useBenefitsOfAll } from './useBenefits';
import { useFareConfiguration } from './useFareConfiguration';
import { useIsSelecting } from './useSelectFlight';

/** The choice of fares for the chosen flights, which is the screen's own until it is confirmed. */
export function useFareChoice() {
  const options = useChosenFlights();
  const rules = useFareConfiguration();
  const currencyCode = useSearchFlightData().data.currencyCode ?? 'MXN';
  const [wish, changeWish] = useState(() => wishOf(options));
  // What is marked while it is being sent is what the cart will hold.
  const isSelecting = useIsSelecting();
  const setWish = (next: FareWish): void => {
    if (!isSelecting) changeWish(next);
  };
  const trip = tripOf(options);
  const choice = chooseFares(trip, wish, rules);
  const { cards, booked, marked } = choice;
  const families = [...cards.OUTBOUND, ...cards.INBOUND].map(({ fareFamily }) => fareFamily);
  const benefits = useBenefitsOfAll(families, rules.isNewBF);

  return {
    ...choice,
    ...benefits,
    currencyCode,
    rules,
    setWish,
    /** Per adult, as a label. */
    total: booked && formatPriceCurrency(priceOf(booked), currencyCode),
    trip,
    wish,
    /** Another departure fare starts the return anew, on its level. */
    setSelectedFare: (direction: FlightType, family: string) =>
      setWish({
        ...wish,
        families:
          direction === 'OUTBOUND'
            ? { OUTBOUND: family, INBOUND: family }
            : { OUTBOUND: marked.OUTBOUND?.fareFamily ?? '', INBOUND: family },
      }),
    setUseSameFareFlag: (isSameFare: boolean) => {
      const family = booked?.outbound.fareFamily ?? wish.families.OUTBOUND;
      setWish({ ...wish, families: { OUTBOUND: family, INBOUND: family }, isSameFare });
    },
  };
}

export type FareChoiceState = ReturnType<typeof useFareChoice>;
