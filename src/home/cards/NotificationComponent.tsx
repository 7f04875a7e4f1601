/*
 * Home card with a single row that hands its press to the notification prompt controller and
 * disappears by itself once the marketing cloud provider reports both of its flags as true.
 */
import { CardList } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import CustomIcon from '@/icons/CustomIcon';
import { useMarketingCloud } from '@/member/consent/MarketingCloudProvider';
import { useNotificationPromptController } from './useNotificationPromptController';

/** Offers to turn notifications on, until both the phone and the marketing cloud have them on. */
export default function NotificationComponent() {
  const { isGrantedNotification, isPushEnabled } = useMarketingCloud();
  const { turnOnNotificationsHome } = useNotificationPromptController();
  // One flag is not enough to hide the row: with permission granted but push still off, a press
  // has push left to enable.
  if (isGrantedNotification && isPushEnabled) return null;
  return (
    <CardList>
      <FlowRow
        icon={<CustomIcon name="NotificationIcon24" />}
        title="IROPS_ENABLE_NOTIFICATIONS"
        detail="IROPS_GET_NOTIFICATIONS"
        onPress={turnOnNotificationsHome}
      />
    </CardList>
  );
}
