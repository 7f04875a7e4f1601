import { useState } from 'react';
import { shared } from '@/core/store/shared';
import { vendors } from '@/platform/vendors';
import { trackScanPassport } from './hits';

/** How far the traffic reminder of the home screen has come. */
export const NotificationStates = {
  notificationDisplayed: 'notificationDisplayed',
  notificationReminder: 'notificationReminder',
} as const;

type NotificationState = keyof typeof NotificationStates;

interface ExperimentState {
  notification?: NotificationState;
}

/** Texts of the passport prompt, by language code. */
type PassportTexts = Record<string, { title: string; subtitle: string }>;

const state = shared<ExperimentState>({});

const change = (next: Partial<ExperimentState>): void => state.replace({ ...state.read(), ...next });

const setNotificationState = (notification: NotificationState): void => change({ notification });

function read<Value>(reader: () => Value, fallback: Value): Value {
  try {
    return reader();
  } catch {
    return fallback;
  }
}

/** What a feature flag says now; the fallback while the service cannot tell. */
export const readFlag = <Value>(key: string, fallback: Value): Value =>
  read(() => vendors.experiments.getFlag(key, fallback), fallback);

/** Whether the survey intercept of the trip hub is on trial; payments pass it on. */
export const surveyInterceptExperiment = (): boolean => readFlag('SurveyIntercept', false);

/** The experiment and the variant behind a flag; empty texts while the flag belongs to none. */
export function useExpMetadata(flag: string): { expId: string; variantId: string } {
  const [metadata] = useState(() => read(() => vendors.experiments.getFlagMetadata(flag), undefined));
  return { expId: metadata?.campaignId ?? '', variantId: metadata?.variationId ?? '' };
}

/** The experiments as the screens see them. Flags are read once, so that none changes under the traveller's hands. */
export function useAppState() {
  const { notification } = state.useValue();
  const [isPassportTyped, setIsPassportTyped] = useState(false);
  const [flags] = useState(() => ({
    isActiveForceScan: readFlag('ForceScanPassport', false),
    passportButtonTexts: readFlag<PassportTexts[]>('PassportButtonTexts', []),
  }));
  return {
    ...flags,
    /** The traveller would rather type the passport; it holds for the caller's step, not for the next traveller. */
    isPassportTyped,
    notification,
    scanPassportManually: (): void => setIsPassportTyped(true),
    setNotificationState,
    trackScanPassport: (expId: string, variantId: string): Promise<void> => {
      setIsPassportTyped(false);
      return trackScanPassport(expId, variantId);
    },
  };
}
