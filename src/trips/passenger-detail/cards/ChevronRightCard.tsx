import type { PropsWithChildren } from 'react';
import styled, { css } from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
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
      <Card {...names}>
        <Content>{children}</Content>
      </Card>
    );
  }
  return (
    <PressableCard {...names} onPress={onPress}>
      <Content>{children}</Content>
      <CustomIcon name="SystemControlsChevronright24" />
    </PressableCard>
  );
}

const look = css`
  flex-direction: row;
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Card = styled.View`
  ${look}
`;

const PressableCard = styled(Touchable)`
  ${look}
`;

const Content = styled.View`
  flex: 1;
  gap: ${GAP_SIZE}px;
`;
