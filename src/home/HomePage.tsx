/*
 * Lays out Home as one scrolling page with a header chosen by trip and login, the blocks below it,
 * and toasts and a clock outside the scrolled part. Layout and scroll events feed a shared ref
 * that tells the blocks how far down the traveller can see, while a single flag tells the clock
 * whether the page has moved.
 */
import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { ClockOnPicture } from '@/design-system/components/containers/Clock';
import { Screen } from '@/design-system/components/containers/Screen';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { LazyPart } from '@/design-system/components/screens/LazyScreen';
import { useSessionToken } from '@/member/session/useSessionToken';
import { firstScreen } from '@/platform/firstScreen';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { Background } from './headers/Background';
import { HeaderWithReservation } from './headers/HeaderWithReservation';
import { HeaderLogIn, HeaderSignIn } from './headers/VisitorHeaders';
import { useNearestTrip } from './trip/useNearestTrip';

/**
 * The import starts only once `firstScreen` has resolved, so loading the blocks does not compete
 * with the first picture.
 */
const loadBlocks = () => firstScreen.then(() => import('./page/Blocks'));
const loadToasts = () => firstScreen.then(() => import('./toasts/HomeToasts'));

/** The first screen: what the traveller does next, then everything else that is worth a look. */
export function HomePage() {
  const trip = useNearestTrip();
  const { hasLoaded } = useAllFlightsViewModel();
  const { isLoggedIn } = useSessionToken();
  // Refs and not state, because they change with every scroll event and must not render the page
  // each time.
  const endOfSight = useRef(0);
  const scrolled = useRef(0);
  const height = useRef(0);
  const [isScrolled, setIsScrolled] = useState(false);
  const follow = (): void => {
    // The lowest visible point of the content: scrolled by 300 in a window 700 high, it is 1000.
    // Both events must update it, as either number can change alone.
    endOfSight.current = scrolled.current + height.current;
  };
  return (
    <Screen>
      <LazyPart name="HomeToasts" load={loadToasts} />
      <Page
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={100}
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
          follow();
        }}
        onScroll={({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
          scrolled.current = nativeEvent.contentOffset.y;
          follow();
          // Setting the same boolean again causes no new render of the page, so in effect only
          // leaving or reaching the top does.
          setIsScrolled(scrolled.current > 0);
        }}
      >
        {hasLoaded && <Background airport={trip?.leg.getEnds().destination} isOnOffer={isLoggedIn} />}
        <Column>
          <Header />
          <LazyPart name="HomeBlocks" load={loadBlocks} props={{ endOfSight }} />
        </Column>
      </Page>
      <ClockOnPicture isScrolled={isScrolled} />
    </Screen>
  );
}

/** A trip comes first, whoever is logged in. */
function Header() {
  const trip = useNearestTrip();
  const { hasLoaded } = useAllFlightsViewModel();
  const { isLoggedIn } = useSessionToken();
  if (trip) return <HeaderWithReservation trip={trip} />;
  // Who has trips must not see anything else flash up at the start.
  if (!hasLoaded) return null;
  return isLoggedIn ? <HeaderSignIn /> : <HeaderLogIn />;
}

const Page = styled(ScrollView)`
  flex: 1;
`;

const Column = styled.View`
  padding: 0 ${HORIZONTAL_PADDING}px ${VERTICAL_PADDING}px;
`;
