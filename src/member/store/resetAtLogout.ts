import type { Reducer } from '@reduxjs/toolkit';
import { setSession } from './profileSlice';

/**
 * For a slice that holds anything of the member or of a flow in progress: the next person to hold the phone finds it
 * as new, but for the named fields. A start without a stored login counts as a logout too.
 */
export const resetAtLogout =
  <State extends object>(reducer: Reducer<State>, kept: (keyof State)[] = []): Reducer<State> =>
  (state, action) => {
    if (!state || !setSession.match(action) || action.payload) return reducer(state, action);
    return {
      ...reducer(undefined, action),
      ...Object.fromEntries(kept.map((field) => [field, state[field]])),
    };
  };
