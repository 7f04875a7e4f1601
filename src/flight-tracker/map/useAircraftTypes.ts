import type { ImageRequireSource } from 'react-native';
import { useAircraftTypes as useCatalogue } from '@/core/cms/aircraft/useAircraftTypes';
import { images } from '@/core/cms/images/images';
import { AIRCRAFT_PICTURES, getAircraftType } from '@/reservation/flight-details/aircraft';

/** The picture of an aircraft that the airline does not fly. */
export const GENERIC_AIRPLANE = images.TH_FLIGHSTATUS_7M7_7S8;

/** The status service sometimes names a type as air traffic control does. */
const OWN_CODES = { B38M: '7M8', B39M: '7M9', B738: '738', B789: '789', E190: 'E90' };

interface AircraftLook {
  name: string;
  picture: ImageRequireSource;
}

/** Name and picture by the type code of a flight status; the same that a trip shows of its aircraft. */
export function useAircraftTypes() {
  const { aircraftTypes } = useCatalogue();
  const codes = [
    ...[...AIRCRAFT_PICTURES.keys()].map((code) => [code, code] as const),
    ...Object.entries(OWN_CODES),
  ];
  const AIRCRAFT_TYPES: Partial<Record<string, AircraftLook>> = Object.fromEntries(
    codes.map(([code, own]) => [
      code,
      { name: getAircraftType(own, aircraftTypes), picture: AIRCRAFT_PICTURES.get(own) ?? GENERIC_AIRPLANE },
    ]),
  );
  return { AIRCRAFT_TYPES };
}
