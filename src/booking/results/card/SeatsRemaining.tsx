import { useContext } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { CachedImage } from '@/design-system/components/images/CachedImage';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ColorPalette } from '@/design-system/theme/ColorPalette';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { usePromotions } from '../../start-up/promotions';

const PROMOTION_COLORS = { GENERIC: ColorPalette.Success___Shade };

/** From more seats on, their number is no reason to hurry. */
const FEW_SEATS = 6;
const ICON = { width: 16, height: 16 };

interface SeatsRemainingProps {
  isDiscountActive: boolean;
  seatsRemaining: number;
  showPromotion: boolean;
}

/** The ribbon of a flight's card: few seats at its price, and the promotion that the price is part of. */
export function SeatsRemaining({ isDiscountActive, seatsRemaining, showPromotion }: SeatsRemainingProps) {
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  const { defaultPromotionCopy, getCurrentPromotion, getImage, isLoading } = usePromotions({
    automaticFetch: showPromotion,
  });
  const hasSeatsLeft = seatsRemaining >= 1 && seatsRemaining <= FEW_SEATS;
  if (!hasSeatsLeft && !showPromotion) return null;
  // The colour is the promotion's, too.
  if (isLoading) return <Skeleton width="100%" height={24} />;

  // A promo code and the running promotion do not add up.
  const promotion = isDiscountActive ? null : getCurrentPromotion();
  const background =
    isDarkTheme || !showPromotion
      ? currentTheme.colors.MAIN_BACKGROUNDS.TOAST
      : promotion?.backgoundcolor || PROMOTION_COLORS.GENERIC;
  return (
    <Ribbon $background={background}>
      <Seats
        idTest="bknSeatsRemaining_Lbl_SeatsAvailable"
        copyID={
          hasSeatsLeft
            ? seatsRemaining > 1
              ? 'BKN_FLIGHTRESULTS_SEATS_LEFT'
              : 'BKN_FLIGHTRESULTS_SEAT_LEFT'
            : undefined
        }
        copyIDOptions={{ seatsAvailable: seatsRemaining }}
        textType="caption2"
        maxFontScaling={1.4}
      />
      {showPromotion && (
        <>
          {promotion ? (
            <CachedImage
              testID="bknSeatsRemaining_Img_Promotion"
              source={{ uri: getImage(promotion.icon) }}
              style={ICON}
            />
          ) : (
            <CustomIcon name="PromotionDiscount" {...ICON} testID="bknSeatsRemaining_Icn_Promotion" />
          )}
          <Promotion
            idTest="bknSeatsRemaining_Lbl_Promotion"
            copyID={promotion ? asIs(promotion.name) : defaultPromotionCopy}
            textType="caption2"
            numberOfLines={1}
            maxFontScaling={1.4}
          />
        </>
      )}
    </Ribbon>
  );
}

const Ribbon = styled.View<{ $background: string }>`
  flex-direction: row;
  align-items: center;
  gap: 4px;
  padding: 4px 16px;
  background-color: ${({ $background }) => $background};
`;

const Seats = styled(TextBase)`
  flex-grow: 1;
`;

const Promotion = styled(TextBase)`
  flex-shrink: 1;
`;
