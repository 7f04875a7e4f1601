/*
 * Answers two CMS requests with the texts that explain why a check-in is refused or did not go
 * through. Each handler passes its own table and the call to `asked`, which keeps the rows
 * matching the `reason` in the query, and then reduces each row to the one language that
 * `languageOf` finds for the call. The keys `refusalOf` in backend/checkin/state.ts returns, such
 * as `checkin_closed`, are rows of the first table, so a reason renamed there has to be renamed
 * here too. The tables are constant, so nothing carries over between calls.
 */
import type { Call, Endpoint, Language } from '../service';
import { answer, languageOf } from '../service';

/** Why somebody may not check in, or gets no boarding pass. */
const INELIGIBLE: Record<string, Record<Language, string>> = {
  error_seats_exceed: {
    en: 'There are no seats left to assign in the app. Check in at the airport counter and we’ll find you one.',
    es: 'Ya no hay asientos para asignar en la app. Haz check-in en el mostrador y te encontramos uno.',
  },
  error_overbooking_exceed: {
    en: 'This flight is very full. Check in at the airport counter as early as you can.',
    es: 'Este vuelo va muy lleno. Haz check-in en el mostrador lo antes posible.',
  },
  visit_counter: {
    en: 'We need to see your travel documents. Show them at the airport counter to get your boarding pass.',
    es: 'Necesitamos ver tus documentos de viaje. Muéstralos en el mostrador para recibir tu pase de abordar.',
  },
  checkin_not_open: {
    en: 'Check-in opens 48 hours before departure.',
    es: 'El check-in abre 48 horas antes de la salida.',
  },
  checkin_closed: {
    en: 'Check-in for this flight has closed. Go to the airport counter and we’ll help you.',
    es: 'El check-in de este vuelo ya cerró. Acude al mostrador y te ayudamos.',
  },
  flight_cancelled: {
    en: 'This flight is canceled. Contact us and we’ll find you another one.',
    es: 'Este vuelo está cancelado. Contáctanos y te buscamos otro.',
  },
  reservation_not_paid: {
    en: 'Pay for your reservation first, and then you can check in.',
    es: 'Primero paga tu reserva y después podrás hacer check-in.',
  },
  ticket_refunded: {
    en: 'This ticket was refunded, so it can’t be used anymore.',
    es: 'Este boleto se reembolsó y ya no se puede usar.',
  },
};

/**
 * All three places are plain strings, so the compiler won't notice two of them swapped: the order
 * has to stay the one in which the handler of `failed` takes them apart.
 */
type Failure = [title: string, description: string, subdescription: string];

/** Why a check-in did not go through. */
const FAILED: Record<string, Record<Language, Failure>> = {
  not_checkin_queue: {
    en: [
      'Your check-in is waiting in line',
      'We couldn’t finish it right now, so you aren’t checked in yet.',
      'Try again in a few minutes, or check in at the airport counter.',
    ],
    es: [
      'Tu check-in está en fila',
      'No pudimos terminarlo en este momento, así que aún no está listo.',
      'Inténtalo en unos minutos o haz check-in en el mostrador.',
    ],
  },
  not_checkin_sprinklr: {
    en: [
      'An agent needs to finish your check-in',
      'There’s something in your reservation that we have to review with you.',
      'Contact us, or go to the airport counter.',
    ],
    es: [
      'Un agente debe terminar tu check-in',
      'Hay algo en tu reserva que necesitamos revisar contigo.',
      'Contáctanos o acude al mostrador.',
    ],
  },
  passenger_not_ok_to_board: {
    en: [
      'We need to see your travel documents',
      'We couldn’t confirm them in the app, so you aren’t checked in yet.',
      'Bring them to the airport counter at least 3 hours before departure.',
    ],
    es: [
      'Necesitamos ver tus documentos de viaje',
      'No pudimos confirmarlos en la app, así que tu check-in aún no está listo.',
      'Llévalos al mostrador al menos 3 horas antes de la salida.',
    ],
  },
};

/** The rows of the reason that was asked for; all of them when none was. */
const asked = <Row>(table: Record<string, Row>, { query }: Call): [string, Row][] =>
  Object.entries(table).filter(([reason]) => [reason, ''].includes(query.get('reason')?.toLowerCase() ?? ''));

const ineligible: Endpoint = {
  service: 'eligibilityCKICMS',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/eligibilityapp',
  // `asked` lowers the case of the query but not of the keys, so `CHECKIN_CLOSED` finds
  // `checkin_closed`, while a key written with capitals would come back only when no reason is
  // asked for. A reason without a row gives an empty list, not an error.
  handle: (call) =>
    answer(
      asked(INELIGIBLE, call).map(([reason, texts]) => ({ reason, description: texts[languageOf(call)] })),
    ),
};

const failed: Endpoint = {
  service: 'reasonsFailedCKICMS',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/reasonsfailedcheckinapp',
  // Without a `reason`, or with an empty one, this answers all three rows, and `reason` is then
  // what tells them apart.
  handle: (call) =>
    answer(
      asked(FAILED, call).map(([reason, texts]) => {
        // The tuple becomes named fields here, so callers never depend on its order.
        const [title, description, subdescription] = texts[languageOf(call)];
        return { reason, title, description, subdescription };
      }),
    ),
};

export const reasonEndpoints = [ineligible, failed];
