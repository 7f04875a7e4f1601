import type { ReactElement } from 'react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList } from 'react-native';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { LazyPart } from '@/design-system/components/screens/LazyScreen';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { MyTripCardInitial } from './card/MyTripCardInitial';
import { EmptyTrips } from './EmptyTrips';

interface AddedTrip {
  /** Code of a trip that is to come into view. */
  addedTrip: string;
  onAddedTripShown: () => void;
}

interface TripListProps extends AddedTrip {
  trips: FlightDetail[];
  isPast?: boolean;
  header?: ReactElement;
}

const FIRST_CARDS = 4;

/** The modal that has added the trip is on its way out until then, and the list beneath can't scroll. */
const REVEAL_DELAY = 400;

/** Brings a trip into view that was added somewhere down the list. */
function useReveal(index: number, onRevealed: () => void) {
  const list = useRef<FlatList<FlightDetail>>(null);
  const reveal = useEffectEvent(() => {
    list.current?.scrollToIndex({ index, viewOffset: GAP_SIZE });
    onRevealed();
  });
  useEffect(() => {
    if (index < 0) return undefined;
    const timer = setTimeout(() => reveal(), REVEAL_DELAY);
    return () => clearTimeout(timer);
  }, [index]);

  return {
    ref: list,
    // Cards that were never on show have no place yet: this comes close to it.
    onScrollToIndexFailed: (missed: { averageItemLength: number; index: number }): void =>
      list.current?.scrollToOffset({ offset: missed.averageItemLength * missed.index }),
  };
}

function TripList({ addedTrip, header, isPast = false, onAddedTripShown, trips }: TripListProps) {
  const index = trips.findIndex(({ reservationCode }) => reservationCode === addedTrip);
  const reveal = useReveal(index, onAddedTripShown);
  return (
    <FlatList
      {...reveal}
      data={trips}
      keyExtractor={({ reservationCode }) => reservationCode}
      renderItem={({ item }) => <MyTripCardInitial reservation={item} isPastReservation={isPast} />}
      initialNumToRender={FIRST_CARDS}
      windowSize={5}
      // One card at a time keeps the scrolling smooth on a slow phone.
      maxToRenderPerBatch={1}
      ListHeaderComponent={header ?? <SpacerStyled spacing={2} />}
      ListFooterComponent={<SpacerStyled spacing={3} />}
    />
  );
}

interface MyActiveTripsProps extends AddedTrip {
  allFlights: FlightDetail[];
  hasActiveTrips: boolean;
  header: ReactElement;
  onAddTrip: () => void;
}

export const MyActiveTrips = ({
  addedTrip,
  allFlights,
  hasActiveTrips,
  header,
  onAddedTripShown,
  onAddTrip,
}: MyActiveTripsProps) =>
  hasActiveTrips ? (
    <>
      <TripList
        trips={allFlights}
        addedTrip={addedTrip}
        onAddedTripShown={onAddedTripShown}
        header={header}
      />
      <Invitation added={allFlights.find(({ reservationCode }) => reservationCode === addedTrip)} />
    </>
  ) : (
    <>
      {header}
      <EmptyTrips
        title="TH_MY_TRIPS_EMPTY_TITLE"
        description="TH_MY_TRIPS_EMPTY_DESC"
        onAddTrip={onAddTrip}
      />
    </>
  );

const loadInvitation = () => import('@/account/join/EnrollmentBottomSheet');

/** Stays with the trip that was added last: the list forgets which it was once it has been seen. */
function Invitation({ added }: { added?: FlightDetail }) {
  const [addedTrip, setAddedTrip] = useState(added);
  if (added && added !== addedTrip) setAddedTrip(added);
  return addedTrip && <LazyPart name="EnrollmentBottomSheet" load={loadInvitation} props={{ addedTrip }} />;
}

interface MyPastTripsProps extends AddedTrip {
  allPastFlights: FlightDetail[];
  hasPastTrips: boolean;
}

export const MyPastTrips = ({
  addedTrip,
  allPastFlights,
  hasPastTrips,
  onAddedTripShown,
}: MyPastTripsProps) =>
  hasPastTrips ? (
    <TripList trips={allPastFlights} addedTrip={addedTrip} onAddedTripShown={onAddedTripShown} isPast />
  ) : (
    <EmptyTrips title="TH_MY_TRIPS_NO_PAST_TITLE" description="TH_MY_TRIPS_NO_PAST_DESC" />
  );
