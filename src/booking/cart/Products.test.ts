/*
 * Checks the cart model on broken answers, names, bags and carriers, and then the updaters that
 * patch a cached cart before the server's own answer.
 */
import { selectBooking } from '../testing';
import { Products } from './Products';
import { updateLegCollection, updatePassengers, updateSeats } from './updaters';

/**
 * Index 1 gives the name number "01.01", by which the cart looks passengers up.
 */
const named = (passengerIndex: number, firstName: string, lastName: string, more: object = {}) => ({
  passengerIndex,
  passengerNameNumber: `0${passengerIndex}.01`,
  passengerDetails: { firstName, lastName },
  ...more,
});

test.each([undefined, '<html>', { legCollection: null, passengers: [null], currencyTotal: 3 }])(
  '%j is an empty cart',
  (answer) => {
    const cart = new Products(answer);
    // Malformed input must fall back to empty values and not throw.
    expect([cart.getAllSegments(), cart.getTotalSeatsPrice(), cart.getOtherAncillary()]).toEqual([
      [],
      0,
      undefined,
    ]);
  },
);

test.each([
  ['01.01', 'AG\nLG'],
  ['02.01', 'P2'],
  ['03.01', 'M'],
  ['09.01', ''],
])('the seat of %s reads %j', (nameNumber, label) => {
  // Ana's infant is "04.01", so her seat reads "AG" with Luz's "LG" below. "ZQ Default" counts as
  // no name: both parts give "P2", and Mario keeps only his "M".
  const passengers = [
    named(1, 'ana', 'García', { passengerInfant: '04.01' }),
    named(2, 'ZQ Default', 'ZQ Default'),
    named(3, 'Mario', 'ZQ Default'),
    named(4, 'Luz', 'García'),
  ];
  expect(new Products({ passengers }).getNameWithInfantSeatMap(nameNumber)).toBe(label);
});

test('bags are counted by kind, and neither the carry-on nor the fee is one', () => {
  const ancillaries = ['08K', '0LX', '0HR', '07X', 'M02'].map((ancillaryCode) => ({
    ancillaryCode,
    quantity: 2,
  }));
  const cart = new Products({ passengers: [named(1, 'Ana', 'García', { ancillaries })] });
  // Entries are counted, not their `quantity`: with 2 on each, the result is still 2 checked, 1
  // special and 3 in all.
  expect(['checked', 'special', 'all'].map((type) => cart.getQuantityOfBagsAdded(type))).toEqual([2, 1, 3]);
  expect(cart.getOtherAncillary()?.ancillaryCode).toBe('M02');
});

test.each([
  ['ZQPLUS_FLEX', ['DL'], true],
  ['ZQPLUS_FLEX', ['DL', 'ZQ'], false],
  ['MAIN_FLEX', ['DL'], false],
])('%s on %j is ZQ Plus with others only: %s', (fareFamily, carriers, isSo) => {
  // One segment flown by ZQ is enough for false, as `['DL', 'ZQ']` shows.
  const segments = carriers.map((operatingCarrier) => ({ operatingCarrier }));
  expect(
    new Products({ legCollection: [{ fare: { fareFamily }, segments }] }).getIsZqPlusNonZQOperated(),
  ).toBe(isSo);
});

test('a patched cart shows flight, name and seat at once, and the cached one is left alone', async () => {
  const { products, there } = await selectBooking({ returnDay: 37 });
  const oldData = JSON.parse(JSON.stringify(products));
  // A snapshot as text, compared at the end to prove that no updater wrote into the cart it was
  // given.
  const before = JSON.stringify(oldData);
  const { fareFamily, fareId } = there.flight.fares[0] ?? there.fare;
  const oneWay = updateLegCollection({ fareId, flight: there.flight, oldData });
  expect(oneWay.legCollection).toMatchObject([
    { fare: { fareFamily }, legCode: products.getFirstLeg()?.legCode },
  ]);

  const ana = { ...named(1, 'Ana', 'García López'), passengerInfo: { type: 'ADT' } };
  let cart = updatePassengers({ body: { passengers: [ana] }, oldData });
  // Each call patches the cart that the one before left, so the order of the calls matters.
  const take = (seatCode: string, currentSegmentCode: string) => {
    const body = { seatOperations: [{ passengerIndex: 1, seatCode }] };
    cart = updateSeats({
      body: { body, currentSegmentCode, seat: { currency: { total: 100 } } },
      oldData: cart,
    });
    return new Products(cart).getMainPax().seat.map(({ seatLabel }) => seatLabel);
  };
  // On "out", 6A replaces 5A; 7A on "back" is added beside it; the empty code then removes the
  // seat on "out" and leaves 7A.
  expect([take('5A', 'out'), take('6A', 'out'), take('7A', 'back'), take('', 'out')]).toEqual([
    ['5A'],
    ['6A'],
    ['6A', '7A'],
    ['7A'],
  ]);
  expect(new Products(cart).getDisplayNameInitialsWithOutInfant('01.01')).toBe('AG');
  expect(JSON.stringify(oldData)).toBe(before);
  // Without a cached cart there is nothing to patch, and the result is an empty object.
  expect(updatePassengers({ body: { passengers: [ana] }, oldData: undefined })).toEqual({});
});
