import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { asIs } from '@/core/copy/translate';
import { Column } from '@/design-system/components/flow/cards';
import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';
import { CardStrip } from './CardStrip';
import { OfferCard } from './OfferCard';
import type { HomePromotion } from './promotions';
import { getPromotionsByPriority, usePromotions } from './promotions';
import { useLeaveApp } from './useLeaveApp';

/** What the airline promotes to a member without trips: the first at full size, the others side by side. */
export function HomePromotions({ width }: { width: number }) {
  const { digitalCardUiModel, englishTier } = useDigitalCardViewModel();
  const [first, ...others] = getPromotionsByPriority(usePromotions(), {
    tier: englishTier,
    cobrands: digitalCardUiModel.getAllCobrands(),
    hasTrips: false,
    isLoggedIn: true,
  });
  if (!first) return null;
  return (
    <Column $gap={12}>
      <Promotion isLarge promotion={first} width={width} />
      {others.length > 0 && (
        <CardStrip
          cards={others.map((promotion) => ({
            key: promotion.title,
            draw: (cardWidth) => <Promotion promotion={promotion} width={cardWidth} />,
          }))}
        />
      )}
    </Column>
  );
}

interface PromotionProps {
  promotion: HomePromotion;
  width: number;
  isLarge?: boolean;
}

function Promotion({ isLarge, promotion, width }: PromotionProps) {
  const leaveApp = useLeaveApp();
  const { description, image, title, url } = promotion;
  return (
    <OfferCard
      airport=""
      detail={asIs(description)}
      isLarge={isLarge}
      picture={getLinkToCMSImage(image)}
      title={title}
      width={width}
      onPress={url ? () => leaveApp(url) : undefined}
    />
  );
}
