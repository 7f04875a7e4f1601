/*
 * Works out which extra Home suggests for a trip, what it costs and where a press leads.
 * Storefront switches, flights still open for the errand and what the passengers already have
 * decide which kinds suit; recommended products set the order; and a content card must exist for
 * the chosen kind. A bag's price comes from the offer at the position of the next bag to buy.
 * Offer and fare benefits are only read here, not requested, so the price may be absent while the
 * suggestion shows.
 */
import { useQuery } from '@tanstack/react-query';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import {
  navigateReravoZozToManageBaggage,
  navigateReravoZozToManageSeats,
} from '@/core/navigation/navigateReravoZoz';
import { useNavigation } from '@/core/navigation/navigation';
import { bagsCodeOrder, MAX_BAGS } from '@/core/reservation/bagCodes';
import type { Ancillaries, LegPrice } from '@/extras/model/Ancillaries';
import { useAncillaries } from '@/extras/services/useAncillaries';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { toApiModel } from '@/reservation/fares/fareFamilyBenefits';
import { fareBenefitsQuery } from '@/reservation/fares/useFareFamilyBenefits';
import type { Errand } from '@/reservation/model/offers';
import { openFlights } from '@/reservation/model/offers';
import { useAncillariesMCPerso } from '../perso/useAncillariesMCPerso';
import type { NearestTrip } from '../trip/useNearestTrip';
import type { CMSAncillarieItemPerso } from './cmsAncillariesPerso';
import { useCMSAncillariesPerso } from './cmsAncillariesPerso';

/**
 * Both values are compared with the card's ancillaryType and with the ids of recommended products,
 * so they must stay equal to what those services send.
 */
export const BAGGAGE = 'baggage';
export const SEATS = 'seats';

/**
 * The first kind that suits the traveller and that the content service has a card for, the recommended ones before the
 * others.
 */
const chooseItem = (
  items: readonly CMSAncillarieItemPerso[],
  suits: Record<string, boolean>,
  recommended: readonly string[] = [],
): CMSAncillarieItemPerso | undefined =>
  [...recommended, BAGGAGE, SEATS].flatMap((kind) =>
    suits[kind] ? (items.find(({ ancillaryType }) => ancillaryType === kind) ?? []) : [],
  )[0];

/** The position of the next bag to pay for, from 0. `included` are the bags that the fare has. */
function getNextIndexBag(now: number, { reservation }: NearestTrip, included = 0): number {
  // A code is looked up in each order of bag codes. An order without it gives -1, so the maximum
  // is the position where it was found: 2 and -1 give 2. Without a code the count of included bags
  // serves as the position: with 1 included, index 1 is the second bag.
  const code = reservation.getNextCodeBag(now);
  const orders: readonly (readonly string[])[] = Object.values(bagsCodeOrder);
  return code ? Math.max(...orders.map((order) => order.indexOf(code))) : included;
}

/** Somebody has not bought the last bag yet that one traveller may check. */
function hasRoomForBag({ leg, reservation }: NearestTrip): boolean {
  // Positions count from 0, so the last permitted bag sits at MAX_BAGS - 1 in its order.
  const lastCodes: (string | undefined)[] = Object.values(bagsCodeOrder).map((order) => order[MAX_BAGS - 1]);
  const segmentCodes = leg.getAllSegmentCodesArray();
  // A passenger without paid bags passes too, since every() is true for an empty list. Those who
  // take no seat are not counted.
  return reservation.passengers2.some(
    (passenger) =>
      passenger.takesSeat() &&
      passenger.getAllPaidBaggageByLegCode(segmentCodes).every(({ code }) => !lastCodes.includes(code)),
  );
}

/** What the bag at that position costs on the leg: the lighter one where both are on offer. */
function priceOfBag(offer: Ancillaries, index: number, legCode: string): LegPrice['currency'] | undefined {
  // The light code stands first, and flatMap drops a bag that is not on offer, so the heavier one
  // is taken only when the light one is missing.
  const codes = [bagsCodeOrder.extraBagsLight[index], bagsCodeOrder.extraBags[index]];
  const bag = codes.flatMap((code) => offer.getBagByCode(code) ?? [])[0];
  // Gives undefined when neither bag is on offer or the bag has no price for this leg.
  return bag?.getCurrencyPerLeg(legCode)[0]?.currency;
}

/** The extra that Home suggests for the nearest trip; null without one. The price shows only where it is known. */
export function useAncillariesPerso(trip: NearestTrip) {
  const { leg, reservation } = trip;
  const { lastName, reservationCode } = reservation;
  const now = useMinute();
  const navigation = useNavigation();
  const { setReservationKey, setSelectedLegCode } = useReservationFlow();
  const storefront = useStorefront();
  const { items } = useCMSAncillariesPerso();
  const { products } = useAncillariesMCPerso({ lastName, reservationCode });
  // With startFetching false this hook does not set off the request for offers.
  const { ancillariesOffer } = useAncillaries({ reservationCode, startFetching: false });
  const request = toApiModel(now, reservation, leg.legCode, storefront.timeOperatingWindow);
  // A disabled query still returns what is in the cache under its key. Until something else has
  // loaded the benefits, fare is undefined and the included bags count as 0.
  const fare = useQuery({ ...fareBenefitsQuery(request), enabled: false }).data;

  const openFor = (errand: Errand) => openFlights(now, reservation, errand, storefront, leg.legCode);
  const index = getNextIndexBag(now, trip, fare?.checkedBags.quantities.ADT);
  // A kind without an entry here reads as undefined, so an unknown recommended product is skipped.
  // A seat suits when, on at least one open flight, somebody who takes a seat has none yet: with
  // two passengers and one seat chosen, it is still suggested.
  const suits = {
    [BAGGAGE]: storefront.showManageBaggage && hasRoomForBag(trip) && openFor('bag').length > 0,
    [SEATS]:
      storefront.showManageSeats &&
      openFor('seat').some(({ segmentCode }) =>
        reservation.passengers2.some(
          (passenger) => passenger.takesSeat() && passenger.getSeatsBySegmentCode(segmentCode).length === 0,
        ),
      ),
  };
  // Recommended ids go first and the fixed pair follows. With only "seats" recommended, the order
  // is seats, baggage, seats, and a bag is suggested only if seats do not suit or have no card.
  const item = chooseItem(
    items,
    suits,
    products.map(({ id }) => id),
  );
  if (!item) return null;

  const isBag = item.ancillaryType === BAGGAGE;
  return {
    item,
    imageCms: getLinkToCMSImage(item.image),
    price: isBag ? priceOfBag(ancillariesOffer, index, leg.legCode) : undefined,
    onPress: (): void => {
      // The reservation and leg are set before navigating, so the flow already knows its trip when
      // the screen opens.
      setReservationKey({ lastName, pnr: reservationCode });
      setSelectedLegCode(leg.legCode);
      if (isBag) navigateReravoZozToManageBaggage(navigation);
      else navigateReravoZozToManageSeats(navigation);
    },
  };
}
