/*
 * Offers an upgrade of the nearest trip as one row with its price and route. The outer component
 * checks that there is a trip and that its header state is open to extras; only then does it mount
 * the inner one, which runs the offer controller for that booking.
 */
import styled from 'styled-components/native';
import { formatPriceCurrency } from '@/core/money/money';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { CachedImage } from '@/design-system/components/images/CachedImage';
import { isOpenToExtras } from '../trip/headerState';
import { useNearestHeader } from '../trip/useNearestHeader';
import { useUpgradeController } from './useUpgradeController';

/** The way to a better cabin on the nearest trip; nothing without an offer. */
export default function Upgrade() {
  const nearest = useNearestHeader();
  if (!nearest || !isOpenToExtras(nearest.header)) return null;
  const { lastName, reservationCode } = nearest.trip.reservation;
  // The key mounts the row anew when another booking becomes the nearest, so no hook state of the
  // former one is carried over.
  return <UpgradeOfferHome key={reservationCode} lastName={lastName} reservationCode={reservationCode} />;
}

/**
 * A component of its own because the controller needs a trip, and a hook can't be called after an
 * early return.
 */
function UpgradeOfferHome(trip: { lastName: string; reservationCode: string }) {
  const offer = useUpgradeController(trip);
  if (!offer.showUpgradeOffer) return null;
  const { aircraftImage, arrivalAirport, currencyCode, onPress, route, title, total } = offer;
  return (
    <CardList>
      <FlowRow
        testID="upgradeOffer"
        icon={aircraftImage && <Seat source={{ uri: aircraftImage }} resizeMode="contain" />}
        title={title}
        titleOptions={{ city: arrivalAirport }}
        detail="TH_UPGRADE_HOME_PRICE"
        detailOptions={{ price: formatPriceCurrency(total, currencyCode), route }}
        onPress={onPress}
      />
    </CardList>
  );
}

const Seat = styled(CachedImage)`
  width: 48px;
  height: 48px;
`;
