/*
 * Tests how a moved counter rearranges a passenger's paid bags and what a save does to the cart.
 * `book` selects a fare, fetches its bag offers and builds the leg from them; the tests then place
 * bags on that leg, and either move a counter or send the resulting body to the service.
 */
import { cartOf } from '@backend/booking/cart';
import { selectBooking } from '../../testing';
import { ancillaryBaggageBody } from '../offers/ancillaryBodies';
import { addAncillaryOfferBaggage, ancillaryBaggageOffers } from '../offers/ancillaryOffers';
import { AncillaryBaggageOffersUIModel } from '../offers/baggageOffers';
import { getSpecialBagsReqBody, withSpecialBags } from '../special-bags/specialBags';
import { getCheckedBagsReqBody } from './baggageBodies';
import { updateLegData, withCheckedBags } from './baggageList';
import { buildBaggageList } from './initialBaggageList';

/** The only leg of an adult on a fare with so many bags. */
async function book(quantity = 0) {
  const { products, session } = await selectBooking({ fareFamily: 'MAIN_LIGHT', to: 'MTY' });
  const request = { store: 'MX', trackCookie: session.trackCookie, trackId: session.trackId };
  const body = ancillaryBaggageBody(products.legCollection, 'DOM');
  const offers = new AncillaryBaggageOffersUIModel(
    await ancillaryBaggageOffers({ ...request, body, subFunnel: '' }),
  );
  // The included count is passed in here and not read from the fare, so a case can vary it while
  // the booking stays the same.
  const [leg] = buildBaggageList({
    currencyCode: 'MXN',
    included: [{ checkedBags: { quantity } }],
    offers,
    products,
  });
  if (!leg) throw new Error('The cart has no leg');
  return { leg, request, session };
}

// The columns after the name are the included bags, the kind whose counter moves, its new count,
// and the codes and total expected. Code and price depend on position: 08K costs 500, so 0JH in
// second place costs 800 and 0G8 in the same place 1000.
test.each([
  ['the last of its kind goes', 0, 'extraBags', 1, ['08K', '0JH'], 1300],
  ['those behind it move up', 0, 'extraBagsLight', 0, ['08K', '0G8'], 1500],
  ['but never into the place of an included bag', 2, 'extraBagsLight', 0, ['0MB', '0JZ'], 3500],
  ['one more takes the next position', 0, 'extraBagsLight', 2, ['08K', '0JH', '0MB', '02T'], 4400],
] as const)(
  'of a heavy, a light and a heavy bag: %s',
  async (_case, included, baggageType, counter, codes, total) => {
    const leg = withCheckedBags((await book(included)).leg, 1, ['extraBags', 'extraBagsLight', 'extraBags']);
    // A snapshot of the input, compared at the end to prove that `updateLegData` leaves the leg it
    // was given unchanged.
    const before = JSON.stringify(leg);
    const { currency, data } = updateLegData({ baggageType, counter, leg, passengerIndex: 1 });
    expect(data[0]?.checkedBagsHistory.map(({ ancillaryCode }) => ancillaryCode)).toEqual(codes);
    expect(currency.total).toBe(total);
    expect(JSON.stringify(leg)).toBe(before);
  },
);

test('a special bag counts towards the limit, but does not make the first checked bag the second', async () => {
  const leg = withSpecialBags((await book()).leg, 1, ['0HR']);
  // 08K is the code of a first paid bag, so the special bag took no position; the quantity of 2
  // counts both.
  const [passenger] = updateLegData({ baggageType: 'extraBags', counter: 1, leg, passengerIndex: 1 }).data;
  expect(passenger).toMatchObject({ checkedBagsHistory: [{ ancillaryCode: '08K' }], quantityBags: 2 });
});

test('the service adds nothing twice, and of a request beyond the limit nothing at all', async () => {
  const { leg, request, session } = await book();
  // A function, because the cart has to be read anew after the requests.
  const total = () => cartOf(session).currencyTotal.total;
  const before = total();
  const body = getCheckedBagsReqBody([withCheckedBags(leg, 1, ['extraBags'])]);
  await addAncillaryOfferBaggage({ ...request, body });
  await addAncillaryOfferBaggage({ ...request, body });
  const seven = withSpecialBags(leg, 1, ['0H0', '0HR', '0HT', '0HV', '0KG', '0KO', '0N4']);
  await expect(
    addAncillaryOfferBaggage({ ...request, body: getSpecialBagsReqBody([seven]) }),
  ).rejects.toMatchObject({ status: 409 });
  // One bag of 500, although its body was sent twice, and nothing from the refused request with
  // seven.
  expect(total()).toBe(before + 500);
});
