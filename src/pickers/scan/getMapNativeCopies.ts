import { isLanguageCode } from '@/core/copy/languages';
import { currentLanguage } from '@/core/copy/translate';
import { translation } from '@/core/copy/translation';

const FLIGHT_STATUS_COPIES =
  'ADD_WATCHLIST ARRIVED CANCELLED CLOSE_HISTORY DELAYED DEPARTED DEPARTURE DEPARTURE_AIRPORT DURATION EXPECTED FLIGHT_DETAILS FLIGHT_NO_TRACKED FLOWN GATE ICAO_TYPE IN_AIR IN_GATE LANDED LANDING MAP_NOT_AVAILABLE NOTIFICATIONS NO_FLIGHTS_HISTORY NO_TAKE_OFF_INFO ON_TIME OPERATED_BY OUT_GATE PAST_FLIGHT PLANE_TRACKER PROPOSED REMOVE_FROM_LIST SCHEDULED T TAIL_NO TAKE_OFF TERMINAL TRACK_FLIGHT_TO TRACK_PREVIOUS UNKNOWN VIEW_HISTORY WE_ARE_SORRY WHERE_NOW';
const SCANNER_COPIES =
  'ALIGN_DOCUMENT_IN_FRAME ALIGN_IN_FRAME ALIGN_PASSPORT_IN_FRAME ALIGN_RESIDENCE_IN_FRAME ALIGN_VISA_IN_FRAME CANCEL DOCUMENT ENTER_MANUALLY HIGH_BRIGHTNESS LOW_LIGHT PASSPORT PERMISSION_MESSAGE PERMISSION_TITLE REMAIN_STILL SCAN SCAN_DOCUMENT SCAN_PASSPORT SCAN_RESIDENCE SCAN_VISA SETTINGS VISA';
const AIRCRAFT_COPIES = '738_7S8 787_900 788 789 7M8_7M7 7M9 E90';

const idsOf = (prefix: string, names: string): string[] =>
  names.split(' ').map((name) => `${prefix}_${name}`);

/** The texts that the app's native views show: those of the flight map, of the scanner and of the aircraft. */
export const MapDetailsCopies: readonly string[] = [
  ...idsOf('CKI_FLIGHTSTATUS', FLIGHT_STATUS_COPIES),
  ...idsOf('CKI_SCANNER', SCANNER_COPIES),
  ...idsOf('TH_FLIGHTSTATUS', AIRCRAFT_COPIES),
];

/** Those texts in a language, the current one unless told otherwise; empty where there is none. */
export const getMapNativeCopies = (language: string = currentLanguage()): Record<string, string> =>
  Object.fromEntries(
    MapDetailsCopies.map((id) => [id, (isLanguageCode(language) && translation.textIn(language, id)) || '']),
  );
