/*
 * Drives the undoing of a check-in from the modal's question down to the requests that reach the
 * test backend. A small component asks the modal for leave to change the trip, and the tests then
 * look at the screen, at the passes held in the query cache and at the recorded `paxOffLoad`
 * calls. Faults are queued on the backend before the request they are to hit. The last table
 * leaves the screen out and puts `wayBackToCheckin` to trips built by hand.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { heldResults } from '@/checkin/boarding-pass/bar/heldResults';
import type { CheckinRecord } from '@/checkin/models/checkinRecord';
import { queryClient } from '@/core/cache/queryClient';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { aTrip, NOW } from '@/reservation/model/testing';
import { backend } from '@/testing/backend';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { PaxOffLoadModalProvider, usePaxOffLoadModal } from './PaxOffLoadModal';
import type { PaxOffLoadBody } from './paxOffLoad';
import { wayBackToCheckin } from './removeCheckin';

/**
 * Stands in for a screen that needs the check-in gone first. `isFree` stays undefined until the
 * modal's promise settles, and only true swaps the start button for the one marked `free`, so
 * finding `free` means that the modal answered yes.
 */
function Change() {
  const { currentFlight: trip } = useFlightDetail();
  const modal = usePaxOffLoadModal();
  const [isFree, setIsFree] = useState<boolean>();
  const start = async (): Promise<void> =>
    setIsFree(await modal?.showPaxOffLoadModal({ trip, involuntaryExchange: true }));
  return isFree ? (
    <AppButton copyID="GENERAL_CLOSE" testID="free" />
  ) : (
    <AppButton copyID="IROPS_BEST_MATCH_REFUND" testID="start" onPress={start} />
  );
}

/**
 * The trip has to be added and opened before the render, because `Change` takes it from
 * `useFlightDetail`. On return the start button has been pressed, but the modal may still be on
 * its way, hence the `find` queries in the tests.
 */
async function open(code: string): Promise<void> {
  await addTrip(code);
  openTrip(code);
  renderScreen(
    <PaxOffLoadModalProvider>
      <Change />
    </PaxOffLoadModalProvider>,
  );
  fireEvent.press(await screen.findByTestId('start'));
}

/** Passes for both flights of a leg, as a check-in leaves them on the device. */
function holdPasses(reservationCode: string, segmentCodes: string[]): void {
  const record: CheckinRecord = {
    reservationCode,
    passengers: [
      {
        passengerNameNumber: '01.01',
        checkinStatusBySegment: segmentCodes.map((segmentCode) => ({ segmentCode, checkinStatus: true })),
      },
    ],
  };
  // The leg part of the key is a mere placeholder here: `dropCheckins` gets the reservation code,
  // flight codes and a passenger, but no leg.
  queryClient.setQueryData(['confirmPassengers', reservationCode, 'leg', ''], record);
}

/**
 * Looks at the first passenger only and shortens each code to its seven leading characters, the
 * airport pair, such as `GDL_MEX`. The rest of the code is left out of the comparison.
 */
const passesLeft = (): string[] =>
  heldResults().flatMap(({ state }) =>
    ((state.data as CheckinRecord).passengers?.[0]?.checkinStatusBySegment ?? []).flatMap((status) =>
      status.checkinStatus && status.segmentCode ? status.segmentCode.slice(0, 7) : [],
    ),
  );

test('a check-in is undone flight by flight; after a failure only the rest is tried again', async () => {
  // Only the first request fails, the one for the flight from GDL. `removeCheckin` catches that
  // and still goes on to the flight from MEX.
  backend.next('paxOffLoad', { drop: true });
  await open('CKDL19');
  // The codes are read from the cached trip, so that the passes carry the very ones the removal
  // will drop.
  const { bookedLegCollection } = queryClient.getQueriesData<{
    bookedLegCollection: { segments: { segmentCode: string }[] }[];
  }>({ queryKey: ['flightDetail'] })[0]?.[1] ?? { bookedLegCollection: [] };
  holdPasses(
    'CKDL19',
    bookedLegCollection.flatMap(({ segments }) => segments.map(({ segmentCode }) => segmentCode)),
  );
  expect(await screen.findByText('Undo your check-in?')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Undo my check-in' }));
  expect(await screen.findByText('We couldn’t undo your check-in')).toBeOnTheScreen();
  // The pass from MEX is gone although the attempt as a whole failed: passes are dropped per
  // flight, not per attempt.
  expect(passesLeft()).toEqual(['GDL_MEX']);

  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByTestId('free')).toBeOnTheScreen();
  // GDL fails, MEX succeeds, then GDL alone is repeated, since nobody is checked in on the flight
  // from MEX any more.
  expect(
    backend.calls('paxOffLoad').map(({ body }) => (body as { departureAirport: string }).departureAirport),
  ).toEqual(['GDL', 'MEX', 'GDL']);
  // With its last pass the held record itself goes, too.
  expect(heldResults()).toEqual([]);
});

test('the airline is told what it has answered about the flight', async () => {
  const { legCollection } = await addTrip('CKDL19');
  const [leg] = legCollection;
  const [segmentCode = ''] = leg?.getAllSegmentCodesArray() ?? [];
  const answered = { segmentCode, segmentRegion: 'MEX' };
  const record: CheckinRecord = { bookedLegCollection: [{ segments: [answered] }], passengers: [] };
  // Here the key needs the real leg code, because `answeredOf` looks the record up by the leg of
  // the flight.
  queryClient.setQueryData(['confirmPassengers', 'CKDL19', leg?.legCode, ''], record);
  await open('CKDL19');
  fireEvent.press(await screen.findByRole('button', { name: 'Undo my check-in' }));
  await screen.findByTestId('free');
  // Each flight gets only the records that bear its own code. The second has none, and as the
  // whole party is undone, its empty list goes out as it is.
  expect(backend.calls('paxOffLoad').map(({ body }) => (body as PaxOffLoadBody).segment)).toEqual([
    [answered],
    [],
  ]);
});

test('a removal whose answer is lost shows in the trip', async () => {
  // Unlike `drop`, this loses the answers after the backend has done the work, for both flights of
  // the trip. `removeCheckin` counts neither as removed, yet finds nobody checked in when it looks
  // at the reservation afterwards.
  backend.next('paxOffLoad', { dropAfter: true, times: 2 });
  await open('CKDL19');
  await screen.findByText('Undo your check-in?');
  fireEvent.press(screen.getByRole('button', { name: 'Undo my check-in' }));
  expect(await screen.findByTestId('free')).toBeOnTheScreen();
});

test('nobody is asked who has not checked in', async () => {
  await open('CANC29');
  // Nothing is pressed in the modal here: `free` has to come without the question.
  await waitFor(() => expect(screen.getByTestId('free')).toBeOnTheScreen());
  expect(backend.calls('paxOffLoad')).toEqual([]);
});

// The last two rows differ in the flight's status alone: a cancelled flight is left out before the
// check-in window is looked at, so a closed window no longer matters.
test.each([
  ['CKI', 'Delayed', 'open'],
  ['CLOSED', 'Delayed', 'closed'],
  ['CLOSED', 'Cancelled', 'needless'],
])(
  'with check-in at %s for a flight that is %s, the way back to it is %s',
  (windowLegStatus, status, way) => {
    // Pairs of flight code and status, which give every flight of the trip the same status.
    const live = aTrip('CKDL19')
      .legCollection.flatMap((leg) => leg.getAllSegmentCodesArray())
      .map((segmentCode) => [segmentCode, { status }]);
    const trip = aTrip(
      'CKDL19',
      ({ bookedLegCollection }) => ({
        bookedLegCollection: bookedLegCollection.map((leg) => ({ ...leg, windowLegStatus })),
      }),
      Object.fromEntries(live),
    );
    expect(wayBackToCheckin(NOW, trip)).toBe(way);
  },
);
