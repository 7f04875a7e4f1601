import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Carousels } from '@/design-system/components/carousel/Carousels';
import { Column } from '@/design-system/components/flow/cards';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import Section from '@/design-system/components/sections/Section';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import { useFrame } from '@/platform/frame';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import type { LegNotice } from '@/reservation/leg-card/legNotices';
import { Notice } from '@/reservation/leg-card/Notice';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { NextStep } from '@/reservation/model/nextStep';
import type { TripCard } from '@/trips/list/card/tripCard';
import { useMyTripCardInitialViewController } from '@/trips/list/card/useMyTripCardInitialViewController';
import { openTripList } from '@/trips/list/openTripList';
import { useNearestTrip } from '../trip/useNearestTrip';
import { NewsBadge } from './NewsBadge';

const PICTURE = { width: 116, height: 92 };

/** The other trips that are still ahead. */
export default function UpcomingTrips() {
  const navigation = useNavigation();
  const width = useFrame().width - 2 * HORIZONTAL_PADDING;
  const now = useMinute();
  const nearest = useNearestTrip()?.reservation.reservationCode;
  const trips = useAllFlightsViewModel().allFlights.filter(
    (trip) => trip.reservationCode !== nearest && !trip.isRefunded && !trip.isPastReservation(now),
  );
  if (trips.length === 0) return null;
  return (
    <Column $gap={12}>
      <Section
        name="TH_HOME_UPCOMING_TRIPS_TITLE"
        nameOptions={{ num: trips.length }}
        sectionItemsCount={trips.length}
        nextViewLink
        nextViewCTA="TH_HOME_UPCOMING_TRIPS_ALL_TRIPS"
        nextViewIcon={<CustomIcon name="SystemControlsChevronright16" />}
        onPressChangeView={() => openTripList(navigation)}
      >
        <Carousels
          widthScreen={width}
          renderComponents={trips.map((trip) => (
            <UpcomingTrip key={trip.reservationCode} trip={trip} width={width} />
          ))}
        />
      </Section>
    </Column>
  );
}

/** The trip list has a banner for these steps, and so no note. */
const UNPAID: Partial<Record<NextStep['kind'], CopyId>> = {
  expired: 'TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_EXPIRED',
  pay: 'TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_ALERT_TITLE',
};

/** Why a trip with a quiet status needs the traveller all the same. */
function newsOf({ notes, step }: TripCard): LegNotice | undefined {
  const unpaid = step?.kind === 'pay' && step.canWait ? 'TH_NEXT_PAID' : step && UNPAID[step.kind];
  return unpaid
    ? { isUrgent: true, icon: 'SystemControlsWarningfilled16', text: unpaid }
    : notes.find(({ isUrgent }) => isUrgent);
}

function UpcomingTrip({ trip, width }: { trip: FlightDetail; width: number }) {
  const { card, city, navigationDetail } = useMyTripCardInitialViewController(trip);
  const news = newsOf(card);
  const isStacked = useBreakpoint() !== 'default';
  return (
    <Card onPress={navigationDetail} style={{ width }} $isStacked={isStacked}>
      <Landscape airport={card.arrivalAirport} {...PICTURE} width={isStacked ? width : PICTURE.width} />
      <Words $isStacked={isStacked}>
        <TextBase copyID={asIs(city)} textType="headline" />
        <TextBase copyID={asIs(card.summary)} fontColor="TextSeconday" />
        <NewsBadge {...card.badge} otherwise={news && <Notice {...news} />} />
      </Words>
    </Card>
  );
}

const Card = styled(Touchable)<{ $isStacked: boolean }>`
  flex-direction: ${({ $isStacked }) => ($isStacked ? 'column' : 'row')};
  overflow: hidden;
  min-height: ${PICTURE.height}px;
  ${cardGround}
`;

const Words = styled.View<{ $isStacked: boolean }>`
  ${({ $isStacked }) => !$isStacked && 'flex: 1;'}
  justify-content: center;
  gap: 2px;
  padding: ${GAP_SIZE}px ${2 * GAP_SIZE}px;
`;
