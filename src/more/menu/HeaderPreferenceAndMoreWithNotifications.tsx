/*
 * Shows the menu's title and, when the storefront setting allows it, a bell with a count beside
 * it. The count comes from the notifications view model; a press on the bell sends a metric and
 * then opens the notification center. The hooks behind the count sit inside NotificationCount, so
 * with the setting off this heading does not run them.
 */
import styled from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useTranslate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { navigateToNotificationCenterModal } from '@/notifications/centre/navigation';
import { useNotificationCenterMetrics } from '@/notifications/centre/useNotificationCenterMetrics';
import { useNotificationsViewModel } from '@/notifications/centre/useNotificationsViewModel';

/** Heading of the More menu. */
export function HeaderPreferenceAndMoreWithNotifications() {
  const { enableNotificationCenter } = useStorefront();
  return (
    <Row>
      <Title copyID="ZQR_MENU_MORE_PREFERENCESANDMORE" textType="largeTitle3" role="heading" />
      {enableNotificationCenter && <NotificationCount />}
    </Row>
  );
}

function useNotificationCountController() {
  const navigation = useNavigation();
  const { sendMetrics } = useNotificationCenterMetrics();
  return {
    notificationsCount: useNotificationsViewModel().notificationsCount.total,
    handlePress: (): void => {
      sendMetrics({ buttonLabel: 'entryNotificationCenter', screen: 'MoreAndPreferences' });
      navigateToNotificationCenterModal(navigation);
    },
  };
}

/** The bell, with the number of unread notifications. */
function NotificationCount() {
  const translateNow = useTranslate();
  // The count feeds both the label and the badge. At 0 the label still gets the number but the
  // badge is left out. The comparison with 0 matters: a bare 0 before && would be rendered outside
  // a text element, which React Native rejects.
  const { handlePress, notificationsCount } = useNotificationCountController();
  return (
    <Bell
      aria-label={translateNow('IROPS_CENTRAL_BELL', { number: notificationsCount })}
      onPress={handlePress}
    >
      <CustomIcon name="SystemControlsNotification24" />
      {notificationsCount > 0 && (
        <Badge>
          <TextBase textType="caption2" fontColor="TextInverse" align="center" maxFontScaling={1}>
            {notificationsCount}
          </TextBase>
        </Badge>
      )}
    </Bell>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 10px;
`;

/**
 * Lets a long or enlarged title give way and wrap, so the bell keeps its place in the row.
 */
const Title = styled(TextBase)`
  flex-shrink: 1;
`;

/**
 * The margin of -10 makes the row count the bell as 20 narrower and 20 lower than it is drawn, so
 * its touch area adds less to the heading.
 */
const Bell = styled(Touchable)`
  align-items: center;
  justify-content: center;
  margin: -10px;
  border-radius: 20px;
`;

/**
 * Taken out of the flow and placed from the bell's top left corner, so the icon does not move when
 * the badge appears. It is at least 18 wide; longer numbers widen it, with 4 of padding at each
 * side.
 */
const Badge = styled.View`
  position: absolute;
  top: 0px;
  left: 21px;
  justify-content: center;
  min-width: 18px;
  height: 18px;
  padding: 0 4px;
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.CTAs.CTARose};
`;
