import styled from 'styled-components/native';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { CORNER_RADIUS } from '@/design-system/theme/looks';

/** Heights of what a trip shows first: its title, its code, its tabs, a leg and the next step. */
const BLOCKS = [34, 20, 44, 220, 76];

/** Stands in for a trip that is being fetched. */
export const TripSkeleton = () => (
  <Blocks>
    {BLOCKS.map((height, index) => (
      <Skeleton
        key={index}
        width={index < 2 ? `${70 - 20 * index}%` : '100%'}
        height={height}
        borderRadius={CORNER_RADIUS}
      />
    ))}
  </Blocks>
);

const Blocks = styled.View`
  gap: ${2 * GAP_SIZE}px;
  padding: 56px ${HORIZONTAL_PADDING}px;
`;
