/*
 * Finds, prices and swaps the fees that installment plans add to a booking's cart. The cart and
 * region become a request for the products on offer, and from the reply the one for a plan is
 * picked by a code worked out from its number of payments and the region. That product and the
 * plan's amounts then make the body that updates the cart, which also removes fees with other
 * codes. Fees are recognised in the cart by their codes alone, so the code table underlies both
 * the totals and the removals.
 */
import { useQuery } from '@tanstack/react-query';
import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { addAmounts } from '@/core/money/addAmounts';
import { service } from '@/core/requests/service';
import { aList, aRecord, aText } from '@/core/validation/expected';
import { recordsOf } from '@/core/validation/recordModel';
import type { PlanRow } from '@/payments/plan/planRows';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { FlightType, OtherAncillary } from '../cart/installmentFee';
import {
  AncillaryCollection,
  DomRegion,
  IntlAmericaRegion,
  IntlEurAsiRegion,
  MSI_CODES,
} from '../cart/installmentFee';
import type { Products } from '../cart/Products';
import type { PassengerProduct } from '../cart/productItems';
import { useProducts } from '../cart/useProducts';
import type { AncillaryChange, AncillaryUpdateBody, TravelerInfo } from '../extras/bags/baggageBodies';
import { ADD_BAG, getBaggageLegCode, REMOVE_BAG, travelerIdOf } from '../extras/bags/baggageBodies';
import type { AncillaryRequest } from '../extras/offers/ancillaryOffers';
import { ancillaryEvent, ancillaryHeaders } from '../extras/offers/ancillaryOffers';
import { useRegion } from '../search/region';
import { useBookingSession } from '../search/searchSession';

// A plan of installments that costs a fee carries it in the cart, as an ancillary of the main passenger.

/** The region service also calls a route plainly "DOM". */
const FLIGHT_TYPES_REGIONS: Record<FlightType, readonly string[]> = {
  DOM: ['DOM', ...Object.values(DomRegion)],
  INTL_AMERICA: Object.values(IntlAmericaRegion),
  INTL_EUR_ASI: Object.values(IntlEurAsiRegion),
};

/** In the order of the rows of `MSICode`, whose columns are the classes of route above. */
const PLANS = [3, 6, 9, 10, 12, 15, 18];

/** The code of the fee; empty for a plan or a region that has none. */
export function getMSICode({ paymentPlan, region }: { paymentPlan: number; region: string }): string {
  // The codes lie in one flat list, three per plan, one for each class of route. Six payments to
  // "USA" give row 1 and column 1, hence index 3 * 1 + 1 = 4.
  const row = PLANS.indexOf(paymentPlan);
  // The column is the position of the key in FLIGHT_TYPES_REGIONS, so reordering those keys would
  // pick the codes of another class of route.
  const column = Object.values(FLIGHT_TYPES_REGIONS).findIndex((regions) => regions.includes(region));
  // Both misses must be caught before the sum: row 1 with column -1 would give index 2, which is a
  // cell of the plan of three payments.
  return row < 0 || column < 0 ? '' : (MSI_CODES[3 * row + column] ?? '');
}

const feesOf = ({ ancillaries }: PassengerProduct) =>
  ancillaries.filter(({ ancillaryCode }) => MSI_CODES.includes(ancillaryCode));

/** Of all the fees in the cart, though it should never hold two. */
export const feeInCart = ({ passengers }: Products, field: 'base' | 'total' = 'total'): number =>
  addAmounts(passengers.flatMap(feesOf).map((fee) => fee.getFirstCurrencyPerItinerary()?.[field]));

/** What plans are asked for, and what one payment costs. */
export const totalWithoutFee = (products: Products): number =>
  addAmounts([products.currencyTotal.total, -feeInCart(products)]);

export function getOtherAncillariesBody(products: Products, region: string) {
  return {
    currency: products.currencyTotal.currencyCode,
    legsInfo: products.legCollection.map((leg) => ({
      legCode: getBaggageLegCode(leg),
      legRegion: region,
      segments: leg.segments.map(({ fareBasis, marketingCarrier, marketingFlightCode, segmentCode }) => ({
        bookingCabin: leg.fare.cabinClass,
        fareBasisCode: fareBasis,
        fareFamily: leg.fare.fareFamily ?? '',
        marketingCarrier,
        marketingFlightCode,
        segmentCode,
        segmentRegion: region,
      })),
    })),
    travelersInfo: products.passengers.map(({ passengerInfo, passengerNameNumber }) => {
      // Fares are broken down by passenger type, not by person, so two passengers of one type get
      // the same amount. Without a breakdown the currency is left empty.
      const fare = products.passengerFareBreakdowns.find(({ type }) => type === passengerInfo.type);
      // An infant is looked up by the name number of the passenger it belongs to and travels
      // inside that passenger's entry; null means there is none.
      const infant = products.getInfantInformation(passengerNameNumber);
      return {
        dateOfBirth: passengerInfo.dateOfBirth,
        infant: infant
          ? {
              dateOfBirth: infant.passengerInfo.dateOfBirth,
              firstName: infant.passengerDetails.firstName,
              gender: infant.passengerInfo.gender,
              lastName: infant.passengerDetails.lastName,
              nameRefNumber: infant.passengerNameNumber,
              paxType: infant.passengerInfo.type,
              ticketNumber: '',
            }
          : null,
        nameRefNumber: passengerNameNumber,
        paxType: passengerInfo.type,
        tripAmount: {
          currencyCode: fare?.currencyValue ?? '',
          total: addAmounts([fare?.base, fare?.totalTaxes]),
        },
      };
    }),
  };
}

/**
 * The part of the price that is the same for adding and removing a fee; the amounts and the route
 * are laid over it.
 */
const OF_A_FEE = { currencyPerPassenger: '', currencyValue: '', isFarelogixPrice: true, zqrPoints: 0 };

/**
 * The id is passed in because the two uses differ: a removal names the passenger by name number,
 * an addition by an id made from the passenger's index.
 */
const travelerWith = (
  passenger: PassengerProduct,
  id: string,
  ancillaries: AncillaryChange[],
): TravelerInfo => ({
  ancillaries,
  firstName: passenger.passengerDetails.firstName,
  id,
  lastName: passenger.passengerDetails.lastName,
  paxType: passenger.passengerInfo.type,
});

/** Takes every fee out, or every one but that of a code. It needs no offer; null when there is none to take out. */
export function getOtherAncToRemoveOfferBagsBody(
  products: Products,
  keptCode = '',
): AncillaryUpdateBody | null {
  const travelerInfo = products.passengers.flatMap((passenger) => {
    const changes = feesOf(passenger)
      .filter(({ ancillaryCode }) => ancillaryCode !== keptCode)
      .map((fee): AncillaryChange => {
        // A fee without a price is still removed; its amounts and route are then undefined.
        const { base, currencyCode, departure, destination, origin, total, totalTaxes } =
          fee.getFirstCurrencyPerItinerary() ?? {};
        return {
          ancillaryCode: fee.ancillaryCode,
          ancillaryCurrency: {
            ...OF_A_FEE,
            base,
            currencyCode,
            departure,
            destination,
            origin,
            total,
            totalTax: totalTaxes,
          },
          quantity: REMOVE_BAG,
          type: fee.type.toUpperCase(),
        };
      });
    // An empty list vanishes in the flatMap, so passengers with nothing to remove do not appear in
    // the body.
    return changes.length > 0 ? travelerWith(passenger, passenger.passengerNameNumber, changes) : [];
  });
  return travelerInfo.length > 0 ? { travelerInfo } : null;
}

/** Puts the fee of a plan in the place of whatever fee the cart holds. */
export function getOtherAncOfferBagsBody(
  products: Products,
  offered: OtherAncillary,
  plan: PlanRow,
): AncillaryUpdateBody {
  const main = products.getMainPax();
  const leg = products.getFirstLeg();
  const { base, taxes, total } = plan.installmentFee;
  // The amounts come from the chosen plan, while code, type and currency come from the product on
  // offer. The route runs from the first segment of the first leg to that leg's last arrival.
  const added: AncillaryChange = {
    actionCode: '',
    ancillaryCode: offered.ancillaryCode,
    ancillaryCurrency: {
      ...OF_A_FEE,
      base,
      currencyCode: offered.currency.currencyCode,
      departure: leg?.getFirstSegment()?.departureDateTime,
      destination: leg?.getLastSegment()?.arrivalAirport,
      origin: leg?.getFirstSegment()?.departureAirport,
      total,
      totalTax: taxes,
    },
    quantity: ADD_BAG,
    type: offered.type.toUpperCase(),
  };
  // With fee A in the cart and B on offer, the changes are "add B, remove A". A fee that already
  // has the offered code is not removed, as the same request adds that code. Removals from all
  // passengers are gathered under the main one, whose entry is the only one sent.
  const removed = (getOtherAncToRemoveOfferBagsBody(products, offered.ancillaryCode)?.travelerInfo ?? [])
    .flatMap(({ ancillaries }) => ancillaries)
    .map((change) => ({ actionCode: '', ...change }));
  return { travelerInfo: [travelerWith(main, travelerIdOf(main.passengerIndex), [added, ...removed])] };
}

export const otherAncillaries = service<
  AncillaryRequest<ReturnType<typeof getOtherAncillariesBody>>,
  { ancillaryCollection: unknown[] }
>({
  name: 'othersAncillaries',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/ancillary/offer/dc/others',
  headers: ancillaryHeaders,
  body: ({ body }) => body,
  expects: aRecord({ ancillaryCollection: aList(aRecord({ passengerType: aText })) }),
  failure: (reply, thrown) => toFailureOfStep(SubFunnels.REVIEW_PAY, reply, thrown),
  event: ancillaryEvent,
});

/** The fees on offer for the booking. */
export function useOtherAncillaries({ automaticFetch = false } = {}) {
  const session = useBookingSession();
  const { products } = useProducts();
  const region = useRegion().data.subRegionFinal ?? '';
  const { data, isLoading } = useQuery({
    queryKey: ['othersAncillaries', session.trackId, session.trackCookie],
    // The key holds just the two session ids, so a change of cart or region alone does not lead to
    // a new request. Both ids must be filled before anything is asked, and the caller has to opt
    // in.
    queryFn: () => otherAncillaries({ ...session, body: getOtherAncillariesBody(products, region) }),
    enabled: automaticFetch && session.trackId !== '' && session.trackCookie !== '',
  });
  // Offers are grouped by passenger type, and the group of the main passenger is used because the
  // fee is added to that passenger. Until a matching group arrives, feeProductOf finds nothing.
  const offered = recordsOf(data?.ancillaryCollection)
    .map((record) => new AncillaryCollection(record))
    .find(({ passengerType }) => passengerType === products.getMainPax().passengerInfo.type);
  return {
    isLoading,
    /** The product that carries the fee of so many payments. */
    feeProductOf: (paymentPlan: number): OtherAncillary | undefined =>
      offered?.othersAncillaries.find(
        ({ ancillaryCode }) => ancillaryCode === getMSICode({ paymentPlan, region }),
      ),
  };
}
