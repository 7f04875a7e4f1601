import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Failure } from '@/design-system/components/errors/Failure';
import { Column } from '@/design-system/components/flow/cards';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';

interface HubCarouselProps {
  title: Copy;
  /** Stands at the end of the title's line. */
  link?: ReactNode;
  isEmpty: boolean;
  isError: boolean;
  isLoading: boolean;
  retry: () => void;
  children: ReactNode;
}

/** A section of the hub whose cards run to the edges of the screen. What is held stays on show, whatever fails. */
export function HubCarousel(props: HubCarouselProps) {
  const { children, isEmpty, isError, isLoading, link, retry, title } = props;
  if (isEmpty && !isError && !isLoading) return null;
  return (
    <Column $gap={12}>
      <RowAlignmentContainer>
        <TitleText copyID={title} textType="title4" role="heading" />
        {!isEmpty && link}
      </RowAlignmentContainer>
      {!isEmpty && <MainWrapper>{children}</MainWrapper>}
      {isEmpty && isLoading && <Skeleton width="100%" height={200} />}
      {isEmpty && !isLoading && (
        <Column $gap={8}>
          <Failure text="ZQR_BENEFITS_ERROR" paddingText={2} />
          <AppButton appearance="outline" copyID="GENERAL_ERROR_BUTTON_TRY" onPress={retry} />
        </Column>
      )}
    </Column>
  );
}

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
