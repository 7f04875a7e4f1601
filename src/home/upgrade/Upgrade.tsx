import styled from 'styled-components/native';
import { useMinute } from '@/core/dates/useMinute';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { CachedImage } from '@/design-system/components/images/CachedImage';
import { chargeLabel } from '@/payments/model/prices';
import { legStateOf } from '@/reservation/model/tripState';
import { useNearestTrip } from '../trip/useNearestTrip';
import { useUpgradeController } from './useUpgradeController';

/** Nobody buys a better seat on a flight that they can't take. */
const OUT_OF_REACH: readonly (string | undefined)[] = ['cancelled', 'denied', 'missedConnection'];

/** The way to a better cabin on the nearest trip; nothing without an offer. */
export default function Upgrade() {
  const now = useMinute();
  const trip = useNearestTrip();
  const { lastName = '', reservationCode = '' } = trip?.reservation ?? {};
  const isOff = trip && OUT_OF_REACH.includes(legStateOf(now, trip.reservation, trip.leg).step?.kind);
  return reservationCode && !isOff ? (
    <UpgradeOfferHome key={reservationCode} lastName={lastName} reservationCode={reservationCode} />
  ) : null;
}

function UpgradeOfferHome(trip: { lastName: string; reservationCode: string }) {
  const { aircraftImage, arrivalAirport, currencyCode, onPress, showUpgradeOffer, total } =
    useUpgradeController(trip);
  if (!showUpgradeOffer) return null;
  return (
    <CardList>
      <FlowRow
        testID="upgradeOffer"
        icon={aircraftImage && <Seat source={{ uri: aircraftImage }} resizeMode="contain" />}
        title="TH_UPGRADE_HOME_TITLE"
        titleOptions={{ city: arrivalAirport }}
        detail="TH_UPGRADE_HOME_PRICE"
        detailOptions={{ price: chargeLabel(total, currencyCode) }}
        onPress={onPress}
      />
    </CardList>
  );
}

const Seat = styled(CachedImage)`
  width: 48px;
  height: 48px;
`;
