/*
 * Words in Spanish two ways of moving to other flights: a change by choice, which may cost money,
 * and another flight in place of a disrupted one, which is free. The first runs from the wished
 * dates and airports, through the flights on offer and their filter, to the review and the
 * payment. The second offers flights day by day. Prices in the change by choice are said to cover
 * the whole booking, so the amount shown beside these texts has to be that total and not the share
 * of one passenger. The caller picks the key and fills the double braces.
 */
import type { tripChangeEn } from './tripChange.en';

/**
 * The failure texts promise different things about money, so the key must fit the moment.
 * ERROR_SERVICE, NOT_SHOWN, OUTDATED and DECLINED say that nothing was charged;
 * ERROR_SERVICE_PAYMENT allows for a charge and asks the traveller to get in touch before paying
 * again. Mixing them up could lead to a second payment. The ranges reach both ways: around the
 * 10th, '± 1 día' spans the 9th to the 11th, and '± 2 días' the 8th to the 12th. By its text,
 * RETURN_TOO_EARLY accepts a return on the day of departure, but not one before it.
 */
export const tripChangeEs: Record<keyof typeof tripChangeEn, string> = {
  // Changing a trip by choice: the wishes
  IROPS_TRIP_SELECTION_HEADING: '¿Qué quieres cambiar?',
  IROPS_TRIP_SELECTION_DETAIL:
    'Elige otras fechas o aeropuertos. Verás cuánto cuesta el cambio antes de pagar.',
  IROPS_TRIP_SELECTION_DETAIL_DATES: 'Elige otras fechas. Verás cuánto cuesta el cambio antes de pagar.',
  IROPS_TRIP_SELECTION_ALERTS_CONTENT_FLIGHTS: 'Tus vuelos',
  IROPS_TRIP_SELECTION_CONTENT_PASSENGER_TITLE: 'Pasajeros ({{passengers}})',
  IROPS_TRIP_SELECTION_TOGETHER: 'Todos los pasajeros de esta reserva cambian de vuelo juntos.',
  IROPS_TRIP_SELECTION_CONTINUE: 'Ver vuelos',
  IROPS_TRIP_SELECTION_FLOWN: 'Este vuelo ya no se puede cambiar.',
  IROPS_TRIP_SELECTION_SAME_ROUTE: 'Puedes cambiar la fecha de este vuelo, pero no sus aeropuertos.',
  IROPS_TRIP_SELECTION_RETURN_TOO_EARLY: 'Elige un regreso el mismo día de la ida o después',
  CKI_CHECK_ERROR_ORIGIN: 'Elige de dónde sales',
  CKI_CHECK_ERROR_DESTINATION: 'Elige un destino distinto del origen',
  CKI_CHECK_ERROR_DEPARTURE_DATE: 'Elige una fecha',
  IROPS_SELECTION_ERROR: 'No pudimos buscar vuelos. Tu viaje sigue igual. Inténtalo de nuevo.',
  // The flights on offer
  IROPS_TRIP_SELECTION_HEADER_GENERAL: 'Nuevos vuelos',
  IROPS_MODIFY_TRIP_SELECT_NEW_FLIGHT: 'Elige tu nuevo vuelo',
  IROPS_MODIFY_TRIP_SELECT_ROUND_TRIP_FLIGHT: 'Elige tus nuevos vuelos',
  IROPS_FLIGHT_OPTIONS_HEADLINE: 'Seguir los precios',
  IROPS_FLIGHT_OPTIONS_NOTIFICATION:
    'Recibe una notificación cuando cambien los precios de {{origin}} a {{destination}} en estas fechas.',
  IROPS_FLIGHT_OPTIONS_NOT_SAVED: 'No pudimos guardarlo. Inténtalo de nuevo.',
  IROPS_MODIFY_TRIP_RESULTS: '{{count}} opción',
  IROPS_MODIFY_TRIP_RESULTS_plural: '{{count}} opciones',
  IROPS_MODIFY_TRIP_INSTRUCTION_FLIGHT: 'Los precios son lo que cuesta el cambio para toda la reserva.',
  IROPS_MODIFY_TRIP_INSTRUCTION_ROUND_TRIP:
    'Cada opción incluye ida y regreso. Los precios son lo que cuesta el cambio para toda la reserva.',
  IROPS_MODIFY_TRIP_RECOMMENDED: 'Recomendado',
  IROPS_MODIFY_TRIP_OPTION_FROM: 'Cambio desde',
  IROPS_MODIFY_TRIP_OPTION_FREE: 'Sin costo extra',
  IROPS_MODIFY_TRIP_OPTION_CHOOSE: 'Ver tarifas',
  IROPS_SORT_NO_RESULTS: 'Ningún vuelo coincide con tus filtros',
  IROPS_SORT_EXPAND_FILTERS: 'Prueba con otros días o con más escalas.',
  IROPS_FILTER_RESET: 'Quitar filtros',
  IROPS_MODIFY_TRIP_NOTHING_FOUND: 'No encontramos vuelos para estas fechas',
  IROPS_MODIFY_TRIP_NOTHING_FOUND_DETAIL: 'Tu viaje sigue igual. Prueba con otra fecha u otro aeropuerto.',
  IROPS_MODIFY_TRIP_CHANGE_SEARCH: 'Cambiar fechas',
  // Their filter
  IROPS_FILTER_SCREEN_TITLE: 'Filtra y ordena',
  IROPS_FILTER_SCREEN_SORT: 'Ordenar por',
  IROPS_SORT_RECOMMENDED_DETAIL: 'Primero los de menos escalas',
  IROPS_FILTER_SCREEN_DATES: 'Fechas',
  IROPS_FILTER_SCREEN_DAY_OUT: 'Fecha de ida',
  IROPS_FILTER_SCREEN_DAY_BACK: 'Fecha de regreso',
  IROPS_FILTER_RANGE_EXACT: 'Solo ese día',
  IROPS_FILTER_RANGE_ONE: '± 1 día',
  IROPS_FILTER_RANGE_TWO: '± 2 días',
  IROPS_FILTER_SCREEN_AIRPORTS: 'Aeropuertos',
  IROPS_FILTER_SCREEN_DEPARTURE: 'Salida',
  IROPS_FILTER_SCREEN_ARRIVAL: 'Llegada',
  IROPS_SORT_AIRPORTS: 'Elige los aeropuertos a los que puedes llegar',
  IROPS_SORT_NO_OPTIONS: 'Todos estos vuelos usan el mismo aeropuerto',
  IROPS_SORT_ALL_AIRPORTS: 'Todos los aeropuertos',
  IROPS_FILTER_SCREEN_STOPS: 'Escalas',
  IROPS_FILTER_SCREEN_SEARCH: 'Ver vuelos',
  IROPS_FILTER_SCREEN_RESET: 'Quitar',
  IROPS_SORT_APPLY: 'Aplicar',
  // The new flight, and paying for it
  IROPS_FLIGHTSUMMARY_SUBTITLE:
    'Revisa todo antes de continuar. Si pagaste asientos o maletas, se van contigo siempre que se pueda.',
  IROPS_REVIEW_AND_PAY_HEADER: 'Tu cambio',
  IROPS_REVIEW_AND_PAY_DESCRIPTION: 'Pasajeros: {{passengers}}',
  IROPS_REVIEW_AND_PAY_DIFFERENCE: 'Diferencia entre las tarifas',
  IROPS_FLIGHTSUMMARY_TITLE: 'Tu nuevo vuelo',
  IROPS_REVIEW_AND_PAY_FLIGHTS: 'Tus nuevos vuelos',
  IROPS_REVIEW_AND_PAY_ENDED: 'Tu cambio quedó sin terminar',
  IROPS_CHANGE_OUTDATED:
    'Tu viaje cambió mientras tanto, así que este intento no se cobró. Revísalo antes de continuar.',
  IROPS_REVIEW_AND_PAY_ENDED_DETAIL: 'Revisa tu viaje. Para cambiarlo, empieza de nuevo desde ahí.',
  IROPS_MODIFY_TRIP_ERROR_SERVICE:
    'No pudimos seguir con tu cambio. No se hizo ningún cargo. Inténtalo de nuevo.',
  IROPS_MODIFY_TRIP_NOT_SHOWN:
    'Tu viaje aún no muestra el cambio. No se hizo ningún cargo. Inténtalo de nuevo.',
  IROPS_MODIFY_TRIP_HEADER_ERROR_SERVICE_PAYMENT: 'No pudimos cambiar tu viaje',
  IROPS_MODIFY_TRIP_ERROR_SERVICE_PAYMENT:
    'Conservas los vuelos que tenías. Si ves un cargo en tu tarjeta, contáctanos antes de volver a pagar.',
  IROPS_MODIFY_TRIP_ERROR_DECLINED:
    'Tu pago fue rechazado y no se hizo ningún cargo. Conservas los vuelos que tenías. Empieza de nuevo para pagar con otra tarjeta.',

  // Other flights for a disrupted one, day by day
  IROPS_ALTERNATE_SELECT: 'Elige otro vuelo',
  IROPS_ALTERNATIVE_FLIGHT_TEXT: 'No tienen costo. Abre uno para elegirlo.',
  IROPS_ALTERNATIVE_NO_RESULTS: '¿Ninguno te queda bien?',
  IROPS_ALTERNATIVE_FAILED: 'No pudimos cargar otros vuelos',
  IROPS_ALTERNATIVE_NO_DAY: 'No hay vuelos este día',
  IROPS_ALTERNATIVE_NO_DAY_DETAIL: 'Elige otro día arriba.',
};
