import type { ImageRequireSource } from 'react-native';
import type { AircraftRecord } from '@/core/cms/aircraft/useAircraftTypes';
import { images } from '@/core/cms/images/images';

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

/** The side views that ship with the app, by code. */
export const AIRCRAFT_PICTURES = new Map<string, ImageRequireSource>([
  ['738', images.TH_FLIGHSTATUS_7M7_7S8],
  ['7S8', images.TH_FLIGHSTATUS_7M7_7S8],
  ['7M7', images.TH_FLIGHSTATUS_7M7_7S8],
  ['7M8', images.TH_FLIGHSTATUS_7M8],
  ['7M9', images.TH_FLIGHSTATUS_7M9],
  ['788', images.TH_FLIGHSTATUS_788],
  ['789', images.TH_FLIGHSTATUS_789],
  ['E90', images.TH_FLIGHSTATUS_E90],
]);
