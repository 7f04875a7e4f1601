/*
 * Holds travel document drafts and passport scans in the store, grouped by reservation code.
 * Within a reservation the drafts sit under passenger name numbers, and the scans share that
 * object under a key of their own, so code that goes through the entries has to tell an array from
 * a draft. Saving merges into what is there, while removal works by field, by scan list or by
 * whole reservation.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { resetAtLogout } from '@/member/store/resetAtLogout';
import type { DocumentDraft } from '../documents/logic/draft';

export interface PassportScan {
  data: { expirationDate?: string; issueCountry?: string; nationality?: string; passportNumber?: string };
  isEditManual: boolean;
  isScan: boolean;
  /** Name number of the passenger. */
  passengerID: string;
}

/** The drafts of one reservation by passenger name number; beside them the scans not yet reported. */
export type ReservationDrafts = { scannedPassportNR?: PassportScan[] } & {
  /**
   * `scannedPassportNR` is a string key like the others, so the index type admits its array too.
   * An entry looked up by name number therefore needs an `Array.isArray` check before it is used
   * as a draft.
   */
  [passengerNameNumber: string]: DocumentDraft | PassportScan[] | undefined;
};

type StorageReservationDocsState = Record<string, ReservationDrafts>;

/** In memory only: the drafts hold document numbers. */
const slice = createSlice({
  name: 'storageReservationDocsSlice',
  initialState: {} as StorageReservationDocsState,
  reducers: {
    setDocumentEntries: (
      state,
      {
        payload: { currentPnrCode, data },
      }: PayloadAction<{ currentPnrCode: string; data: Record<string, DocumentDraft> }>,
    ) => {
      const drafts: ReservationDrafts = { ...state[currentPnrCode] };
      for (const [nameNumber, fields] of Object.entries(data)) {
        // Merges by field: a draft with nationality and number that receives a new number keeps
        // its nationality. Passengers not named in `data`, and the scans, stay as they were.
        drafts[nameNumber] = { ...drafts[nameNumber], ...fields };
      }
      state[currentPnrCode] = drafts;
    },
    /** `passengersData` names the fields that go, by name number. */
    removeFieldsByPax: (
      state,
      {
        payload: { currentPnrCode, passengersData },
      }: PayloadAction<{ currentPnrCode: string; passengersData: Record<string, (keyof DocumentDraft)[]> }>,
    ) => {
      for (const [nameNumber, fields] of Object.entries(passengersData)) {
        const draft = state[currentPnrCode]?.[nameNumber];
        // Passes over passengers without a draft, and over the scans should their key be named.
        if (!draft || Array.isArray(draft)) continue;
        for (const field of fields) delete draft[field];
        // A draft that has lost its last field goes altogether, so no empty draft is left behind.
        // The reservation's own entry stays, even when nothing remains in it.
        if (Object.keys(draft).length === 0) delete state[currentPnrCode]?.[nameNumber];
      }
    },
    deleteDocumentsByReserve: (state, { payload: reservationCode }: PayloadAction<string>) => {
      delete state[reservationCode];
    },
    setScannedPassportNR: (
      state,
      {
        payload: { currentPnrCode, scannedPassportNR },
      }: PayloadAction<{ currentPnrCode: string; scannedPassportNR: PassportScan[] }>,
    ) => {
      // Replaces the earlier scans rather than adding to them; the spread keeps the drafts beside
      // them.
      state[currentPnrCode] = { ...state[currentPnrCode], scannedPassportNR };
    },
    deleteScannedPassportNR: (state, { payload }: PayloadAction<{ currentPnrCode: string }>) => {
      // Does nothing when the reservation has no entry, and leaves its drafts in place when it has
      // one.
      delete state[payload.currentPnrCode]?.scannedPassportNR;
    },
  },
});

export const {
  setDocumentEntries,
  removeFieldsByPax,
  deleteDocumentsByReserve,
  setScannedPassportNR,
  deleteScannedPassportNR,
} = slice.actions;

export const storageReservationDocsSlice = resetAtLogout(slice.reducer);
