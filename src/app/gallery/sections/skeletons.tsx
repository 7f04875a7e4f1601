/*
 * Shows loading placeholders beside what they stand for. The first sample draws the same children
 * twice, once loading and once loaded, so the sizes can be compared. The second passes no
 * children, so its sizes have to come from props. Nothing is loaded or timed here.
 */
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GapView } from '@/design-system/components/layout/GapView';
import { LayoutRow } from '@/design-system/components/layout/LayoutRow';
import { SkeletonWrapper } from '@/design-system/components/skeletons/SkeletonWrapper';
import { TextBase } from '@/design-system/components/text/TextBase';
import { Sample } from '../Sample';

/**
 * `String(isLoading)` is there because React's key type takes no boolean. In the row, three widths
 * of 4 add up to 12, and a radius of 36 on a 72 square makes a circle.
 */
export function SkeletonsSection() {
  return (
    <GapView verticalSpacing={2}>
      <Sample name="As large as their content, then the content">
        {[true, false].map((isLoading) => (
          <GapView key={String(isLoading)}>
            <SkeletonWrapper isLoading={isLoading}>
              <TextBase copyID="TH_ERROR_UNABLE_TO_LOAD_INFO" textType="title3" />
            </SkeletonWrapper>
            <SkeletonWrapper isLoading={isLoading} width="100%">
              <AppButton copyID="TH_ERROR_REFRESH" />
            </SkeletonWrapper>
          </GapView>
        ))}
      </Sample>
      <Sample name="With sizes of their own, in a row">
        <LayoutRow>
          <SkeletonWrapper isLoading colWidth={4} width="100%" height="72px" isVertical />
          <SkeletonWrapper isLoading colWidth={4} width="100%" height={72} borderRadius={0} />
          <SkeletonWrapper isLoading colWidth={4} width={72} height={72} borderRadius={36} />
        </LayoutRow>
      </Sample>
    </GapView>
  );
}
