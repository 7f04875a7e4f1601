/*
 * Stacks the points part of the hub in one column and passes no data down to it. Three of the
 * parts sit in a FailsAlone boundary of their own, each named for its part. OtherWaysEarnNew
 * stands here twice, first with the editors' items and then, with isOwn, with the app's fixed
 * list.
 */
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { Column } from '@/design-system/components/flow/cards';
import { CompareLevelsContainer } from '../tier-benefits/CompareLevelsContainer';
import { TierBenefitsContainer } from '../tier-benefits/TierBenefitsContainer';
import { OtherWaysEarnNew } from './other-ways/OtherWaysEarnNew';
import { PointsBalanceRedeem } from './points/PointsBalanceRedeem';
import { ProgressTrackers } from './points/ProgressTrackers';

/** Where the member's points stand, and what they are good for. */
export function PointsSection() {
  return (
    <Column $gap={24}>
      <ProgressTrackers />
      <PointsBalanceRedeem />
      <FailsAlone name="TierBenefits">
        <TierBenefitsContainer />
      </FailsAlone>
      <FailsAlone name="CompareLevels">
        <CompareLevelsContainer />
      </FailsAlone>
      <FailsAlone name="OtherWays">
        <OtherWaysEarnNew />
      </FailsAlone>
      <OtherWaysEarnNew isOwn />
    </Column>
  );
}
