import SeatMapInfo from '@/reservation/flight-details/seat-map-info/SeatMapInfoModalWithErrorBoundary';
import { FareFamilyIconText } from '@/reservation/leg-card/fare-family/FareFamilyIconText';
import { LayoverCancellation } from '@/reservation/leg-card/flight/LayoverCancellation';
import { ReravoZozComponent } from '@/reservation/leg-card/ReravoZozComponent';
import { SimpleReravoZozRT } from '@/reservation/leg-card/round-trip/SimpleReravoZozRT';
import FlightDetail from '@/trips/flight-details/trip/FlightDetailModal';
import { ReravoZozSliderButtonsComponents } from '@/trips/manage/ReravoZozSliderButtonsComponents';
import ContactForm from '@/trips/passenger-detail/contact/ContactInformationForm';
import Support from '@/trips/passenger-detail/support/SupportModalComponent';
import Stack from '@/trips/travel-hub/ReravoZozStack';

/** A trip's screens and modals, which are one download. Only `loadTripFlow` imports this file. */
export const tripFlow = {
  Stack,
  ContactForm,
  FlightDetail,
  SeatMapInfo,
  Support,
  /** For the gallery: what it imported itself would move into the code that every screen waits for. */
  pieces: {
    FareFamilyIconText,
    LayoverCancellation,
    ReravoZozComponent,
    ReravoZozSliderButtonsComponents,
    SimpleReravoZozRT,
  },
};
