import styled, { css } from 'styled-components/native';
import type { FieldState } from '@/design-system/components/forms/Input.styles';
import { fieldBorder, fieldHeight } from '@/design-system/components/forms/Input.styles';
import type { Breakpoint } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';

interface RowLook extends FieldState {
  $breakpoint: Breakpoint;
}

/** The same frame as a text field has. */
export const DropdownRow = styled.View<RowLook>`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: ${({ $breakpoint }) => fieldHeight($breakpoint)}px;
  padding: 0px 10px;
  border: 1px solid ${({ theme, ...look }) => fieldBorder(theme, look)};
  border-radius: ${CORNER_RADIUS}px;
  overflow: hidden;
`;

export const Containervalues = styled.View<{ $maxWidth?: number }>`
  flex: 1;
  ${({ $maxWidth }) => $maxWidth !== undefined && css`max-width: ${$maxWidth}px;`}
`;

export const DropdownLabel = styled(TextBase)``;

export const DropdownLine = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

export const IconsContainer = styled.View`
  margin-right: -8px;
`;
