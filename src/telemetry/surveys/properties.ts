/*
 * Hands name and value pairs to the survey service, one vendor call for each pair.
 * `setQualtricsProperties` sorts the entries of a plain object by the runtime type of their values
 * and passes each on as a list of one, to `setParamsNumber` or `setParamsString`. Each vendor call
 * runs in its own `startTelemetry` guard, so a property that fails costs one console line and the
 * rest still go out. The calls start in list order, and callers get no promise to wait for.
 */
import type { EventParameters } from '@/platform/vendors';
import { vendors } from '@/platform/vendors';
import { startTelemetry } from '../start';

/** The names under which the survey project reads what the app knows. */
export const QualtricsCustomProperties = {
  AGE: 'Edad del usuario',
  ALWAYS_ON: 'ALWAYS_ON',
  APP_VERSION: 'Version de la app',
  BRANDED_FARE: 'Familia tarifaria',
  CABIN: 'Cabina que eligio el pasajero',
  CHECKIN_STATUS: 'Resultado de Check-in',
  COBRAND_CARD: 'Tarjeta Cobrand',
  COUNTRY_OF_RESIDENCE: 'Pais de residencia del usuario',
  DEPARTURE_DATETIME: 'Indica la fecha y hora de la salida del primer vuelo',
  DEVICE_ID: 'Device ID',
  ENVIRONMENT: 'Ambiente',
  FORM_TYPE: 'Tipo de encuesta',
  FULLSTORY_URL: 'URL Sesion FS',
  IS_EMPLOYEE: 'Reserva de empleado',
  LANGUAGE: 'Lenguaje',
  LEG_ENTITY: 'Region global del vuelo',
  LEG_REGION: 'Region específica del vuelo',
  MARKETING_CARRIER: 'Aerolinea que marquetea el vuelo',
  MARKETING_FLIGHT_CODE: 'Numero de vuelo de la aerolínea que marquetea',
  NATIONALITY: 'Nacionalidad del usuario',
  OPERATING_CARRIER: 'Aerolinea que opera el vuelo',
  OPERATING_FLIGHT_CODE: 'Numero de vuelo de la aerolínea que opera',
  OPERATING_SYSTEM: 'Sistema operativo',
  PAX_CKI_NUMBER: 'Numero de pasajeros que realizaron su CKI',
  PAX_TOTAL: 'Numero de pasajeros totales en la reserva',
  PFFN_NUMBER: 'Numero de programa de lealtad Perfil',
  PFFN_PROGRAM: 'Aerolinea del programa de lealtad Perfil',
  PFF_TIER_LEVEL: 'Tier level del programa de lealtad Perfil',
  Q_LANGUAGE: 'Q_Language',
  RESERVATION_CODE: 'Reservacion del usuario',
  ROUTE: 'Origen y destino del vuelo',
  SDS_PROVDER: 'Provedor de seamless check-in',
  SEAMLESS_CHECKIN: 'Identificador para seamless check-in',
  TIME_LEFT_UNTIL_FLIGHT: 'Dias faltantes para la salida del primer vuelo',
  TIMATIC_STATUS: 'Estatus de timatic',
  TRIP_TYPE: 'Tipo de vuelo',
  TYPE_RESERVATION: 'Tipo de reserva',
} as const;

export interface SurveyProperty<Value> {
  key: string;
  value: Value;
}

export const setParamsString = (properties: readonly SurveyProperty<unknown>[]): void => {
  for (const { key, value } of properties) {
    // Null and undefined go out as '' instead of being skipped, so they overwrite what an earlier
    // call set under the same key; 0 and false stay readable as '0' and 'false'.
    startTelemetry(key, () => vendors.survey.setString(key, String(value ?? '')));
  }
};

export const setParamsNumber = (properties: readonly SurveyProperty<number>[]): void => {
  for (const { key, value } of properties) {
    startTelemetry(key, () => vendors.survey.setNumber(key, value));
  }
};

/** Sets numbers as numbers and everything else as text. */
export function setQualtricsProperties(properties: EventParameters): void {
  for (const [key, value] of Object.entries(properties)) {
    // The runtime type decides, not the look of the value: 3 goes out as a number, '3' as text,
    // and NaN still counts as a number.
    if (typeof value === 'number') setParamsNumber([{ key, value }]);
    else setParamsString([{ key, value }]);
  }
}
