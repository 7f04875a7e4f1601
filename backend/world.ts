/** Makes one area of the world as it is at the start, such as all reservations. */
export type Area<State> = (world: World) => State;

/** Everything that one run of the back end remembers. Times are offsets from `now`. */
export interface World {
  now: () => number;
  /** The state of an area, made on first use and kept until the world starts over. */
  of: <State>(area: Area<State>) => State;
  /** Lets the world's time run so many minutes ahead of the real one (behind it, if negative). */
  setClock: (offsetMinutes: number) => void;
  /** Forgets all that happened. */
  reset: () => void;
}

const MINUTE = 60_000;

export function createWorld(clock: () => number = Date.now): World {
  const areas = new Map<Area<unknown>, unknown>();
  let offset = 0;

  const world: World = {
    now: () => clock() + offset,
    of: <State>(area: Area<State>): State => {
      if (!areas.has(area)) areas.set(area, area(world));
      return areas.get(area) as State;
    },
    setClock: (offsetMinutes) => {
      offset = offsetMinutes * MINUTE;
    },
    reset: () => {
      offset = 0;
      areas.clear();
    },
  };
  return world;
}
