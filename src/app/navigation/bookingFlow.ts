import { Confirmation } from '@/booking/confirmation/Confirmation';
import { Receipt } from '@/booking/confirmation/Receipt';
import FareRules from '@/booking/fare-rules/FareRules';
import { SelectFare } from '@/booking/fares/SelectFare';
import { EditPassengerForm } from '@/booking/passengers/form/EditPassengerForm';
import { WhoIsTraveling } from '@/booking/passengers/picker/WhoIsTraveling';
import { BookingFlowStack as Stack } from './BookingFlowStack';

/** The booking stack and the modals that only it opens, which are one download. Only `fromBookingFlow` imports this file. */
export const bookingFlow = {
  Confirmation,
  FareRules,
  Receipt,
  EditPassengerForm,
  WhoIsTraveling,
  SelectFare,
  Stack,
};
