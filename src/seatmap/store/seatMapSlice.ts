/*
 * Keeps, for each reservation, the leg, flight and passenger chosen on the seat map and the seats
 * loaded for it. Opening a map starts a new record, while the later updates change one part and
 * leave the rest. Seats are held for one segment at a time. The state is keyed by reservation
 * code, so the actions carry that code, except the one that clears everything.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { resetAtLogout } from '@/member/store/resetAtLogout';

/** The passenger whose seat a tap on the map changes. */
interface SeatedPassenger {
  id: string;
  passengerNameNumber: string;
  isPassengerChild?: boolean;
}

/** Where the traveller is on the seat map of one reservation. */
interface SeatMapSelection {
  currentLegCode?: string;
  currentSegmentCode?: string;
  currentPassenger?: SeatedPassenger;
  /** The seats of the segment shown, by its code. */
  seats?: Record<string, unknown[]>;
}

type SeatMapState = Record<string, SeatMapSelection>;

/**
 * Fields that are optional in a record become required in a payload, so an action can't leave out
 * the part it sets.
 */
type Of<Fields extends keyof SeatMapSelection> = PayloadAction<
  { reservationCode: string } & Required<Pick<SeatMapSelection, Fields>>
>;

const slice = createSlice({
  name: 'seatMapSlice',
  initialState: {} as SeatMapState,
  reducers: {
    create: (state, { payload }: Of<'currentLegCode' | 'currentSegmentCode' | 'currentPassenger'>) => {
      const { currentLegCode, currentPassenger, currentSegmentCode, reservationCode } = payload;
      // The record is replaced, not merged: seats left from an earlier visit go with it.
      state[reservationCode] = { currentLegCode, currentPassenger, currentSegmentCode };
    },
    updateSegment: (
      state,
      { payload: { currentSegmentCode, reservationCode } }: Of<'currentSegmentCode'>,
    ) => {
      // Spreading a record that doesn't exist adds nothing, so this also works before a map was
      // opened. Seats already loaded stay, under the code of their own segment.
      state[reservationCode] = { ...state[reservationCode], currentSegmentCode };
    },
    updatePassenger: (state, { payload: { currentPassenger, reservationCode } }: Of<'currentPassenger'>) => {
      state[reservationCode] = { ...state[reservationCode], currentPassenger };
    },
    addCurrentSeats: (
      state,
      {
        payload: { currentSegmentCode, reservationCode, seats },
      }: PayloadAction<{ reservationCode: string; currentSegmentCode: string; seats: unknown[] }>,
    ) => {
      // The seats object is built anew with one key. Loading A and then B leaves only B, so the
      // state doesn't grow with each flight looked at.
      state[reservationCode] = { ...state[reservationCode], seats: { [currentSegmentCode]: seats } };
    },
    deleteBySegmentCode: (
      state,
      { payload: { currentSegmentCode, reservationCode } }: Of<'currentSegmentCode'>,
    ) => {
      // The optional steps make this a no-op without a record or seats, so forgetting never
      // creates an entry. The record itself and its selection stay.
      delete state[reservationCode]?.seats?.[currentSegmentCode];
    },
    deleteByPNR: (state, { payload: { reservationCode } }: PayloadAction<{ reservationCode: string }>) => {
      delete state[reservationCode];
    },
    // Returning a new object replaces the state as a whole, where the other reducers change the
    // draft they are given.
    deleteAll: () => ({}),
  },
});

export const {
  create,
  updateSegment,
  updatePassenger,
  addCurrentSeats,
  deleteBySegmentCode,
  deleteByPNR,
  deleteAll,
} = slice.actions;

export const seatMapSlice = resetAtLogout(slice.reducer);
