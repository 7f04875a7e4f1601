/*
 * Runs the rewards screen against a simulated backend, from login to what is shown and recorded.
 * The tests cover a reward that leads to a website, one whose target can't be opened, and a retry
 * after a failed request.
 */
import { redemptionsContent } from '@backend/loyalty/redemptionsContent';
import { screen, waitFor } from '@testing-library/react-native';
import { vendorLog } from '@/platform/vendorLog';
import { backend } from '@/testing/backend';
import { LUIS, logIn } from '@/testing/member';
import { press } from '@/testing/press';
import { renderScreen } from '@/testing/render';
import { recordedAs } from '@/testing/vendors';
import { RedeemableRewards } from './RedeemableRewards';

test('rewards say what they cost and what is missing, and a shop is opened after a question', async () => {
  await logIn(LUIS);
  renderScreen(<RedeemableRewards />);
  expect(await screen.findByText('2,655 more to your next goal')).toBeTruthy();
  expect(screen.getByText('11,655 to go')).toBeTruthy();
  expect(screen.queryByText('A free bag')).toBeNull();

  await press('Go to the shop');
  expect(await screen.findByText('Continue on our website')).toBeTruthy();
  // The click is logged some time after the press, so the log is polled until the entry is there.
  await waitFor(() => expect(vendorLog.of('analytics', 'logEvent')).toHaveLength(1));
  expect(vendorLog.of('analytics', 'logEvent')[0]?.args).toMatchObject([
    'outbound_click',
    { sub_funnel_name: 'Redemptions', zqr_tier: 'Gold', pnr: 'NA' },
  ]);
  // The hook hands one tier to both records, yet they spell it differently: "Gold" above and
  // "GOLD" here.
  expect(recordedAs('countEvent')).toMatchObject([{ eventName: 'redeemCta', tier: 'GOLD' }]);
});

test('a reward that leads nowhere says so', async () => {
  const content = redemptionsContent('en', String);
  // Only the target changes; the action type stays, so the press takes its usual path and fails at
  // the end of it.
  const cards = content.cards.map((card) => ({ ...card, actionable: 'NOWHERE' }));
  backend.next('fetchRedemptions', { body: [{ ...content, cards }] });
  await logIn(LUIS);
  renderScreen(<RedeemableRewards />);
  await press('Find a flight');
  expect(await screen.findByText(/couldn’t open this reward/)).toBeTruthy();
  // The press is counted before the action runs, so a failed one counts too.
  expect(recordedAs('countEvent')).toHaveLength(1);
});

test('rewards that did not come can be asked for at once', async () => {
  // Queued before the login, so that the first request for redemptions meets the failure.
  backend.next('fetchRedemptions', { status: 500 });
  await logIn(LUIS);
  renderScreen(<RedeemableRewards />);
  await press('Try again');
  expect(await screen.findByText('Gift cards')).toBeTruthy();
});
