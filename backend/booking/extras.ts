/*
 * Offers baggage for the legs in the cart and applies a passenger's changes to it. Both endpoints
 * build on the same offer list, so what can be added, and at what price, is decided here and not
 * by the request; only instalment fees are taken as sent. An update works on copies of the
 * session's passengers, applies its changes one after another, checks the bag rules on the result
 * and only then replaces the passengers in the session. Flights must have been selected first,
 * because offers and prices hang on the legs and their fare families.
 */
import { MSI_CODES } from '@/booking/cart/productItems';
import { extraSpecialBagsCodes } from '@/booking/extras/bags/baggageList';
import type {
  AncillaryChange,
  AncillaryUpdateBody,
  BaggageOffersBody,
} from '@/booking/extras/offers/ancillaryBodies';
import { ADD_BAG, getBaggageLegCode } from '@/booking/extras/offers/ancillaryBodies';
import type { BaggageOffer, BaggageOffersAnswer } from '@/booking/extras/offers/baggageOffers';
import type {
  CartAncillaryRecord,
  CartLeg,
  CartPassengerRecord,
  CartPrice,
} from '@/booking/model/cartAnswer';
import { bagsCodeOrder, CarryOnCode, codeSpecialBags, MAX_BAGS } from '@/core/reservation/bagCodes';
import { PassengerType } from '@/core/reservation/passengerType';
import { bagPriceOf, groupCodeOf } from '../extras/bags';
import { CARRIER } from '../fixtures/parts';
import type { Endpoint } from '../service';
import { answer, fieldsOf, refuse, succeeded } from '../service';
import { terse } from '../terse';
import { benefitsOf } from './fareTerms';
import { inSession } from './session';

const { ADULT, CHILD, INFANT } = PassengerType;

/**
 * A leg may have several segments: it starts where the first departs and ends where the last
 * arrives. Missing segments give empty strings.
 */
const endsOf = ({ segments }: CartLeg) => ({
  departure: segments[0]?.departureDateTime ?? '',
  destination: segments.at(-1)?.arrivalAirport ?? '',
  origin: segments[0]?.departureAirport ?? '',
});

/** Nothing is sold to an infant, nor where another airline flies. */
function offersOn(leg: CartLeg, passengerType: string): BaggageOffer[] {
  // One segment flown by another carrier is enough to empty the offer for the whole leg, and an
  // update for that leg is then refused as well.
  if (passengerType === INFANT || leg.segments.some(({ operatingCarrier }) => operatingCarrier !== CARRIER))
    return [];
  const { carryOn } = benefitsOf(leg.fare.fareFamily, true);
  const hasCarryOn = carryOn.quantity > 0;
  // Where the fare includes a carry-on, it is listed as included and a further one is for sale.
  // Where it does not, as with MAIN_LIGHT, the first carry-on itself is for sale and no further
  // one is listed.
  const codes = [
    CarryOnCode.CARRY_ON,
    ...(hasCarryOn ? [CarryOnCode.ADD_ON_CARRY_ON] : []),
    ...extraSpecialBagsCodes,
  ];
  return codes.map((ancillaryCode) => {
    const isIncluded = hasCarryOn && ancillaryCode === CarryOnCode.CARRY_ON;
    // An included carry-on skips the price lookup, and a code without a price falls back to the
    // same zeros. It is isIncluded, not a total of zero, that marks what comes with the fare.
    const {
      base = 0,
      total = 0,
      totalTax = 0,
    } = (isIncluded ? undefined : bagPriceOf(ancillaryCode, leg.fare.fareFamily)) ?? {};
    return {
      ancillaryCode,
      ancillaryDetails: { groupCode: groupCodeOf(ancillaryCode) },
      operatingCarrier: CARRIER,
      type: codeSpecialBags.includes(ancillaryCode) ? 'SPECIAL_BAGGAGE' : 'BAGGAGE',
      currency: {
        ...endsOf(leg),
        base,
        currencyCode: 'MXN',
        isIncluded,
        legCode: leg.legCode,
        total,
        totalTax,
      },
    };
  });
}

const offers: Endpoint = {
  service: 'ancillaryBaggageOffers',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/ancillary/offer/dc',
  handle: inSession((call, { legs }) => {
    // The body's legsInfo only has to be present and non-empty; the answer covers the legs of the
    // session, whichever ones were sent.
    if (legs.length === 0 || !fieldsOf<BaggageOffersBody>(call).legsInfo?.length)
      return refuse(400, 'ERR.AC.OFFER.BAD_REQUEST');
    const offered: BaggageOffersAnswer = {
      legs: legs.map((leg) => ({
        legCode: getBaggageLegCode(leg),
        offers: [ADULT, CHILD, INFANT].map((passengerType) => ({
          passengerType,
          ancillaries: offersOn(leg, passengerType),
        })),
      })),
    };
    return answer(terse(offered));
  }),
};

/**
 * Fills in whatever the given price lacks, which matters for instalment fees, whose currency comes
 * from the request. The whole tax is booked under MX.
 */
function priceOf(price: Partial<BaggageOffer['currency']>): CartPrice {
  const {
    base = 0,
    currencyCode = 'MXN',
    departure = '',
    destination = '',
    origin = '',
    total = 0,
    totalTax = 0,
  } = price;
  const taxes = { taxes: { MX: totalTax }, totalTaxes: totalTax };
  return {
    assignedQuantity: 1,
    base,
    currencyCode,
    departure,
    destination,
    origin,
    surcharges: 0,
    total,
    ...taxes,
  };
}

/** The passenger's ancillaries after a change; nothing where it asks for what is not sold. */
function changed(
  { ancillaries, passengerInfo }: CartPassengerRecord,
  { ancillaryCode, ancillaryCurrency, quantity, type }: AncillaryChange,
  legs: CartLeg[],
): CartAncillaryRecord[] | undefined {
  // Drops the entry for this code, so that the new one replaces it instead of standing beside it.
  // Filtering makes a new array; the passenger's current list is not altered.
  const others = ancillaries.filter((held) => held.ancillaryCode !== ancillaryCode);
  // The fee is that of the plan, which only the card's bank knows: it is taken as it is sent.
  if (MSI_CODES.includes(ancillaryCode)) {
    if (quantity !== ADD_BAG) return others;
    // A missing or non-numeric total becomes NaN, which fails this comparison just as zero and
    // negative fees do.
    if (!(Number(ancillaryCurrency?.total) > 0)) return undefined;
    return [
      ...others,
      {
        ancillaryCode,
        currencyPerItinerary: [priceOf(ancillaryCurrency)],
        currencyPerLeg: [],
        quantity,
        type,
      },
    ];
  }

  const legCode = ancillaryCurrency?.legCode ?? '';
  const leg = legs.find((each) => each.legCode === legCode);
  // The offer is looked up for removals too, so a change naming an unknown leg or a code not sold
  // there is refused whatever its quantity.
  const offer = leg && offersOn(leg, passengerInfo.type).find((each) => each.ancillaryCode === ancillaryCode);
  if (!offer || offer.currency.isIncluded) return undefined;
  const held = ancillaries.find((each) => each.ancillaryCode === ancillaryCode)?.currencyPerLeg ?? [];
  // Prices on other legs stay and the one on this leg is replaced, so adding the same bag twice
  // still charges it once. Any quantity other than ADD_BAG removes it. A bag held on the first leg
  // and added on the second gives two prices and a quantity of 2; removing the first brings it
  // back to 1.
  const currencyPerLeg = [
    ...held.filter((price) => price.legCode !== legCode),
    ...(quantity === ADD_BAG ? [{ ...priceOf(offer.currency), legCode, points: 0 }] : []),
  ];
  // Once the last leg is gone the ancillary disappears altogether, rather than remaining with a
  // quantity of 0.
  if (currencyPerLeg.length === 0) return others;
  return [
    ...others,
    {
      ancillaryCode,
      currencyPerItinerary: [],
      currencyPerLeg,
      quantity: currencyPerLeg.length,
      type: offer.type,
    },
  ];
}

/** The paid bags follow the included ones without a gap, and stay within the limit. */
function isSound({ ancillaries }: CartPassengerRecord, leg: CartLeg): boolean {
  const included = benefitsOf(leg.fare.fareFamily, true).checkedBags.quantity;
  // Only codes priced on this very leg count, so instalment fees, which have no price by leg, and
  // carry-ons outside extraSpecialBagsCodes do not use up the limit.
  const codes = ancillaries
    .filter(({ currencyPerLeg }) => currencyPerLeg.some(({ legCode }) => legCode === leg.legCode))
    .map(({ ancillaryCode }) => ancillaryCode)
    .filter((code) => extraSpecialBagsCodes.includes(code));
  // A code's index in its list of bagsCodeOrder is its place among the passenger's bags, counted
  // from 0. With one bag included, the first paid one must have index 1 and the next index 2.
  // Index 2 alone leaves a gap and fails, and so do two codes that share an index.
  const positions = Object.values(bagsCodeOrder)
    .flatMap((list) => list.flatMap((code, index) => (codes.includes(code) ? index : [])))
    .sort();
  return (
    included + codes.length <= MAX_BAGS && positions.every((position, index) => position === included + index)
  );
}

/** Sets a state, and does all of a request or nothing. */
const update: Endpoint = {
  service: 'addAncillaryOfferBaggage',
  family: 'ANCILLARIES',
  method: 'PUT',
  path: 'ac/ancillary/offer/dc',
  handle: inSession((call, session) => {
    const { travelerInfo } = fieldsOf<AncillaryUpdateBody>(call);
    if (!Array.isArray(travelerInfo)) return refuse(400, 'ERR.AC.OFFER.BAD_REQUEST');
    // Shallow copies suffice because changes assign a new ancillaries array to the copy. The
    // refusals below can therefore return midway with the session untouched.
    const passengers = session.passengers.map((passenger) => ({ ...passenger }));
    for (const { ancillaries = [], id } of travelerInfo) {
      const passenger = passengers.find(({ passengerNameNumber }) => passengerNameNumber === id);
      if (!passenger) return refuse(400, 'ERR.AC.OFFER.UNKNOWN_TRAVELER');
      for (const change of ancillaries) {
        const after = changed(passenger, change, session.legs);
        if (!after) return refuse(409, 'ERR.AC.OFFER.NOT_OFFERED');
        // Stored at once, so a later change in the same request builds on this one.
        passenger.ancillaries = after;
      }
    }
    // Checked after all changes, not after each, so the order within a request does not matter: a
    // second bag may be listed before the first, or one may be swapped for another.
    if (!passengers.every((passenger) => session.legs.every((leg) => isSound(passenger, leg))))
      return refuse(409, 'ERR.AC.OFFER.BAG_LIMIT');
    session.passengers = passengers;
    return succeeded.withoutContent();
  }),
};

export const bookingExtraEndpoints = [offers, update];
