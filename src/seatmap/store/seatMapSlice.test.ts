/*
 * Runs short lists of actions through the seat map reducer, starting from an empty state, and
 * compares what is left for one reservation.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { addCurrentSeats, create, deleteBySegmentCode, seatMapSlice, updatePassenger } from './seatMapSlice';

const reservationCode = 'CKIN02';
const currentPassenger = { id: '1', passengerNameNumber: '01.01' };
const place = { currentLegCode: 'LEG', currentSegmentCode: 'A', currentPassenger };

const open = create({ reservationCode, ...place });
/**
 * The seat list is just the segment's code, so the state shows which load it came from: B after A
 * must leave B alone.
 */
const load = (code: string) => addCurrentSeats({ reservationCode, currentSegmentCode: code, seats: [code] });
const forget = (code: string) => deleteBySegmentCode({ reservationCode, currentSegmentCode: code });

test.each<[string, UnknownAction[], object | undefined]>([
  ['a map that opens again has no old seats', [open, load('A'), open], place],
  ['only the seats loaded last are kept', [open, load('A'), load('B')], { ...place, seats: { B: ['B'] } }],
  ['the seats of a segment can go', [open, load('A'), forget('A')], { ...place, seats: {} }],
  ['forgetting makes no record', [forget('A')], undefined],
  ['a passenger makes one', [updatePassenger({ reservationCode, currentPassenger })], { currentPassenger }],
])('%s', (_rule, steps, expected) => {
  // The undefined case holds only if no record was made; an empty record would fail it.
  expect(steps.reduce(seatMapSlice, {})[reservationCode]).toEqual(expected);
});
