/*
 * Shows a standby and upgrade card and the promotion cards for the route, but only while the
 * header of the nearest trip is of the kind `boardingPass`. The outer component picks the trip and
 * the inner one fetches and draws its promotion cards.
 */
import { ButtonCardWithDescription } from '@/checkin/promotions/promoCards';
import { useCheckinReviewPromosController } from '@/checkin/promotions/useCheckinReviewPromosController';
import { asIs } from '@/core/copy/translate';
import { Column } from '@/design-system/components/flow/cards';
import { capitalize } from '@/reservation/model/vocabulary';
import { UpgradeStandbyCard } from '../upgrade/UpgradeStandbyCard';
import { useNearestHeader } from './useNearestHeader';
import type { NearestTrip } from './useNearestTrip';

/** What else is of use to whoever has a boarding pass: the lists they wait on, and the forms of their destination. */
export default function BoardingLinks() {
  const nearest = useNearestHeader();
  // Kinds exclude one another, and `delayed` ranks above `boardingPass` in `headerState.ts`: a
  // checked-in traveller whose flight is led by its delay does not get these links. The promotions
  // hook sits in a component of its own because hooks may not follow an early return.
  if (nearest?.header.kind !== 'boardingPass') return null;
  const { leg, reservation } = nearest.trip;
  return (
    <Column $gap={16}>
      <UpgradeStandbyCard
        lastName={reservation.lastName}
        legCode={leg.legCode}
        reservationCode={reservation.reservationCode}
      />
      <ImmigrationFormLink trip={nearest.trip} />
    </Column>
  );
}

/** The cards that the content service keeps for the route; one without an address only tells. */
function ImmigrationFormLink({ trip: { leg, reservation } }: { trip: NearestTrip }) {
  // The cards are asked for by the two ends of the leg, not flight by flight.
  const { destination, origin } = leg.getEnds();
  const { ckiPromotions, firstPaxName, handleOnButtonPress } = useCheckinReviewPromosController({
    arrivalAirport: destination,
    cacheByReservation: false,
    departureAirport: origin,
    lastName: reservation.lastName,
    legCode: leg.legCode,
    pnrCode: reservation.reservationCode,
  });
  // Route and title together make the key, so they have to differ between cards. An empty list
  // draws nothing, and an empty icon or address counts as none.
  return ckiPromotions.map(({ buttonUrl, icon, routeArrival, routeDeparture, subtitle, title }) => (
    <ButtonCardWithDescription
      key={`${routeDeparture}/${routeArrival}/${title}`}
      chevron="SystemControlsLinkout24"
      icon={icon || undefined}
      iconSize={{ width: 42, height: 42 }}
      title={asIs(title)}
      titleParams={{ paxName: capitalize(firstPaxName) }}
      titleTextType="body2"
      description={asIs(subtitle)}
      descriptionFontColor="TextSeconday"
      redirectToFlow={buttonUrl ? () => handleOnButtonPress(buttonUrl) : undefined}
    />
  ));
}
