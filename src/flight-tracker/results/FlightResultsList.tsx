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
import type { TrackerParams } from '../routes';
import { useFollowedFlights, useWatchAction } from './useWatchList';

interface FlightResultsListProps {
  /** The followed flights instead of those that were found. */
  isWatchList?: boolean;
  isError?: boolean;
  handleFetch?: () => void;
}

/** One card for each flight. */
export function FlightResultsList({
  isWatchList = false,
  isError = false,
  handleFetch,
}: FlightResultsListProps) {
  const { flights, openFlight } = useFlightResultsListController(isWatchList);
  if (isError) return <ErrorHandlerRetry onRefresh={() => handleFetch?.()} />;
  if (flights.length === 0) {
    return isWatchList ? null : (
      <NoFlights title="CKI_FLIGHTSTATUS_WE_ARE_SORRY" text="CKI_FLIGHTSTATUS_FLIGHT_NO_TRACKED" />
    );
  }
  return (
    <CardsContainer role="list">
      {flights.map((flight) => (
        <Result key={flight.segmentCode} flight={flight} onOpen={() => openFlight(flight.segmentCode)} />
      ))}
    </CardsContainer>
  );
}

function Result({ flight, onOpen }: { flight: FoundFlight; onOpen: () => void }) {
  const { isWatched, toggle } = useWatchAction(flight);
  return (
    <FlightInfo
      {...flight}
      role="listitem"
      isActiveAction={!isWatched}
      handleAction={toggle}
      handleDetail={onOpen}
    />
  );
}

export function useFlightResultsListController(isWatchList: boolean) {
  const navigation = useNavigation<TrackerParams>();
  const { params } = useRoute<TrackerParams, 'FlightTrackerList'>();
  const collection = useFlightTrackerContext().data();
  const { flights: found, info, selectedDate } = useCollection(collection);
  const followed = useFollowedFlights().map(named);

  return {
    flights: isWatchList ? followed : found,
    openFlight: (segmentCode: string): void => {
      if (isWatchList) collection.addWatchListData(followed);
      collection.selectFlightData(segmentCode);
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

const Title = styled(TextBase)`
  margin-top: 16px;
`;
