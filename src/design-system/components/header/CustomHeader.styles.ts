import { Platform } from 'react-native';
import styled, { css } from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TOUCH_SIZE } from '@/design-system/theme/looks';

const BAR_PADDING = 12;
const BAR_HEIGHT = 52;

interface BarLook {
  /** Height of the status bar above the header, none in a modal. */
  $paddingTop: number;
  $hasColor: boolean;
  $hasBorder: boolean;
}

// Android keeps the app below the status bar, iOS draws it underneath.
const topPadding = ({ $paddingTop }: BarLook): number =>
  Platform.OS === 'ios' && $paddingTop ? $paddingTop + 15 : BAR_PADDING;

export const HeaderBar = styled.View<BarLook>`
  flex-direction: row;
  align-items: center;
  min-height: ${BAR_HEIGHT}px;
  padding: ${topPadding}px ${HORIZONTAL_PADDING}px ${BAR_PADDING}px;
  background-color: ${({ theme, $hasColor }) =>
    $hasColor ? theme.colors.Background.Background0 : 'transparent'};
  border-bottom-width: ${({ $hasBorder }) => ($hasBorder ? 1 : 0)}px;
  border-bottom-color: ${({ theme }) => theme.colors.Elements.DividerNavBar};
  /* Whatever overlaps the bar is drawn above it. */
  z-index: -9999;
`;

/* What can be pressed is higher than the bar's content: it reaches into the bar's padding. */
const reach = css`
  margin: ${(BAR_HEIGHT - 2 * BAR_PADDING - TOUCH_SIZE) / 2}px 0;
`;

const left = css`
  flex: 1;
  justify-content: center;
`;

const title = css`
  flex: 3.5;
  align-items: center;
  justify-content: center;
`;

const right = css`
  flex: 1;
  align-items: flex-end;
  justify-content: center;
`;

export const LeftSection = styled(Touchable)<{ $isDimmed?: boolean }>`
  ${left}
  ${reach}
  opacity: ${({ $isDimmed }) => ($isDimmed ? 0.3 : 1)};
`;
export const LeftSectionWithoutFeedback = styled.View`
  ${left}
  ${reach}
`;
export const TitleSection = styled.View`
  ${title}
`;
export const PressedTitle = styled(Touchable)`
  align-items: center;
  align-self: stretch;
  justify-content: center;
  ${reach}
`;
export const RightSection = styled(Touchable)`
  ${right}
  ${reach}
`;
export const RightSectionWithoutFeedback = styled.View`
  ${right}
  ${reach}
`;
