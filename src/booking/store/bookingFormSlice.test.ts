/*
 * Runs lists of actions through the booking form's reducer without a store and checks the state
 * that comes out at the end. The steps are folded from left to right, so a later one works on what
 * the earlier ones left. Steps for members and for guests change the same party,
 * passengersWithProfile; the guest cases read its copy without ids, which is rewritten after each
 * change of the party. The other tests cover missing age lists, the counting of views and what a
 * new search keeps.
 */
import { BookingTripType } from '@/core/reservation/bookingTripType';
import type { BookingFormState } from './bookingFormSlice';
import {
  addPassengerWithoutProfile,
  addProfileTraveler,
  bookingForm,
  removePassengerWithoutProfile,
  removeProfileTravelerByFirstAndLastName,
  replacePassengerWithoutProfile,
  replacePassengerWithProfile,
  resetToInitialState,
  setDatesFirstItinerary,
  setItinerary,
  setPromoCode,
  setTransactionId,
  setTripType,
  setViewItemList,
} from './bookingFormSlice';

/**
 * Taken from the reducer's second parameter, so that results of different action creators fit into
 * one list of steps.
 */
type Step = Parameters<typeof bookingForm>[1];

/**
 * An undefined state makes the reducer answer with its initial one: a round trip, one adult and an
 * empty list for each age.
 */
const initial = bookingForm(undefined, { type: 'start' });
const after = (steps: Step[], from: BookingFormState = initial): BookingFormState =>
  steps.reduce(bookingForm, from);

const type = 'adults';
/**
 * The info is pushed into the party as it is, without a place in the booking, so a later
 * replacement has to go by the names.
 */
const guest = (firstName: string, lastName = '') =>
  addPassengerWithoutProfile({ info: { firstName, lastName }, type });
/**
 * Without a passengerIndex the traveller has no place, and isAt falls back to the previous names
 * even if the newcomer has one.
 */
const member = (firstName: string, lastName?: string | null, passengerIndex?: number) =>
  addProfileTraveler({ firstName, lastName, passengerIndex, type });

/**
 * A last name that is null, undefined or empty is dropped before joining, so Eva without one reads
 * 'Eva' and has no trailing space.
 */
const names = (travelers: { firstName: string; lastName?: string | null }[] = []) =>
  travelers.map(({ firstName, lastName }) => [firstName, lastName].filter(Boolean).join(' '));

/**
 * An empty previous last name fits any last name, while an empty previous first name fits just a
 * traveller whose own is empty. Cases spread this first and then set what they need.
 */
const previous = { prevFirstName: '', prevLastName: '' };

// In the first case Eva brings place 2 and the name Ana: Luis holds place 2, so he goes and Ana
// stays. In the second the listed travellers have no place, so names decide: ' ANA' and 'ruiz '
// are trimmed and lowercased and hit Ana Ruiz, whereas Juan fits nobody and Luis is appended.
// Removal in the last case is stricter: it compares the names as they are, with a missing last
// name read as ''.
test.each<[string, Step[], string[]]>([
  [
    'a picked traveller is found by position, whatever the names say',
    [
      member('Ana', 'Perez', 1),
      member('Luis', 'Perez', 2),
      replacePassengerWithProfile({
        ...previous,
        firstName: 'Eva',
        prevFirstName: 'Ana',
        passengerIndex: 2,
        type,
      }),
    ],
    ['Ana Perez', 'Eva'],
  ],
  [
    'without a position the previous names decide, and nobody found means one more',
    [
      member('Ana', 'Perez'),
      member('Ana', 'Ruiz'),
      replacePassengerWithProfile({
        firstName: 'Eva',
        prevFirstName: ' ANA',
        prevLastName: 'ruiz ',
        passengerIndex: 1,
        type,
      }),
      replacePassengerWithProfile({ ...previous, firstName: 'Luis', prevFirstName: 'Juan', type }),
    ],
    ['Ana Perez', 'Eva', 'Luis'],
  ],
  [
    'a traveller whose last name is null is found by the first name',
    [
      member('Ana', null),
      replacePassengerWithProfile({ firstName: 'Eva', prevFirstName: 'Ana', prevLastName: 'Ruiz', type }),
    ],
    ['Eva'],
  ],
  [
    'a missing last name counts as an empty one when a traveller is removed',
    [
      member('Ana'),
      member('Ana', 'Ruiz'),
      removeProfileTravelerByFirstAndLastName({ firstName: 'Ana', lastName: '', type }),
    ],
    ['Ana Ruiz'],
  ],
])('member: %s', (_rule, steps, expected) => {
  expect(names(after(steps).passengersWithProfile.adults)).toEqual(expected);
});

// In the first case both Anas fit the previous name, and findIndex takes the earlier one, Ana
// Perez. In the last case the empty last name lets both Anas go, and the second removal returns at
// once because its first name is empty.
test.each<[string, Step[], string[]]>([
  [
    'an empty previous last name replaces the first one of that first name',
    [
      guest('Ana', 'Perez'),
      guest('Ana', 'Ruiz'),
      replacePassengerWithoutProfile({ ...previous, firstName: 'Eva', prevFirstName: ' ana ', type }),
    ],
    ['Eva', 'Ana Ruiz'],
  ],
  [
    'both names given remove only who has both',
    [
      guest('Ana', 'Perez'),
      guest('Ana', 'Ruiz'),
      guest('Luis', 'Perez'),
      removePassengerWithoutProfile({ firstName: 'Ana', lastName: 'Perez', type }),
    ],
    ['Ana Ruiz', 'Luis Perez'],
  ],
  [
    'the first name alone removes everyone who has it; no name removes nobody',
    [
      guest('Ana', 'Perez'),
      guest('Ana', 'Ruiz'),
      guest('Luis'),
      removePassengerWithoutProfile({ firstName: 'Ana', lastName: '', type }),
      removePassengerWithoutProfile({ firstName: '', lastName: '', type }),
    ],
    ['Luis'],
  ],
])('guest: %s', (_rule, steps, expected) => {
  // This list is derived from the party by showParty, so the check also fails if a change forgets
  // to renew the copy.
  expect(names(after(steps).passengersWithoutProfile.adults)).toEqual(expected);
});

test('an age without a list stays without one', () => {
  // Both groups have to be empty: the first step rewrites the copy from the party, and lists left
  // in the copy alone would vanish and spoil the comparison.
  const withoutLists = { ...initial, passengersWithProfile: {}, passengersWithoutProfile: {} };
  const steps = [
    member('Ana'),
    guest('Ana'),
    replacePassengerWithProfile({ ...previous, firstName: 'Ana', type }),
    removePassengerWithoutProfile({ firstName: 'Ana', lastName: '', type }),
  ];
  expect(after(steps, withoutLists)).toEqual(withoutLists);
});

test('a round trip counts the views of its directions apart, another trip has only one list', () => {
  const view = { cabin: 'MAIN', view: 'list' };
  // One of the three views counts. The first names no direction, which a round trip needs to find
  // its cabins, and the last names a cabin that the list does not have.
  const roundTrip = after([
    setTripType(BookingTripType.RT),
    setViewItemList(view),
    setViewItemList({ ...view, direction: 'INBOUND' }),
    setViewItemList({ ...view, direction: 'INBOUND', cabin: 'ROOF' }),
  ]);
  // The cabins repeat those of the slice, and toEqual compares them all, so a cabin added there
  // has to be added here too.
  const nothingSeen = { MAIN: {}, ECONOMY: {}, ZQ_PLUS: {}, BUSINESS: {} };
  const listSeen = { ...nothingSeen, MAIN: { list: true } };
  expect(roundTrip.viewItemList).toEqual({ INBOUND: listSeen, OUTBOUND: nothingSeen });

  // Goes on from the round trip, to show that setting the trip type drops the views seen so far.
  // The direction is then ignored, as the cabins lie directly in the list.
  const oneWay = after(
    [setTripType(BookingTripType.OW), setViewItemList({ ...view, direction: 'INBOUND' })],
    roundTrip,
  );
  expect(oneWay.viewItemList).toEqual(listSeen);
});

test('a new search forgets the route and the travellers, and keeps promo code and transaction id', () => {
  // The edited form carries the initial, empty transaction id, yet 'id-1' survives, because
  // setItinerary copies just five fields. Its promo code is among them and replaces SUMMER. The
  // new departure comes without a return day, so 2027-03-09 is emptied.
  const searched = after([
    setPromoCode('SUMMER'),
    setTransactionId('id-1'),
    member('Ana'),
    setItinerary({
      ...initial,
      promoCode: 'AUTUMN',
      tripType: BookingTripType.OW,
      itineraryList: [
        { departure: 'MEX', arrival: 'CUN', departureDate: '2027-03-04', returnDate: '2027-03-09' },
      ],
    }),
    setDatesFirstItinerary({ departureDate: '2027-03-12' }),
  ]);
  expect(searched).toMatchObject({ promoCode: 'AUTUMN', tripType: 'OW' });
  expect(searched.itineraryList).toEqual([
    { departure: 'MEX', arrival: 'CUN', departureDate: '2027-03-12', returnDate: '' },
  ]);
  // The reset lays newSearch over the state. Promo code and transaction id are not part of it and
  // stay, while its empty lists take Ana out.
  expect(after([resetToInitialState()], searched)).toEqual({
    ...initial,
    promoCode: 'AUTUMN',
    transactionId: 'id-1',
    viewItemList: searched.viewItemList,
  });
});
