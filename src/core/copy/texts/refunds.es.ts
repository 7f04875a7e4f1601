import type { refundsEn } from './refunds.en';

export const refundsEs: Record<keyof typeof refundsEn, string> = {
  IROPS_MODAL_CHECKIN_TITLE: '¿Deshacer tu check-in?',
  IROPS_MODAL_CHECKIN_BODY:
    'Ya hiciste check-in y hay que deshacerlo antes de cambiar cualquier cosa. Tus pases de abordar dejarán de funcionar.',
  IROPS_MODAL_CHECKIN_CONTINUE: 'Continuar',
  IROPS_MODAL_CHECKIN_FAILED_TITLE: 'No pudimos deshacer tu check-in',
  IROPS_MODAL_CHECKIN_FAILED_BODY: 'Tus vuelos no han cambiado. Intenta de nuevo.',
  IROPS_TRANSITIONS_LESS_THIRTY_SECONDS: 'Un momento…',
  IROPS_TRANSITIONS_MORE_THIRTY_SECONDS:
    'Está tardando más de lo normal. Por favor, no salgas de esta pantalla.',

  IROPS_NON_ELIGIBLE_CONTACT: 'Contáctanos',
  IROPS_NON_ELIGIBLE_VORT_CTA: 'Contáctanos',
  IROPS_NON_ELIGIBLE_OTHER_AIRLINE_CTA: 'Contáctanos',
  IROPS_NON_ELIGIBLE_GENERIC: 'Este viaje no se puede cambiar en la app. Nuestro equipo te ayuda.',
  IROPS_NON_ELIGIBLE_MINUTES:
    'Tu vuelo sale muy pronto para cambiarlo aquí. Contáctanos ahora y te ayudamos.',
  IROPS_NON_ELIGIBLE_MINUTES_MESSAGE: 'Tu vuelo sale muy pronto para cambiarlo aquí.',
  IROPS_NON_ELIGIBLE_MULTICITY:
    'Los viajes multidestino no se cambian en la app. Contáctanos y lo hacemos por ti.',
  IROPS_NON_ELIGIBLE_MULTICITY_MESSAGE: 'Los viajes multidestino no se pueden cambiar en la app.',
  IROPS_NON_ELIGIBLE_UNMR:
    'En este viaje vuela un menor sin acompañante. Contáctanos y lo cambiamos contigo.',
  IROPS_NON_ELIGIBLE_UNMR_MESSAGE:
    'En este viaje vuela un menor sin acompañante, así que no se puede cambiar en la app.',
  IROPS_NON_ELIGIBLE_PETS: 'Viajas con una mascota. Contáctanos y buscamos un vuelo para los dos.',
  IROPS_NON_ELIGIBLE_PETS_MESSAGE: 'Los viajes con mascota no se pueden cambiar en la app.',
  IROPS_NON_ELIGIBLE_EMPLOYEE: 'Los boletos de empleado no se cambian en la app. Contáctanos y te ayudamos.',
  IROPS_NON_ELIGIBLE_EMPLOYEE_MESSAGE: 'Los boletos de empleado no se pueden cambiar en la app.',
  IROPS_NON_ELIGIBLE_GROUP:
    'Tu grupo es muy grande para cambiarlo en la app. Contáctanos para que sigan viajando juntos.',
  IROPS_NON_ELIGIBLE_GROUP_MESSAGE: 'Tu grupo es muy grande para cambiarlo en la app.',
  IROPS_NON_ELIGIBLE_ONHOLD:
    'Este viaje está pendiente de pago y todavía no se puede cambiar. Contáctanos si necesitas ayuda.',
  IROPS_NON_ELIGIBLE_ONHOLD_MESSAGE: 'Este viaje está pendiente de pago y todavía no se puede cambiar.',
  IROPS_NON_ELIGIBLE_INTERLINE:
    'Otra aerolínea opera parte de este viaje. Contáctanos y coordinamos el cambio con ella.',
  IROPS_NON_ELIGIBLE_INTERLINE_MESSAGE:
    'Otra aerolínea opera parte de este viaje, así que no se puede cambiar en la app.',
  IROPS_NON_ELIGIBLE_CHECKED_BAGGAGE:
    'Ya tenemos tus maletas. Acércate a uno de nuestros agentes en el aeropuerto para cambiar tu vuelo.',
  IROPS_NON_ELIGIBLE_LIGHT_RATE: 'Tu tarifa no incluye cambios. Contáctanos para ver qué podemos hacer.',
  IROPS_NON_ELIGIBLE_LIGHT_MESSAGE: 'Tu tarifa no incluye cambios.',

  IROPS_REDIRECT_TITLE: '¿Continuar en nuestro sitio web?',
  IROPS_GENERAL_DISCLAIMER_BODY: 'Saldrás de la app y continuarás en nuestro sitio web.',
  IROPS_EMPLOYEE_CORE_HEADER: '¿Continuar en el portal de empleados?',
  IROPS_EMPLOYEE_CORE_MESSAGE: 'Saldrás de la app y continuarás en el portal de empleados.',
};
