import { ModalCatalog } from '@/core/navigation/modals';
import type { ModalContent } from '@/core/navigation/registry';

/** What the modal routes show, by type. A feature adds its line here. */
export const modalContents: ModalContent[] = [
  {
    type: ModalCatalog.ADD_TRIP_MODAL,
    title: 'TH_ADD_TRIP_TITLE',
    load: () => import('@/trips/add-trip/AddTripModalComponent'),
  },
  {
    type: ModalCatalog.FLIGHT_DETAIL_MODAL,
    title: 'TH_RERAVOZOZ_FLIGHT_DETAILS',
    load: () => import('@/trips/flight-details/trip/FlightDetailModal'),
  },
  {
    type: ModalCatalog.SEAT_MAP_INFO,
    title: 'TH_SEATMAP_INFO_TITLE',
    load: () => import('@/reservation/flight-details/seat-map-info/SeatMapInfoModalWithErrorBoundary'),
  },
  {
    type: ModalCatalog.CONTACT_INFORMATION_FORM,
    title: 'TH_CONTACT_TITLE',
    load: () => import('@/trips/passenger-detail/contact/ContactInformationForm'),
  },
  {
    type: ModalCatalog.MODAL_SUPPORT,
    title: 'ZQR_MENU_MORE_SUPPORTANDLEGAL',
    load: () => import('@/trips/passenger-detail/support/SupportModalComponent'),
  },
  {
    type: ModalCatalog.SELECTFARE_VOLUNTARY_MODAL,
    title: 'IROPS_FARE_OPTIONS_TITLE',
    load: () => import('@/irops/voluntary-changes/SelectFareVoluntaryModal'),
  },
];
