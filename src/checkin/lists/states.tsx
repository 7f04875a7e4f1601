import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { SkeletonWrapper } from '@/design-system/components/skeletons/SkeletonWrapper';

/**
 * The block heights double as React keys, so they must stay distinct; the title widths may repeat,
 * as 60% does.
 */
const GROUPS = [
  { title: '60%', block: 84 },
  { title: '40%', block: 168 },
  { title: '60%', block: 112 },
] as const;

export function LoadingList() {
  return GROUPS.map(({ block, title }) => (
    <Group key={block}>
      <SkeletonWrapper isLoading width={title} height={24} />
      <SkeletonWrapper isLoading width="100%" height={block} />
    </Group>
  ));
}

export const EmptyList = ({ onRefresh }: { onRefresh: () => void }) => (
  <Outcome
    kind="empty"
    icon="SystemGroup24"
    title="TH_PRIORITYLIST_EMPTY_LIST"
    detail="TH_PRIORITYLIST_EMPTY_LIST_DESCRIPTION"
  >
    <AppButton appearance="outline" copyID="TH_TRIP_MENU_REFRESH" onPress={onRefresh} />
  </Outcome>
);

const Group = styled.View`
  gap: 8px;
`;
