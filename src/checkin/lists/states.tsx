import styled from 'styled-components/native';
import { SkeletonWrapper } from '@/design-system/components/skeletons/SkeletonWrapper';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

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

export function EmptyList() {
  return (
    <Middle>
      <TextBase copyID="TH_PRIORITYLIST_EMPTY_LIST" textType="largeTitle3" align="center" role="heading" />
      <TextBase copyID="TH_PRIORITYLIST_EMPTY_LIST_DESCRIPTION" fontColor="TextSeconday" align="center" />
    </Middle>
  );
}

/** A pull, or a new visit, asks again. */
export function StandbyUpgradeErrorHandle() {
  return (
    <Middle role="alert">
      <CustomIcon name="ErrorIcon" />
      <TextBase copyID="TH_ERROR_MESSAGE_REFRESH" textType="body2" align="center" />
      <TextBase copyID="TH_PRIORITYLIST_PULL" fontColor="TextSeconday" align="center" />
    </Middle>
  );
}

const Group = styled.View`
  gap: 8px;
`;

const Middle = styled(Group)`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: 24px 16px 120px;
`;
