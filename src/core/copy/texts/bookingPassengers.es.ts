/*
 * Spanish texts for the passenger step, matched key by key to the English table through a
 * type-only import. The compiler checks that each key has a string, but not what the string
 * contains. Tokens such as `{{passengerName}}` must therefore be copied exactly, because a changed
 * token name still compiles and would no longer match the value supplied under the English name.
 * The age limits in the date-of-birth alerts are also repeated here as plain text, so a change to
 * 2, 11 or 12 has to be made in both languages.
 */
import type { bookingPassengersEn } from './bookingPassengers.en';

/**
 * Tokens are matched by name, so a sentence may reorder them. With `name` Ana and `before` Luis,
 * `BKN_PASSENGER_EXTRAS_TAKEN_OVER` names Luis first here and Ana first in English, yet Ana
 * receives the extras in both. Some errors make promises the screens must keep: after a failed
 * save the typed details are still there, and a failed profile update leaves the trip unaffected.
 * The two `FFN_ASSOCIATION` errors say that the details were saved and only the linking of member
 * numbers failed, so they do not fit a failed save.
 */
export const bookingPassengersEs: Record<keyof typeof bookingPassengersEn, string> = {
  BKN_REVIEW_ITINERARY_PASSENGER_TRAVELING_LIST: 'Pasajero {{number}}',
  BKN_PASSENGER_INFO_TYPE_ADULT: 'Adulto',
  BKN_PASSENGER_INFO_TYPE_CHILD: 'Menor',
  BKN_PASSENGER_INFO_TYPE_INFANT: 'Infante',
  BKN_PASSENGER_INFO_PLACEHOLDER_NAME: 'Nombre',
  BKN_PASSENGER_INFO_PLACEHOLDER_LAST_NAME: 'Apellido',
  BKN_PASSENGER_INFO_PLACEHOLDER_LOYALTY_PROGRAM: 'Programa de lealtad',
  BKN_PASSENGER_INFO_PLACEHOLDER_LOYALTY_NUMBER: 'Número de socio',
  BKN_PASSENGER_INFO_HINT: 'El nombre debe coincidir con la identificación que se mostrará en el aeropuerto.',
  BKN_PASSENGER_INFO_CONTACT_HINT: 'Para tus boletos y cualquier cambio en tus vuelos.',
  BKN_PASSENGER_INFO_LOYALTY_SUBTITLE: 'Viajero frecuente',
  BKN_PASSENGER_INFO_TRAVELER_SUBTITLE: 'Documentos de viaje',
  BKN_PASSENGER_INFO_OPTIONAL: 'Opcional',
  BKN_PASSENGER_INFO_WHEELCHAIR: 'Necesita silla de ruedas',
  BKN_PASSENGER_INFO_SAVE_IN_PROFILE: 'Guardar en mi perfil',
  BKN_PASSENGER_INFO_PROMOS: 'Enviarme ofertas por correo',
  BKN_PASSENGER_INFO_WHATSAPP: 'Avisos de viaje por WhatsApp',
  BKN_PASSENGER_INFO_EDIT_HEADING: 'Revisa los datos',
  BKN_PASSENGER_INFO_SHOW_MISSING: 'Ver qué falta',
  BKN_PASSENGER_INFO_SAVE_PASSENGER_INFO: 'Guardar datos',
  BKN_PASSENGER_INFO_DOB_ALERT_TITLE: 'Revisa la fecha de nacimiento',
  BKN_PASSENGER_INFO_DOB_ALERT_DESC_CHILD:
    'Con estas fechas de nacimiento no viaja ningún adulto. ¿Quieres corregirlas?',
  BKN_PASSENGER_INFO_DOB_ALERT_DESC_INFANT:
    'Con estas fechas de nacimiento hay más infantes que adultos, y cada adulto solo puede llevar uno. ¿Quieres corregirlas?',
  BKN_PASSENGER_INFO_DOB_ALERT_DESC_PLURAL:
    'Algunas fechas de nacimiento no coinciden con las edades de tu búsqueda. Corrígelas o busca de nuevo para ver las tarifas correctas.',
  BKN_PASSENGER_INFO_DOB_ALERT_DESC_SINGULAR_ADULT:
    '{{passengerName}} está como adulto, pero tendrá menos de 12 años. Corrige la fecha o busca de nuevo para ver la tarifa correcta.',
  BKN_PASSENGER_INFO_DOB_ALERT_DESC_SINGULAR_CHILD:
    '{{passengerName}} está como menor, pero no tendrá entre 2 y 11 años. Corrige la fecha o busca de nuevo para ver la tarifa correcta.',
  BKN_PASSENGER_INFO_DOB_ALERT_DESC_SINGULAR_INFANT:
    '{{passengerName}} está como infante, pero no tendrá menos de 2 años durante todo el viaje. Corrige la fecha o busca de nuevo para ver la tarifa correcta.',
  BKN_PASSENGER_INFO_DOB_ALERT_CHANGE_DOB: 'Corregir la fecha',
  BKN_PASSENGER_INFO_DOB_ALERT_START_NEW_SEARCH: 'Buscar de nuevo',
  BKN_PASSENGER_INFO_DOB_ALERT_OPT_NO_NEW_SEARCH: 'No, empezar de nuevo',
  BKN_PASSENGER_INFO_DOB_ALERT_OPT_YES_CHANGE_DOB: 'Sí, corregirlas',
  BKN_PASSENGER_EXTRAS_TAKEN_OVER: 'Los asientos y extras de {{before}} ahora son para {{name}}.',
  BKN_WHO_IS_TRAVELING_TITLE: 'Pasajeros',
  BKN_WHO_IS_TRAVELING_HEADING: '¿Quién viaja?',
  BKN_WHO_IS_TRAVELING_HEADING_OF: '¿Quién es el pasajero {{number}}?',
  BKN_WHO_IS_TRAVELING_TAB_SAVED: 'De mi perfil',
  BKN_WHO_IS_TRAVELING_TAB_NEW: 'Otra persona',
  BKN_WHO_IS_TRAVELING_NEXT: 'Siguiente pasajero',
  BKN_WHO_IS_TRAVELING_NOBODY: 'No hay a quién elegir',
  BKN_WHO_IS_TRAVELING_NOBODY_HINT: 'Tu perfil no tiene a nadie más de esta edad. Agrega a otra persona.',
  BKN_WHO_IS_TRAVELING_LOAD_ERROR: 'No pudimos cargar tu perfil',
  BKN_WHO_IS_TRAVELING_LOGIN_TITLE: '¿Eres socio?',
  BKN_WHO_IS_TRAVELING_LOGIN_DESC: 'Usa tus datos guardados.',
  BKN_WHO_IS_TRAVELING_LOGIN: 'Iniciar sesión',
  BKN_WHO_IS_TRAVELING_SAVE_ERROR:
    'No pudimos guardar a los pasajeros. Lo que escribiste sigue aquí: inténtalo de nuevo.',
  BKN_WHO_IS_TRAVELING_PROFILE_ERROR: 'No pudimos actualizar tu perfil. Esto no afecta tu viaje.',
  BKN_WHO_IS_TRAVELING_FFN_ASSOCIATION_ERROR_SING:
    'Guardamos los datos, pero no pudimos vincular el número de socio. Revísalo e inténtalo de nuevo.',
  BKN_WHO_IS_TRAVELING_FFN_ASSOCIATION_ERROR_PLUR:
    'Guardamos los datos, pero no pudimos vincular todos los números de socio. Revísalos e inténtalo de nuevo.',
};
