import { useNavigation } from '@/core/navigation/navigation';
import { HomeScreens, RootStackScreens } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { useMarketingCloud } from '@/member/consent/MarketingCloudProvider';
import { setOnboarding } from '@/member/store/profileSlice';
import NotificationManager from '@/notifications/service/NotificationManager';
import { pressButtonIropsMetrics } from '@/telemetry/trips/pressButtonIropsMetrics';

/** Asks for notifications, on Home and at the end of the first run. */
export function useNotificationPromptController() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { fetchEnablePush } = useMarketingCloud();

  const ask = (whenGranted: () => void): void => {
    void NotificationManager.requestNotificationsPermission(whenGranted, () => void fetchEnablePush(true));
    void NotificationManager.configure();
  };
  const continueAsGuest = (): void => {
    dispatch(setOnboarding(true));
    navigation.reset({ index: 0, routes: [{ name: RootStackScreens.BOTTOM_TABS }] });
  };
  return {
    continueAsGuest,
    /** A refusal leaves the question open. */
    turnOnNotifications: () => ask(continueAsGuest),
    turnOnNotificationsHome: (): void => {
      ask(() => undefined);
      void pressButtonIropsMetrics({
        buttonLabel: 'EnableNotification',
        flow: HomeScreens.HOME,
        screen: HomeScreens.HOME,
      });
    },
  };
}
