/*
 * The Spanish counter notice, under the key that the English table sets.
 */
import type { checkinEn } from './checkin.en';

export const checkinEs: Record<keyof typeof checkinEn, string> = {
  CKI_CONFIRMATION_VISIT_COUNTER_FORBP: 'Recoge tu pase de abordar en el mostrador del aeropuerto.',
};
