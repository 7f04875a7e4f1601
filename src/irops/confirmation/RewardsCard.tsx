/*
 * Draws a card with the points just given and the member's balance, in the colours of their tier.
 * The points come from the caller and show at once, while tier and balance come from the profile
 * tracker and may arrive later or not at all. Until then the colours fall back to those of the
 * theme.
 */
import { useContext } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { formatNumberWithComma } from '@/core/money/money';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { DigitalCard } from '@/member/card/DigitalCard';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { getTierIcon } from './tierRules';

/** Points that the member has just been given, on the card of their own tier, with what they have now. */
export function RewardsCard({ points }: { points: number }) {
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  const { isLoadingProfileTracker, profileTrackerUiModel: tracker } = useProfileTrackerViewModel();
  const { Background, Loyalty } = currentTheme.colors;
  // The tier is undefined while there is no tracker, so both the background and the ink below have
  // a fallback.
  const looks = new DigitalCard({ tier: tracker?.tier }).getColorsToDigitalCardView(isDarkTheme);
  const ink = looks.textColor ?? 'TextPrimary';
  const tierName = tracker?.getCopyTier();
  // Only the balance waits behind a skeleton. It is compared with undefined and not tested for
  // truth, so a balance of 0 is still shown; without a tracker the line is left out.
  return (
    <Frame
      testID="rewardsCard"
      style={{
        backgroundColor: looks.backgroundColor ? Loyalty[looks.backgroundColor] : Background.Background1,
      }}
    >
      <Decoration aria-hidden>
        <CustomIcon name={getTierIcon(tracker?.englishTier)} />
      </Decoration>
      {tierName && <TextBase copyID={tierName} textType="footnote" fontColor={ink} />}
      <Line>
        <TextBase
          copyID={asIs(`+${formatNumberWithComma(points)}`)}
          textType="largeTitle3"
          fontColor={ink}
          hasEqualFigures
        />
        <TextBase copyID="IROPS_REFUNDS_POINTS" textType="body1" fontColor={ink} />
      </Line>
      {isLoadingProfileTracker ? (
        <Skeleton width={160} height={20} />
      ) : (
        tracker?.accountBalance !== undefined && (
          <TextBase
            copyID="IROPS_REWARDS_BALANCE"
            copyIDOptions={{ balance: formatNumberWithComma(tracker.accountBalance) }}
            fontColor={ink}
            isMasked
          />
        )
      )}
    </Frame>
  );
}

/**
 * Hiding the overflow is what cuts the decoration at the rounded edge, since that reaches 40px
 * past the right side.
 */
const Frame = styled.View`
  gap: 4px;
  overflow: hidden;
  padding: 16px;
  border-radius: ${CORNER_RADIUS}px;
`;

/** Lines that run on beyond the card's edge. */
const Decoration = styled.View`
  position: absolute;
  top: 0;
  right: -40px;
  bottom: 0;
  justify-content: center;
`;

/**
 * Aligned on the baseline, so that the large figure and the smaller word after it stand on one
 * line.
 */
const Line = styled.View`
  flex-direction: row;
  align-items: baseline;
  gap: 6px;
`;
