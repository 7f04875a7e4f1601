import { BookingTripType } from '@/core/reservation/bookingTripType';
import type { FLIGHT_TYPE_FO } from '@/telemetry/analytics/vocabulary';

export const PaymentType = { MONEY: 'money', POINTS: 'points' } as const;

export type PaymentType = (typeof PaymentType)[keyof typeof PaymentType];

/** What the session timer tells the traveller: it has run out, or it can still be renewed. */
export const TimerType = { TIMEOUT: 'timeout', REFRESH: 'refresh' } as const;

export type TimerType = (typeof TimerType)[keyof typeof TimerType];

/** Airport codes and days of one searched route; empty where nothing has been chosen. */
export interface Itinerary {
  departure: string;
  arrival: string;
  departureDate: string;
  /** Empty for a one-way trip. */
  returnDate: string;
}

export type PassengerAge = 'adults' | 'childs' | 'infants';

export type PassengerCounts = Record<PassengerAge, number>;

export interface Phone {
  phoneCode: string;
  phoneNumber: string;
}

/** A traveller picked for the search by someone who is not logged in. */
export interface GuestTraveler {
  firstName: string;
  lastName?: string | null;
  middleName?: string;
  email?: string;
  phone?: Phone;
  /** The place in the booking, from 1. */
  passengerIndex?: number;
}

/** A traveller picked by a member. */
export interface ProfileTraveler extends GuestTraveler {
  /** "0" is the member; empty for one who is not saved in the profile. */
  id?: string;
}

/** A search to this airport starts with a notice, and its passengers name a licence. */
export const HAVANA = 'HAV';

/** Why a passenger may travel to Cuba. */
export interface CubaForm {
  checked: boolean;
  license: string;
  paxId: string;
  paxIndex: number;
}

interface Ends {
  arrival: string;
  departure: string;
}

/** The flight chosen on the results, as the next screens show it. */
export interface SelectedItinerary {
  cities: Ends;
  differenceInDays: number;
  hours: Ends;
  iatas: Ends;
  isHighBreakpoint: boolean;
  legType: string;
  stopsData: { iataStopsLabel: string; stopsTimeLabel: string };
}

export type FlightDirection = keyof typeof FLIGHT_TYPE_FO;

/** Views of the results that analytics already knows of, by cabin. */
export type ViewsByCabin = Record<string, Record<string, true>>;

/** A round trip counts its two directions apart. */
export type ViewItemList = ViewsByCabin | Record<FlightDirection, ViewsByCabin>;

export interface SearchForm {
  /** Never empty; the first entry is what is searched. */
  itineraryList: Itinerary[];
  tripType: BookingTripType;
  passengers: PassengerCounts;
  paymentType: PaymentType;
  promoCode: string;
}

const NO_ROUTE: Itinerary = { departure: '', arrival: '', departureDate: '', returnDate: '' };

/** What is searched. */
export const routeOf = ({ itineraryList }: Pick<SearchForm, 'itineraryList'>): Itinerary =>
  itineraryList[0] ?? NO_ROUTE;

/** Both airports are chosen, and the days that this kind of trip needs. A trip of several cities is never searched. */
export function isFilledIn(form: Pick<SearchForm, 'itineraryList' | 'tripType'>): boolean {
  const { arrival, departure, departureDate, returnDate } = routeOf(form);
  if (!arrival || !departure || !departureDate) return false;
  return (
    form.tripType === BookingTripType.OW ||
    (form.tripType === BookingTripType.RT && returnDate >= departureDate)
  );
}
