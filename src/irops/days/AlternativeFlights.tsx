/*
 * Shows the flights that could replace a disrupted one, a day at a time. FlightsByDay gets its
 * state from useAlternativeFlights and hands the whole of it to the list's header and to its empty
 * state, so the day tabs, the cards and the messages cannot disagree. Each card looks up its own
 * live offer and opens the details with it. The refund at the foot belongs to the list itself and
 * is there while it loads, fails or stays empty, too.
 */
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { Column, Divider } from '@/design-system/components/flow/cards';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { FareFamilyIconText } from '@/reservation/leg-card/fare-family/FareFamilyIconText';
import { ReravoZozComponent } from '@/reservation/leg-card/ReravoZozComponent';
import { IROPS } from '@/telemetry/screens/boundaries';
import { OfferHeader } from '../alternatives/OfferHeader';
import { useLiveOffer } from '../alternatives/useLiveOffer';
import { OriginalFlightModal } from '../change/OriginalFlightModal';
import { useLegDetails } from '../change/useLegDetails';
import { DayTabs } from '../filters/DayTabs';
import { FilterBar } from '../filters/FilterBar';
import { ButtonRefund } from '../refund/ButtonRefund';
import { IropsBoundary } from '../shell/IropsBoundary';
import { useAlternativeFlights } from './useAlternativeFlights';

/** Other flights for a disrupted one, day by day. */
export function AlternativeFlights() {
  // The header stands outside the list, so it does not scroll away with the flights.
  return (
    <IropsBoundary boundaryType={IROPS.ALTERNATIVE_FLIGHTS}>
      <OfferHeader title="CKI_FLIGHTSTATUS_SEARCH_FLIGHTS" />
      <FlightsByDay />
    </IropsBoundary>
  );
}

function FlightsByDay() {
  // Call this hook once for the screen and pass the result down: a second call would have its own
  // isReady and its own effects, and could start a search of its own.
  const list = useAlternativeFlights();
  return (
    <>
      <FlatList
        data={list.flights}
        keyExtractor={({ leg }) => leg.getAllSegmentCodesArray().join()}
        renderItem={({ item }) => (
          <FlightItemAlternativeFlights offer={item} isBestMatch={list.isBestMatch(item)} />
        )}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={<ListHeader {...list} />}
        ListEmptyComponent={<NoFlights {...list} />}
        ListFooterComponent={<RefundAlternativeFlights />}
        contentContainerStyle={styles.content}
      />
      <OriginalFlightModal />
    </>
  );
}

/**
 * Derived from the hook, so whatever it returns reaches the header and the empty state without
 * being declared again.
 */
type Props = ReturnType<typeof useAlternativeFlights>;

function ListHeader({ chooseDay, day, days }: Props) {
  return (
    <View style={styles.header}>
      <Column $gap={4}>
        <TextBase copyID="IROPS_ALTERNATE_SELECT" textType="largeTitle3" role="heading" />
        <TextBase copyID="IROPS_ALTERNATIVE_FLIGHT_TEXT" fontColor="TextSeconday" />
      </Column>
      <DayTabs label="IROPS_FILTER_SCREEN_DAY_OUT" days={days} chosen={day} onChoose={chooseDay} />
      <FilterBar />
    </View>
  );
}

interface FlightItemProps {
  offer: LegEntry;
  isBestMatch: boolean;
}

/** One of the flights. It is taken in its details, which a press anywhere on the card opens. */
function FlightItemAlternativeFlights({ isBestMatch, offer }: FlightItemProps) {
  const openDetails = useLegDetails();
  // Until there is a live offer, the one from the search stands in. The card and the details both
  // get this same flight, so what opens is what was shown.
  const { flight = offer } = useLiveOffer(offer);
  return (
    // Screen readers and keyboards use the link within the card instead.
    <Pressable
      accessible={false}
      tabIndex={-1}
      role="none"
      onPress={() => openDetails(flight, { isAlternative: true })}
    >
      <ReravoZozComponent
        legInfo={flight}
        indexOfLeg={0}
        disableIropsCurrenFlight
        isAlternativeFlightView
        isBestMatch={isBestMatch}
        showBasicInfo
        underlineDetails
      >
        <FareFamilyIconText fareFamily={flight.leg.fareFamily} modalStackBehavior="push" underlineFares />
      </ReravoZozComponent>
    </Pressable>
  );
}

/** About as high as a card. */
const CARD_HEIGHT = 210;

/**
 * Rendered when the list has no flights, for one of four reasons, and the order of the checks
 * tells them apart. Loading comes first, so that a retry after a failure shows the placeholder and
 * not the old error. The failure has to come before the question about the day, as a failed search
 * may leave no flights and would otherwise read as an empty day.
 */
function NoFlights(list: Props) {
  const { hasFailed, hasFlightsOfDay, isHemmedIn, isLoading, resetFilters, searchAgain } = list;
  if (isLoading) return <Skeleton width="100%" height={CARD_HEIGHT} borderRadius={CORNER_RADIUS} />;
  if (hasFailed) return <ScreenNotLoaded title="IROPS_ALTERNATIVE_FAILED" retry={searchAgain} />;
  // hasFlightsOfDay looks at the flights before filtering. If isHemmedIn holds, another flight of
  // the trip is in the way, and the text says so.
  if (!hasFlightsOfDay)
    return (
      <Outcome
        kind="empty"
        icon="SystemPlane24"
        title="IROPS_ALTERNATIVE_NO_DAY"
        detail={isHemmedIn ? 'IROPS_OTHER_FLIGHT_TOO' : 'IROPS_ALTERNATIVE_NO_DAY_DETAIL'}
      />
    );
  // From here on the day does have flights, but the filters hide them all: with three found and
  // none passing, the way out is to reset the filters, not to choose another day.
  return (
    <Outcome
      kind="empty"
      icon="SystemPlane24"
      title="IROPS_SORT_NO_RESULTS"
      detail="IROPS_SORT_EXPAND_FILTERS"
    >
      <AppButton appearance="outline" copyID="IROPS_FILTER_RESET" onPress={resetFilters} />
    </Outcome>
  );
}

const RefundAlternativeFlights = () => (
  <View style={styles.refund}>
    <Divider />
    <TextBase copyID="IROPS_ALTERNATIVE_NO_RESULTS" textType="body2" />
    <ButtonRefund screen={IROPS.ALTERNATIVE_FLIGHTS} />
  </View>
);

/**
 * Defined once, outside the component: a function created while rendering would be a new component
 * type each time, and React would mount every gap anew.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * flexGrow lets the content fill the height of the list even when there are few flights or none.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: 24, paddingHorizontal: HORIZONTAL_PADDING },
  header: { gap: 16, paddingBottom: 16 },
  gap: { height: 8 },
  refund: { gap: 16, paddingTop: 40 },
});
