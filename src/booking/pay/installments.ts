import { useQuery } from '@tanstack/react-query';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { addAmounts } from '@/core/money/addAmounts';
import { validRegionsForInstallments } from '@/core/money/cards';
import { orNull, recordModel } from '@/core/validation/recordModel';
import type { CardRecord } from '@/payments/model/cardRecord';
import { numberToCharge } from '@/payments/model/converters';
import type { CreditCard } from '@/payments/model/savedCards';
import { InstallmentFlow } from '@/payments/plan/fetchInstallments';
import type { PlanRow } from '@/payments/plan/planRows';
import { planRowsOf } from '@/payments/plan/planRows';
import type { CardInstallments } from '@/payments/plan/useInstallments';
import { useInstallments } from '@/payments/plan/useInstallments';
import type { Products } from '../cart/Products';
import type { MSICode, PassengerProduct } from '../cart/productItems';
import { MSI_CODES, modelsOf, PAYMENT_MSI_CODES } from '../cart/productItems';
import { useProducts } from '../cart/useProducts';
import type { AncillaryChange, AncillaryUpdateBody, TravelerInfo } from '../extras/offers/ancillaryBodies';
import { ADD_BAG, getBaggageLegCode, REMOVE_BAG, travelerIdOf } from '../extras/offers/ancillaryBodies';
import { otherAncillaries } from '../extras/offers/ancillaryOffers';
import { useRegion } from '../search/region';
import { useBookingSession } from '../search/searchSession';

// The plans of installments for a card. One that costs a fee carries it in the cart, as an ancillary of the main
// passenger.

const DomRegion = ['PLA', 'FRO', 'LOC'];
const IntlAmericaRegion = ['USA', 'CAM', 'CAR', 'SUDLH', 'SUDSH', 'CAN'];
const IntlEurAsiRegion = ['EUR', 'ASI'];

/** The classes of route that the fee's codes tell apart. The region service also calls a region plainly "DOM". */
const FLIGHT_TYPES_REGIONS = {
  DOM: ['DOM', ...DomRegion],
  INTL_AMERICA: IntlAmericaRegion,
  INTL_EUR_ASI: IntlEurAsiRegion,
};

/** The code of a plan's fee; empty for a plan or a region that has none. */
export function getMSICode({ paymentPlan, region }: { paymentPlan: number; region: string }): MSICode | '' {
  const routeClass = Object.values(FLIGHT_TYPES_REGIONS).findIndex((regions) => regions.includes(region));
  return PAYMENT_MSI_CODES[paymentPlan]?.[routeClass] ?? '';
}

/** A product on offer that is neither a bag nor a seat: the fee of a plan. */
export class OtherAncillary extends recordModel({
  ancillaryCode: '',
  ancillaryCurrency: {} as Record<string, unknown>,
  ancillaryDetails: {} as Record<string, unknown>,
  currency: {} as { currencyCode?: string },
  /** True once the traveller chose it, false once removed, null before either. */
  isAdded: orNull<boolean>(false),
  operatingCarrier: '',
  order: 0,
  type: '',
}) {}

/** The fees that are offered to one type of passenger. */
export class AncillaryCollection extends recordModel({
  messages: '',
  othersAncillaries: [] as OtherAncillary[],
  passengerType: '',
}) {
  constructor(record?: unknown) {
    super(record);
    this.othersAncillaries = modelsOf(OtherAncillary, this.othersAncillaries);
  }
}

const feesOf = ({ ancillaries }: PassengerProduct) =>
  ancillaries.filter(({ ancillaryCode }) => MSI_CODES.includes(ancillaryCode));

/** What the fees in the cart come to; it should never hold two. */
export const feeInCart = ({ passengers }: Products): number =>
  addAmounts(passengers.flatMap(feesOf).map((fee) => fee.getFirstCurrencyPerItinerary()?.total));

/** The body of the request for the products that carry the fees. */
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
      const fare = products.passengerFareBreakdowns.find(({ type }) => type === passengerInfo.type);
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

const changeOf = (
  { ancillaryCode, type }: { ancillaryCode: string; type: string },
  quantity: number,
  price: Partial<AncillaryChange['ancillaryCurrency']>,
): AncillaryChange => ({
  ancillaryCode,
  ancillaryCurrency: {
    currencyPerPassenger: '',
    currencyValue: '',
    isFarelogixPrice: true,
    zqrPoints: 0,
    ...price,
  },
  quantity,
  type: type.toUpperCase(),
});

const travelerWith = (
  { passengerDetails, passengerInfo }: PassengerProduct,
  id: string,
  ancillaries: AncillaryChange[],
): TravelerInfo => ({
  ancillaries,
  firstName: passengerDetails.firstName,
  id,
  lastName: passengerDetails.lastName,
  paxType: passengerInfo.type,
});

/** Takes the fees out of the cart, except one with the kept code. Null when there is none to take out. */
export function getOtherAncToRemoveOfferBagsBody(
  products: Products,
  keptCode = '',
): AncillaryUpdateBody | null {
  const travelerInfo = products.passengers.flatMap((passenger) => {
    const changes = feesOf(passenger)
      .filter(({ ancillaryCode }) => ancillaryCode !== keptCode)
      .map((fee) => {
        const { base, currencyCode, departure, destination, origin, total, totalTaxes } =
          fee.getFirstCurrencyPerItinerary() ?? {};
        const price = { base, currencyCode, departure, destination, origin, total, totalTax: totalTaxes };
        return changeOf(fee, REMOVE_BAG, price);
      });
    return changes.length > 0 ? travelerWith(passenger, passenger.passengerNameNumber, changes) : [];
  });
  return travelerInfo.length > 0 ? { travelerInfo } : null;
}

/** Puts the fee of a plan in the place of whatever fee the cart holds. */
export function getOtherAncOfferBagsBody(
  products: Products,
  offered: OtherAncillary,
  { installmentFee: { base, taxes, total } }: PlanRow,
): AncillaryUpdateBody {
  const main = products.getMainPax();
  const leg = products.getFirstLeg();
  const added = changeOf(offered, ADD_BAG, {
    base,
    currencyCode: offered.currency.currencyCode,
    departure: leg?.getFirstSegment()?.departureDateTime,
    destination: leg?.getLastSegment()?.arrivalAirport,
    origin: leg?.getFirstSegment()?.departureAirport,
    total,
    totalTax: taxes,
  });
  const { travelerInfo = [] } = getOtherAncToRemoveOfferBagsBody(products, offered.ancillaryCode) ?? {};
  const removed = travelerInfo.flatMap(({ ancillaries }) => ancillaries);
  const changes = [added, ...removed].map((change) => ({ actionCode: '', ...change }));
  return { travelerInfo: [travelerWith(main, travelerIdOf(main.passengerIndex), changes)] };
}

/** The products that carry the fees, as they are offered for the cart. */
function useOtherAncillaries({ automaticFetch = false } = {}) {
  const session = useBookingSession();
  const { products } = useProducts();
  const region = useRegion().data.subRegionFinal ?? '';
  const { data, isLoading } = useQuery({
    queryKey: ['othersAncillaries', session.trackId, session.trackCookie],
    queryFn: () => otherAncillaries({ ...session, body: getOtherAncillariesBody(products, region) }),
    enabled: automaticFetch && session.trackId !== '' && session.trackCookie !== '',
  });
  const offered = modelsOf(AncillaryCollection, data?.ancillaryCollection).find(
    ({ passengerType }) => passengerType === products.getMainPax().passengerInfo.type,
  );
  return {
    isLoading,
    /** The product that carries the fee of so many payments. */
    feeProductOf: (paymentPlan: number): OtherAncillary | undefined =>
      offered?.othersAncillaries.find(
        ({ ancillaryCode }) => ancillaryCode === getMSICode({ paymentPlan, region }),
      ),
  };
}

/** What is asked for the plans of any card, and how an answer becomes rows. */
function useAsking() {
  const { isEnabledInstallments } = useStorefront();
  const { data: region } = useRegion();
  const { isLoading, products } = useProducts();
  const total = addAmounts([products.currencyTotal.total, -feeInCart(products)]);
  const isEligible =
    isEnabledInstallments && total > 0 && validRegionsForInstallments(region) && products.getIsOperatedByZQ();
  const { feeProductOf, isLoading: isLoadingFees } = useOtherAncillaries({ automaticFetch: isEligible });
  return {
    isEligible,
    isLoadingFees,
    feeProductOf,
    asking: {
      eventType: 'mobileRequestEventsBKN',
      flow: InstallmentFlow.BOOKING,
      startFetching: !isLoading,
      total,
    },
    /** The ways to pay, one payment first. A plan whose fee could not be put into the cart is left out. */
    rowsOf: (record?: CardInstallments | null) =>
      planRowsOf(total, record?.installments).filter(
        ({ installmentFee, totalPayments }) => installmentFee.total === 0 || feeProductOf(totalPayments),
      ),
  };
}

/** The ways to pay with one card, saved or typed. */
export function useBinCardInstallments(card?: CardRecord) {
  const { asking, feeProductOf, isEligible, isLoadingFees, rowsOf } = useAsking();
  const binCard = card && isEligible ? numberToCharge(card) : '';
  const { installmentsData, isLoading } = useInstallments({ ...asking, binCard });
  return {
    bankName: installmentsData?.bankName,
    feeProductOf,
    isLoading: isLoading || isLoadingFees,
    rows: rowsOf(installmentsData),
  };
}

/** The ways to pay with each saved card, in the order of the cards. */
export function useSavedCardsInstallments(cards: readonly CreditCard[]) {
  const { asking, isEligible, isLoadingFees, rowsOf } = useAsking();
  const { installmentsData, isLoading } = useInstallments({ ...asking, savedCards: isEligible ? cards : [] });
  return cards.map((_card, position) => ({
    isLoading: isLoadingFees || (isLoading && !installmentsData[position]),
    rows: rowsOf(installmentsData[position]),
  }));
}

/** What the ways to pay with a card offer beside one payment. */
export const getAvailableInstallmentFlag = (rows: ReturnType<typeof planRowsOf>) => ({
  hasInstallments: rows.length > 1,
  hasInterestFree: rows.some(({ isInterestFree }) => isInterestFree),
});
