/** The flows that a trip leads to and that lie in other features. */
export const TripFlow = {
  MANAGE_SEATS: 'MANAGE_SEATS',
  MANAGE_BAGGAGE: 'MANAGE_BAGGAGE',
  MANAGE_EXTRAS: 'MANAGE_EXTRAS',
  SPECIAL_REQUEST: 'SPECIAL_REQUEST',
  MODIFY_TRIP: 'MODIFY_TRIP',
  REFUND_TRIP: 'REFUND_TRIP',
  PAY_ON_HOLD: 'PAY_ON_HOLD',
  FLIGHT_TRACKER: 'FLIGHT_TRACKER',
  TRAVEL_DOCUMENTS: 'TRAVEL_DOCUMENTS',
} as const;

export type TripFlow = keyof typeof TripFlow;

/** Those that have their screens. A feature adds its flow here with the screens; until then the way to it says so. */
const built: ReadonlySet<TripFlow> = new Set([
  TripFlow.MANAGE_SEATS,
  TripFlow.MANAGE_EXTRAS,
  TripFlow.SPECIAL_REQUEST,
  TripFlow.PAY_ON_HOLD,
  TripFlow.FLIGHT_TRACKER,
  TripFlow.MANAGE_BAGGAGE,
  TripFlow.TRAVEL_DOCUMENTS,
  TripFlow.REFUND_TRIP,
  TripFlow.MODIFY_TRIP,
]);

export const isBuilt = (flow: TripFlow): boolean => built.has(flow);
