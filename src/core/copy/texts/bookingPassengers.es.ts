import type { bookingPassengersEn } from './bookingPassengers.en';

export const bookingPassengersEs: Record<keyof typeof bookingPassengersEn, string> = {};
