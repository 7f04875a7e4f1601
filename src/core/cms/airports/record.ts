export interface AirportLocation {
  latitude: number;
  longitude: number;
  /** Time zone of the airport, such as "America/Cancun". */
  timeZoneId: string;
}

/** One airport as the CMS describes it in one language. */
export interface AirportRecord {
  code: string;
  city: string;
  country: string;
  airportName: string;
  /** "true" where the airline itself operates. */
  isOperatingByZq: string;
  /** Path of the destination's picture on the CMS. */
  image?: string;
  location?: AirportLocation;
}

/** Airports by code. An entry that an editor left empty is left out. */
export type AirportTable = Record<string, AirportRecord>;
