import { memo } from 'react';
import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { LegEnds } from './LegEnds';
import type { InfoLegProps } from './useReravoZozController';
import { useReravoZozController } from './useReravoZozController';

interface FormProps extends InfoLegProps {
  isStacked?: boolean;
}

/** When and where a leg starts and ends, and what lies between. */
export function ReravoZozInfoLegComponent({ isStacked, ...props }: FormProps) {
  const block = useReravoZozController(props);
  if (!block) return null;
  const { horizontalSpacing = 0, testID } = props;
  const margin = horizontalSpacing * GAP_SIZE;
  return (
    <Block $margin={margin} testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <LegEnds {...block} margin={margin} isStacked={isStacked} />
    </Block>
  );
}

/** The same in large letters: one end above the other. */
const ReravoZozInfoLegBigScreen = (props: InfoLegProps) => <ReravoZozInfoLegComponent {...props} isStacked />;

export const MemoizedReravoZozInfoLeg = memo(ReravoZozInfoLegComponent);
export const MemoizedReravoZozInfoLegBigScreen = memo(ReravoZozInfoLegBigScreen);

const Block = styled.View<{ $margin: number }>`
  padding: 0 ${({ $margin }) => $margin}px;
`;
