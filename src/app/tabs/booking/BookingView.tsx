import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { BookingLinkout } from './BookingLinkout';
import { BookingNavigation } from './BookingNavigation';

/** What the storefront decides about the Booking tab. */
export function useBookingController() {
  const { isBookingFlowEnabled, isPromoActive, redirectPersoWeb } = useStorefront();
  return { isBookingFlowEnabled, isPromoActive, redirectPersoWeb };
}

/** The root of the Booking tab. Where the storefront sells no flights in the app, it leads to the website. */
export default function BookingView() {
  const { isBookingFlowEnabled } = useBookingController();
  return isBookingFlowEnabled ? <BookingNavigation /> : <BookingLinkout />;
}
