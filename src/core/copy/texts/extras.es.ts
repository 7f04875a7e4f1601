/*
 * Gives the Spanish wording for two areas: the list of extras on a trip, and special requests such
 * as a wheelchair or medical oxygen. It is plain data, with a key on one side and a finished
 * sentence on the other, and no code here chooses between texts. Names in double braces are gaps
 * that the caller fills, so their spelling is part of the contract with that caller. The import is
 * for types only and is gone at run time, so loading these texts doesn't load the English ones.
 */
import type { extrasEn } from './extras.en';

/**
 * One passenger and several have separate keys, and since the gap is named quantity and neither
 * key has a plural suffix, the caller picks: 1 takes '1 pasajero', 3 fills the other to give '3
 * pasajeros'. Wheelchair texts keep apart what is confirmed and what waits for a save: the TO_ADD
 * and TO_REMOVE lines promise a change only once the traveller saves, so they must not read as
 * done. BOOKED_ON is for a wheelchair confirmed on some flights only, and names them through
 * {{flights}}. Keys that end in a short code, such as SVI or KEN, can be told apart only by their
 * text.
 */
export const extrasEs: Record<keyof typeof extrasEn, string> = {
  TH_MANAGE_EXTRAS_MANAGE_EXTRAS_TITLE: 'Administrar extras',
  TH_MANAGE_EXTRAS_EMPTYSTATE_DESC:
    'En nuestro sitio web puedes agregar seguros, servicio de concierge y más.',
  TH_MANAGE_EXTRAS_HEADING: 'Tus extras',
  TH_MANAGE_EXTRAS_HEADING_DESC: 'Puedes agregar más en nuestro sitio web.',
  TH_MANAGE_EXTRAS_PASSENGERS_ONE: '1 pasajero',
  TH_MANAGE_EXTRAS_PASSENGERS: '{{quantity}} pasajeros',
  TH_MANAGE_EXTRAS_FLIGHT: 'Vuelo',
  TH_MANAGE_EXTRAS_TRIP_DESC: 'Agregado para todo el viaje.',
  TH_MANAGE_EXTRAS_029_DESC:
    'Un puente techado entre el aeropuerto de Tijuana y su terminal al otro lado de la frontera. Ten a la mano tu pasaporte y tu pase de abordar.',
  TH_MANAGE_EXTRAS_09T_DESC: 'Tu aportación apoya proyectos que compensan las emisiones de estos vuelos.',
  TH_MANAGE_EXTRAS_SVI: 'Protección de viaje',
  TH_MANAGE_EXTRAS_SXC: 'Protección por cancelación',
  TH_MANAGE_EXTRAS_SXP: 'Protección médica',
  TH_MANAGE_EXTRAS_SDE: 'Protección de equipaje',
  TH_MANAGE_EXTRAS_SEP: 'Protección de equipaje Plus',
  TH_MANAGE_EXTRAS_DPM: 'Asistencia de viaje, nacional',
  TH_MANAGE_EXTRAS_DPI: 'Asistencia de viaje, internacional',
  TH_MANAGE_EXTRAS_KEN: 'Transportadora, nacional',
  TH_MANAGE_EXTRAS_KEI: 'Transportadora, internacional',
  TH_MANAGE_EXTRAS_PRO: 'Extra promocional',
  TH_SPECIALREQUESTS_WHEELCHAIR_HEADING: '¿Quién necesita silla de ruedas?',
  TH_SPECIALREQUESTS_WHEELCHAIR_DESC: 'Te ayudamos en el aeropuerto, sin costo.',
  TH_SPECIALREQUESTS_WHEELCHAIR_BOOKED: 'Silla de ruedas confirmada',
  TH_SPECIALREQUESTS_WHEELCHAIR_BOOKED_ON: 'Confirmada solo para {{flights}}',
  TH_SPECIALREQUESTS_WHEELCHAIR_TO_ADD: 'Se confirma cuando guardes',
  TH_SPECIALREQUESTS_WHEELCHAIR_TO_REMOVE: 'Se cancela cuando guardes',
  TH_SPECIALREQUESTS_SAVE_TO_PROFILE: 'Recordar para próximos viajes',
  TH_SPECIALREQUESTS_SAVE: 'Guardar',
  TH_SPECIALREQUESTS_SAVED: 'Guardamos tus solicitudes',
  TH_SPECIALREQUESTS_SAVE_FAILED:
    'No pudimos confirmar tu solicitud de silla de ruedas. Inténtalo de nuevo o pídela en el aeropuerto.',
  TH_SPECIALREQUESTS_ADDITIONAL_REQ: 'Otras solicitudes',
  TH_SPECIALREQUESTS_CURRENT_REQ: '¿Algo más?',
  TH_SPECIALREQUESTS_ADD_REQUESTS_BUTTON: 'Hacer una solicitud',
  TH_SPECIAL_REQUESTS_MEDICAL_OXYGEN_TITLE: 'Oxígeno médico',
  TH_SPECIAL_REQUESTS_MEDICAL_OXYGEN_DESCRIPTION:
    'Si necesitas oxígeno a bordo, avisa con anticipación a nuestro equipo de atención a clientes.',
  TH_SPECIAL_REQUESTS_MEDICAL_OXYGEN_BOTON: 'Solicitar oxígeno',
  TH_SPECIALREQUESTS_LASTFLIGHT_WARNING:
    'Tu vuelo {{destination}} sale muy pronto para pedir una silla de ruedas aquí. Pídela en el aeropuerto.',
  TH_SPECIALREQUESTS_FLIGHTSOON_ALERT_TITLE: 'Tu vuelo sale pronto',
  TH_SPECIALREQUESTS_FLIGHTSOON_ALERT_DESCRIP:
    'Ya no es posible pedir aquí una silla de ruedas para {{destination}}. Si aún la necesitas, pídela a nuestro personal en el aeropuerto.',
  TH_SPECIALREQUESTS_WHEELCHAIR_NOT_AHEAD:
    'No está confirmada para tus próximos vuelos. Pídela en el aeropuerto.',
};
