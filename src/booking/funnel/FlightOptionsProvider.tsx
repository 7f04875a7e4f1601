import type { PropsWithChildren } from 'react';
import { createContext, useContext, useState } from 'react';
import { Flight, NO_FARE_ID } from '../fares/Flight';
import type { FlightDirection } from '../model/searchForm';

interface SelectedFare {
  fareFamily: string;
  fareId: number;
}

/** The flight that is chosen for one direction, with its fare. */
export interface FlightSelection extends SelectedFare {
  cabin: string;
  /** Without legs while none is chosen. A return's prices are what its fares add to the departure. */
  flight: Flight;
  /** The fare is in the cart. */
  saved: boolean;
  /** Some fare of the flight is discounted. */
  isDiscountActive?: boolean;
  /** The fare that the chosen one is a step up from. */
  flexFareId?: number;
}

/** The references are state, not holders with a `current`: the compiler lets no screen draw from those. */
export interface FlightReferences {
  outboundRef: FlightSelection;
  inboundRef: FlightSelection;
  /** The fares last confirmed. */
  outboundSelectedFareRef: SelectedFare;
  inboundSelectedFareRef: SelectedFare;
}

interface Choice extends FlightReferences {
  /** The direction whose flights the results list; over the returns, the departures are folded into the chosen one. */
  flightType: FlightDirection;
}

const NO_FARE: SelectedFare = { fareFamily: '', fareId: NO_FARE_ID };
const NO_SELECTION: FlightSelection = { ...NO_FARE, cabin: '', flight: new Flight(), saved: false };

const NOTHING_CHOSEN: Choice = {
  flightType: 'OUTBOUND',
  outboundRef: NO_SELECTION,
  inboundRef: NO_SELECTION,
  outboundSelectedFareRef: NO_FARE,
  inboundSelectedFareRef: NO_FARE,
};

const NO_CUBA_ACTIONS: { onContinue: () => void } = { onContinue: () => undefined };

function useChoice() {
  const [choice, setChoice] = useState(NOTHING_CHOSEN);
  const [isEditSearchOpen, setIsEditSearchOpen] = useState(false);
  const [cubaActions, setCubaActions] = useState(NO_CUBA_ACTIONS);
  const change = (changes: Partial<Choice>) => setChoice((now) => ({ ...now, ...changes }));
  return {
    ...choice,
    setReferences: (references: Partial<FlightReferences>) => change(references),
    /** An answer about flights that the traveller has given up for others meanwhile changes nothing. */
    confirmFares: (outbound: Flight, inbound: Flight | undefined, references: Partial<FlightReferences>) =>
      setChoice((now) =>
        now.outboundRef.flight === outbound && (!inbound || now.inboundRef.flight === inbound)
          ? { ...now, ...references }
          : now,
      ),
    selectDepartureFlights: () => change({ flightType: 'OUTBOUND' }),
    /** Folds the departures into this one and lists the returns; a second press changes nothing. */
    chooseDeparture: (outboundRef: FlightSelection) =>
      change({ outboundRef, inboundRef: NO_SELECTION, flightType: 'INBOUND' }),
    resetFlightOptions: () => setChoice(NOTHING_CHOSEN),
    isEditSearchOpen,
    setIsEditSearchOpen,
    /** What the Havana notice goes on with, when the search is edited inside the booking. */
    cubaActions,
    setCubaActions,
  };
}

export type ChosenFlights = ReturnType<typeof useChoice>;

const FlightOptionsContext = createContext<ChosenFlights | null>(null);

/** One choice of flights, which all screens of the booking stack share. */
export function FlightOptionsProvider({ children }: PropsWithChildren) {
  return <FlightOptionsContext value={useChoice()}>{children}</FlightOptionsContext>;
}

/** The choice of flights; null outside the booking stack, as on the search form. */
export const useFlightOptions = (): ChosenFlights | null => useContext(FlightOptionsContext);

/** `useFlightOptions` for what only ever stands inside the booking stack. */
export function useChosenFlights(): ChosenFlights {
  const options = useFlightOptions();
  if (!options) throw new Error('This screen belongs into the booking stack');
  return options;
}
