import styled from 'styled-components/native';
import { useMinute } from '@/core/dates/useMinute';
import { Badge } from '@/design-system/components/badges/Badge';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Texts } from '@/design-system/components/flow/cards';
import { RadioButton } from '@/design-system/components/selection/RadioButton';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import type { CreditCard } from '../../model/savedCards';
import { hasRunOut } from '../../model/savedCards';
import { badgeProps, CardIcon, getCardMasked, QuietBadge } from './cardLooks';

export interface CardItem {
  cardId?: string;
  cardHolderName?: string;
  cardType?: string;
  /** The masked number. */
  numberCard?: string;
  /** "MM-YYYY"; a card that has run out is marked. */
  expiryDate?: string;
  isDefault?: boolean;
  /** It is the card of this payment. */
  isSelected?: boolean;
  isInstallments?: boolean;
  isInterestFree?: boolean;
  isLoadingInstallments?: boolean;
  onPress?: () => void;
}

/** What an item shows of a saved card. */
export const cardItemOf = (card: CreditCard): CardItem => ({
  cardHolderName: card.cardHolderName,
  cardId: card.cardId,
  cardType: card.cardType,
  expiryDate: card.expiryDate,
  isDefault: card.defaultPayment,
  numberCard: card.maskedCreditCard,
});

/** One card to choose. */
export function PaymentMethodItem({ testID, ...card }: CardItem & { testID?: string }) {
  const {
    isDefault = false,
    isInstallments,
    isInterestFree,
    isLoadingInstallments,
    isSelected = false,
  } = card;
  const isOver = hasRunOut(useMinute(), card.expiryDate);
  return (
    <Tile
      testID={testID}
      role="radio"
      aria-checked={isSelected}
      onPress={card.onPress}
      $isDefault={isDefault}
    >
      <CardIcon cardType={card.cardType} />
      <Texts>
        <TextBase textType="body2" isMasked>
          {getCardMasked(card.cardType, card.numberCard)}
        </TextBase>
        <TextBase fontColor="TextSeconday" isMasked>
          {card.cardHolderName}
        </TextBase>
        {(isOver || isDefault || isInstallments || isInterestFree || isLoadingInstallments) && (
          <Badges>
            {isOver && <Badge {...badgeProps.EXPIRED} />}
            {isDefault && <QuietBadge copyID="ZQR_WALLET_DEFAULT" />}
            {isLoadingInstallments && <Skeleton width={96} height={22} />}
            {(isInterestFree || isInstallments) && (
              <Badge {...(isInterestFree ? badgeProps.INTEREST_FREE : badgeProps.INSTALLMENTS)} />
            )}
          </Badges>
        )}
      </Texts>
      <RadioButton isSelected={isSelected} />
    </Tile>
  );
}

const Tile = styled(Touchable)<{ $isDefault: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 14px;
  border: 2px solid ${({ theme, $isDefault }) => ($isDefault ? theme.colors.CTAs.CTAFilled : 'transparent')};
  ${cardGround}
`;

const Badges = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: 8px;
  margin-top: 6px;
`;
