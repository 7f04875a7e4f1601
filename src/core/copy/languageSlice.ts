import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { storeFields } from '../store/stored';

type Bundle = Record<string, string>;

export interface LanguageBundlesState {
  zqrBundle: Bundle;
  ckiBundle: Bundle;
  generalBundle: Bundle;
  languageBundle: Bundle;
  languageCode: string;
  thBundle: Bundle;
}

const initialState: LanguageBundlesState = {
  zqrBundle: {},
  ckiBundle: {},
  generalBundle: {},
  languageBundle: {},
  languageCode: 'en',
  thBundle: {},
};

const languageSlice = createSlice({
  name: 'languageBundles',
  initialState,
  reducers: {
    setZqrBundle: (state, { payload }: PayloadAction<Bundle>) => {
      state.zqrBundle = payload;
    },
    setCkiBundle: (state, { payload }: PayloadAction<Bundle>) => {
      state.ckiBundle = payload;
    },
    setGeneralBundle: (state, { payload }: PayloadAction<Bundle>) => {
      state.generalBundle = payload;
    },
    setLanguageBundle: (state, { payload }: PayloadAction<Bundle>) => {
      state.languageBundle = payload;
    },
    setLanguageCode: (state, { payload }: PayloadAction<string>) => {
      state.languageCode = payload;
    },
    setThBundle: (state, { payload }: PayloadAction<Bundle>) => {
      state.thBundle = payload;
    },
  },
});

export const {
  setZqrBundle,
  setCkiBundle,
  setGeneralBundle,
  setLanguageBundle,
  setLanguageCode,
  setThBundle,
} = languageSlice.actions;

export const languageBundles = languageSlice.reducer;
export const languageStored = storeFields<LanguageBundlesState>('languageBundles', ['languageCode']);
