import type { ComponentType } from 'react';
import { asIs } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { useNavigation } from '@/core/navigation/navigation';
import { PassengerType } from '@/core/reservation/passengerType';
import type { IconName } from '@/icons/iconNames';
import { NO_SEAT } from '@/reservation/cards/seats/getDataManageSeat';
import { getSeatsBySegmentCode } from '@/seatmap/model/bookingSeats';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { Products } from '../../cart/Products';
import { useProducts } from '../../cart/useProducts';
import type { BaggageLeg } from '../../extras/bags/baggageLeg';
import { useBaggageInfo } from '../../extras/bags/useBaggageInfo';
import { isMainLight } from '../../extras/carry-on/carryOnLeg';
import { buildCarryOnList } from '../../extras/carry-on/carryOnList';
import {
  navigateBookingFlowToManageBaggage,
  navigateBookingFlowToManageCarryOn,
  navigateBookingFlowToManageSeats,
} from '../../extras/navigateToExtras';
import { useTripType } from '../../store/bookingForm';
import type { AllowanceSheetProps } from './infoSheets';
import { CarryOnBagsInfo, CheckBagsInfoComponent } from './infoSheets';
import type { CardMessage } from './messages';
import { getCarryOnMsg, getCheckBagsMsg } from './messages';

/** What the card and the row of an extra say: what the cart holds of it, else what is included or sold. */
interface AddOnContent extends Pick<CardMessage, 'msg' | 'title' | 'titleButton'> {
  /** With the ways of the trip as its `count`, where a price holds for each of them. */
  msgOptions?: CardMessage['msgOptions'];
  /** What one more costs at the least, beside what is included. */
  nextPrice?: string;
  /** The flights with everybody's seats, once one is chosen. */
  seatedFlights?: SeatedFlight[];
  /** Tells flight by flight what the fares include. */
  allowance?: {
    Sheet: ComponentType<AllowanceSheetProps>;
    legs: BaggageLeg[];
    /** The card itself opens the sheet where nothing is sold, a button below it where the flights differ. */
    opensFrom?: 'button' | 'card';
  };
}

/** An extra of the booking. */
export interface AddOn extends AddOnContent {
  key: string;
  icon: IconName;
  /** Offers or benefits are on their way, and nothing can be said of it yet. */
  isLoading?: boolean;
  /** Opens the step that changes it. */
  onPress: () => void;
}

interface Sources {
  baggage: ReturnType<typeof useBaggageInfo>;
  currencyCode: string;
  isFromTripSummary: boolean;
  legs: BaggageLeg[];
  products: Products;
  tripType: string;
}

export interface SeatedFlight {
  arrivalAirport: string;
  departureAirport: string;
  segmentCode: string;
  /** Of each passenger who takes one, or `NO_SEAT`. */
  seats: string[];
}

function seats({ isFromTripSummary, products }: Sources): AddOnContent {
  const flights = products.getAllSegments().map(
    (segment): SeatedFlight => ({
      ...segment,
      seats: getSeatsBySegmentCode(products, segment.segmentCode),
    }),
  );
  const all = flights.flatMap((flight) => flight.seats);
  const chosen = all.filter((seat) => seat !== NO_SEAT);
  const title = 'TH_FLIGHT_DETAIL_SEATS_TITLE';
  if (chosen.length === 0)
    return {
      title,
      msg: 'BKN_CUSTOMIZE_YOUR_TRIP_SEATS_NONE',
      titleButton: 'BKN_CUSTOMIZE_YOUR_TRIP_SEATS_CHOOSE',
    };
  const progress = chosen.length === all.length ? 'ALL' : 'SOME';
  return {
    title,
    msg: isFromTripSummary ? asIs(chosen.join(', ')) : `BKN_CUSTOMIZE_YOUR_TRIP_SEATS_${progress}`,
    titleButton: 'ZQR_PROFILE_EDIT',
    seatedFlights: flights,
  };
}

const lowest = (prices: number[]): number => {
  const priced = prices.filter((price) => price > 0);
  return priced.length > 0 ? Math.min(...priced) : 0;
};

function carryOn({ baggage, currencyCode, isFromTripSummary, legs, products }: Sources): AddOnContent {
  const items = buildCarryOnList(products, baggage.data).flatMap(({ data }) => data);
  const holders = new Set(items.filter(({ bag }) => bag.quantity > 0).map((item) => item.passengerIndex));
  const isLight = isMainLight(products.getFirstLeg()?.fare.fareFamily);
  const total = lowest(items.map((item) => item.price.total));
  const message = getCarryOnMsg({
    carryOnBagsWeightKg: legs[0]?.data[0]?.bags.carryOn.includedWeightKg ?? 0,
    currencyCode,
    isAddOnOfferAvailable: total > 0,
    isAllPaxHaveAncillaries: holders.size > 0 && holders.size === products.getPaxWithoutInfants().length,
    isError: holders.size === 0 && (!baggage.canSell || (isLight && total === 0)),
    isFromTripSummary,
    isMainLight: isLight,
    isSomePaxHaveAncillaries: holders.size > 0,
    passengers: holders.size,
    total,
  });
  const onlyExplains =
    baggage.canSell && message.titleButton === 'BKN_CUSTOMIZE_YOUR_TRIP_CARRY_ON_VIEW_DETAIL';
  const allowances = legs.map(({ data: [first] }) =>
    first?.bags.carryOn.included ? first.bags.carryOn.includedWeightKg : 0,
  );
  // The weight of the way out is no promise for the way back.
  const isMixed = message.msg === 'BKN_CUSTOMIZE_YOUR_TRIP_CARRY_ON_WEIGHT' && new Set(allowances).size > 1;
  const opener = isMixed ? 'button' : undefined;
  return {
    ...message,
    msg: isMixed ? 'BKN_CUSTOMIZE_YOUR_TRIP_MIXED_FARES' : message.msg,
    msgOptions: { ...message.msgOptions, count: legs.length },
    allowance: { Sheet: CarryOnBagsInfo, legs, opensFrom: onlyExplains ? 'card' : opener },
  };
}

function checkedBags({ baggage, currencyCode, legs, products, tripType }: Sources): AddOnContent {
  const [there, back] = legs.map(({ data: [first] }) => first?.bags.extraBags.included);
  const price = lowest(
    legs.flatMap(({ extraBags, extraBagsLight }) =>
      [extraBags, extraBagsLight].map((offers) => offers[PassengerType.ADULT]?.[0]?.currency.total ?? 0),
    ),
  );
  const next = lowest(
    legs.flatMap(({ data: [first] }) =>
      [first?.bags.extraBags, first?.bags.extraBagsLight].map((bag) => bag?.nextCurrency?.total ?? 0),
    ),
  );
  const quantity = products.getQuantityOfBagsAdded();
  const message = getCheckBagsMsg({
    bagsincluded: there ?? 0,
    bagsIncludedReturn: back ?? 0,
    isError: !baggage.canSell || price === 0,
    isOperatedBySeveralAirlines: !products.getIsOperatedByZQ(),
    price,
    quantity,
    tripType,
  });
  return {
    ...message,
    msgOptions: { ...message.msgOptions, count: legs.length },
    nextPrice: there && quantity === 0 && next > 0 ? formatPriceCurrency(next, currencyCode) : undefined,
    allowance: { Sheet: CheckBagsInfoComponent, legs, opensFrom: message.showInfo ? 'button' : undefined },
  };
}

/** The extras of the booking, in the order in which the second and the third step list them. */
export function useAddOns({ isFromTripSummary = false } = {}): AddOn[] {
  const navigation = useNavigation();
  const tripType = useTripType();
  const { products } = useProducts();
  const baggage = useBaggageInfo({ automaticFetch: true, subFunnel: SubFunnels.CUSTOMIZE_YOUR_TRIP });
  const currencyCode = products.currencyTotal.currencyCode ?? 'MXN';
  const legs = baggage.getInitialBaggageList({ currencyCode, products });
  const sources = { baggage, currencyCode, isFromTripSummary, legs, products, tripType };
  const isLoading = !baggage.canSell && baggage.isAsking;

  return [
    {
      ...seats(sources),
      key: 'seats',
      icon: 'SystemManageSeat24',
      onPress: () => navigateBookingFlowToManageSeats(navigation),
    },
    {
      ...carryOn(sources),
      key: 'carryOn',
      icon: 'SystemBookedCarryOn24',
      isLoading,
      onPress: () => navigateBookingFlowToManageCarryOn(navigation),
    },
    {
      ...checkedBags(sources),
      key: 'checkedBags',
      icon: 'SystemBookedCheckedBag24',
      isLoading,
      onPress: () => navigateBookingFlowToManageBaggage(navigation),
    },
  ];
}
