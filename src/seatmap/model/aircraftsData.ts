interface AircraftData {
  /** The front cabin is made of ordinary seats with the middle one left empty. */
  hasSummitLight?: boolean;
  /** Where given, the only seats for a passenger who carries an infant. */
  infantSeats?: readonly string[];
  childBarredSeats?: readonly string[];
}

/** The aircraft whose seat map is offered, with what they have of their own. */
export const aircraftsData: Partial<Record<string, AircraftData>> = {
  '738': { hasSummitLight: true },
  '788': {},
  '789': {},
  '7M7': { hasSummitLight: true },
  '7M8': {},
  '7M9': {},
  '7S8': {},
  E90: {
    infantSeats: ['3A', '3C', '7B', '7C', '11B', '11C', '16B', '16C', '20B', '20C'],
    childBarredSeats: ['12A', '12B', '12C', '12D'],
  },
};

export const isKnownAircraft = (aircraftType?: string | null): boolean =>
  Object.keys(aircraftsData).includes(aircraftType ?? '');
