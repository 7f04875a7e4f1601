/*
 * Shows tab bars, badges and a footer button. The three tab bars share one list and one index, so
 * pressing a tab in one moves all of them and their styles can be compared in the same state. The
 * badges and the footer are static.
 */
import { useState } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Badge } from '@/design-system/components/badges/Badge';
import { FooterSingleButton } from '@/design-system/components/footer/FooterSingleButton';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { Tabs } from '@/design-system/components/tabs/Tabs';
import { Sample } from '../Sample';

export function TabsSection() {
  // Holds the position of the open tab, not its name. `setOpen` is passed on as `onPressTab`, so
  // the bars must call it with an index.
  const [open, setOpen] = useState(0);
  // The tab lines take colour values, which have to be read from the theme here. The badges take
  // the names of colours instead.
  const { colors } = useTheme();
  // `as const` keeps the names as literal types instead of widening them to `string`. The active
  // flag is worked out at each render: with `open` at 1, the second tab is active and the first is
  // not.
  const tabsItems = (['TH_TRAVEL_HUB_DEPARTURE', 'TH_TRAVEL_HUB_RETURN'] as const).map((tabName, index) => ({
    tabName,
    isActive: index === open,
  }));

  return (
    <>
      <Sample name="Tabs: with a line, with a line of their own colour, with a short one">
        <Tabs tabsItems={tabsItems} onPressTab={setOpen} />
        <Tabs
          tabsItems={tabsItems}
          onPressTab={setOpen}
          borderBottomLineColor={colors.Text.TextPrimary}
          withTopPadding={false}
        />
        <Tabs
          tabsItems={tabsItems}
          onPressTab={setOpen}
          borderBottomLineColor={colors.IconsNew.IconRose}
          expandedLine={false}
        />
      </Sample>
      <Sample name="Badges">
        <LayoutRowContainer gap={1} hasFlexWrap alignItems="center">
          <Badge copyID="TH_MY_TRIPS_CORPO_TAG" backgroundColor="BackgroundCorporate" />
          <Badge
            copyID="TH_MY_TRIPS_EMPLOYEE_TAG"
            backgroundColor="BackgroundEmployee"
            fontColor="TextInverse"
          />
          <Badge copyID={asIs('Minor')} fontColor="TextPrimary" withBorder />
          <Badge
            copyID={asIs('Gold')}
            backgroundColor="GOLD"
            iconName="SystemControlsCheck16"
            additionalText="2×"
          />
        </LayoutRowContainer>
      </Sample>
      <Sample name="Footer">
        <Screen>
          <FooterSingleButton copyID="GENERAL_BUTTONS_CONTINUE" />
        </Screen>
      </Sample>
    </>
  );
}

const Screen = styled.View`
  height: 140px;
`;
