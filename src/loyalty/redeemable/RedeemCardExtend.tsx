import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { formatNumberWithComma } from '@/core/money/money';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card } from '@/design-system/components/flow/cards';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import type { RedeemCard } from '../redeem/Redemptions';
import { IconCheck } from './IconCheck';

interface RedeemCardExtendProps {
  card: RedeemCard;
  balance: number;
  onPress: () => void;
}

/** A reward with its price in points; one out of reach says what is missing. What is free has no price to show. */
export function RedeemCardExtend({ balance, card, onPress }: RedeemCardExtendProps) {
  const { TextLinks } = useTheme().theme.colors.Text;
  const { newColorTier } = useProfileTrackerViewModel();
  const isLargeText = useBreakpoint() === 'high';
  return (
    <Container $isColumn={isLargeText}>
      <IconCheck
        icon={card.icon}
        bgColor={newColorTier}
        blocked={!card.isWithinReach}
        hasBadge={card.points > 0}
      />
      <RightContainer>
        <TextBase copyID={asIs(card.title)} textType="title4" />
        <TextBase copyID={asIs(card.description)} fontColor="TextSeconday" />
        {card.points > 0 && (
          <Price>
            <TextBase
              copyID="ZQR_REDEEMABLE_POINTS"
              copyIDOptions={{ points: formatNumberWithComma(card.points) }}
              textType="footnote"
            />
            {!card.isWithinReach && (
              <TextBase
                copyID="ZQR_REDEEMABLE_MISSING"
                copyIDOptions={{ points: formatNumberWithComma(card.points - balance) }}
                fontColor="TextSeconday"
              />
            )}
          </Price>
        )}
        <Button onPress={onPress}>
          <TextBase copyID={asIs(card.textButton)} textType="footnote" fontColor="TextLinks" />
          <CustomIcon name="SystemControlsChevronright16" color={TextLinks} />
        </Button>
      </RightContainer>
    </Container>
  );
}

/** As high as its neighbours in a carousel. */
const Container = styled(Card)<{ $isColumn: boolean }>`
  flex-direction: ${({ $isColumn }) => ($isColumn ? 'column' : 'row')};
  flex-grow: 1;
  gap: 16px;
  padding-bottom: 4px;
`;

const RightContainer = styled.View`
  flex: 1 1 auto;
`;

const Price = styled.View`
  flex-flow: row wrap;
  align-items: baseline;
  column-gap: 8px;
  padding-top: 8px;
`;

const Button = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 2px;
`;
