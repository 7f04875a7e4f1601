/*
 * Checks the document rules from the outside: what an update sends, which form values are refused,
 * how an update changes the reservation held, and which profile user a passenger is taken for.
 * Most cases are rows of a table with a description, an input and the expected outcome. Cases that
 * depend on today's date run under a fixed clock, and the cases about people use one reservation
 * fixture with names and dates laid over it where needed.
 */
import { buildReservation } from '@backend/fixtures/trips';
import type { Resolver } from 'react-hook-form';
import { ProfileData } from '@/member/profile/model/ProfileData';
import type { TravelerRecord } from '@/member/profile/model/records';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { validateRequestUpdateDocs } from './contracts';
import type { DocumentDraft } from './draft';
import { dirtyValuesByForm } from './draft';
import { getPassengerDocsByReservation } from './profileMatch';
import { documentsValidationSchema, residentCardValidationSchema, visaValidation } from './schemas';
import { updatePassengerOptimistc } from './updatePassenger';

/**
 * A draft as the form holds it. The expiry is written day first, so 01/05/2035 is the first of May
 * and has to come out as 2035-05-01 below; a swap of day and month would show.
 */
const passport = {
  birthDatePassport: '1990-05-14',
  countryResidence: 'MEX',
  expirationDate: '01/05/2035',
  genderPassport: 'Unspecified',
  issueCountry: 'MEX',
  nationality: 'MEX',
  passportNumber: 'G123',
};
/**
 * The same passport as the request carries it: "Unspecified" has become X, and the scan flag is
 * false because the draft has none.
 */
const sentPassport = {
  birthDate: '1990-05-14',
  expirationDate: '2035-05-01',
  gender: 'X',
  issueCountry: 'MEX',
  nationality: 'MEX',
  number: 'G123',
  passportScanned: false,
};
/**
 * Its expiry differs from that of the passport, so a mix-up of the two expiry fields of a draft
 * would fail the first case.
 */
const visa = { countryDestination: 'USA', visaExpirationDate: '02/03/2030', visaNumber: 'V123456' };
const address = { city: 'DALLAS', state: 'TX' };

// The columns are the description, the draft, the kind of leg and the expected body. An undefined
// body means that the passenger is absent from the request, not present with an empty object.
test.each<[string, DocumentDraft, 'domestic' | 'own' | 'partner', object | undefined]>([
  [
    'a passport and a visa keep their own expiry',
    { ...passport, ...visa },
    'own',
    {
      passport: sentPassport,
      residenceAddress: { country: 'MEX' },
      visa: {
        applicableCountryCode: 'USA',
        birthPlace: 'MEX',
        expirationDate: '2030-03-02',
        number: 'V123456',
        visaScanned: false,
      },
    },
  ],
  [
    'a partner names the residence otherwise',
    passport,
    'partner',
    { passport: sentPassport, countryOfResidence: 'MEX' },
  ],
  ['half a passport is none', { ...passport, issueCountry: '' }, 'own', undefined],
  ['a domestic leg takes no documents', { ...passport, ...visa }, 'domestic', undefined],
  [
    'a domestic leg takes the details',
    { contactCountryCode: '+52', contactNumber: '55 1234-5678', nationality: 'MEX', birthDate: '14/05/1990' },
    'domestic',
    {
      phone: [{ countryCode: 52, number: '5512345678', type: 'mobile' }],
      birthDate: '1990-05-14',
      nationality: 'MEX',
    },
  ],
  [
    'a domestic leg tells where its passenger comes from, whatever passport waits for another leg',
    { ...passport, detailsNationality: 'CAN', detailsResidence: 'CAN' },
    'domestic',
    { nationality: 'CAN', residenceAddress: { country: 'CAN' } },
  ],
  [
    'our own number is padded',
    { ffNumber: '123', ffProgram: 'Zenqora' },
    'own',
    { ffNumber: '00000000123', ffProgram: 'ZQ' },
  ],
  [
    'a partner’s is not',
    { ffNumber: '123', ffProgram: 'Dunlin Air' },
    'own',
    { ffNumber: '123', ffProgram: 'DL' },
  ],
  ['an unknown programme is left out', { ffNumber: '123', ffProgram: 'ZQ' }, 'own', undefined],
  [
    'a transit needs only the city',
    { ...address, connectingFlight: true },
    'own',
    { destinationAddress: { ...address, country: 'USA', street: 'ITI', zipCode: '' } },
  ],
  [
    'a stay needs its postal code',
    { ...address, connectingFlight: false, country: 'USA', street: 'MAIN 1' },
    'own',
    undefined,
  ],
  [
    'a "no" is a declaration',
    { isUSPerson: false, taok: '' },
    'own',
    { taok: { isUSPerson: false, selectionOption: '' } },
  ],
])('in the update %s', (_case, draft, leg, body) => {
  // The drafts hold a list of scanned passports beside the passengers. It must not turn up in the
  // request as if it were a passenger.
  const drafts = { '01.01': draft, scannedPassportNR: [] };
  // The two flags come from the leg: "own" gives true and false, "partner" true and true,
  // "domestic" false and false.
  expect(validateRequestUpdateDocs(drafts, leg !== 'domestic', leg === 'partner')).toEqual(
    body ? { '01.01': body } : {},
  );
});

// The date in the title is the clock of these cases, and the expected limits are counted from it.
describe('on 4 March 2027, before a return flight on 20 April', () => {
  // Months count from zero in this constructor, so 2 is March. Noon leaves half a day on either
  // side, which the cases at the edge of a day rely on.
  beforeEach(() => void jest.spyOn(Date, 'now').mockReturnValue(new Date(2027, 2, 4, 12).getTime()));
  afterEach(() => jest.restoreAllMocks());

  // Holds just what the visa rules read. As the trip is a round trip, they take the departure from
  // getInfoArrival, 20 April at 18:00, and not the one of 5 March.
  const trip = {
    tripType: 'Round-Trip',
    getInfoDeparture: () => ({ departureDateTimePreview: '2027-03-05T10:00:00' }),
    getInfoArrival: () => ({ departureDateTimePreview: '2027-04-20T18:00:00' }),
  } as unknown as FlightDetail;
  // Functions, not finished schemas: the birth date rule reads the clock once, when it is built,
  // so building has to wait until the clock is mocked.
  const schemas: Record<string, () => Resolver<DocumentDraft>> = {
    first: () =>
      documentsValidationSchema({ missingCheckinRequiredFields: ['BIRTH_DATE'], isFirstPax: true }),
    second: () => documentsValidationSchema({ missingCheckinRequiredFields: ['BIRTH_DATE', 'EMAIL'] }),
    // With nothing missing, the birth date has no rule at all, which is why a person of 99 passes
    // here and not in "second".
    complete: () => documentsValidationSchema(),
    visa: () => visaValidation(trip, false),
    havana: () => visaValidation(trip, true),
    card: () => residentCardValidationSchema,
  };

  // Pairs of neighbouring days pin down each limit. Born on 25/02/2027 is 7 full days ago and
  // refused, 24/02/2027 is 8 and accepted. A visa issued on 20/01/2027 runs 90 days to 20 April,
  // whose end is after the flight at 18:00; one issued a day earlier ends on 19 April and is
  // refused. The "havana" form has no rule for expirationDate, so an expiry that "visa" refuses
  // gives no error there.
  test.each<[string, keyof DocumentDraft, string, string | undefined]>([
    ['first', 'birthDate', '04/03/2025', 'CKI_CHECK_ERROR_PAX_15_YEARS'],
    ['first', 'birthDate', '03/03/2025', undefined],
    ['second', 'birthDate', '25/02/2027', 'CKI_CHECK_ERROR_NEWBORNS_7_DAYS'],
    ['second', 'birthDate', '24/02/2027', undefined],
    ['second', 'birthDate', '04/03/1928', 'CKI_CHECK_ERROR_ADULT_99_YEARS'],
    ['second', 'email', '', 'CKI_CHECK_ERROR_PROVIDE_EMAIL'],
    ['complete', 'email', '', undefined],
    ['complete', 'birthDate', '04/03/1928', undefined],
    ['complete', 'ffNumber', 'AB1234', 'CKI_PASSENGERINFO_PROVIDE_VALID_NUM'],
    ['visa', 'expirationDate', '20/04/2027', undefined],
    ['visa', 'expirationDate', '19/04/2027', 'CKI_CHECK_ERROR_EXPIRATION_DATE'],
    ['havana', 'expirationDate', '19/04/2027', undefined],
    ['havana', 'emissionDate', '05/03/2027', 'CKI_CHECK_ERROR_VISA_HAV'],
    ['havana', 'emissionDate', '20/01/2027', undefined],
    ['havana', 'emissionDate', '19/01/2027', 'CKI_CHECK_ERROR_VISA_HAV_NOT_VALID'],
    ['card', 'residenceExpirationDate', '04/09/2027', 'CKI_RESIDENCE_ENTER_VALID_RESIDENCE'],
    ['card', 'residenceExpirationDate', '05/09/2027', undefined],
    ['card', 'residenceExpirationDate', '04/03/2037', undefined],
    ['card', 'residenceExpirationDate', '05/03/2037', 'CKI_RESIDENCE_ENTER_VALID_RESIDENCE'],
  ])('%s: %s "%s" gives %s', async (form, field, value, message) => {
    // The spaces around the programme are deliberate: the lookup has to trim the name before it
    // can find the programme.
    const values = { ffProgram: ' Zenqora ', [field]: value };
    const result = await schemas[form]?.()(values, undefined, {
      fields: {},
      shouldUseNativeValidation: false,
    });
    // Only the field under test is read, since other required fields are empty in these values and
    // have errors of their own.
    expect(result?.errors[field]?.message).toBe(message);
  });
});

test('a tick for the profile is no change of a form', () => {
  const values = { visaNumber: 'V1', saveVisaToProfile: true };
  expect(dirtyValuesByForm({ saveVisaToProfile: true, visaNumber: false }, values)).toBeUndefined();
  // toBe asks for the same object, so the values have to come back as they are and not as a copy.
  // The tick stays in them although it does not count as a change by itself.
  expect(dirtyValuesByForm({ visaNumber: true }, values)).toBe(values);
});

test('an update changes only what it names, of whom it names', () => {
  const record = buildReservation('INTL25');
  const phone = [{ countryCode: 1, number: '2125550100', type: 'mobile' }];
  const { passengers } = updatePassengerOptimistc(record, {
    '01.01': { ffNumber: '00123', gender: 'X', phone },
  });
  // The request and the reservation write things differently: leading zeros go, X becomes
  // "unspecified", and the numeric country code becomes text under "phones". The spread shows that
  // the other details stay.
  expect(passengers[0]?.passengerInfo).toEqual({
    ...record.passengers[0]?.passengerInfo,
    ffNumber: '123',
    gender: 'unspecified',
    phones: [{ countryCode: '1', number: '2125550100', type: 'mobile' }],
  });
  // The passenger not named in the update has to remain the very same object, not an equal copy.
  expect(passengers[1]).toBe(record.passengers[1]);
});

/**
 * The empty default stands for a profile that does not know the day of birth.
 */
const luis = (id: string, lastName: string, dateOfBirth = ''): TravelerRecord => ({
  _meta: { id },
  firstName: 'Luis',
  lastName,
  dateOfBirth,
});

// The last column is the id of the user to be found, or undefined for none. The son is ruled out
// by his day of birth, so beside him "Garcia Ruiz" is the one candidate left. Of the twins both
// are candidates, because "Luis Angel" begins with "Luis", and the whole first name decides. Two
// users without a day of birth leave no way to decide, so neither is taken.
test.each<[string, TravelerRecord[], string | undefined]>([
  ['a stranger of the same first name', [luis('a', 'Perez', '1987-11-02')], undefined],
  ['his son', [luis('a', 'Garcia', '2015-03-01')], undefined],
  ['his son and himself', [luis('a', 'Garcia', '2015-03-01'), luis('b', 'Garcia Ruiz', '1987-11-02')], 'b'],
  ['himself without a day of birth', [luis('a', 'Garcia')], 'a'],
  ['Luisa, without a day of birth', [{ ...luis('a', 'Garcia'), firstName: 'Luisa', gender: 'F' }], undefined],
  [
    'his twin and himself',
    [{ ...luis('a', 'Garcia', '1987-11-02'), firstName: 'Luis Angel' }, luis('b', 'Garcia', '1987-11-02')],
    'b',
  ],
  ['two of his name without one', [luis('a', 'Garcia'), luis('b', 'Garcia')], undefined],
])('Luis Garcia is looked for in a profile with %s', (_case, travelers, userId) => {
  const match = getPassengerDocsByReservation({
    currentFlight: new FlightDetail(buildReservation('INTL25')),
    paxData: { firstName: 'LUIS', lastName: 'GARCIA', birthDate: '1987-11-02', gender: 'Male' },
    profileDataUiModel: new ProfileData({ travelers }),
  });
  // Both are compared at once, so a match without an id, or an id without a match, would fail too.
  expect([match.isMatch, match.userId]).toEqual([userId !== undefined, userId]);
});

test('of twins on one trip, only the one whose name the profile has in full gets its documents', () => {
  // The profile has a single Luis here, so the doubt has to come from the trip: its first two
  // passengers share the day of birth and differ by a second first name.
  const record = buildReservation('INTL25');
  const names = ['LUIS ANGEL', 'LUIS'];
  const passengers = record.passengers.map((each, index) => ({
    ...each,
    passengerDetails: { ...each.passengerDetails, firstName: names[index] ?? '' },
    passengerInfo: { ...each.passengerInfo, dateOfBirth: '1987-11-02', gender: 'M' },
  }));
  const isMatch = (firstName: string) =>
    getPassengerDocsByReservation({
      currentFlight: new FlightDetail({ ...record, passengers }),
      paxData: { firstName, lastName: 'GARCIA', birthDate: '1987-11-02' },
      profileDataUiModel: new ProfileData({ travelers: [luis('a', 'Garcia', '1987-11-02')] }),
    }).isMatch;
  // "LUIS ANGEL" fits the profile's "Luis" at the start, but with a namesake on board that is not
  // enough, so he gets nothing.
  expect(names.map(isMatch)).toEqual([false, true]);
});
