import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { Carousels } from '@/design-system/components/carousel/Carousels';
import { Screen } from '@/design-system/components/containers/Screen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { cardGround } from '@/design-system/theme/cardGround';
import { useFrame } from '@/platform/frame';

interface AdviceSheetProps {
  title?: Copy;
  cards: ReactElement[];
  onClose: () => void;
}

/** A modal that pages through cards about a document. */
export function AdviceSheet({ title, cards, onClose }: AdviceSheetProps) {
  return (
    <Screen>
      <CustomHeader
        isModal
        showCross
        showBackButton={false}
        customGoBack={onClose}
        customHeaderTitle={{
          component: title && <HeaderTitle title={title} />,
        }}
      />
      <ScrollView contentContainerStyle={BODY}>
        <Carousels renderComponents={cards} />
      </ScrollView>
    </Screen>
  );
}

export const useCardWidth = (): number => useFrame().width - 2 * HORIZONTAL_PADDING;

export const Card = styled.View<{ $width: number }>`
  width: ${({ $width }) => $width}px;
  gap: ${2 * GAP_SIZE}px;
  padding-bottom: ${2 * GAP_SIZE}px;
`;

export const PictureBlock = styled.View`
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
  padding: ${3 * GAP_SIZE}px 0;
  overflow: hidden;
  ${cardGround}
`;

const BODY = { padding: HORIZONTAL_PADDING };
