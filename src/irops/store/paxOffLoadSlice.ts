/*
 * Keeps the state around the removal of a check-in: whether its modal is visible, the legs
 * concerned and how the removal ended. It sends no request itself; callers dispatch the outcome.
 */
import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '@/core/store/setter';
import { resetAtLogout } from '@/member/store/resetAtLogout';

/** The removal of a check-in that stands in the way of changing the flight. */
interface PaxOffLoadState {
  isLoading: boolean;
  isPaxOffLoadModalVisible: boolean;
  legsForPaxOffLoad: unknown[];
  /** Null until a removal has ended. */
  removedCKISuccessfully: boolean | null;
}

const initialState: PaxOffLoadState = {
  isLoading: false,
  isPaxOffLoadModalVisible: false,
  legsForPaxOffLoad: [],
  removedCKISuccessfully: null,
};

const set = setterOf<PaxOffLoadState>();

const slice = createSlice({
  name: 'paxOffLoadSlice',
  initialState,
  reducers: {
    // Touches the visibility alone. The legs and the result of an earlier removal stay until they
    // are set again, so showing the modal doesn't bring the result back to null.
    showPaxOffLoadModal: (state) => {
      state.isPaxOffLoadModalVisible = true;
    },
    closePaxOffLoadModal: (state) => {
      state.isPaxOffLoadModalVisible = false;
    },
    setLegsForPaxOffLoad: set('legsForPaxOffLoad'),
    setRemovedCKISuccessfully: set('removedCKISuccessfully'),
  },
});

export const { showPaxOffLoadModal, closePaxOffLoadModal, setLegsForPaxOffLoad, setRemovedCKISuccessfully } =
  slice.actions;

export const paxOffLoadSlice = resetAtLogout(slice.reducer);
