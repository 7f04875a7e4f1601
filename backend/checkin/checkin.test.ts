/*
 * Tests check-in from the client's services through to the backend's world. `checkIn` builds the
 * body as the client does, sends it and reads the passes of the first flight from the answer. The
 * tests then compare those passes with the trip they set up and with the reservation as it stands
 * afterwards.
 */
import { decode } from 'bcbp';
import jsQR from 'jsqr';
import { PNG } from 'pngjs';
import { CheckinStep } from '@/checkin/models/CheckinStep';
import { checkinBody, fetchDoCheckin } from '@/checkin/services/checkin';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { backend } from '@/testing/backend';
import { changeTrip } from '../control';
import { reservationOf } from '../reservations/reservations';

/**
 * Reads the reservation anew at each call, so a trip taken after check-in shows what check-in
 * changed.
 */
const tripOf = (code: string) => new FlightDetail(reservationOf(code, backend.world));

/** Checks everybody in for the first leg, and gives their records for its first flight. */
async function checkIn(code: string) {
  const currentFlight = tripOf(code);
  const currentLegCode = currentFlight.getFirstLegCode();
  const flights = currentFlight.getSegmentsIdSByLegCode(currentLegCode);
  const everybody = currentFlight.passengers.map(({ passengerNameNumber }) => passengerNameNumber);
  const body = checkinBody(currentFlight, currentLegCode, everybody, flights);
  const answer = await fetchDoCheckin({ body, currentFlight, currentLegCode, transactionId: '' });
  return new CheckinStep(answer).getBoardingPassBySegment(currentFlight, currentLegCode, flights[0] ?? '');
}

test('the picture of a pass holds its bar code, and gate and time follow the flight', async () => {
  // The change has to come before check-in, since gate and times are put into the answer when it
  // is made.
  changeTrip({ code: 'CKIN02', delay: 30, gate: '61' }, backend.world);
  const [pass] = await checkIn('CKIN02');
  // Goes the way of a scanner: base64 to PNG, PNG to pixels, pixels to text, text to fields. A
  // fault at any of these steps fails the test.
  const { data, height, width } = PNG.sync.read(Buffer.from(pass?.qrCodeImage ?? '', 'base64'));
  expect(decode(jsQR(new Uint8ClampedArray(data), width, height)?.data ?? '').data).toMatchObject({
    passengerName: 'GARCIA/ANA SOFIA',
    legs: [{ operatingCarrierPNR: 'CKIN02', flightNumber: '0047', seatNumber: '024A' }],
  });
  expect([pass?.departureGate, pass?.segmentStatus[0]?.boardingTime.slice(11, 16)]).toEqual(['61', '09:50']);
});

test.each([
  ['who may not board', 'GRUP26', 4],
  ['who owes a passport', 'INTL25', 0],
  ['who owes a declaration', 'HAVA27', 0],
  ['who comes too early', 'WAIT28', 0],
  ['who comes too late', 'SOON18', 0],
  ['who has not paid', 'HOLD03', 0],
])('%s stays behind, in the answer and in the reservation', async (_, code, count) => {
  // Runs for each row, but matters only to the row that checks in this trip.
  changeTrip({ code: 'SOON18', delay: -50 }, backend.world);
  const passes = (await checkIn(code)).filter(({ qrCodeImage }) => qrCodeImage);
  const trip = tripOf(code);
  // The count is taken from two sources, the pictures in the answer and the reservation read
  // again, so they cannot drift apart unnoticed.
  expect([passes.length, trip.getNumPaxesAlreadyCKIByLeg(trip.getFirstLegCode())]).toEqual([count, count]);
});
