/*
 * Follows the flight status of one leg and dispatches its gate to the store. The status query is
 * given the caller's own names, and an effect decides when there is something to tell.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { updateGate } from '@/flight-tracker/store/gateCacheSlice';
import { useFlightStatus } from '@/reservation/data/useFlightStatus';
import { flightNumberOf } from '@/reservation/model/LegUIModel';
import { knownPlace } from '@/reservation/model/legFacts';

interface LegNames {
  lastName: string;
  legCode: string;
  reservationCode: string;
}

/** Tells the cache of gates where the leg's next flight boards; the cache knows whether that is news. */
export function useUpdateGate({ lastName, legCode, reservationCode }: LegNames): void {
  const dispatch = useAppDispatch();
  const { flightStatus } = useFlightStatus({
    legCode,
    forceLastName: lastName,
    forceReservationCode: reservationCode,
    showGate: true,
  });
  const segmentCode = flightStatus?.segmentCode ?? '';
  const gate = knownPlace(flightStatus?.boardingGate);
  // As an effect event it reads the status of the latest render without being a dependency, so a
  // changed terminal alone dispatches nothing.
  const tell = useEffectEvent(() => {
    if (!flightStatus) return;
    const { arrivalAirport, boardingTerminal, departureAirport, operatingCarrier, operatingFlightCode } =
      flightStatus;
    // Digits only: carrier "ZQ" with "47" gives "ZQ 47", while any other number leaves just "ZQ"
    // after the trim.
    const number = flightNumberOf(operatingFlightCode ?? '');
    dispatch(
      updateGate({
        destination: arrivalAirport ?? '',
        flight: `${operatingCarrier ?? ''} ${/^\d+$/.test(number) ? number : ''}`.trim(),
        gate,
        legCode,
        origin: departureAirport ?? '',
        segmentCode,
        terminal: knownPlace(boardingTerminal),
      }),
    );
  });
  // A gate that turns empty runs the effect but dispatches nothing.
  useEffect(() => {
    if (legCode && segmentCode && gate) tell();
  }, [gate, legCode, segmentCode]);
}
