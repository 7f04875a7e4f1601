/** Which end of the route is being picked. */
export const OriginDestinationTypeValues = { Departure: 'departure', Arrival: 'arrival' } as const;

export type RouteEnd = (typeof OriginDestinationTypeValues)[keyof typeof OriginDestinationTypeValues];

declare module '@/core/navigation/params' {
  interface ModalParams {
    SEARCH_AIRPORT: {
      title: RouteEnd;
      /** Codes of the airports around the traveller, nearest first; without them the search finds out. */
      nearAirportsData?: string[];
      /** The caller runs `done` when it has taken the airport. */
      onAirportPress: (code: string, title: RouteEnd, done: () => void) => void;
      /** `done` closes the modal. */
      useInternalPop?: boolean;
    };
  }
}
