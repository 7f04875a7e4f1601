/*
 * Renders the contact screen twice, first with no storefront data put in the query cache and then
 * with one contact, and checks the message and the address that is dialled.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { queryClient } from '@/core/cache/queryClient';
import { renderScreen } from '@/testing/render';
import { ContactView } from './ContactView';

const open = () => renderScreen(<ContactView route={{}} />);

test('each number is dialled without its blanks; without any, the screen says so', () => {
  open();
  expect(screen.getByText(/couldn’t load our phone numbers/)).toBeTruthy();
  screen.unmount();

  const dial = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const contact = [{ code: 'MX', country: 'Mexico', phone: '+52 55 5555 0133' }];
  queryClient.setQueryData(['storefront', 'en'], { contact });
  open();
  fireEvent.press(screen.getByText('Mexico'));
  expect(dial).toHaveBeenCalledWith('tel://+525555550133');
});
