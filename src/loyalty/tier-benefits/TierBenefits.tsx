/*
 * Shows the member's progress and the benefits of the levels inside the loyalty frame, and counts
 * the visit. The tracker's view model feeds both halves: its tier goes into the count, and
 * `hasNoLevel` picks between an empty outcome and the two sections. Those sections are handed no
 * member data from here.
 */
import { useEffect } from 'react';
import styled from 'styled-components/native';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { GAP_SIZE, HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { useSessionToken } from '@/member/session/useSessionToken';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { countEvent } from '@/telemetry/screens/countEvent';
import { LoyaltyFrame } from '../common/LoyaltyScreen';
import { EarnTierStatus } from './EarnTierStatus';
import { ListBenefits } from './ListBenefits';

function useTierBenefitsController(): void {
  const { account: accountNumber } = useSessionToken();
  const { spanishTier: tier } = useProfileTrackerViewModel();
  // Runs after the first render and again when the account or the tier changes, so a tier that
  // arrives late is counted in an event of its own.
  useEffect(() => {
    countEvent({ accountNumber, eventName: 'ViewListBenefits', tier });
  }, [accountNumber, tier]);
}

const idOf = (part: string): string => `pro_elm_${part}_tierbenefitsview_testid`;

/** How far the member is from the next level, and what their own and the levels above give. */
export function TierBenefits() {
  // Stands before the choice below, so a visit is counted for a member without a level too.
  useTierBenefitsController();
  const { hasNoLevel } = useProfileTrackerViewModel();
  return (
    <LoyaltyFrame
      screen="TierBenefits"
      title="ZQR_TIER_BENEFIT_TITLE_STATUS_BENEFITS"
      headerTestID={idOf('customheader')}
    >
      <SafeAreaLayout useHorizontalPadding={false} useVerticalPadding={false}>
        <Content>
          {hasNoLevel ? (
            <Outcome kind="empty" title="ZQR_REWARDS_NO_LEVEL" />
          ) : (
            <>
              <EarnTierStatus testID={idOf('earntierstatus')} />
              <ListBenefits />
            </>
          )}
        </Content>
      </SafeAreaLayout>
    </LoyaltyFrame>
  );
}

const Content = styled.View`
  gap: ${5 * GAP_SIZE}px;
  padding: ${VERTICAL_PADDING}px ${HORIZONTAL_PADDING}px;
`;
