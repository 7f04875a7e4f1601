/*
 * Records what happens on the screens of a disrupted trip as monitoring events. event() takes a
 * row with a type, a name and one converter per field, and returns the function that is called
 * with raw values. That function may first mark the session's recording, then hands
 * recordReplayedEvent a callback that builds the attributes around the fullstoryUrl it receives.
 * The crash recorder at the end uses no row and calls recordReplayedEvent itself.
 */
import type { Attributes } from '@/platform/vendors';
import { recordReplayedEvent } from '../monitoring';
import { sendFullStoryEvent } from '../replay';
import { formatStringToNewRelic, getIropsType, getIropsTypeObject } from '../requests/attributes';
import { IROPS } from '../screens/boundaries';
import { tellTraveller } from '../screens/crash';
import { CustomEvents, CustomEventsTypes } from '../screens/customEvents';

// What the screens of a disrupted trip showed, and what was pressed there. Every attribute is a text.

type Value = string | number | boolean | null | undefined;

type Conversions = Record<string, (value: Value) => string>;

/**
 * Only null and undefined are replaced, so a known false or 0 stays: dash(false) gives 'false' and
 * dash(null) gives '-'.
 */
const or =
  (absent: string) =>
  (value: Value): string =>
    String(value ?? absent);

const text = or('');
const dash = or('-');
const flag = or('false');
const minutes = or('0');
/**
 * Known false and unknown both come out as '-', and so does the text 'true', since only the
 * boolean passes.
 */
const trueOrDash = (value: Value): string => (value === true ? 'true' : '-');

const TRIP = { lastName: text, reservationCode: text, screen: text, transactionId: dash };
const HOW_HIT = { isCanceled: flag, isDelayed: flag };

const iropsType = (isCommercialWindow: Value) => ({ iropsType: getIropsType(isCommercialWindow) });

interface Row<Fields extends Conversions> {
  type: string;
  name: string;
  /**
   * Its keys are both what a caller passes and the attribute names that are recorded, so renaming
   * one changes both.
   */
  fields: Fields;
  /** What it tells of the window in which the trip was disrupted. */
  window?: (isCommercialWindow: Value) => Attributes;
  /** The moment that it marks in the session's recording. */
  replay?: string;
}

/**
 * isCommercialWindow is accepted for every event, because `window` reads it even where it is no
 * field of its own.
 */
type Given<Fields> = { [Field in keyof Fields | 'isCommercialWindow']?: Value };

const event =
  <Fields extends Conversions>({ fields, name, replay, type, window }: Row<Fields>) =>
  (given: Given<Fields>): Promise<void> => {
    if (replay)
      sendFullStoryEvent(replay, { lastName: text(given.lastName), pnrCode: text(given.reservationCode) });
    // Only the row's fields are read: other values given are dropped, and missing ones are
    // converted from undefined, so flag still records 'false'. Later entries win, so `window` can
    // replace a field and fullstoryUrl can replace both.
    return recordReplayedEvent(type, name, (fullstoryUrl) => ({
      ...Object.fromEntries(Object.entries(fields).map(([field, convert]) => [field, convert(given[field])])),
      ...window?.(given.isCommercialWindow),
      fullstoryUrl,
    }));
  };

export const componentIropsView = event({
  type: CustomEvents.COMPONENT_IROPS_VIEW,
  name: CustomEventsTypes.IROPS_VIEW,
  fields: {
    ...TRIP,
    ...HOW_HIT,
    arrivalAirport: text,
    arrivalDiferrenceInMinutes: minutes,
    component: text,
    departureAirport: text,
    departureDifferenceInMinutes: minutes,
    flightNumber: text,
    hasCheckin: flag,
    isCheckinWindow: flag,
    isCommercialWindow: flag,
    isEarly: flag,
    isOperativeWindow: flag,
  },
  window: iropsType,
  replay: 'IropsRecognition',
});

export const confirmFlightButton = event({
  type: CustomEvents.CONFIRM_FLIGHT_BUTTON,
  name: CustomEventsTypes.CONFIRM_FLIGHT,
  fields: { ...TRIP, isAffectationOnlyWithSC: trueOrDash, isCanceled: trueOrDash, isDelayed: trueOrDash },
});

export const contactUsButton = event({
  type: CustomEvents.IROPS_CONTACT_BUTTON,
  name: CustomEventsTypes.IROPS_CONTACT,
  fields: { ...TRIP, ...HOW_HIT },
  window: iropsType,
});

export const nonEligibleIropsReason = event({
  type: CustomEvents.NON_ELIGIBLE_REASON,
  name: CustomEventsTypes.NON_ELIGIBLE_REASON,
  fields: { ...TRIP, ...HOW_HIT, component: text, reason: text },
  window: iropsType,
});

/**
 * This row takes getIropsTypeObject where others take iropsType: for a null window the test
 * expects no iropsType attribute here, while contactUsButton records '-'.
 */
export const reviewMyOptionsButton = event({
  type: CustomEvents.REVIEW_MY_OPTIONS_BUTTON,
  name: CustomEventsTypes.REVIEW_MY_OPTIONS,
  fields: { ...TRIP, ...HOW_HIT, component: text },
  window: getIropsTypeObject,
  replay: 'IropsStart',
});

export const onEventTime = event({
  type: CustomEvents.EVENT_TIME_BUTTON,
  name: CustomEventsTypes.EVENT_TIME,
  fields: { ...TRIP, ...HOW_HIT, button: text, time: text },
});

/**
 * Even the yes-or-no fields turn to '-' when not given, unlike in HOW_HIT; a given false is still
 * recorded as 'false'.
 */
const SHOWN = {
  component: dash,
  flow: dash,
  isCanceled: dash,
  isCommercialWindow: dash,
  isDelayed: dash,
  isEarly: dash,
  isOperativeWindow: dash,
  lastName: dash,
  reservationCode: dash,
  screen: dash,
  transactionId: dash,
};

/** `customEventName` is recorded as the event's type, and `customEventType` as its name. */
export const showComponentIrops = (
  shown: Given<typeof SHOWN> & { customEventName: string; customEventType: string },
): Promise<void> => event({ type: shown.customEventName, name: shown.customEventType, fields: SHOWN })(shown);

/** Records the crash of a disruption screen. It is no hook, whatever its name says: import it under another. */
export function useErrorBoundaryIropsCustomEvent(
  error: unknown,
  stackTrace: unknown,
  attributes: Attributes & { boundaryType: string },
): Promise<void> {
  tellTraveller(attributes.boundaryType);
  // The caller's attributes are spread last, so they replace a crashDetail or another key of the
  // same name.
  return recordReplayedEvent(IROPS.ERROR_BOUNDARY, attributes.boundaryType, (fullstory) => ({
    crashDetail: formatStringToNewRelic(error),
    crashTrace: formatStringToNewRelic(stackTrace),
    fullstory,
    isComponentError: 'true',
    ...attributes,
  }));
}
