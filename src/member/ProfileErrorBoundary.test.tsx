/*
 * Renders a child that throws inside the boundary and checks both results: the error view under
 * the given test id, and the event that reaches the monitoring log.
 */
import { screen, waitFor, within } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { vendorLog } from '@/platform/vendorLog';
import { renderScreen } from '@/testing/render';
import { ProfileErrorBoundary } from './ProfileErrorBoundary';
import { setProfileData } from './store/profileSlice';

const Broken = () => {
  throw new Error('Broken');
};

// A route that is no named profile screen, such as SignUpConfirmation, is counted under an empty
// name.
test.each([
  ['AboutMe', 'AboutMe', 'ZQR'],
  ['OTPCode', 'OTPCode', ''],
  ['SignUpConfirmation', '', ''],
])('a crash of %s is counted without the member’s record', async (route, name, flow) => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  store.dispatch(setProfileData({ member: { name: 'ANA SOFIA' } }));
  renderScreen(
    <ProfileErrorBoundary screen={route} testID="crash">
      <Broken />
    </ProfileErrorBoundary>,
  );
  within(screen.getByTestId('crash')).getByText('Something went wrong on our side');
  // The log is polled until the event appears, and `profileData: true` shows that only the
  // record's presence is sent.
  await waitFor(() =>
    expect(vendorLog.of('monitoring', 'recordCustomEvent').map(({ args }) => args)).toContainEqual([
      'appViews',
      name,
      expect.objectContaining({ crashData: '""', flow, profileData: true }),
    ]),
  );
});
