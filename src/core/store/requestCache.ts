import type { PayloadAction } from '@reduxjs/toolkit';

/** Answers by the JSON text of the parameters they were asked with; the order of the fields counts. */
export type RequestCache<Data> = Record<string, Data>;

export const requestKey = (params: unknown): string => JSON.stringify(params);

/** The reducer that keeps the latest answer for its parameters. */
export const cacheAnswer = <Data>(
  state: RequestCache<Data>,
  { payload: { params, data } }: PayloadAction<{ params: unknown; data: Data }>,
): void => {
  state[requestKey(params)] = data;
};
