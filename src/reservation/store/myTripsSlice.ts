import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '@/core/store/setter';

interface MyTripsState {
  firstHomeSetKey: boolean;
  isOpenModalOnHoldFareLock: boolean;
  urlModalOnHold: string;
}

const initialState: MyTripsState = {
  firstHomeSetKey: false,
  isOpenModalOnHoldFareLock: false,
  urlModalOnHold: '',
};

const set = setterOf<MyTripsState>();

const slice = createSlice({
  name: 'myTripsSlice',
  initialState,
  reducers: {
    openModalOnholdFarelock: set('isOpenModalOnHoldFareLock'),
    setFirstHomeSetKey: set('firstHomeSetKey'),
    setUrlModalOnHold: set('urlModalOnHold'),
  },
});

export const { openModalOnholdFarelock, setFirstHomeSetKey, setUrlModalOnHold } = slice.actions;

export const myTripsSlice = slice.reducer;
