/*
 * Reports the errors, service answers and screens of check-in, and tells the feedback forms how it
 * went. Errors go to analytics; answers and crashes go through recordReplayedEvent, which hands a
 * recording link to a callback that builds the attributes; plain screen views go straight to
 * monitoring. Payloads of unknown shape are first narrowed to a record and then to plain values,
 * so odd input leads to undefined fields rather than to an exception.
 */
import type { Attributes } from '@/platform/vendors';
import { logEvent } from '../analytics/send';
import { DefaultValues, Events, Funnels } from '../analytics/vocabulary';
import { recordCustomEvent, recordReplayedEvent } from '../monitoring';
import { formatStringToNewRelic, NEWRELIC_STRING_SIZE } from '../requests/attributes';
import { toSafeText } from '../requests/redact';
import { CHECKIN } from '../screens/boundaries';
import { CustomEvents } from '../screens/customEvents';
import { Services, setCustomParameters } from '../surveys/feedback';

/** A reservation or a request about one. */
interface Named {
  lastName?: string;
  reservationCode?: string;
  tripType?: string;
}

/**
 * Null, undefined and primitives give an empty record, so that `in` and destructuring on the
 * result cannot throw. Arrays count as objects and pass unchanged.
 */
const fieldsOf = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : {};

/**
 * Keeps nested objects and booleans out of the analytics parameters. 0 and '' pass, since the type
 * decides and not truthiness.
 */
const plain = (value: unknown): string | number | undefined =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined;

// Errors

const STATUS_KEYS = ['httpStatusCode', 'httpCode', 'status'];

/**
 * The status is read from the first of STATUS_KEYS that is present: { status: 500, httpCode: 404 }
 * reports 404. Presence decides, not the value, and in the same way a present `reason` wins over
 * `error`.
 */
export function checkinErrorEvent(error: unknown, subFunnel: string): void {
  const fields = fieldsOf(error);
  logEvent(Events.ERROR, {
    error_category: DefaultValues.NA,
    error_code: plain('reason' in fields ? fields.reason : fields.error),
    error_desc: DefaultValues.NA,
    error_message: DefaultValues.NA,
    error_source: 'App',
    error_type: DefaultValues.NA,
    error_url: plain(fields.url),
    funnel_name: Funnels.CKI,
    statusCode: plain(fields[STATUS_KEYS.find((key) => key in fields) ?? 'status']),
    sub_funnel_name: subFunnel,
  });
}

/** Logs an answer that holds a warning or names a status; any other is no error. */
export function logCheckinErrorEvent(payload: unknown, subFunnel: string): void {
  const fields = fieldsOf(payload);
  // Warnings outrank a status in the same payload, and the first one alone is reported. It is
  // recast under the keys that checkinErrorEvent reads: a warning with code 'W1' and errorMessage
  // 'late' gives statusCode 'W1' and error_code 'late'. An empty list falls through to the status
  // test.
  if (Array.isArray(fields.warnings) && fields.warnings.length > 0) {
    const { code, errorMessage } = fieldsOf(fields.warnings[0]);
    checkinErrorEvent({ httpStatusCode: code, reason: errorMessage, url: fields.url }, subFunnel);
  } else if (STATUS_KEYS.some((key) => key in fields)) checkinErrorEvent(payload, subFunnel);
}

// Answers

interface Answered {
  bodyRQ: unknown;
  response: unknown;
}

/**
 * Request and answer leave in the form that toSafeText gives them, so a further body added here
 * should take the same path.
 */
const answerAttributes = ({ bodyRQ, response }: Answered, trip: Named, fullstoryUrl: string): Attributes => ({
  bodyRQ: toSafeText(bodyRQ),
  fullstoryUrl,
  lastName: trip.lastName ?? '',
  reservationCode: trip.reservationCode ?? '',
  response: toSafeText(response),
});

/**
 * The request body doubles as the source of the names. someCKIFail is the text 'true' or absent,
 * because spreading false or undefined adds no key.
 */
export const checkinStatusBySegmentEvent = (event: Answered & { bodyRQ: Named; someCKIFail?: boolean }) =>
  recordReplayedEvent('checkinStatusBySegmentEvent', event.bodyRQ.reservationCode ?? '', (link) => ({
    ...answerAttributes(event, event.bodyRQ, link),
    ...(event.someCKIFail && { someCKIFail: 'true' }),
  }));

export const BPSelecteeEvent = (event: Answered & { currentFlight: Named }) =>
  recordReplayedEvent('checkinBPSelectee', 'boardingPass', (link) =>
    answerAttributes(event, event.currentFlight, link),
  );

export const checkinNotOkToBoardEvent = (event: Answered & { currentFlight: Named }) =>
  recordReplayedEvent('checkinNotOkToBoard', 'documents', (link) =>
    answerAttributes(event, event.currentFlight, link),
  );

/** Follows every answer about eligibility, also one without reasons. */
export const inelegibilityEventByLeg = ({ body, reasons = '' }: { body: Named; reasons?: string }) =>
  recordReplayedEvent('inelegibilityEventByLeg', body.reservationCode ?? '', (fullstory) => ({
    fullstory,
    reasons,
    ...namesOf(body),
  }));

/** An answer that is too long for one attribute, passenger by passenger. */
export function customAttributesSplitPassengers({ data }: { data?: { passengers?: readonly unknown[] } }) {
  // The split happens when the text of the whole answer exceeds the limit; a text of exactly that
  // length is not split. Three passengers then give the keys passenger, passenger2 and passenger3,
  // each cut at the same limit.
  if (!data?.passengers || (toSafeText(data) ?? '').length <= NEWRELIC_STRING_SIZE) return {};
  return Object.fromEntries(
    data.passengers.map((passenger, index) => [
      `passenger${index === 0 ? '' : index + 1}`,
      (toSafeText(passenger) ?? '').slice(0, NEWRELIC_STRING_SIZE),
    ]),
  );
}

// Screens

interface View {
  boundaryType: string;
  currentFlight?: Named | null;
}

/**
 * inelegibilityEventByLeg, further up, may use this constant because it reads it when an event is
 * recorded, after the module has loaded. Missing names become empty strings, so the three keys are
 * there even without a trip.
 */
const namesOf = (trip?: Named | null) => ({
  lastName: trip?.lastName ?? '',
  reservationCode: trip?.reservationCode ?? '',
  tripType: trip?.tripType ?? '',
});

const viewAttributes = ({ boundaryType, currentFlight }: View): Attributes => ({
  boundaryType,
  flow: Object.values<string>(CHECKIN).includes(boundaryType) ? Funnels.CKI : '',
  ...namesOf(currentFlight),
});

/**
 * Shares its event name and view attributes with succesRateViewCustomEvent. crashPerView and
 * eventPerView tell the two apart, so keep the keys distinct.
 */
export const errorBoundaryCKIEvent = (crash: View & { error: unknown; stackTrace?: string | null }) =>
  recordReplayedEvent(CustomEvents.APP_VIEWS, crash.boundaryType, (fullstory) => ({
    ...viewAttributes(crash),
    crashDetail: formatStringToNewRelic(crash.error),
    crashPerView: 'true',
    crashTrace: formatStringToNewRelic(crash.stackTrace),
    fullstory,
  }));

/** Records that a screen of check-in is shown. */
export const succesRateViewCustomEvent = (view: View): void =>
  recordCustomEvent(CustomEvents.APP_VIEWS, view.boundaryType, {
    ...viewAttributes(view),
    eventPerView: 'true',
  });

// What the feedback forms are told

interface PartnerLegs {
  getLegByCode(legCode: string): { sdsProvider?: string; codeShare?: unknown } | undefined;
}

/**
 * An unknown leg gives an empty provider and false. Otherwise codeShare is passed on as it stands,
 * without being turned into a boolean.
 */
export function getDocumentsParameters(trip: PartnerLegs, legCode: string) {
  const leg = trip.getLegByCode(legCode);
  const parameters = { sdsProvider: leg?.sdsProvider ?? '', seamlessCheckin: leg?.codeShare ?? false };
  setCustomParameters(parameters, Services.CKI_DOCUMENTS);
  return parameters;
}

interface CheckinAnswer {
  passengers: readonly { checkinStatusBySegment: readonly { checkinStatus: boolean }[] }[];
}

export function getConfirmPassengerParameters({ passengers }: CheckinAnswer) {
  const statuses = passengers.flatMap((each) =>
    each.checkinStatusBySegment.map((status) => status.checkinStatus),
  );
  // Counts over all passengers and segments together: true and false mixed give 'Partial', false
  // alone gives 'Error'. The value is used in the next step if at least one status is false;
  // otherwise the result is 'Success'.
  const failure = statuses.includes(true) ? 'Partial' : 'Error';
  const parameters = { checkinStatus: statuses.includes(false) ? failure : 'Success' };
  setCustomParameters(parameters, Services.CKI);
  return parameters;
}
