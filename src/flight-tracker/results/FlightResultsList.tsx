/*
 * Shows flights as a list of cards, either those a search has found or those the traveller
 * follows, with a retry or an empty notice in their place when needed. The controller picks the
 * source and opens a flight on the map; each card takes its follow action from the watch list.
 * While the cards are laid out, the list can report once where the next departure stands, so that
 * the owner can scroll to it.
 */
import type { ComponentProps } from 'react';
import { useState } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { ErrorHandlerRetry } from '@/design-system/components/errors/ErrorHandlerRetry';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { FlightInfo } from '../card/FlightInfo';
import { useFlightTrackerContext } from '../FlightTrackerContext';
import type { FoundFlight } from '../model/FlightTrackerCollectionUIModel';
import { named, useCollection } from '../model/FlightTrackerCollectionUIModel';
import { nextToLeave } from '../model/flightProgress';
import type { TrackerParams } from '../routes';
import { useFollowedFlights, useWatchAction } from './useWatchList';

interface FlightResultsListProps {
  /** The followed flights instead of those that were found. */
  isWatchList?: boolean;
  isError?: boolean;
  handleFetch?: () => void;
  /** Told once how far down the list the next flight to leave stands, where others have left before it. */
  onNextDeparture?: (offset: number) => void;
}

/** One card for each flight. */
export function FlightResultsList({
  isWatchList = false,
  isError = false,
  handleFetch,
  onNextDeparture,
}: FlightResultsListProps) {
  const { flights, openFlight } = useFlightResultsListController(isWatchList);
  // Checked before emptiness, so that a failed search offers a retry and does not claim that no
  // flight exists.
  if (isError) return <ErrorHandlerRetry onRefresh={() => handleFetch?.()} />;
  if (flights.length === 0) {
    // An empty watch list draws nothing here, which leaves the notice to whoever shows the list.
    return isWatchList ? null : (
      <NoFlights title="CKI_FLIGHTSTATUS_WE_ARE_SORRY" text="CKI_FLIGHTSTATUS_FLIGHT_NO_TRACKED" />
    );
  }
  return <Cards flights={flights} openFlight={openFlight} onNextDeparture={onNextDeparture} />;
}

interface CardsProps extends Pick<FlightResultsListProps, 'onNextDeparture'> {
  flights: readonly FoundFlight[];
  openFlight: (segmentCode: string) => void;
}

function Cards({ flights, onNextDeparture, openFlight }: CardsProps) {
  // As it was when the list opened: later the traveller has scrolled by themselves.
  const [next, setNext] = useState(() => nextToLeave(Date.now(), flights));
  // The first card gets no layout handler, since a list that opens at its top needs no scrolling
  // to it.
  return (
    <CardsContainer role="list">
      {flights.map((flight, index) => (
        <Result
          key={flight.segmentCode}
          flight={flight}
          onOpen={() => openFlight(flight.segmentCode)}
          onLayout={
            onNextDeparture && index > 0 && flight.segmentCode === next
              ? ({ nativeEvent }) => {
                  // The position is known only after layout, and is measured from the top of the
                  // cards' container.
                  onNextDeparture(nativeEvent.layout.y);
                  // Drops the handler with the next render, so a later layout change does not move
                  // the list under the traveller again.
                  setNext(undefined);
                }
              : undefined
          }
        />
      ))}
    </CardsContainer>
  );
}

interface ResultProps extends Pick<ComponentProps<typeof FlightInfo>, 'onLayout'> {
  flight: FoundFlight;
  onOpen: () => void;
}

function Result({ flight, onLayout, onOpen }: ResultProps) {
  // For a flight that has passed and is not followed, toggle is undefined and the card gets no
  // action.
  const { isWatched, toggle } = useWatchAction(flight);
  return (
    <FlightInfo
      {...flight}
      onLayout={onLayout}
      role="listitem"
      isActiveAction={!isWatched}
      handleAction={toggle}
      handleDetail={onOpen}
    />
  );
}

/**
 * Needs the FlightTrackerList route and the tracker's context around it. Both sources are read on
 * each render, because hooks cannot depend on isWatchList.
 */
export function useFlightResultsListController(isWatchList: boolean) {
  const navigation = useNavigation<TrackerParams>();
  const { params } = useRoute<TrackerParams, 'FlightTrackerList'>();
  const collection = useFlightTrackerContext().data();
  const { flights: found, info, selectedDate } = useCollection(collection);
  const followed = useFollowedFlights().map(named);

  return {
    flights: isWatchList ? followed : found,
    openFlight: (segmentCode: string): void => {
      // Followed flights come from the store and need not be among those found, so they are handed
      // to the collection before one is selected by its code.
      if (isWatchList) collection.addWatchListData(followed);
      collection.selectFlightData(segmentCode);
      // Describes the search by number that led here. It is passed on only for found flights and
      // only when there is a number: a search by route leaves flightNumber empty, and the map then
      // gets just formParams.
      const byNumber = {
        searchByNumber: true,
        numResults: found.length,
        airlineCode: params?.airlineCode,
        departureDate: selectedDate,
        flight: info.flightNumber,
      };
      navigation.navigate('FlightTrackerMap', {
        ...(!isWatchList && info.flightNumber !== '' && byNumber),
        formParams: isWatchList ? { isWatchList } : { ...params },
      });
    },
  };
}

/** Stands where a list has no flight to show. */
export function NoFlights({ title, text }: { title: Copy; text: Copy }) {
  return (
    <Empty>
      <CustomIcon name="EmptyFlightResultIcon" />
      <Title copyID={title} textType="title4" align="center" role="heading" />
      <TextBase copyID={text} fontColor="TextSeconday" align="center" />
    </Empty>
  );
}

const CardsContainer = styled.View`
  gap: 16px;
`;

const Empty = styled.View`
  align-items: center;
  gap: 8px;
  padding: 32px 20px;
`;

/**
 * Together with the container's gap of 8, the title stands 24 below the icon.
 */
const Title = styled(TextBase)`
  margin-top: 16px;
`;
