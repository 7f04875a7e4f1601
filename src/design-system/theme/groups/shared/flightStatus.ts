/** Flight statuses; those that are missing here need a colour of the caller's. */
export const flightStatusColors = {
  ARRIVED: '#999999',
  CANCELLED: '#F7391B',
  DELAYED: '#FBAF28',
  ON_TIME: '#58A633',
} as const;
