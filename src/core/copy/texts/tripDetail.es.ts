import type { tripDetailEn } from './tripDetail.en';

export const tripDetailEs: Record<keyof typeof tripDetailEn, string> = {
  // The head of a trip
  TH_RERAVOZOZ_ONE_WAY: 'Viaje sencillo',
  TH_RERAVOZOZ_ROUND_TRIP: 'Viaje redondo',
  TH_RERAVOZOZ_MULTICITY: 'Varias ciudades',
  TH_RERAVOZOZ_TRIP_TO: '{{origin}} a {{destination}}',
  TH_RERAVOZOZ_TRIP_TO_AND_MORE: '{{origin}} a {{destination}} y 1 vuelo más',
  TH_RERAVOZOZ_TRIP_TO_AND_MORE_plural: '{{origin}} a {{destination}} y {{flights}} vuelos más',
  TH_RERAVOZOZ_PNR: 'Reservación',
  TH_RERAVOZOZ_COPY_PNR: 'Copiar la clave de reservación {{pnr}}',
  TH_CLIPBOARD_COPIED: 'Copiado',
  TH_TRAVEL_HUB_MULTICITY_LEG_ONE: 'Vuelo 1',
  TH_TRAVEL_HUB_MULTICITY_LEG_TWO: 'Vuelo 2',
  TH_TRAVEL_HUB_MULTICITY_LEG_THREE: 'Vuelo 3',
  TH_TRAVEL_HUB_MULTICITY_LEG_FOUR: 'Vuelo 4',
  TH_TRAVEL_HUB_MULTICITY_LEG_FIVE: 'Vuelo 5',
  TH_TRAVEL_HUB_MULTICITY_LEG_SIX: 'Vuelo 6',
  TH_TRAVEL_HUB_MULTICITY_LEG_SEVEN: 'Vuelo 7',

  // Its menu
  TH_TRIP_MENU_SHARE: 'Compartir viaje',
  TH_TRIP_MENU_REFRESH: 'Actualizar',
  TH_TRIP_MENU_REMOVE: 'Quitar de mis viajes',
  TH_TRIP_REFRESHED: 'Tu viaje está actualizado',
  TH_TRIP_NOT_REFRESHED: 'No pudimos actualizar tu viaje. Ves lo último que supimos.',
  TH_TRIP_REMOVE_TITLE: '¿Quitar este viaje?',
  TH_TRIP_REMOVE_DESC: 'Tu reservación sigue vigente. Puedes agregarla de nuevo con su clave.',
  TH_TRIP_REMOVE_BUTTON: 'Quitar',
  TH_TRIP_TEXT_COPIED: 'Copiamos tu viaje: pégalo en un mensaje',

  // The text in which a trip is shared
  CKI_SHARE_EXPERIENCE_DETAIL_OD: 'Este es mi viaje de {{origen}} a {{destination}}.',
  CKI_SHARE_EXPERIENCE_CONFIRMATION: 'Clave de reservación: {{pnr}}',
  CKI_SHARE_EXPERIENCE_PASSENGER: 'Viajeros: {{name}}',
  CKI_SHARE_EXPERIENCE_DEPARTURE: 'Itinerario',
  CKI_SHARE_EXPERIENCE_TOTAL_FLIGHTS: '{{date}} · Vuelo {{total}} de {{num}}',
  CKI_SHARE_EXPERIENCE_FLIGHT_NUMBER: 'Número de vuelo: {{flightnumber}}',
  CKI_SHARE_EXPERIENCE_DEPARTS: 'Sale de {{depart}} a las {{hour}}',
  CKI_SHARE_EXPERIENCE_ARRIVES: 'Llega a {{arrive}} a las {{hour}}',
  CKI_SHARE_EXPERIENCE_TIME: 'Tiempo de vuelo: {{traveltime}}',
  CKI_SHARE_EXPERIENCE_DURATION: 'Escala: {{layoverduration}}',

  // What the traveller does next
  TH_NEXT_UNPAID: 'Paga para conservar tu vuelo',
  TH_NEXT_UNPAID_DESC: 'Te quedan {{time}}.',
  TH_NEXT_UNPAID_EXPIRED: 'Se acabó el tiempo para pagar',
  TH_NEXT_UNPAID_EXPIRED_DESC: 'Es posible que esta reservación ya no sea válida.',
  TH_NEXT_UNPAID_ON_WEB: 'El pago se hace en nuestro sitio web.',
  TH_NEXT_DENIED: 'Habla con nuestro personal',
  TH_NEXT_DENIED_DESC: 'No pudiste abordar este vuelo. Te buscaremos otro.',
  TH_NEXT_CANCELLED: 'Este vuelo no saldrá',
  TH_NEXT_CANCELLED_DESC: 'Contáctanos: te ayudaremos a llegar a {{city}}.',
  TH_NEXT_BOARDING: 'El abordaje empieza a las {{time}}',
  TH_NEXT_BOARDING_NOW: 'El abordaje ya empezó',
  TH_NEXT_GATE: 'Ve a la puerta {{gate}}',
  TH_NEXT_NO_GATE: 'Aquí verás tu puerta en cuanto se conozca.',
  TH_NEXT_CHECKIN: 'Ya puedes documentarte',
  TH_NEXT_CHECKIN_DESC: 'Tu vuelo sale en {{time}}.',
  TH_NEXT_WAIT: 'Te documentas en {{time}}',
  TH_NEXT_WAIT_DESC: 'Nada por hacer hasta entonces.',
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
  TH_ADD_TRIP_NO_ITINERARY: 'No podemos mostrar tus vuelos',
  TH_MYTRIPS_MULTIPLETICKETS_ERROR:
    'Hay un problema con tu reservación, por favor <linkTag>contáctanos</linkTag> para recibir ayuda.',
  TH_RERAVOZOZ_MULTIPLETICKETS_BUTTON: 'Contáctanos',
  TH_MULTIPLE_TICKETS_WHY: '¿Por qué no puedo cambiar asientos y equipaje?',
  TH_RERAVOZOZ_MULTIPLETICKETS_MODAL_TITLE: 'Tu viaje está en varios boletos',
  TH_RERAVOZOZ_MULTIPLETICKETS_MODAL_DESC:
    'Hay un problema con tu reserva, por favor contáctanos para recibir asistencia.',

  // Offers of partners
  TH_SECTION_ABOUT_YOUR_FLIGHT: 'Para tu viaje',
  TH_HERTZ_BANNER_REDIRECT_BADGE: 'Oferta de socio',
  TH_HERTZ_BANNER_REDIRECT_BOTON: 'Rentar un auto',
  TH_HERTZ_BANNER_REDIRECT_PRICE: 'Desde <color>{{pricebase}}</color> por día',
  TH_REDIRECT_NOTIFICATION_TITLE: 'Estás por salir de la app',
  TH_REDIRECT_NOTIFICATION_DESCRIPTION: 'El sitio de nuestro socio se abrirá en tu navegador.',
  CKI_CONFIRMATION_OK: 'Aceptar',
  TH_RIDE_TITLE: '¿Cómo llegas al aeropuerto?',
  TH_RIDE_DESC: 'Reserva tu viaje ahora y estará ahí el día de tu vuelo.',
  TH_RIDE_BADGE: 'Oferta de socio',
  TH_RIDE_RESERVE: 'Reservar un viaje',
  TH_RIDE_LATER: 'Ahora no',
  TH_RIDE_NEVER: 'No volver a preguntar',
};
