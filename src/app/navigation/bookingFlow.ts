import { SelectFare } from '@/booking/fares/SelectFare';
import { BookingFlowStack as Stack } from './BookingFlowStack';

/** The booking stack with the results and their fares. */
export const bookingFlow = {
  SelectFare,
  Stack,
};
