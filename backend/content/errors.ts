/*
 * Answers the CMS request for the message that belongs to an error, looked up by the `id` in the
 * query. The ids are the reasons that services give: some are written out here, others come from
 * `Reasons`, so those keys follow a change of the constants. The handler picks the caller's
 * language, names the parts of the tuple and wraps them in a list. An id without a message gives
 * an empty list, which leaves the caller to find words of its own.
 */
import { Reasons } from '@/member/session/reasons';
import type { Endpoint, Language } from '../service';
import { answer, languageOf } from '../service';

/**
 * Three strings in a fixed order, which the handler unpacks by position; a title and subtitle
 * swapped in one row would still compile.
 */
type Texts = [title: string, subtitle: string, button: string];

/** What the editors want a traveller to read for the reason that a service gave. */
const MESSAGES: Record<string, Record<Language, Texts>> = {
  'ERR.TC.RESERVATION.NOT_FOUND': {
    en: [
      'We can’t find this trip',
      'Check that the code and last name match your confirmation email, and try again.',
      'Close',
    ],
    es: [
      'No encontramos este viaje',
      'Revisa que el código y el apellido coincidan con tu correo de confirmación e inténtalo de nuevo.',
      'Cerrar',
    ],
  },
  'ERR.UB.LOGIN.USER_NOTACTIVE': {
    en: ['Your account isn’t active yet', 'Open the link in the email we sent when you signed up.', 'Got it'],
    es: [
      'Tu cuenta aún no está activa',
      'Abre el enlace del correo que te enviamos al registrarte.',
      'Entendido',
    ],
  },
  [Reasons.WRONG_LOGIN]: {
    en: ['Those details don’t match', 'Check your member number or email and your password.', 'Try again'],
    es: [
      'Los datos no coinciden',
      'Revisa tu número de socio o correo y tu contraseña.',
      'Intentar de nuevo',
    ],
  },
  [Reasons.WRONG_CODE]: {
    en: ['That code isn’t right', 'Check the six digits in our latest email.', 'Try again'],
    es: [
      'El código no es correcto',
      'Revisa los seis dígitos de nuestro último correo.',
      'Intentar de nuevo',
    ],
  },
  [Reasons.LATE_CODE]: {
    en: ['That code has expired', 'A code lasts ten minutes. Ask for a new one.', 'Got it'],
    es: ['El código ya venció', 'Cada código dura diez minutos. Pide uno nuevo.', 'Entendido'],
  },
  [Reasons.UNKNOWN_ACCOUNT]: {
    en: ['We can’t find this member number', 'Check the digits and try again.', 'Got it'],
    es: ['No encontramos este número de socio', 'Revisa los dígitos e inténtalo de nuevo.', 'Entendido'],
  },
  [Reasons.EMAIL_REGISTERED]: {
    en: ['This email already has an account', 'Log in with it, or sign up with another address.', 'Got it'],
    es: [
      'Este correo ya tiene una cuenta',
      'Inicia sesión con él o regístrate con otro correo.',
      'Entendido',
    ],
  },
  'ERR.PC.PAYMENT_REVENUE_DC.INSUFFICIENT_FUNDS': {
    en: [
      'Your card was declined',
      'There aren’t enough funds for this purchase. Nothing was charged.',
      'Try another card',
    ],
    es: [
      'Tu tarjeta fue rechazada',
      'No tiene fondos suficientes para esta compra. No se hizo ningún cargo.',
      'Usar otra tarjeta',
    ],
  },
  'ERR.PC.PAYMENT_REVENUE_DC.PAYMENT_AUTHORIZATION_FAILURE': {
    en: [
      'Your bank didn’t approve the payment',
      'Nothing was charged. Call your bank or pay with another card.',
      'Close',
    ],
    es: [
      'Tu banco no autorizó el pago',
      'No se hizo ningún cargo. Llama a tu banco o paga con otra tarjeta.',
      'Cerrar',
    ],
  },
  TICKET_INFO_ERROR: {
    en: [
      'We can’t find your ticket',
      'Nothing was charged. Contact us so that we can add this to your trip.',
      'Close',
    ],
    es: [
      'No encontramos tu boleto',
      'No se hizo ningún cargo. Contáctanos para agregarlo a tu viaje.',
      'Cerrar',
    ],
  },
  ROLLBACK_FAILED: {
    en: [
      'Your purchase wasn’t completed',
      'Your card may show a charge for it. Please contact us before you pay again.',
      'Close',
    ],
    es: [
      'Tu compra no se completó',
      'Es posible que veas un cargo en tu tarjeta. Contáctanos antes de volver a pagar.',
      'Cerrar',
    ],
  },
  NO_PRODUCTS_ASSOCIATED: {
    en: [
      'We couldn’t add this to your trip',
      'It may be on your trip already, or no longer available. Nothing was charged this time.',
      'Close',
    ],
    es: [
      'No pudimos agregarlo a tu viaje',
      'Puede que ya esté en tu viaje o que ya no esté disponible. Esta vez no se hizo ningún cargo.',
      'Cerrar',
    ],
  },
  PAYMENT_FAILED: {
    en: ['Your payment didn’t go through', 'Nothing was charged. Try again or pay another way.', 'Close'],
    es: [
      'No se pudo hacer el pago',
      'No se hizo ningún cargo. Inténtalo de nuevo o usa otra forma de pago.',
      'Cerrar',
    ],
  },
  'ERR.PC.PAYMENT.SERVICE.BAD_REQUEST': {
    en: [
      'We couldn’t take this payment',
      'The price may have changed. Nothing was charged: check your purchase and try again.',
      'Close',
    ],
    es: [
      'No pudimos procesar el pago',
      'Puede que el precio haya cambiado. No se hizo ningún cargo: revisa tu compra e inténtalo de nuevo.',
      'Cerrar',
    ],
  },
  'ERR.PC.PAYMENT.SERVICE.SERVER_ERROR': {
    en: ['Payments aren’t working right now', 'Check your trip before you try again.', 'Close'],
    es: [
      'Los pagos no están disponibles por ahora',
      'Revisa tu viaje antes de volver a intentarlo.',
      'Cerrar',
    ],
  },
};

/**
 * When a message is added, its text has to fit what has happened to the money. Most payment rows
 * say that nothing was charged, but `ROLLBACK_FAILED` warns of a possible charge and the
 * `SERVER_ERROR` row sends the traveller to check the trip before trying again.
 */
const errorMessages: Endpoint = {
  service: 'errorMessages',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/error-messages-app',
  handle: (call) => {
    // A call without an `id` looks up the empty text, which is no key of the table, and the
    // optional chaining then skips the language. The match is exact: `payment_failed` doesn't find
    // `PAYMENT_FAILED`, unlike the reasons of a check-in, where the case of the query doesn't
    // matter.
    const texts = MESSAGES[call.query.get('id') ?? '']?.[languageOf(call)];
    // Having no message is an ordinary answer here, not a refusal such as the 404 that
    // backend/content/bundles.ts gives for an unknown bundle.
    if (!texts) return answer([]);
    const [title, subtitle, buttonTitle] = texts;
    // At most one message is found, yet it goes out in a list, so a caller reads the first entry
    // and has to allow for none. For `PAYMENT_FAILED` in English that entry has the title "Your
    // payment didn’t go through" and the button "Close". `buttonEvent` is the same for every
    // message.
    return answer([{ title, subtitle, buttonTitle, buttonEvent: '' }]);
  },
};

export const errorEndpoints = [errorMessages];
