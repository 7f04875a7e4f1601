import { css } from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { CONTROL_HEIGHT, CORNER_RADIUS } from '@/design-system/theme/looks';

/** From the top of the safe area to a toast: the header stays free, also a tab's with its large title. */
export const BELOW_HEADER = 68 + GAP_SIZE;

/** The one shape of toast, snackbar and banner. */
export const toastShape = css<{ $type?: string }>`
  flex-direction: row;
  gap: 12px;
  min-height: ${CONTROL_HEIGHT}px;
  padding: 12px 16px;
  border: 1px solid ${({ theme }) => theme.colors.BORDER_COLORS.GARY_DARK};
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme, $type }) =>
    $type === 'error' ? theme.colors.Background.Background1 : theme.colors.Elements.ToastSnackbars};
`;
