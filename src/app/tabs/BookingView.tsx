import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { NotBuiltYet } from '@/design-system/components/screens/NotBuiltYet';
import { BookingLinkout } from './BookingLinkout';

/** The root of the Booking tab. Where the storefront sells no flights in the app, it leads to the website. */
export default function BookingView() {
  const { isBookingFlowEnabled } = useStorefront();
  return isBookingFlowEnabled ? <NotBuiltYet /> : <BookingLinkout />;
}
