/*
 * Picks one line of words from a few flags and draws it beside an icon, or draws nothing when no
 * words apply.
 */
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

interface BenefitRedeemedIconProps {
  isTopTier?: boolean;
  isSharedBeneficiary?: boolean;
  showBenefitIcon?: boolean;
  showRedeemedIcon?: boolean;
}

/**
 * The order decides: redeemed beats shared, and shared beats tier. As isTopTier is true unless
 * given, a call without flags yields the tier line; only isTopTier false with no other flag set
 * yields undefined.
 */
function wordsOf(props: BenefitRedeemedIconProps): CopyId | undefined {
  const { isSharedBeneficiary, isTopTier = true, showBenefitIcon, showRedeemedIcon } = props;
  if (showRedeemedIcon) return 'TH_F&F_MANAGE_BAGGAGE_REDEEMED_COMPLETE_CHECK';
  if (isSharedBeneficiary) return 'TH_F&F_REDEEM_BAGGAGE_COMPONENTE_ZQR_BADGE_BENEFIT_BENEFICIARY';
  return isTopTier || showBenefitIcon
    ? 'TH_F&F_REDEEM_BAGGAGE_COMPONENTE_ZQR_BADGE_BENEFIT_TIER_LEVEL'
    : undefined;
}

/** One line that says whose benefit a passenger has, or that it was redeemed. */
export function BenefitRedeemedIcon(props: BenefitRedeemedIconProps) {
  // The icon follows showRedeemedIcon alone, the flag that wordsOf tests first, so the check mark
  // and the redeemed words appear together.
  const words = wordsOf(props);
  if (!words) return null;
  return (
    <Line>
      <CustomIcon name={props.showRedeemedIcon ? 'RedeemedCheck16' : 'GiftFriendsAndFamily'} />
      <Words copyID={words} textType="callout1" maxFontScaling={1.3} />
    </Line>
  );
}

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

const Words = styled(TextBase)`
  flex-shrink: 1;
`;
