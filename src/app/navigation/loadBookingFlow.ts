/*
 * Imports the booking flow only when one of its parts is loaded.
 */
import { fromDownload } from './fromDownload';

export const fromBookingFlow = fromDownload(async () => (await import('./bookingFlow')).bookingFlow);
