/*
 * Checks the passenger rules from end to end: type by age, completeness, the body of the save, the
 * form, the picker's entries and the places in the cart. Nearly all cases start from one complete
 * adult made by `passenger`, and change just the field under test, so a failing row points at its
 * rule. Dates are set a day to either side of one fixed departure, where the rules turn. Expected
 * placeholders mostly come from `defaultPaxData`, so they follow a change of the defaults.
 */
import { ProfileData } from '@/member/profile/model/ProfileData';
import { Products } from '../cart/Products';
import type { CartPassengerInfo } from '../model/cartAnswer';
import { getNewBCPassenger } from './buildPassenger';
import { firstIncompletePassenger, getIncompleteProfilePaxData, isSameInfoProducts } from './completeness';
import { defaultPaxData, hasDefaultPaxData } from './defaultPassenger';
import { formValuesOf, isValidPassengerForm, updateNewPassenger } from './form/passengerForm';
import { entriesInOwnPlaces } from './ownPlaces';
import { createTravelerPassportForm, toPassengersBody } from './passengerBodies';
import type { PassengerDraft } from './passengerDraft';
import { getPassportObject, getPaxType, passengerTypeDOB, toPhone } from './passengerDraft';
import { getPassengersInfoModal, isSamePassengersInfo } from './passengerEntries';

/**
 * The birth and expiry dates below are chosen around this day; moving it means working out the
 * tables again.
 */
const departureDate = '2027-05-10';
const trip = { departureDate, language: 'en' };

/**
 * A complete adult. Place 1 alone gets an e-mail and a phone, as the contact. `info` is spread
 * last, so a case can also take these away, as with an empty `emails`.
 */
const passenger = (
  passengerIndex: number,
  info: Partial<CartPassengerInfo> = {},
  details = {},
): PassengerDraft => ({
  passengerIndex,
  passengerDetails: { firstName: 'Ana', lastName: 'Garcia', middleName: 'Ruiz', ...details },
  passengerInfo: {
    type: 'ADT',
    countryResidence: 'MX',
    dateOfBirth: '1990-05-14',
    gender: 'FEMALE',
    ...(passengerIndex === 1 && { emails: ['ana@example.com'], phones: [toPhone('52', '5512345678')] }),
    ...info,
  },
});

/**
 * Whole but for the expiry that a case chooses, so that this date alone decides whether the
 * passport is kept.
 */
const passport = (expirationDate: string) =>
  getPassportObject({
    dateOfBirth: '1990-05-14',
    expirationDate,
    issuingCountry: 'MEX',
    nationality: 'MEX',
    number: 'G123',
  });

// Born on 2025-05-11, a passenger is one day short of two at the departure, and two by the return
// on 2027-05-13, hence INF and then CHD. Turning twelve during the trip changes nothing: born on
// 2015-05-11 stays CHD, while 2015-05-10 is twelve on the day and ADT. A day that does not exist
// counts as no birth date, so ADT. The last two rows show that the placeholder dates keep their
// type through a long trip.
test.each([
  ['2025-05-11', undefined, 'INF'],
  ['2025-05-11', '2027-05-13', 'CHD'],
  ['2015-05-11', '2027-05-13', 'CHD'],
  ['2015-05-10', undefined, 'ADT'],
  ['2025-02-31', undefined, 'ADT'],
  [passengerTypeDOB('INF', departureDate), '2028-04-01', 'INF'],
  [passengerTypeDOB('CHD', departureDate), '2028-04-01', 'CHD'],
])('born %s, back on %s: %s', (birthdate, returnDate, type) => {
  expect(getPaxType({ birthdate, baseDate: departureDate, returnDate })).toBe(type);
});

/**
 * Born 2026-05-10, which is also the date that stands in for an infant. The gender that
 * `passenger` adds is what marks it as entered.
 */
const infant = { type: 'INF', dateOfBirth: passengerTypeDOB('INF', departureDate) };

// The last value is the number, counted from 1, of the passenger to be completed, or undefined
// when the party may go on. A missing passenger gives the first empty place, 3, and one too many
// sends the traveller back to 1. The last row differs from the complete party just in the infant's
// gender, without which its birth date is taken for a placeholder.
test.each<[string, PassengerDraft[], number | undefined]>([
  [
    'all complete, the infant leaving on its birthday',
    [passenger(1), passenger(2), passenger(3, infant)],
    undefined,
  ],
  [
    'the oldest of them born on a first of January',
    [passenger(1, { dateOfBirth: '1933-01-01' }), passenger(2), passenger(3, infant)],
    undefined,
  ],
  ['one is missing', [passenger(1), passenger(2)], 3],
  ['one too many', [passenger(1), passenger(2), passenger(3, infant), passenger(4)], 1],
  ['another type', [passenger(1), passenger(2), passenger(3)], 3],
  ['no contact', [passenger(1, { emails: [] }), passenger(2), passenger(3, infant)], 1],
  ['the dummy phone', [passenger(1), passenger(2, { phones: [toPhone('52', defaultPaxData.number)] })], 2],
  ['the dummy birth date', [passenger(1), passenger(2, { dateOfBirth: defaultPaxData.dateOfBirth })], 2],
  ['a placeholder name', [passenger(1), passenger(2, {}, { lastName: 'ZQ Default B' })], 2],
  ['a label as a name', [passenger(1), passenger(2, {}, { firstName: 'Pasajero 2' })], 2],
  [
    'an infant as the review saves it',
    [passenger(1), passenger(2), passenger(3, { ...infant, gender: 'UNKNOWN' })],
    3,
  ],
])('the gate for two adults and an infant: %s', (_case, passengers, index) => {
  expect(firstIncompletePassenger(passengers, { adults: 2, childs: 0, infants: 1 })).toBe(index);
});

test('the body fills in what is missing, and leaves out a passport that expires on the day', () => {
  // What a form leaves when nobody typed anything: the phone still has its calling code, but no
  // number.
  const blank = {
    emails: [],
    phones: [toPhone('52', '')],
    dateOfBirth: '',
    gender: '',
    countryResidence: 'USA',
  };
  // The first passport expires one day after the departure and is kept; the second expires on the
  // day itself and is dropped.
  const { passengers } = toPassengersBody(
    [
      { ...passenger(1, blank), documentInfo: passport('2027-05-11') },
      {
        ...passenger(2, blank, { firstName: 'Pasajero 2', lastName: '' }),
        documentInfo: passport(departureDate),
      },
    ],
    trip,
  );
  // Both records had the same gaps, but the contact gets a default e-mail and phone, while
  // passenger 2 gets empty lists.
  expect(passengers).toMatchObject([
    {
      documentInfo: { issueDate: '1990-05-14' },
      passengerInfo: {
        countryResidence: 'US',
        emails: [defaultPaxData.email],
        phones: [{ number: defaultPaxData.number }],
      },
    },
    {
      passengerDetails: { firstName: 'ZQ Default B', lastName: 'ZQ Default' },
      passengerInfo: { dateOfBirth: defaultPaxData.dateOfBirth, emails: [], gender: 'UNKNOWN', phones: [] },
    },
  ]);
  // Needs its own check, because toMatchObject ignores properties that it was not told of.
  expect(passengers[1]).not.toHaveProperty('documentInfo');
});

// The same name takes everything from the cart, the passport included. A new name in that place
// keeps the birth date, as for a corrected name, but not the passport. When the profile shows that
// the place was the member's own, nothing of the member may pass to the other person, so
// placeholders are expected.
test.each([
  ['the same traveller', 'Ana', undefined, { dateOfBirth: '1990-05-14', knownTravelerNumber: '77' }, true],
  ['another name', 'Eva', undefined, { dateOfBirth: '1990-05-14' }, false],
  [
    'a place that the member held',
    'Eva',
    new ProfileData({ member: { name: 'ANA', lastName: 'GARCIA', birthdate: '1990-05-14' } }),
    { dateOfBirth: defaultPaxData.dateOfBirth, emails: [defaultPaxData.email], gender: 'UNKNOWN' },
    false,
  ],
])(
  'what a typed traveller takes from the cart: %s',
  (_case, firstName, profileDataUiModel, info, hasPassport) => {
    const passengersProducts = [
      { ...passenger(1, { knownTravelerNumber: '77' }), documentInfo: passport('2030-01-01') },
    ];
    const record = getNewBCPassenger({
      departureDate,
      firstName,
      lastName: 'Garcia',
      passengerIndex: 1,
      passengersProducts,
      profileDataUiModel,
      type: 'adults',
    });
    expect(record.passengerInfo).toMatchObject(info);
    // Looks for the key itself, as a `documentInfo` that is present but undefined would count as
    // having one.
    expect('documentInfo' in record).toBe(hasPassport);
  },
);

// "GARCIA" differs from the stored "Garcia" just in case, so the second surname stays. "Soto" is
// another surname and drops "Ruiz"; "Garcia de Leon" may hold a second surname already, so none is
// added.
test.each([
  ['GARCIA', 'Ruiz', 'Ruiz'],
  ['Soto', '', ''],
  ['Garcia de Leon', '', ''],
])('edited to the last name %s, the second surname is "%s"', (lastName, onTicket, inProfile) => {
  const currentPax = passenger(2, { countryResidence: 'MEX' });
  const passengerData = updateNewPassenger({
    currentPax,
    departureDate,
    values: { ...formValuesOf(currentPax), lastName },
  });
  expect(passengerData.passengerDetails.middleName).toBe(onTicket);
  expect(createTravelerPassportForm({ ...trip, passengerData })).toMatchObject({
    dateOfBirth: '14/05/1990',
    middleName: inProfile,
  });
});

/**
 * Has no expiry on purpose: the cases that use it add their own.
 */
const typedPassport = { passportNumber: 'G123', countryOfIssue: 'MEX', nationality: 'MEX' };

// Contact data may be missing for passenger 2 but not for passenger 1. A passport is all or
// nothing, and must outlast the departure day. The same frequent flyer number passes for DL and
// fails for ZQ, even with a space before the code.
test.each<[number, object, boolean]>([
  [2, {}, true],
  [1, {}, false],
  [2, { passportNumber: 'G123' }, false],
  [2, { ffProgram: ' ZQ', ffNumber: 'AB12345' }, false],
  [2, { ffProgram: 'DL', ffNumber: 'AB12345' }, true],
  [2, { name: 'José ' }, true],
  [2, { ...typedPassport, passportExpiration: departureDate }, false],
  [2, { ...typedPassport, passportExpiration: '2990-01-01' }, true],
])('the form of passenger %s without contact data, with %j: valid %s', (index, changes, isValid) => {
  const values = formValuesOf(passenger(2, { countryResidence: 'MEX' }));
  expect(isValidPassengerForm({ ...values, ...changes }, index, departureDate)).toBe(isValid);
});

// The last argument is what the form opened with. The curly apostrophe and the traveller number
// pass because they are unchanged, even though the gender was edited; one character less in that
// number makes it typed, and it is refused.
test('what the profile has of a passenger is good as it is, and what is typed has its rules', () => {
  const stored = formValuesOf({
    ...passenger(2, { countryResidence: 'MEX', knownTravelerNumber: 'TT12345' }, { lastName: 'O’Brien' }),
  });
  expect(isValidPassengerForm({ ...stored, gender: 'MALE' }, 2, departureDate, stored)).toBe(true);
  expect(isValidPassengerForm({ ...stored, ktn: 'TT1234' }, 2, departureDate, stored)).toBe(false);
  expect(isValidPassengerForm({ ...stored, dateOfBirth: '01/01/1900' }, 2, departureDate, stored)).toBe(
    false,
  );
});

test('entries show no placeholder, keep a typed passport, and know when they differ', () => {
  const passengers = [
    { ...passenger(1), documentInfo: passport('2030-01-01') },
    passenger(2, { ...infant, countryResidence: 'US', gender: 'UNKNOWN' }),
  ];
  // Without a profile each entry opens on the new tab, so `new` holds the passenger's record.
  // `String` stands in for the translation and returns the copy's key.
  const entriesOf = (list: PassengerDraft[]) =>
    getPassengersInfoModal({ departureDate, passengers: list, t: String });
  // Passenger 2 has no valid gender, so the infant's birth date is taken for a placeholder and
  // shown empty, and so is the country of an incomplete passenger. The calling code is the one
  // default that stays visible.
  expect(entriesOf(passengers).map((entry) => formValuesOf(entry.new))).toMatchObject([
    { countryResidence: 'MEX', passportNumber: 'G123' },
    { countryResidence: '', dateOfBirth: '', gender: '', phoneCode: '52' },
  ]);
  // The two lists are built separately, so this holds by content and not by identity.
  expect(isSamePassengersInfo(entriesOf(passengers), entriesOf(passengers))).toBe(true);
  expect(
    isSamePassengersInfo(entriesOf([passenger(1)]), entriesOf([passenger(1, { isWheelChair: true })])),
  ).toBe(false);
});

test('comparing with the cart changes nothing in it, and monitoring hears only of what is missing', () => {
  const cart = [passenger(1)];
  expect(isSameInfoProducts([passenger(1)], cart)).toBe(true);
  // Compared with a newly made passenger, since a changed cart would still equal itself.
  expect(cart).toEqual([passenger(1)]);
  // Position 0 is reported as passenger "1", and the fields that are filled in properly stay out
  // of the report.
  expect(getIncompleteProfilePaxData(passenger(1, { gender: 'UNKNOWN' }), 0)).toEqual({
    gender: 'UNKNOWN',
    passengerIndex: '1',
  });
});

// Each placeholder row has one telling field, so each must be enough by itself. The address is
// recognised in capitals too, and the name with a digit after it instead of a letter.
test.each([
  ['a name', { passengerDetails: { firstName: 'ZQ Default 2', lastName: 'GARCIA' } }, true],
  ['a birth date', { passengerInfo: { dateOfBirth: defaultPaxData.dateOfBirth } }, true],
  ['an address', { passengerInfo: { emails: [defaultPaxData.email.toUpperCase()] } }, true],
  ['a number', { passengerInfo: { phones: [{ number: defaultPaxData.number }] } }, true],
  [
    'data of their own',
    {
      passengerDetails: { firstName: 'ANA', lastName: 'GARCIA' },
      passengerInfo: {
        dateOfBirth: '1990-01-01',
        emails: ['ana@example.com'],
        phones: [{ number: '5512345678' }],
      },
    },
    false,
  ],
])('a passenger with %s from the placeholder is told apart', (_what, passenger, isDefault) => {
  expect(hasDefaultPaxData(passenger)).toBe(isDefault);
});

// The cart has Ana in place 1 and Mia in place 2. With Leo and Ana given, Ana goes back to place
// 1, and Leo, whom the cart does not know, gets place 2, where Mia was. Without seats there is
// nothing to keep in place, so the given order stands.
test.each([
  ['a seat in the cart holds its owner’s place', ['Mia', 'Ana'], true, ['Ana', 'Mia']],
  ['a newcomer takes the place that is left', ['Leo', 'Ana'], true, ['Ana', 'Leo']],
  ['without extras the order is the traveller’s', ['Mia', 'Ana'], false, ['Mia', 'Ana']],
])('%s, and the first place the contact', (_rule, names, hasSeat, sent) => {
  const entries = getPassengersInfoModal({
    departureDate,
    passengers: names.map((firstName, at) => passenger(at + 1, {}, { firstName })),
    t: String,
  });
  const seat = hasSeat ? [{ seatLabel: '10A' }] : [];
  const cart = new Products({
    passengers: ['Ana', 'Mia'].map((firstName, at) => ({ ...passenger(at + 1, {}, { firstName }), seat })),
  });
  const placed = entriesInOwnPlaces(entries, cart.passengers).map((entry) => entry.new);
  expect(placed.map(({ passengerDetails }) => passengerDetails.firstName)).toEqual(sent);
  expect(placed.map(({ passengerIndex }) => passengerIndex)).toEqual([1, 2]);
  // The contact data belong to the place: where Ana moves up from place 2 she had no e-mail, and
  // must take over the one entered for the first place.
  expect(placed[0]?.passengerInfo.emails).toEqual(['ana@example.com']);
});
