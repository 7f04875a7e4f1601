/*
 * Drives the contact form and its update hook against a test backend whose answers can be made to
 * fail. Both the form's starting values and the request are built from the cached reservation, so
 * RTOK01 is stored before each test. The outcome is then read in several places: the message on
 * screen, the backend's own reservation, the recorded calls and log, and the app's cache.
 */
import { buildReservation } from '@backend/fixtures/trips';
import { reservationOf } from '@backend/reservations/reservations';
import { useNavigation } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { queryClient } from '@/core/cache/queryClient';
import type { Navigation } from '@/core/navigation/navigation';
import { vendorLog } from '@/platform/vendorLog';
import { readReservations, storeReservation } from '@/reservation/data/reservationCache';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { withoutPausesBetweenLooks } from '@/testing/payments';
import { renderScreen } from '@/testing/render';
import ContactInformationForm from './ContactInformationForm';
import { useUpdateContactInfo } from './useUpdateContactInfo';

withoutPausesBetweenLooks();

const EMAIL = 'sofia.new@example.com';
/**
 * What has to be left of FILLED_IN: the calling code 52 goes into a field of its own and the
 * spaces are dropped.
 */
const PHONE = '5587654321';
/** As phones fill it in. */
const FILLED_IN = '+52 55 8765 4321';

beforeEach(() => {
  storeReservation(buildReservation('RTOK01'));
});

/**
 * Takes its navigation from the surrounding navigator. One test registers it as a screen, so its
 * name is also the route name checked there.
 */
function Form() {
  const navigation = useNavigation<Navigation>();
  return <ContactInformationForm navigation={navigation} reservationCode="RTOK01" />;
}

/**
 * Finds the fields by what the reservation already has, so it throws if the form does not start
 * from the known contact. It only presses Save; the caller has to await the outcome.
 */
function fillIn(): void {
  renderScreen(<Form />);
  fireEvent.changeText(screen.getByDisplayValue('ana@example.com'), EMAIL);
  fireEvent.changeText(screen.getByDisplayValue('5555010210'), FILLED_IN);
  fireEvent.press(screen.getByText('Save'));
}

/**
 * Reads the backend's reservation, not the app's cache, so it shows what was really written. An
 * unknown passenger gives three undefined values instead of an error.
 */
const contactOf = (index: number) => {
  const { emails, phones } = reservationOf('RTOK01', backend.world)?.passengers[index]?.passengerInfo ?? {};
  return [emails?.[0], phones?.[0]?.countryCode, phones?.[0]?.number];
};

test('the first passenger gets the new address and number, and monitoring learns neither', async () => {
  fillIn();
  await screen.findByText('Your contact details are saved');
  expect(contactOf(0)).toEqual([EMAIL, '52', PHONE]);
  // The request names the first passenger alone, so the second keeps his address.
  expect(contactOf(1)[0]).toBe('luis@example.com');

  // A function, so that waitFor reads the log afresh on each try.
  const recorded = () => vendorLog.all().filter(({ args }) => args.includes('updateContact'));
  await waitFor(() => expect(recorded()).toHaveLength(1));
  expect(JSON.stringify(recorded())).toContain('RTOK01');
  expect(JSON.stringify(recorded())).not.toMatch(new RegExp(`${EMAIL}|${PHONE}`));
});

underEachFault(
  'it is saved if the reservation has it; else what was typed stays',
  { service: 'updateReservation', takesSilence: true, writes: true },
  async ({ isHandled, strike, mend }) => {
    // The fault has to be in place before fillIn presses Save.
    strike();
    fillIn();
    if (isHandled) {
      await screen.findByText('Your contact details are saved');
      // One call: the success was not reached by sending the update again.
      expect(backend.calls('updateReservation')).toHaveLength(1);
      return;
    }
    await screen.findByText(/We couldn’t confirm that your contact details were saved/);
    screen.getByDisplayValue(EMAIL);
    // The field shows the bare number although FILLED_IN was typed with its calling code.
    screen.getByDisplayValue(PHONE);
    mend();
    fireEvent.press(screen.getByText('Save'));
    await screen.findByText('Your contact details are saved');
  },
);

test('what was typed is left behind only by who says so', async () => {
  // The empty first screen gives goBack somewhere to go.
  const { navigation } = renderScreen(<View />, { screens: { Form } });
  act(() => navigation.navigate('Form'));
  fireEvent.changeText(screen.getByDisplayValue('ana@example.com'), EMAIL);
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('Form');
  screen.getByDisplayValue(EMAIL);
  // Saving leaves without being held back, unlike goBack above.
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).not.toBe('Form'));
});

test('the trip has what was saved, though it cannot be fetched again', async () => {
  // While these failures last, the new contact cannot reach the cache through a fetch.
  backend.next('reservation', { status: 500, times: 9 });
  fillIn();
  await screen.findByText('Your contact details are saved');
  expect(readReservations()[0]?.passengers[0]?.passengerInfo).toMatchObject({
    emails: [EMAIL],
    phones: [{ countryCode: '52', number: PHONE }],
  });
});

test('a reservation that is not in the trip list yet is found all the same; an unknown one is refused', () => {
  const withoutList = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  // Without a calling code the phone gets the type '', not 'MOBILE', even though there is a
  // number.
  const contact = { email: EMAIL, countryCode: '', phoneNumber: PHONE };
  const { rerender, result } = renderHook<ReturnType<typeof useUpdateContactInfo>, string>(
    useUpdateContactInfo,
    { initialProps: 'RTOK01', wrapper: withoutList },
  );
  expect(result.current.updateContactInfo(contact)).toMatchObject({
    operation: 'CREATE',
    passengers: [{ email: EMAIL, passengerNameNumber: '01.01', phone: { number: PHONE, type: '' } }],
    reservationCode: 'RTOK01',
  });
  // Rendering with an unknown code is harmless, because the cache is searched only when
  // updateContactInfo is called.
  rerender('NOBODY');
  expect(() => result.current.updateContactInfo(contact)).toThrow();
});
