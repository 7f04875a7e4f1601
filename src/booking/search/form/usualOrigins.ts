import { readState } from '@/core/store/access';
import { readReservations } from '@/reservation/data/reservationCache';

/** Where the traveller sets out from: the profile's home airport, then the start of each trip on the device, latest first. */
export function usualOrigins(): string[] {
  const home = readState().profileSlice.profileData?.personalPreferences?.homeAirport;
  const starts = readReservations()
    .flatMap(({ bookedLegCollection }) => bookedLegCollection?.[0] ?? [])
    .sort((one, other) => (one.scheduledDepartureTime < other.scheduledDepartureTime ? 1 : -1))
    .map(({ segments }) => segments[0]?.departureAirport);
  return [home, ...starts].filter((code) => code !== undefined);
}
