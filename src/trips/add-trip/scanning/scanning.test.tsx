/*
 * Drives the add-trip modal with a mocked scanner to see what a captured passport changes on
 * screen, and counts the scanner texts for each language. The storefront flags are set before
 * rendering, and the capture event is fired by hand because the mock is a plain View that reads
 * nothing.
 */
import { changeStorefront } from '@backend/control';
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { translate } from '@/core/copy/translate';
import { getMapNativeCopies } from '@/pickers/scan/getMapNativeCopies';
import { backend } from '@/testing/backend';
import { renderScreen } from '@/testing/render';
import AddTripModalComponent from '../AddTripModalComponent';

// A phone that carries the scanner, whose owner refuses the camera when asked.
jest.mock('@/platform/scan', () => ({
  ...jest.requireActual('@/platform/scan'),
  scanner: {
    // Both the check and the request answer no, which brings up the camera notice that the test
    // waits for first.
    checkPermission: async () => false,
    requestPermission: async () => false,
    View: jest.requireActual('react-native').View,
  },
}));

function Modal() {
  useStorefront(true);
  return <AddTripModalComponent navigation={useNavigation()} isIropsDeeplink />;
}

/**
 * The mock has no role or label to search by, so the scanner is found by its capture prop. An
 * empty result means that none is mounted.
 */
const scanners = () => screen.root.findAll(({ props }: { props: object }) => 'onDocumentCaptured' in props);

test('a scanned passport is shown, and the form stays as it was', async () => {
  changeStorefront({ showScanExpAddTrip: true, showPassportScanner: true }, backend.world);
  renderScreen(<Modal />);
  await screen.findByText(translate('TH_ADD_TRIP_NO_CAMERA'));
  expect(screen.queryByText(translate('TH_ADD_TRIP_DESC'))).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: translate('CKI_SCANNER_SCAN_PASSPORT') }));
  // Another kind of document asks for the camera anew.
  await act(async () => undefined);
  const read = {
    documentNumber: 'G123',
    expirationDate: '2031-05-01',
    issueCountry: 'MX',
    nationality: 'MX',
  };
  const [scanner] = scanners();
  if (!scanner) throw new Error('The scanner has not opened');
  // The extra target is absent from the JSON expected below, so the test also proves that it is
  // dropped on the way.
  fireEvent(scanner, 'documentCaptured', { nativeEvent: { ...read, target: 7 } });

  screen.getByText(JSON.stringify({ ...read, documentType: 'PASSPORT' }));
  expect(scanners()).toEqual([]);
  // The pattern matches any non-empty value, so null means that the scan filled in no field.
  expect(screen.queryByDisplayValue(/./)).toBeNull();
});

test.each([
  ['en', 21],
  ['es', 21],
  ['fr', 0],
])('the scanner gets in %s %i texts', (language, count) => {
  const copies = Object.entries(getMapNativeCopies(language));
  // Only non-empty texts count, so a language with blank scanner entries gives 0 just like one
  // without them.
  expect(copies.filter(([id, text]) => id.startsWith('CKI_SCANNER') && text)).toHaveLength(count);
});
