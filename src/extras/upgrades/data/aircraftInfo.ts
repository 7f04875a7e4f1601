import type { AircraftRecord } from '@/core/cms/aircraft/useAircraftTypes';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';

/** What the front cabin of a flight's aircraft brings, and the picture of its seat; both empty where the CMS has none. */
export function getAircraftInfo(
  catalogue: readonly AircraftRecord[],
  segment: { aircraftType: string } | undefined,
) {
  const aircraft = catalogue.find(({ aircraftType }) => aircraftType === segment?.aircraftType);
  return {
    benefits: aircraft?.sections?.summit?.benefits ?? [],
    urlImage: getLinkToCMSImage(aircraft?.upgradeIcon),
  };
}
