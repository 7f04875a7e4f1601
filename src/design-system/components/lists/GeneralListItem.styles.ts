import { Pressable } from 'react-native';
import styled, { css } from 'styled-components/native';
import { DISABLED_OPACITY } from '@/design-system/theme/looks';

/** Corner radii in points; a list rounds its first and last row. */
export interface RowShape {
  borderTopLeftRadius?: number;
  borderTopRightRadius?: number;
  borderBottomLeftRadius?: number;
  borderBottomRightRadius?: number;
}

export const Container = styled.View<RowShape & { $backgroundColor?: string }>`
  background-color: ${({ theme, $backgroundColor }) =>
    $backgroundColor ?? theme.colors.Background.Background1};
  border-top-left-radius: ${({ borderTopLeftRadius = 0 }) => borderTopLeftRadius}px;
  border-top-right-radius: ${({ borderTopRightRadius = 0 }) => borderTopRightRadius}px;
  border-bottom-left-radius: ${({ borderBottomLeftRadius = 0 }) => borderBottomLeftRadius}px;
  border-bottom-right-radius: ${({ borderBottomRightRadius = 0 }) => borderBottomRightRadius}px;
`;

export const LeftContainerCenterContainer = styled(Pressable)<{ $paddingVertical?: number }>`
  flex-direction: row;
  align-items: center;
  flex-grow: 1;
  gap: 12px;
  padding: ${({ $paddingVertical }) => $paddingVertical || 12}px 16px;
`;

export const CenterComponentContainer = styled.View`
  flex: 1;
`;

/** Keeps the titles of all rows in one line, whatever stands before them. */
export const ContainerLeft = styled.View<{ $isDisabled: boolean; $isSwitch: boolean }>`
  align-items: center;
  justify-content: center;
  min-width: 24px;
  min-height: 24px;
  opacity: ${({ $isDisabled }) => ($isDisabled ? DISABLED_OPACITY : 1)};
  /* The area of a switch that can be pressed is larger than what is seen of it. */
  ${({ $isSwitch }) => $isSwitch && css`align-items: flex-end; width: 32px; height: 24px;`}
`;
