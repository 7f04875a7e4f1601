/*
 * Drives the special requests screen against a simulated backend and compares what it says with
 * what is really booked. Each test opens a trip, presses names and Save as a user would, and then
 * checks the texts as well as the wheelchair counts in the backend's own record. Many tests bend
 * that backend first, with failed calls, answers that lag behind or changed reservations, because
 * the screen must not claim a booking or a cancellation that did not happen.
 */
import { MEMBERS } from '@backend/fixtures/members';
import { savedProfileOf } from '@backend/members/profile';
import { changeReservation, lateness, reservationOf } from '@backend/reservations/reservations';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { logIn } from '@/testing/member';
import { withoutPausesBetweenLooks } from '@/testing/payments';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import SpecialRequestStack from './SpecialRequestStack';

withoutPausesBetweenLooks();

/**
 * Waits for a passenger's name, so that the rows are there before a test presses one. Tests in
 * which Ana is absent must pass another name.
 */
async function open(code: string, name = 'Ana Sofia Garcia'): Promise<void> {
  await addTrip(code);
  openTrip(code);
  renderScreen(<SpecialRequestStack />);
  await screen.findByText(name);
}

/**
 * `getByText` throws when the text is missing or stands there twice, so a press also checks that
 * its target is unique.
 */
const press = (text: string) => fireEvent.press(screen.getByText(text));

/** How many flights each passenger has a wheelchair on. */
const booked = (code: string) =>
  reservationOf(code, backend.world)?.passengers.map(
    ({ ssrs }) => ssrs.filter((ssr) => ssr.code === 'WCHR').length,
  );

test('saving at once changes nothing, and one save can add one wheelchair and remove another', async () => {
  await open('WCHR17');
  press('Save');
  await screen.findByText('Your requests are saved');
  expect(backend.calls('updateReservation')).toEqual([]);

  press('Ana Sofia Garcia');
  press('Luis Garcia');
  screen.getByText('Canceled when you save');
  // Two presses in a row must still end in the counts below.
  press('Save');
  press('Save');
  await waitFor(() => expect(screen.queryByText('Not booked until you save')).toBeNull());
  // The trip starts at [0, 2], with Luis booked on both flights. One save turns that into [2, 0].
  expect(booked('WCHR17')).toEqual([2, 0]);
  screen.getByRole('checkbox', { name: /Wheelchair booked/, checked: true });
  screen.getByRole('checkbox', { name: /Luis Garcia/, checked: false });
});

test('a leg that leaves soon is left out, and the screen goes on saying so', async () => {
  await open('SOON18');
  press('Ana Sofia Garcia');
  press('Save');
  await screen.findByText(/too late to book a wheelchair for MEX – CUN/);
  // Ana gets one flight of two: MEX – CUN leaves too soon, and only the way back is booked.
  expect(booked('SOON18')).toEqual([1, 0]);
  screen.getByText('Booked for CUN – MEX only');
  const trip = new FlightDetail(reservationOf('SOON18', backend.world));
  // The legs stand in trip order, so the first has no counter and the second counts one. The model
  // counts under WCH what the record calls WCHR.
  expect(trip.legCollection.map(({ legCode }) => trip.getSSRCounterByLegCode(legCode))).toEqual([
    undefined,
    { WCH: 1 },
  ]);
});

test('where every leg leaves soon, it is too late, and nothing has failed', async () => {
  // Keeps only the first leg, the one that leaves soon, so no flight is left to book.
  changeReservation('SOON18', backend.world, (record) => ({
    ...record,
    bookedLegCollection: record.bookedLegCollection.slice(0, 1),
  }));
  await open('SOON18');
  press('Ana Sofia Garcia');
  press('Save');
  await screen.findByText(/too late to book a wheelchair for MEX – CUN/);
  expect(screen.queryByText(/We couldn’t confirm/)).toBeNull();
});

test('a wheelchair for which the trip names no flight is for all of them', async () => {
  await open('XTRA16', 'Lucia Garcia');
  // The plain text without flights is the case in which `bookedOn` is undefined.
  screen.getByText('Wheelchair booked');
});

test('who was refunded gets no wheelchair, whatever the profile asks for', async () => {
  savedProfileOf(MEMBERS.ANA, backend.world).personalPreferences = { wheelchair: true };
  await logIn();
  // Both passengers lose their wheelchairs, and the one with id 1 gets refunded coupons. The
  // counts at the end then come from this save alone.
  changeReservation('WCHR17', backend.world, (record) => ({
    ...record,
    passengers: record.passengers.map((each) => ({
      ...each,
      isWheelChair: false,
      ssrs: [],
      ticketInfo: {
        ...each.ticketInfo,
        coupons: each.ticketInfo.coupons.map((coupon) => ({
          ...coupon,
          couponStatus: each.id === '1' ? 'RFND' : 'OK',
        })),
      },
    })),
  }));
  // Ana is not listed any more, so waiting for her name would time out.
  await open('WCHR17', 'Luis Garcia');
  expect(screen.queryByText('Ana Sofia Garcia')).toBeNull();
  press('Luis Garcia');
  press('Save');
  await screen.findByText('Your requests are saved');
  expect(booked('WCHR17')).toEqual([0, 2]);
});

test('a wheelchair of a flight that the trip has lost is not called booked', async () => {
  // The requests now point at a segment that no flight of the trip has, which leaves no flight to
  // name under the passenger.
  changeReservation('WCHR17', backend.world, (record) => ({
    ...record,
    passengers: record.passengers.map((each) => ({
      ...each,
      ssrs: each.ssrs.map((ssr) => ({ ...ssr, segmentCode: 'lost' })),
    })),
  }));
  await open('WCHR17');
  screen.getByText(/Not booked for your next flights/);
});

test('a booked wheelchair stays booked when the trip cannot be reloaded', async () => {
  await open('WCHR17');
  press('Ana Sofia Garcia');
  // Set after the screen has opened, so that it hits the reload that follows the save and not the
  // first load.
  backend.next('reservation', { status: 500 });
  press('Save');
  await screen.findByText('Your requests are saved');
  // One is Ana's new wheelchair, the other is the one Luis already had.
  expect(screen.getAllByText('Wheelchair booked')).toHaveLength(2);
});

test('while the trip shows nothing yet, a wheelchair can be canceled and booked again, and then waits for its name', async () => {
  await open('WCHR17');
  // The trip that the app reads now lags behind, while `booked` looks at the backend's record and
  // sees each change at once.
  backend.world.of(lateness).seconds = 600;
  // Each call flips Luis's tick and saves: the first cancels, the second books again, the third
  // tries to cancel.
  const save = async (): Promise<void> => {
    press('Luis Garcia');
    press('Save');
    await settle();
  };
  await save();
  expect(booked('WCHR17')).toEqual([0, 0]);
  await save();
  expect(booked('WCHR17')).toEqual([0, 2]);
  screen.getByRole('checkbox', { name: /Wheelchair booked/, checked: true });

  await save();
  await screen.findByText(/We couldn’t confirm your wheelchair request/);
  // The third save sent nothing: the new booking has not shown up in the trip yet, and until then
  // the screen reports that it could not confirm.
  expect(backend.calls('updateReservation')).toHaveLength(2);
  // Drops the older states, so the trip shows the booking and the retry can cancel it.
  backend.world.of(lateness).before = [];
  press('Try again');
  await waitFor(() => expect(booked('WCHR17')).toEqual([0, 0]));
});

test('a wheelchair that nobody could confirm is looked for before it is asked for again', async () => {
  await open('WCHR17');
  backend.world.of(lateness).seconds = 600;
  // The change is carried out although the answer says KO, so the screen cannot tell from the
  // answer alone.
  backend.next('updateReservation', { body: { result: 'KO' }, isHandled: true });
  press('Ana Sofia Garcia');
  press('Save');
  await screen.findByText(/We couldn’t confirm your wheelchair request/);
  backend.world.of(lateness).before = [];
  press('Try again');
  await screen.findByText('Your requests are saved');
  // Ana's two flights come from the first request, in spite of its KO; Luis keeps his.
  expect(booked('WCHR17')).toEqual([2, 2]);
  screen.getAllByText('Wheelchair booked');
});

// Covers a server error, a conflict, and a refusal that arrives in the body.
test.each([[{ status: 500 }], [{ status: 409 }], [{ body: { result: 'KO' } }]])(
  'a wheelchair without a request of its own is not called canceled after %j',
  async (fault) => {
    await open('XTRA16', 'Lucia Garcia');
    backend.next('updateReservation', fault);
    press('Lucia Garcia');
    press('Save');
    await screen.findByText(/We couldn’t confirm your wheelchair request/);
    press('Try again');
    await screen.findByText('Your requests are saved');
    expect(screen.queryByText('Wheelchair booked')).toBeNull();
  },
);

test('a member can have the wheelchair remembered', async () => {
  await logIn();
  await open('WCHR17');
  press('Ana Sofia Garcia');
  // The toggle is shown only for some rows, so the test waits for it to appear after the tick.
  fireEvent(await screen.findByLabelText('Remember for future trips'), 'valueChange', true);
  press('Save');
  await screen.findByText('Your requests are saved');
  // Looks into the stored profile, since the message on the screen speaks of the requests in
  // general.
  expect(savedProfileOf(MEMBERS.ANA, backend.world).personalPreferences?.wheelchair).toBe(true);
});

// Runs once for each fault of the update service. If the request was carried out despite the
// fault, the screen has to reach the saved message by itself; otherwise it must admit the failure,
// keep the tick as pending and succeed on a retry.
underEachFault(
  'nobody believes in a wheelchair that is not booked',
  { service: 'updateReservation', takesSilence: true, writes: true },
  async ({ isHandled, mend, strike }) => {
    await open('WCHR17');
    press('Ana Sofia Garcia');
    strike();
    press('Save');
    if (!isHandled) {
      await screen.findByText(/We couldn’t confirm your wheelchair request/);
      screen.getByText('Not booked until you save');
      // The fault has to end before the retry, or the second attempt would meet it again.
      mend();
      press('Try again');
    }
    await screen.findByText('Your requests are saved');
    // Both ways end at the same counts: two flights for Ana and the two that Luis had.
    expect(booked('WCHR17')).toEqual([2, 2]);
  },
);
