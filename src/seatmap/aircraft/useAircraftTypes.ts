import { useEffect } from 'react';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { shells } from '@/core/requests/shells';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { addToCache } from '../store/aircraftTypesCacheSlice';

/** A part of the cabin, as the CMS describes it for one aircraft. */
export interface AircraftSection {
  sectionTitle?: string;
  /** Colour of the section's seats under the older fares, and under the newer ones. */
  seatCurrentColorBf?: string;
  seatNewColorBf?: string;
  /** Paths of pictures on the CMS. */
  seatPhoto?: string;
  upsellPhoto?: string;
}

export interface AircraftRecord {
  /** "738" */
  aircraftType: string;
  commercialName?: string;
  /** By "standard", "zqPlus", "preferred", "summit" and "exitRow". */
  sections?: Record<string, AircraftSection>;
}

const { useGetAircraftTypesQuery } = shells.aircraftTypes.injectEndpoints({
  endpoints: (build) => ({
    getAircraftTypes: build.query<AircraftRecord[], string>({
      query: (language) => ({ url: 'api/v1/aircraftapp', params: { language } }),
      transformResponse: (body: unknown) => (Array.isArray(body) ? body : []),
      keepUnusedDataFor: Number.POSITIVE_INFINITY,
    }),
  }),
});

const NO_AIRCRAFT: AircraftRecord[] = [];

/** The aircraft that the airline flies, with their cabins, in the current language. */
export function useAircraftTypes() {
  const dispatch = useAppDispatch();
  const { data, isError, isFetching, isLoading } = useGetAircraftTypesQuery(useLanguageCode());
  const kept = useAppSelector((state) => state.aircraftTypesCacheSlice.aircraftTypes) as
    | AircraftRecord[]
    | undefined;
  const isFirst = data !== undefined && !kept?.length;

  // The device keeps the first catalogue, for when there is no connection.
  useEffect(() => {
    if (isFirst) dispatch(addToCache({ data }));
  }, [data, dispatch, isFirst]);

  return {
    aircraftTypes: data ?? kept ?? NO_AIRCRAFT,
    isError: isError && !kept,
    isFetching,
    isLoading: isLoading && !kept,
  };
}
