/*
 * Checks how an open trip follows a pushed gate change: the app must ask the backend again, say
 * that it is updating meanwhile, and end with either the new gate or a notice that the refresh
 * failed. The tests change the backend's world, deliver or tap a push, and hold or fail the
 * flightStatus answers to make each of these stages visible.
 */
import { changeTrip } from '@backend/control';
import { screen, waitFor } from '@testing-library/react-native';
import { checkInElsewhere, press, startOnTrip } from '@/checkin/testing';
import { restart } from '@/testing/app';
import { backend } from '@/testing/backend';
import { openLink } from '@/testing/device';
import { holdAnswers } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { deliver, phone, tap } from '@/testing/notifications';

const NOT_REFRESHED = /^We couldn’t refresh your trip/;

/** The airline moves the flight to another gate, and pushes that. */
function moveToGate(gate: string, fields: object = {}) {
  // The backend is changed before the push exists, so a request that the push sets off already
  // finds the new gate.
  changeTrip({ code: 'CKIN02', gate }, backend.world);
  return { id: gate, title: `New gate: ${gate}`, type: 'irops', typeNotification: 'trips', ...fields };
}
const OF_TRIP = { flight: { lastName: 'GARCIA', reservationCode: 'CKIN02' } };
const asked = () => backend.calls('reservation').length + backend.calls('flightStatus').length;

async function start(): Promise<void> {
  changeTrip({ code: 'CKIN02', gate: '51' }, backend.world);
  await checkInElsewhere('CKIN02');
  await startOnTrip('CKIN02');
  await waitFor(() => expect(phone.ofDelivery.size).toBe(1));
}

test('a new gate is asked for as soon as it is pushed, and the pass on show says so', async () => {
  await start();
  await press(/^boarding pass$/i);
  expect(await screen.findByText('51')).toBeTruthy();

  // Without the hold, the answer could arrive before the test has seen the updating text.
  const release = holdAnswers('flightStatus');
  await deliver(moveToGate('77', OF_TRIP));
  expect(await screen.findByText('Updating…')).toBeTruthy();
  await release();
  // This stands for a moment only, so it is looked for first.
  expect(await screen.findByText('Up to date')).toBeTruthy();
  expect(await screen.findByText('77')).toBeTruthy();
  expect(screen.queryByText('51')).toBeNull();

  // The push names another reservation, RTOK01. Both kinds of request are counted before and after
  // it, and the equal sums show that it made the app ask for nothing.
  const before = asked();
  await deliver(moveToGate('78', { flight: { reservationCode: 'RTOK01' } }));
  await settle();
  expect(asked()).toBe(before);
});

test.each([
  ['by its code', OF_TRIP],
  ['by its link', { _od: 'zenqoraapp://reravozoz/CKIN02/GARCIA' }],
  ['by the link to its pass', { _od: 'zenqoraapp://bp/CKIN02/GARCIA' }],
])('a tap that starts the app has its trip asked for before anybody trusts it: %s', async (_how, fields) => {
  await start();
  let release = async () => {};
  // Runs while the app is closed. The answers are held before the tap, so the restarted app cannot
  // have the new gate yet, and 77 must not show until the release.
  const whileClosed = async () => {
    release = holdAnswers('flightStatus');
    await tap(await deliver(moveToGate('77', fields)));
  };
  await restart({ whileClosed });
  expect(await screen.findByText('Updating…')).toBeTruthy();
  expect(screen.queryByText(/77/)).toBeNull();
  await release();
  await waitFor(() => expect(screen.queryByText('Updating…')).toBeNull());
  expect(await screen.findByText(/^(Gate )?77$/)).toBeTruthy();
});

test('what could not be asked stays and is called old, and asked for again when the trip is opened next', async () => {
  await start();
  backend.next('flightStatus', { status: 500, times: 9 });
  await deliver(moveToGate('77', OF_TRIP));
  expect(await screen.findByText(NOT_REFRESHED)).toBeTruthy();
  expect(screen.getByText('Manage your trip')).toBeTruthy();

  // Leaving for the menu first makes the next link open the trip anew. The failures are set again,
  // so the notice has to come from this second attempt.
  await openLink('zenqoraapp://more');
  backend.next('flightStatus', { status: 500, times: 9 });
  await openLink('zenqoraapp://reravozoz/CKIN02/GARCIA');
  expect(await screen.findByText(NOT_REFRESHED)).toBeTruthy();
});

test('a connection stays old while one of its flights could not be asked', async () => {
  await startOnTrip('CKDL19');
  const flight = { lastName: 'GARCIA', reservationCode: 'CKDL19' };
  const steps = [
    () => deliver({ id: 'gate', title: 'New gate', flight }),
    () => openLink('zenqoraapp://reravozoz/CKDL19/GARCIA'),
  ];
  for (const step of steps) {
    // A single failure is set for each step, so one flight's request fails while the other's can
    // succeed, and the notice must still appear.
    backend.next('flightStatus', { status: 500 });
    const release = holdAnswers('flightStatus');
    await step();
    expect(await screen.findByText('Updating…')).toBeTruthy();
    await release();
    expect(await screen.findByText(NOT_REFRESHED)).toBeTruthy();
    await openLink('zenqoraapp://more');
  }
});
