/** Screens of the disruption stack that other features open. */
export const IropsScreens = { FLIGHT_SUMMARY: 'FlightSummary' } as const;
