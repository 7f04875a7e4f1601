import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Surroundings } from '@/core/testing';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { vendorLog } from '@/platform/vendorLog';
import '../store/store';
import AncillariesStack from './AncillariesStack';

const ref = createNavigationContainerRef<Record<string, object | undefined>>();

test('extras open with the seats; each screen of a payment is recorded as a view', async () => {
  render(
    <Surroundings>
      <ThemeScope name="dark">
        <NavigationContainer ref={ref}>
          <AncillariesStack />
        </NavigationContainer>
      </ThemeScope>
    </Surroundings>,
  );
  expect(ref.getCurrentRoute()?.name).toBe('MANAGE_SEATS_STACK');

  await act(async () => ref.navigate('PAYMENT_STACK'));
  expect(await screen.findByText('Review and pay')).toBeTruthy();
  await act(async () => ref.navigate('PaymentMethod'));
  await act(async () => ref.navigate('PaymentConfirmationDetails'));
  const views = () =>
    vendorLog
      .of('monitoring', 'recordCustomEvent')
      .flatMap(({ args: [type, name] }) => (type === 'appViews' ? name : []));
  await waitFor(() => expect(views()).toEqual(['ReviewAndPay', 'PaymentMethod', 'PaymentConfirmation']));
});
