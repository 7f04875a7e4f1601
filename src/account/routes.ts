import type { ReactNode } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import type { Nested } from '@/core/navigation/params';
import type { StepUpUserData } from '@/member/session/redirects';

/** What the screens of a change of password or PIN hand on to each other. */
export interface RecoveryParams {
  accountNumber?: string;
  customGoBack?: () => void;
  isAlertPassword?: boolean;
  isRecoverNIP?: boolean;
  /** The sub-funnel of analytics that the change began in. */
  origin?: string;
  /** The new password, on its way to the code screen. */
  password?: string;
}

/** The stack in which a member changes the password or the PIN. */
export interface RecoverDataParams {
  RecoverPassword: RecoveryParams | undefined;
  OTPCode: RecoveryParams | undefined;
  SuccessChange: RecoveryParams | undefined;
}

/** The modal for a login, a sign-up or a recovery: a frame around what its opener hands in, or else the login. */
export interface ProfileModalParams {
  children?: ReactNode;
  /** Closing goes back unless the opener knows better. */
  closeModal?: () => void;
  /** Without a title the content draws its own header. */
  title?: CopyId;
  /** A cross closes it; without one, a back arrow does. */
  showClose?: boolean;
}

declare module '@/core/navigation/params' {
  interface TabParams {
    Profile: Nested<ProfileParams & AuthenticationParams>;
  }
  interface ProfileParams {
    ProfileTabs: undefined;
    ProfileHub: undefined;
    SettingsHub: undefined;
    SelectRecoverOption: { customGoBack?: () => void; title?: CopyId } | undefined;
    RecoverData: Nested<RecoverDataParams>;
    RecoverNIP: RecoveryParams | undefined;
  }
  interface AuthenticationParams {
    ZQRewardsHome: { homeTabIndex?: number } | undefined;
    Login: undefined;
  }
  interface ModalParams {
    MODAL_PROFILE: ProfileModalParams;
    ZQR_REWARDS_OTP: { userData: StepUpUserData };
    TMX_TEMPORARY_BLOCKED: object;
    TMX_UNLIMITED_BLOCKED: object;
    VERIFY_EMAIL: { hasCode?: boolean };
  }
}
