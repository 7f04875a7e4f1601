/*
 * Exercises the document screens from the traveller's hub down to what the backend has saved:
 * editing, choosing a default, duplicates, scanning, deleting and failing requests. Most tests
 * open the profile, act through the visible texts and then compare both the screen and the saved
 * profile, or the list of write calls. Faults are switched on and off within a test, so the order
 * of strike, press and mend is part of what is tested.
 */
import { FAULTS } from '@backend/faults';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readFrame } from '@/platform/frame';
import type { CapturedDocument } from '@/platform/scan';
import { backend } from '@/testing/backend';
import { pickDate } from '@/testing/dates';
import { underEachFault, underFault } from '@/testing/faults';
import { LUIS, logIn } from '@/testing/member';
import { renderAppHook, renderScreen } from '@/testing/render';
import { TravelInformation } from '../TravelInformation';
import { answer, choose, chooseFromMenu, openProfile, press, pull, saved, type, writes } from '../testing';
import { usePassportScanController } from './usePassportScanController';

/**
 * In fact two years ahead: during 2030 it gives 2032-05-01. Even on 31 December that leaves
 * sixteen months, so the date is neither expired nor within the six months that bring up a
 * warning.
 */
const NEXT_YEAR = `${new Date().getFullYear() + 2}-05-01`;
const SAVED = 'Saved to your profile';

/**
 * The document numbers in the order they appear, found as one capital letter and seven or eight
 * digits. The children of a text may be nested and hold a false from a condition: [['A1234567',
 * false]] joins to 'A1234567false', and the replacement leaves 'A1234567'.
 */
const rows = (): string[] =>
  screen
    .getAllByText(/^[A-Z]\d{7,8}$/)
    .map(({ props }) => [props.children].flat(2).join('').replace('false', ''));
/**
 * Reads the saved profile and not the screen; undefined means that the passport is gone.
 */
const passport = (id: string) => saved().passport?.find(({ _meta }) => _meta?.id === id);

// The order, the default mark and the scanned flag are checked together, because one save must
// keep the first two and reset the third. The last line also proves that a single write was
// enough.
test('an edited passport stays first and the default, and counts as typed', async () => {
  await openProfile();
  screen.getByText('Expires within 6 months');
  fireEvent.press(screen.getByText('2 passports'));
  await press('Mexico');
  await choose('Nationality', 'Spain');
  await press('Save', 'Save');
  await screen.findByText(SAVED);
  expect(rows()).toEqual(['A1234567', 'B7654321']);
  expect(passport('p1')).toMatchObject({ nationality: 'ESP', primary: true, scannedPassport: false });
  expect(writes()).toEqual(['updateProfile']);
});

test('a scanned passport that is saved as it is stays verified', async () => {
  await openProfile();
  await press('Passport', 'Mexico', 'Save');
  await screen.findByText(SAVED);
  expect(passport('p1')).toMatchObject({ scannedPassport: true });
});

// The number is overwritten with 'X' and left unsaved before the menu is used. Finding 'B7654321'
// afterwards shows that the typed text did not leak into the request, and the new order shows that
// the default moves to the front.
test('making a passport the default sends what is stored, not what is half typed', async () => {
  await openProfile();
  await press('Passport', 'United States');
  type('Passport number', 'X');
  chooseFromMenu('SET_DEFAULT');
  await answer('Make default');
  await screen.findByText(SAVED);
  expect(passport('p2')).toMatchObject({ number: 'B7654321', primary: true });
  expect(rows()).toEqual(['B7654321', 'A1234567']);
});

// The first Save is stopped by the missing fields, the second by the duplicate. The number is
// typed in lower case with a space on purpose: the field capitalises it and removes spaces, so it
// has to be recognised as U12345678.
test('neither an incomplete visa nor a second copy of one is sent', async () => {
  await openProfile();
  await press('Visa', 'Add a visa', 'Enter the details', 'Save');
  await answer('OK');
  screen.getByText('Choose the country that issued the visa');
  type('Visa number', 'u1234 5678');
  await choose('Issuing country', 'United States');
  await pickDate('Expiration date', NEXT_YEAR);
  await press('Save');
  await screen.findByText('This visa is already saved');
  expect(writes()).toEqual([]);
});

underEachFault(
  'a permanent residence is added once',
  { service: 'postProfile', writes: true },
  async ({ isHandled, mend, strike }) => {
    // LUIS is used where a test needs a first document: the row opens the page for adding one
    // instead of a list.
    await openProfile(LUIS);
    await press('Residence card', 'Enter the details');
    type('Residence card number', 'R555');
    await choose('Issuing country', 'Canada');
    fireEvent(screen.getByRole('switch'), 'valueChange', true);
    // The fault starts only now, so that opening the profile and filling in the form are not hit
    // by it.
    strike();
    await press('Save');
    // For a fault that is not handled along the way the error must be shown and the typed number
    // kept, so that a second Save works without typing again.
    if (!isHandled) {
      await screen.findByText('Unexpected Error');
      expect(screen.queryByText(/Something went wrong on our side/)).toBeNull();
      screen.getByDisplayValue('R555');
      mend();
      await press('Save');
    }
    // Back at the hub, past the screen that asked how to add it.
    await screen.findByText('R555 | CAN');
    // Jest compares the length of an array here too, so this fails if the retry has stored the
    // card twice.
    expect(saved(LUIS).residenceDocumentDetails).toMatchObject([
      { expirationDate: '9999-01-01', permanentResident: true },
    ]);
  },
);

describe('scanning', () => {
  // Stands in for the camera: it waits until the scanner's modal is the current route, takes the
  // onCapture callback from its params and calls it with a reading. Fields in the second argument
  // replace the defaults, so a test names only what differs.
  async function scan(row: string, read: Partial<CapturedDocument>) {
    const navigation = await openProfile(LUIS);
    await press(row, 'Scan');
    await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Modal'));
    const { onCapture } = (navigation.getCurrentRoute()?.params ?? {}) as {
      onCapture: (read: object) => void;
    };
    // The capture comes before going back, as the form beneath has to receive the values; act lets
    // the resulting updates finish before the review is looked for.
    await act(async () => {
      onCapture({
        documentNumber: 'G12345678',
        expirationDate: NEXT_YEAR,
        issueCountry: 'MEX',
        nationality: 'MEX',
        ...read,
      });
      navigation.goBack();
    });
    screen.getByText('Did we read it right?');
  }

  // Each case gives the end of the test's name, the presses before Save and the expected scanned
  // flag. The saved values are the same in both, so the flag depends on the way taken and not on
  // whether anything was changed.
  test.each([
    ['saved from the review is verified', [], true],
    ['corrected by hand is not', ['Correct the details'], false],
  ])('a passport %s', async (_case, steps, scannedPassport) => {
    await scan('Passport', {});
    await press(...steps, 'Save');
    await screen.findByText('G12345678 | MEX');
    expect(saved(LUIS).passport).toMatchObject([
      { expirationDate: NEXT_YEAR, nationality: 'MEX', scannedPassport },
    ]);
  });

  // An empty issuing country is the only gap, so the number must not be asked for. Filling that
  // gap leaves the visa scanned, unlike correcting by hand.
  test('the review asks only for what could not be read', async () => {
    await scan('Visa', { issueCountry: '' });
    expect(screen.queryByLabelText('Visa number')).toBeNull();
    await choose('Issuing country', 'Canada');
    await press('Save');
    await screen.findByText('G12345678 | CAN');
    expect(saved(LUIS).visa).toMatchObject([{ scannedVisa: true }]);
  });

  test('closing a scanner that opened by itself leaves the form too', async () => {
    await openProfile(LUIS);
    await press('Passport', 'Scan');
    // The scanner and the page below it offer the same.
    await screen.findByLabelText('Machine-readable lines');
    await press('Enter the details myself');
    await screen.findByText('Add a passport');
  });
});

// The parameters must arrive unchanged, with only an empty typeScreen added; losing indexTraveler
// or metaId would open the form for somebody or something else.
test('typing a passport instead of scanning it is for the same traveller', () => {
  const params = { indexTraveler: 1, isUpdate: true, metaId: 'p1' };
  const { navigation, result } = renderAppHook(() => usePassportScanController({ params }), {
    screens: { PassportForm: () => null },
  });
  act(() => result.current.handleEnterManuallyClick());
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'PassportForm',
    params: { ...params, typeScreen: '' },
  });
});

describe('pulling a row aside', () => {
  // Half the width of the frame less 30: a width of 390 would give 165, so that a pull of 164 does
  // nothing and one of 166 asks.
  const limit = readFrame().width / 2 - 30;

  // Rows are counted from 0, so row 1 is the second passport, p2. Cancelling comes before
  // confirming, and the single deleteProfile at the end shows that the cancelled pull sent
  // nothing.
  test('asks beyond the limit only, and deletes only after a yes', async () => {
    await openProfile();
    await press('Passport');
    pull(1, limit - 1);
    expect(screen.queryByTestId('dialog')).toBeNull();
    pull(1, limit + 1);
    await answer('Cancel');
    pull(1, limit + 1);
    await answer('Delete passport');
    await waitFor(() => expect(passport('p2')).toBeUndefined());
    await press('Back');
    await screen.findByText('A1234567 | MEX');
    expect(writes()).toEqual(['deleteProfile']);
  });

  test('a deletion that fails says so, and the row is back', async () => {
    await openProfile();
    await press('Passport');
    backend.next('deleteProfile', { status: 500 });
    pull(1, limit + 1);
    await answer('Delete passport');
    // Has to be checked straight after the answer: the row is taken away before the failure is
    // reported and comes back later, so waiting for the dialog first could miss the gap.
    expect(rows()).toEqual(['A1234567']);
    await screen.findByTestId('dialog');
    await screen.findByText('B7654321');
  });
});

// An empty profile would offer 'Add a passport', which could lead someone to enter again what is
// already stored. The fault is struck before rendering, so that the first load of the screen meets
// it.
test('a profile that did not load is not shown as an empty one, and can be asked for again', async () => {
  await logIn();
  await underFault(FAULTS[0], 'fetchProfile', async ({ mend, strike }) => {
    strike();
    renderScreen(<TravelInformation />);
    await screen.findByText('We couldn’t load your travel documents.');
    expect(screen.queryByText('Add a passport')).toBeNull();
    mend();
    await press('Try again');
    await screen.findByText('2 passports');
  });
});
