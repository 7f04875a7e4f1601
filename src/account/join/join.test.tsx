import { MEMBERS } from '@backend/fixtures/members';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { logIn } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import EnrollmentBottomSheet from './EnrollmentBottomSheet';

const TITLE = 'This trip could earn you points';

const show = async (code: string) => {
  const addedTrip = await addTrip(code);
  return renderScreen(<EnrollmentBottomSheet addedTrip={addedTrip} />);
};

test('a guest who travels alone is invited once, and can decline', async () => {
  const { unmount } = await show('JOIN32');
  expect(await screen.findByText(TITLE)).toBeTruthy();
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.getByText(/unless you join within six months/)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Not now' }));
  await waitFor(() => expect(screen.queryByText(TITLE)).toBeNull());

  unmount();
  await show('JOIN32');
  await waitFor(() => expect(backend.calls('enrollmentApp')).toHaveLength(1));
  expect(screen.queryByText(TITLE)).toBeNull();
});

test.each([
  ['a member', 'JOIN32', 0],
  ['a party', 'RTOK01', 0],
  ['somebody whose address has an account', 'CKIN02', 1],
  ['somebody whose address could not be checked', 'JOIN32', 1],
])('%s is not invited', async (who, code, checks) => {
  if (who === 'a member') await logIn(MEMBERS.G.accountNumber);
  if (who.endsWith('checked')) backend.next('enrolmentCode', { status: 500 });
  await show(code);
  await waitFor(() => expect(backend.calls('enrolmentCode')).toHaveLength(checks));
  for (let round = 0; round < 3; round += 1) await settle();
  expect(screen.queryByText(TITLE)).toBeNull();
  expect(backend.calls('enrollmentApp')).toEqual([]);
});
