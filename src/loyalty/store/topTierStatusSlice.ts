import { createSlice } from '@reduxjs/toolkit';
import { resetWithLogin } from '@/member/store/resetAtLogout';

interface TopTierStatusState {
  /** Sharing benefits has made another passenger the one with the highest tier. */
  hasChanged: boolean;
}

const initialState: TopTierStatusState = { hasChanged: false };

const slice = createSlice({
  name: 'topTierStatusSlice',
  initialState,
  reducers: {
    setTopTierChange: () => ({ hasChanged: true }),
    resetTopTierChange: () => initialState,
  },
});

export const { setTopTierChange, resetTopTierChange } = slice.actions;
export const topTierStatusSlice = resetWithLogin(slice.reducer);
