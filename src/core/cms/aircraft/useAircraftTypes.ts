import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useLanguageCode } from '../../copy/useLanguageCode';
import { service } from '../../requests/service';
import { inShell } from '../../requests/shells';

/** A part of the cabin, as the CMS describes it for one aircraft. */
interface AircraftSection {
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

const getAircraftTypes = service<string, unknown, AircraftRecord[]>({
  name: 'getAircraftTypes',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/aircraftapp',
  query: (language) => ({ language }),
  answer: (body) => (Array.isArray(body) ? body : []),
  event: null,
});

const NO_AIRCRAFT: AircraftRecord[] = [];

/** The aircraft that the airline flies, with their cabins. The device keeps them. */
export function useAircraftTypes() {
  const language = useLanguageCode();
  const { data, isError, isFetching, isLoading } = useQuery({
    queryKey: ['aircraftTypes', language],
    queryFn: () => getAircraftTypes(language),
    ...inShell('aircraftTypes'),
    placeholderData: keepPreviousData,
  });
  return { aircraftTypes: data ?? NO_AIRCRAFT, isError, isFetching, isLoading };
}
