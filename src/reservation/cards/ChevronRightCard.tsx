import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { PressedCard, RowCard } from '@/design-system/components/sections/RowCard';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import CustomIcon from '@/icons/CustomIcon';

interface ChevronRightCardProps extends PropsWithChildren {
  /** What lies behind the card; without it the card only shows, and has no chevron. */
  onPress?: () => void;
  testID?: string;
}

/** A card that tells what the traveller has and leads to where that can be changed. */
export function ChevronRightCard({ children, onPress, testID }: ChevronRightCardProps) {
  const names = { testID, accessibilityLabel: getTextLabel(testID) };
  if (!onPress) {
    return (
      <RowCard {...names}>
        <Content>{children}</Content>
      </RowCard>
    );
  }
  return (
    <PressedCard {...names} onPress={onPress}>
      <Content>{children}</Content>
      <CustomIcon name="SystemControlsChevronright24" />
    </PressedCard>
  );
}

const Content = styled.View`
  flex: 1;
  gap: ${GAP_SIZE}px;
`;
