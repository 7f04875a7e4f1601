import type { AircraftRecord } from '@/core/cms/aircraft/useAircraftTypes';

/** What travellers know the aircraft as, where the CMS has no name for it. */
export const AircraftTypes = {
  Aircraft737: 'Boeing 737',
  Aircraft738: 'Boeing 737-800',
  Aircraft7M8: 'Boeing 737 MAX 8',
  Aircraft7M9: 'Boeing 737 MAX 9',
  Aircraft788: 'Dreamliner 787-8',
  Aircraft789: 'Dreamliner 787-9',
  AircraftE90: 'Embraer 190',
} as const;

/** Codes of the airline's aircraft. */
export const AircraftType = {
  738: '738',
  788: '788',
  789: '789',
  '7M7': '7M7',
  '7M8': '7M8',
  '7M9': '7M9',
  '7S8': '7S8',
  E90: 'E90',
} as const;

const NAMES = new Map<string, string>([
  [AircraftType[738], AircraftTypes.Aircraft738],
  [AircraftType[788], AircraftTypes.Aircraft788],
  [AircraftType[789], AircraftTypes.Aircraft789],
  [AircraftType['7M7'], AircraftTypes.Aircraft7M8],
  [AircraftType['7M8'], AircraftTypes.Aircraft7M8],
  [AircraftType['7M9'], AircraftTypes.Aircraft7M9],
  [AircraftType['7S8'], AircraftTypes.Aircraft737],
  [AircraftType.E90, AircraftTypes.AircraftE90],
]);

/** The name of an aircraft by its code; the code itself for one that nobody knows. */
export const getAircraftType = (code: string, catalogue: readonly AircraftRecord[]): string =>
  catalogue.find(({ aircraftType }) => aircraftType === code)?.commercialName || (NAMES.get(code) ?? code);
