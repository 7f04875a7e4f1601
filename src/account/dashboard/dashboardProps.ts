import type { Navigation } from '@/core/navigation/navigation';

export const LOGIN_TAB = 0;
export const SIGN_UP_TAB = 1;

export interface DashboardProps {
  /** A login leaves the modal open; its opener closes it. */
  avoidCloseModal?: boolean;
  closeModal?: () => void;
  homeTabIndex?: number;
  isModal?: boolean;
  navigation?: Navigation;
  /** The sub-funnel of analytics that opened it. */
  origin?: string;
  testID?: string;
}
