/*
 * Turns the choices of one screen (kind of bag, payment, party, flights) into places, one per leg
 * and passenger, and derives the price, the obstacle and the cart entries from them. On each
 * render the legs are narrowed step by step to the selected ones, `placesOf` expands those, and
 * places that are full drop out before prices are added up. `add` then checks the points balance,
 * warns about full places, and finally fills the cart and goes back.
 */
import { useRef, useState } from 'react';
import { useGetBrandedFares } from '@/core/cms/fares/brandedFares';
import type { CopyId } from '@/core/copy/dictionary';
import { translate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { showDialog } from '@/platform/dialog';
import { CLOSED_WORDS } from '@/reservation/cards/closedWords';
import type { Closed } from '@/reservation/model/offers';
import { isLost } from '@/reservation/model/offers';
import { logReravoZozEvent } from '@/telemetry/screens/tripHubEvent';
import { addToCart } from '../../cart/addToCartEvent';
import { routeLabelOf } from '../../cart/cartLabels';
import { payWithCardAlert } from '../../cart/payWithCardAlert';
import { useCart } from '../../cart/useCart';
import { useCartPoints } from '../../cart/useCartPoints';
import { travellersOf } from '../TripBaggage';
import { useTripBaggage } from '../useTripBaggage';
import type { BagKind, Place } from './bagChoice';
import { placesOf, priceOf, takesPoints } from './bagChoice';

export interface LegOption {
  legCode: string;
  label: string;
  departure: string;
  /** Why the traveller can't be chosen. */
  obstacle?: CopyId;
}

/** A leg that is closed for this is no choice at all. */
const isGone = (reason?: Closed): boolean => reason === 'late' || isLost(reason);

/**
 * Places without an item vanish here, so the result may be shorter than the input; `obstacleOf`
 * relies on that difference.
 */
const itemsOf = (places: Place[]) => places.flatMap(({ item }) => item ?? []);
const distinct = (values: string[]): number => new Set(values).size;

/** A new bag for a passenger, or for the whole party: on which flights, how heavy, and paid how. */
export function useAddBaggageController(passengerNameNumber: string, isCarryOn: boolean) {
  const navigation = useNavigation();
  const { baggage: present, isError, isLoadingBenefits, isLoadingOffer, retry } = useTripBaggage();
  const { addAncillary } = useCart();
  const { isLoadingBalance, lacksPoints } = useCartPoints();
  const { data: brandedFaresCMS } = useGetBrandedFares();
  const [kind, setKind] = useState<BagKind>(isCarryOn ? 'carryOn' : 'extraBags');
  const [isCash, setIsCash] = useState(true);
  const [isForAll, setIsForAll] = useState(false);
  // Undefined means that nothing has been picked yet and counts as every leg on sale; an empty
  // list is a deliberate choice of none.
  const [picked, setPicked] = useState<string[]>();
  // While the screen slides away it keeps showing what was added, not the price of the bag after it.
  const [atPress, setAtPress] = useState<typeof present>();
  // A ref changes at once, without waiting for a render, so a second press in the same moment is
  // already stopped.
  const isAdded = useRef(false);
  const baggage = atPress ?? present;
  const { cart, trip } = baggage.sources;

  /** Nobody is sold a checked bag that might be free. */
  const mayBuy = (nameNumber: string): boolean =>
    isCarryOn || (baggage.isKnown(nameNumber) && baggage.freeBags(nameNumber).length === 0);
  const others = travellersOf(trip).filter((each) => each.passengerNameNumber !== passengerNameNumber);
  const party = isForAll ? travellersOf(trip).map((each) => each.passengerNameNumber) : [passengerNameNumber];
  // The passenger the screen was opened for decides first: if they may not buy, the list is empty
  // even for the whole party. Otherwise only the companions who may not buy are left out, and
  // `leftOut` names them.
  const nameNumbers = mayBuy(passengerNameNumber) ? party.filter(mayBuy) : [];
  const placesOn = (legCodes: string[]) => placesOf(baggage, { isCash, kind, legCodes, nameNumbers });

  // Legs that are gone disappear from the list, while legs closed for another reason stay and are
  // shown with that reason. An existing carry-on extra hides the leg only if it belongs to the
  // opening passenger; for companions `placesOf` yields no place instead.
  const offered = baggage.legs.filter(
    ({ legCode }) =>
      !isGone(baggage.whyNoSale(legCode)) &&
      !(isCarryOn && baggage.hasCarryOnExtra(passengerNameNumber, legCode)),
  );
  const onSale = offered.map(({ legCode }) => legCode).filter((legCode) => !baggage.whyNoSale(legCode));
  // One item that takes no points rules out its leg. A leg without any item passes, since `every`
  // is true for an empty list.
  const forPoints = onSale.filter((legCode) => itemsOf(placesOn([legCode])).every(takesPoints));
  const enabled = isCash ? onSale : forPoints;
  const wanted = onSale.filter((legCode) => picked?.includes(legCode) ?? true);
  // If any wanted leg is not enabled, the selection falls back to the first enabled one. With A
  // and B on sale, only B for points and nothing picked, cash selects both and points selects [B];
  // going back to cash restores both, because `picked` was never changed.
  const selected = wanted.every((legCode) => enabled.includes(legCode)) ? wanted : enabled.slice(0, 1);
  // Measured against the legs offered, so a leg that is listed but closed keeps this false.
  const isAllFlights = offered.length > 1 && selected.length === offered.length;

  const places = placesOn(selected);
  // Two travellers on two legs make four places; if one traveller is full on one leg, three remain
  // to be priced and added.
  const withRoom = places.filter(({ isFull }) => !isFull);
  const items = itemsOf(withRoom);
  // Benefits tell which checked bags are free, so a carry-on need not wait for them.
  const isLoading = isLoadingOffer || (isLoadingBenefits && !isCarryOn);

  // The first reason that applies wins, so the order matters: no leg on sale comes before no
  // eligible passenger, then no flight selected, no room, and no price.
  const obstacleOf = (): CopyId | undefined => {
    if (onSale.length === 0) return 'TH_BAGS_NOT_AVAILABLE_DESC';
    if (nameNumbers.length === 0) return 'TH_BAGS_UNKNOWN_DESC';
    if (selected.length === 0)
      return enabled.length === 0 ? 'TH_BAGS_POINTS_NOT_HERE' : 'TH_BAGS_CHOOSE_A_FLIGHT';
    if (withRoom.length === 0) return 'TH_BAGS_MAX_BAGS_PASSENGER';
    // One missing price blocks the whole purchase: three places with room and two items give an
    // obstacle, not a sale of two bags.
    return items.length < withRoom.length ? 'TH_BAGS_NO_PRICE' : undefined;
  };
  const obstacle = obstacleOf();

  const addAncillaryToCart = (): void => {
    if (isAdded.current || !cart) return;
    isAdded.current = true;
    // Has to hold the baggage from before the cart changes; otherwise the next render would work
    // out the bag after the one just added.
    setAtPress(baggage);
    addToCart({
      ancillaries: items,
      brandedFaresCMS,
      currencyCode: cart.currencyCode,
      currentFlight: trip,
    });
    if (isCarryOn) {
      const { lastName, reservationCode, transactionId } = trip;
      const customAttributes = { flow: 'AddBag' };
      logReravoZozEvent({ name: 'AddCarryOn', customAttributes, lastName, reservationCode, transactionId });
    }
    // Walks the places and not `items`, because only a place knows which passenger its item
    // belongs to.
    for (const { item, nameNumber } of withRoom)
      if (item) addAncillary({ ancillary: item, passengerNameNumber: nameNumber });
    navigation.goBack();
  };

  /** Some have no room for another bag: the traveller hears of it before the others get theirs. */
  const warnOfLimit = (): void => {
    const accept = { text: translate('TH_BAGS_MAX_BAGS_ACCEPT'), onPress: addAncillaryToCart };
    const title = translate('TH_BAGS_MAX_BAGS_TITLE');
    // For the whole party on all flights the message counts legs that still have room for
    // somebody, and a second button switches back to one passenger. In other cases it counts
    // travellers: three on one leg with one full gives 2.
    if (isForAll && isAllFlights) {
      const legs = distinct(withRoom.map(({ legCode }) => legCode));
      const close = { text: translate('TH_BAGS_MAX_BAGS_CLOSE'), onPress: () => setIsForAll(false) };
      const message = translate('TH_BAGS_MAX_BAGS_SOME_FLIGHTS', { count: legs, legs });
      showDialog({ title, message, buttons: [accept, { ...close, style: 'destructive' }] });
    } else {
      const pax = distinct(withRoom.map(({ nameNumber }) => nameNumber));
      showDialog({
        title,
        message: translate('TH_BAGS_MAX_BAGS_SOME_PASSENGER', { count: pax, pax }),
        buttons: [accept],
      });
    }
  };

  // The price is withheld while there is an obstacle, and the obstacle itself while data is
  // loading, so no reason is shown too early. `canAdd` waits for the balance only when paying with
  // points.
  return {
    kind,
    setKind,
    isCash,
    setIsCash,
    isForAll,
    setIsForAll,
    hasParty: others.length > 0,
    leftOut: others
      .filter((each) => !mayBuy(each.passengerNameNumber))
      .map((each) => each.getDisplayFirstName()),
    options: offered.map((leg): LegOption => {
      const noSale = baggage.whyNoSale(leg.legCode);
      const noPoints = enabled.includes(leg.legCode) ? undefined : 'TH_BAGS_POINTS_NOT_HERE';
      return {
        legCode: leg.legCode,
        label: routeLabelOf(leg),
        departure: leg.getFirstSegment()?.getFlightToday().departureDateTime ?? '',
        obstacle: noSale ? CLOSED_WORDS[noSale] : noPoints,
      };
    }),
    selected,
    select: setPicked,
    count: items.length,
    currencyCode: cart?.currencyCode ?? '',
    price: obstacle ? undefined : priceOf(items),
    canUsePoints: forPoints.length > 0,
    isPartlyForPoints: isCash && !items.every(takesPoints),
    obstacle: isLoading ? undefined : obstacle,
    isError,
    retry,
    isLoading,
    canAdd: !obstacle && !isLoading && (isCash || !isLoadingBalance),
    // Points are checked before room, and only places with room count towards the sum. Choosing
    // the card merely switches to cash, so the traveller has to press again to add the bags.
    add: (): void => {
      if (isAdded.current) return;
      if (!isCash && lacksPoints(priceOf(items).totalCPPoints))
        payWithCardAlert({ onPress: () => setIsCash(true) });
      else if (withRoom.length < places.length) warnOfLimit();
      else addAncillaryToCart();
    },
  };
}
