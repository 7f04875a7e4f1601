/*
 * Puts a crash guard around the seat map explanation, with error data that names the boundary and
 * the booking.
 */
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import { useFlightDetail } from '../../data/useFlightDetail';
import { CrashGuard } from '../CrashGuard';
import { SeatMapInfoModal } from './SeatMapInfoModal';
import type { SeatMapInfoParams } from './useSeatMapInfoController';

/** What the root's modal route shows for the type SEAT_MAP_INFO. */
export default function SeatMapInfoModalWithErrorBoundary(params: SeatMapInfoParams) {
  // Read above the guard, so errorData has both values even when the modal inside it throws.
  const { lastName, reservationCode } = useFlightDetail().currentFlight;
  return (
    <CrashGuard errorData={() => ({ boundaryType: RERAVOZOZ.SEATMAP, lastName, reservationCode })}>
      <SeatMapInfoModal {...params} />
    </CrashGuard>
  );
}
