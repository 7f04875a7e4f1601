import { vendors } from '@/platform/vendors';

interface ScreenView {
  screenClass: string;
  screenName: string;
}

const logScreen = ({ screenClass, screenName }: ScreenView): Promise<void> =>
  vendors.analytics.logScreenView({ screen_class: screenClass, screen_name: screenName });

/** Logs a screen view of its own for a part of a screen that counts as one. */
export const useLogScreenView = () => ({ logScreen });
