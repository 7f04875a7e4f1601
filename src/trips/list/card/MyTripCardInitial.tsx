/*
 * Puts one trip into the list: a wrapper that lets it be swiped away, inside that a guard against
 * errors in drawing, and innermost the card. The outer component compares a handful of fields and
 * ignores a new model that agrees in them; the inner `Card` gets the current model from its
 * controller instead. A ref carries the state of the swipe to the press handler, so that a swipe
 * does not open the trip as well.
 */
import { memo, useRef } from 'react';
import styled from 'styled-components/native';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { CrashGuard } from '@/reservation/flight-details/CrashGuard';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import { SwipeToDelete } from '../removing/SwipeToDelete';
import { MyTripCard } from './MyTripCard';
import { PastTripCard } from './PastTripCard';
import { useMyTripCardInitialViewController } from './useMyTripCardInitialViewController';

interface MyTripCardInitialProps {
  reservation: FlightDetail;
  isPastReservation?: boolean;
  /** The trip is being fetched, and can't be removed meanwhile. */
  isLoading?: boolean;
}

/**
 * One trip of the list. The list is built anew whenever a status arrives; the card hears of that by itself, so that
 * only those trips are drawn again that have changed.
 */
export const MyTripCardInitial = memo(function MyTripCardInitial({
  isLoading = false,
  isPastReservation = false,
  reservation,
}: MyTripCardInitialProps) {
  // A ref and not state, as a swipe that begins or ends changes nothing that is drawn here.
  const isSwiping = useRef(false);
  const { lastName, reservationCode } = reservation;
  // The controller finds the trip by its code and opens it with it, so there is no row without
  // one. The return has to stay below the hook, which React wants called on each render.
  if (!reservationCode) return null;

  return (
    <SwipeToDelete
      isLoading={isLoading}
      reservation={reservation}
      onSwipingChange={(isInProgress) => {
        isSwiping.current = isInProgress;
      }}
    >
      <CrashGuard
        errorData={() => ({ boundaryType: RERAVOZOZ.LIST, lastName, reservationCode })}
        FallbackComponent={BrokenCard}
      >
        <Card
          reservation={reservation}
          isPastReservation={isPastReservation}
          isBlocked={() => isSwiping.current}
        />
      </CrashGuard>
      <SpacerStyled spacing={2} />
    </SwipeToDelete>
  );
}, isSameCard);

/**
 * A prop that is not compared here can change without being drawn, so a new one has to be added.
 */
function isSameCard(previous: MyTripCardInitialProps, next: MyTripCardInitialProps): boolean {
  const [before, after] = [previous.reservation, next.reservation];
  return (
    before.reservationCode === after.reservationCode &&
    before.typeReservation === after.typeReservation &&
    before.hasErrorItinerary === after.hasErrorItinerary &&
    previous.isPastReservation === next.isPastReservation &&
    previous.isLoading === next.isLoading
  );
}

interface CardProps extends Required<Pick<MyTripCardInitialProps, 'isPastReservation' | 'reservation'>> {
  /**
   * A function, because the answer is wanted at the moment of the press; a boolean would keep the
   * value of the last render.
   */
  isBlocked: () => boolean;
}

/**
 * Apart from the outer component so that the controller runs inside the guard, which then also
 * covers errors in working out the card.
 */
function Card({ isBlocked, isPastReservation, reservation: listed }: CardProps) {
  // `listed` is only the key and the fallback; what is drawn comes from the `reservation` returned
  // here.
  const { card, city, navigationDetail, reservation } = useMyTripCardInitialViewController(listed);
  const onPress = (): void => {
    if (!isBlocked()) navigationDetail();
  };
  // When a trip becomes a past one the component type changes, so React mounts the new body
  // afresh.
  const Body = isPastReservation ? PastTripCard : MyTripCard;
  return <Body card={card} city={city} reservation={reservation} onPress={onPress} />;
}

/** One trip that can't be drawn must not take the others with it. */
const BrokenCard = () => (
  <Ground>
    <TextBase copyID="TH_MY_TRIPS_BROKEN_CARD" fontColor="TextSeconday" />
  </Ground>
);

const Ground = styled.View`
  min-height: 92px;
  justify-content: center;
  padding: ${2 * GAP_SIZE}px;
  ${cardGround}
`;
