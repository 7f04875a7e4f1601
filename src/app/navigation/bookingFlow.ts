import { SelectFare } from '@/booking/fares/SelectFare';
import { BookingFlowStack as Stack } from './BookingFlowStack';

/** The booking stack and the modals that only it opens, which are one download. Only `fromBookingFlow` imports this file. */
export const bookingFlow = { SelectFare, Stack };
