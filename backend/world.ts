/** Everything that one run of the back end remembers. Times are offsets from `now`. */
export interface World {
  now: () => number;
}

export const createWorld = (now: () => number = Date.now): World => ({ now });
