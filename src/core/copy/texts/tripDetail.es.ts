/*
 * Holds the Spanish texts for one trip, from its heading and menu to the message in which it is
 * shared. The largest group tells the traveller what to do next: pay, wait for a payment, check
 * in, go to the gate, or get help after a cancellation, a diversion or a missed connection. Other
 * texts stand in when the trip can't be shown or has left the list, and they stress that the
 * booking itself is unchanged. It is data alone: the caller decides which situation applies, picks
 * the key and supplies the placeholder values.
 */
import type { tripDetailEn } from './tripDetail.en';

/**
 * {{city}} changes meaning: in DIVERTED it is where the plane went, in DIVERTED_DESC where the
 * traveller still wants to go. {{time}} is a clock time in BOARDING, but a length of time in
 * UNPAID_DESC, PAID_DUE and CHECKIN_DESC. In TOTAL_FLIGHTS, {{total}} takes the position and
 * {{num}} the count, as in 'Vuelo 1 de 3'. TRIP_TO_AND_MORE and NEXT_DAYS have the 1 typed into
 * the singular, so just their _plural forms take a number. PASSENGERS_QUANTITY works the other way
 * round: the plain key is the plural and _ONE the singular.
 */
export const tripDetailEs: Record<keyof typeof tripDetailEn, string> = {
  // The head of a trip
  TH_RERAVOZOZ_ONE_WAY: 'Viaje sencillo',
  TH_RERAVOZOZ_ROUND_TRIP: 'Viaje redondo',
  TH_RERAVOZOZ_MULTICITY: 'Multidestino',
  TH_RERAVOZOZ_TRIP_TO: '{{origin}} a {{destination}}',
  TH_RERAVOZOZ_TRIP_TO_AND_MORE: '{{origin}} a {{destination}} y 1 más',
  TH_RERAVOZOZ_TRIP_TO_AND_MORE_plural: '{{origin}} a {{destination}} y {{flights}} más',
  TH_RERAVOZOZ_PNR: 'Reserva',
  TH_RERAVOZOZ_COPY_PNR: 'Copiar reserva # {{pnr}}',
  TH_CLIPBOARD_COPIED: 'Copiado',
  TH_CLIPBOARD_REFUSED: 'No pudimos copiarlo en este dispositivo',

  // Its menu
  TH_TRIP_MENU_SHARE: 'Compartir viaje',
  TH_TRIP_MENU_REFRESH: 'Actualizar',
  TH_TRIP_MENU_SILENCE: 'Desactivar notificaciones',
  TH_TRIP_MENU_HEAR: 'Activar notificaciones',
  TH_TRIP_MENU_REMOVE: 'Quitar de mis viajes',
  TH_TRIP_REFRESHED: 'Tu viaje está actualizado',
  TH_RERAVOZOZ_UPDATE_ERROR: 'No pudimos actualizar tu viaje. Es posible que esta información haya cambiado.',
  TH_TRIP_REMOVE_TITLE: '¿Quitar este viaje?',
  TH_TRIP_REMOVE_DESC: 'Tu reserva no se cancela. Puedes volver a agregarla con su código.',
  TH_TRIP_REMOVE_BUTTON: 'Quitar',
  TH_TRIP_TEXT_COPIED: 'Copiamos tu viaje. Pégalo en un mensaje para compartirlo.',

  // The text in which a trip is shared
  CKI_SHARE_EXPERIENCE_DETAIL_OD: 'Este es mi viaje de {{origen}} a {{destination}}.',
  CKI_SHARE_EXPERIENCE_CONFIRMATION: 'Código de reserva: {{pnr}}',
  CKI_SHARE_EXPERIENCE_PASSENGER: 'Pasajeros: {{name}}',
  CKI_SHARE_EXPERIENCE_DEPARTURE: 'Itinerario',
  CKI_SHARE_EXPERIENCE_TOTAL_FLIGHTS: '{{date}} · Vuelo {{total}} de {{num}}',
  CKI_SHARE_EXPERIENCE_FLIGHT_NUMBER: 'Número de vuelo: {{flightnumber}}',
  CKI_SHARE_EXPERIENCE_DEPARTS: 'Sale de {{depart}} a las {{hour}}',
  CKI_SHARE_EXPERIENCE_ARRIVES: 'Llega a {{arrive}} a las {{hour}}',
  CKI_SHARE_EXPERIENCE_TIME: 'Tiempo de vuelo: {{traveltime}}',
  CKI_SHARE_EXPERIENCE_CANCELED: 'Este vuelo de {{depart}} a {{arrive}} está cancelado',
  CKI_SHARE_EXPERIENCE_NOT_TAKEN: 'No podré tomar este vuelo de {{depart}} a {{arrive}}',
  CKI_SHARE_EXPERIENCE_DURATION: 'Escala: {{layoverduration}}',

  // What the traveller does next
  TH_NEXT_UNPAID: 'Paga para conservar tu vuelo',
  TH_NEXT_UNPAID_DESC: 'Tienes {{time}} para pagar.',
  TH_NEXT_PAID: 'Estamos confirmando tu pago',
  TH_NEXT_PAID_DESC: 'Revisa de nuevo en unos minutos antes de volver a pagar.',
  TH_NEXT_PAID_DUE: 'Tienes {{time}} para confirmar tu pago',
  TH_NEXT_PAID_DUE_DESC: 'Revísalo ahora para saber si tienes que volver a pagar.',
  TH_NEXT_PAID_CHECK: 'Revisar mi pago',
  TH_NEXT_UNPAID_EXPIRED: 'Venció el plazo para pagar',
  TH_NEXT_UNPAID_EXPIRED_DESC: 'Es posible que esta reserva ya no esté vigente.',
  TH_NEXT_UNPAID_ON_WEB: 'Puedes pagar en nuestro sitio web.',
  TH_NEXT_UNSOLD: 'Por ahora no puedes pagar este viaje',
  TH_NEXT_UNSOLD_DESC: 'Ya no puedes tomar uno de los vuelos. Contáctanos y te ayudaremos.',
  TH_NEXT_DENIED: 'No pudiste abordar este vuelo',
  TH_NEXT_DENIED_DESC:
    'Lo sentimos. Contáctanos o acércate a uno de nuestros agentes y te ayudaremos a encontrar otro.',
  TH_NEXT_CANCELLED: 'Este vuelo está cancelado',
  TH_NEXT_CANCELLED_ONE: 'Uno de tus vuelos está cancelado',
  TH_NEXT_CANCELLED_ELSEWHERE: 'Tu vuelo de {{origin}} a {{destination}} está cancelado',
  TH_NEXT_CANCELLED_DESC: 'Lo sentimos. Contáctanos y te ayudaremos a llegar a {{city}}.',
  TH_NEXT_DIVERTED: 'Tu vuelo se desvió a {{city}}',
  TH_NEXT_DIVERTED_DESC: 'Contáctanos si necesitas ayuda para llegar a {{city}}.',
  TH_NEXT_MISSED: 'No hay tiempo suficiente para tu conexión',
  TH_NEXT_MISSED_DESC: 'Contáctanos y te ayudaremos a encontrar otro vuelo a {{city}}.',
  TH_NEXT_BOARDING: 'El abordaje comienza a las {{time}}',
  TH_NEXT_BOARDING_NOW: 'El abordaje ya comenzó',
  TH_NEXT_GATE: 'Ve a la puerta {{gate}}',
  TH_NEXT_NO_GATE: 'Verás tu puerta aquí en cuanto se asigne.',
  TH_NEXT_CHECKIN: 'Ya puedes hacer check-in',
  TH_NEXT_CHECKIN_DESC: 'Tu vuelo sale en {{time}}.',
  TH_NEXT_CHECKIN_CLOSED: 'El check-in ya cerró',
  TH_NEXT_CHECKIN_CLOSED_DESC: 'Ve a nuestro mostrador en el aeropuerto y te ayudaremos.',
  TH_NEXT_WAIT: 'Lo que sigue: el check-in',
  TH_NEXT_WAIT_DESC: 'Mientras tanto, prepara tus documentos de viaje.',
  TH_NEXT_DAYS: '1 día',
  TH_NEXT_DAYS_plural: '{{count}} días',

  // The sections below
  TH_RERAVOZOZ_FLIGHTSTATUS: 'Estatus de vuelo',
  TH_RERAVOZOZ_WHOS_TRAVELING: 'Quién viaja',
  TH_RERAVOZOZ_PASSENGERS_QUANTITY_ONE: '{{passengers_counter}} pasajero',
  TH_RERAVOZOZ_PASSENGERS_QUANTITY: '{{passengers_counter}} pasajeros',

  // A trip that can't be shown or managed here
  TH_TRIP_MISSING_TITLE: 'No podemos mostrar este viaje por ahora',
  TH_TRIP_MISSING_DESC: 'Revisa tu conexión e inténtalo de nuevo.',
  TH_TRIP_GONE_TITLE: 'Este viaje ya no está en tu lista',
  TH_TRIP_GONE_DESC: 'Tu reserva no cambió. Puedes agregarla de nuevo cuando quieras.',
  TH_TRIP_GONE_BUTTON: 'Ver mis viajes',
  TH_ADD_TRIP_NO_ITINERARY: 'No podemos mostrar tus vuelos',
  TH_MYTRIPS_MULTIPLETICKETS_ERROR:
    'Hay un problema con tu reserva, por favor <linkTag>contáctanos</linkTag> para recibir asistencia.',
  TH_RERAVOZOZ_MULTIPLETICKETS_BUTTON: 'Contáctanos',
  TH_RERAVOZOZ_MULTIPLETICKETS_MODAL_TITLE: 'Tu viaje tiene más de un boleto',
  TH_RERAVOZOZ_MULTIPLETICKETS_MODAL_DESC:
    'Hay un problema con tu reserva, por favor contáctanos para recibir asistencia.',

  // Offers of partners
  TH_SECTION_ABOUT_YOUR_FLIGHT: 'Para tu viaje',
  CKI_CONFIRMATION_OK: 'Aceptar',
};
