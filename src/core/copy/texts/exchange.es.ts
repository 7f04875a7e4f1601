import type { exchangeEn } from './exchange.en';

export const exchangeEs: Record<keyof typeof exchangeEn, string> = {
  IROPS_ALERT_HEADER_SESSION_EXPIRED: 'Estos precios ya vencieron',
  IROPS_ALERT_MESSAGE_SESSION_EXPIRED:
    'Tu viaje no cambió y no se hizo ningún cargo. Empieza de nuevo cuando quieras.',

  IROPS_REASSIGN_SUCCESS: 'Elegiste tu asiento en el nuevo vuelo',
  IROPS_REASSIGN_RETRY: 'No pudimos guardar tu asiento',
  IROPS_REASSIGN_FAILED:
    'Seguimos sin poder guardar tu asiento. Podrás elegirlo cuando tu nuevo vuelo esté reservado.',
  IROPS_SELECTION_ERROR_CTA: 'Intentar de nuevo',
};
