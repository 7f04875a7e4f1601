import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { useSessionToken } from '@/member/session/useSessionToken';
import { useFrame } from '@/platform/frame';
import { usePerso } from '../perso/usePerso';
import { useNearestTrip } from '../trip/useNearestTrip';
import { DestinationOffer } from './DestinationOffer';
import { HomePromotions } from './HomePromotions';

/** Height of a large card with a price and its last day. */
const HEIGHT = 284;

/** The one offer that stands out, under a trip that is far off; without a trip it is the head of the page. */
export default function HomeOffer() {
  const { isLoggedIn } = useSessionToken();
  const trip = useNearestTrip();
  const { data, hasHeader, isLoading, itemHeader } = usePerso();
  const width = useFrame().width - 2 * HORIZONTAL_PADDING;
  if (!trip) return isLoggedIn && !isLoading && !itemHeader && <HomePromotions />;
  if (itemHeader) return <DestinationOffer kind="header" data={data} item={itemHeader} width={width} />;
  // It holds the place from the start, so that nothing moves when the offer comes.
  return isLoading && hasHeader && <Skeleton width={width} height={HEIGHT} />;
}
