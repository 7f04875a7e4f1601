import type { UseFormReturn } from 'react-hook-form';
import type { Navigation } from '@/core/navigation/navigation';
import type { EnrollmentValues } from '../sign-up/enrollmentForm';
import type { FromTrip } from '../sign-up/routes';

export const LOGIN_TAB = 0;
export const SIGN_UP_TAB = 1;

export interface DashboardProps extends FromTrip {
  /** A login leaves the modal open; its opener closes it. */
  avoidCloseModal?: boolean;
  closeModal?: () => void;
  /** A sign-up that its opener keeps while the loyalty home is closed. */
  formMethodsEntry?: UseFormReturn<EnrollmentValues>;
  homeTabIndex?: number;
  isModal?: boolean;
  navigation?: Navigation;
  /** The sub-funnel of analytics that opened it. */
  origin?: string;
  testID?: string;
}
