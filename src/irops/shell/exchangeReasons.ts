import type { CopyId } from '@/core/copy/dictionary';

/** Why a trip cannot be changed in the app: beside a way to reach the airline, alone, and the label of that way. */
type ReasonCopies = readonly [withContact: CopyId, alone: CopyId, contact?: CopyId];

/** By the codes of the disruption service. */
const REASONS = new Map<string, ReasonCopies>([
  ['INVALID_EXCHANGE_DATE', ['IROPS_NON_ELIGIBLE_MINUTES', 'IROPS_NON_ELIGIBLE_MINUTES_MESSAGE']],
  ['MULTICITY_RESERVATION', ['IROPS_NON_ELIGIBLE_MULTICITY', 'IROPS_NON_ELIGIBLE_MULTICITY_MESSAGE']],
  ['CUSTOMER_TYPE_NOT_VALID', ['IROPS_NON_ELIGIBLE_UNMR', 'IROPS_NON_ELIGIBLE_UNMR_MESSAGE']],
  ['PET_ON_TRAVEL', ['IROPS_NON_ELIGIBLE_PETS', 'IROPS_NON_ELIGIBLE_PETS_MESSAGE']],
  [
    'DISCOUNT_BENEFITS_NOT_VALID',
    ['IROPS_NON_ELIGIBLE_EMPLOYEE', 'IROPS_NON_ELIGIBLE_EMPLOYEE_MESSAGE', 'IROPS_NON_ELIGIBLE_VORT_CTA'],
  ],
  ['ALLOWED_PASSENGERS_EXCEEDED', ['IROPS_NON_ELIGIBLE_GROUP', 'IROPS_NON_ELIGIBLE_GROUP_MESSAGE']],
  ['PNR_ON_HOLD', ['IROPS_NON_ELIGIBLE_ONHOLD', 'IROPS_NON_ELIGIBLE_ONHOLD_MESSAGE']],
  [
    'CODE_SHARE_INTERLINE_RESERVATION_NOT_ALLOWED_FOR_STREAM_ACCESS',
    [
      'IROPS_NON_ELIGIBLE_INTERLINE',
      'IROPS_NON_ELIGIBLE_INTERLINE_MESSAGE',
      'IROPS_NON_ELIGIBLE_OTHER_AIRLINE_CTA',
    ],
  ],
  ['CHECKED_BAGS', ['IROPS_NON_ELIGIBLE_CHECKED_BAGGAGE', 'IROPS_NON_ELIGIBLE_CHECKED_BAGGAGE']],
  [
    'RESERVATION_BOOKED_IN_BASIC_FARE_NEW_BF',
    ['IROPS_NON_ELIGIBLE_LIGHT_RATE', 'IROPS_NON_ELIGIBLE_LIGHT_MESSAGE'],
  ],
]);

const GENERIC: ReasonCopies = ['IROPS_NON_ELIGIBLE_GENERIC', 'IROPS_NON_ELIGIBLE_GENERIC'];

const copiesOf = (reason: string): ReasonCopies => REASONS.get(reason) ?? GENERIC;

/** What to say of a reason beside the contact button, whose label `getContactText` gives. */
export const getDescription = (reason?: string): CopyId | undefined =>
  reason ? copiesOf(reason)[0] : undefined;

/** What to say of a reason where no contact is offered. */
export const getDescriptionNoContact = (reason?: string): CopyId | undefined =>
  reason ? copiesOf(reason)[1] : undefined;

export const getContactText = (reason?: string): CopyId | undefined =>
  reason ? (copiesOf(reason)[2] ?? 'IROPS_NON_ELIGIBLE_CONTACT') : undefined;
