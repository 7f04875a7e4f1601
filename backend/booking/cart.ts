/*
 * Keeps the chosen flights and the passengers of a booking session and works out what they cost. A
 * selection is matched against the session's own search results, then stored as legs, fares and
 * passengers; the cart is computed from those three on each request and never stored. Fare totals
 * already contain VAT and airport tax, so pricing splits them apart rather than adding them on
 * top. Until a flight has been selected there are no fares to price, and the flight part of the
 * cart comes to zero.
 */
import { toCartLegs } from '@/booking/cart/updaters';
import type { CartAnswer, CartPassengerRecord, CartPrice, CartSeatRecord } from '@/booking/model/cartAnswer';
import type { SearchFare, SearchFlight } from '@/booking/model/searchAnswer';
import type { PassengerCounts } from '@/booking/model/searchForm';
import { defaultPaxData } from '@/booking/passengers/defaultPassenger';
import { addAmounts } from '@/core/money/addAmounts';
import { PassengerType } from '@/core/reservation/passengerType';
import type { Endpoint } from '../service';
import { answer, header, refuse, succeeded } from '../service';
import { terse } from '../terse';
import { AIRPORT_TAX } from './prices';
import type { Session } from './session';
import { inSession } from './session';

const { ADULT, CHILD, INFANT } = PassengerType;
const VAT = 0.16;
export const INFANTS_SHARE = 0.1;

/**
 * Pads the position to two digits: 1 gives "01.01" and 12 gives "12.01".
 */
const nameNumberOf = (index: number): string => `${String(index).padStart(2, '0')}.01`;

/** Adults, then children, then infants; the first adult holds the first infant. */
function namelessPassengers({ adults, childs, infants }: PassengerCounts): CartPassengerRecord[] {
  // The order fixes the numbering that links infants to adults. With two adults, one child and one
  // infant, the infant is fourth, so passenger "01.01" gets "04.01" as its passengerInfant. The
  // link relies on there being no more infants than adults, since it goes by position and not by
  // type.
  const types = [...Array(adults).fill(ADULT), ...Array(childs).fill(CHILD), ...Array(infants).fill(INFANT)];
  return types.map((type, position) => ({
    idPassenger: position + 1,
    passengerIndex: position + 1,
    passengerNameNumber: nameNumberOf(position + 1),
    passengerInfant: position < infants ? nameNumberOf(adults + childs + position + 1) : '',
    passengerDetails: {
      firstName: defaultPaxData.zqDefault,
      lastName: defaultPaxData.zqDefault,
      middleName: '',
    },
    passengerInfo: { type, emails: [], phones: [] },
    documentInfo: {},
    seat: [],
    ancillaries: [],
  }));
}

type Choice = Pick<SearchFare, 'fareFamily' | 'fareId'>;

/**
 * Both id and family must match. A one-way search has no inbound flights, so the default empty
 * list yields nothing, whatever return choice was passed.
 */
function offered(flights: SearchFlight[] = [], choice?: Choice) {
  return flights.flatMap((flight) =>
    flight.fares
      .filter(({ fareFamily, fareId }) => fareId === choice?.fareId && fareFamily === choice.fareFamily)
      .map((fare) => ({ fare, flight })),
  );
}

/**
 * Puts fares of the session's search into its cart; false where it offered none such, or the return cannot be reached.
 * The passengers keep their names; seats and ancillaries go with the flights before.
 */
export function selectFares(session: Session, there: Choice, back?: Choice): boolean {
  const chosen = [...offered(session.outbound, there), ...offered(session.inbound, back)];
  // One fare is expected for a one-way search and two for a round trip. This and the next check
  // come before the first write, so a refused selection leaves the previous cart as it was.
  if (chosen.length !== (session.inbound ? 2 : 1)) return false;
  const legs = chosen.flatMap(({ fare, flight }) => toCartLegs(flight, fare.fareId));
  const lands = legs[0]?.segments.at(-1)?.arrivalDateTime ?? '';
  const returns = legs[1]?.segments[0]?.departureDateTime;
  // Local date-times are compared as text. A return that leaves at the very minute of landing is
  // refused too; without a second leg there is nothing to compare.
  if (returns && returns <= lands) return false;

  // Placeholders are made only for the first selection; a later one reuses the people already
  // there, with any names they were given.
  const known = session.passengers.length > 0 ? session.passengers : namelessPassengers(session.travelers);
  session.legs = legs;
  session.fares = chosen.map(({ fare }) => fare);
  session.passengers = known.map((passenger) => ({ ...passenger, ancillaries: [], seat: [] }));
  return true;
}

/** What the flights cost for one passenger of a type. An infant pays no airport tax. */
function fareOf({ fares }: Session, type: string) {
  const isInfant = type === INFANT;
  // The airport tax is taken out of each fare before the infant's share is applied. Fares of 1500
  // and 1200 leave 900 + 600 = 1500, of which an infant pays 150.
  const ofAdult = addAmounts(fares.map(({ currency }) => currency.total - AIRPORT_TAX));
  const withVat = isInfant ? Math.round(ofAdult * INFANTS_SHARE) : ofAdult;
  // VAT is inside the amount, so the base is found by division and VAT is the remainder, which
  // keeps the two adding up exactly despite rounding. For 1500 that is 1293 and 207; with 1200
  // airport tax the adult is back at 2700.
  const base = Math.round(withVat / (1 + VAT));
  return { base, vat: withVat - base, airportTax: isInfant ? 0 : AIRPORT_TAX * fares.length };
}

const extrasOf = ({ ancillaries, seat }: CartPassengerRecord): (CartPrice | CartSeatRecord['currency'])[] => [
  ...seat.map(({ currency }) => currency),
  // An ancillary is priced by leg or for the whole trip, never both.
  ...ancillaries.flatMap(({ currencyPerItinerary, currencyPerLeg }): CartPrice[] =>
    currencyPerLeg.length > 0 ? currencyPerLeg : currencyPerItinerary,
  ),
];

/** The cart as it is answered. Whoever needs a total of the booking takes it from here. */
export function cartOf(session: Session): CartAnswer {
  const { legs, passengers } = session;
  const types = passengers.map(({ passengerInfo }) => passengerInfo.type);
  // One entry per passenger, so the sums below count a type as often as it occurs.
  const fares = types.map((type) => fareOf(session, type));
  const base = addAmounts(fares.map((fare) => fare.base));
  const vat = addAmounts(fares.map((fare) => fare.vat));
  const airportTax = addAmounts(fares.map((fare) => fare.airportTax));
  const extras = passengers.flatMap(extrasOf);
  return {
    currencyAirFlight: { base, surcharges: 0, taxes: legs.length > 0 ? { MX: vat, XV: airportTax } : {} },
    currencyTotal: {
      total: addAmounts([base, vat, airportTax, ...extras.map(({ total }) => total)]),
      totalTaxes: addAmounts([vat, airportTax, ...extras.map(({ totalTaxes }) => totalTaxes)]),
      currencyCode: 'MXN',
    },
    legCollection: legs,
    passengers,
    passengerFareBreakdowns: [...new Set(types)].map((type) => {
      // The breakdown lists each type once with the price of a single passenger. Two adults give
      // one ADULT entry, while currencyTotal holds both.
      const fare = fareOf(session, type);
      const totalTaxes = fare.vat + fare.airportTax;
      return { type, base: fare.base, totalSurcharges: 0, totalTaxes, currencyValue: 'MXN' };
    }),
  };
}

const products: Endpoint = {
  service: 'products',
  family: 'BOOKING',
  method: 'GET',
  path: 'bc/products',
  handle: inSession((_call, session) => answer(terse(cartOf(session)))),
};

/** Any call starts the idle minutes anew; this one does nothing else. */
const refreshSession: Endpoint = {
  service: 'refreshSession',
  family: 'BOOKING',
  method: 'GET',
  path: 'bc/refresh/session',
  handle: inSession(succeeded.withEmptyBody),
};

const selectFlight: Endpoint = {
  service: 'selectBookingFlight',
  family: 'BOOKING',
  method: 'PUT',
  path: 'bc/select/flight',
  handle: inSession((call, session) => {
    // The outbound choice comes from the plain header names, the return from the same names ending
    // in RT.
    const choice = (suffix: string): Choice => ({
      fareId: Number(header(call, `fareId${suffix}`)),
      fareFamily: header(call, `fareFamily${suffix}`),
    });
    return selectFares(session, choice(''), choice('RT'))
      ? succeeded.withEmptyRecord()
      : refuse(409, 'NO_AVAILABLE_SELECTED_FLIGHT');
  }),
};

export const cartEndpoints = [products, refreshSession, selectFlight];
