import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';

/** A hairline; its spacings count in units of 8. */
export const Divider = styled.View<{ horizontalSpacing?: number; verticalSpacing?: number }>`
  width: auto;
  border-top-width: 0.5px;
  border-top-color: ${({ theme }) => theme.colors.Elements.DividerNavBar};
  margin: ${({ verticalSpacing = 0, horizontalSpacing = 0 }) =>
    `${verticalSpacing * GAP_SIZE}px ${horizontalSpacing * GAP_SIZE}px`};
`;

export default Divider;
