/*
 * Gives the Spanish texts for undoing a check-in, refusing a change, refunding tickets, confirming
 * new flights and showing a flexibility policy. The entries follow the order of the English table,
 * which makes it easy to compare the two side by side. The type-only import serves the key check
 * and leaves no trace at run time. What each text promises has to agree with its English partner,
 * above all where it says whether money was sent, whether a ticket is still valid or whether to
 * try again.
 */
import type { refundsEn } from './refunds.en';

/**
 * The Record type checks that each English key is present, _plural ones included, but sees the
 * values only as strings. The names in double braces therefore have to be kept the same by hand:
 * the success header takes {{firstName}}, while the thank-you line takes {{name}}. Plural forms
 * change more than the noun here. For one child the text reads '{{names}} no puede volar' and 'su
 * boleto', for several 'no pueden volar' and 'sus boletos', so the choice of key must follow the
 * number of children listed in {{names}}.
 */
export const refundsEs: Record<keyof typeof refundsEn, string> = {
  IROPS_MODAL_CHECKIN_TITLE: '¿Deshacer tu check-in?',
  IROPS_MODAL_CHECKIN_BODY:
    'Hay que hacerlo antes de cambiar o reembolsar tu viaje. Tus pases de abordar dejarán de funcionar. Si conservas tu vuelo, haz check-in otra vez.',
  IROPS_MODAL_CHECKIN_LOST:
    'Hay que hacerlo antes de cambiar o reembolsar tu viaje. Tus pases de abordar dejarán de funcionar.',
  IROPS_MODAL_CHECKIN_CLOSED:
    'El check-in de tu vuelo ya cerró. Si deshaces el tuyo, ya no podrás tomar ese vuelo, aunque no encontremos otro.',
  IROPS_MODAL_CHECKIN_CONTINUE: 'Deshacer mi check-in',
  IROPS_MODAL_CHECKIN_SOME_TITLE: '¿Deshacer el check-in de {{names}}?',
  IROPS_MODAL_CHECKIN_SOME_BODY:
    'Hay que hacerlo antes del reembolso. Solo sus pases de abordar dejarán de funcionar.',
  IROPS_MODAL_CHECKIN_SOME_CLOSED:
    'Hay que hacerlo antes del reembolso. Solo sus pases de abordar dejarán de funcionar. El check-in ya cerró, así que después no se podrá tomar ese vuelo.',
  IROPS_MODAL_CHECKIN_SOME_CONTINUE: 'Deshacer este check-in',
  IROPS_MODAL_CHECKIN_FAILED_TITLE: 'No pudimos deshacer tu check-in',
  IROPS_MODAL_CHECKIN_FAILED_BODY:
    'Tus vuelos no han cambiado. Inténtalo de nuevo y revisa tu pase de abordar antes de volar.',
  IROPS_TRANSITIONS_LESS_THIRTY_SECONDS: 'Un momento…',
  IROPS_TRANSITIONS_MORE_THIRTY_SECONDS:
    'Está tardando más de lo normal. Por favor, no salgas de esta pantalla.',

  IROPS_NON_ELIGIBLE_CONTACT: 'Contáctanos',
  IROPS_NON_ELIGIBLE_VORT_CTA: 'Contáctanos',
  IROPS_NON_ELIGIBLE_OTHER_AIRLINE_CTA: 'Contáctanos',
  IROPS_NON_ELIGIBLE_GENERIC: 'Este viaje no se puede cambiar en la app. Nuestro equipo te ayuda.',
  IROPS_NON_ELIGIBLE_BEGUN: 'Tu viaje ya empezó y no se puede cambiar en la app.',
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

  IROPS_BEST_MATCH_REFUND: 'Pedir un reembolso',
  IROPS_REFUNDS_NO_ANSWER: 'No pudimos revisar si tu viaje se puede reembolsar. Inténtalo de nuevo.',
  IROPS_REFUNDS_LOG_IN_TITLE: 'Inicia sesión para tu reembolso',
  IROPS_REFUNDS_LOG_IN: 'Después volverás aquí mismo. También puedes pedirlo en nuestro sitio web.',
  IROPS_REFUNDS_ON_WEB: 'Continuar en el sitio web',
  IROPS_REFUNDS_NOT_ELIGIBLE_TITLE: 'Este viaje no se puede reembolsar aquí',
  IROPS_REFUNDS_NOT_ELIGIBLE:
    'Tu tarifa no incluye reembolsos, o tus boletos ya se usaron o reembolsaron. Contáctanos si tienes dudas.',

  IROPS_REFUNDS_SELECT_TICKETS: '¿Qué boleto quieres reembolsar?',
  IROPS_REFUNDS_APOLOGIZE: 'Un boleto reembolsado ya no se puede usar.',
  IROPS_REFUNDS_TOAST_NON_REFUNDABLE: 'Algunos boletos de este viaje no se pueden reembolsar.',
  IROPS_REFUNDS_SELECT_ALL: 'Todos',
  IROPS_REFUNDS_WITH_INFANT: 'Con infante {{name}}',
  TH_PASSENGER_REFUNDED: 'Reembolsado',
  IROPS_REFUNDS_REFUNDED: 'Ya se reembolsó',
  IROPS_REFUNDS_NOT_REFUNDABLE: 'No se puede reembolsar',
  IROPS_REFUNDS_FARE: 'Tarifa',
  IROPS_REFUNDS_TAXES: 'Impuestos y cargos',
  IROPS_REFUNDS_EXTRAS: 'Asientos, maletas y extras',
  IROPS_REFUNDS_PAID_WITH_POINTS: 'Puntos que recuperas',
  IROPS_REFUNDS_TOTAL: 'Reembolso',
  IROPS_REFUNDS_CONTINUE: 'Continuar',
  IROPS_REFUNDS_CHILDREN: '{{names}} no puede volar sin un adulto, así que también renuncias a su boleto.',
  IROPS_REFUNDS_CHILDREN_plural:
    '{{names}} no pueden volar sin un adulto, así que también renuncias a sus boletos.',
  IROPS_REFUNDS_CHILDREN_STUCK:
    '{{names}} no puede volar sin un adulto y aquí no podemos reembolsar su boleto. Contáctanos y te ayudamos.',
  IROPS_REFUNDS_CHILDREN_STUCK_plural:
    '{{names}} no pueden volar sin un adulto y aquí no podemos reembolsar sus boletos. Contáctanos y te ayudamos.',
  IROPS_REFUNDS_GIVEN_UP: 'Renuncias a este vuelo: {{flights}}',
  IROPS_REFUNDS_GIVEN_UP_plural: 'Renuncias a estos vuelos: {{flights}}',
  IROPS_REFUNDS_REBOOK_FLIGHT: 'Mejor ver otros vuelos',
  IROPS_REFUNDS_KEEP_TRIP: 'Conservar mi viaje',

  IROPS_REFUNDS_REFUND_OPTION: '¿Cómo quieres tu reembolso?',
  IROPS_REFUNDS_APOLOGIZE_OPTION_REFUND: 'Después no se puede cambiar.',
  IROPS_REFUNDS_RECOMMENDED: 'La que más vale',
  IROPS_REFUNDS_ZENQWALLET: 'Crédito en Zenqwallet',
  IROPS_REFUNDS_DESCRIPTION_ZENQWALLET: 'Crédito para tus próximos vuelos, al momento en tu monedero.',
  IROPS_REFUNDS_REDEEMABLE_POINT: 'Puntos Zenqora Rewards',
  IROPS_REFUNDS_DESCRIPTION_POINT: 'Puntos para canjear, al momento en tu cuenta.',
  IROPS_REFUNDS_POINTS: 'puntos',
  IROPS_REFUNDS_ORIGINAL_PAYMENT: 'Forma de pago original',
  IROPS_REFUNDS_DESCRIPTION_ORIGINAL_PAYMENT: 'Tu banco decide cuándo aparece en tu estado de cuenta.',
  IROPS_REFUNDS_CONFIRM: 'Confirmar reembolso',

  IROPS_CONFIRMATION_SUCCESS_HEADER: 'Todo listo, {{firstName}}',
  IROPS_REFUNDS_SENT_BACK:
    'Enviamos tu dinero a tu forma de pago original. Tu banco decide cuándo aparece en tu estado de cuenta.',
  IROPS_REFUNDS_PROCESSED_REFUND:
    'Enviamos {{price}} a tu forma de pago original. Tu banco decide cuándo aparece en tu estado de cuenta.',
  IROPS_REFUNDS_PRICES_REFUND: 'Agregamos {{price}} a tu Zenqwallet.',
  IROPS_REFUNDS_DESCRIPTION_POINTS: 'Agregamos {{points}} puntos a tu cuenta.',
  IROPS_BONUS_CARD: 'Tarjeta terminada en {{number}}',
  IROPS_REWARDS_BALANCE: 'Tu saldo: {{balance}} puntos',
  IROPS_REFUNDS_BOOK_NOW: 'Reservar un vuelo',
  IROPS_REFUNDS_DONE: 'Listo',
  IROPS_CTA_BUTTON_CHECK: 'Ver mi viaje',
  IROPS_CTA_BUTTON_VIEW: 'Ver mis puntos',
  IROPS_REFUNDS_REFUSED_TITLE: 'Tu reembolso no se pudo hacer',
  IROPS_REFUNDS_REFUSED:
    'Los boletos que elegiste no se reembolsaron esta vez. Siguen siendo válidos, a menos que ya se hubieran reembolsado antes. Inténtalo de nuevo o contáctanos.',
  IROPS_REFUNDS_OTHER_WAY: 'Elegir otra forma',
  IROPS_REFUNDS_CHANGED_TITLE: 'Tu reembolso cambió',
  IROPS_REFUNDS_CHANGED: 'No hicimos este reembolso. Revisa lo que recibirías ahora antes de confirmar.',
  IROPS_REFUNDS_SEE_CHANGE: 'Ver mi reembolso',
  IROPS_REFUNDS_UNKNOWN_TITLE: 'Aún no sabemos si tu reembolso se hizo',
  IROPS_REFUNDS_UNKNOWN:
    'Enviamos tu solicitud y no tuvimos una respuesta clara. No hace falta pedirlo otra vez: revisa aquí qué pasó.',
  IROPS_REFUNDS_NOT_SHOWN:
    'Tu viaje aún no muestra un reembolso. Puede tardar unos minutos. Si lo intentas de nuevo, primero lo revisamos.',
  IROPS_REFUNDS_PARTLY_TITLE: 'Tu viaje muestra solo una parte de tu reembolso',
  IROPS_REFUNDS_PARTLY: 'Con reembolso: {{done}}. Aún sin reembolso: {{open}}. Contáctanos y te ayudamos.',
  IROPS_REFUNDS_PARTLY_CHILDREN:
    'Con reembolso: {{done}}. Aún sin reembolso: {{open}}. Los niños no pueden volar sin un adulto. Contáctanos y te ayudamos.',
  IROPS_REFUNDS_LOOK_AGAIN: 'Revisar de nuevo',
  IROPS_REFUNDS_NOTHING_TITLE: 'No hay un reembolso en curso',
  IROPS_REFUNDS_NOTHING: 'En tu viaje puedes ver qué boletos siguen siendo válidos.',

  IROPS_CONFIRMATION_MESSAGE: 'Tu nuevo vuelo de {{origin}} a {{destination}} está reservado.',
  IROPS_CONFIRMATION_MESSAGE_plural: 'Tus nuevos vuelos entre {{origin}} y {{destination}} están reservados.',
  IROPS_CONFIRMATION_SUCCESS_MESSAGE_plural:
    'Tus nuevos vuelos entre {{origin}} y {{destination}} están reservados y ya puedes hacer check-in.',
  IROPS_CONFIRMATION_SUCCESS_MESSAGE:
    'Tu nuevo vuelo de {{origin}} a {{destination}} está reservado y ya puedes hacer check-in.',
  IROPS_CONFIRMATION_NOT_LOADED_TITLE: 'Tu nuevo vuelo aún no aparece',
  IROPS_CONFIRMATION_NOT_LOADED:
    'Está reservado, pero no pudimos cargar los detalles. Abre tu viaje para intentar de nuevo.',
  IROPS_CONFIRMATION_LATE: 'Lo estamos confirmando. No vuelvas a cambiar tu viaje: revísalo en unos minutos.',
  IROPS_CONFIRMATION_OVER_TITLE: 'Este cambio ya terminó',
  IROPS_CONFIRMATION_OVER: 'En tu viaje están los vuelos que tienes ahora.',
  IROPS_EXTRAS_UPDATED: 'En tu nuevo vuelo',
  IROPS_BONUS_THANKS: 'Gracias por tu paciencia, {{name}}',
  IROPS_CONFIRMATION_MEAL_VOUCHER: '¿Hambre mientras esperas?',
  IROPS_CONFIRMATION_MEAL_VOUCHER_TWO: 'Pide un cupón de comida a nuestros agentes en el aeropuerto.',

  IROPS_FLEXIBILITY_POLICY_HEADER: 'Política de flexibilidad',
  IROPS_POLICY_HEADING: 'Puedes cambiar tu próximo vuelo sin costo',
  IROPS_POLICY_DETAIL: 'Aplica a los vuelos desde y hacia estos aeropuertos.',
  IROPS_POLICY_EVERYWHERE: 'Aplica a todos nuestros vuelos en estas fechas.',
  IROPS_POLICY_AIRPORTS: 'Aeropuertos',
  IROPS_POLICY_TRAVEL_DATES: 'Para viajes del',
  IROPS_POLICY_CHANGE_UNTIL: 'Cambia tu vuelo a más tardar el',
  IROPS_POLICY_NEW_TRAVEL: 'Vuela a más tardar el',
  IROPS_POLICY_BOUGHT_UNTIL: 'Política válida hasta',
  IROPS_POLICY_SPECIFIC_DATE: 'También para viajes del',
  IROPS_POLICY_FAILED: 'No pudimos cargar la política',
  IROPS_POLICY_NONE_TITLE: 'Por ahora no aplica ninguna política',
  IROPS_POLICY_NONE: 'Para cambios y reembolsos valen las reglas de tu tarifa.',
};
