/*
 * Shows the promotions left over from the head of the page as a strip of cards, or nothing when
 * there are none. The strip decides the width and hands it to each card's draw function.
 */
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { asIs } from '@/core/copy/translate';
import { CardStrip } from './CardStrip';
import { OfferCard } from './OfferCard';
import type { HomePromotion } from './promotions';
import { useHomePromotions } from './promotions';
import { useLeaveApp } from './useLeaveApp';

/** What the airline promotes besides what stands at the head of the page. */
export function HomePromotions() {
  const { others } = useHomePromotions(true);
  if (others.length === 0) return null;
  return (
    <CardStrip
      cards={others.map((promotion) => ({
        key: promotion.title,
        draw: (width) => <Promotion promotion={promotion} width={width} />,
      }))}
    />
  );
}

function Promotion({ promotion, width }: { promotion: HomePromotion; width: number }) {
  const leaveApp = useLeaveApp();
  // An empty url leaves onPress undefined, which makes OfferCard disable the card and give it the
  // role of a group instead of a button.
  const { description, image, title, url } = promotion;
  return (
    <OfferCard
      airport=""
      detail={asIs(description)}
      picture={getLinkToCMSImage(image)}
      title={title}
      width={width}
      onPress={url ? () => leaveApp(url) : undefined}
    />
  );
}
