import { useNavigation } from '@/core/navigation/navigation';
import { HomeScreens, RootStackScreens } from '@/core/navigation/routes';
import { readState } from '@/core/store/access';
import { useAppDispatch } from '@/core/store/hooks';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useMarketingCloud } from '@/member/consent/MarketingCloudProvider';
import { setOnboarding } from '@/member/store/profileSlice';
import { recordPushConsents } from '@/notifications/preferences/recordPushConsents';
import NotificationManager from '@/notifications/service/NotificationManager';
import { changeNotificationTripUpdatePush } from '@/notifications/store/appFunctionsSlice';
import { pressButtonIropsMetrics } from '@/telemetry/trips/pressButtonIropsMetrics';

/** Asks for notifications, on Home and at the end of the first run. */
export function useNotificationPromptController() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { fetchEnablePush } = useMarketingCloud();

  const { addToast } = useToast();

  const ask = (whenGranted: () => void, whenDenied?: () => void): void => {
    const enable = (): void => {
      void fetchEnablePush(true);
      if (readState().appFunctionsSlice.notificationTripUpdatePush.value) return;
      // The prompt promises news of the trip, so only these are turned on; offers stay as they were chosen.
      dispatch(changeNotificationTripUpdatePush());
      recordPushConsents();
    };
    void NotificationManager.requestNotificationsPermission(whenGranted, enable, whenDenied);
    void NotificationManager.configure();
  };
  const continueAsGuest = (): void => {
    dispatch(setOnboarding(true));
    navigation.reset({ index: 0, routes: [{ name: RootStackScreens.BOTTOM_TABS }] });
  };
  return {
    continueAsGuest,
    /** For the first run, which ends once the phone allows notifications; after a refusal the question stays. */
    turnOnNotifications: () => ask(continueAsGuest),
    turnOnNotificationsHome: (): void => {
      ask(
        () => undefined,
        () => addToast({ text2: 'IROPS_PREFERENCE_CENTER_BLOCKED' }),
      );
      void pressButtonIropsMetrics({
        buttonLabel: 'EnableNotification',
        flow: HomeScreens.HOME,
        screen: HomeScreens.HOME,
      });
    },
  };
}
