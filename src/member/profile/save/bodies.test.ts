/*
 * Compares the request bodies built from forms, and the single objects built by the mappers, with
 * the literal shapes expected by the service. Most forms are nearly empty, which brings the
 * defaults to light, and these differ between builders that look alike. The last table sends
 * bodies through the validation schema and reads the messages it gives.
 */
import { Travelers } from '../model/Travelers';
import * as bodies from './bodies';
import * as mappers from './mappers';
import { schemaProfileData } from './schemaProfileData';

// What no screen sends, and so no other test reads.

const stored = {
  _meta: { id: 't1' },
  firstName: 'LUIS',
  accountNumber: 'null',
  telephones: '555',
  wheelchair: true,
};

// Each row pairs a finished body with the objects expected beside the account number. The number
// 12345 is padded to eleven digits under the programme ZQ and left as it is under XX. The empty
// visa form shows each default, and the text 'false' must become a real false, since as a text it
// would count as true.
test.each([
  [
    bodies.toApiModel('1', { countryCode: '52', rewardsProgram: 'ZQ', rewardsNumber: '12345' }),
    {
      contact: { countryCode: '52', nickname: 'HOME' },
      rewardsProgram: { _meta: { id: '' }, ffn: '00000012345', rewardsProgram: 'ZQ' },
      travelDetails: { _meta: { id: '' }, globalEntryNumber: '', redressNumber: '' },
    },
  ],
  [
    bodies.toApiModelRewards('1', { rewardsProgram: 'XX', rewardsNumber: '12345', ktn: 'K' }),
    { rewardsProgram: { ffn: '12345', rewardsProgram: 'XX' }, travelDetails: { globalEntryNumber: 'K' } },
  ],
  [
    bodies.toApiModelDestinationAddress('1', { line1: 'Roble 12', city: 'Leon' }),
    { usDestinationAddress: { _meta: { id: '' }, city: 'Leon', line1: 'Roble 12' } },
  ],
  [
    bodies.toApiModelVisa('1', {}, false),
    {
      visa: [
        {
          _meta: { id: '' },
          destinationCountry: 'MEX',
          emisionCountry: 'MX',
          primary: false,
          recoverInCheckIn: false,
          residenceCountry: 'Mexico',
          scannedVisa: false,
          typeVisa: 'Clase 2',
          visaNumber: '',
        },
      ],
    },
  ],
  [
    bodies.toApiModelPersonalPreferences('1', { id: 'f', wheelchair: 'false' }),
    {
      personalPreferences: {
        _meta: { id: 'f' },
        earlyCheckin: false,
        homeAirport: '',
        seatPreference: '',
        wheelchair: false,
      },
    },
  ],
])('the body %#', (body, objects) => {
  // The round trip through JSON shows what a request would carry: fields that are undefined
  // disappear, such as the phone number that the first form leaves out.
  expect(JSON.parse(JSON.stringify(body))).toEqual({ data: { accountNumber: '1', ...objects } });
});

test('a companion is sent whole, around what changes', () => {
  // Only the card is new here; the name, phone and wheelchair expected below come from `stored`.
  const residence = { documentNumber: 'R1', isPermanentResident: true };
  const { travelers } = bodies.toApiModelResidenceTravelerDocument('1', residence, stored).data;
  expect(travelers).toMatchObject([
    {
      firstName: 'LUIS',
      telephones: '555',
      wheelchair: true,
      residenceDocumentDetails: { permanentResident: true, residenceDocumentNumber: 'R1' },
    },
  ]);
  // The stored companion has the id t1, but this builder does not pass it on.
  expect(travelers[0]).not.toHaveProperty('_meta');

  // The last argument is empty, so the country of residence falls back to MEX. The account number
  // is the text "null", not a null value.
  const basic = bodies.toApiModelBasicDetailTraveler('1', { id: 't1', phone: '555', phoneCode: '52' }, {});
  expect(basic.data.travelers).toMatchObject([
    {
      _meta: { id: 't1' },
      accountNumber: 'null',
      countryCode: '52',
      countryOfResidence: 'MEX',
      telephones: '555',
    },
  ]);
  // Two ids meet in this body: t1 names the companion on the outside, e1 the contact within.
  // Mixing them up would point the change at another record.
  const contact = { firstName: 'Rosa', id: 'e1' };
  expect(
    bodies.toApiModelEmergencyContactTraveler('1', contact, new Travelers(stored)).data.travelers,
  ).toMatchObject([{ _meta: { id: 't1' }, emergencyContact: { _meta: { id: 'e1' }, firstName: 'Rosa' } }]);
});

test('an object names its id only when it has one, and each kind its own defaults', () => {
  // With the id a1 the address carries `_meta`; the address below is given an empty id and has
  // none, where the builders in `bodies` would write an empty one.
  expect(mappers.toApiModelGlobalDestinationAddress({ nearAirport: 'GDL' }, 'a1')).toEqual({
    addressName: 'HOME',
    city: '',
    countryCode: '',
    postalCode: '',
    primary: true,
    stateCode: '',
    street: '',
    _meta: { id: 'a1' },
  });
  expect(mappers.toApiModelUsDestinationAddress({ line1: 'Maple 15' }, '')).toEqual({
    city: '',
    countryCode: '',
    line1: 'Maple 15',
    postalCode: '',
    stateCode: '',
  });
  // The two residence mappers differ in more than name: this one gives a list and takes the card
  // for permanent, the next gives a single object and takes it for not permanent.
  expect(mappers.toApiModelResidence({})).toMatchObject([
    { permanentResident: true, scannedResidence: false },
  ]);
  expect(mappers.toApiModelResidenceDocument({})).toMatchObject({ permanentResident: false, primary: true });
  expect(mappers.toApiModelVisa({ destinationCountry: '' })).toMatchObject([
    { destinationCountry: 'MEX', primary: false },
  ]);
  // An empty destination is kept here, while the mapper above replaces it by MEX. Swapping one for
  // the other would change what is saved.
  expect(mappers.toApiModelVisaDocument({ destinationCountry: '' })).toMatchObject({
    destinationCountry: '',
    emisionCountry: 'MEX',
    primary: true,
  });
});

// The third row expects two messages at once, so the schema must gather its problems and not stop
// at the first. In the last row a birth date in the order of the stored records is refused, as the
// schema wants the day first.
test.each([
  [{}, []],
  [{ contact: undefined }, ['countryCode es obligatorio']],
  [{ travelers: [{ firstName: 'LUIS' }] }, ['dateOfBirth es obligatorio', 'relationship es obligatorio']],
  [
    { travelers: [{ dateOfBirth: '2015-03-01', emails: 'x' }] },
    ['Formato debe ser DD-MM-YYYY', 'emails must be'],
  ],
])('of the body with %j the schema says %j', async (changes, problems) => {
  // The contact is valid by itself, and `changes` is spread after it, so a row can take it away
  // with `contact: undefined`.
  const contact = { countryCode: '52', countryOfResidence: 'MX', phoneNumber: '555' };
  // Success becomes an empty text and failure the text of its messages, so both ends can be
  // compared in the same way.
  const told = await schemaProfileData.validate({ data: { contact, ...changes } }).then(
    () => '',
    (error: { errors?: string[] }) => JSON.stringify(error.errors ?? error),
  );
  // A row without expected problems would run no check in the loop below, so it needs this one.
  if (problems.length === 0) expect(told).toBe('');
  for (const problem of problems) expect(told).toContain(problem);
});
