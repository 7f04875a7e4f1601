import type { CopyId } from '@/core/copy/dictionary';
import { useNavigation } from '@/core/navigation/navigation';
import { PassengerType } from '@/core/reservation/passengerType';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useProducts } from '../../cart/useProducts';
import { useBaggageInfo } from '../../extras/bags/useBaggageInfo';
import { buildCarryOnList } from '../../extras/carry-on/carryOnList';
import {
  navigateBookingFlowToManageBaggage,
  navigateBookingFlowToManageCarryOn,
  navigateBookingFlowToManageSeats,
} from '../../extras/navigateToExtras';
import { useTripType } from '../../store/bookingForm';
import { getCarryOnMsg, getCheckBagsMsg } from './messages';

const lowest = (prices: number[]): number => {
  const priced = prices.filter((price) => price > 0);
  return priced.length > 0 ? Math.min(...priced) : 0;
};

/** What the cart holds of carry-on, bags and seats, as the second and the third step say it, and the ways to change it. */
export function useAddOns({ isFromTripSummary = false } = {}) {
  const navigation = useNavigation();
  const tripType = useTripType();
  const { products } = useProducts();
  const baggage = useBaggageInfo({ automaticFetch: true, subFunnel: SubFunnels.CUSTOMIZE_YOUR_TRIP });
  const currencyCode = products.currencyTotal.currencyCode ?? 'MXN';
  const seated = products.getPaxWithoutInfants();

  const legs = baggage.getInitialBaggageList({ currencyCode, products });
  const allowances = legs.map(({ data: [first] }) => first?.bags);
  const price = lowest(
    legs.flatMap(({ extraBags, extraBagsLight }) =>
      [extraBags, extraBagsLight].map((offers) => offers[PassengerType.ADULT]?.[0]?.currency.total ?? 0),
    ),
  );
  const bagsMessage = getCheckBagsMsg({
    bagsincluded: allowances[0]?.extraBags.included ?? 0,
    bagsIncludedReturn: allowances[1]?.extraBags.included ?? 0,
    isError: !baggage.canSell || price === 0,
    isOperatedBySeveralAirlines: !products.getIsOperatedByZQ(),
    price,
    quantity: products.getQuantityOfBagsAdded(),
    tripType,
  });

  const carryOns = buildCarryOnList(products, baggage.data).flatMap(({ data }) => data);
  const holders = new Set(carryOns.filter(({ bag }) => bag.quantity > 0).map((item) => item.passengerIndex));
  const isMainLight = products.getFirstLeg()?.fare.fareFamily === 'MAIN_LIGHT';
  const total = lowest(carryOns.map((item) => item.price.total));
  const carryOnMessage = getCarryOnMsg({
    carryOnBagsWeightKg: allowances[0]?.carryOn.includedWeightKg ?? 0,
    currencyCode,
    isAddOnOfferAvailable: total > 0,
    isAllPaxHaveAncillaries: holders.size > 0 && holders.size === seated.length,
    isError: holders.size === 0 && (!baggage.canSell || (isMainLight && total === 0)),
    isFromTripSummary,
    isMainLight,
    isSomePaxHaveAncillaries: holders.size > 0,
    passengers: holders.size,
    total,
  });

  const routes = products.getAllSegments().map((segment) => ({
    ...segment,
    seats: seated.map(({ passengerIndex, seat }) => ({
      passengerIndex,
      code: seat.find(({ segmentCode }) => segmentCode === segment.segmentCode)?.seatLabel || 'NA',
    })),
  }));
  const codes = routes.flatMap(({ seats }) => seats.map(({ code }) => code));
  const chosen = codes.filter((code) => code !== 'NA');
  const progress = chosen.length === codes.length ? 'ALL' : 'SOME';
  const seatsMessage: CopyId = `BKN_CUSTOMIZE_YOUR_TRIP_SEATS_${chosen.length === 0 ? 'NONE' : progress}`;

  return {
    /** Offers or benefits are on their way, and nothing can be said of bags yet. */
    isLoading: !baggage.canSell && baggage.isAsking,
    bags: { ...bagsMessage, legs, onPress: () => navigateBookingFlowToManageBaggage(navigation) },
    carryOn: {
      ...carryOnMessage,
      isKnown: baggage.canSell,
      onPress: () => navigateBookingFlowToManageCarryOn(navigation),
    },
    seats: {
      title: 'TH_FLIGHT_DETAIL_SEATS_TITLE' as const,
      msg: seatsMessage,
      chosen,
      routes,
      onPress: () => navigateBookingFlowToManageSeats(navigation),
    },
  };
}

export type AddOns = ReturnType<typeof useAddOns>;
