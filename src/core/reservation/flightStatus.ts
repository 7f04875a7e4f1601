/** What the back end says about a flight; compared letter by letter. */
export const FLIGHT_STATUS = {
  ON_TIME: 'OnTime',
  FLOWN: 'Flown',
  IN_AIR: 'InAir',
  EXPECTED: 'Expected',
  DEPARTED: 'Departed',
  CANCELLED: 'Cancelled',
  LANDED: 'Landed',
  ARRIVED: 'Arrived',
  DELAYED: 'Delayed',
  UNKNOWN: 'Unknown',
  NO_INFO: 'NoInfo',
  PAST_FLIGHT: 'PastFlight',
  IN_GATE: 'InGate',
  SCHEDULED: 'Scheduled',
  PROPOSED: 'Proposed',
  OUT_GATE: 'OutGate',
  NO_TAKEOFF_INFO: 'NoTakeoffInfo',
  EARLY: 'Early',
  UNAVAILABLE: 'Unavailable',
} as const;

export type FlightStatus = (typeof FLIGHT_STATUS)[keyof typeof FLIGHT_STATUS];

/** Gate values that mean a stand away from the terminal, reached by bus. */
export const REMOTES_GATES: readonly string[] = ['R', '-R-', 'S', '-S-'];

/** The statuses that disrupt a trip. */
export const IropsStatus: readonly string[] = [
  FLIGHT_STATUS.EARLY,
  FLIGHT_STATUS.DELAYED,
  FLIGHT_STATUS.CANCELLED,
];

/** The statuses of a flight that is at its destination. One that has only touched down is "Landed". */
// Kept, though nothing uses it yet.
export const statusArrived: readonly string[] = [FLIGHT_STATUS.ARRIVED, FLIGHT_STATUS.IN_GATE];

export const isEarlyOrDelayed = (status?: string | null): boolean =>
  status === FLIGHT_STATUS.DELAYED || status === FLIGHT_STATUS.EARLY;

export const isIropsStatus = (status?: string | null): boolean => IropsStatus.includes(status ?? '');
