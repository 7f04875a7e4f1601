import styled from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { ThemeTree } from '@/design-system/theme/themes';
import { useFrame } from '@/platform/frame';
import type { TabBarProps } from './useTabsController';
import { useTabsController } from './useTabsController';

interface TabsProps extends TabBarProps {
  /** "sticky" tabs keep their width, however many there are. */
  tabType?: 'normal' | 'sticky';
}

/** The row reaches this far beyond its container, so that tabs slide out at the edge of the screen. */
const BLEED = 23;

const MIN_WIDTH = 100;

/** A row of tabs; one that is too long for the screen scrolls. */
export function Tabs({ tabType = 'normal', testID = '', ...props }: TabsProps) {
  const { handleOnPressTab, isDarkTheme, isExpandTabsToFullWidth, tabsItems } = useTabsController(props);
  const { width } = useFrame();
  if (!tabsItems?.length) return null;

  const isStretched = tabType === 'normal' && isExpandTabsToFullWidth;
  const minWidth = isStretched ? (width - 2 * BLEED) / tabsItems.length : MIN_WIDTH;
  return (
    <Frame>
      <TabsContainer
        horizontal
        showsHorizontalScrollIndicator={false}
        role="tablist"
        testID={testID}
        accessibilityLabel={getTextLabel(testID)}
        $width={width}
      >
        {tabsItems.map(({ isActive, tabName, tabNameOptions }, index) => (
          <Tab
            key={index}
            role="tab"
            aria-selected={isActive}
            onPress={() => handleOnPressTab(index)}
            $isActive={isActive}
            $isDark={isDarkTheme}
            $minWidth={minWidth}
            $isLast={!isStretched && index === tabsItems.length - 1}
          >
            <TextBase
              copyID={tabName}
              copyIDOptions={tabNameOptions}
              align="center"
              bold={isActive}
              fontColor={isActive ? 'TextPrimary' : 'TextSeconday'}
            />
          </Tab>
        ))}
      </TabsContainer>
      <BottomLine />
    </Frame>
  );
}

const Frame = styled.View``;

const TabsContainer = styled.ScrollView.attrs({
  contentContainerStyle: { paddingLeft: BLEED },
})<{ $width: number }>`
  z-index: 2;
  flex-grow: 0;
  width: ${({ $width }) => $width}px;
  margin-left: -${BLEED}px;
`;

interface TabLook {
  $isActive: boolean;
  $isDark: boolean;
  $isLast: boolean;
  $minWidth: number;
}

const lineColor = ({ colors }: ThemeTree, { $isActive, $isDark }: TabLook): string => {
  if ($isActive) return $isDark ? colors.System.SystemWhite : colors.Text.TextReversed;
  return $isDark ? colors.BORDER_COLORS.GARY_DARK : colors.BORDER_COLORS.GARY_LIGHT;
};

const Tab = styled(Touchable)<TabLook>`
  min-width: ${({ $minWidth }) => $minWidth}px;
  padding: 16px 10px;
  margin-right: ${({ $isLast }) => ($isLast ? 40 : 0)}px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme, ...look }) => lineColor(theme, look)};
`;

const BottomLine = styled.View`
  z-index: 1;
  width: 100%;
  margin-top: -1px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;
