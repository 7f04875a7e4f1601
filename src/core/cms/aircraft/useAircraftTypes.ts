import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useLanguageCode } from '../../copy/useLanguageCode';
import { service } from '../../requests/service';
import { inShell } from '../../requests/shells';
import { getStore, readState } from '../../store/access';
import { useAppSelector } from '../../store/hooks';
import { aCode, aList, aRecord, aTable, aText, maybe } from '../../validation/expected';
import { untilItArrives } from '../untilItArrives';
import { addToCache } from './aircraftTypesCacheSlice';

/** A part of the cabin, as the CMS describes it for one aircraft. */
interface AircraftSection {
  sectionTitle?: string;
  /** Colour of the section's seats under the older fares, and under the newer ones. */
  seatCurrentColorBf?: string;
  seatNewColorBf?: string;
  /** Paths of pictures on the CMS. */
  seatPhoto?: string;
  upsellPhoto?: string;
  /** What the cabin brings; only the front one has any. A text that is no copy id is shown as it is. */
  benefits?: { text: string; options?: Record<string, string | number> }[];
}

export interface AircraftRecord {
  /** "738" */
  aircraftType: string;
  commercialName?: string;
  /** Path of the picture of the front cabin's seat. */
  upgradeIcon?: string;
  /** By "standard", "zqPlus", "preferred", "summit" and "exitRow". */
  sections?: Record<string, AircraftSection>;
}

const section = aRecord({
  sectionTitle: maybe(aText),
  seatCurrentColorBf: maybe(aText),
  seatNewColorBf: maybe(aText),
  seatPhoto: maybe(aText),
  upsellPhoto: maybe(aText),
  benefits: maybe(aList(maybe(aRecord({ text: aText, options: maybe(aTable(maybe(aCode))) })))),
});

const aircraft = aRecord({
  aircraftType: aCode,
  commercialName: maybe(aText),
  upgradeIcon: maybe(aText),
  sections: maybe(aTable(maybe(section))),
});

const getAircraftTypes = service<string, AircraftRecord[]>({
  name: 'aircraftsInfo',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/aircraftapp',
  query: (language) => ({ language }),
  expects: aList(maybe(aircraft)),
  event: {
    recorder: 'tripHub',
    when: ({ status }) => status !== undefined,
    names: () => {
      const { currentLastName, currentPnrCode } = readState().reserveFlow;
      return { lastName: currentLastName, reservationCode: currentPnrCode };
    },
  },
});

const NO_AIRCRAFT: AircraftRecord[] = [];

/** Asks the CMS, and has the device keep the answer. */
async function fetchAircraftTypes(language: string): Promise<AircraftRecord[]> {
  const data = await getAircraftTypes(language);
  getStore().dispatch(addToCache({ data }));
  return data;
}

/** The aircraft that the airline flies, with their cabins; those of the device until the CMS has answered. */
export function useAircraftTypes() {
  const language = useLanguageCode();
  const { data, isError, isLoading } = useQuery({
    queryKey: ['aircraftTypes', language],
    queryFn: () => fetchAircraftTypes(language),
    ...untilItArrives,
    ...inShell('aircraftTypes', LIFETIMES.untilTheAppCloses),
    placeholderData: keepPreviousData,
  });
  const kept = useAppSelector((state) => state.aircraftTypesCacheSlice.aircraftTypes);
  return {
    aircraftTypes: data ?? kept ?? NO_AIRCRAFT,
    isError: isError && !kept,
    isLoading: isLoading && !kept,
  };
}
