/*
 * Restarts the app before and after an answer to see when the privacy question returns.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderApp, restart } from '@/testing/app';

// Jest hoists this above the imports; the other device exports stay real.
jest.mock('@/platform/device', () => ({ ...jest.requireActual('@/platform/device'), isAndroid: true }));

test('on Android the question on usage data comes at every start until it is answered', async () => {
  await renderApp();
  await screen.findByText('Your privacy');
  await restart();
  await screen.findByText('Your privacy');
  fireEvent.press(screen.getByText('Continue'));
  await restart();
  expect(screen.queryByText('Your privacy')).toBeNull();
});
