/*
 * Shows the first leg after the nearest one, in the same booking, that is not past. The controller
 * works out the leg, its state and its words from the nearest trip and the current minute; where
 * it returns null, the component renders nothing. Opening the details writes the booking into the
 * reservation flow first.
 */
import styled from 'styled-components/native';
import { CheckinButtons } from '@/checkin/trip-card/CheckinButtons';
import { useAirports } from '@/core/cms/airports/useAirports';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { TripType } from '@/core/reservation/tripType';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { useFrame } from '@/platform/frame';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { useFlightDetailModal } from '@/reservation/flight-details/flightDetailModal';
import { legWordsOf } from '@/reservation/leg-card/legWords';
import { legStateOf } from '@/reservation/model/tripState';
import { useNearestTrip } from '../trip/useNearestTrip';
import { NewsBadge } from './NewsBadge';

/** Height of the picture on a card that is 327 points wide. */
const PICTURE = 156 / 327;

/** The way back, or the next flight of a longer trip. */
export default function NextLegComponent() {
  const next = useNextLegController();
  // The picture takes both its sides from this width, so its ratio holds: 654 points wide makes it
  // 312 high.
  const width = useFrame().width - 2 * HORIZONTAL_PADDING;
  if (!next) return null;
  const { badge, destination, isWaiting, leg, names, openDetails, passengers, route, title, when } = next;
  return (
    <Column>
      <TextBase copyID={title} textType="title4" role="heading" />
      <Card>
        <Landscape airport={destination} width={width} height={width * PICTURE} />
        <Content>
          <Words>
            <TextBase copyID={asIs(route)} textType="headline" />
            <TextBase copyID={asIs(when)} hasEqualFigures />
            <TextBase
              copyID="TH_HOME_PAX_NUMBER"
              copyIDOptions={{ count: passengers, number: passengers }}
              fontColor="TextSeconday"
            />
            <NewsBadge {...badge} />
          </Words>
          {!isWaiting && <CheckinButtons comesFromHome legCode={leg.legCode} {...names} />}
          <AppButton appearance="outline" copyID="TH_RERAVOZOZ_FLIGHT_DETAILS" onPress={openDetails} />
        </Content>
      </Card>
    </Column>
  );
}

function useNextLegController() {
  // The nearest trip is chosen by the same hook's minute, so the choice of the leg and the state
  // of the leg move on together.
  const now = useMinute();
  const translateNow = useTranslate();
  const { city } = useAirports();
  const { setReservationKey } = useReservationFlow();
  const { showModalFlightDetail } = useFlightDetailModal();
  const trip = useNearestTrip();
  // A refunded booking shows no next flight, even if its collection still holds later legs.
  if (!trip || trip.reservation.isRefunded) return null;

  const { lastName, legCollection, reservationCode, tripType } = trip.reservation;
  // `indexOf` compares by identity, which works because the nearest trip's booking was found by
  // holding this very leg object; a copy would give -1 and start the search at the first leg. With
  // legs A, B and C and A as the nearest, B is taken, or C if B is past. If the nearest leg is the
  // last one, the slice is empty and no card shows.
  const leg = legCollection
    .slice(legCollection.indexOf(trip.leg) + 1)
    .find((each) => !trip.reservation.isPastLeg(now, each.legCode));
  const state = leg && legStateOf(now, trip.reservation, leg);
  const facts = state?.facts;
  // A leg without facts is left out too, since the date, the times and the badge are all made from
  // them.
  if (!leg || !facts) return null;

  const { destination, origin } = leg.getEnds();
  const { arrival, dayShift, departure } = legWordsOf(facts, translateNow);
  // Only a MULTI_CITY booking is titled as a next flight, any other type as the return. A city
  // without a name falls back to its airport code. `as const` keeps `title` a union of two copy
  // keys instead of widening it to string.
  return {
    leg,
    badge: { status: state.status, movedBy: facts.movedBy },
    destination,
    /** Check-in opens later, and the trip counts down to it. */
    isWaiting: state?.step?.kind === 'wait' && !trip.reservation.isCKIBySegment(),
    names: { lastName, reservationCode },
    passengers: trip.reservation.getPassengersToFly().length,
    title: tripType === TripType.MULTI_CITY ? 'TH_HOME_NEXT_FLIGHT' : 'TH_HOME_RETURN_FLIGHT',
    route: translateNow('TH_RERAVOZOZ_TRIP_TO', {
      origin: city(origin) || origin,
      destination: city(destination) || destination,
    }),
    when: `${departure.date} · ${departure.time} – ${arrival.time}${dayShift?.text ?? ''}`,
    // The modal is given a leg code but no booking, so the key has to be set before it opens; the
    // flow may still hold another trip.
    openDetails: (): void => {
      setReservationKey({ lastName, pnr: reservationCode });
      showModalFlightDetail(leg.legCode);
    },
  } as const;
}

const Column = styled.View`
  gap: 12px;
`;

/**
 * Hidden overflow cuts the picture off at the card's own outline.
 */
const Card = styled.View`
  overflow: hidden;
  ${cardGround}
`;

const Content = styled.View`
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
`;

const Words = styled.View`
  gap: 2px;
`;
