/*
 * Asks which airport codes lie around a position, within a radius. An empty list breaks `expects`,
 * so the caller gets a rejection and never a success without codes.
 */
import { getXTransactionId } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aList, aText, maybe } from '@/core/validation/expected';
import type { LastGeolocation } from '../location/appSettingsSlice';

interface NearAirportsRequest extends LastGeolocation {
  /** Kilometres. */
  radius: number;
  /** That of the booking in progress unless given. */
  transactionId?: string;
}

/**
 * Serves both the query string and the recorded attributes. Fields are picked by name, which keeps
 * `transactionId` out of both; the number 1000 becomes the text "1000".
 */
const toQuery = ({ countryCode, latitude, longitude, radius }: NearAirportsRequest) => ({
  countryCode,
  latitude,
  longitude,
  radius: String(radius),
});

/** Codes of the airports around a point, nearest first. */
export const fetchNearAirports = service<NearAirportsRequest, string[]>({
  name: 'nearAirports',
  family: 'MYTRIPS',
  method: 'GET',
  path: 'tb/airportsinfo/nearAirports',
  query: toQuery,
  headers: ({ transactionId }) => ({
    Accept: 'application/json',
    'Content-Type': 'application/json',
    channel: 'app',
    'x-transactionId': transactionId ?? getXTransactionId(),
  }),
  expects: aList(maybe(aText)).min(1),
  event: {
    recorder: 'booking',
    eventType: 'mobileRequestEventsBKN',
    when: 'failures',
    customAttributes: toQuery,
  },
});
