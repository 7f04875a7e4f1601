import type { PayloadAction } from '@reduxjs/toolkit';

/** Makes the commonest reducer of a slice: the named field becomes the action's payload. */
export const setterOf =
  <State>() =>
  <Field extends keyof State>(field: Field) =>
  (state: State, { payload }: PayloadAction<State[Field]>): void => {
    state[field] = payload;
  };
