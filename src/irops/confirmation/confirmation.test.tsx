/*
 * Renders the last screen of an exchange inside its real navigation stacks and reads from it what
 * a traveller would see. Every test calls book before it renders, as the screen takes the exchange
 * outcome from the store on its first render and keeps it. The voluntary change enters through
 * ModifyTripStack, the involuntary ones through IropsStack. What leaves the app is checked in the
 * vendor log and in the calls that the test backend has counted.
 */
import { changePassengers } from '@backend/checkin/state';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import IropsStack from '@/app/navigation/IropsStack';
import ModifyTripStack from '@/app/navigation/ModifyTripStack';
import { getStore } from '@/core/store/access';
import { vendorLog } from '@/platform/vendorLog';
import { setExchangeOutcome } from '@/reservation/store/reserveFlowSlice';
import { backend } from '@/testing/backend';
import { ANA, logIn } from '@/testing/member';
import { WithStorefront } from '@/testing/payments';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import type { ExchangeOutcome } from '../exchange/exchangeOutcome';

/**
 * With this reattachment the tests expect no warning. Baggage counts as paid here, and still no
 * notice about it may appear. A test spreads the object and turns on just the flag it is about.
 */
const NOTHING_LOST: ExchangeOutcome['reattachment'] = {
  isSeatsError: false,
  hasSeatsUnavailable: false,
  isAncillariesError: false,
  hasPaidBaggage: true,
  hasPaidExtras: false,
  hasSameNumberOfSegments: true,
  wasSeatsServiceCalled: true,
};

/**
 * Defaults to an involuntary exchange of all legs of the trip; what is passed as change is spread
 * last and wins.
 */
async function book(code: string, change: Partial<ExchangeOutcome> = {}): Promise<void> {
  const trip = await addTrip(code);
  openTrip(code);
  const outcome: ExchangeOutcome = {
    exchangeType: 'involuntary',
    reservationCode: code,
    lastName: 'GARCIA',
    legCodes: trip.getAllLegCodes(),
    reattachment: NOTHING_LOST,
    ...change,
  };
  act(() => void getStore().dispatch(setExchangeOutcome(outcome)));
}

/**
 * The labels of the recorded button presses. An event without a label becomes an empty array,
 * which flatMap drops, so only strings remain.
 */
const presses = () =>
  vendorLog.of('monitoring', 'recordCustomEvent').flatMap(({ args }) => {
    const { buttonLabel } = args[2] as { buttonLabel?: string };
    return buttonLabel ?? [];
  });

test('a change by choice shows both flights and what was paid, and leads to the trip', async () => {
  await book('VOLU17', {
    exchangeType: 'voluntary',
    charged: { total: 800, currencyCode: 'MXN', totalTax: 0, cardCode: 'VI', lastDigits: '4444' },
  });
  const { navigation } = renderScreen(
    <WithStorefront>
      <ModifyTripStack />
    </WithStorefront>,
    {
      route: 'ANCILLARIES_STACK',
      params: {
        screen: 'CONFIRMATION_MODIFY_TRIP',
        params: { isElegibleForBonus: false, isVoluntaryFlow: true },
      },
    },
  );
  expect(await screen.findByText(/^Your new flights between/)).toBeOnTheScreen();
  expect(screen.getByTestId('chargedMoney')).toHaveTextContent(/\$800 MXN/);
  expect(screen.queryByTestId(/^notMoved_/)).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'See my trip' }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('TRAVEL_HUB_STACK'));
  // Filtered by label, so that other recorded presses do not disturb the count.
  await waitFor(() => expect(presses().filter((label) => label === 'FinishModifyFlow')).toHaveLength(1));
});

test('after a disruption it tells what did not come along, and thanks a member once', async () => {
  await logIn(ANA);
  await book('CANC29', { reattachment: { ...NOTHING_LOST, hasSeatsUnavailable: true } });
  const surroundings = {
    route: 'IropsView',
    params: { screen: 'Confirmation', params: { isElegibleForBonus: true, isVoluntaryFlow: false } },
  };
  const open = () =>
    renderScreen(
      <WithStorefront>
        <IropsStack />
      </WithStorefront>,
      surroundings,
    );
  // The answer to the POST is lost, so the points can only show if thank in bonus.ts then finds
  // the reservation code through its GET.
  backend.next('postUcIrops', { dropAfter: true });
  open();
  expect(await screen.findByText('We couldn’t keep your seats')).toBeOnTheScreen();
  expect(screen.queryByTestId('notMoved_baggage')).toBeNull();
  expect(await screen.findByText('+2,000')).toBeOnTheScreen();
  expect(screen.getByText('Thank you for your patience, Ana Sofia')).toBeOnTheScreen();
  expect(await screen.findByText('Your balance: 7,000 points')).toBeOnTheScreen();
  screen.unmount();
  open();
  // A second run of thank would find the trip in the record and return false, which makes the
  // points 0. That the bonus still shows means that the answer was kept under the reservation
  // code, and the single POST confirms it.
  expect(await screen.findByText('+2,000')).toBeOnTheScreen();
  expect(backend.calls('postUcIrops')).toHaveLength(1);
});

test('of a connection whose first flight was flown, only the rest is new', async () => {
  await book('CONX21');
  renderScreen(
    <WithStorefront>
      <IropsStack />
    </WithStorefront>,
    { route: 'IropsView', params: { screen: 'Confirmation', params: { isVoluntaryFlow: false } } },
  );
  // Both forms are accepted because the controller falls back to the airport code where it has no
  // city name.
  expect(await screen.findByText(/^Your new flight from (MEX|Mexico City) to/)).toBeOnTheScreen();
  expect(screen.queryByText('TIJ – MEX')).toBeNull();
});

test('whoever has given the ticket back has nothing on the new flight', async () => {
  changePassengers('CANC29', backend.world, ({ passengerInfo, ticketInfo }) => {
    const coupons = ticketInfo.coupons.map((coupon) => ({ ...coupon, couponStatus: 'RFND' }));
    // Passengers for whom undefined is returned stay as they are; for the others each coupon
    // becomes refunded, as the greeting goes to the first passenger who is not refunded.
    return passengerInfo.gender === 'F' ? { ticketInfo: { ...ticketInfo, coupons } } : undefined;
  });
  await book('CANC29');
  renderScreen(
    <WithStorefront>
      <IropsStack />
    </WithStorefront>,
    { route: 'IropsView', params: { screen: 'Confirmation', params: { isVoluntaryFlow: false } } },
  );
  expect(await screen.findByText('You’re all set, Luis')).toBeOnTheScreen();
  expect((await screen.findAllByText('x1')).length).toBeGreaterThan(0);
  expect(screen.queryByText(/Ana Sofia|x2/)).toBeNull();
});
