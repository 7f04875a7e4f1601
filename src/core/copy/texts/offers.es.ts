/*
 * Spanish reasons why seats, bags or upgrades can't be arranged for a flight, most with the next
 * step: pay, contact the airline, ask at the counter or look at the trip.
 */
import type { offersEn } from './offers.en';

/**
 * Keep near neighbours apart: TH_CLOSED_CHANGED sends people to their options first, while
 * TH_CLOSED_MOVED also lets them wait and choose seats shortly before departure. As in English,
 * the wording has to fit whichever of the three was asked for. A reason added to offersEn must be
 * added here before this compiles.
 */
export const offersEs: Record<keyof typeof offersEn, string> = {
  TH_CLOSED_REFUNDED: 'Este viaje se reembolsó.',
  TH_CLOSED_UNPAID: 'Primero paga tu viaje. Después podrás agregar asientos y maletas.',
  TH_CLOSED_TICKETS: 'Este viaje tiene más de un boleto. Contáctanos para asientos, equipaje y ascensos.',
  TH_CLOSED_FLOWN: 'Tu vuelo ya salió.',
  TH_CLOSED_CANCELED: 'Tu vuelo está cancelado.',
  TH_CLOSED_MISSED: 'No hay tiempo suficiente para tu conexión.',
  TH_CLOSED_UNREACHABLE: 'Ya no puedes tomar este vuelo.',
  TH_CLOSED_CHANGED: 'Tu vuelo cambió. Primero revisa tus opciones en tu viaje.',
  TH_CLOSED_MOVED:
    'Tu vuelo cambió. Podrás elegir asientos poco antes de la salida, o revisa tus opciones en tu viaje.',
  TH_CLOSED_PARTNER: 'Este vuelo lo opera una aerolínea aliada. Pide con ella asientos y equipaje.',
  TH_CLOSED_ON_HOLD:
    'Este vuelo tiene un extra apartado sin pagar. Podrás agregar maletas cuando se pague o se libere.',
  TH_CLOSED_STANDBY: 'Estás en lista de espera. Pregunta en el mostrador por asientos y equipaje.',
  TH_CLOSED_CHECKED_IN: 'Después del check-in no se cambian asientos en la app. Pregunta en el mostrador.',
  TH_CLOSED_AT_AIRPORT: 'Los asientos de este vuelo se asignan en el aeropuerto.',
  TH_CLOSED_LATE: 'Ya no se puede gestionar en la app. Pregunta en el mostrador.',
};
