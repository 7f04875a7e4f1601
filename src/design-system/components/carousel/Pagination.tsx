import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { DISABLED_OPACITY } from '@/design-system/theme/looks';
import { RightArrowIcon } from '@/icons/standalone/IconComponents';
import { CarouselDots } from './CarouselDots';

interface PaginationProps {
  pages: number;
  currentPage: number;
  nextPage: () => void;
  prevPage: () => void;
  testID?: string;
}

/** Two arrows, and between them a dot for each page. */
export function Pagination({ pages, currentPage, nextPage, prevPage, testID }: PaginationProps) {
  const translateNow = useTranslate();
  const looks = usePaginationController();
  return (
    <Row testID={testID}>
      <Arrow
        aria-label={translateNow('CAROUSEL_PREVIOUS')}
        aria-disabled={currentPage === 0}
        onPress={prevPage}
      >
        <Tip $isAtEnd={currentPage === 0} style={TURNED}>
          <RightArrowIcon width={13} height={12} />
        </Tip>
      </Arrow>
      <CarouselDots
        {...looks}
        length={pages}
        currentIndex={currentPage}
        maxIndicators={pages < 5 ? pages - 1 : 3}
      />
      <Arrow
        aria-label={translateNow('CAROUSEL_NEXT')}
        aria-disabled={currentPage === pages - 1}
        onPress={nextPage}
      >
        <Tip $isAtEnd={currentPage === pages - 1}>
          <RightArrowIcon width={13} height={12} />
        </Tip>
      </Arrow>
    </Row>
  );
}

function usePaginationController() {
  const { colors } = useTheme().theme;
  const quiet = { color: colors.Elements.ControlsDefault, margin: 3, opacity: 0.5, size: 6 };
  return {
    activeIndicatorConfig: { ...quiet, color: colors.Text.TextLinks, opacity: 1, with: 40 },
    inactiveIndicatorConfig: quiet,
    decreasingDots: [
      { config: quiet, quantity: 1 },
      { config: { ...quiet, size: 4 }, quantity: 1 },
    ],
  };
}

const TURNED = { transform: [{ rotate: '180deg' }] };

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  align-self: center;
`;

const Arrow = styled(Touchable)`
  align-items: center;
  justify-content: center;
`;

const Tip = styled.View<{ $isAtEnd: boolean }>`
  opacity: ${({ $isAtEnd }) => ($isAtEnd ? DISABLED_OPACITY : 1)};
`;
