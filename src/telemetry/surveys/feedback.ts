import { getEnvironmentToMedallia } from '@/core/config/environment';
import { storage } from '@/platform/storage';
import { vendors } from '@/platform/vendors';
import { startTelemetry } from '../start';

/** Names the form itself; `showFormMedallia` opens it by its flow and needs no name. */
// Kept, though nothing uses it yet.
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

/**
 * The names of all that each group was told. The forms keep it until they are told otherwise, longer than the app runs,
 * and so the device keeps the names.
 */
const told = new Map<string, Record<string, ''>>();
const TOLD = 'feedback/told';

function noteTold(group: string, blanks: Record<string, ''>): void {
  const known = told.get(group) ?? {};
  const all = { ...known, ...blanks };
  told.set(group, all);
  if (Object.keys(all).length > Object.keys(known).length)
    startTelemetry('names of feedback parameters', () => storage.setItem(TOLD, JSON.stringify([...told])));
}

/** Starts the feedback-form service; the app's entry does so once. */
export const initializeSDK = (): void => {
  startTelemetry('feedback start', () => vendors.feedback.initialize(getEnvironmentToMedallia()));
  told.clear();
  startTelemetry('names of earlier feedback parameters', async () => {
    const earlier: [string, Record<string, ''>][] = JSON.parse((await storage.getItem(TOLD)) ?? '[]');
    for (const [group, blanks] of earlier) noteTold(group, blanks);
  });
};

/** Makes the forms speak the storefront's language. */
export const updateCustomLocale = (storefront: { languageCode?: string }): void => {
  startTelemetry('feedback locale', () => vendors.feedback.updateCustomLocale(storefront.languageCode ?? ''));
};

export const setCustomParameters = (parameters: object | null | undefined, group: Group): void => {
  startTelemetry(`feedback parameters of ${group}`, () => {
    const text = JSON.stringify(parameters ?? {}, (key, value) => (PRIVATE.has(key) ? undefined : value));
    const shown: Record<string, unknown> = JSON.parse(text);
    const blanks = Object.fromEntries(Object.keys(shown).map((name) => [name, '' as const]));
    noteTold(group, blanks);
    return vendors.feedback.setCustomParameters(shown, group);
  });
};

/** Blanks what the forms were told of the member and the trips. */
export function forgetCustomParameters(): void {
  for (const [group, blanks] of told)
    startTelemetry(`feedback parameters of ${group}`, () =>
      vendors.feedback.setCustomParameters(blanks, group),
    );
  told.clear();
  startTelemetry('names of feedback parameters', () => storage.removeItem(TOLD));
}

/** Opens the feedback form of a flow. */
export const showFormMedallia = (flow: (typeof FormsFlow)[keyof typeof FormsFlow]): void => {
  startTelemetry(`feedback form of ${flow}`, () => vendors.feedback.showForm(flow));
};
