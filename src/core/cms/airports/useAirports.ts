import type { ImageSourcePropType } from 'react-native';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { toCMSFileUrl } from '@/core/config/cmsFiles';
import { images } from '../images/images';
import { useLanguageRecord } from '../useLanguageRecord';
import { fetchAirports } from './fetchAirports';
import type { AirportLocation, AirportRecord, AirportTable } from './record';

const AIRPORTS = { name: 'airports', fetch: fetchAirports, staleTime: LIFETIMES.anHour };
const NO_AIRPORTS: AirportTable = {};

export interface Airports {
  /** Empty until the table has arrived. */
  data: AirportTable;
  isSuccess: boolean;
  isLoading: boolean;
  /** City name by airport code; empty for an unknown one. */
  city: (code: string) => string;
  /** Picture of the destination: a remote one, or a picture of the app itself (a number). */
  image: (code: string) => ImageSourcePropType;
  /** The record of a code that the airline knows. */
  matchNearAirport: (code: string) => AirportRecord | undefined;
  location: (code: string) => AirportLocation | undefined;
}

/** The airport table in the current language. Only callers that say so have it fetched. */
export function useAirports({ automaticFetch = false }: { automaticFetch?: boolean } = {}): Airports {
  const { data, isFetching } = useLanguageRecord(AIRPORTS, automaticFetch);
  const table = data ?? NO_AIRPORTS;

  return {
    data: table,
    isSuccess: data !== undefined,
    isLoading: isFetching && data === undefined,
    city: (code) => table[code]?.city ?? '',
    image: (code) => {
      const path = table[code]?.image;
      return path ? { uri: toCMSFileUrl(path) } : images.DEFAULT_IMAGE;
    },
    matchNearAirport: (code) => table[code] || undefined,
    location: (code) => table[code]?.location,
  };
}

export default useAirports;

/** The records of the given codes, in their order; codes that the table lacks are skipped. */
export const filteredAirports = (table: AirportTable, codes: string[]): AirportRecord[] =>
  Array.isArray(codes) ? codes.map((code) => table[code]).filter((airport) => !!airport) : [];
