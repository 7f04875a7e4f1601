import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '@/core/store/setter';
import { resetAtLogout } from '@/member/store/resetAtLogout';

interface StandbyUpgradeState {
  /** The segment picker of the upgrade and standby lists is open. */
  isOpenModalSegmentUpgrade: boolean;
  /** Code of the segment whose lists are shown; empty when none is chosen. */
  selectedSegment: string;
}

const initialState: StandbyUpgradeState = { isOpenModalSegmentUpgrade: false, selectedSegment: '' };

const set = setterOf<StandbyUpgradeState>();

const slice = createSlice({
  name: 'standbyUpgrade',
  initialState,
  reducers: {
    selectedSegmentUpgrade: set('selectedSegment'),
    clearSelectedSegmentUpgrade: (state) => {
      state.selectedSegment = '';
    },
    openModalSegmentUpgrade: set('isOpenModalSegmentUpgrade'),
  },
});

export const {
  selectedSegmentUpgrade,
  // Kept, though nothing uses it yet.
  clearSelectedSegmentUpgrade,
  openModalSegmentUpgrade,
} = slice.actions;
export const standbyUpgradeSlice = resetAtLogout(slice.reducer);
