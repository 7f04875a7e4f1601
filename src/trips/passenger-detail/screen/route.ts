import type { RouteProp } from '@react-navigation/native';

/** What a passenger's screen is opened with. Set the leg on show in the reservation flow first. */
interface PassengerDetailsParams {
  /** Names the passenger in the trip in progress. */
  nameNumber: string;
  firstName: string;
  lastName: string;
}

export type PassengerDetailsRoute = RouteProp<Record<string, PassengerDetailsParams>>;
