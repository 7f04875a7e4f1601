/*
 * Takes the statuses of one whole day and checks that each incoming aircraft matches the flight it
 * goes on to serve.
 */
import { createWorld } from '../world';
import { flightStatuses } from './status';

test('an aircraft leaves from where it has landed, as the same one, and once', () => {
  // A fixed clock keeps the result the same on every run.
  const world = createWorld(() => Date.parse('2027-03-04T18:00:00Z'));
  const anything = {
    carrier: '',
    day: '2027-03-04',
    destination: '',
    number: '',
    origin: '',
    segmentCode: '',
  };
  const flights = flightStatuses(anything, world);
  const served = flights.flatMap(({ aircraftPreviousFlightLeg }) => aircraftPreviousFlightLeg ?? []);
  // Without this the loop below could pass with nothing to compare.
  expect(served.length).toBeGreaterThan(flights.length / 2);
  // No flight may bring in the aircraft of two others.
  expect(new Set(served.map(({ operatingFlightCode }) => operatingFlightCode)).size).toBe(served.length);
  for (const flight of flights) {
    const number = flight.aircraftPreviousFlightLeg?.operatingFlightCode;
    if (!number) continue;
    expect(flights.find(({ operatingFlightCode }) => operatingFlightCode === number)).toMatchObject({
      aircraftType: flight.aircraftType,
      arrivalAirport: flight.departureAirport,
      tailNumber: flight.tailNumber,
    });
  }
});
