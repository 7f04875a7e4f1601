import { fromDownload } from './fromDownload';

// What comes after the results of a search is four downloads of its own.

export const fromBookingReview = fromDownload(async () => (await import('./bookingReview')).bookingReview);
export const fromBookingPassengers = fromDownload(
  async () => (await import('./bookingPassengers')).bookingPassengers,
);
export const fromBookingAddOns = fromDownload(async () => (await import('./bookingAddOns')).bookingAddOns);
export const fromBookingPay = fromDownload(async () => (await import('./bookingPay')).bookingPay);
