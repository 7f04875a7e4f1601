import { useEffect, useEffectEvent, useState } from 'react';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { allCabins } from '../fares/cabins';
import type { Flight } from '../fares/Flight';
import type { ChosenFlight } from '../fares/Flights';
import { Flights, leavesAfter } from '../fares/Flights';
import { foundAgain } from '../fares/references';
import { useFareConfiguration } from '../fares/useFareConfiguration';
import { useChosenFlights } from '../funnel/FlightOptionsProvider';
import { CouponErrorCodes, FlightType, SEARCH_FLIGHT_ERROR_CODES } from '../model/searchAnswer';
import { routeOf } from '../model/searchForm';
import { useRouteData } from '../search/routeFares';
import { useSearchFlight } from '../search/searchSession';
import { useBookingForm } from '../store/bookingForm';
import type { Filters } from './filters/filters';
import { countFilters, flightsOnOffer, listByCabin, NO_FILTERS, priceBounds } from './filters/filters';

/** Filters hold for one direction of one route: another list starts without. */
function useFilters(list: string): [Filters, (filters: Filters) => void] {
  const [held, setHeld] = useState({ list, filters: NO_FILTERS });
  return [held.list === list ? held.filters : NO_FILTERS, (filters) => setHeld({ list, filters })];
}

/** The flights that the other way leaves possible: the returns after a departure, and the departures before a return. */
function flyable(
  flights: Flight[],
  departure: ChosenFlight | undefined,
  returns: readonly Flight[],
): Flight[] {
  if (departure) return flights.filter((back) => leavesAfter(departure.flight, back));
  if (returns.length === 0) return flights;
  return flights.filter((flight) => returns.some((back) => leavesAfter(flight, back)));
}

/** Runs the search in the form, and lists the flights of the direction that is being chosen. */
export function useFlightOptionsController() {
  const form = useBookingForm();
  const { flightType, outboundRef, setReferences } = useChosenFlights();
  // The search has to name the route's generation of fares, or it gets the wrong one.
  const routeData = useRouteData();
  const search = useSearchFlight({
    automaticFetch: routeData.isSuccess,
    flightType,
    odMigrationCode: routeData.isNewBF,
  });
  const rules = useFareConfiguration();
  const { arrival, departure } = routeOf(form);
  const [filters, setFilters] = useFilters([departure, arrival, form.tripType, flightType].join());
  // The chosen cabin by its position: the main cabin's key changes with the generation of fares.
  const [position, onSelectCabin] = useState<number>();

  const { data, error, flightsModel: model, isError, isFetching, isReadyFetch, isSuccess } = search;
  const isRoundTrip = form.tripType === BookingTripType.RT;
  const isReturn = isRoundTrip && flightType === FlightType.INBOUND;
  const held = isReturn ? foundAgain(outboundRef, data.outbound) : undefined;
  const chosen = isReturn ? (held ?? outboundRef) : undefined;
  const { flights: offered, malformed } = flightsOnOffer(model, chosen, rules);
  const returns = isRoundTrip && !isReturn ? new Flights({ inbound: data.inbound }).flights : [];
  const flights = flyable(offered, chosen, returns);
  const pages = listByCabin(flights, { filters, isRoundTrip, model, rules });
  const preselected = allCabins(rules.cabinListFromCMS).findIndex(
    ({ value }) => value === rules.preselectedCabin,
  );

  const reason = error?.reason ?? '';
  const hasFoundNothing = isError ? SEARCH_FLIGHT_ERROR_CODES.includes(reason) : flights.length === 0;

  // Another search sells the chosen departure under other ids, and maybe at another price.
  const takeUpDeparture = useEffectEvent(() => {
    if (held && held !== outboundRef) setReferences({ outboundRef: held });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is a search of its own
  useEffect(() => takeUpDeparture(), [data]);

  return {
    boundsOf: (priceWithTUA: boolean) => priceBounds(model.filterByTUA(flights, priceWithTUA, isRoundTrip)),
    countFilter: countFilters(filters),
    /** Why the promo code gave nothing. */
    couponError: Object.values(CouponErrorCodes).find((code) =>
      isError ? code === reason : data.warnings?.includes(code),
    ),
    currencyCode: model.currencyCode || 'MXN',
    currentPosition: position ?? Math.max(preselected, 0),
    filters,
    flightType,
    hasDiscount: flights.some((flight) => flight.isDiscountActive()),
    hasFailed: isError && !hasFoundNothing,
    hasMalformed: !isError && malformed > 0,
    isDepartureGone: isReturn && !held,
    isReturn,
    isRoundTrip,
    isSearching: isFetching || (isReadyFetch && !isSuccess && !isError),
    noFlights: hasFoundNothing,
    onSelectCabin,
    pages,
    refetch: () => void search.refetch(),
    rules,
    setFilters,
  };
}

export type Results = ReturnType<typeof useFlightOptionsController>;
