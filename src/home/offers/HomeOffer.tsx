import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { useSessionToken } from '@/member/session/useSessionToken';
import { useFrame } from '@/platform/frame';
import { usePerso } from '../perso/usePerso';
import { useNearestTrip } from '../trip/useNearestTrip';
import { DestinationOffer } from './DestinationOffer';
import { HomePromotions } from './HomePromotions';

/** The one offer that stands out; without a personal one, a member without trips gets the airline's promotions. */
export default function HomeOffer() {
  const { isLoggedIn } = useSessionToken();
  const trip = useNearestTrip();
  const { data, isLoading, itemHeader } = usePerso();
  const width = useFrame().width - 2 * HORIZONTAL_PADDING;
  if (itemHeader) return <DestinationOffer kind="header" data={data} item={itemHeader} width={width} />;
  return isLoggedIn && !trip && !isLoading && <HomePromotions width={width} />;
}
