import { Animated } from 'react-native';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { TripType } from '@/core/reservation/tripType';
import { useAnimatedHeaderContext } from '@/reservation/leg-card/round-trip/AnimatedProvider';
import { Tabs } from '@/reservation/leg-card/round-trip/Tabs';
import { useReravoZozRenderTabsController } from './useReravoZozRenderTabsController';

const ROUND_TRIP: CopyId[] = ['TH_TRAVEL_HUB_DEPARTURE', 'TH_TRAVEL_HUB_RETURN'];

const LEGS: CopyId[] = [
  'TH_TRAVEL_HUB_MULTICITY_LEG_ONE',
  'TH_TRAVEL_HUB_MULTICITY_LEG_TWO',
  'TH_TRAVEL_HUB_MULTICITY_LEG_THREE',
  'TH_TRAVEL_HUB_MULTICITY_LEG_FOUR',
  'TH_TRAVEL_HUB_MULTICITY_LEG_FIVE',
  'TH_TRAVEL_HUB_MULTICITY_LEG_SIX',
  'TH_TRAVEL_HUB_MULTICITY_LEG_SEVEN',
];

/** More tabs than this don't fit on a phone: they keep their width, and the row scrolls. */
const MOST_IN_SIGHT = 3;

/** One tab for each leg of a trip that has several; the chosen one decides what the rest of the screen shows. */
export function ReravoZozRenderTabs() {
  const { currentFlight, legCollectionInfo, setTapIdx, tapIdx } = useReravoZozRenderTabsController();
  const { transitionTabs } = useAnimatedHeaderContext();
  // The screen holds on to this place among its parts, with or without tabs.
  if (legCollectionInfo.length < 2) return <Bar />;
  const names =
    currentFlight.tripType === TripType.ROUND_TRIP ? ROUND_TRIP : LEGS.slice(0, legCollectionInfo.length);
  return (
    <Bar>
      <Animated.View style={transitionTabs}>
        <Tabs
          tabsItems={names.map((tabName, index) => ({ tabName, isActive: index === tapIdx }))}
          onPressTab={setTapIdx}
          isExpandTabsToFullWidth={names.length <= MOST_IN_SIGHT}
          testID="tripDetail_tabs"
        />
      </Animated.View>
    </Bar>
  );
}

const Bar = styled.View`
  padding: 0 23px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
