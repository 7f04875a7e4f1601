import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { Column } from '@/design-system/components/flow/cards';
import Section from '@/design-system/components/sections/Section';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import CustomIcon from '@/icons/CustomIcon';
import { usePerso } from '../perso/usePerso';
import { useNearestTrip } from '../trip/useNearestTrip';
import { CardStrip } from './CardStrip';
import { DestinationOffer } from './DestinationOffer';
import { allDealsUrl } from './offer';
import { useLeaveApp } from './useLeaveApp';

/** Height of the heading and a row of cards. */
const HEIGHT = 262;

/** The destinations on offer for the member, side by side. */
export default function HomeOffers() {
  const { data, isLoading, itemsCarousel } = usePerso();
  const { languageCode } = useStorefront();
  const leaveApp = useLeaveApp();
  const hasTrip = useNearestTrip() !== null;
  // Under a trip the offers keep no place: what is about the trip may come later still, and belongs above them.
  if (isLoading) return hasTrip ? null : <Skeleton width="100%" height={HEIGHT} />;
  if (itemsCarousel.length === 0) return null;
  return (
    <Column $gap={12}>
      <Section
        name="HOME_OFFERS_TITLE"
        sectionItemsCount={itemsCarousel.length}
        nextViewLink
        nextViewCTA="HOME_OFFERS_ALL"
        nextViewIcon={<CustomIcon name="SystemControlsLinkout24" />}
        onPressChangeView={() => leaveApp(allDealsUrl(languageCode))}
      >
        <CardStrip
          cards={itemsCarousel.map((item) => ({
            key: `${item.iata}/${item.title}`,
            draw: (width) => <DestinationOffer kind="item" data={data} item={item} width={width} />,
          }))}
        />
      </Section>
    </Column>
  );
}
