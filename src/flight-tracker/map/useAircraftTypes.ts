import type { ImageRequireSource } from 'react-native';
import { useAircraftTypes as useCatalogue } from '@/core/cms/aircraft/useAircraftTypes';
import { images } from '@/core/cms/images/images';
import { aircraftsData } from '@/core/reservation/aircraftsData';
import { getAircraftType } from '@/reservation/flight-details/aircraft';

/** The picture of an aircraft that the airline does not fly. */
export const GENERIC_AIRPLANE = images.TH_FLIGHSTATUS_7M7_7S8;

interface AircraftLook {
  name: string;
  picture: ImageRequireSource;
}

/** Name and picture by the type code of a flight status; the same that a trip shows of its aircraft. */
export function useAircraftTypes() {
  const { aircraftTypes } = useCatalogue();
  const AIRCRAFT_TYPES: Partial<Record<string, AircraftLook>> = Object.fromEntries(
    Object.entries(aircraftsData).flatMap(([code, { picture, trackerCode = code }]) => {
      const look = { name: getAircraftType(code, aircraftTypes), picture: images[picture] };
      return [code, trackerCode].map((each) => [each, look]);
    }),
  );
  return { AIRCRAFT_TYPES };
}
