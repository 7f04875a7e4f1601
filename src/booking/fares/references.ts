import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import type { Products } from '../cart/Products';
import type { FlightReferences, FlightSelection } from '../funnel/FlightOptionsProvider';
import type { SearchAnswer } from '../model/searchAnswer';
import type { CabinList, Fare, Flight } from './Flight';
import { NO_FARE_ID } from './Flight';
import { Flights } from './Flights';
import type { BookedFares, FareWish, Trip } from './fareChoice';
import type { Fares } from './useFareConfiguration';

export const tripOf = ({ inboundRef, outboundRef }: FlightReferences): Trip => ({
  outbound: outboundRef.flight,
  inbound: inboundRef.flight.legCollection.length > 0 ? inboundRef.flight : undefined,
});

/** Where a choice of fares starts: on what the flight cards showed, or on what was confirmed last. */
export function wishOf({ inboundRef, outboundRef }: FlightReferences): FareWish {
  // The card of a return is priced with the departure on the return's level.
  const there = (!inboundRef.saved && inboundRef.fareFamily) || outboundRef.fareFamily;
  return {
    cabins: { OUTBOUND: outboundRef.cabin, INBOUND: inboundRef.cabin },
    families: { OUTBOUND: there, INBOUND: inboundRef.fareFamily },
    isSameFare: outboundRef.cabin === inboundRef.cabin && there === inboundRef.fareFamily,
  };
}

/** The fare of a flight that a family is a step up from: a flex fare's base, or the light fare under a basic one. */
function flexFareIdOf(family: string, flight: Flight): number | undefined {
  const idOf = (name: string) => flight.getFareByFareFamily(name)?.fareId;
  const { base, isFlex } = fareFamilyFacts(family);
  if (isFlex) return idOf(base) ?? NO_FARE_ID;
  if (family !== 'MAIN_BASIC' && family !== 'BASIC') return undefined;
  return idOf('MAIN_LIGHT') ?? idOf('BASIC') ?? idOf('MAIN_BASIC') ?? NO_FARE_ID;
}

const cabinOf = (fareFamily: string, cabins: CabinList): string =>
  cabins.find(({ cabinFareFamilies }) => cabinFareFamilies.includes(fareFamily))?.cabinKey ?? '';

/** The flights and fares of the search that the cart holds; nothing for an empty cart. */
export function choiceInCart(
  { legCollection: [first, second] }: Products,
  search: SearchAnswer,
  { cabins, fareTable, groups }: Fares,
): { trip: Trip; booked: BookedFares } | undefined {
  const isOf = (legCode?: string) => (flight: Flight) => flight.getFirstLeg()?.legCode === legCode;
  const flight = new Flights({ inbound: search.outbound }).flights.find(isOf(first?.legCode));
  const outbound = flight?.getFareByFareFamily(first?.fare.fareFamily ?? '');
  if (!flight || !outbound) return undefined;
  const back = new Flights(search)
    .transformInboundData({ cabin: cabinOf(outbound.fareFamily, cabins), flight }, cabins, fareTable, groups)
    .find(isOf(second?.legCode));
  const inbound = back?.getFareByFareFamily(second?.fare.fareFamily ?? '');
  return { trip: { outbound: flight, inbound: back }, booked: { outbound, inbound } };
}

/**
 * A chosen flight as another search offers it: the same leg in the same fare family, whatever ids they have there.
 * Nothing where it is no longer sold.
 */
export function foundAgain(chosen: FlightSelection, offered: unknown): FlightSelection | undefined {
  const legCode = chosen.flight.getFirstLeg()?.legCode;
  const flight = new Flights({ inbound: offered }).flights.find(
    (each) => each.getFirstLeg()?.legCode === legCode,
  );
  const fare = flight?.getFareByFareFamily(chosen.fareFamily);
  if (!flight || !fare) return undefined;
  return fare.fareId === chosen.fareId ? chosen : { ...chosen, fareId: fare.fareId, flight, saved: false };
}

/** What the later steps read once these fares are in the cart. */
export function referencesOf(trip: Trip, booked: BookedFares, cabins: CabinList): Partial<FlightReferences> {
  const families = [booked.inbound ?? booked.outbound, booked.outbound].map(({ fareFamily }) => fareFamily);
  const selectionOf = (flight: Flight, { fareFamily, fareId }: Fare): FlightSelection => ({
    cabin: cabinOf(fareFamily, cabins),
    fareFamily,
    fareId,
    flight,
    saved: true,
    isDiscountActive: flight.isDiscountActive(),
    flexFareId: families.map((family) => flexFareIdOf(family, flight)).find((id) => id !== undefined),
  });
  const nameOf = ({ fareFamily, fareId }: Fare) => ({ fareFamily, fareId });
  return {
    outboundRef: selectionOf(trip.outbound, booked.outbound),
    outboundSelectedFareRef: nameOf(booked.outbound),
    ...(trip.inbound &&
      booked.inbound && {
        inboundRef: selectionOf(trip.inbound, booked.inbound),
        inboundSelectedFareRef: nameOf(booked.inbound),
      }),
  };
}
