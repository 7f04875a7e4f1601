/*
 * Tests the documents screen from the outside: it is opened on a trip, filled in by label and
 * role, and judged by the updates that reach the test backend, the drafts in the store and the
 * route it ends on. Each test first prepares the backend's records, then holds the trip, then
 * shows a form; members log in before that. Answers queued with backend.next stand in for the
 * backend's own. Checks that something did not happen come after settle, so that pending work has
 * had its chance.
 */
import { changeCheckin, changePassengers } from '@backend/checkin/state';
import { reservationOf } from '@backend/reservations/reservations';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { modalContents } from '@/app/modals/contents';
import { translate } from '@/core/copy/translate';
import { provideModalContents } from '@/core/navigation/modalContents';
import { getStore, readState } from '@/core/store/access';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import { vendorLog } from '@/platform/vendorLog';
import { readReservations } from '@/reservation/data/reservationCache';
import { tellTripRemoved } from '@/reservation/data/tripListeners';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { TypesDocuments } from '@/reservation/passenger-header/typesDocuments';
import { setSelectedLegCode } from '@/reservation/store/reserveFlowSlice';
import { backend } from '@/testing/backend';
import { pickDate } from '@/testing/dates';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { logIn } from '@/testing/member';
import { withoutPausesBetweenLooks } from '@/testing/payments';
import { renderAppHook, renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { setDocumentEntries } from '../../store/storageReservationDocsSlice';
import type { UpdateDocumentsBody } from '../logic/updateDocuments';
import { useLegVerification } from '../logic/useVerifyDocs';
import Documents from './Documents';

jest.mock('@/platform/contacts', () => ({
  // The quotes, the accent and the spaces are there on purpose: the walk of Luis expects "LUCIA
  // LUCY GARCIA", country code 52 and number 5512345678 to come out of this.
  pickContact: async () => ({ name: 'Lucía "Lucy" García', phone: '"+52 55 1234 5678"' }),
}));

withoutPausesBetweenLooks();

/**
 * Name numbers, by which passengers are told apart in drafts and updates.
 */
const [ANA, LUIS] = ['01.01', '02.01'];
/**
 * The second line holds what the tests expect back: number G12345678, nationality MEX, birth
 * 900514 as 1990-05-14, sex F and expiry 450501 as 2045-05-01. The digit after each of number,
 * birth and expiry is a check digit, so none can be edited alone.
 */
const LINES = 'P<MEXGARCIA<<ANA<SOFIA<<<<<<<<<<<<<<<<<<<<<<G123456786MEX9005145F4505019<<<<<<<<<<<<<<00';
/**
 * Counts from the current year, so that the dates do not run out: with 1 or more the result lies
 * in the future whatever today is.
 */
const inYears = (years: number): string => `${new Date().getFullYear() + years}-03-02`;

/**
 * The first leg of the booking, or an empty code if there is no such booking.
 */
const legCodeOf = (code: string) => reservationOf(code, backend.world)?.bookedLegCollection[0]?.legCode ?? '';

/**
 * Adds the trip, opens it and selects its first leg, in that order. Changes to the backend's
 * records belong before this call.
 */
async function holdTrip(code: string): Promise<void> {
  await addTrip(code);
  openTrip(code);
  act(() => void getStore().dispatch(setSelectedLegCode(legCodeOf(code))));
}

/**
 * Starts with a screen beneath the form, so that closing the form has somewhere to go: landing on
 * "Before" is the sign that it has closed. The modal contents are provided first because pickers
 * open in the Modal route.
 */
function show(doc: TypesDocuments, passengerNameNumber = ANA) {
  provideModalContents(modalContents);
  const { navigation } = renderScreen(<Documents />, {
    route: 'Documents',
    screens: { Before: () => null, Modal: ModalWrapper },
    initialState: {
      index: 1,
      routes: [{ name: 'Before' }, { name: 'Documents', params: { doc, passengerNameNumber } }],
    },
  });
  // A function and not a value, so that each call reads the route of that moment.
  const route = () => navigation.getCurrentRoute()?.name;
  return { route, hasReturned: () => waitFor(() => expect(route()).toBe('Before')) };
}

/**
 * Waits for the control to appear, which lets tests press through a walk without waiting for each
 * form themselves.
 */
const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

/**
 * Picks from a searchable list and waits until the list has gone, so that the next step acts on
 * the form again.
 */
async function choose(field: string, place: string): Promise<void> {
  await press(field);
  await type('Search by name', place);
  fireEvent.press(screen.getByText(place));
  await waitFor(() => expect(screen.queryByLabelText('Search by name')).toBeNull());
}

/**
 * The machine-readable lines tell no country of residence, so it is chosen by hand once the
 * scanned number has appeared.
 */
async function scanPassport(): Promise<void> {
  await press('Scan passport');
  await type('Machine-readable lines', LINES);
  await press('Scan');
  await screen.findByDisplayValue('G12345678');
  await choose('Country of residence', 'Mexico');
}

/**
 * The bodies of the updates in the order of the calls; sent keeps their passengers alone. So
 * sent()[0]?.[0] is the first passenger of the first update, and an empty list means that no
 * update went out.
 */
const updates = () => backend.calls('updateDocuments').map(({ body }) => body as UpdateDocumentsBody);
const sent = () => updates().map(({ passengers }) => passengers);
/**
 * Drafts as text, so that a value can be looked for wherever it is kept. A trip without drafts
 * reads "{}".
 */
const draftsOf = (code: string) => JSON.stringify(readState().storageReservationDocsSlice[code] ?? {});

// The whole body is compared, so a field too many fails as well. The country of residence goes
// beside the passport, inside residenceAddress.
test('a scanned passport is sent as scanned, leaves no draft, and monitoring learns nothing of it', async () => {
  await holdTrip('INTL25');
  const { hasReturned } = show('PASSPORT');
  await scanPassport();
  await press('Save');
  await hasReturned();
  const passport = {
    birthDate: '1990-05-14',
    expirationDate: '2045-05-01',
    gender: 'F',
    issueCountry: 'MEX',
    nationality: 'MEX',
    number: 'G12345678',
    passportScanned: true,
  };
  expect(sent()).toEqual([[{ passengerNameNumber: ANA, passport, residenceAddress: { country: 'MEX' } }]]);
  expect(draftsOf('INTL25')).not.toContain('G12345678');
  await settle();
  // The scan event has to be in the log first; otherwise the check below would also pass on an
  // empty log. That one looks for the number and the year of expiry.
  expect(JSON.stringify(vendorLog.all())).toContain('checkin_passport_scanning_nr');
  expect(JSON.stringify(vendorLog.all())).not.toMatch(/G12345678|2045/);
});

// Scans, leaves without saving and comes back. The restored passport goes out with passportScanned
// false, unlike one that is sent straight from the scan. The partner's refusal leaves the form
// open and offers no second try.
test('a draft shows again as typed, and goes with its trip', async () => {
  await holdTrip('PART30');
  show('PASSPORT');
  await scanPassport();
  await screen.findByText('Draft, not saved yet');
  screen.unmount();
  // Queued before the form is shown again, and used up by the Save below.
  backend.next('updateDocuments', { status: 400, body: { reason: 'sds_provider_XX' } });
  const { route } = show('PASSPORT');
  await screen.findByDisplayValue('G12345678');
  await press('Save');

  await screen.findByText('Finish your check-in with our partner');
  expect(screen.queryByText('Try again')).toBeNull();
  expect(route()).toBe('Documents');
  expect(sent()[0]?.[0]).toMatchObject({ countryOfResidence: 'MEX', passport: { passportScanned: false } });
  act(() => tellTripRemoved(new FlightDetail(readReservations()[0])));
  expect(draftsOf('PART30')).toBe('{}');
});

// Five forms for one passenger, and each button names the next one. Nothing may go out before the
// final Save. The test has ninety seconds, as it goes through many pickers.
test('Luis walks through all that he owes, and it goes in one update', async () => {
  await holdTrip('INTL25');
  const { hasReturned } = show('PASSPORT', LUIS);
  await scanPassport();
  await press('Next: visa');
  await type('Visa number', 'V1234567');
  await pickDate('Expiration date', inYears(3));
  await press('Next: destination address');
  await type('Street and number', '350 5TH AVE');
  await type('City', 'NEW YORK');
  await choose('State', 'New York');
  await type('Postal code', '10118');
  // Only the address is shared: in the update Ana gets an entry with her name number and this
  // address.
  await press('Use for all passengers', 'checkbox');
  await press('Next: stay and return');
  await press(/Type of stay/);
  fireEvent.press(await screen.findByText('Vacation'));
  await pickDate('Return date', inYears(2));
  await press('Next: emergency contact');
  await press(/Use your contacts/);
  await screen.findByDisplayValue('LUCIA LUCY GARCIA');
  await press(/Relationship/);
  fireEvent.press(await screen.findByText('Parent'));
  await press('Save');
  await hasReturned();

  const destinationAddress = {
    city: 'NEW YORK',
    country: 'USA',
    state: 'NY',
    street: '350 5TH AVE',
    zipCode: '10118',
  };
  // One inner list means one update. The scanned lines say F, yet the passport goes out with M for
  // Luis, while its expiry is the scanned one.
  expect(sent()).toMatchObject([
    [
      {
        passengerNameNumber: LUIS,
        passport: { expirationDate: '2045-05-01', gender: 'M' },
        visa: { applicableCountryCode: 'USA', birthPlace: 'MEX', expirationDate: inYears(3) },
        destinationAddress,
        timaticRQ: { returnDate: inYears(2), stayType: 'Vacation' },
        emergencyContact: { phoneNumber: { countryCode: 52, number: '5512345678' }, relation: 'Parent' },
      },
      { passengerNameNumber: ANA, destinationAddress },
    ],
  ]);
}, 90_000);

// The code here is a bare VISA, without a country as in VISA_US, so there is no country to apply
// the visa to. The form has to say that it is incomplete and stay open.
test('a visa for no country is not sent, and the form does not close as if it were', async () => {
  changeCheckin({ code: 'GRUP26', passenger: ANA, missing: ['VISA'] }, backend.world);
  await holdTrip('GRUP26');
  const { route } = show('VISA');
  await type('Visa number', 'V1234567');
  await pickDate('Expiration date', inYears(3));
  await press('Save');
  await screen.findByText(translate('CKI_DOCUMENTS_INCOMPLETE'));
  expect([route(), sent()]).toEqual(['Documents', []]);
});

// Both codes name the same country, so the two forms merge into VISA_OR_RSDN. Two leftovers must
// stay behind: the e-mail begun for Luis, and the visa number "V12" typed before switching to the
// card.
test('a residence card does for a visa, and a form left half filled in is not sent with it', async () => {
  changeCheckin(
    { code: 'GRUP26', passenger: ANA, missing: ['VISA_US', 'PERMANENT_RESIDENT_CARD_US'] },
    backend.world,
  );
  await holdTrip('GRUP26');
  show('BASIC_DETAILS', LUIS);
  await type('Email', 'luis@');
  await settle();
  screen.unmount();
  const { hasReturned } = show('VISA_OR_RSDN');
  await type('Visa number', 'V12');
  fireEvent.press(screen.getByText('Residence card'));
  await type('Card number', 'R1234567');
  await pickDate('Expiration date', inYears(3));
  await press('Save');
  await hasReturned();
  const card = {
    birthDate: '1990-05-14',
    gender: 'F',
    issueCountry: 'USA',
    nationality: 'MEX',
    number: 'R1234567',
  };
  expect(sent()).toEqual([
    [{ passengerNameNumber: ANA, permanentResidentCard: expect.objectContaining(card) }],
  ]);
  // Unsent does not mean dropped: the half address is still in the draft of Luis.
  expect(draftsOf('GRUP26')).toContain('luis@');
});

// The unfinished address belongs to the same passenger as the passport, so this covers two forms
// in one draft, where the one that is not valid must not block the other.
test('half an e-mail address does not hold back the passport, whose form also asks the nationality', async () => {
  await holdTrip('INTL25');
  show('BASIC_DETAILS');
  await type('Email', 'ana@');
  await settle();
  screen.unmount();
  const { hasReturned } = show('PASSPORT');
  await scanPassport();
  await press('Save');
  await hasReturned();
  expect(sent()).toMatchObject([[{ passport: { nationality: 'MEX' } }]]);
});

// Looks at the draft and not at an update, because a value left there could go along with a later
// form.
test('a nationality that was taken back does not go out with another form', async () => {
  await holdTrip('CKIN02');
  show('BASIC_DETAILS');
  await choose('Nationality', 'Canada');
  await choose('Nationality', 'Mexico');
  await settle();
  expect(draftsOf('CKIN02')).not.toContain('CAN');
});

// On a domestic leg formOfCode turns COUNTRY_OF_RESIDENCE over to the basic details, so that form
// has to ask for it and to complain when it is empty.
test('a domestic flight asks for the country among the details, and a passport for another leg hides nothing of them', async () => {
  changeCheckin({ code: 'CKIN02', passenger: ANA, missing: ['COUNTRY_OF_RESIDENCE'] }, backend.world);
  await holdTrip('CKIN02');
  const waiting = { nationality: 'MEX', passportNumber: 'G12345678' };
  const data = { [ANA]: { ...waiting, invalidForms: ['PASSPORT' as const] } };
  // The unfinished passport is put straight into the store before the form opens, marked as not
  // valid.
  act(() => void getStore().dispatch(setDocumentEntries({ currentPnrCode: 'CKIN02', data })));
  const { hasReturned } = show('BASIC_DETAILS');
  await press('Save');
  await screen.findByText(translate('CKI_CHECK_ERROR_PROVIDE_COUNTRY_RESIDENCE'));
  await choose('Country of residence', 'Peru');
  await choose('Nationality', 'Canada');
  await press('Save');
  await hasReturned();
  expect(sent()).toMatchObject([[{ nationality: 'CAN', residenceAddress: { country: 'PER' } }]]);
  // The update carried the details only, so the waiting passport fields have to be in the draft
  // still, with the nationality MEX and not the CAN just sent.
  expect(readState().storageReservationDocsSlice.CKIN02?.[ANA]).toMatchObject(waiting);
});

// Tries both sides of the limit: a passport that expires on the day of the last arrival raises no
// complaint, one that expires a day earlier does.
test('a passport that lasts to the end of the trip is good where the airline sets no limit', async () => {
  await holdTrip('RTOK01');
  const record = reservationOf('RTOK01', backend.world);
  // The last segment of the last leg, with its arrival cut to the first ten characters, the date
  // alone.
  const end = record?.bookedLegCollection.at(-1)?.segments.at(-1)?.arrivalDateTime.slice(0, 10) ?? '';
  show('PASSPORT');
  await scanPassport();
  await pickDate('Expiration date', end);
  await settle();
  expect(screen.queryByText(translate('CKI_PASSPORT_VALID_PASSPORT'))).toBeNull();
  // 86,400,000 milliseconds are one day. A date without a time is read as UTC and written back as
  // UTC, so an end of 2030-03-02 gives 2030-03-01 in any time zone.
  await pickDate('Expiration date', new Date(Date.parse(end) - 86_400_000).toISOString().slice(0, 10));
  await screen.findByText(/^This passport expires before/);
});

// The visa on file is for CAN and the leg asks for VISA_US. The form has to open without the
// number on file, name the United States and send nothing by itself.
test('a visa is never sent as that of another country', async () => {
  const visa = { applicableCountryCode: 'CAN', expirationDate: inYears(3), number: 'C1234567' };
  changePassengers('PART30', backend.world, ({ passengerInfo }) => ({
    passengerInfo: { ...passengerInfo, visa },
  }));
  await holdTrip('PART30');
  const passport = { nationality: 'MEX', number: 'G12345678' };
  // Repeated nine times, so that looking again gives the same answer.
  backend.next('validateDocuments', {
    status: 200,
    times: 9,
    body: {
      bookedLegCollection: [{ legCode: legCodeOf('PART30'), codeShare: true, selectedLeg: true }],
      passengers: [{ passengerNameNumber: ANA, missingCheckinRequiredFields: ['VISA_US'], passport, visa }],
    },
  });
  show('VISA');
  await screen.findByLabelText('Visa number');
  await settle();
  expect([screen.queryByDisplayValue('C1234567'), sent()]).toEqual([null, []]);
  screen.getByText(/United States/);
});

// The first update goes out for two passengers and is refused. After cancelling and clearing the
// box, the second has to be for one, hence the lengths 2 and 1.
test('"for all passengers" can be taken back after a refusal', async () => {
  await holdTrip('HAVA27');
  backend.next('updateDocuments', { status: 400 });
  const { hasReturned } = show('TYPE_OF_STAY_HAVANA');
  await press(translate('CKI_HAV_US_PAX_YES'));
  await press(/I certify/, 'checkbox');
  await press('Continue');
  await press(/Journalism/, 'radio');
  await press('Use for all passengers', 'checkbox');
  await press('Save');
  await press(translate('GENERAL_ERROR_BUTTON_CANCEL'));
  await press('Use for all passengers', 'checkbox');
  await press('Save');
  await hasReturned();
  expect(sent().map((each) => each.length)).toEqual([2, 1]);
});

// The status is 200, but a field listed in fieldsFailed still counts as a refusal, and the message
// names passenger and field.
test('a refused field keeps the form, and trying again sends the same', async () => {
  await holdTrip('INTL25');
  backend.next('updateDocuments', {
    status: 200,
    body: { passengers: [{ passengerNameNumber: ANA, fieldsFailed: ['PASSPORT'] }] },
  });
  const { hasReturned } = show('PASSPORT');
  await scanPassport();
  await press('Save');
  await screen.findByText(/weren’t accepted.*Ana Sofia Garcia: Passport/);
  screen.getByDisplayValue('G12345678');
  await press('Try again');
  await hasReturned();
  // Comparing with the first body twice proves two things: there were exactly two updates, and
  // they were equal.
  expect(updates()).toEqual([updates()[0], updates()[0]]);
});

// Emptying a field that the airline already holds is stopped before anything is sent. Putting the
// held address back lets the form close.
test('what the airline holds can be changed and not taken away, and the form says so', async () => {
  await holdTrip('CKIN02');
  const { hasReturned, route } = show('BASIC_DETAILS');
  const email = new FlightDetail(readReservations()[0]).getPassengerBasicInfoByNameNumber(ANA).email;
  await type('Email', '');
  await press('Save');
  await screen.findByText(translate('CKI_DOCUMENTS_NOT_REMOVABLE'));
  expect([route(), sent()]).toEqual(['Documents', []]);
  await type('Email', email);
  await press('Save');
  await hasReturned();
});

// Runs once for each kind of fault, and isHandled tells whether the update is expected to succeed
// all the same. If not, the form has to stay open with the typed address still in it.
underEachFault(
  'the form closes only if the reservation has what was typed',
  { service: 'updateDocuments', writes: true },
  async ({ isHandled, strike }) => {
    await holdTrip('CKIN02');
    const { hasReturned, route } = show('BASIC_DETAILS');
    await type('Email', 'new@example.com');
    // Comes after the typing, so that the fault meets the save and not the opening of the form.
    strike();
    await press('Save');
    if (isHandled) await hasReturned();
    else {
      await screen.findByText('We couldn’t save these details');
      screen.getByDisplayValue('new@example.com');
      expect(route()).toBe('Documents');
    }
  },
);

// The update succeeds and the validation after it fails. Trying again must not send the details a
// second time, which the single update at the end proves.
test('when only the look after the update fails, it is the look that is tried again', async () => {
  await holdTrip('CKIN02');
  const { hasReturned } = show('BASIC_DETAILS');
  await type('Email', 'new@example.com');
  backend.next('validateDocuments', { status: 500 });
  await press('Save');
  await screen.findByText('Your details are saved');
  await press('Try again');
  await hasReturned();
  expect(updates()).toHaveLength(1);
});

// Three visits in a row: Luis says no, Ana says yes and gives a reason, and Ana comes back to
// share her stored answer with everybody. The screen is unmounted between visits, so the third can
// only start from what was stored.
test('Havana: a "no" is confirmed first, and a stored reason stays that of a US person', async () => {
  await holdTrip('HAVA27');
  const first = show('TYPE_OF_STAY_HAVANA', LUIS);
  await press(translate('CKI_HAV_US_PAX_NOT'));
  await press('Confirm');
  await first.hasReturned();
  screen.unmount();

  const second = show('TYPE_OF_STAY_HAVANA');
  await press(translate('CKI_HAV_US_PAX_YES'));
  // A yes alone is not enough: the certification has to be ticked before Continue works.
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press(/I certify/, 'checkbox');
  await press('Continue');
  await press(/Journalism/, 'radio');
  await press('Save');
  await second.hasReturned();
  screen.unmount();

  const third = show('TYPE_OF_STAY_HAVANA');
  await press('Use for all passengers', 'checkbox');
  await press('Save');
  await third.hasReturned();
  const taok = { isUSPerson: true, selectionOption: '3' };
  expect(sent()[0]).toEqual([
    { passengerNameNumber: LUIS, taok: { isUSPerson: false, selectionOption: '' } },
  ]);
  // The third update holds both passengers with the same answer, which also replaces the earlier
  // no of Luis.
  expect(sent()[2]?.map((each) => each.taok)).toEqual([taok, taok]);
});

// With the passport still owed, the screen offers a way to add one in place of the declaration.
// The form closes once the passport is sent, and the update holds no declaration.
test('the declaration for Havana waits until the airline has the passport', async () => {
  changeCheckin({ code: 'HAVA27', passenger: ANA, missing: ['PASSPORT'] }, backend.world);
  await holdTrip('HAVA27');
  const { hasReturned } = show('TYPE_OF_STAY_HAVANA');
  await press('Add a passport');
  await scanPassport();
  await press('Save');
  await hasReturned();
  expect(sent()).toMatchObject([[{ passport: { number: 'G12345678' } }]]);
});

// Confirming this form makes no request. The tick is kept under Ana's name number in the draft,
// the only trace that it was done.
test('the entry form is the traveller’s word: nothing is sent, and it stays in the draft', async () => {
  changeCheckin({ code: 'GRUP26', passenger: ANA, missing: ['e-Ticket'] }, backend.world);
  await holdTrip('GRUP26');
  const { hasReturned } = show('e-Ticket');
  await screen.findByText('Open the form');
  await press('I’ve filled in the form', 'checkbox');
  await press('Confirm');
  await hasReturned();
  expect([sent(), draftsOf('GRUP26')]).toEqual([[], '{"01.01":{"immigrationFormFilled":true}}']);
});

/**
 * Runs the hook inside a screen and draws nothing, as void makes the component return undefined.
 */
const Verifying = () => void useLegVerification();

describe('a member', () => {
  // An expected list has to match in length even with toMatchObject, so this proves a single
  // update for Ana alone, marked as coming from the profile.
  test('has her own passport and number sent without asking, and nothing of a namesake of her companion', async () => {
    await logIn();
    await holdTrip('INTL25');
    renderAppHook(() => useLegVerification());
    await screen.findByText(translate('TH_FFNASSOC_TOAST_SUCCESSFUL'));
    await settle();
    expect(updates()).toMatchObject([
      {
        isUpdateWithProfile: true,
        passengers: [{ passengerNameNumber: ANA, passport: { number: 'A1234567' } }],
      },
    ]);
  });

  test('is told once her number is in the trip', async () => {
    await logIn();
    await holdTrip('INTL25');
    renderScreen(<Verifying />);
    expect(await screen.findByText('The member number is on this trip now')).toBeTruthy();
  });

  // Only the association service is struck here. The notice has to appear exactly when the number
  // did arrive, so both a false success and a lost one fail.
  underEachFault(
    'is told so only if it is there',
    { service: 'ffnassociation', takesSilence: true, writes: true },
    async ({ isHandled, strike }) => {
      await logIn();
      await holdTrip('INTL25');
      // Her documents would bring the number along.
      backend.next('updateDocuments', { status: 500, times: 9 });
      strike();
      renderScreen(<Verifying />);
      // Waits for the one request and then for everything to settle, since the absence of a notice
      // means nothing before that.
      await waitFor(() => expect(backend.calls('ffnassociation')).toHaveLength(1));
      await settle();
      expect(screen.queryByText('The member number is on this trip now') !== null).toBe(isHandled);
    },
  );

  // The canned answer is a success that leaves PASSPORT in fieldsUpdate each time, which would
  // invite sending without end.
  test('has the same sent three times at most', async () => {
    await logIn();
    await holdTrip('INTL25');
    const body = { passengers: [{ passengerNameNumber: ANA, fieldsUpdate: ['PASSPORT'] }] };
    backend.next('updateDocuments', { status: 200, body, times: 9 });
    renderAppHook(() => useLegVerification());
    await waitFor(() => expect(updates().length).toBeGreaterThanOrEqual(3));
    // Five more rounds give a fourth attempt the time to show up, if there were one.
    for (let round = 0; round < 5; round++) await settle();
    // The first also carried her number, which has arrived.
    expect(sent().filter(([ana]) => !ana?.ffNumber)).toHaveLength(3);
  });

  // Two requests run side by side: the profile is saved while the airline's answer is held back.
  // The form has to stay open until the second one is released.
  test('is asked before her passport is replaced, and the form waits for the airline, not for the profile', async () => {
    await logIn();
    await holdTrip('INTL25');
    const { hasReturned, route } = show('PASSPORT');
    await screen.findByText('We filled this in from your profile');
    await type('Passport number', 'N7654321');
    await press('Save to my profile for next time', 'checkbox');
    // Has to be in place before Save, or the answer could come before it can be held.
    const release = holdAnswers('updateDocuments');
    await press('Save');
    await press('Replace and continue');
    await screen.findByText('Passport saved to your profile');
    await settle();
    expect(route()).toBe('Documents');
    await release();
    await hasReturned();
    const saved = backend.calls().findLast(({ method }) => method === 'PUT')?.body;
    // The id p1 goes out with the new number, so the stored passport is changed and no second one
    // is added.
    expect(saved).toMatchObject({ data: { passport: [{ _meta: { id: 'p1' }, number: 'N7654321' }] } });
  });

  // The box is ticked on the passport form, but the companion is saved at the end, with the visa
  // from the next form included. The birth date is 1987-11-02 and not the 1990-05-14 of the
  // scanned lines.
  test('keeps a passenger as a companion, with the documents of the whole walk', async () => {
    await logIn();
    changeCheckin({ code: 'INTL25', passenger: LUIS, missing: ['VISA_US'] }, backend.world);
    await holdTrip('INTL25');
    const { hasReturned } = show('PASSPORT', LUIS);
    await scanPassport();
    await press(/Save Luis as a companion/, 'checkbox');
    await press('Next: visa');
    await type('Visa number', 'V1234567');
    await pickDate('Expiration date', inYears(3));
    await press('Save');
    await hasReturned();
    const saved = backend
      .calls()
      .findLast(({ method, path }) => method === 'POST' && path.endsWith('/profile'))?.body;
    expect(saved).toMatchObject({
      data: {
        travelers: [
          {
            dateOfBirth: '1987-11-02',
            passports: [{ number: 'G12345678' }],
            visas: [{ visaNumber: 'V1234567' }],
          },
        ],
      },
    });
  });
});
