/*
 * Holds the Spanish texts for sharing a member's benefits with companions, from the notice on the
 * trip through the choice of people to the confirmation, and for picking the trip on which a free
 * bag or seat is used. spanish.ts spreads them into `spanish` beside the other areas. Sentences
 * about people come in variants: by number, where `_plural` speaks of two, and by reader, with ids
 * of their own for the one who gives (`_YOURS`), the one who receives (`_YOU`) and anyone else.
 * The reasons why a trip does not qualify are kept apart for bags and seats, as their rules
 * differ.
 */
import type { benefitSharingEn } from './benefitSharing.en';

/**
 * An id with `&` needs quotes, since that sign can't stand in a bare property name. The variants
 * exist because the verb changes with the number: for A alone the text is "Los recibe A", for A
 * and B it is "Los reciben A y B". Slots differ between sections, `{{first}}` and `{{second}}` in
 * one, `{{BeneficiaryA1}}` and `{{BeneficiaryA2}}` in another, so a sentence can't be copied to
 * another id without adapting them. The limit of 2 companions is written out in some texts and
 * implied by "un acompañante más" and by the paired slots, so these change together.
 */
export const benefitSharingEs: Record<keyof typeof benefitSharingEn, string> = {
  // On the trip.
  'TH_F&F_COMPONENTE_BADGE_CONGRATULATIONS': 'Buenas noticias',
  'TH_F&F_COMPONENTE_BADGE_GREAT_NEWS': 'Tenemos algo para ti',
  'TH_F&F_COMPONENTE_BADGE_INLINE': 'Beneficios compartidos',
  'TH_F&F_COMPONENTE_BADGE_INLINE_TT': 'Para 2 acompañantes como máximo. No se puede deshacer.',
  'TH_F&F_COMPONENTE_BADGE_NEW': 'Para compartir',
  'TH_F&F_COMPONENTE_BADGE_SHARED_BENEFITS': 'Solo para este viaje',
  'TH_F&F_COMPONENTE_BENEFITS_BAGS_TEXT': 'Maleta gratis',
  'TH_F&F_COMPONENTE_BENEFITS_BOARDING_TEXT': 'Abordaje prioritario',
  'TH_F&F_COMPONENTE_BENEFITS_SEATS_TEXT': 'Asiento gratis',
  'TH_F&F_COMPONENTE_BENEFITS_FOR': 'Los recibe {{first}}. No se puede deshacer.',
  'TH_F&F_COMPONENTE_BENEFITS_FOR_plural': 'Los reciben {{first}} y {{second}}. No se puede deshacer.',
  'TH_F&F_COMPONENTE_BENEFITS_FOR_YOU': 'Los recibes tú. No se puede deshacer.',
  'TH_F&F_COMPONENTE_BENEFITS_FOR_YOU_plural': 'Los reciben tú y {{other}}. No se puede deshacer.',
  'TH_F&F_COMPONENTE_CONGRATULATIONS_BOTON': 'Ver mis beneficios',
  'TH_F&F_COMPONENTE_CONGRATULATIONS_DESCRIPTION':
    '{{BeneficiaryName}}, {{TopTierName}} comparte sus beneficios contigo',
  'TH_F&F_COMPONENTE_GREAT_NEWS_BOTON': 'Obtener los beneficios',
  'TH_F&F_COMPONENTE_GREAT_NEWS_DESCRIPTION': 'Puedes tener los beneficios de tu acompañante en este viaje',
  'TH_F&F_COMPONENTE_NEW_HIGHER_TIER_DESCRIPTION':
    'Ahora se pueden compartir los beneficios de {{TopTierName}} en este viaje.',
  'TH_F&F_COMPONENTE_NEW_HIGHER_TIER_TITULO': '{{TopTierName}} tiene el nivel más alto',
  'TH_F&F_COMPONENTE_SHARED_BENEFITS_BOTON': 'Ver beneficios compartidos',
  'TH_F&F_COMPONENTE_SHARED_BENEFITS_DESCRIPTION':
    '{{TopTierName}}, tu acompañante tiene tus beneficios en este viaje',
  'TH_F&F_COMPONENTE_SHARED_BENEFITS_DESCRIPTION_plural':
    '{{TopTierName}}, tus acompañantes tienen tus beneficios en este viaje',
  'TH_F&F_COMPONENTE_SHARED_BENEFITS_PARTIAL_BOTON': 'Compartir beneficios',
  'TH_F&F_COMPONENTE_SHARED_BENEFITS_PARTIAL_DESCRIPTION': 'Comparte tus beneficios en este viaje',
  // The choice of companions.
  'TH_F&F_SHARE_BENEFITS_CONFIRM_WITH': 'Compartir con {{count}} acompañante',
  'TH_F&F_SHARE_BENEFITS_CONFIRM_WITH_plural': 'Compartir con {{count}} acompañantes',
  'TH_F&F_SHARE_BENEFITS_FULL': 'Ya hay 2 acompañantes con los beneficios',
  'TH_F&F_SHARE_BENEFITS_HEADER_TITLE': 'Compartir beneficios',
  'TH_F&F_SHARE_BENEFITS_HEADING': '¿Quién recibe tus beneficios?',
  'TH_F&F_SHARE_BENEFITS_HEADING_OF': '¿Quién recibe los beneficios de {{TopTierName}}?',
  'TH_F&F_SHARE_BENEFITS_NOT_LOADED': 'No pudimos cargar a los pasajeros',
  'TH_F&F_SHARE_BENEFITS_PASSENGERS_BADGE_MINOR': 'Menor',
  'TH_F&F_SHARE_BENEFITS_PASSENGERS_INLINE_ADD_FFN': 'Falta su número de socio',
  'TH_F&F_SHARE_BENEFITS_PASSENGERS_INLINE_ADD_FFN_BOTON': 'Agregar',
  'TH_F&F_SHARE_BENEFITS_PASSENGERS_INLINE_FFN': 'Socio {{PassengerFFN}}',
  'TH_F&F_SHARE_BENEFITS_PASSENGERS_INLINE_MINOR': 'Menor, socio {{PassengerFFN}}',
  'TH_F&F_SHARE_BENEFITS_PASSENGERS_INLINE_NEW_FFN':
    'Número de socio agregado. Podrás elegir a tu acompañante en unos minutos.',
  'TH_F&F_SHARE_BENEFITS_PASSENGERS_INLINE_NON_ELEGIBLE': 'No puede tener los beneficios',
  'TH_F&F_SHARE_BENEFITS_PASSENGERS_NON_ELEGIBLE_MESSAGE':
    'Los beneficios son para pasajeros con asiento y número de socio propios.',
  'TH_F&F_MODAL_ADD_FFN_TITLE': '¿Cuál es el número de socio de {{name}}?',
  'TH_F&F_MODAL_ADD_FFN_BOTON': 'Agregar el número',
  TH_ADD_FFN_ZENQORA_REWARDS_ACCOUNT: 'Otro pasajero tiene este número',
  'TH_F&F_TOAST_ALERT_NEW_HIGHER_TIER':
    '{{TopTierName}} tiene ahora el nivel más alto y puede compartir beneficios',
  // The confirmation.
  'TH_F&TH_F&F_CONFIRMATION_BENEFITS_SHARED_BADGE_CONGRATS': 'Listo',
  'TH_F&F_CONFIRMATION_BENEFITS_SHARED_TITLE': 'Beneficios compartidos',
  'TH_F&F_CONFIRMATION_BENEFITS_SHARED_DESCRIPTION_1BENEFICIARIES':
    '{{BeneficiaryA1}} tiene los beneficios de {{TopTierName}} en este viaje.',
  'TH_F&F_CONFIRMATION_BENEFITS_SHARED_DESCRIPTION_2BENEFICIARIES':
    '{{BeneficiaryA1}} y {{BeneficiaryA2}} tienen los beneficios de {{TopTierName}} en este viaje.',
  'TH_F&F_CONFIRMATION_BENEFITS_SHARED_YOURS': '{{first}} tiene tus beneficios en este viaje.',
  'TH_F&F_CONFIRMATION_BENEFITS_SHARED_YOURS_plural':
    '{{first}} y {{second}} tienen tus beneficios en este viaje.',
  'TH_F&F_CONFIRMATION_BENEFITS_SHARED_WITH_YOU': 'Tienes los beneficios de {{TopTierName}} en este viaje.',
  'TH_F&F_CONFIRMATION_BENEFITS_SHARED_WITH_YOU_plural':
    'Tú y {{other}} tienen los beneficios de {{TopTierName}} en este viaje.',
  'TH_F&F_CONFIRMATION_BENEFITS_SHARED_REDEEM_TITLE': 'Úsalos ahora',
  'TH_F&F_CONFIRMATION_BENEFITS_SHARED_REDEEM_BOTON_SEATS': 'Elegir asientos',
  'TH_F&F_CONFIRMATION_KEEP_SHARING_DESCRIPTION': 'Puedes compartir con un acompañante más.',
  'TH_F&F_CONFIRMATION_KEEP_SHARING_BOTON': 'Compartir con uno más',
  // Trips for a free bag or seat.
  TH_TRIPS_FOUND_ADD_ANOTHER: 'Agregar otro viaje',
  TH_TRIPS_FOUND_ADD_TRIP: 'Agregar un viaje',
  TH_TRIPS_FOUND_BAGS_CONTINUE: 'Continuar a equipaje',
  TH_TRIPS_FOUND_BAGS_HEADING: '¿Para qué viaje es tu maleta gratis?',
  TH_TRIPS_FOUND_CANCELED: 'Los vuelos de este viaje están cancelados',
  TH_TRIPS_FOUND_NONE: 'No hay próximos viajes',
  TH_TRIPS_FOUND_NONE_DETAIL: 'Agrega tu viaje para usar el beneficio.',
  TH_TRIPS_FOUND_NOT_LOADED: 'No pudimos revisar tus viajes',
  TH_TRIPS_FOUND_SEATS_CONTINUE: 'Continuar a asientos',
  TH_TRIPS_FOUND_SEATS_HEADING: '¿Para qué viaje es tu asiento gratis?',
  TH_TRIPS_FOUND_SEATS_PNR_NON_ELIGIBLE_INLINE_ALERT: 'No disponible en este viaje',
  TH_TRIPS_FOUND_SEATS_PNR_TITLE: '{{Origin}} a {{Destination}}',
  TH_TRIPS_FOUND_SEATS_TITLE: 'Elige un viaje',
  TH_TRIPS_FOUND_WHY_NOT: '¿Por qué no?',
  TH_TRIPS_FOUND_BAGS_NOT_ELIGIBLE_REASON_CLASSIC_TIER: 'Tu nivel no incluye maleta gratis',
  TH_TRIPS_FOUND_BAGS_NOT_ELIGIBLE_REASON_OTHER_AIRLINE: 'Otra aerolínea opera el vuelo',
  TH_TRIPS_FOUND_BAGS_NOT_ELIGIBLE_REASON_RESERVATION_NOT_PAID: 'Primero paga el viaje',
  TH_TRIPS_FOUND_BAGS_NOT_ELIGIBLE_REASON_STANDBY_RESERVATION:
    'Los viajes en lista de espera no incluyen maleta gratis',
  TH_TRIPS_FOUND_BAGS_NOT_ELIGIBLE_REASON_TIER_COBRAND_RED: 'Ya tienes una maleta en este viaje',
  TH_TRIPS_FOUND_SEATS_NOT_ELIGIBLE_REASON_ANCILLARY_WINDOW_CLOSED: 'Este viaje ya no se puede cambiar',
  TH_TRIPS_FOUND_SEATS_NOT_ELIGIBLE_REASON_BASIC_FARE: 'Esta tarifa no incluye asiento gratis',
  TH_TRIPS_FOUND_SEATS_NOT_ELIGIBLE_REASON_CLASSIC_TIER: 'Tu nivel no incluye asiento gratis',
  TH_TRIPS_FOUND_SEATS_NOT_ELIGIBLE_REASON_OTHER_AIRLINE: 'Otra aerolínea opera el vuelo',
  TH_TRIPS_FOUND_SEATS_NOT_ELIGIBLE_REASON_PASSENGER_NOT_IN_RESERVATION:
    'Tu número de socio no está en este viaje',
  TH_TRIPS_FOUND_SEATS_NOT_ELIGIBLE_REASON_RESERVATION_NOT_PAID: 'Primero paga el viaje',
  TH_TRIPS_FOUND_SEATS_NOT_ELIGIBLE_REASON_SEG_TIME_TO_DEPARTURE: 'El vuelo sale muy pronto',
  TH_TRIPS_FOUND_SEATS_NOT_ELIGIBLE_REASON_STANDBY_RESERVATION:
    'Los viajes en lista de espera no incluyen asiento gratis',
  TH_TRIPS_FOUND_SEATS_NOT_ELIGIBLE_REASON_TIER_COBRAND_RED: 'Ya usaste este beneficio en este viaje',
};
