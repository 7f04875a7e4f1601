import type { TextColor } from '@/design-system/components/text/textColor';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { sectionsData } from './sectionsData';

export interface SeatLook {
  /** Takes the place of the section's colour; an empty one leaves the square without a fill. */
  background?: string;
  isDisabled?: boolean;
  /** Code of the seat's section in the seat map. */
  sectionCode?: string;
}

export function useSeatNumberItemController({ background, isDisabled = false, sectionCode = '' }: SeatLook) {
  const { CABIN_SEATMAP, CTAs, Elements } = useTheme().theme.colors;
  const fill = isDisabled ? '' : (background ?? sectionsData[sectionCode]?.color);

  const colors = (borderColor: string, textColor: TextColor) => ({
    backgroundColor: fill ?? 'transparent',
    borderColor,
    textColor,
    isDisabled,
  });
  if (isDisabled) return colors(CTAs.CTADisable, 'CTADisable');
  // White cannot be read on the orange.
  if (fill === CABIN_SEATMAP.SUMMIT_LITE) return colors(fill, 'TextReversed');
  return fill ? colors(fill, 'TextInverse') : colors(Elements.BoarderForm, 'TextPrimary');
}
