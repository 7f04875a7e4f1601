import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '../store/setter';
import { storeFields } from '../store/stored';
import { BUILT_IN, isLanguageCode } from './languages';

type Bundle = Record<string, string>;

interface LanguageBundlesState {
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
  languageCode: BUILT_IN,
  thBundle: {},
};

const set = setterOf<LanguageBundlesState>();

const languageSlice = createSlice({
  name: 'languageBundles',
  initialState,
  reducers: {
    setZqrBundle: set('zqrBundle'),
    setCkiBundle: set('ckiBundle'),
    setGeneralBundle: set('generalBundle'),
    setLanguageBundle: set('languageBundle'),
    setLanguageCode: set('languageCode'),
    setThBundle: set('thBundle'),
  },
});

export const {
  // Kept, though nothing uses it yet.
  setZqrBundle,
  // Kept, though nothing uses it yet.
  setCkiBundle,
  // Kept, though nothing uses it yet.
  setGeneralBundle,
  // Kept, though nothing uses it yet.
  setLanguageBundle,
  setLanguageCode,
  // Kept, though nothing uses it yet.
  setThBundle,
} = languageSlice.actions;

export const languageBundles = languageSlice.reducer;
export const languageStored = storeFields<LanguageBundlesState>('languageBundles', ['languageCode'], {
  allows: { languageCode: isLanguageCode },
});
