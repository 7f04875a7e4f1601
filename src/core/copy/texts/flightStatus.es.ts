/*
 * Gives the Spanish labels for the states of a flight, as short texts without gaps to fill. The
 * English table is imported as a type alone, to say which keys are needed.
 */
import type { flightStatusEn } from './flightStatus.en';

/**
 * Every key of the English table must have a label here, or this constant doesn't compile. Close
 * states keep words of their own, such as 'Aterrizó' for landed and 'Llegó' for arrived, so they
 * shouldn't be merged. 'Sale antes' speaks of an early departure, not an early arrival.
 */
export const flightStatusEs: Record<keyof typeof flightStatusEn, string> = {
  CKI_FLIGHTSTATUS_ARRIVED: 'Llegó',
  CKI_FLIGHTSTATUS_CANCELLED: 'Cancelado',
  CKI_FLIGHTSTATUS_DELAYED: 'Demorado',
  CKI_FLIGHTSTATUS_DEPARTED: 'Despegó',
  CKI_FLIGHTSTATUS_EXPECTED: 'Previsto',
  CKI_FLIGHTSTATUS_FLOWN: 'Finalizado',
  CKI_FLIGHTSTATUS_IN_AIR: 'En vuelo',
  CKI_FLIGHTSTATUS_LANDED: 'Aterrizó',
  CKI_FLIGHTSTATUS_NO_TAKE_OFF_INFO: 'Sin información de salida',
  CKI_FLIGHTSTATUS_ON_TIME: 'A tiempo',
  CKI_FLIGHTSTATUS_PAST_FLIGHT: 'Vuelo anterior',
  CKI_FLIGHTSTATUS_SCHEDULED: 'Programado',
  CKI_FLIGHTSTATUS_UNKNOWN: 'Estatus no disponible',
  IROPS_DENIEDBOARDING_STATUS: 'Abordaje denegado',
  TH_FLIGHTSTATUS_EARLY: 'Sale antes',
};
