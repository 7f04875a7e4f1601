import type { CopyId } from '@/core/copy/dictionary';
import type { IconName } from '@/icons/iconNames';

/** What Home warns of, as monitoring knows it. */
export const ALERTS = {
  GATE: 'ALERT-GATE',
  LOGIN_DOWN: 'ALERT-LOGIN-DOWN',
  PASSWORD: 'ALERT-PASSWORD',
  MAIL: 'ALERT-MAIL',
  IROPS: 'ALERT-IROPS',
  MULTIPLE_TICKETS: 'ALERT-MULTIPLETIKCETS',
} as const;

export type AlertKind = (typeof ALERTS)[keyof typeof ALERTS];

interface Facts {
  /** The gate of the next flight is new, and nobody has closed the news of it. */
  hasNewGate: boolean;
  isLoginDown: boolean;
  isFocused: boolean;
  isLoggedIn: boolean;
  /** Missing while nobody knows: a password that the session does not hold is not a weak one. */
  isPasswordGood?: boolean;
  isEmailVerified?: boolean;
  hasPolicy: boolean;
  isMultipleTickets: boolean;
}

/** The alerts to show, from top to bottom. A new gate silences all others, and a policy those about the account. */
export function alertsOf(facts: Facts): AlertKind[] {
  if (facts.hasNewGate) return [ALERTS.GATE];
  const alerts: [AlertKind, boolean][] = [
    [ALERTS.LOGIN_DOWN, !facts.hasPolicy && facts.isLoginDown && facts.isFocused],
    [ALERTS.PASSWORD, !facts.hasPolicy && facts.isLoggedIn && facts.isPasswordGood === false],
    [ALERTS.MAIL, !facts.hasPolicy && facts.isLoggedIn && facts.isEmailVerified === false],
    [ALERTS.IROPS, facts.hasPolicy],
    [ALERTS.MULTIPLE_TICKETS, facts.isMultipleTickets],
  ];
  return alerts.flatMap(([kind, holds]) => (holds ? kind : []));
}

interface AlertDetail {
  title: CopyId;
  description: CopyId;
  /** The label of its link, where it has one. */
  showDetail?: CopyId;
  icon: IconName;
}

export const alertDetailsMap: Record<AlertKind, AlertDetail> = {
  [ALERTS.GATE]: {
    title: 'TH_HOME_GATE_CHANGE_TITLE',
    description: 'TH_HOME_GATE_CHANGE_DETAILS',
    showDetail: 'TH_TRAVEL_HUB_DETAILS',
    icon: 'SystemStepGate24',
  },
  [ALERTS.LOGIN_DOWN]: {
    title: 'ZQR_LOGIN_BANNER_FAIL_HOME_TITLE',
    description: 'ZQR_LOGIN_BANNER_FAIL_HOME',
    icon: 'SystemControlsWarning24',
  },
  [ALERTS.PASSWORD]: {
    title: 'ZQR_ACCOUNT_PASSWORD_SECURITY_ALERT',
    description: 'ZQR_HOME_PASS_NOT_STRONG',
    showDetail: 'ZQR_HOME_UPDATE',
    icon: 'SystemControlsLock24',
  },
  [ALERTS.MAIL]: {
    title: 'ZQR_REWARDS_EMAIL_NOT_VERIFIED',
    description: 'ZQR_REWARDS_YOUR_ACCOUNT_NOT_VERIFIED',
    showDetail: 'ZQR_REWARDS_VERIFY_EMAIL_HOME',
    icon: 'SystemControlsInfo24',
  },
  [ALERTS.IROPS]: {
    title: 'IROPS_WEATHER_EVENT_TITLE',
    description: 'IROPS_WEATHER_EVENT_DESCRIPTION',
    showDetail: 'IROPS_WEATHER_EVENT_DETAILS',
    icon: 'SystemControlsWarning24',
  },
  [ALERTS.MULTIPLE_TICKETS]: {
    title: 'TH_RERAVOZOZ_MULTIPLETICKETS_MODAL_TITLE',
    description: 'TH_RERAVOZOZ_MULTIPLETICKETS_MODAL_DESC',
    showDetail: 'TH_MULTIPLETICKETS_BANNER_LINK',
    icon: 'SystemControlsInfo24',
  },
};

/** What is said of the first gate of a flight, which is no change. */
export const GATE_ASSIGNED = {
  title: 'TH_HOME_GATE_ASSIGN_TITLE',
  description: 'TH_HOME_GATE_ASSIGN_DETAILS',
} as const satisfies Partial<AlertDetail>;
