import { ModalCatalog } from '@/core/navigation/modals';
import type { ModalContent } from '@/core/navigation/registry';

/** What the modal routes show, by type. A feature adds its line here. */
export const modalContents: ModalContent[] = [
  {
    type: ModalCatalog.FLIGHT_DETAIL_MODAL,
    load: () => import('@/trips/flight-details/trip/FlightDetailModal'),
  },
  {
    type: ModalCatalog.SEAT_MAP_INFO,
    load: () => import('@/trips/flight-details/seat-map-info/SeatMapInfoModalWithErrorBoundary'),
  },
];
