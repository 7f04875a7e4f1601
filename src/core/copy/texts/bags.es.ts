/*
 * Holds the Spanish side of the texts on missing points and on employee and corporate trips, one
 * for each id in bags.en.ts. They reach the app through `spanish`.
 */
import type { bagsEn } from './bags.en';

/**
 * A slot may move within its sentence but must keep its name: "Your {{companyName}} baggage
 * benefits" becomes "Tus beneficios de equipaje de {{companyName}}", with the company last, as
 * Spanish word order wants it.
 */
export const bagsEs: Record<keyof typeof bagsEn, string> = {
  TH_PAY_NOT_ENOUGH_POINTS_TITLE: 'No te alcanzan los puntos',
  TH_PAY_NOT_ENOUGH_POINTS_DESCRIPTION: 'Tu saldo no alcanza para cubrirlo. Puedes pagarlo con tarjeta.',
  TH_PAY_NOT_ENOUGH_POINTS_BUTTON: 'Pagar con tarjeta',
  TH_CORPORATE_TRIP: 'Viaje corporativo',
  TH_EMPLOYEETRIP_TITLE: 'Viaje de empleado',
  TH_MANAGE_BAGGAGE_EMPLOYEE: 'Tu boleto de empleado incluye el equipaje que ves abajo.',
  TH_MANAGE_BAGGAGE_CORPORATE: 'Los beneficios de equipaje de tu empresa aplican en este viaje.',
  TH_MANAGE_BAGGAGE_CORPORATE_CUSTOM: 'Tus beneficios de equipaje de {{companyName}} aplican en este viaje.',
  TH_MANAGE_SEATS_EMPLOYEE: 'Tus beneficios de empleado aplican al elegir asiento.',
  TH_MANAGE_SEATS_CORPORATE: 'Los beneficios de tu empresa aplican al elegir asiento.',
  TH_MANAGE_SEATS_CORPORATE_CUSTOM: 'Tus beneficios de {{companyName}} aplican al elegir asiento.',
};
