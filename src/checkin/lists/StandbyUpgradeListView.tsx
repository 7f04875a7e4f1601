/*
 * Lays out the screen with the upgrade and standby lists: the flight in the header, two tabs, a
 * scrolling body that can be refreshed, and the sheet for choosing a flight. One controller
 * supplies the tabs, the refresh, the banner and the state of both lists, and `Body` turns that
 * state into rows, a loading view, an empty view or a retry. The list components take no props and
 * read the leg and the chosen flight from shared state themselves.
 */
import styled from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { useScrollEnd } from '@/design-system/components/containers/AboveBar';
import { ErrorHandlerRetry } from '@/design-system/components/errors/ErrorHandlerRetry';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { ScrollViewWithRefreshing } from '@/design-system/components/refresh/ScrollViewWithRefreshing';
import { RowCard } from '@/design-system/components/sections/RowCard';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { Tabs } from '@/reservation/leg-card/round-trip/Tabs';
import { CHECKIN } from '@/telemetry/screens/boundaries';
import { CheckinBoundary } from '../navigation/CheckinBoundary';
import { StandbyListComponent, UpgradeListComponent } from './bodies';
import { StanbySegmentModal } from './StanbySegmentModal';
import { StandbyUpgradeHeader } from './StandbyUpgradeHeader';
import { EmptyList, LoadingList } from './states';
import { UPGRADE_TAB, useStandbyUpgradeListController } from './useStandbyUpgradeListController';

/** Who waits for an upgrade and who for a seat, on one flight of the flow's leg. Trip and check-in both open it. */
export default function StandbyUpgradeListView() {
  // The header sits outside `Lists`, so the title and the cross do not depend on which state the
  // lists are in.
  return (
    <Screen>
      <CheckinBoundary boundaryType={CHECKIN.STANDBY_UPGRADE_LIST}>
        <CustomHeader
          showBackButton={false}
          showBorderBottom={false}
          showCross
          customHeaderTitle={{ component: <StandbyUpgradeHeader /> }}
        />
        <Lists />
      </CheckinBoundary>
    </Screen>
  );
}

function Lists() {
  // Called once here and spread into `Body`, so the tabs and the rows work from the same active
  // tab.
  const lists = useStandbyUpgradeListController();
  const { hiddenStopAirport, legCode, onChangeTab, onRefresh, suTabsItems } = lists;
  const { city } = useAirports();
  return (
    <>
      <TabsFrame>
        <Tabs tabsItems={suTabsItems} onPressTab={onChangeTab} />
      </TabsFrame>
      <ScrollViewWithRefreshing
        tabIndex={0}
        testID="priorityLists"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[BODY, useScrollEnd(VERTICAL_PADDING)]}
        onRefresh={onRefresh}
      >
        {lists.showHiddenSegmentBanner && (
          <RowCard>
            <CustomIcon name="SystemControlsInfo24" />
            <Note
              copyID="TH_PRIORITYLIST_HIDDEN_STOP"
              copyIDOptions={{ airport: city(hiddenStopAirport) || hiddenStopAirport }}
            />
          </RowCard>
        )}
        <Body {...lists} />
      </ScrollViewWithRefreshing>
      <StanbySegmentModal legCode={legCode} />
    </>
  );
}

/** Rows that are held stay through a failure, and only an answer can say that nobody is listed. */
function Body(lists: ReturnType<typeof useStandbyUpgradeListController>) {
  // The order of the checks matters: loading comes first, then rows, and what is left has none. An
  // upgrade tab that is not loading and has nobody listed shows the empty view if `hasAnswer` is
  // true, and the retry if it is false. Both of these views get the same refresh as the scroll
  // view.
  const isUpgradeTab = lists.activeTabIndex === UPGRADE_TAB;
  if (isUpgradeTab ? lists.isLoadingUpgrade : lists.isLoadingStandby) return <LoadingList />;
  if (isUpgradeTab && !lists.isNoneListedUpgrade) return <UpgradeListComponent />;
  if (!isUpgradeTab && !lists.isNoneListedStandby) return <StandbyListComponent />;
  return lists.hasAnswer ? (
    <EmptyList onRefresh={lists.onRefresh} />
  ) : (
    <ErrorHandlerRetry onRefresh={lists.onRefresh} />
  );
}

/**
 * `flexGrow` lets short content, such as the empty view, fill the height of the scroll view while
 * long lists still scroll.
 */
const BODY = {
  flexGrow: 1,
  gap: 16,
  paddingTop: 24,
  paddingHorizontal: HORIZONTAL_PADDING,
};

const Screen = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

/**
 * The tabs stand outside the scroll view and stay in place as the rows move, so they need the side
 * padding that `BODY` gives the rows.
 */
const TabsFrame = styled.View`
  padding: 0px ${HORIZONTAL_PADDING}px;
`;

/**
 * Lets the banner's text take the width beside the icon and wrap there.
 */
const Note = styled(TextBase)`
  flex: 1;
`;
