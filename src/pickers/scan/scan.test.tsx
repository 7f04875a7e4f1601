/*
 * Checks the reading of machine-readable lines, and then the way from a form into the scanner and
 * back. The first part calls `readLines` directly with variations of one passport. The second
 * opens the real modals through `openScanner`, where the typed scanner takes the camera's place,
 * and looks at which callbacks were told and which route is left.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { modalContents } from '@/app/modals/contents';
import { FullModalWrapper } from '@/app/modals/FullModalWrapper';
import { translate } from '@/core/copy/translate';
import { provideModalContents } from '@/core/navigation/modalContents';
import { useNavigation } from '@/core/navigation/navigation';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import { renderAppHook } from '@/testing/render';
import { openScanner } from './openScanner';
import { readLines } from './readLines';

/**
 * 44 signs, the length of one passport line. Alone it matches none of the accepted totals of 72,
 * 88 and 90, which makes it the unreadable case below.
 */
const NAME = 'P<MEXGARCIA<<ANA<SOFIA<<<<<<<<<<<<<<<<<<<<<<';
/**
 * The 6 after G12345678 and the 2 after 350501 are their check digits. Changing a sign before
 * either of them without changing the digit empties that one field.
 */
const PASSPORT = `${NAME}\nG123456786MEX9005145F3505012<<<<<<<<<<<<<<00`;
const READ = {
  documentNumber: 'G12345678',
  expirationDate: '2035-05-01',
  issueCountry: 'MEX',
  nationality: 'MEX',
};

// The replacements keep the length, or the lines would not be read at all: "MEX" becomes "D<<",
// not "D". `replace` changes the first match only, so the visa gets another issuer and keeps its
// nationality, and "6MEX" is found only in the second line.
test.each([
  ['a passport', PASSPORT, READ],
  ['in small letters and one line', PASSPORT.replace('\n', ' ').toLowerCase(), READ],
  ['a smudged number', PASSPORT.replace('G123', 'G124'), { ...READ, documentNumber: '' }],
  ['a smudged expiry', PASSPORT.replace('350501', '360501'), { ...READ, expirationDate: '' }],
  ['a visa', PASSPORT.replace('P<MEX', 'VNUSA'), { ...READ, issueCountry: 'USA' }],
  [
    'Germany, which writes one letter',
    PASSPORT.replaceAll('MEX', 'D<<'),
    { ...READ, issueCountry: 'DEU', nationality: 'DEU' },
  ],
  ['a code that is no country', PASSPORT.replace('6MEX', '6XXA'), { ...READ, nationality: '' }],
  ['half a passport', NAME, undefined],
])('reads %s', (_case, lines, read) => expect(readLines(lines)).toEqual(read));

/**
 * Waits for the text field, since the typed scanner is loaded lazily and is not there when
 * `openScanner` resolves. `route` is a function so that it tells the route at the time of asking.
 */
async function open(customGoBack?: () => void) {
  provideModalContents(modalContents);
  const screens = { Modal: ModalWrapper, FullModal: FullModalWrapper };
  const { result, navigation } = renderAppHook(() => useNavigation(), { screens });
  const told = { onCapture: jest.fn(), onManualCapture: jest.fn(), onScanningTipsClose: jest.fn() };
  await act(() => openScanner(result.current, { documentType: 'PASSPORT', customGoBack, ...told }));
  await screen.findByLabelText(translate('CKI_SCANNER_TYPED_LINES'));
  return { ...told, route: () => navigation.getCurrentRoute()?.name };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the form gets what was read, after a look at the tips', async () => {
  const leaveForm = jest.fn();
  const { onCapture, onScanningTipsClose, route } = await open(leaveForm);
  press(translate('CKI_SCAN_TIPS_TITLE_MODAL'));
  await screen.findByText(translate('CKI_SCAN_TIPS_TIP_ONE', { document: 'passport' }));
  press(translate('GENERAL_CLOSE'));
  // Exactly once: closing and the listener for leaving must not both tell the opener.
  expect(onScanningTipsClose).toHaveBeenCalledTimes(1);

  // Nothing is typed yet, so this press shows the notice. The later check for a single call proves
  // that it captured nothing.
  press(translate('CKI_SCANNER_SCAN'));
  screen.getByText(translate('CKI_SCANNER_TYPED_UNREAD'));
  fireEvent.changeText(screen.getByLabelText(translate('CKI_SCANNER_TYPED_LINES')), PASSPORT);
  press(translate('CKI_SCANNER_SCAN'));
  expect(onCapture.mock.calls).toEqual([[READ]]);
  // A capture closes the modal directly, even though `customGoBack` was given.
  expect(leaveForm).not.toHaveBeenCalled();
  expect(route()).toBe('Tested');
});

test('who would rather type is back in the form', async () => {
  const { onManualCapture, route } = await open();
  press(translate('CKI_SCANNER_ENTER_MANUALLY'));
  expect(onManualCapture).toHaveBeenCalledTimes(1);
  expect(route()).toBe('Tested');
});
