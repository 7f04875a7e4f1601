/*
 * Draws an info icon beside a translated sentence that names the flight. Both the icon and the
 * background take their colours from the theme, so it has to stand under a theme provider.
 */
import styled, { useTheme } from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';

/** Says that the seats of a flight are given out at the airport once its check-in has opened. */
export function AlertGroundhandledComponent({ flight }: { flight: string }) {
  const { colors } = useTheme();
  return (
    <Notice>
      <CustomIcon name="SystemControlsInfo24" color={colors.Text.TextPrimary} />
      <Words copyID="TH_MANAGESEATS_GH_SEATS" copyIDOptions={{ flight }} textType="callout1" />
    </Notice>
  );
}

/**
 * Declared after the component that uses it, which works because it is read only at rendering.
 */
const Notice = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Elements.ToastSnackbars};
`;

/**
 * Without this, a long text would run past the row's edge instead of wrapping.
 */
const Words = styled(TextBase)`
  flex-shrink: 1;
`;
