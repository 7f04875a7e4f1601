/*
 * Merges two modals into the app's ModalParams, which ties each modal's name to the parameters it
 * takes.
 */
import type { FlightDetailModalParams } from './flight-details/flightDetailModal';
import type { SeatMapInfoParams } from './flight-details/seat-map-info/useSeatMapInfoController';

declare module '@/core/navigation/params' {
  interface ModalParams {
    FLIGHT_DETAIL_MODAL: FlightDetailModalParams;
    SEAT_MAP_INFO: SeatMapInfoParams;
  }
}
