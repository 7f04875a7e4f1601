/*
 * Keeps a few separate values around the trip list, each written by an action of its own. No
 * action resets them together, so whoever sets one also has to set it back.
 */
import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '@/core/store/setter';

interface MyTripsState {
  firstHomeSetKey: boolean;
  isOpenModalOnHoldFareLock: boolean;
  /** A flow outside the trip list has sent the traveller to a trip. */
  isPreviousHomeNavigation: boolean;
  urlModalOnHold: string;
}

const initialState: MyTripsState = {
  firstHomeSetKey: false,
  isOpenModalOnHoldFareLock: false,
  isPreviousHomeNavigation: false,
  urlModalOnHold: '',
};

/**
 * Bound to the state type once, so that each reducer below has only to name its field.
 */
const set = setterOf<MyTripsState>();

const slice = createSlice({
  name: 'myTripsSlice',
  initialState,
  reducers: {
    openModalOnholdFarelock: set('isOpenModalOnHoldFareLock'),
    setFirstHomeSetKey: set('firstHomeSetKey'),
    setIsPreviousHomeNavigation: set('isPreviousHomeNavigation'),
    setUrlModalOnHold: set('urlModalOnHold'),
  },
});

/**
 * Mind the spelling: `openModalOnholdFarelock` writes `isOpenModalOnHoldFareLock`.
 */
export const {
  openModalOnholdFarelock,
  // Kept, though nothing uses it yet.
  setFirstHomeSetKey,
  setIsPreviousHomeNavigation,
  setUrlModalOnHold,
} = slice.actions;

export const myTripsSlice = slice.reducer;
