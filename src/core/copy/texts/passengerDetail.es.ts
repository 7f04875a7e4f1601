export const passengerDetailEs = {
  // What a traveller still has to provide
  TH_RERAVOZOZ_PASSENGER_INFO_COMPLETE: 'Datos completos',
  TH_RERAVOZOZ_PASSENGERS_STATUS_MISSING_INFO: 'Falta 1 dato',
  TH_RERAVOZOZ_PASSENGERS_STATUS_MISSING_INFO_plural: 'Faltan {{missing_info_counter}} datos',
  TH_PASSENGER_CHECKED_IN: 'Check-in listo',
  TH_PASSENGER_CHECKED_IN_PARTLY: 'Check-in en {{done}} de {{count}}',
  TH_PASSENGER_INFANT: 'Infante',

  // Who the passenger is
  TH_PASSENGER_INFO_TRAVEL_DETAILS: 'Datos de viaje',
  TH_PASSENGERINFO_PAX_INFO: 'Datos del pasajero',
  TH_PASSENGER_BIRTH_DATE: 'Fecha de nacimiento',
  TH_PASSENGER_NATIONALITY: 'Nacionalidad',
  TH_PASSENGER_EMAIL: 'Correo electrónico',
  TH_PASSENGER_PHONE: 'Teléfono',
  TH_PASSENGER_MEMBER_NUMBER: 'Número de socio',
  TH_PASSENGER_PASSPORT: 'Pasaporte',
  TH_PASSENGER_PASSPORT_SCANNED: 'Pasaporte (escaneado)',
  TH_PASSENGER_VISA: 'Visa',
  TH_PASSENGER_RESIDENCE_CARD: 'Tarjeta de residencia',
  TH_PASSENGER_MISSING_BIRTH_DATE: 'Falta la fecha de nacimiento',
  TH_PASSENGER_MISSING_CANADIAN_TRAVELLER_NUMBER: 'Falta el número de viaje canadiense',
  TH_PASSENGER_MISSING_COUNTRY_OF_RESIDENCE: 'Falta el país de residencia',
  TH_PASSENGER_MISSING_DESTINATION_ADDRESS: 'Falta la dirección de destino',
  TH_PASSENGER_MISSING_EMAIL: 'Falta el correo electrónico',
  TH_PASSENGER_MISSING_EMERGENCY_CONTACT: 'Falta el contacto de emergencia',
  TH_PASSENGER_MISSING_FFN: 'Falta el número de socio',
  TH_PASSENGER_MISSING_GENDER: 'Falta el género',
  TH_PASSENGER_MISSING_KNOWN_TRAVELLER_NUMBER: 'Falta el número de viajero conocido',
  TH_PASSENGER_MISSING_PERMANENT_RESIDENT_CARD: 'Falta la tarjeta de residencia',
  TH_PASSENGER_MISSING_PHONE: 'Falta el teléfono',
  TH_PASSENGER_MISSING_REDRESS_NUMBER: 'Falta el número de redress',
  TH_PASSENGER_MISSING_RETURN_DATE: 'Falta la fecha de regreso',
  TH_PASSENGER_MISSING_VISA: 'Falta la visa',
  TH_PASSENGER_MISSING_STAY_IN_HAVANA: 'Falta el motivo de tu estancia en Cuba',
  TH_PASSENGER_MISSING_NATIONALITY: 'Falta la nacionalidad',
  TH_PASSENGER_MISSING_IMMIGRATION: 'Falta el formulario de entrada',
  TH_PASSENGER_MISSING_PASSPORT: 'Falta el pasaporte: lo necesitas para este vuelo',
  TH_PASSENGER_CHANGE_CONTACT: 'Cambiar correo o teléfono',

  // How the airline reaches the travellers
  TH_CONTACT_TITLE: 'Datos de contacto',
  TH_CONTACT_DESC: 'Usaremos estos datos para avisarte si hay cambios en tu viaje.',
  TH_CONTACT_SAVE: 'Guardar',
  TH_CONTACT_SAVED: 'Guardamos tus datos de contacto',
  TH_CONTACT_NOT_SAVED:
    'No pudimos confirmar que se guardaron tus datos de contacto. Revisa tu conexión e inténtalo de nuevo.',

  // Seats
  TH_PASSENGER_INFO_PASSENGER_SEATS: 'Asientos',
  TH_SEAT_NONE: 'Aún sin asiento',
  TH_SEAT_ON_LAP: 'En brazos de un adulto',
  TH_SEAT_STANDBY: 'En lista de espera',

  // Baggage
  TH_RERAVOZOZ_DEPARTURE: 'Ida',
  TH_RERAVOZOZ_RETURN: 'Regreso',
  TH_PASSENGER_DETAILS_MC_FLIGHTS: 'Vuelo {{number}}',
  TH_FLIGHT_DETAIL_BAGGAGE_INFO: 'Equipaje',
  TH_FLIGHT_DETAILS_BAGS_PAX: 'Para {{quantity}} pasajeros',
  TH_FLIGHT_DETAILS_BAGS_PAX_ONE: 'Para 1 pasajero',
  TH_BAGGAGE_PERSONAL_ITEM: 'Artículo personal',
  TH_BAGGAGE_CARRY_ON: 'Equipaje de mano, hasta {{weightKg}}\u00a0kg',
  TH_BAGGAGE_EXTRA_CARRY_ON: '5\u00a0kg extra de equipaje de mano',
  TH_BAGGAGE_CHECKED: 'Maleta documentada, hasta {{weightKg}}\u00a0kg',
  TH_BAGGAGE_EXTRA_CHECKED: 'Maleta documentada adicional, hasta {{weightKg}}\u00a0kg',
  TH_BAGGAGE_SPECIAL: 'Equipaje especial',
  TH_ERROR_INFORMATION_NOT_LOAD: 'No pudimos cargar esta información.',

  // Extras
  TH_FLIGHTDETAILS_EXTRAS_TITLE: 'Extras',
  TH_FLIGHT_DETAILS_EXTRAS_ADDED: 'Agregado',
  TH_MANAGE_EXTRAS_NO_EXTRAS_ADDED: 'Sin extras',
  TH_MANAGE_EXTRAS_029_SHORT: 'Puente transfronterizo',
  TH_MANAGE_EXTRAS_09T_SHORT: 'Vuelo verde',
  TH_MANAGE_EXTRAS_ZQK: 'Servicio de concierge',
  TH_MANAGE_EXTRAS_ZQS: 'Seguro de viaje',

  // Special requests
  TH_SPECIALREQUESTS_NONE_ADDED: 'Sin solicitudes especiales',
  TH_SPECIAL_REQUEST_DPNA: 'Asistencia para un pasajero con discapacidad cognitiva',
  TH_SPECIAL_REQUEST_ESAN: 'Animal de apoyo emocional',
  TH_SPECIAL_REQUEST_MEDA: 'Asistencia médica',
  TH_SPECIAL_REQUEST_OXGN: 'Oxígeno',
  TH_SPECIAL_REQUEST_PETC: 'Mascota en cabina',
  TH_SPECIAL_REQUEST_STCR: 'Camilla',
  TH_SPECIAL_REQUEST_SVAN: 'Animal de servicio',
  TH_SPECIAL_REQUEST_WCH: 'Silla de ruedas',

  // Long texts to read
  ZQR_SUPPORT_BUTTONDONE: 'Listo',
};
