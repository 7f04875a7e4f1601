/*
 * Draws the notification inbox as a modal screen with a cross to close it, inside a boundary that
 * shows a full-screen error when rendering fails. The controller hook holds the chosen tab and
 * supplies that tab's list; each row hands its own notification back to the controller's opener
 * when pressed. The tab strip reads its unread counts from the view model itself, so rows and
 * counts both derive from the same store slice and change together.
 */
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useScrollEnd } from '@/design-system/components/containers/AboveBar';
import { Screen } from '@/design-system/components/containers/Screen';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { Tabs } from '@/design-system/components/tabs/Tabs';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { useErrorBoundaryIropsCustomEvent as recordCrash } from '@/telemetry/trips/disruptionEvents';
import { EmptyNotification } from './EmptyNotification';
import { GeneralNotificationListItem } from './GeneralNotificationListItem';
import type { NotificationTabEnum } from './useNotificationCenterController';
import { NotificationTabLabels, useNotificationCenterController } from './useNotificationCenterController';
import { useNotificationsViewModel } from './useNotificationsViewModel';

/**
 * The keys have to cover every entry of NotificationTabLabels, which looks its title up here. With
 * satisfies the literal keys stay in the type, so a label without a title fails to compile.
 */
const TAB_TITLES = {
  trips: 'IROPS_CENTRAL_TRIPS',
  offers: 'IROPS_CENTRAL_OFFERS',
  news: 'IROPS_CENTRAL_NEWS',
} satisfies Record<string, CopyId>;

const title = <HeaderTitle title="IROPS_CENTRAL_TITLE" />;

const Crash = ({ resetError }: ErrorFallbackProps) => (
  <FullScreenError hasDescription hasUpdateButton resetError={resetError} />
);

/**
 * Passes a render failure on to telemetry, with a boundary type that tells this screen's failures
 * from those of other boundaries.
 */
const reportCrash = (error: Error, stack: string): void => {
  recordCrash(error, stack, { boundaryType: 'NotificationsApp' });
};

/** What the app has told the traveller, in three tabs. */
export default function NotificationCenter() {
  return (
    <ErrorBoundary FallbackComponent={Crash} onError={reportCrash}>
      <Screen {...replayProps({ fsClass: fsClassValues.fsUnmask })}>
        <CustomHeader isModal showBackButton={false} showCross customHeaderTitle={{ component: title }} />
        <Centre />
      </Screen>
    </ErrorBoundary>
  );
}

function Centre() {
  const { navigationToScreen, notifications, setTab, tab } = useNotificationCenterController();
  // The list is keyed by tab, so a change of tab mounts a new scroll view that starts at the top
  // instead of keeping the offset of the previous list.
  return (
    <>
      <NotificationsTabs tab={tab} onPress={setTab} />
      <List key={tab} contentContainerStyle={[BODY, useScrollEnd(HORIZONTAL_PADDING)]}>
        {notifications.length === 0 && <EmptyNotification />}
        {notifications.map((notification) => (
          <GeneralNotificationListItem
            key={notification.id}
            notification={notification}
            onPress={() => navigationToScreen(notification)}
          />
        ))}
      </List>
    </>
  );
}

function NotificationsTabs({ onPress, tab }: { tab: NotificationTabEnum; onPress: (tab: number) => void }) {
  const translateNow = useTranslate();
  const { notificationsCount } = useNotificationsViewModel();
  // The position of a label doubles as its tab number: with tab 1 the second label, offers, is the
  // active one. The title is translated here because it needs the unread count as its number, and
  // asIs marks the result as finished text rather than a copy id.
  const tabs = NotificationTabLabels.map((label, index) => ({
    isActive: index === tab,
    tabName: asIs(translateNow(TAB_TITLES[label], { number: notificationsCount[label] })),
  }));
  return <Tabs tabsItems={tabs} onPressTab={onPress} expandedLine withTopPadding />;
}

/**
 * Growing to at least the height of the scroll view gives the empty state the whole area, while a
 * longer list still scrolls.
 */
const BODY = { flexGrow: 1, gap: 8, padding: HORIZONTAL_PADDING };

const List = styled.ScrollView`
  flex: 1;
`;
