/*
 * Tells the traveller in Spanish how seats work for each listed fare, for a flight of another
 * airline, and after a seat couldn't be saved.
 */
import type { seatsEn } from './seats.en';

/**
 * Several fares share a sentence word for word under separate keys, so a new wording has to be
 * repeated in each. The seat map description says 'esa aerolínea' without naming it, and makes
 * sense only next to the title that fills {{operatingCarrier}}.
 */
export const seatsEs: Record<keyof typeof seatsEn, string> = {
  GENERAL_SEAT_DETAILS_BRANDED_FARE_SHORT_DESCRIPTION_MAIN_LIGHT:
    'Compra un asiento o recibe uno en el check-in',
  TH_MANAGESEATS_NONREVENUE_FARE_DESC: 'Los asientos dependen de la disponibilidad',
  TH_MANAGESEATS_BASIC_FARE_DESC: 'Compra un asiento o recibe uno en el check-in',
  TH_MANAGESEATS_CLASSIC_FARE_DESC: 'Elige cualquier asiento de la cabina principal',
  TH_MANAGESEATS_CLASSIC_FLEX_FARE_DESC: 'Incluye asientos estándar y preferentes',
  TH_MANAGESEATS_ZQPLUS_FARE_DESC: 'Incluye asientos ZQ Plus',
  TH_MANAGESEATS_ZQPLUS_FLEX_FARE_DESC: 'Incluye asientos ZQ Plus',
  TH_MANAGESEATS_SUMMIT_FARE_DESC: 'Incluye asientos Summit',
  TH_MANAGESEATS_SUMMIT_FLEX_FARE_DESC: 'Incluye asientos Summit',
  TH_MANAGESEATS_SUMMITLIGHT_FLEX_FARE_DESC: 'Incluye asientos Summit Light',
  TH_MANAGESEATS_DEVUZUDOZ_FARE_DESC: 'Incluye asientos Summit One',
  TH_MANAGESEATS_VOVEVEDEZ_UZOZ_FARE_DESC: 'Incluye asientos Summit One',
  TH_SEATMAP_OA_TITLE: 'Operado por {{operatingCarrier}}',
  TH_SEATMAP_OA_DESC: 'Esa aerolínea asigna los asientos de este vuelo. Elige el tuyo con ella.',
  TH_SEATMAP_ALERT_FAIL_DESC: 'No pudimos guardar tu asiento. Intenta de nuevo o elige otro.',
};
