import { useEffect } from 'react';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import type { LegEntry } from '../../data/flightDetailLegsSelector';
import { FareFamilyIconText } from '../fare-family/FareFamilyIconText';
import { ReravoZozComponent } from '../ReravoZozComponent';
import type { LegCardProps } from '../useReravoZozContainerController';
import { useManagerTab } from './AnimatedProvider';
import { Tabs } from './Tabs';

type CardSettings = Pick<
  LegCardProps,
  | 'disableIropsCurrenFlight'
  | 'hideBottomButtons'
  | 'horizontalSpacing'
  | 'isLoading'
  | 'onPressCustomItem'
  | 'showBasicInfo'
  | 'underlineDetails'
>;

interface RoundTripProps extends CardSettings {
  /** The way out and the way back. */
  legInfo: Pick<LegEntry, 'leg'>[];
  /** The leg to start with, for a trip that was opened by a link. */
  defaultTab?: number;
  isDeepLink?: boolean;
  /** Told of each tab that is pressed. */
  setTapIdx?: (index: number) => void;
  /** Space above and below the tabs, in units of 8. */
  topTabSpacing?: number;
  bottomTabSpacing?: number;
  isExpandTabsToFullWidth?: boolean;
  isRecommendedFlightView?: boolean;
  /** Shown on both legs in place of their own. */
  fareFamily?: string | null;
  isNewBF?: boolean;
  underlineFares?: boolean;
}

/** Both legs of a round trip behind two tabs. Needs an `AnimatedProvider` around it, which keeps the chosen leg. */
export function RoundTrip({
  bottomTabSpacing = 0,
  defaultTab,
  disableIropsCurrenFlight = false,
  fareFamily = null,
  isDeepLink = false,
  isExpandTabsToFullWidth = false,
  isNewBF = false,
  isRecommendedFlightView = false,
  legInfo,
  setTapIdx,
  topTabSpacing = 0,
  underlineFares = false,
  ...card
}: RoundTripProps) {
  const { indexTab, setIndexTab } = useManagerTab();

  useEffect(() => {
    if (isDeepLink && defaultTab !== undefined) setIndexTab(defaultTab);
  }, [defaultTab, isDeepLink, setIndexTab]);

  // Another trip may have left the shared choice beyond these two.
  const index = Math.min(Math.max(indexTab, 0), legInfo.length - 1);
  const entry = legInfo[index];
  return (
    <>
      {topTabSpacing > 0 && <SpacerStyled spacing={topTabSpacing} />}
      <Tabs
        tabType={isRecommendedFlightView ? 'normal' : 'sticky'}
        tabsItems={[
          { tabName: 'TH_TRAVEL_HUB_DEPARTURE', isActive: index === 0 },
          { tabName: 'TH_TRAVEL_HUB_RETURN', isActive: index === 1 },
        ]}
        isExpandTabsToFullWidth={isExpandTabsToFullWidth}
        onPressTab={(pressed) => {
          setIndexTab(pressed);
          setTapIdx?.(pressed);
        }}
      />
      {bottomTabSpacing > 0 && <SpacerStyled spacing={bottomTabSpacing} />}
      {entry && (
        <ReravoZozComponent
          {...card}
          legInfo={entry}
          // A flight that is not booked is read as a trip of one leg.
          indexOfLeg={isRecommendedFlightView && disableIropsCurrenFlight ? 0 : index}
          disableIropsCurrenFlight={disableIropsCurrenFlight}
        >
          <FareFamilyIconText
            fareFamily={fareFamily ?? entry.leg.fareFamily}
            segments={fareFamily === null ? entry.leg.segments : undefined}
            isNewBF={isNewBF}
            modalStackBehavior="push"
            underlineFares={underlineFares}
          />
        </ReravoZozComponent>
      )}
    </>
  );
}
