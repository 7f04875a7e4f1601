/*
 * Lists the trips found for a voluntary change and lets the traveller filter them, follow their
 * prices or open one. One hook delivers the whole state, and its result is spread into the list's
 * header and its empty view, so these read the same values as the list. Until that hook reports
 * ready, a loader stands in for the list and the booked flight. What an empty list offers depends
 * on whether there were options before filtering.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { LoaderContainer } from '@/design-system/components/containers/LoaderContainer';
import { Column } from '@/design-system/components/flow/cards';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { GeneralLoader } from '@/design-system/components/loaders/GeneralLoader';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { RERAVOZOZ } from '@/telemetry/screens/boundaries';
import { FilterBar } from '../filters/FilterBar';
import { HeaderIrops } from '../shell/HeaderIrops';
import { IropsBoundary } from '../shell/IropsBoundary';
import { OrderBy } from '../store/filterIropsSlice';
import { FlightOptionCard } from './FlightOptionCard';
import { OriginalFlightModal } from './OriginalFlightModal';
import { TrackPrices } from './TrackPrices';
import { useRecommendedFlights } from './useRecommendedFlights';

/** The new trips that the airline offers for the traveller's wishes. */
export function RecommendedFlights() {
  // Empty strings count as missing here too, because || replaces them with the dash.
  const { lastName, reservationCode } = useFlightDetail().currentFlight;
  return (
    <IropsBoundary
      boundaryType={RERAVOZOZ.RECOMMENDED_FLIGHT}
      errorData={{ lastName: lastName || '-', reservationCode: reservationCode || '-' }}
    >
      <Options />
    </IropsBoundary>
  );
}

function Options() {
  const options = useRecommendedFlights();
  // While isReady is false the header also hides its back button and the contact entry. The key of
  // a card comes from joining nested arrays, which flattens them: segments [1, 2] and [3] give
  // "1,2,3". Two options with the same segments in the same order would therefore share a key. The
  // recommended mark belongs to the first card only under the recommended order; under another
  // order the first card is merely the first by that measure.
  const { filter, flights, isReady, isRoundTrip, route, timePassedMessage } = options;
  return (
    <>
      <HeaderIrops
        title="IROPS_TRIP_SELECTION_HEADER_GENERAL"
        subTitle={route}
        showBackButton={isReady}
        hiddeContact={!isReady}
      />
      {isReady ? (
        <>
          <FlatList
            data={flights}
            keyExtractor={({ legs }) => legs.map(({ leg }) => leg.getAllSegmentCodesArray()).join()}
            renderItem={({ index, item }) => (
              <FlightOptionCard
                option={item}
                isRecommended={index === 0 && filter.orderBy === OrderBy.RECOMMENDED}
              />
            )}
            initialNumToRender={3}
            maxToRenderPerBatch={3}
            ItemSeparatorComponent={isRoundTrip ? WideGap : Gap}
            ListHeaderComponent={<ListHeader {...options} />}
            ListEmptyComponent={<EmptyFlightResult {...options} />}
            contentContainerStyle={styles.content}
          />
          <OriginalFlightModal isVoluntary />
        </>
      ) : (
        <LoaderContainer>
          <GeneralLoader descriptionLoading={timePassedMessage} />
        </LoaderContainer>
      )}
    </>
  );
}

/**
 * The header and the empty view take the hook's whole result, so a new field reaches them without
 * more wiring.
 */
type Props = ReturnType<typeof useRecommendedFlights>;

/**
 * The filter bar hangs on hasOptions and not on the number of flights. When filters leave 0
 * flights, the bar stays within reach while the count and the instruction disappear.
 */
function ListHeader({ flights, hasOptions, isRoundTrip, tracked }: Props) {
  return (
    <View style={styles.header}>
      <TextBase
        copyID={
          isRoundTrip ? 'IROPS_MODIFY_TRIP_SELECT_ROUND_TRIP_FLIGHT' : 'IROPS_MODIFY_TRIP_SELECT_NEW_FLIGHT'
        }
        textType="largeTitle3"
        role="heading"
      />
      {hasOptions && <FilterBar />}
      {tracked && <TrackPrices {...tracked} />}
      {flights.length > 0 && (
        <Column $gap={4}>
          <News aria-live="polite">
            <TextBase
              copyID="IROPS_MODIFY_TRIP_RESULTS"
              copyIDOptions={{ count: flights.length }}
              textType="title4"
              role="heading"
            />
          </News>
          <TextBase
            copyID={
              isRoundTrip
                ? 'IROPS_MODIFY_TRIP_INSTRUCTION_ROUND_TRIP'
                : 'IROPS_MODIFY_TRIP_INSTRUCTION_FLIGHT'
            }
            fontColor="TextSeconday"
          />
        </Column>
      )}
    </View>
  );
}

/**
 * FlatList shows this below the header when flights is empty. With hasOptions true, trips exist
 * but the filters hide them, so resetting helps; with it false there is nothing to reveal, and the
 * way on is another search.
 */
function EmptyFlightResult({ changeSearch, hasOptions, resetFilters }: Props) {
  return hasOptions ? (
    <Outcome
      kind="empty"
      icon="SystemPlane24"
      title="IROPS_SORT_NO_RESULTS"
      detail="IROPS_SORT_EXPAND_FILTERS"
    >
      <AppButton appearance="outline" copyID="IROPS_FILTER_RESET" onPress={resetFilters} />
    </Outcome>
  ) : (
    <Outcome
      kind="empty"
      icon="SystemPlane24"
      title="IROPS_MODIFY_TRIP_NOTHING_FOUND"
      detail="IROPS_MODIFY_TRIP_NOTHING_FOUND_DETAIL"
    >
      <AppButton copyID="IROPS_MODIFY_TRIP_CHANGE_SEARCH" onPress={changeSearch} />
    </Outcome>
  );
}

/**
 * Defined outside the component so that their identity is stable. Written inline, they would be
 * new component types on each render, and the separators would be mounted again.
 */
const Gap = () => <View style={styles.gap} />;
const WideGap = () => <View style={styles.wideGap} />;

/**
 * flexGrow lets short content, such as the empty view, fill the height of the list. FlatList puts
 * no separator between the header and the first card, so the header brings its own 16 below.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: 24, paddingHorizontal: HORIZONTAL_PADDING },
  header: { gap: 16, paddingBottom: 16 },
  gap: { height: 16 },
  wideGap: { height: 24 },
});
