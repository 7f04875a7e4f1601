/*
 * Draws two tiles that open the seats and the baggage of the trip it is given. Both share one
 * minimum width and one way of opening, and both stay in place when they can't be used, only
 * disabled.
 */
import styled from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import {
  navigateReravoZozToManageBaggage,
  navigateReravoZozToManageSeats,
} from '@/core/navigation/navigateReravoZoz';
import type { Navigation } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import CustomIcon from '@/icons/CustomIcon';
import { useFrame } from '@/platform/frame';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { hasSeveralTickets } from '@/reservation/model/offers';
import { ManageTripButton } from '@/trips/manage/ManageTripButton';
import type { NearestTrip } from '../trip/useNearestTrip';

/** Seats and bags of the nearest trip. */
export default function TripTiles({ trip: { leg, reservation } }: { trip: NearestTrip }) {
  const navigation = useNavigation();
  const { setReservationKey, setSelectedLegCode } = useReservationFlow();
  const storefront = useStorefront();
  const { showManageBaggage, showManageSeats } = storefront;
  // Icon, spaces and the longer word: two tiles that large letters leave no room side by side stand one above the other.
  const tile = { minWidth: 56 + 66 * useFrame().fontScale };
  // This disables both tiles, whatever the two switches of the storefront say.
  const isSplit = hasSeveralTickets(reservation, storefront);

  // Makes the press handler of a tile. The flow may still hold a trip that was opened elsewhere,
  // so key and leg are set before the navigation; the other way round, the next screen could start
  // on the wrong trip.
  const opening = (open: (navigation: Navigation) => void) => (): void => {
    setReservationKey({ lastName: reservation.lastName, pnr: reservation.reservationCode });
    setSelectedLegCode(leg.legCode);
    open(navigation);
  };
  return (
    <Tiles>
      <Half style={tile}>
        <ManageTripButton
          icon={<CustomIcon name="SystemManageSeat24" />}
          title="TH_RERAVOZOZ_MANAGE_SEATS"
          isDisabled={!showManageSeats || isSplit}
          redirectToFlow={opening(navigateReravoZozToManageSeats)}
        />
      </Half>
      <Half style={tile}>
        <ManageTripButton
          icon={<CustomIcon name="SystemManageBaggage24" />}
          title="TH_RERAVOZOZ_MANAGE_BAGGAGE"
          isDisabled={!showManageBaggage || isSplit}
          redirectToFlow={opening(navigateReravoZozToManageBaggage)}
        />
      </Half>
    </Tiles>
  );
}

const Tiles = styled.View`
  flex-flow: row wrap;
  gap: ${2 * GAP_SIZE}px;
  margin-top: ${2 * GAP_SIZE}px;
`;

/**
 * Tiles share a row while their minimum widths and the gap fit. At font scale 1 each needs 56 + 66
 * = 122, at scale 2 it is 188, and the second wraps sooner.
 */
const Half = styled.View`
  flex: 1 1 auto;
`;
