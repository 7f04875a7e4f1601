/*
 * Keeps the storefront's id as one string in the store: '62284' from the start, until
 * setStorefrontId puts another in its place.
 */
import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '@/core/store/setter';

interface StorefrontState {
  storefrontId: string;
}

const initialState: StorefrontState = { storefrontId: '62284' };

const slice = createSlice({
  name: 'storefrontSlice',
  initialState,
  reducers: { setStorefrontId: setterOf<StorefrontState>()('storefrontId') },
});

export const { setStorefrontId } = slice.actions;
export const storefrontSlice = slice.reducer;
