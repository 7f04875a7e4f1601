/*
 * Checks what the privacy sheet stores and what it sends to monitoring. The sheet is opened
 * through open, kept returns the raw string in storage, and recorded lists the shared values in
 * order of sending.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { vendorLog } from '@/platform/vendorLog';
import { renderScreen } from '@/testing/render';
import { TermsAndConditionsBottomSheetCompt } from './TermsAndConditionsBottomSheetCompt';
import { getCachedTermsPreferences, TOGGLE_PRIVACY } from './termsPreferences';

const open = async (isSetting = false) => {
  vendorLog.clear();
  renderScreen(<TermsAndConditionsBottomSheetCompt isSetting={isSetting} />);
  // Lets the storage read and the state update it causes finish; before that no switch is
  // rendered.
  await act(async () => undefined);
};

const kept = () => storage.getItem(TOGGLE_PRIVACY);
const recorded = () =>
  vendorLog
    .of('monitoring', 'recordCustomEvent')
    .map(({ args }) => (args[2] as { shareInformation: string }).shareInformation);

test('seeing the question is no answer yet, and an earlier no stays a no', async () => {
  expect(await getCachedTermsPreferences(TOGGLE_PRIVACY, null)).toBeNull();
  await open();
  expect(await kept()).toBeNull();

  fireEvent(screen.getByRole('switch'), 'valueChange', false);
  await waitFor(async () => expect(await kept()).toBe('false'));
  // One 'true' only: reading the fallback leaves the value at true, so nothing more is recorded
  // until the switch moves.
  expect(recorded()).toEqual(['true', 'false']);
  screen.unmount();

  await open();
  expect(screen.getByRole('switch').props.value).toBe(false);
  // The log was cleared on reopening, so both entries are new: 'true' is the default before the
  // read, 'false' the stored answer.
  expect(recorded()).toEqual(['true', 'false']);
  expect(await kept()).toBe('false');
});

test('as a setting it is only closed, which answers nothing', async () => {
  await open(true);
  expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await act(async () => undefined);
  expect(await kept()).toBeNull();
});
