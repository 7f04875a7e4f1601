/*
 * Makes screens, a modal, a block and a sheet throw while they are drawn, and checks what is left
 * standing. `breakAt` breaks real screens through the text they look up, while `Broken` is a child
 * that throws by itself. Both ways end in an error boundary, whose report is read back from
 * `vendorLog` by `reported`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { createRef } from 'react';
import { Text } from 'react-native';
import { translation } from '@/core/copy/translation';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { vendorLog } from '@/platform/vendorLog';
import { renderApp } from '@/testing/app';
import { renderScreen } from '@/testing/render';
import { addTrip } from '@/testing/trips';

const CRASHED = 'Something went wrong on our side';
const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));
const reported = () => vendorLog.of('monitoring', 'recordCustomEvent').map(({ args }) => args[0]);

/** Whatever draws this text throws. */
function breakAt(copyId: string): void {
  // Keeps the real lookup before the spy takes its place. Other ids still get their text through
  // it; calling `translation.find` inside the mock would call the mock again without end.
  const lookUp = translation.find;
  jest.spyOn(translation, 'find').mockImplementation((id) => {
    if (id === copyId) throw new TypeError('gate.trim is not a function');
    return lookUp(id);
  });
}

function Broken(): ReactNode {
  throw new TypeError('title.trim is not a function');
}

// React writes caught render errors to the console, which would fill the test output. The restore
// afterwards also takes back the spy of `breakAt`.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => undefined));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['the passenger screen', /^Ana Sof/, 'CKI_BOARDINGPASS_ETICKET', 'appGenericPASSENGER_DETAILS'],
  ['a modal', 'ana@example.com', 'TH_CONTACT_TITLE', 'appGenericModal'],
])(
  'a crash of %s is reported, told in plain words, and leads back to the trip',
  async (_, way, copyId, event) => {
    await renderApp();
    await addTrip('RTOK01');
    await press('My trips');
    await press('RTOK01');
    // Comes after the trip has been drawn, so the crash strikes what the next press opens and
    // there is a whole screen to go back to.
    breakAt(copyId);
    await press(way);
    await screen.findByText(CRASHED);
    expect(screen.queryByText(/TypeError|trim/)).toBeNull();
    await press('Back');
    expect(await screen.findByText('ana@example.com')).toBeTruthy();
    expect(screen.queryByText(CRASHED)).toBeNull();
    expect(reported()).toContain(event);
  },
);

test('a block and a sheet that crash leave their screen standing', async () => {
  const sheet = createRef<SheetModalControls>();
  renderScreen(
    <>
      <Text>Gate 46</Text>
      <FailsAlone name="Advert">
        <Broken />
      </FailsAlone>
      <CustomBottomSheetModal ref={sheet} renderChildren={<Broken />} />
    </>,
  );
  // The sheet does not draw its children until it is presented. The crashed block shows no message
  // of its own, so the text found after `present` comes from the sheet.
  expect(screen.queryByText(CRASHED)).toBeNull();
  await act(async () => sheet.current?.present());
  expect(screen.getByText(CRASHED)).toBeTruthy();
  await press('Close');
  expect(screen.getByText('Gate 46')).toBeTruthy();
  expect(reported()).toEqual(expect.arrayContaining(['appGenericAdvert', 'appGenericSheet']));
});
