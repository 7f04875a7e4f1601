/*
 * Checks the watch list by running a series of actions through the reducer, each on the state that
 * the last one left.
 */
import {
  addFlightCollectionToWatchList,
  addFlightToWatchList,
  flightStatusSlice,
  removeFlighFromWatchList,
  setAddedFlagToFlight,
} from './flightStatusSlice';

/**
 * 86,400,000 ms are one day. Counting from now keeps the test valid on whatever day it runs.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

test('past flights are not followed, and a flight that is followed no more stays in the list', () => {
  const today = { segmentCode: 'A', estimatedDepartureTime: inDays(0) };
  const tomorrow = { segmentCode: 'B', estimatedDepartureTime: inDays(1) };
  const past = { segmentCode: 'A', estimatedDepartureTime: inDays(-2) };
  // C is two days old and is not taken in; the past A leaves today's A as it was; B keeps `added:
  // false` although it is added again; removing the unknown X changes nothing.
  const { watchList } = [
    addFlightCollectionToWatchList({ flights: [today, tomorrow, { ...past, segmentCode: 'C' }] }),
    addFlightToWatchList({ flight: past, added: false }),
    setAddedFlagToFlight({ flight: tomorrow, added: false }),
    addFlightCollectionToWatchList({ flights: [tomorrow] }),
    removeFlighFromWatchList({ segmentCode: 'X' }),
  ].reduce(flightStatusSlice, flightStatusSlice(undefined, { type: 'start' }));
  expect(watchList).toEqual({ A: { ...today, added: true }, B: { ...tomorrow, added: false } });
});
