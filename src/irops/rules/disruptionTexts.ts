import type { CopyId } from '@/core/copy/dictionary';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';

/** The title over a cancelled flight. `hasPolicy`: the traveller may change the trip, whatever becomes of the flight. */
export function headerCancellationText(hasPolicy: boolean, isAffected: boolean): CopyId {
  if (isAffected) return 'IROPS_AFFECTED_HEADER';
  return hasPolicy ? 'IROPS_POLICY_HEADER' : 'IROPS_HOME_CANCELLATION_TITLE';
}

export function getCancelledDescription(hasPolicy: boolean, isAffected: boolean): CopyId {
  if (isAffected) return 'IROPS_AFFECTED_CONTENT';
  return hasPolicy ? 'IROPS_IROPS_POLICY' : 'IROPS_CANCELLATION_DISCLAIMER_BODY';
}

/** The title over a flight that leaves at another time; empty for any other disruption. */
export function headerDelayedText(
  kind: string,
  hasPolicy: boolean,
  isAffected: boolean,
  isActionRequired = false,
): CopyId | '' {
  if (isActionRequired) return 'IROPS_HOME_ACTION_REQUIRED';
  if (isAffected) return 'IROPS_AFFECTED_HEADER';
  if (hasPolicy) return 'IROPS_POLICY_HEADER';
  if (kind === FLIGHT_STATUS.EARLY) return 'IROPS_HOME_EARLY_TITLE';
  return kind === FLIGHT_STATUS.DELAYED ? 'IROPS_HOME_DELAY_TITLE' : '';
}

export function getDelayedDescription(
  hasNoDescription: boolean,
  hasPolicy: boolean,
  isAffected: boolean,
): CopyId | '' {
  if (isAffected) return 'IROPS_AFFECTED_HEADER';
  if (hasPolicy) return 'IROPS_IROPS_POLICY';
  return hasNoDescription ? '' : 'IROPS_CANCELLATION_DISCLAIMER';
}
