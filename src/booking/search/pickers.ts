import { BookingAirports } from './airports/BookingAirports';
import { CalendarModal } from './calendar/CalendarModal';
import { SelectPassengers } from './party/SelectPassengers';

/** The modals of the search form, which are one download. */
export const pickers = { BookingAirports, CalendarModal, SelectPassengers };
