/*
 * Checks the profile models by building them from plain records and asking one question at a time:
 * how long a document is valid, who a passenger is, which age type a birth date gives. The
 * `family` record serves the tests about companions, bookings and name matching, while the others
 * carry their own small records. Days that decide validity or age are passed in, so those results
 * do not depend on when the tests run. Several tables sit right on a boundary, with one row on
 * each side of it.
 */
import { verifyWithLuhnAlgorithm } from '@/core/validation/luhn';
import { isMatchingPax } from '../isMatchingPax';
import { Passport, Residence } from './documents';
import { isValidPassengerToFFN } from './names';
import { ProfileData } from './ProfileData';
import { ProfileDataDocuments } from './ProfileDataDocuments';
import { ProfileDataTravelers } from './ProfileDataTravelers';
import { ProfileDataMember, TravelDetails } from './parts';
import type { ProfileRecord } from './records';
import { Travelers } from './Travelers';
import { getTravelerType } from './travelerType';

/**
 * No zone is given, so this is half past eleven at night in local time. So late an hour shows that
 * days are compared and not hours: on 2025-03-10 a passport of 2025-03-11 has half an hour left
 * before its day begins, and still is not expired.
 */
const on = (day: string): number => new Date(`${day}T23:30:00`).getTime();

/**
 * One member with three companions: a child, a baby, and one with an empty birth date and no last
 * name. `ktn` and `ctn` are the flat names under which a companion holds the secure-flight
 * numbers.
 */
const family: ProfileRecord = {
  accountNumber: '00123456782',
  member: { name: 'Ana Sofia', lastName: 'Garcia', birthdate: '1990-05-14', email: 'ana@example.com' },
  contact: { phoneNumber: '+52 (55) 501-00' },
  visa: [{ _meta: { id: 'v1' }, visaNumber: 'U1' }],
  travelers: [
    {
      _meta: { id: 'child' },
      firstName: 'Luis',
      lastName: 'Perez',
      dateOfBirth: '2015-03-01',
      ktn: '1',
      ctn: '2',
    },
    { _meta: { id: 'baby' }, firstName: 'Eva', lastName: 'Perez', dateOfBirth: '2023-05-10' },
    { _meta: { id: 'undated' }, firstName: 'Sol', dateOfBirth: '' },
  ],
};

// The day of expiry already counts as expired, and exactly six months ahead is still soon: from
// 2025-03-10 that takes in 2025-09-10 but not 2025-09-11. The scan matters only beyond that span.
// The February rows fit six months counted back from the expiry: 2025-08-31 leads to 2025-02-28,
// the last day of a shorter month. An empty date and an absent one differ, as the last two rows
// show.
test.each([
  ['2025-03-10', { expirationDate: '2025-03-10', scannedPassport: true }, 'EXPIRED'],
  ['2025-03-10', { expirationDate: '2025-03-11' }, 'EXPIRING_SOON'],
  ['2025-03-10', { expirationDate: '2025-09-10', scannedPassport: true }, 'EXPIRING_SOON'],
  ['2025-03-10', { expirationDate: '2025-09-11', scannedPassport: true }, 'VERIFIED'],
  ['2025-03-10', { expirationDate: '2025-09-11' }, 'UNVERIFIED'],
  ['2025-02-28', { expirationDate: '2025-08-31' }, 'EXPIRING_SOON'],
  ['2025-02-27', { expirationDate: '2025-08-31' }, 'UNVERIFIED'],
  ['2025-03-10', { expirationDate: '' }, 'UNVERIFIED'],
  ['2025-03-10', {}, 'EXPIRED'],
])('on %s the passport %j is %s', (today, passport, status) => {
  expect(new Passport(passport).getValidityStatus(on(today))).toBe(status);
});

// A residence card without fields gives `UNVERIFIED`, where a passport without fields gives
// `EXPIRED`, so the two kinds must not share one default date.
test('a permanent residence card, and one without fields, never expire', () => {
  for (const card of [{ expirationDate: '9999-01-01' }, undefined])
    expect(new Residence(card).getValidityStatus(on('2025-03-10'))).toBe('UNVERIFIED');
});

test('documents are sorted, judged together and recognised again', () => {
  const passport = (id: string, expirationDate: string, primary = false) => ({
    _meta: { id },
    expirationDate,
    primary,
  });
  // The passports stand in neither the order of their dates nor the expected one, so an unsorted
  // answer cannot pass.
  const user = new ProfileDataDocuments({
    passport: [
      passport('undated', ''),
      passport('late', '2031-01-01'),
      passport('old', '2020-01-01'),
      passport('first', '2035-01-01', true),
    ],
    visa: [{ _meta: { id: 'v1' }, visaNumber: 'U 123', emisionCountry: 'MX' }],
  });
  // The primary passport leads although it expires last; the others follow by date, the nearest
  // first, and one without a date comes at the end.
  expect(user.sortPassports().map(({ id }) => id)).toEqual(['first', 'old', 'late', 'undated']);
  // The single passport of 2020 makes the whole set `EXPIRED`, though the others are still valid.
  // With no residence card there is nothing to judge and the answer is null, whatever the day.
  expect([user.passportValidityStatus(on('2025-03-10')), user.residenceValidityStatus(0)]).toEqual([
    'EXPIRED',
    null,
  ]);

  // Blanks and case do not count in the number, so "U 123" equals "u123", and the two-letter and
  // three-letter codes of a country are the same country.
  const again = { visaNumber: 'u123', emisionCountry: 'MEX' };
  expect(user.visaExists(again)).toBe(true);
  // Leaving out the id of the visa itself lets a form that edits it save the same number without
  // meeting its own entry as a duplicate.
  expect(user.visaExists(again, 'v1')).toBe(false);
  expect(user.visaExists({ ...again, emisionCountry: 'USA' })).toBe(false);
});

// The rows go from absent fields to null ones and then to values of the wrong type, which the
// record types forbid but an answer from outside could hold.
test.each([
  [{}],
  [{ member: null, contact: null, travelers: null, passport: null, visa: null }],
  [
    {
      member: 'x',
      contact: [],
      travelers: [null, 7, { passports: {}, firstName: {} }],
      passport: [null, { number: {} }],
      visa: {},
      residenceDocumentDetails: {},
    },
  ],
])('the frozen profile %j still gives a member', (data) => {
  // Writing to a frozen object throws in a module, so a model that changed the top level of its
  // record would fail here. The freeze does not reach nested objects.
  const record = Object.freeze(data) as ProfileRecord;
  const profile = new ProfileData(record);
  // With no usable member in the record, the email counts as verified by default.
  expect(profile.getAllUsers()[0]).toMatchObject({ id: '0', isMember: true, name: '', emailVerify: true });
  expect([profile.getAllPax(), profile.getVisaInfo('')]).toEqual([[], {}]);
  expect(profile.getPassengerDocsByReservation('Ana', 'Garcia', '1990-05-14').visa).toBeNull();
  expect(new ProfileDataTravelers({ data: record }).member?.sortResidences()).toEqual([]);
});

test('a companion reads like the member', () => {
  const everybody = new ProfileDataTravelers({ data: family });
  // Two numbers are given here, so only their names are shown; with one, as in the next line, the
  // value is shown too.
  expect(everybody.travelerById('child')?.travelDetails.getOptionalNumbers()).toBe('KTN, CTN');
  expect(new TravelDetails({ redressNumber: '7' }).getOptionalNumbers()).toBe('Redress | 7');
  // The plus sign, brackets, blanks and dash are dropped: "+52 (55) 501-00" leaves 525550100.
  expect(everybody.member?.contact.phoneNumber).toBe('525550100');
  // An unknown id answers false just as a companion without contact data does.
  expect(['0', 'child', 'nobody'].map((id) => everybody.hasContactInfo(id))).toEqual([true, false, false]);
  const withTwoSurnames = { name: 'LUIS', lastName: 'PEREZ', middleName: 'RUIZ' };
  expect(new ProfileDataMember(withTwoSurnames).fullName).toBe('LUIS PEREZ RUIZ');
});

// The frequent flyer number goes before the account number. The text "null", in either case,
// counts as no number, so the last row falls back to 123 and the third has nothing left.
test.each([
  [{ accountNumber: '123' }, '123'],
  [{ accountNumber: '123', frequentFlyerNumber: '456' }, '456'],
  [{ accountNumber: 'null' }, ''],
  [{ accountNumber: '123', frequentFlyerNumber: 'NULL' }, '123'],
])('the companion %j flies under the number "%s"', (record, number) => {
  expect(new Travelers(record).frequentFlyerNumber).toBe(number);
});

// Birthdays are the boundary: whoever is born on 2023-05-10 is still one on 2025-05-09, but turns
// two before a return on 2025-05-12 and so needs a child's seat. Twelve years make an adult from
// the birthday itself. Without a birth date the traveller counts as an adult.
test.each([
  ['2023-05-10', '2025-05-09', undefined, 'infants'],
  ['2023-05-10', '2025-05-09', '2025-05-12', 'childs'],
  ['2013-05-10', '2025-05-09', undefined, 'childs'],
  ['2013-05-10', '2025-05-10', undefined, 'adults'],
  ['', '2025-05-10', undefined, 'adults'],
])('born %s, leaving %s and back %s counts among the %s', (born, departure, back, type) => {
  expect(getTravelerType(born, departure, back)).toBe(type);
});

test('a booking is offered those who are born by then', () => {
  // Today is fixed before the baby's birth, so it is the departure that decides: the baby is
  // offered for 2024-01-01, but not for a departure on the day of birth. The companion with no
  // birth date is in none of the lists.
  const ids = (departure: string) =>
    (['adults', 'childs', 'infants'] as const).map((type) =>
      new ProfileData(family).getTravelersIdsByType(on('2023-01-01'), type, departure, ''),
    );
  expect(ids('2024-01-01')).toEqual([['0'], ['child'], ['baby']]);
  expect(ids('2023-05-10')).toEqual([['0'], ['child'], []]);
});

test('a passenger is found by names and day of birth', () => {
  const profile = new ProfileData(family);
  // The booking has fewer first names and more surnames than the profile, and still matches. The
  // day of birth must agree exactly.
  const matching = (travelerBirthDate: string) =>
    isMatchingPax({
      profileDataUiModel: profile,
      travelerFirstName: 'ANA',
      travelerLastName: 'GARCIA LOPEZ',
      travelerBirthDate,
    })?.id;
  expect([matching('1990-05-14'), matching('1990-05-15')]).toEqual(['0', undefined]);
  expect(profile.getPassengerDocsByReservation('ANA SOFIA', 'GARCIA', '1990-05-14').visa?.visaNumber).toBe(
    'U1',
  );
  // Documents ask for more than `isMatchingPax` does: "ANA" alone finds the member above but gets
  // no visa here, while "ANA SOFIA" does.
  expect(profile.getPassengerDocsByReservation('ANA', 'GARCIA', '1990-05-14').visa).toBeNull();
  expect(
    profile.getPaxByBasicData({ firstName: 'LUIS MIGUEL', lastName: 'PEREZ', birthdate: '2015-03-01' })?.id,
  ).toBe('child');

  const short = { firstName: 'Ana', lastName: 'Garcia', dateOfBirth: '1990-05-14' };
  const long = { ...short, firstName: 'ANA SOFIA', lastName: 'GARCIA LOPEZ' };
  // The order of the arguments matters. "ANASOFIA" starts with "ANA", so a ticket with more names
  // passes, and the reverse does not.
  expect([isValidPassengerToFFN(long, short), isValidPassengerToFFN(short, long)]).toEqual([true, false]);
});

test('a member number ends in its check digit', () => {
  // The digits of 00123456782, with each second one from the right doubled and its digits added,
  // sum to 40, a multiple of ten; ending in 3 they sum to 41. An empty text would sum to zero,
  // also a multiple of ten, and must be refused all the same.
  expect(['00123456782', '00123456783', '', '12a'].map(verifyWithLuhnAlgorithm)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});
