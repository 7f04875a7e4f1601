/*
 * Drives the profile's save, delete and view-model hooks together against a backend kept in
 * memory. A typical test opens a logged-in session, copies what is stored, saves records, and then
 * compares the requests, the stored profile and what the hooks show. Faulty or late answers are
 * planted before the call they should meet, because they apply to a coming request. The shared
 * forms near the top come in pairs with the stored shape they should turn into.
 */
import { MEMBERS } from '@backend/fixtures/members';
import { savedProfileOf } from '@backend/members/profile';
import { act, screen, waitFor } from '@testing-library/react-native';
import { installTransport } from '@/platform/transport';
import { vendorLog } from '@/platform/vendorLog';
import { backend, reachBackend } from '@/testing/backend';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { ANA, LUIS, logIn, logOut } from '@/testing/member';
import { renderAppHook } from '@/testing/render';
import { recordedAs } from '@/testing/vendors';
import type { ProfileRecord } from '../model/records';
import { useProfileData } from '../useProfileData';
import { useProfileViewModel } from '../useProfileViewModel';
import type { ProfileFormRecord, TravelerForm } from './formRecords';
import { useDeleteProfileData } from './useDeleteProfile';
import { useProfileActions } from './useProfileActions';
import { useUpdateProfileData } from './useUpdateProfileData';

/**
 * The hooks are rendered as one, so a save, a deletion and the view model work on the same session
 * and are read from the same render.
 */
async function open(account = ANA) {
  await logIn(account);
  const { result } = renderAppHook(() => ({
    ...useProfileData(),
    ...useUpdateProfileData(),
    ...useDeleteProfileData(),
    actions: useProfileActions(),
    viewModel: useProfileViewModel(),
  }));
  // Saving before the profile has loaded would leave nothing to match ids and people against.
  await waitFor(() => expect(result.current.isCacheData).toBe(true));
  // A rejected save becomes false instead of failing the test, so success and refusal can both be
  // asserted as plain values.
  const outcomeOf = (work: () => Promise<unknown>) =>
    act(() =>
      work().then(
        () => true,
        () => false,
      ),
    );
  return {
    view: result,
    outcomeOf,
    // `result.current` is read at the call, so a second save in a test uses the function of the
    // latest render.
    save: (...given: Parameters<typeof result.current.updateProfileData>) =>
      outcomeOf(() => result.current.updateProfileData(...given)),
  };
}

/**
 * The copy through JSON cuts the link to the live store. Without it a `before` would change along
 * with the save, and no difference would ever show.
 */
const stored = (member = MEMBERS.ANA): ProfileRecord =>
  JSON.parse(JSON.stringify(savedProfileOf(member, backend.world)));

/**
 * Reads and deletions are filtered out, and the order of sending is kept: a `postProfile` followed
 * by an `updateProfile` gives ['post', 'update'].
 */
const writes = () =>
  backend
    .calls()
    .filter(({ service }) => /^(post|update)Profile$/.test(service))
    .map(({ service }) => service.replace('Profile', ''));

/** What analytics hears of travellers. */
const passengerEvents = () =>
  vendorLog
    .of('analytics', 'logEvent')
    .map(({ args }) => String(args[0]))
    .filter((name) => name.includes('pax'));

/** Every value by its path. Empty texts and flags that are off say as little as missing ones. */
function leaves(value: unknown, path = ''): Record<string, unknown> {
  // A list of one passport with number N1 under `passport` gives { 'passport.0.number': 'N1' }.
  // Ids are left out because the backend assigns them to new objects and a test cannot predict
  // them.
  if (typeof value !== 'object' || !value)
    return value && !path.endsWith('_meta.id') ? { [path]: value } : {};
  // List positions become part of the path, so an object that moves within its list shows up as a
  // change.
  return Object.assign(
    {},
    ...Object.entries(value).map(([name, inner]) => leaves(inner, path ? `${path}.${name}` : name)),
  );
}

/** All that is otherwise now; null for what is gone. */
function changesSince(before: ProfileRecord) {
  // Paths are taken from both sides, so additions and removals are found as well as edits. A flag
  // going from true to false has no path any more and is told as null.
  const [old, now] = [leaves(before), leaves(stored())];
  const paths = Object.keys({ ...old, ...now }).filter((path) => old[path] !== now[path]);
  return Object.fromEntries(paths.map((path) => [path, now[path] ?? null]));
}

/**
 * Neither holder nor birth date is given here; the save has to take both from the person the
 * passport is for.
 */
const passport = {
  type: 'PASSPORT',
  number: 'N1',
  issuingCountry: 'MEX',
  expirationDate: '2040-01-01',
} as const;
const visa = { type: 'VISA', visaNumber: 'W1', emisionCountry: 'USA', expirationDate: '2040-01-01' } as const;
/**
 * The form says `phone` and `phoneCode`, but `rosa` below expects them stored as `telephone` and
 * `countryCode`.
 */
const emergency = {
  type: 'EMERGENCY_CONTACT',
  firstName: 'Rosa',
  phone: '5550111',
  phoneCode: '52',
} as const;
const address = {
  type: 'DESTINATION_ADDRESS',
  street: 'Roble 12',
  city: 'Leon',
  countryCode: 'MEX',
} as const;
/**
 * This is the stored companion t1 as the form shows him, with the day first: 01/03/2015 is stored
 * as 2015-03-01.
 */
const luis: TravelerForm = {
  type: 'TRAVELER',
  accountNumber: '',
  firstName: 'LUIS',
  lastName: 'PEREZ',
  dateOfBirth: '01/03/2015',
  gender: 'Male',
  countryOfResidence: 'MEX',
};
/**
 * Surname and birth date are the same as his, so the first name has to be enough to make her a new
 * companion.
 */
const eva: TravelerForm = { ...luis, firstName: 'EVA', gender: 'Female' };
/**
 * The empty `ktn` and the unticked wheelchair stand for questions a booking leaves open; they must
 * not wipe what a companion has stored.
 */
const booked = {
  type: 'TRAVELER_PASSPORT',
  funnel: 'BKI',
  subFunnel: 'Who Is Traveling',
  ktn: '',
  wheelchair: false,
} as const;

/**
 * No `primary` is expected even where the form asks for it, since a new passport is stored with
 * the flag off and `leaves` drops such flags.
 */
const newPassport = (name: string, dateOfBirth: string) => ({
  number: 'N1',
  issuingCountry: 'MEX',
  expirationDate: '2040-01-01',
  name,
  dateOfBirth,
});
/**
 * The visa form holds neither countries of stay nor a class nor a default flag, so those four
 * values are filled in by the save. `home` is MX for the member and MEX for the companion.
 */
const newVisa = (home: string) => ({
  visaNumber: 'W1',
  emisionCountry: 'USA',
  expirationDate: '2040-01-01',
  destinationCountry: home,
  residenceCountry: home,
  typeVisa: 'Clase 2',
  primary: true,
});
const rosa = { firstName: 'Rosa', telephone: '5550111', countryCode: '52' };
/**
 * The name comes from the city, because the form gives none.
 */
const roble = { addressName: 'Leon', street: 'Roble 12', city: 'Leon', countryCode: 'MEX' };
/**
 * Any edit that sends this form again has these two effects: its empty account number clears the
 * stored one, and the relationship becomes Other.
 */
const resent = { 'travelers.0.accountNumber': null, 'travelers.0.relationship': 'Other' };

/**
 * In order: the title, the record, whose it is, which document it edits, the request expected, and
 * the changed paths with their new values.
 */
type Row = [string, ProfileFormRecord, string | undefined, string | undefined, string, object];

// An owner of '0' or undefined means the member, and a document id of '' or undefined means a new
// object. Making p2 the default takes the flag from p1, and a new visa takes it from v1, so these
// rows list two objects. Companion rows show the split between requests: a new passport or address
// is posted, while a new visa or emergency contact goes out as an update.
test.each<Row>([
  [
    'a new passport',
    { ...passport, primary: true },
    '0',
    '',
    'post',
    leaves(newPassport('ANA SOFIA GARCIA', '1990-05-14'), 'passport.2'),
  ],
  [
    'the primary passport',
    { type: 'PASSPORT', number: 'A1234567', nationality: 'ESP' },
    '0',
    'p1',
    'update',
    { 'passport.0.nationality': 'ESP' },
  ],
  [
    'another default passport',
    { type: 'PASSPORT', primary: true },
    '0',
    'p2',
    'update',
    { 'passport.0.primary': null, 'passport.1.primary': true },
  ],
  [
    'a new visa',
    visa,
    undefined,
    undefined,
    'post',
    { 'visa.0.primary': null, ...leaves(newVisa('MX'), 'visa.2') },
  ],
  [
    'the visa that ends last',
    { type: 'VISA', visaNumber: 'X9', typeVisa: 'ignored' },
    '0',
    'v1',
    'update',
    { 'visa.0.visaNumber': 'X9' },
  ],
  [
    'the visa that is not the default',
    { type: 'VISA', visaNumber: 'X9' },
    '0',
    'v2',
    'update',
    { 'visa.1.visaNumber': 'X9' },
  ],
  [
    'a new residence',
    { type: 'RESIDENCE', residenceDocumentNumber: 'R1' },
    '0',
    '',
    'post',
    leaves({ residenceDocumentNumber: 'R1', primary: true }, 'residenceDocumentDetails.0'),
  ],
  ['a new address', address, '0', '', 'post', leaves(roble, 'globalDestinationAddress.0')],
  ['an emergency contact', emergency, '0', '', 'post', leaves(rosa, 'emergencyContact')],
  [
    'preferences',
    { type: 'PERSONAL_PREFERENCES', wheelchair: 'true' },
    '0',
    '',
    'post',
    { 'personalPreferences.wheelchair': true },
  ],
  [
    'the country',
    { type: 'UPDATE_ABOUT_ME', countryOfResidence: 'US' },
    '0',
    '',
    'update',
    { 'contact.countryOfResidence': 'US' },
  ],
  [
    'the phone',
    { type: 'CONTACT_PHONE', phone: '5550199', phoneCode: '52' },
    '0',
    '',
    'update',
    { 'contact.phoneNumber': '5550199' },
  ],
  [
    'a cleared number',
    { type: 'TRAVEL_DETAILS', globalEntryNumber: '' },
    '0',
    '',
    'update',
    { 'travelDetails.globalEntryNumber': null },
  ],
  [
    'a new companion',
    eva,
    undefined,
    undefined,
    'post',
    leaves(
      {
        firstName: 'EVA',
        lastName: 'PEREZ',
        dateOfBirth: '2015-03-01',
        gender: 'F',
        countryOfResidence: 'MEX',
        relationship: 'Other',
      },
      'travelers.1',
    ),
  ],
  [
    'a companion’s phone',
    { ...luis, phone: '5550123' },
    't1',
    undefined,
    'update',
    { ...resent, 'travelers.0.telephones': '5550123' },
  ],
  [
    'a companion’s account',
    { ...luis, accountNumber: '77' },
    't1',
    undefined,
    'update',
    { ...resent, 'travelers.0.accountNumber': '77', 'travelers.0.frequentFlyerNumber': '77' },
  ],
  [
    'a companion’s passport',
    passport,
    't1',
    '',
    'post',
    leaves(newPassport('LUIS PEREZ', '2015-03-01'), 'travelers.0.passports.0'),
  ],
  ['a companion’s visa', visa, 't1', '', 'update', leaves(newVisa('MEX'), 'travelers.0.visas.0')],
  [
    'a companion’s emergency contact',
    emergency,
    't1',
    '',
    'update',
    leaves(rosa, 'travelers.0.emergencyContact'),
  ],
  [
    'a companion’s address',
    address,
    't1',
    '',
    'post',
    leaves(roble, 'travelers.0.globalDestinationAddress.0'),
  ],
  [
    'a companion’s numbers',
    { type: 'TRAVEL_DETAILS', globalEntryNumber: '', redressNumber: '7654321' },
    't1',
    '',
    'update',
    { 'travelers.0.ktn': null, 'travelers.0.redressNumber': '7654321' },
  ],
])(
  'saving %s changes that and nothing else',
  async (_what, record, travelerId, documentId, request, changes) => {
    const { save, view } = await open();
    // The copy has to be taken before the save, or there is nothing to compare with.
    const before = stored();
    expect(await save([record], [travelerId], false, [documentId])).toBe(true);
    expect(writes()).toEqual([request]);
    // The comparison is exact, so a field that was lost or rewritten by accident fails the row
    // just as a missing change does.
    expect(changesSince(before)).toEqual(changes);
    expect(view.current.isSuccessUpdateProfileData).toBe(true);
    // The hooks must show the new state without a fresh login, though they may hold more than the
    // store does.
    expect(view.current.viewModel.profileData).toMatchObject(stored());
  },
);

test('what is new goes first, and a companion stands once in a request', async () => {
  const { save } = await open();
  // The records that need an update are given first on purpose. The companion's passport and the
  // member's address share the post; the visa and the emergency contact follow in one update.
  await save([visa, emergency, passport, address], ['t1', 't1', 't1', '0']);
  expect(writes()).toEqual(['post', 'update']);
  // Lists must match in length here, so a second entry for t1, one for each document, would fail.
  expect(backend.calls('updateProfile')[0]?.body).toMatchObject({
    data: { accountNumber: ANA, travelers: [{ _meta: { id: 't1' }, visas: [{}], emergencyContact: rosa }] },
  });
});

test('a companion saved together with documents holds them, not the member', async () => {
  const { save } = await open(LUIS);
  await save([{ ...eva, type: 'TRAVELER_CHECKIN', documents: [passport, emergency] }]);
  // Equality on the whole profile proves that no passport or emergency contact landed on the
  // member.
  expect(stored(MEMBERS.G)).toEqual({
    travelers: [
      expect.objectContaining({
        passports: [expect.objectContaining({ name: 'EVA PEREZ' })],
        emergencyContact: expect.objectContaining(rosa),
      }),
    ],
  });
});

// The party is the member herself, a stored companion in other letter case, and LUISA, who shares
// his surname and birth date.
test('a family that books twice is saved once, and a twin is somebody else', async () => {
  const { save } = await open();
  const ana = { ...eva, firstName: 'Ana Sofia', lastName: 'Garcia', dateOfBirth: '14/05/1990' };
  // A booking puts the passport inside the person's record instead of sending it as a record of
  // its own.
  const party = [
    ana,
    { ...luis, firstName: 'Luis', passport },
    { ...luis, firstName: 'LUISA', passport },
  ].map((person) => ({ ...person, ...booked }));
  await save(party, [], true);
  await save(party, [], true);

  // The first save needs a post and an update; the second finds everybody and both passports
  // stored, so it posts nothing.
  expect(writes()).toEqual(['post', 'update', 'update']);
  // Two companions, not three: the member was recognised as herself. Middle name, `ktn` and
  // wheelchair survive although the booking sent none or blank ones, and each passport list holds
  // exactly one.
  expect(stored().travelers).toMatchObject([
    { middleName: 'RUIZ', ktn: '12345', wheelchair: true, passports: [{ number: 'N1' }] },
    { firstName: 'LUISA', passports: [{ number: 'N1' }] },
  ]);
  await waitFor(() => expect(passengerEvents()).toEqual(['editpax_info', 'editpax_pass', 'editpax_info']));
});

test('a second try after half a save adds nothing twice, and a second press sends nothing', async () => {
  const { outcomeOf, save, view } = await open();
  // One record is posted and the other updated, so a failing update leaves the save half done.
  const records = [passport, { type: 'CONTACT_PHONE', phone: '5550199', phoneCode: '1' } as const];
  backend.next('updateProfile', { status: 500 });
  expect(await save(records)).toBe(false);
  expect(view.current.isErrorUpdateProfileData).toBe(true);

  // Both presses use the function of one render, as two quick taps would, before any state could
  // tell the second that a save is running.
  const { updateProfileData } = view.current;
  expect(await outcomeOf(() => Promise.all([updateProfileData(records), updateProfileData(records)]))).toBe(
    true,
  );
  // The second update is the retry. The passport is not posted again, and the double press adds no
  // request of its own.
  expect(writes()).toEqual(['post', 'update', 'update']);
  expect(stored()).toMatchObject({ passport: [{}, {}, { number: 'N1' }], contact: { countryCode: '1' } });
});

test('a new passport of the member who travels is told as a change of theirs', async () => {
  const { save } = await open();
  const ana = { ...booked, firstName: 'Ana Sofia', lastName: 'Garcia', dateOfBirth: '14/05/1990', passport };
  // The member's passport and the new companion both count as new, so a single post carries them.
  await save([ana, { ...eva, ...booked }], [], true);
  expect(writes()).toEqual(['post']);
  // The passport is an addition in the store, yet analytics hears `editpax_pass`, because the
  // traveller it belongs to already existed.
  await waitFor(() => expect(passengerEvents()).toEqual(['addpax_info', 'editpax_info', 'editpax_pass']));
});

test('a booking neither rewrites nor unverifies the passport that it took from the profile', async () => {
  const { save } = await open();
  const before = stored();
  const ana = { ...booked, firstName: 'Ana Sofia', lastName: 'Garcia', dateOfBirth: '14/05/1990' };
  // The number is that of the stored p1 and the expiry is read from the store, so the booking
  // repeats a known passport. Its `scannedPassport: false` says merely that it was not scanned
  // this time.
  const p1 = {
    type: 'PASSPORT',
    number: 'A1234567',
    issuingCountry: 'MX',
    nationality: 'MX',
    expirationDate: before.passport?.[0]?.expirationDate,
    scannedPassport: false,
  } as const;
  expect(await save([{ ...ana, passport: p1 }], [], true)).toBe(true);
  // Not one path may differ, which includes the scanned flag: a merge that let the form's false
  // win would clear it.
  expect(changesSince(before)).toEqual({});
});

test('a companion without a calling code keeps the one that check-in assumes', async () => {
  // This writes to the live record, not to a copy from `stored()`, and does so before `open` so
  // that the loaded profile already lacks the code.
  Object.assign(savedProfileOf(MEMBERS.ANA, backend.world).travelers?.[0] ?? {}, {
    countryCode: null,
    telephones: '5550122',
  });
  const { save, view } = await open();
  await save([{ ...luis, ...booked }], [], true);
  expect(view.current.viewModel.profileDataUiModel.getTraveler(0)?.contact.countryCode).toBe('52');
});

test('check-in renames no address, and its new residence card is not permanent because the old one was', async () => {
  const { save } = await open();
  const card = { type: 'RESIDENCE', residenceDocumentNumber: 'R1', countryOfIssue: 'USA' } as const;
  // The first save prepares the store: an address with a name of its own and a card with both
  // flags on.
  await save([
    { ...address, addressName: 'Hotel' },
    { ...card, permanentResident: true, scannedResidence: true },
  ]);
  const before = stored();
  const id = before.residenceDocumentDetails?.[0]?._meta?.id;
  // The address has no id but equals the stored one, so it must be recognised and keep the name
  // Hotel instead of becoming Leon. The card is found by its id and gets another number.
  await save([address, { ...card, residenceDocumentNumber: 'R2' }], [], false, ['', id]);
  // The flags go although the form did not mention them; they belonged to card R1, not to R2.
  expect(changesSince(before)).toEqual({
    'residenceDocumentDetails.0.residenceDocumentNumber': 'R2',
    'residenceDocumentDetails.0.permanentResident': null,
    'residenceDocumentDetails.0.scannedResidence': null,
  });
});

test('another save while one is under way is sent after it', async () => {
  const { outcomeOf, view } = await open();
  const { updateProfileData } = view.current;
  // The records differ, so the second call is not a repeated press and may not be dropped: both
  // have to end up stored.
  await outcomeOf(() => Promise.all([updateProfileData([passport]), updateProfileData([emergency])]));
  expect(stored()).toMatchObject({ passport: [{}, {}, { number: 'N1' }], emergencyContact: rosa });
  expect(view.current.isSuccessUpdateProfileData).toBe(true);
});

test('what the service stored only after the app had given up is not added again', async () => {
  const { save } = await open();
  // The app sees a timeout and reports a failure, while the service may still finish the work.
  backend.next('postProfile', { status: 504 });
  expect(await save([passport])).toBe(false);
  // The late write is played by hand. `type` is taken off because it belongs to the form and not
  // to the stored record.
  const { type: _, ...late } = passport;
  savedProfileOf(MEMBERS.ANA, backend.world).passport?.push({ ...late, _meta: { id: 'late' } });
  expect(await save([passport])).toBe(true);
  // Two passports were there and the late one makes three; a blind retry would make four.
  expect(stored().passport).toHaveLength(3);
});

// The late reload is tried both as a success and as a failure, since either could put an older
// profile back on show.
test.each([200, 500])('a slow reload (%i) does not bring back what was deleted meanwhile', async (status) => {
  const { view } = await open();
  if (status !== 200) backend.next('fetchProfile', { status });
  // From here on reloads are held, so the one that follows the first deletion stays open while the
  // second deletion runs.
  const release = holdAnswers('fetchProfile');
  act(() => void view.current.deleteProfileData({ kind: 'PASSPORT', id: 'p1' }));
  // The first read came from opening the session, so the second one proves that the reload is
  // under way.
  await waitFor(() => expect(backend.calls('fetchProfile')).toHaveLength(2));
  // The plain transport lets the second deletion and its own reload pass the one that is held.
  const restore = installTransport(reachBackend);
  act(() => void view.current.deleteProfileData({ kind: 'PASSPORT', id: 'p2' }));
  await waitFor(() => expect(stored().passport).toEqual([]));
  await settle();
  restore();
  // The held answer is let go last, after newer state has settled; that order is what the test is
  // about.
  await release();
  await waitFor(() => expect(view.current.isLoadingDeleteProfileData).toBe(false));
  expect(view.current.viewModel.profileData?.passport).toEqual([]);
});

test('a save that a logout cuts short goes no further, and alarms nobody', async () => {
  const { view } = await open();
  // The post is held so that the logout falls between the two requests of one save. The
  // companion's phone would be the update after it.
  const release = holdAnswers('postProfile');
  act(() => void view.current.updateProfileData([passport, { ...luis, phone: '5550123' }], ['0', 't1']));
  await waitFor(() => expect(writes()).toEqual(['post']));
  await logOut();
  await release();
  await waitFor(() => expect(view.current.isErrorUpdateProfileData).toBe(true));
  // No update follows the post, and the late answer does not fill the profile of a member who has
  // left.
  expect([writes(), view.current.viewModel.profileData]).toEqual([['post'], null]);
  expect(screen.queryByText('Unexpected Error')).toBeNull();
});

test('a save that is through stays so when the profile cannot be read again', async () => {
  const { outcomeOf, save, view } = await open();
  // Both reloads fail, the one after the save and the one after the deletion.
  backend.next('fetchProfile', { status: 500, times: 2 });
  expect(await save([passport])).toBe(true);
  expect(await outcomeOf(() => view.current.deleteProfileData({ kind: 'PASSPORT', id: 'p2' }))).toBe(true);
  // With no reload to rely on, the list has to follow from the writes themselves: N1 is added and
  // p2 is gone.
  await waitFor(() =>
    expect(view.current.profileDataUiModel.passport.map(({ number }) => number)).toEqual(['A1234567', 'N1']),
  );
  expect(view.current.isErrorGetProfileData).toBe(false);
});

test('a short answer to a save takes nothing from the profile', async () => {
  const { save, view } = await open();
  // The answer names the member but has no lists, and the failing reload leaves it as the sole
  // news. Taking it as the whole profile would empty both lists.
  backend.next('postProfile', { body: { data: { member: { name: 'ANA SOFIA' } } } });
  backend.next('fetchProfile', { status: 500 });
  expect(await save([eva])).toBe(true);
  const { passport, travelers } = view.current.profileDataUiModel;
  expect([passport.length, travelers.length]).toEqual([2, 1]);
});

test('neither a broken record nor an empty save is sent or told as saved', async () => {
  const { save } = await open();
  // The visa is sound, but one broken record holds back the whole save, so no half of it is sent.
  expect([await save([visa, { ...passport, number: '' }]), await save([])]).toEqual([false, false]);
  expect(writes()).toEqual([]);
  // The report names the types of all records in the save, the sound one too. The empty save
  // leaves no report.
  await waitFor(() => expect(recordedAs('uc/profile')).toMatchObject([{ failedCase: 'VISA, PASSPORT' }]));
});

test('a booking hears nothing of a refusal; a lapsed token is reported without the token', async () => {
  const { save } = await open();
  backend.next('postProfile', { status: 401 });
  // The true in third place marks a booking here, and the refusal is passed back as false without
  // a dialog.
  expect(await save([{ ...eva, ...booked }], [], true)).toBe(false);
  expect(screen.queryByText('Unexpected Error')).toBeNull();
  expect(recordedAs('tokenEvent')).toContainEqual(
    expect.objectContaining({ customEvent: 'PostProfile', dataLog: '-' }),
  );
});

underEachFault(
  'a new companion is saved once',
  { service: 'postProfile', writes: true },
  async ({ isHandled, mend, strike }) => {
    const { save, view } = await open();
    strike();
    // Some faults are overcome within the save and others are not; `isHandled` says which result
    // to expect.
    expect(await save([eva])).toBe(isHandled);
    expect(view.current.isErrorGetProfileData).toBe(false);
    if (!isHandled) expect(await screen.findByText('Unexpected Error')).toBeTruthy();
    mend();
    // The same companion is saved again, whether or not the first try reached the store. Two in
    // the list, t1 and EVA, shows that she was not added twice.
    expect(await save([eva])).toBe(true);
    expect(view.current.dataUpdateProfileData?.data.travelers).toHaveLength(2);
  },
);

underEachFault(
  'a deletion is told as it went',
  { service: 'deleteProfile', writes: true, onlyStatusCounts: true },
  async ({ isHandled, strike }) => {
    const { outcomeOf, save, view } = await open();
    // The visa to delete is made before the fault strikes, so that only the deletion meets it.
    await save([visa], ['t1']);
    // A function, because the list has to be read afresh after the deletion.
    const visas = () => view.current.viewModel.profileDataUiModel.getTraveler(0)?.visa;
    const id = visas()?.[0]?._meta?.id ?? '';
    strike();
    expect(
      await outcomeOf(() => view.current.deleteProfileData({ kind: 'VISA', travelerId: 't1', id })),
    ).toBe(isHandled);
    // The view has to agree with the result: a deletion told as failed leaves the visa on show.
    expect(visas()).toHaveLength(isHandled ? 0 : 1);
    expect(view.current.isLoadingDeleteProfileData).toBe(false);
  },
);

test('the basic information clears a number, keeps the Canadian one and pads only the airline’s own', async () => {
  const { outcomeOf, view } = await open();
  const before = stored();
  const values = {
    phone: '5555550100',
    phoneCode: '52',
    countryOfResidence: 'MX',
    ktn: '',
    redress: '',
    rewardsNumber: '12345',
  };
  await outcomeOf(() => view.current.actions.updateProfileData({ ...values, rewardsProgram: 'XX' }));
  // The empty `ktn` clears one number. The Canadian one is not among the values, so its absence
  // from this list shows that it was kept; the unchanged phone and country do not appear either.
  expect(changesSince(before)).toEqual({
    'travelDetails.globalEntryNumber': null,
    'rewardsProgram.0.ffn': '12345',
    'rewardsProgram.0.rewardsProgram': 'XX',
  });
  await outcomeOf(() => view.current.actions.updateProfileData({ ...values, rewardsProgram: 'ZQ' }));
  // For ZQ the number 12345 is filled with zeros to eleven digits, while under XX it stayed as
  // typed.
  expect(stored().rewardsProgram).toMatchObject([{ ffn: '00000012345' }]);
  // The lookahead fails if the phone's digits occur anywhere in the report, so the masking is
  // checked together with the event's name.
  expect(JSON.stringify(recordedAs('zqProfileRequest'))).toMatch(/^(?!.*5550100).*basic information/);
});

test('the view model’s bodies edit what is stored and add what is not', async () => {
  const { outcomeOf, view } = await open();
  const { actions, viewModel } = view.current;
  const form = { passportNumber: 'N1', countryOfResidence: 'US' };
  // The id p2 makes this an edit: its number becomes N1 and no third passport appears.
  await outcomeOf(() => actions.update(viewModel.passportDataTransform('p2', form, true, true)));
  const body = viewModel.passportDataTravelersTransform('', form, 0, false);
  // Without `_meta` the passport refers to nothing stored and is added to companion 0.
  expect(body.data.travelers[0]?.passports[0]).not.toHaveProperty('_meta');
  await outcomeOf(() => actions.add(body));
  // The phone survives the change of country, and the companion keeps the wheelchair flag, so
  // neither body wiped its neighbours.
  expect(stored()).toMatchObject({
    contact: { countryOfResidence: 'US', phoneNumber: '5555550100' },
    passport: [{ number: 'A1234567' }, { number: 'N1', scannedPassport: true }],
    travelers: [{ wheelchair: true, passports: [{ name: 'LUIS' }] }],
  });
});
