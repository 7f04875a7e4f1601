import styled, { css } from 'styled-components/native';
import { TOUCH_SIZE } from '@/design-system/theme/looks';
import type { ThemeTree } from '@/design-system/theme/themes';

const MARKER_SIZE = 24;
const BORDER_WIDTH = 2;

export interface MarkerState {
  isChecked: boolean;
  hasError?: boolean;
  isDisabled?: boolean;
  /** The disabled looks belong to the variants. */
  variant?: string;
}

/** The colours of a marker: those of a disabled one win over an error's, and those over the check's. */
export function markerColors(
  { colors }: ThemeTree,
  { isChecked, hasError, isDisabled, variant }: MarkerState,
) {
  const { CTAFilled } = colors.CTAs;
  const isFaded = Boolean(isDisabled && variant);
  if (hasError && !isFaded) return { fill: 'transparent', border: colors.Helpers.Alert, opacity: 1 };
  return {
    fill: isChecked ? CTAFilled : 'transparent',
    border: isChecked ? CTAFilled : colors.Text.TextSeconday,
    opacity: isFaded ? 0.3 : 1,
  };
}

/** The box or ring that shows whether something is chosen. */
export const Marker = styled.View<{ $state: MarkerState; $isRound?: boolean }>`
  align-items: center;
  justify-content: center;
  flex-shrink: 0;
  width: ${MARKER_SIZE}px;
  height: ${MARKER_SIZE}px;
  border-radius: ${({ $isRound }) => ($isRound ? MARKER_SIZE / 2 : 4)}px;
  ${({ theme, $state, $isRound }) => {
    const { fill, border, opacity } = markerColors(theme, $state);
    return css`
      border: ${BORDER_WIDTH}px solid ${border};
      background-color: ${$isRound ? 'transparent' : fill};
      opacity: ${opacity};
    `;
  }}
`;

const SPARE = (TOUCH_SIZE - MARKER_SIZE) / 2;

/** Makes a marker large enough for a thumb; one without a label takes no more room for it. */
export const touchArea = ({ $isBare }: { $isBare: boolean }) =>
  $isBare ? css`margin: -${SPARE}px; padding: ${SPARE}px;` : css`padding: ${SPARE}px 0px;`;
