import { useState } from 'react';
import type { Passenger } from '@/reservation/model/reservationPassenger';

/** Whether the passport of the first passenger was scanned; an empty list changes nothing about it. */
// Kept, though nothing uses it yet.
export function usePassportScanState(passengers: readonly Passenger[]): boolean {
  const [last, setLast] = useState(false);
  const [first] = passengers;
  const isScanned = first ? first.passengerInfo.passport?.passportScanned === true : last;
  if (isScanned !== last) setLast(isScanned);
  return isScanned;
}
