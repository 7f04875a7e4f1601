/*
 * Draws the member's home as one scrolling page: a header in the tier's colour, a row of section
 * buttons and the content of the chosen section. The controller keeps the index of the active
 * section; ButtonsHub is handed its setter, and the screen looks the section up in HUB_SECTIONS by
 * that index. The same index decides what pulling the page down asks for.
 */
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import styled from 'styled-components/native';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { ScrollViewWithRefreshing } from '@/design-system/components/refresh/ScrollViewWithRefreshing';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { refreshCobrandCards } from '@/loyalty/cobrand/data/refreshCobrandCards';
import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';
import { tierFacts } from '@/member/tiers/tiers';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { ButtonsHub } from './ButtonsHub';
import { HubHeader } from './HubHeader';
import { COBRAND_SECTION, HUB_SECTIONS } from './sections';
import { useRefreshMember } from './useRefreshMember';

export function useProfileHubController() {
  const { Background, Loyalty, Text } = useTheme().theme.colors;
  // The state holds a section's own index field, not its place in the array, so another order of
  // HUB_SECTIONS changes which section opens first but not what an index means.
  const [activeIndex, setActiveIndex] = useState(HUB_SECTIONS[0].index);
  const { firstCobrand } = useDigitalCardViewModel();
  const refreshMember = useRefreshMember();
  // When the tier is not known there are no facts, header is undefined, and the colour falls back
  // to Background0.
  const header = tierFacts(useProfileTrackerViewModel().spanishTier)?.header;

  return {
    activeIndex,
    setActiveIndex,
    tierColor: header ? Loyalty[header] : Background.Background0,
    spinnerColor: Text.TextSeconday,
    // Both conditions must hold for the cobrand refresh: that section is open and firstCobrand is
    // not empty. A member without a card who pulls down there gets the member refresh instead.
    refresh: (): Promise<unknown> =>
      activeIndex === COBRAND_SECTION && firstCobrand !== '' ? refreshCobrandCards() : refreshMember(),
  };
}

/** The member's home, in the colour of their tier. */
export function ProfileHub() {
  const { activeIndex, refresh, setActiveIndex, spinnerColor, tierColor } = useProfileHubController();
  // Content needs its capital letter, as JSX takes a lower-case tag for a built-in element. An
  // index that no section has falls back to the first section.
  const { Content } = HUB_SECTIONS.find(({ index }) => index === activeIndex) ?? HUB_SECTIONS[0];
  return (
    <SafeAreaLayout
      viewType="view"
      useHorizontalPadding={false}
      useVerticalPadding={false}
      profileCustomBackground
      reachesTop
      tierBgColor={tierColor}
    >
      <ScrollViewWithRefreshing
        onRefresh={refresh}
        renderRefresh={() => <Spinner color={spinnerColor} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <HubHeader tierBgColor={tierColor} />
        <ProfileHubContent>
          <ButtonsHub activeIndex={activeIndex} buttons={HUB_SECTIONS} onIndexChange={setActiveIndex} />
          <Content />
        </ProfileHubContent>
      </ScrollViewWithRefreshing>
    </SafeAreaLayout>
  );
}

const Spinner = styled(ActivityIndicator)`
  flex: 1;
`;

const ProfileHubContent = styled.View`
  flex-grow: 1;
  gap: 24px;
  padding: 0 ${HORIZONTAL_PADDING}px ${HORIZONTAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
