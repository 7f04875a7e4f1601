import type { Endpoint, Language } from '../service';
import { answer, languageOf } from '../service';

type Texts = [title: string, subtitle: string, button: string];

/** What the editors want a traveller to read for the reason that a service gave. */
const MESSAGES: Record<string, Record<Language, Texts>> = {
  'ERR.TC.RESERVATION.NOT_FOUND': {
    en: [
      'We can’t find this trip',
      'Check the code and the last name as they stand in your confirmation, and try again.',
      'Close',
    ],
    es: [
      'No encontramos este viaje',
      'Revisa el código y el apellido como aparecen en tu confirmación e inténtalo de nuevo.',
      'Cerrar',
    ],
  },
  'ERR.UB.LOGIN.USER_NOTACTIVE': {
    en: [
      'Your account is not active yet',
      'Open the link in the e-mail that we sent when you signed up.',
      'Got it',
    ],
    es: [
      'Tu cuenta aún no está activa',
      'Abre el enlace del correo que te enviamos al registrarte.',
      'Entendido',
    ],
  },
  'ERR.PC.PAYMENT_REVENUE_DC.INSUFFICIENT_FUNDS': {
    en: [
      'Your card was declined',
      'It has no funds for this amount. Nothing was charged.',
      'Try another card',
    ],
    es: [
      'Tu tarjeta fue rechazada',
      'No tiene fondos para este importe. No se hizo ningún cargo.',
      'Probar otra tarjeta',
    ],
  },
  'ERR.PC.PAYMENT_REVENUE_DC.PAYMENT_AUTHORIZATION_FAILURE': {
    en: [
      'Your bank did not approve',
      'Nothing was charged. Call your bank or pay with another card.',
      'Close',
    ],
    es: [
      'Tu banco no autorizó el pago',
      'No se hizo ningún cargo. Llama a tu banco o paga con otra tarjeta.',
      'Cerrar',
    ],
  },
};

const errorMessages: Endpoint = {
  service: 'errorMessages',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/error-messages-app',
  handle: (call) => {
    const texts = MESSAGES[call.query.get('id') ?? '']?.[languageOf(call)];
    if (!texts) return answer([]);
    const [title, subtitle, buttonTitle] = texts;
    return answer([{ title, subtitle, buttonTitle, buttonEvent: '' }]);
  },
};

export const errorEndpoints = [errorMessages];
