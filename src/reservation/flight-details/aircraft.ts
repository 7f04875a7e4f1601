import type { ImageRequireSource } from 'react-native';
import type { AircraftRecord } from '@/core/cms/aircraft/useAircraftTypes';
import { images } from '@/core/cms/images/images';
import { aircraftsData } from '@/core/reservation/aircraftsData';

/** The name of an aircraft by its code; the code itself for one that nobody knows. */
export const getAircraftType = (code: string, catalogue: readonly AircraftRecord[]): string =>
  catalogue.find(({ aircraftType }) => aircraftType === code)?.commercialName ||
  (aircraftsData[code]?.name ?? code);

/** The side view of an aircraft by its code; nothing for one that the airline does not fly. */
export function aircraftPictureOf(code: string): ImageRequireSource | undefined {
  const aircraft = aircraftsData[code];
  return aircraft && images[aircraft.picture];
}
