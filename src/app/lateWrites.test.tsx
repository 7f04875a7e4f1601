import { lateness } from '@backend/reservations/reservations';
import { act, cleanupAsync, screen } from '@testing-library/react-native';
import { useFetchAddFFNumber } from '@/account/sign-up/useAddFFNumberViewModel';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useRedeemBaggageController } from '@/extras/baggage/redeem/useRedeemBaggageController';
import { useTripBaggage } from '@/extras/baggage/useTripBaggage';
import { useEligibilityFF } from '@/extras/benefits/useEligibilityFF';
import { useUpdateWheelchair } from '@/extras/special-requests/useUpdateWheelchair';
import { useFlightConfirmation } from '@/irops/banner/useFlightConfirmation';
import type { Disruption } from '@/irops/rules/disruption';
import { updateFFN } from '@/loyalty/benefit-sharing/data/addFFN';
import { useUpdatePNR } from '@/loyalty/benefit-sharing/data/useUpdatePNR';
import { FLIGHT_DETAIL } from '@/reservation/data/reservationCache';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { written } from '@/reservation/services/written';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { renderAppHook } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { useUpdateContactInfo } from '@/trips/passenger-detail/contact/useUpdateContactInfo';

/** What a press does for the trip that is open; nothing while it can't be pressed. */
type Write = () => (() => Promise<unknown>) | undefined;

const [ANA, LUIS] = ['01.01', '02.01'];

const wheelchairs =
  (isOn: boolean): Write =>
  () => {
    const { updateWheelchair } = useUpdateWheelchair();
    return () => updateWheelchair({ 1: isOn, 2: isOn });
  };

const ROWS: [string, string, string, Write][] = [
  ['a wheelchair', 'WCHR17', 'updateReservation', wheelchairs(true)],
  ['a wheelchair that is taken back', 'WCHR17', 'updateReservation', wheelchairs(false)],
  [
    'an address',
    'RTOK01',
    'updateReservation',
    () => {
      const { updateContactInfo, updateContactInfoTrigger } = useUpdateContactInfo('RTOK01');
      const contact = { email: 'new@example.com', countryCode: '52', phoneNumber: '5587654321' };
      return () => updateContactInfoTrigger(updateContactInfo(contact));
    },
  ],
  [
    'a member number',
    'RTOK01',
    'ffnassociation',
    () => {
      const { fetchAddFFNumber } = useFetchAddFFNumber();
      const number = { accountNumber: '00100000099', loyaltyProgram: 'ZQ', pnr: 'RTOK01' };
      return () => fetchAddFFNumber({ ...number, passengerNameNumber: ANA });
    },
  ],
  [
    'a companion’s number',
    'SHAR21',
    'ffnassociation',
    () => {
      useEligibilityFF();
      const { currentFlight } = useFlightDetail();
      return () => updateFFN({ accountNumber: '500654322', currentFlight });
    },
  ],
  [
    'shared benefits',
    'SHAR20',
    'updateRemarks',
    () => {
      useEligibilityFF();
      const { addSelectedPassengers } = useUpdatePNR();
      return () => addSelectedPassengers([{ friendsAndFamilyType: 'ELIGIBLE', passengerNameNumber: LUIS }]);
    },
  ],
  [
    'a free bag',
    'TIER16',
    'redeemBag',
    () => {
      useStorefront(true);
      const { chosen, onAncillariesUpdate } = useRedeemBaggageController(useTripBaggage().baggage, ANA);
      return chosen && onAncillariesUpdate;
    },
  ],
  [
    'a new time',
    'MINO16',
    'flightConfirmationIrops',
    () => {
      const { currentFlight } = useFlightDetail();
      const { confirm } = useFlightConfirmation('');
      const segmentCode = currentFlight.getFirstLeg()?.segments[0]?.segmentCode ?? '';
      return async () => {
        if (!(await confirm(currentFlight, { segmentCode, isCommercial: true } as Disruption)))
          throw new Error('It was not confirmed');
      };
    },
  ],
];

test.each(ROWS)('%s that the trip shows late is told as done at once, and written once', async (...row) => {
  const [, code, service, useWrite] = row;
  await addTrip(code);
  openTrip(code);
  backend.world.of(lateness).seconds = 600;

  const reload = () => act(() => queryClient.refetchQueries({ queryKey: [FLIGHT_DETAIL] }));
  /** Opens the screen, presses, and leaves. */
  const visit = async (): Promise<void> => {
    const { result } = renderAppHook(useWrite, {
      initialState: { index: 1, routes: [{ name: 'TRAVEL_HUB_STACK' }, { name: 'Tested' }] },
    });
    await reload();
    await settle();
    await act(async () => void (await result.current?.()));
    expect(screen.queryByText(/couldn’t/)).toBeNull();
    await cleanupAsync();
  };
  await visit();
  await visit();
  expect(backend.calls(service)).toHaveLength(1);

  backend.world.of(lateness).before = [];
  renderAppHook(useFlightDetail);
  await reload();
  expect(written.read().size).toBe(0);
});
