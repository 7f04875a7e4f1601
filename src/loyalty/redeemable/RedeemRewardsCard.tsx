/*
 * Shows the points balance, one line on what comes next and, where there are goals, a progress
 * bar. The figures come from the Redemptions model, and the component only decides which parts
 * appear.
 */
import styled from 'styled-components/native';
import { formatNumberWithComma } from '@/core/money/money';
import { Card } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { Redemptions } from '../redeem/Redemptions';
import { RewardsGoalsBar } from './RewardsGoalsBar';

/** The balance, and what it is still short of. */
export function RedeemRewardsCard({ redemptions }: { redemptions: Redemptions }) {
  const { accountBalance } = redemptions;
  // A difference above zero takes precedence. At zero or below, the other line appears only if
  // hasMoreThanMaxPoints agrees, so there may be no line at all.
  const nextReward = redemptions.getNextRedemptionDifference();
  // The bar and calculatePercentage get the same list, so that the marks and the fill refer to the
  // same goals.
  const goals = redemptions.getGoalBenefits();
  return (
    <Body>
      <Balance>
        <TextBase textType="largeTitle3" hasEqualFigures isMasked>
          {formatNumberWithComma(accountBalance)}
        </TextBase>
        <TextBase copyID="ZQR_HUB_POINTS" copyIDOptions={{ count: accountBalance }} textType="body1" />
      </Balance>
      {nextReward > 0 ? (
        <TextBase
          copyID="ZQR_REDEEMABLE_TO_NEXT"
          copyIDOptions={{ points: formatNumberWithComma(nextReward) }}
          fontColor="TextSeconday"
        />
      ) : (
        redemptions.hasMoreThanMaxPoints() && (
          <TextBase copyID="ZQR_REDEEMABLE_ALL" fontColor="TextSeconday" />
        )
      )}
      {goals.length > 0 && (
        <RewardsGoalsBar
          goals={goals}
          balance={accountBalance}
          percentage={redemptions.calculatePercentage(goals, accountBalance)}
        />
      )}
    </Body>
  );
}

const Body = styled(Card)`
  gap: 4px;
`;

const Balance = styled.View`
  flex-flow: row wrap;
  align-items: baseline;
  column-gap: 6px;
`;
