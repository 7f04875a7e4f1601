import type { Middleware, Reducer } from '@reduxjs/toolkit';

/** A part of the state that comes with code which is loaded later, and what it needs to hear of every action. */
interface LatePart {
  reducerPath: string;
  reducer: Reducer;
  middleware: Middleware;
}

const waiting: LatePart[] = [];
let join = (part: LatePart): void => {
  waiting.push(part);
};

/** The roof says how a part joins its store. */
export function provideJoin(next: typeof join): void {
  join = next;
  for (const part of waiting.splice(0)) join(part);
}

/** Adds a part to the store under its root key. */
export const joinStore = (part: LatePart): void => join(part);
