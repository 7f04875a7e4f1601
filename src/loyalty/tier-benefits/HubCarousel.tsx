import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { Column } from '@/design-system/components/flow/cards';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import Section from '@/design-system/components/sections/Section';

interface HubCarouselProps extends PropsWithChildren {
  title: Copy;
  /** Leads to all that the cards are taken from. */
  onPressAll?: () => void;
}

/** A section of the hub whose cards run to the edges of the screen. */
export const HubCarousel = ({ children, onPressAll, title }: HubCarouselProps) => (
  <Column $gap={12}>
    <Section
      name={title}
      nextViewLink={onPressAll !== undefined}
      nextViewCTA="ZQR_TIER_SEE_ALL"
      sectionItemsCount={1}
      onPressChangeView={onPressAll}
    />
    <MainWrapper>{children}</MainWrapper>
  </Column>
);

const MainWrapper = styled.View`
  margin: 0 -${HORIZONTAL_PADDING}px;
`;
