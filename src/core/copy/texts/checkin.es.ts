import type { checkinEn } from './checkin.en';

export const checkinEs: Record<keyof typeof checkinEn, string> = {
    'Haz tu check-in en el mostrador del aeropuerto. Ahí te ayudamos.',
  CKI_CONFIRMATION_VISIT_COUNTER_FORBP: 'Recoge tu pase de abordar en el mostrador del aeropuerto.',
};
