/*
 * Renders the activity screen against the test backend for a member who has logged in. One case
 * runs under faults of the statement service and checks that a failure offers another try instead
 * of an empty list. The other changes the member's points, then chooses an older month and checks
 * both the list and the request that was sent.
 */
import { memberOf } from '@backend/members/members';
import { changePoints } from '@backend/members/movements';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { LUIS, logIn } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import { countOf, currentMonth, monthOf } from './months';
import { RewardsActivity } from './RewardsActivity';

underEachFault(
  'a statement that cannot be had is never an empty one, and another try brings it',
  { service: 'fetchActivityProfile' },
  async ({ mend, strike }) => {
    strike();
    await logIn(LUIS);
    renderScreen(<RewardsActivity />);
    // The button may come late, and the library's default wait of one second could end before it.
    const retry = await screen.findByRole('button', { name: 'Try again' }, { timeout: 60_000 });
    expect(screen.queryByText('No activity in these months')).toBeNull();
    mend();
    fireEvent.press(retry);
    fireEvent.press(await screen.findByText('MEX – GDL'));
    await waitFor(() => expect(screen.getAllByText('-1,500')).toHaveLength(2));
    expect(screen.getByText('1390000012346')).toBeTruthy();
  },
);

test('what was paid in points stands in the statement of the months that are chosen', async () => {
  await logIn(LUIS);
  const luis = memberOf(LUIS, backend.world);
  if (luis) changePoints(luis, -345, 'RTOK01', backend.world);
  renderScreen(<RewardsActivity />);
  expect(await screen.findByText('-345')).toBeTruthy();
  expect(await screen.findByText('12,000')).toBeTruthy();

  // Counting in months carries over the year: five before 2026-03 is 2025-10.
  const month = monthOf(countOf(currentMonth(Date.now())) - 5);
  // A day without a time is read as UTC; the first of the month would fall into the month before
  // in zones behind UTC.
  const name = new Date(`${month}-15`).toLocaleDateString('en-US', { month: 'long', year: 'numeric' });
  fireEvent.press(screen.getByRole('button', { name: /^Choose the months/ }));
  fireEvent.press(await screen.findByRole('radio', { name }));
  expect(screen.getByRole('button', { name: 'Show activity' })).toBeDisabled();
  // The first press sets only the start, so the button stays disabled; pressing the same month
  // again makes it the end too.
  fireEvent.press(screen.getByRole('radio', { name }));
  fireEvent.press(screen.getByRole('button', { name: 'Show activity' }));
  expect(await screen.findByText('MEX – JFK')).toBeTruthy();
  await waitFor(() => expect(screen.queryByText('-345')).toBeNull());
  const [year, number] = month.split('-');
  expect(backend.calls('fetchActivityProfile').at(-1)?.query.startDate).toBe(`01/${number}/${year}`);
});
