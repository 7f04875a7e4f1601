/*
 * Words the flight tracker in Spanish, under the keys of the English map, which is imported as a
 * type and so adds no code at run time. The texts cover the date picker, the pickers of airports
 * and carriers, the search, the watch list and the details of one flight. They are looked up by
 * key and hold no logic. Where the English speaks of a watch list, the Spanish mostly speaks of
 * following a flight, so the two aren't literal translations.
 */
import type { trackerEn } from './tracker.en';

/**
 * The Record type asks for exactly the keys of trackerEn, but a renamed placeholder passes
 * unnoticed and would be left unfilled. 'Ninguna' is feminine to agree with aerolínea, so it
 * doesn't suit a masculine noun. 'Buscando el más cercano…' leaves out the word airport and needs
 * a place where that is already clear. The share message puts {{date}} in brackets, where the
 * English writes 'on' before it, so the date should arrive without a word of its own in front.
 */
export const trackerEs: Record<keyof typeof trackerEn, string> = {
  GENERAL_DATE_CHOOSE_MONTH: 'Mes: {{shown}}',
  GENERAL_DATE_CHOOSE_YEAR: 'Año: {{shown}}',
  GENERAL_DATE_NEXT_MONTH: 'Mes siguiente',
  GENERAL_DATE_PREVIOUS_MONTH: 'Mes anterior',


  CKI_FLIGHTSTATUS_AIRPORT: 'Aeropuerto',
  CKI_FLIGHTSTATUS_ARRIVAL: 'Llegada',
  CKI_FLIGHTSTATUS_DEPARTURE: 'Salida',
  CKI_FLIGHT_STATUS_ALL_ATOS: 'Todos los aeropuertos',
  CKI_FLIGHT_STATUS_NEARBY_ATO: 'Cerca de ti',
  CKI_FLIGHT_STATUS_NO_ATOS: 'No encontramos ese aeropuerto. Prueba con la ciudad o el código.',
  CKI_FLIGHT_STATUS_SEARCH_ATO: 'Ciudad, país o código',
  CKI_FLIGHTSTATUS_AIRLINE: 'Aerolínea',
  CKI_FLIGHTSTATUS_ANY_AIRLINE: 'Cualquier aerolínea',
  GENERAL_CARRIERS_NONE: 'Ninguna',
  GENERAL_CARRIERS_PARTNERS: 'Aerolíneas aliadas',

  CKI_FLIGHTSTATUS_TRACK_FLIGHTS: 'Buscar',
  CKI_FLIGHTSTATUS_WATCHLIST: 'Mis seguimientos',
  CKI_FLIGHTSTATUS_QUESTION: '¿Qué vuelo buscas?',
  CKI_FLIGHTSTATUS_ROUTE: 'Ruta',
  CKI_FLIGHTSTATUS_FLIGHT_N: 'Número de vuelo',
  CKI_FLIGHTSTATUS_FINDING_AIRPORT: 'Buscando el más cercano…',
  CKI_FLIGHTSTATUS_SWAP: 'Invertir salida y llegada',
  CKI_FLIGHTSTATUS_SEARCH_FLIGHTS: 'Buscar vuelos',
  CKI_FLIGHTSTATUS_WE_ARE_SORRY: 'Lo sentimos',
  CKI_FLIGHTSTATUS_FLIGHT_NO_TRACKED: 'No tenemos ningún vuelo que mostrar para esta búsqueda',
  CKI_FLIGHTSTATUS_REFRESH: 'Actualizar',
  CKI_FLIGHTSTATUS_DETAILS: 'Detalles',
  CKI_FLIGHTSTATUS_T: 'T',

  CKI_FLIGHTSTATUS_CURRENTLY: 'Vuelos que sigues: {{numberOfFlights}}',
  CKI_FLIGHTSTATUS_NOT_WATCHING: 'Aún no sigues ningún vuelo',
  CKI_FLIGHTSTATUS_STATUS_NEXT_TRIPS:
    'Sigue un vuelo para tener su estatus a la mano. Los de tus viajes aparecen aquí solos.',
  CKI_FLIGHTSTATUS_NOT_UPDATED:
    'No pudimos actualizar todos los vuelos. Ves la última información que recibimos.',
  CKI_FLIGHTSTATUS_ADD_WATCHLIST: 'Seguir vuelo',
  CKI_FLIGHTSTATUS_REMOVE_FROM_LIST: 'Dejar de seguir',
  CKI_FLIGHTSTATUS_WATCHLIST_ADDED: 'Ahora sigues este vuelo',
  CKI_FLIGHTSTATUS_WATCHLIST_REMOVED: 'Dejaste de seguir este vuelo',
  ZQR_ENTRYPOINTS_FLIGHTLOG: 'Inicia sesión para ver tus vuelos',

  CKI_FLIGHTSTATUS_FLIGHT_DETAILS: 'Detalles del vuelo',
  CKI_FLIGHTSTATUS_FROM_TO: '{{from}} a {{to}}',
  CKI_FLIGHTSTATUS_MAP: 'Mapa de la ruta de {{from}} a {{to}}',
  CKI_FLIGHTSTATUS_MAP_NOT_AVAILABLE: 'El mapa no está disponible para este vuelo',
  CKI_FLIGHTSTATUS_FLIGHT_NOT_UPDATED:
    'No pudimos actualizar este vuelo. Ves la última información que recibimos.',
  CKI_FLIGHTSTATUS_BOARDING: 'Abordaje',
  CKI_FLIGHTSTATUS_GATE: 'Puerta',
  CKI_FLIGHTSTATUS_TERMINAL: 'Terminal',
  CKI_FLIGHTSTATUS_AIRCRAFT: 'Avión',
  CKI_FLIGHTSTATUS_TAIL_NO: 'Matrícula',
  CKI_FLIGHTSTATUS_OPERATED_BY: 'Operado por',
  CKI_FLIGHTSTATUS_TRACK_PREVIOUS: 'Ver su vuelo anterior',
  CKI_FLIGHTSTATUS_NOTIFICATIONS: 'Configurar notificaciones',
  CKI_FLIGHTSTATUS_ON_WEBSITE: 'Ver en nuestro sitio web',
  CKI_FLIGHTSTATUS_SHARE: 'Compartir este vuelo',
  CKI_FLIGHTSTATUS_TEXT_COPIED: 'Copiamos el vuelo. Pégalo en un mensaje para compartirlo.',
  CKI_FLIGHTSTATUS_REASON_CANCELLED: 'Este vuelo fue cancelado y requiere asistencia.',
  CKI_FLIGHTSTATUS_REASON_DELAYED: 'Este vuelo está demorado y requiere asistencia.',
  CKI_SHARE_EXPERIENCE_MESSAGE_TRIP_DETAILS:
    'Sigue el vuelo {{flightnumber}} de {{origen}} a {{destination}} ({{date}}):',
};
