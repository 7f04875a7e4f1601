import { focusManager } from '@tanstack/react-query';
import { preventAutoHideAsync } from 'expo-splash-screen';
import { AppState } from 'react-native';
import { isProduction } from '@/core/config/environment';
import { followLanguage } from '@/core/copy/followLanguage';
import { provideModalContents } from '@/core/navigation/modalContents';
import { provideTripQuestion } from '@/member/session/nextMember';
import { fetchCodeAhead } from '@/platform/codeAhead';
import { isWeb } from '@/platform/device';
import { firstScreen } from '@/platform/firstScreen';
import { vendorLog } from '@/platform/vendorLog';
import { initializeSDK } from '@/telemetry/surveys/feedback';
import { initMe } from '@/telemetry/surveys/intercepts';
import { modalContents } from '../modals/contents';
import { startOnPhone } from '../navigation/phonesOnly';
import { store } from '../store/store';
import { ActiveNewRelic } from './monitoring';
import { restore } from './restored';

/** Everything that runs once before the first screen. Nothing here is waited for. */
export function startUp(): void {
  restore();
  followLanguage(store);
  provideModalContents(modalContents);
  provideTripQuestion(async () =>
    (await import('@/reservation/data/removing/askAboutTrips')).askNextMember(),
  );
  if (!isWeb) {
    // The phone shows the mark until the app's own splash has taken its place.
    preventAutoHideAsync().catch(() => undefined);
    // A browser tells the query cache by itself when the traveller comes back.
    focusManager.setEventListener((setFocused) => {
      const subscription = AppState.addEventListener('change', (state) => setFocused(state === 'active'));
      return () => subscription.remove();
    });
  }

  firstScreen.then(fetchCodeAhead);
  startOnPhone();
  ActiveNewRelic();
  initializeSDK();
  initMe();
  // For a look into what the vendors would have been told: `telemetry.all()` in the console.
  if (!isProduction()) Object.assign(globalThis, { telemetry: vendorLog });
}
