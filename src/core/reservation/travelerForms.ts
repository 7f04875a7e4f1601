import type { CopyId } from '../copy/dictionary';

const named = <Name extends string>(...names: readonly Name[]): { readonly [Key in Name]: Key } =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };

/** How far a travel document in the profile can be relied on. */
export const DocumentValidityStatus = named('EXPIRED', 'EXPIRING_SOON', 'UNVERIFIED', 'VERIFIED');

export type DocumentValidityStatus = keyof typeof DocumentValidityStatus;

/** One-letter gender codes. */
export const ShortGender = named('F', 'M', 'U', 'X');

export type ShortGender = keyof typeof ShortGender;

/** The two ways to fill in a passenger of a booking: a new traveller or a saved one. */
export const PassengerTabs = named('NEW', 'SAVED');

export type PassengerTabs = keyof typeof PassengerTabs;

/** The badge that tells whether a passenger's information is complete. */
export const statusPaxInfo = {
  complete: { icon: 'SystemControlsCheckSolid16', label: 'BKN_TRIP_SUMMARY_INFO_PAX_COMPLETE' },
  required: { icon: 'SystemControlsAlertSolid16', label: 'BKN_PASSENGER_INFO_INFO_REQUIRED' },
} as const satisfies Record<string, { icon: string; label: CopyId }>;

/** Kinds of a profile form's record. */
export const ProfileFormTypes = named(
  'PERSONAL_PREFERENCES',
  'TRAVEL_DETAILS',
  'EMERGENCY_CONTACT',
  'UPDATE_ABOUT_ME',
  'CONTACT_PHONE',
  'DESTINATION_ADDRESS',
  'VISA',
  'TRAVELER',
  'TRAVELER_CHECKIN',
  'TRAVELER_PASSPORT',
  'PASSPORT',
  'RESIDENCE',
);

export type ProfileFormTypes = keyof typeof ProfileFormTypes;

/** Where the parts of a member's profile stand; "travelers." leads into a saved traveller. */
export const ObjectTypes = {
  PERSONAL_PREFERENCES: 'personalPreferences',
  TRAVELERS: 'travelers',
  TRAVELERS_PERSONAL_PREFERENCES: 'travelers.personalPreferences',
  PASSPORT: 'passport',
  RESIDENCE: 'residenceDocumentDetails',
  DESTINATION_ADDRESS: 'globalDestinationAddress',
  TRAVELERS_PASSPORT: 'travelers.passport',
  TRAVELERS_RESIDENCE: 'travelers.residenceDocumentDetails',
  TRAVEL_DETAILS: 'travelDetails',
  TRAVELERS_VISA: 'travelers.visa',
  VISA: 'visa',
} as const;

export type ObjectTypes = (typeof ObjectTypes)[keyof typeof ObjectTypes];

/** The saved traveller that stands for the member. */
export const isMember = (travelerId: unknown): boolean => travelerId === '0';
