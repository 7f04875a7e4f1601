export const IROPS_STACK_ID = 'IROPS_STACK_ID';
export const MODIFY_TRIP_STACK_ID = 'MODIFY_TRIP_STACK_ID';

/** The stack of a disruption, on the root route "IropsView". */
export const IropsScreens = {
  BEST_MATCH: 'BestMatch',
  ALTERNATIVE_FLIGHTS: 'AlternativeFlights',
  FILTER_OPTION: 'FilterIrops',
  FLIGHT_SUMMARY: 'FlightSummary',
  CONFIRMATION: 'Confirmation',
  CONTACT: 'Contact',
  TICKETS_REFUND: 'TicketsToRefund',
  REFUND_OPTIONS: 'RefundOptions',
  COMPENSATION_SUCCESS: 'CompensationSuccess',
  FLEXIBILITY_POLICY: 'FlexibilityPolicy',
} as const;

/** The stack of a change that the traveller wants, among the extras of a trip. */
export const ModifyTripScreens = {
  MODIFY_TRIP_SCREEN: 'MODIFY_TRIP_SCREEN',
  RECOMMENDED_FLIGHT_SCREEN: 'RECOMMENDED_FLIGHT_SCREEN',
  FILTER_IROPS: 'FILTER_IROPS',
  FLIGHT_SUMMARY_VOLUNTARY_CHANGES: 'FLIGHT_SUMMARY_VOLUNTARY_CHANGES',
  CONFIRMATION_MODIFY_TRIP: 'CONFIRMATION_MODIFY_TRIP',
  CONTACT: 'Contact',
} as const;
