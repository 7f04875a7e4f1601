import type { bagsEn } from './bags.en';

export const bagsEs: Record<keyof typeof bagsEn, string> = {
  TH_PAY_NOT_ENOUGH_POINTS_TITLE: 'No te alcanzan los puntos',
  TH_PAY_NOT_ENOUGH_POINTS_DESCRIPTION: 'Tu saldo no alcanza para cubrirlo. Puedes pagarlo con tarjeta.',
  TH_PAY_NOT_ENOUGH_POINTS_BUTTON: 'Pagar con tarjeta',
};
