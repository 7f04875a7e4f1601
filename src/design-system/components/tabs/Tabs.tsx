import type { TextStyle } from 'react-native';
import styled, { css } from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTextScale } from '@/design-system/components/text/useTextScale';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { fontFamilies } from '@/design-system/theme/typography';
import type { TabsProps } from './useTabsController';
import { useTabsController } from './useTabsController';

const LARGEST_SCALE = 1.5;
const LINE_HEIGHT = 20;

/** A row of text tabs; the caller keeps which one is open. */
export function Tabs(props: TabsProps) {
  const {
    tabsItems,
    onPressTab,
    expandedLine,
    borderBottomLineColor,
    fontSizeTitle,
    fontWeightTitle,
    withTopPadding,
    testID,
  } = useTabsController(props);
  const { theme, currentThemeString } = useTheme();
  const { BORDER_COLORS, System, Text } = theme.colors;
  const isDark = currentThemeString === 'dark';
  const scale = useTextScale(LARGEST_SCALE);

  const quietLine = isDark ? BORDER_COLORS.GARY_DARK : BORDER_COLORS.GARY_LIGHT;
  const activeLine = borderBottomLineColor ?? (isDark ? System.SystemWhite : Text.TextReversed);

  return (
    <TabsContainer role="tablist">
      {tabsItems.map(({ tabName, isActive = false }, index) => {
        const id = `${testID}_${index}`;
        return (
          <TabItem
            key={id}
            role="tab"
            aria-selected={isActive}
            testID={id}
            accessibilityLabel={getTextLabel(id)}
            onPress={() => onPressTab(index)}
            $hasTopPadding={withTopPadding}
            $lineWidth={expandedLine ? (borderBottomLineColor ? 2 : 1) : 0}
            $lineColor={isActive ? activeLine : quietLine}
          >
            <TabTitle
              copyID={tabName}
              textType="body3"
              align="center"
              maxFontScaling={LARGEST_SCALE}
              fontColor={isActive ? 'TextPrimary' : 'TextSeconday'}
              $face={isActive ? faceOf(fontWeightTitle) : fontFamilies.GarnettRegular}
              $size={fontSizeTitle * scale}
              $lineHeight={LINE_HEIGHT * scale}
            />
            {!expandedLine && (
              <BottomLine $color={isActive ? (borderBottomLineColor ?? System.SystemWhite) : undefined} />
            )}
          </TabItem>
        );
      })}
    </TabsContainer>
  );
}

/** Each weight of the typeface is a family of its own. */
function faceOf(weight: TextStyle['fontWeight']): string {
  if (weight === 'bold' || Number(weight) >= 700) return fontFamilies.GarnettBold;
  if (weight === 'semibold' || Number(weight) >= 600) return fontFamilies.GarnettSemibold;
  return weight === 'medium' || Number(weight) >= 500
    ? fontFamilies.GarnettMedium
    : fontFamilies.GarnettRegular;
}

const TabsContainer = styled.View`
  flex-direction: row;
  width: 100%;
  background-color: transparent;
`;

const TabItem = styled(Touchable)<{ $hasTopPadding: boolean; $lineWidth: number; $lineColor: string }>`
  flex: 1;
  align-items: center;
  justify-content: flex-end;
  padding: ${({ $hasTopPadding }) => ($hasTopPadding ? 20 : 0)}px 0 20px;
  border-bottom-width: ${({ $lineWidth }) => $lineWidth}px;
  border-bottom-color: ${({ $lineColor }) => $lineColor};
`;

const TabTitle = styled(TextBase)<{ $face: string; $size: number; $lineHeight: number }>`
  font-family: ${({ $face }) => $face};
  font-size: ${({ $size }) => $size}px;
  line-height: ${({ $lineHeight }) => $lineHeight}px;
`;

const BottomLine = styled.View<{ $color?: string }>`
  width: 60px;
  height: 1px;
  margin-top: 5px;
  ${({ $color }) => $color && css`background-color: ${$color};`}
`;
