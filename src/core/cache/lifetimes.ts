/**
 * How long an answer counts, in ms: as `staleTime` until it is asked for anew, as `gcTime` after the last screen that
 * used it has gone. Without a `gcTime` that is five minutes.
 */
export const LIFETIMES = {
  whileInUse: 0,
  tenSeconds: 10_000,
  aMinute: 60_000,
  fiveMinutes: 300_000,
  aQuarterHour: 900_000,
  anHour: 3_600_000,
  sixHours: 6 * 3_600_000,
  halfADay: 12 * 3_600_000,
  aDay: 24 * 3_600_000,
  untilTheAppCloses: Number.POSITIVE_INFINITY,
};
