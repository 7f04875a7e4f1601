import { BookingTripType } from './bookingTripType';

/** A searched route, as the booking form holds it. */
interface Itinerary {
  departure?: string;
  arrival?: string;
  departureDate?: string | null;
  returnDate?: string | null;
}

interface PassengerCounts {
  adults: number;
  childs: number;
  infants: number;
}

/** A one-way search: "MEX_CUN_2025-03-05". */
export const getItinerary = ({ departure = '', arrival = '', departureDate }: Itinerary): string =>
  `${departure}_${arrival}_${departureDate?.replaceAll('/', '-') ?? ''}`;

/** A round trip: "MEX_CUN_2025-03-05.CUN_MEX_2025-03-09"; empty until both dates are chosen. */
export const getItineraryRT = ({ departure, arrival, departureDate, returnDate }: Itinerary): string =>
  departure && arrival && departureDate && returnDate
    ? `${departure}_${arrival}_${departureDate}.${arrival}_${departure}_${returnDate}`
    : '';

export const getFormatRoute = (itinerary: Itinerary, tripType: string): string =>
  tripType === BookingTripType.RT ? getItineraryRT(itinerary) : getItinerary(itinerary);

/** "MEX-CUN" */
export const getItineraryRoute = ({ departure = '', arrival = '' }: Itinerary): string =>
  `${departure}-${arrival}`;

/** "A2_C1_I0_PH0_PC0" */
export const getTravelers = ({ adults, childs, infants }: PassengerCounts): string =>
  `A${adults}_C${childs}_I${infants}_PH0_PC0`;

/** Where a search is booked with points, on the airline's website. */
export const getFormatLink = (base: string, route: string, travelers: string): string =>
  `${base}${route}&leg=1&travelers=${travelers}&zqrpoints=true`;
