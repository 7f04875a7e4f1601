/*
 * Draws the results page of one cabin as a single scrolling list: notices and the calendar in the
 * header, a limited number of flights, and a footer that shows more of them. Pages share the
 * scroll animations that drive the departure bar, so only the page on show, and only if its list
 * is long enough, is connected to them. Its data comes from the results handed in; the page itself
 * keeps just the number of cards it may draw. When nothing is listed, the reason decides which
 * message and which way out are offered.
 */
import type { Ref } from 'react';
import { useEffect, useRef, useState } from 'react';
import type { Text } from 'react-native';
import { Animated, FlatList, StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Alert } from '@/design-system/components/alerts/Alert';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { useBarHeight } from '@/design-system/components/containers/AboveBar';
import { Column } from '@/design-system/components/flow/cards';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { Breakpoint, useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { getCabinConfig } from '../fares/cabins';
import { isDiscountActiveForFlights } from '../fares/Flights';
import { useChosenFlights } from '../funnel/FlightOptionsProvider';
import { FlightDetail } from './card/FlightDetail';
import { SevenDayCalendar } from './days/SevenDayCalendar';
import { DepartureBar, FlightDateList, FlightListCollapsed, FlightListSelected } from './directions';
import type { FlightOffer } from './filters/filters';
import { NO_FILTERS } from './filters/filters';
import type { FlightOptionsAnimations } from './useFlightOptionsAnimations';
import type { Results } from './useFlightOptionsController';

/**
 * Keyed by the values of `couponError`, which picks its notice directly; a new kind of error needs
 * an entry here.
 */
export const COUPON_NOTICES = {
  PROMOTION_CODE_NOT_VALID: 'BKN_FLIGHTRESULTS_COUPON_NOT_VALID',
  PROMOTION_CODE_VALID_BUT_NO_DISCOUNTS_APPLIED: 'BKN_FLIGHTRESULTS_COUPON_NO_DISCOUNT',
} as const;

/**
 * Both the first portion of cards and what each press on the button adds.
 */
const AT_A_TIME = 10;

/**
 * Made once, outside the component: made during a render it would be a new type each time, and
 * React would remount the list and lose its scroll position. The animated version lets `onScroll`
 * take an animated event.
 */
const FlightList = Animated.createAnimatedComponent(FlatList<FlightOffer>);

interface CabinFlightsProps {
  animations: FlightOptionsAnimations;
  cabinKey: string;
  flights: FlightOffer[];
  /** A page draws no cards before it has been looked at. */
  isShown: boolean;
  results: Results;
  openFiltersModal: () => void;
  /** Given to the page on show. */
  titleRef?: Ref<Text>;
}

/** The page of one cabin: the direction and its days, then its flights. */
export function CabinFlights(props: CabinFlightsProps) {
  const { animations, cabinKey, flights, isShown, openFiltersModal, results, titleRef } = props;
  const { onScroll, scrollViewRef } = useCabinFlights(props);
  const { countFilter, couponError, currencyCode, filters, flightType, hasMalformed } = results;
  const { isDepartureGone, isReturn, isRoundTrip, noFlights } = results;
  const bottom = useBarHeight();
  // Zero means that the page has not been looked at yet. It does not return to zero, so a page
  // keeps its cards after the traveller moves to another cabin.
  const [limit, setLimit] = useState(0);
  // Set during the render, so React starts over with the new limit before it draws the children.
  // The test for zero is what stops this from repeating without end.
  if (isShown && limit === 0) setLimit(AT_A_TIME);
  // When the search found nothing, the offers handed in are ignored, and the header, the footer
  // and the empty message all go by this list.
  const listed = noFlights ? [] : flights;
  // Each flight is reduced to the fare of its own offer, so that a discount on another fare of the
  // same flight does not bring up the notice. The whole list counts, including the cards not drawn
  // yet.
  const isDiscounted = isDiscountActiveForFlights(listed.map(({ fare, flight }) => flight.withFares([fare])));
  // Used for a round trip only; a one-way search has its own wording in the header.
  const roundTripNote = isReturn ? 'BKN_FLIGHTRESULTS_PRICE_RETURN' : 'BKN_FLIGHTRESULTS_PRICE_PASSENGER_RT';

  const header = (
    <Header $gap={12}>
      <CabinWords cabinKey={cabinKey} cabins={results.rules.cabins} />
      {isReturn && <FlightListSelected currencyCode={currencyCode} />}
      <FlightDateList {...{ countFilter, isReturn, noFlights, openFiltersModal, titleRef }} />
      <SevenDayCalendar
        {...{ cabinKey, flightType, noFlights }}
        // What another day adds to the chosen departure, only its own search can tell.
        showPrices={!isReturn && filters.priceWithTUA && !results.hasDiscount}
      />
      {couponError && <Alert alertType="warning" copyID={COUPON_NOTICES[couponError]} textType="body3" />}
      {isDiscounted && <Alert alertType="completed" copyID="BKN_FLIGHTRESULTS_COUPON_INCLUDED" />}
      {hasMalformed && <Alert alertType="warning" copyID="BKN_FLIGHTRESULTS_SOME_MISSING" textType="body3" />}
      {listed.length > 0 && (
        <Alert
          alertType="info"
          fontColor="TextSeconday"
          copyID={isRoundTrip ? roundTripNote : 'BKN_FLIGHTRESULTS_PRICE_PASSENGER'}
        />
      )}
      {!filters.priceWithTUA && <Alert alertType="warning" copyID="BKN_FLIGHTRESULTS_WITHOUT_TUA" />}
    </Header>
  );

  // With 23 flights the limit goes 10, 20, 30. At 20 the button is still there; at 30 all 23 are
  // drawn and the closing words replace it. An empty list has no footer, which makes this false,
  // hence the `|| null` where it is used.
  const footer = listed.length > 0 && (
    <Footer $gap={16}>
      {listed.length > limit ? (
        <AppButton
          appearance="text"
          copyID="BKN_FLIGHTRESULTS_SHOW_MORE"
          onPress={() => setLimit(limit + AT_A_TIME)}
        />
      ) : (
        <TextBase copyID="BKN_FLIGHTRESULTS_NO_MORE_FLIGHTS" fontColor="TextSeconday" align="center" />
      )}
      {isRoundTrip && !isReturn && <FlightListCollapsed />}
    </Footer>
  );

  // The list gets no data while the limit is zero, even if there are flights, so the empty message
  // depends on `listed` and not on the data. A fare id has to be unique within the page, as it is
  // the key of its card. The bottom padding adds the height of the bar, so that the last item can
  // scroll clear of it: a bar of 80 gives 104.
  return (
    <Page>
      <FlightList
        ref={scrollViewRef}
        onScroll={onScroll}
        scrollEventThrottle={16}
        data={listed.slice(0, limit)}
        keyExtractor={({ fare }) => String(fare.fareId)}
        renderItem={({ item: { fare, flight } }) => (
          <FlightDetail item={flight} {...{ cabinKey, currencyCode, fare, isDepartureGone, isRoundTrip }} />
        )}
        ListHeaderComponent={header}
        ListEmptyComponent={listed.length === 0 ? <NoFlights {...results} /> : null}
        ListFooterComponent={footer || null}
        contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}
      />
      <DepartureBar {...{ animations, currencyCode, isReturn }} />
    </Page>
  );
}

/** What the cabin is, in the CMS's words. */
function CabinWords({ cabinKey, cabins }: { cabinKey: string; cabins: Results['rules']['cabins'] }) {
  const { description, title } = getCabinConfig(cabinKey, false, cabins);
  // With only one of the two texts, that one is drawn without the separator. The separator begins
  // with a non-breaking space, which keeps the dot on the line of the title.
  if (!title && !description) return null;
  return (
    <TextBase fontColor="TextSeconday">
      <TextBase copyID={asIs(title)} textType="footnote" />
      {title && description && '\u00a0· '}
      <TextBase copyID={asIs(description)} fontColor="TextSeconday" />
    </TextBase>
  );
}

/**
 * Decides whether this page drives the shared animations, and resets them when it stops doing so.
 */
function useCabinFlights({
  animations,
  flights,
  isShown,
  results: { isReturn, isRoundTrip },
}: CabinFlightsProps) {
  const scrollViewRef = useRef<FlatList<FlightOffer>>(null);
  // A large breakpoint lowers the threshold by one: a round trip goes from 2 to 1, a one-way
  // search from 3 to 2.
  const isLarge = useBreakpoint() === Breakpoint.high;
  // A list that hardly scrolls would leave the bar halfway in.
  const flightNumberToScroll = (isRoundTrip ? 2 : 3) - (isLarge ? 1 : 0);
  // The number must be exceeded: on a smaller breakpoint, a round trip's departure page with 2
  // flights is not followed and one with 3 is. A return page is followed however few flights it
  // has.
  const isFollowed = isShown && (isReturn || flights.length > flightNumberToScroll);

  // The pages share one offset, so each starts at its top.
  useEffect(() => {
    if (!isFollowed) return;
    // Jumps without animation, as an animated scroll would itself send events to the shared
    // offset.
    scrollViewRef.current?.scrollToOffset({ offset: 0, animated: false });
    // Returned as the cleanup, so it runs when the page is no longer followed, when `animations`
    // changes and on unmount. It is handed over as a bare function and must work without its
    // object.
    return animations.reset;
  }, [animations, isFollowed]);

  // A page that is not followed gets no handler, so its scrolling cannot move the bar for another
  // page.
  return { onScroll: isFollowed ? animations.handleScroll : undefined, scrollViewRef };
}

/**
 * The order of the cases matters: an empty search comes before the filters, since clearing them
 * could not bring up any flight.
 */
function NoFlights({ countFilter, noFlights, setFilters }: Results) {
  const { setIsEditSearchOpen } = useChosenFlights();
  if (noFlights)
    return (
      <Outcome
        kind="empty"
        icon="SystemPlane24"
        title="BKN_FLIGHTRESULTS_NO_FLIGHTS"
        detail="BKN_FLIGHTRESULTS_NO_FLIGHTS_DESC"
      >
        <AppButton
          appearance="outline"
          copyID="BKN_FLIGHTRESULTS_EDIT_SEARCH"
          onPress={() => setIsEditSearchOpen(true)}
        />
      </Outcome>
    );
  // The search has flights, but none for this page, and no filter is counted as the cause. There
  // is nothing to clear, so no button is offered.
  if (countFilter === 0)
    return (
      <Outcome
        kind="empty"
        icon="SystemPlane24"
        title="BKN_FLIGHTRESULTS_NO_CABIN"
        detail="BKN_FLIGHTRESULTS_NO_CABIN_DESC"
      />
    );
  // What is left is an empty list with filters set, and clearing them all may fill it again.
  return (
    <Outcome kind="empty" icon="SystemPlane24" title="BKN_FLIGHTRESULTS_NO_FLIGHTS_WITH_FILTER">
      <AppButton appearance="outline" copyID="BKN_FILTERS_CLEAR_ALL" onPress={() => setFilters(NO_FILTERS)} />
    </Outcome>
  );
}

/**
 * `flexGrow` lets the content fill the height of the list when there is little in it, while longer
 * content still scrolls.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: HORIZONTAL_PADDING } });

/**
 * Clips what is drawn beyond the edges of the page, so that nothing of it shows over its
 * neighbours.
 */
const Page = styled.View`
  flex: 1;
  overflow: hidden;
`;

const Header = styled(Column)`
  padding: 8px 0 12px;
`;

const Footer = styled(Column)`
  padding-top: 8px;
`;
