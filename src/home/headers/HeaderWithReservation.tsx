/*
 * Composes the head of Home for a trip: the greeting and title on the picture, then a card with
 * notices, flight status and actions, and below it the tiles. One header state, computed from the
 * current minute and the trip, steers which parts appear and with which words. Parts that are not
 * needed at once load lazily, and two of them have a fallback that already works: the plain title
 * for disruption texts and the first step for the actions.
 */
import styled from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { Card } from '@/design-system/components/flow/cards';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { LazyPart } from '@/design-system/components/screens/LazyScreen';
import { firstScreen } from '@/platform/firstScreen';
import { useIsConnected } from '@/platform/useIsConnected';
import { newsOf } from '@/reservation/leg-card/legNotices';
import { Notice } from '@/reservation/leg-card/Notice';
import type { HeaderKind } from '../trip/headerState';
import { headerStateOf, isLedByDelay } from '../trip/headerState';
import { flightFactsOf, headerTitleOf, lostElsewhereOf } from '../trip/headerWords';
import type { NearestTrip } from '../trip/useNearestTrip';
import { useOpenTrip } from '../trip/useOpenTrip';
import { OnPicture } from './Background';
import { FirstStep } from './FirstStep';
import { handleGetTime, handleGetTimeIrops, useMemberName } from './greeting';
import { HeaderFlightStatus } from './HeaderFlightStatus';
import { TextHeader } from './TextHeader';

// The first step can be pressed without these two, so they are loaded once a boarding pass has been drawn.
const loadActions = () => firstScreen.then(() => import('./TripActions'));
const loadTiles = () => firstScreen.then(() => import('./TripTiles'));
/**
 * This one does not wait for the first screen, since it replaces the title that the traveller is
 * already reading.
 */
const loadDisrupted = () => import('./DisruptedTextHeader');
const loadBestMatch = () => import('@/irops/alternatives/IropsBestMatchModal');

/** The states in which seats and bags can still be arranged, and so have their tiles. */
const WITH_TILES: readonly HeaderKind[] = ['manage', 'checkin', 'boardingPass'];

/**
 * In a connection or in the air the greeting depends on whether the device is online. The
 * remaining states are greeted by time, with wording of its own for a cancelled or delayed flight.
 */
function greetingOf(kind: HeaderKind, isConnected: boolean): CopyId {
  if (kind === 'connection' || kind === 'inFlight')
    return isConnected ? 'TH_HOME_SUBHEADER_1' : 'TH_HOME_HERE_READY';
  return kind === 'cancelled' || kind === 'delayed' ? handleGetTimeIrops() : handleGetTime();
}

/** The states without urgent news: only there the traveller is asked whether a slightly moved flight suits them. */
const CALM: readonly HeaderKind[] = [...WITH_TILES, 'connection'];

/** The nearest trip: the news of it, how its flight stands, and what to do next. */
export function HeaderWithReservation({ trip }: { trip: NearestTrip }) {
  const now = useMinute();
  const translateNow = useTranslate();
  const { city } = useAirports();
  const openTrip = useOpenTrip(trip);
  // Falls back to the airport's code when no city name is known for it.
  const cityOf = (airport: string): string => city(airport) || airport;
  // Header and facts are derived from the same now, so the title, the status and the notices
  // cannot disagree about the time.
  const header = headerStateOf(now, trip);
  const facts = flightFactsOf(now, header, translateNow);
  // When the header is about one flight, its own airports are named. On a leg from A to C by way
  // of B, the second flight therefore reads B to C; without a flight the ends of the whole leg are
  // used.
  const { destination, origin } = header.flight
    ? { destination: header.flight.arrivalAirport, origin: header.flight.segment.departureAirport }
    : trip.leg.getEnds();
  // The title is kept as translated text, because the news below is compared with it: an item that
  // reads the same is dropped, so it does not appear both on the picture and in the card.
  const title = headerTitleOf(header, cityOf, translateNow);
  // Two hooks are called inside this object, so it has to be built on every render and not behind
  // a condition. The same props go to the plain header and to the disrupted one, which may replace
  // only the title.
  const text = {
    subheader: greetingOf(header.kind, useIsConnected()),
    name: useMemberName(),
    header: asIs(title),
    originDestination: translateNow('TH_RERAVOZOZ_TRIP_TO', {
      origin: cityOf(origin),
      destination: cityOf(destination),
    }),
  };
  // The disrupted header is chosen for a cancellation or when a delay leads the news. Losses
  // elsewhere in the trip come first in the card, ahead of this flight's own status. The question
  // about a small change needs both the flag and a calm state, so a delayed or cancelled flight
  // does not raise it.
  return (
    <>
      <OnPicture>
        {header.kind === 'cancelled' || isLedByDelay(header) ? (
          <LazyPart
            name="DisruptedTextHeader"
            load={loadDisrupted}
            props={{ header, text, trip }}
            fallback={<TextHeader {...text} />}
          />
        ) : (
          <TextHeader {...text} />
        )}
      </OnPicture>
      <Trip>
        {lostElsewhereOf(header, cityOf, translateNow).map((words) => (
          <Notice key={words} isUrgent icon="SystemControlsWarningfilled16" text={asIs(words)} />
        ))}
        {facts && <HeaderFlightStatus facts={facts} onPress={openTrip} />}
        {header.state.facts &&
          newsOf(header.state.facts)
            .filter((news) => translateNow(news.text) !== title)
            .map((news) => <Notice key={String(news.text)} {...news} />)}
        <LazyPart
          name="TripActions"
          load={loadActions}
          props={{ header, trip }}
          fallback={<FirstStep header={header} trip={trip} />}
        />
      </Trip>
      {header.isSmallChange && CALM.includes(header.kind) && (
        <LazyPart
          name="BestMatch"
          load={loadBestMatch}
          props={{ lastName: trip.reservation.lastName, reservationCode: trip.reservation.reservationCode }}
        />
      )}
      {WITH_TILES.includes(header.kind) && <LazyPart name="TripTiles" load={loadTiles} props={{ trip }} />}
    </>
  );
}

/**
 * The gap spaces notices, status and actions alike, whichever of them are present.
 */
const Trip = styled(Card)`
  gap: ${2 * GAP_SIZE}px;
`;
