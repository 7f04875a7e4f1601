import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { AppContent } from '@/app/App';
import { startUp } from '@/app/startup/startUp';
import { getStore } from '@/core/store/access';
import { setOnboarding } from '@/member/store/profileSlice';

const slow = { timeout: 8000 };

test('links that reach the open app show one trip after the other, and back lies the list', async () => {
  const listeners: ((event: { url: string }) => void)[] = [];
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove: () => undefined } as ReturnType<typeof Linking.addEventListener>;
  });
  const follow = (url: string) =>
    act(async () => {
      for (const listener of listeners) listener({ url });
    });

  startUp();
  getStore().dispatch(setOnboarding(true));
  render(<AppContent />);
  await screen.findByLabelText('My trips', {}, slow);

  await follow('zenqoraapp://reravozoz/CKIN02/GARCIA');
  expect(await screen.findByText(/^Mexico City to Cancún/, {}, slow)).toBeTruthy();
  await follow('zenqoraapp://reravozoz/DELY05/GARCIA');
  expect(await screen.findByText(/^Mexico City to Monterrey/, {}, slow)).toBeTruthy();

  fireEvent.press(screen.getByLabelText('Back'));
  expect(await screen.findByLabelText('Add a trip')).toBeTruthy();
  expect(screen.queryByText(/^Mexico City to/)).toBeNull();
}, 30_000);
