/*
 * Spanish wording for one flight of a trip and what surrounds it: times, stops and gates, warnings
 * about connections and changes, travellers who stay behind, layovers, fare names and the entries
 * for managing the trip. Texts are plain strings looked up by key, and values such as a gate or a
 * duration go into the double braces. The English table is imported for its type alone, so it sets
 * the keys without being loaded.
 */
import type { legCardEn } from './legCard.en';

/**
 * The same placeholder can mean different things: {{time}} is a clock time in 'Antes: 14:30' but a
 * length in 'Sale 20 min antes'. The two layover texts also name their duration differently,
 * {{layoverDuration}} and {{duration}}. Singulars spell out the one, so 1 gives '1 escala' or 'Un
 * día después', and 2 gives '2 escalas' or '2 días después'. Several fares share a label, such as
 * 'Light' and 'Classic', so a label can't be traced back to one key. 'TH_FLIGHT
 * DETAILS_FARE_MIXED' contains a space, so it needs quotes here and brackets where it is read.
 */
export const legCardEs: Record<keyof typeof legCardEn, string> = {
  // The flight
  TH_TRAVEL_HUB_DEPARTURE: 'Ida',
  TH_TRAVEL_HUB_RETURN: 'Regreso',
  TH_TRAVEL_HUB_DETAILS: 'Detalles',
  TH_LEG_NONSTOP: 'Directo',
  TH_LEG_STOPS: '1 escala',
  TH_LEG_STOPS_plural: '{{count}} escalas',
  TH_LEG_TERMINAL: 'Terminal {{terminal}}',
  TH_LEG_GATE: 'Puerta {{gate}}',
  TH_LEG_BUS_TO_PLANE: 'Abordaje en autobús',
  TH_LEG_FORMER_TIME: 'Antes: {{time}}',
  TH_LEG_DAYS_LATER: 'Un día después',
  TH_LEG_DAYS_LATER_plural: '{{count}} días después',
  TH_LEG_DAY_EARLIER: 'Un día antes',
  TH_LEG_LEAVES_EARLIER: 'Sale {{time}} antes',

  // What is special about it
  TH_LEG_CONNECTION_AT_RISK: 'Conexión en riesgo',
  TH_LEG_CONNECTION_MISSED: 'Sin tiempo para la conexión',
  TH_LEG_CONNECTION_MOVED: 'Tu vuelo de conexión cambió de horario',
  TH_LEG_STOP_MOVED: 'Tu vuelo continúa en otro horario',
  TH_LEG_NEW_SCHEDULE: 'Este vuelo tiene un nuevo horario',
  TH_LEG_NEW_FLIGHT: 'Viajas en un vuelo distinto del que reservaste',
  TH_LEG_NEW_ROUTE: 'Este viaje tiene una nueva ruta',
  TH_LEG_STANDBY: 'En lista de espera: viajas si hay un asiento disponible',
  TH_LEG_SEVERAL_TICKETS: 'Este viaje tiene más de un boleto. Contáctanos para asientos y equipaje.',

  // Of a party, who doesn't fly along
  TH_LEFT_NO_PASS: 'El check-in ya cerró para {{names}}',
  TH_LEFT_NO_PASS_DESC: 'Quien no tiene pase de abordar debe ir a nuestro mostrador en el aeropuerto.',
  TH_LEFT_REFUSED: '{{names}} no pudo abordar el vuelo {{flight}}',
  TH_LEFT_REFUSED_SOMEBODY: 'Alguien de tu grupo no pudo abordar el vuelo {{flight}}',
  TH_LEFT_REFUSED_DESC:
    'Contáctanos o acércate a uno de nuestros agentes para encontrar otro vuelo. Para los demás no cambia nada.',

  // Between two flights
  BKN_FLIGHTDETAILS_CHANGE_AIRPORT: 'Cambia de aeropuerto: de {{inboundIata}} a {{outboundIata}}',
  BKN_FLIGHTDETAILS_LAYOVER: 'Escala de {{layoverDuration}}',
  TH_FLIGHT_DETAILS_SWITCH_PLANE: 'Cambia de avión',
  TH_FLIGHT_DETAILS_STAY_PLANE: 'Permanece a bordo',
  TH_FLIGHT_DETAILS_LAYOVER_INFO: '{{duration}} en {{arrivalAirport}}',
  IROPS_CONNECTION_AFFECTED: 'Conexión afectada',

  // The flight within a change of the trip
  IROPS_ORIGINAL_FLIGHT_TITLE: 'Tu vuelo original',
  IROPS_FLIGHT_OPTIONS_TITLE_ORIGINAL_TRIP: 'Tu viaje original',
  IROPS_BEST_MATCH_BOX: 'La mejor opción para ti',
  IROPS_NEW_FLIGHT_SUCCESS: 'Este es tu nuevo vuelo',

  // Fare families
  GENERAL_BRANDED_FARES_MAIN_LIGHT: 'Light',
  TH_MANAGESEATS_NONREVENUE_FARE: 'Viaje de empleado',
  TH_MANAGESEATS_BASIC_FARE: 'Basic',
  TH_MANAGESEATS_CLASSIC_FARE: 'Classic',
  TH_MANAGESEATS_CLASSIC_FLEX_FARE: 'Flex',
  TH_MANAGESEATS_ZQPLUS_FARE: 'ZQ Plus',
  TH_MANAGESEATS_ZQPLUS_BASIC_FARE: 'ZQ Plus Basic',
  TH_MANAGESEATS_ZQPLUS_FLEX_FARE: 'ZQ Plus Flex',
  TH_MANAGESEATS_SUMMIT_FARE: 'Summit',
  TH_MANAGESEATS_SUMMIT_BASIC_FARE: 'Summit Basic',
  TH_MANAGESEATS_SUMMIT_FLEX_FARE: 'Summit Flex',
  TH_MANAGESEATS_SUMMITLIGHT_FARE: 'Summit Light',
  TH_MANAGESEATS_SUMMITLIGHT_FLEX_FARE: 'Summit Light Flex',
  TH_MANAGESEATS_DEVUZUDOZ_FARE: 'Summit One',
  TH_MANAGESEATS_DEVUZUDOZ_BASIC_FARE: 'Summit One Basic',
  TH_MANAGESEATS_DEVUZUDOZ_CLASSIC_FARE: 'Summit One Classic',
  TH_MANAGESEATS_VOVEVEDEZ_UZOZ_FARE: 'Summit One Flex',
  TH_FLIGHT_STATUS_BRANDED_FARE_TITLE_ECONOMY_BASICLIGHT: 'Basic Light',
  TH_FLIGHT_STATUS_BRANDED_FARE_TITLE_ECONOMY_LIGHT: 'Light',
  TH_FLIGHT_STATUS_BRANDED_FARE_TITLE_ECONOMY_CLASSIC: 'Classic',
  TH_FLIGHT_STATUS_BRANDED_FARE_TITLE_ECONOMY_PROFLEX: 'Pro Flex',
  TH_FLIGHT_STATUS_BRANDED_FARE_TITLE_ZQPLUS_LIGHT: 'ZQ Plus Light',
  TH_FLIGHT_STATUS_BRANDED_FARE_TITLE_ZQPLUS_CLASSIC: 'ZQ Plus Classic',
  TH_FLIGHT_STATUS_BRANDED_FARE_TITLE_ZQPLUS_PROFLEX: 'ZQ Plus Pro Flex',
  TH_FLIGHT_STATUS_BRANDED_FARE_TITLE_SUMMIT_LIGHT: 'Summit Light',
  TH_FLIGHT_STATUS_BRANDED_FARE_TITLE_SUMMIT_CLASSIC: 'Summit Classic',
  TH_FLIGHT_STATUS_BRANDED_FARE_TITLE_SUMMIT_PROFLEX: 'Summit Pro Flex',
  'TH_FLIGHT DETAILS_FARE_MIXED': 'Varias tarifas',
  TH_FARE_PREVIOUS: 'Tarifa anterior',
  TH_FARE_NEXT: 'Tarifa siguiente',

  // Managing the trip
  TH_RERAVOZOZ_MANAGETRIP: 'Administra tu viaje',
  TH_RERAVOZOZ_MANAGE_SEATS: 'Asientos',
  TH_RERAVOZOZ_MANAGE_BAGGAGE: 'Equipaje',
  TH_RERAVOZOZ_MANAGE_EXTRAS: 'Extras',
  TH_SPECIAL_SERVICES_SR_TITLE: 'Solicitudes especiales',
  TH_RERAVOZOZ_MODIFY_TRIP: 'Cambiar viaje',
  TH_MANAGE_CHANGE_ABOVE: 'Los cambios se hacen desde el aviso que está arriba en tu viaje.',
  TH_MANAGE_NO_FLIGHT:
    'Lo que ves en gris se abre cuando tengas un vuelo nuevo. Empieza por el aviso que está arriba en tu viaje.',
  TH_MANAGE_OFF: 'Lo que ves en gris no está disponible por ahora en la app.',
  IROPS_REFUNDS_RETURN_FLIGHT: 'Reembolso',
};
