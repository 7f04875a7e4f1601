import { ModalCatalog } from '@/core/navigation/modals';
import type { ModalContent } from '@/core/navigation/registry';

/** What the modal routes show, by type. A feature adds its line here. */
export const modalContents: ModalContent[] = [
  { type: ModalCatalog.ADD_TRIP_MODAL, load: () => import('@/trips/add-trip/AddTripModalComponent') },
  {
    type: ModalCatalog.FLIGHT_DETAIL_MODAL,
    load: () => import('@/trips/flight-details/trip/FlightDetailModal'),
  },
  {
    type: ModalCatalog.SEAT_MAP_INFO,
    load: () => import('@/reservation/flight-details/seat-map-info/SeatMapInfoModalWithErrorBoundary'),
  },
  {
    type: ModalCatalog.CONTACT_INFORMATION_FORM,
    load: () => import('@/trips/passenger-detail/contact/ContactInformationForm'),
  },
  {
    type: ModalCatalog.MODAL_SUPPORT,
    load: () => import('@/trips/passenger-detail/support/SupportModalComponent'),
  },
  {
    type: ModalCatalog.SELECTFARE_VOLUNTARY_MODAL,
    load: () => import('@/irops/voluntary-changes/SelectFareVoluntaryModal'),
  },
];
