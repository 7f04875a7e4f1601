import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '@/core/store/setter';
import { storeFields } from '@/core/store/stored';
import type { ProfileRecord } from '../profile/model/records';

/** Failed biometric requests after which the next failure switches biometric login off. */
export const MAX_BIOMETRICS_ATTEMPS_ALLOWED = 2;

/** Why the member's biometric preference is as it is. */
export const BIO_TYPES_RESPONSE = {
  USER_ACCEPT: 'USER_ACCEPT',
  USER_CANCEL: 'userCancel',
  USER_DENIED: 'USER_DENIED',
  USER_ANSWER: 'USER_ANSWER',
} as const;

type BiometricsReason = (typeof BIO_TYPES_RESPONSE)[keyof typeof BIO_TYPES_RESPONSE];

/** The display choice of the More menu: 1 default, 2 dark, 3 light. */
export type DisplaySettingsIndex = 1 | 2 | 3;

interface ProfileState {
  isLogeedIn: boolean;
  /** The device may hold a login, but has not answered yet: until it does, the member is a visitor. */
  isLoginUnread: boolean;
  /** The session was lost, not ended by the member. */
  hasSessionError: boolean;
  /** Whose login has lapsed by itself: what was in progress is still theirs. */
  lapsedMember: string;
  /** Counts the logouts. After one the phone may be in other hands, and nothing in progress goes on. */
  visitor: number;
  profileData: ProfileRecord | null;
  /** First names and tier, by which the app knows its member while their services are away. */
  firstNames: string;
  tier: string;
  /** A login that the session can fall back on while the secure store has none. */
  savedLogInData: { account: string; password: string } | null;
  /** The one-time code that a password recovery has accepted. */
  otpCode: string;
  /** Asks the loyalty home to show its login tab. */
  tabIndex: boolean;
  firstTimeOnApp: boolean;
  /** The first-run screens are done; later starts go straight to the tabs. */
  onboarding: boolean;
  displaySettingsIndex: DisplaySettingsIndex;
  isUpdateProfileDataExecuting: boolean;
  isBiometricsEnabled: boolean;
  biometricsRequestAttemptsMade: number;
  /** Null while the member has not been asked. */
  reason: BiometricsReason | null;
}

const withoutBiometrics = { isBiometricsEnabled: false, biometricsRequestAttemptsMade: 0, reason: null };

const withoutMember = {
  profileData: null,
  firstNames: '',
  tier: '',
  savedLogInData: null,
  otpCode: '',
  isUpdateProfileDataExecuting: false,
  lapsedMember: '',
};

const initialState: ProfileState = {
  isLogeedIn: false,
  isLoginUnread: false,
  hasSessionError: false,
  visitor: 0,
  tabIndex: false,
  firstTimeOnApp: true,
  onboarding: false,
  // Dark until the traveller chooses.
  displaySettingsIndex: 2,
  ...withoutMember,
  ...withoutBiometrics,
};

const set = setterOf<ProfileState>();

const slice = createSlice({
  name: 'profileSlice',
  initialState,
  reducers: {
    setSession: (state, { payload: isLogeedIn }: PayloadAction<boolean>) => {
      Object.assign(state, { isLogeedIn, isLoginUnread: false });
      if (isLogeedIn) Object.assign(state, { hasSessionError: false, lapsedMember: '' });
      // The next person to hold the phone must not find the member's record or secrets.
      else Object.assign(state, withoutMember, { visitor: state.visitor + 1 });
    },
    sessionLapsed: (state, { payload: lapsedMember }: PayloadAction<string>) => {
      Object.assign(state, withoutMember, { isLogeedIn: false, hasSessionError: true, lapsedMember });
    },
    setLoginUnread: (state) => {
      Object.assign(state, { isLogeedIn: false, isLoginUnread: true });
    },
    setSessionError: set('hasSessionError'),
    setProfileData: (state, { payload }: PayloadAction<ProfileRecord | null>) => {
      state.profileData = payload;
      state.firstNames = payload?.member?.name?.trim() || state.firstNames;
    },
    setTier: set('tier'),
    setSavedLogInData: set('savedLogInData'),
    clearSavedLogInData: (state) => {
      state.savedLogInData = null;
    },
    setIsBiometricsEnabled: set('isBiometricsEnabled'),
    setBiometricsReason: set('reason'),
    clearBiometricsData: (state) => ({ ...state, ...withoutBiometrics }),
    addBiometricAttemptRequest: (state) => {
      state.biometricsRequestAttemptsMade += 1;
    },
    setOnboarding: set('onboarding'),
    setFirstTimeOnApp: set('firstTimeOnApp'),
    setActiveProfileTab: set('tabIndex'),
    setDisplaySettingsIndex: set('displaySettingsIndex'),
    setOTPCode: set('otpCode'),
    setIsUpdateProfileDataExecuting: set('isUpdateProfileDataExecuting'),
  },
});

export const {
  setSession,
  sessionLapsed,
  setLoginUnread,
  setSessionError,
  setProfileData,
  setTier,
  // Kept, though nothing uses it yet.
  setSavedLogInData,
  clearSavedLogInData,
  setIsBiometricsEnabled,
  setBiometricsReason,
  clearBiometricsData,
  addBiometricAttemptRequest,
  setOnboarding,
  setFirstTimeOnApp,
  setActiveProfileTab,
  setDisplaySettingsIndex,
  setOTPCode,
  setIsUpdateProfileDataExecuting,
} = slice.actions;

export const profileSlice = slice.reducer;

/** The record, the saved login and the one-time code stay in memory: they hold documents and secrets. */
export const profileStored = storeFields<ProfileState>(
  'profileSlice',
  [
    'isLogeedIn',
    'isLoginUnread',
    'firstNames',
    'tier',
    'firstTimeOnApp',
    'onboarding',
    'displaySettingsIndex',
    'isBiometricsEnabled',
    'biometricsRequestAttemptsMade',
    'reason',
  ],
  {
    allows: {
      displaySettingsIndex: (index) => index === 1 || index === 2 || index === 3,
      reason: (reason) => Object.values<unknown>(BIO_TYPES_RESPONSE).includes(reason),
    },
  },
);
