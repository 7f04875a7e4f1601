import type { PropsWithChildren, ReactNode } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { Column } from '@/design-system/components/flow/cards';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';

interface HubCarouselProps extends PropsWithChildren {
  title: Copy;
  /** Stands at the end of the title's line. */
  link?: ReactNode;
}

/** A section of the hub whose cards run to the edges of the screen. */
export const HubCarousel = ({ children, link, title }: HubCarouselProps) => (
  <Column $gap={12}>
    <RowAlignmentContainer>
      <TitleText copyID={title} textType="title4" role="heading" />
      {link}
    </RowAlignmentContainer>
    <MainWrapper>{children}</MainWrapper>
  </Column>
);

const RowAlignmentContainer = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 16px;
`;

const TitleText = styled(TextBase)`
  flex-shrink: 1;
`;

const MainWrapper = styled.View`
  margin: 0 -${HORIZONTAL_PADDING}px;
`;
