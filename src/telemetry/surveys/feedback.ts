import { getEnvironmentToMedallia } from '@/core/config/environment';
import { vendors } from '@/platform/vendors';
import { startTelemetry } from '../start';

/** Names the form itself; `showFormMedallia` opens it by its flow and needs no name. */
export const Forms = { FORM_FEEDBACK: 'formFeedbackOption' } as const;

/** The flows that can open a feedback form. */
export const FormsFlow = { CHECKIN: 'checkin', CRASH: 'crash', RERAVOZOZ: 'reravozoz' } as const;

/** The groups under which the forms keep what they are told. */
export const Services = {
  CURRENT_VERSION: 'CurrentVersion',
  CKI: 'CKI',
  CKI_DOCUMENTS: 'CKI_DOCUMENTS',
  DIGITAL_CARD: 'DigitalCard',
  STORE_FRONT: 'StoreFront',
  PROFILE_DATA: 'ProfileData',
  TRAVEL_HUB: 'ReravoZoz',
} as const;

type Group = (typeof Services)[keyof typeof Services];

/** Other people, documents, addresses and cards, the member's own card code too: no feedback form has any business with them. */
const PRIVATE = new Set([
  'travelers',
  'passport',
  'visa',
  'residenceDocumentDetails',
  'travelDetails',
  'emergencyContact',
  'globalDestinationAddress',
  'usDestinationAddress',
  'birthdate',
  'creditCard',
  'qrCodeData',
]);

/** Starts the feedback-form service; the app's entry does so once. */
export const initializeSDK = (): void => {
  startTelemetry('feedback start', () => vendors.feedback.initialize(getEnvironmentToMedallia()));
};

/** Makes the forms speak the storefront's language. */
export const updateCustomLocale = (storefront: { languageCode?: string }): void => {
  startTelemetry('feedback locale', () => vendors.feedback.updateCustomLocale(storefront.languageCode ?? ''));
};

/** The names of all that each group was told; the forms keep it until they are told otherwise. */
const told = new Map<Group, Record<string, ''>>();

export const setCustomParameters = (parameters: object | null | undefined, group: Group): void => {
  startTelemetry(`feedback parameters of ${group}`, () => {
    const text = JSON.stringify(parameters ?? {}, (key, value) => (PRIVATE.has(key) ? undefined : value));
    const shown: Record<string, unknown> = JSON.parse(text);
    const blanks = Object.fromEntries(Object.keys(shown).map((name) => [name, '' as const]));
    told.set(group, { ...told.get(group), ...blanks });
    return vendors.feedback.setCustomParameters(shown, group);
  });
};

/** Blanks what the forms were told of the member and the trips. */
export function forgetCustomParameters(): void {
  for (const [group, blanks] of told) setCustomParameters(blanks, group);
  told.clear();
}

/** Opens the feedback form of a flow. */
export const showFormMedallia = (flow: (typeof FormsFlow)[keyof typeof FormsFlow]): void => {
  startTelemetry(`feedback form of ${flow}`, () => vendors.feedback.showForm(flow));
};
