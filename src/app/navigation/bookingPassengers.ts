import { EditPassengerForm } from '@/booking/passengers/form/EditPassengerForm';
import { WhoIsTraveling } from '@/booking/passengers/picker/WhoIsTraveling';

/** Who travels, with the forms for it. */
export const bookingPassengers = { WhoIsTraveling, EditPassengerForm };
