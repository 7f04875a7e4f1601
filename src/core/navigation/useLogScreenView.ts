import { vendors } from '@/platform/vendors';
import { startTelemetry } from '@/telemetry/start';

interface ScreenView {
  screenClass: string;
  screenName: string;
}

/** Logs a screen view; rejects when that fails. */
export const logScreenView = async ({ screenClass, screenName }: ScreenView): Promise<void> =>
  vendors.analytics.logScreenView({ screen_class: screenClass, screen_name: screenName });

const logScreen = (view: ScreenView): Promise<void> =>
  startTelemetry('screen view', () => logScreenView(view));

/** Logs a screen view of its own for a part of a screen that counts as one. Nobody needs to wait for it. */
export const useLogScreenView = () => ({ logScreen });
