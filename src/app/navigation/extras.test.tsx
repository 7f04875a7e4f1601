import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { queryClient } from '@/core/cache/queryClient';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { vendorLog } from '@/platform/vendorLog';
import { store } from '../store/store';
import AncillariesStack from './AncillariesStack';

const ref = createNavigationContainerRef<Record<string, object | undefined>>();

test('extras open with the seats; each screen of a payment is recorded as a view', async () => {
  render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <ThemeScope name="dark">
          <NavigationContainer ref={ref}>
            <AncillariesStack />
          </NavigationContainer>
        </ThemeScope>
      </QueryClientProvider>
    </Provider>,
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
