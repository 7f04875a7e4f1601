import type { images } from '../cms/images/images';

/** What travellers know a model as, where the CMS has no name for it. Several aircraft may be of one model. */
export const AircraftTypes = {
  Aircraft737: 'Boeing 737',
  Aircraft738: 'Boeing 737-800',
  Aircraft7M8: 'Boeing 737 MAX 8',
  Aircraft7M9: 'Boeing 737 MAX 9',
  Aircraft788: 'Dreamliner 787-8',
  Aircraft789: 'Dreamliner 787-9',
  AircraftE90: 'Embraer 190',
} as const;

interface AircraftData {
  name: string;
  /** The side view that ships with the app. */
  picture: keyof typeof images;
  /** Of a flight's several aircraft the one with the lowest rank is pictured. */
  rank: number;
  /** An upsell neither replaces the photo of this aircraft by that of another on the same leg, nor the reverse. */
  hasNoUpsellRank?: boolean;
  /** The name of air traffic control for it, which a flight status may have in place of the airline's code. */
  trackerCode?: string;
  /** The front cabin is made of ordinary seats with the middle one left empty. */
  hasSummitLight?: boolean;
  /** The drawn seat map is offered while booking, but not for a booked trip. */
  isDrawnInBookingOnly?: boolean;
  /** Where given, the only seats for a passenger who carries an infant. */
  infantSeats?: readonly string[];
  childBarredSeats?: readonly string[];
}

const FLEET = {
  '738': {
    name: AircraftTypes.Aircraft738,
    picture: 'TH_FLIGHSTATUS_7M7_7S8',
    rank: 5,
    hasNoUpsellRank: true,
    trackerCode: 'B738',
    hasSummitLight: true,
  },
  '788': { name: AircraftTypes.Aircraft788, picture: 'TH_FLIGHSTATUS_788', rank: 2 },
  '789': { name: AircraftTypes.Aircraft789, picture: 'TH_FLIGHSTATUS_789', rank: 1, trackerCode: 'B789' },
  '7M7': {
    name: AircraftTypes.Aircraft7M8,
    picture: 'TH_FLIGHSTATUS_7M7_7S8',
    rank: 4,
    hasNoUpsellRank: true,
    hasSummitLight: true,
    isDrawnInBookingOnly: true,
  },
  '7M8': { name: AircraftTypes.Aircraft7M8, picture: 'TH_FLIGHSTATUS_7M8', rank: 4, trackerCode: 'B38M' },
  '7M9': { name: AircraftTypes.Aircraft7M9, picture: 'TH_FLIGHSTATUS_7M9', rank: 3, trackerCode: 'B39M' },
  '7S8': { name: AircraftTypes.Aircraft737, picture: 'TH_FLIGHSTATUS_7M7_7S8', rank: 5 },
  E90: {
    name: AircraftTypes.AircraftE90,
    picture: 'TH_FLIGHSTATUS_E90',
    rank: 6,
    trackerCode: 'E190',
    infantSeats: ['3A', '3C', '7B', '7C', '11B', '11C', '16B', '16C', '20B', '20C'],
    childBarredSeats: ['12A', '12B', '12C', '12D'],
  },
} satisfies Record<string, AircraftData>;

/** The codes of the airline's aircraft. A table that needs a row for each is a `Record` of them. */
export type AircraftType = keyof typeof FLEET;

/** All that is known of each aircraft but its cabin. What is not listed has no seat map. */
export const aircraftsData: Readonly<Record<string, AircraftData>> = FLEET;

export const isKnownAircraft = (aircraftType?: string | null): boolean =>
  Object.keys(aircraftsData).includes(aircraftType ?? '');
