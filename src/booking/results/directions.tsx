/*
 * Draws the parts of a results page that name a direction: the list's heading with its filter
 * button, the collapsed return, the card of the chosen departure and the bar over a scrolled list.
 * Titles and days come from one hook over the booking form and the search summary, so heading and
 * bar read alike. The card and the bar also share one total, taken from the departure that the
 * flight options context holds. No state is kept here: presses go to the caller or to that
 * context.
 */
import type { Ref } from 'react';
import { useContext } from 'react';
import type { Text } from 'react-native';
import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { formatFlightDateBooking } from '@/core/dates/bookingLabels';
import { formatPriceCurrency } from '@/core/money/money';
import { formatedDateByLanguage } from '@/core/text/text';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card, Texts } from '@/design-system/components/flow/cards';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextColor } from '@/design-system/components/text/textColor';
import { cardGround } from '@/design-system/theme/cardGround';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { getCabinConfig } from '../fares/cabins';
import { FlightLine } from '../fares/FlightInfoCollapsible';
import { useFareConfiguration } from '../fares/useFareConfiguration';
import { useChosenFlights } from '../funnel/FlightOptionsProvider';
import { routeOf } from '../model/searchForm';
import { useBookingForm } from '../store/bookingForm';
import { useSearchSummary } from './FlightDetailHeader';
import type { FlightOptionsAnimations } from './useFlightOptionsAnimations';
import { BAR_HEIGHT } from './useFlightOptionsAnimations';

// What a page of results says of the direction that is being chosen, and of the other one.

function useDirection(isReturn: boolean) {
  // Callers take selectedDay out and spread what remains onto a TextBase, so a field added to the
  // result becomes a prop of that text unless it is taken out too.
  const language = useLanguageCode();
  const { departureDate, returnDate } = routeOf(useBookingForm());
  // The pair is passed on as it comes for either direction; only the copy key and the day depend
  // on isReturn.
  const { destination, origin } = useSearchSummary();
  return {
    copyID: isReturn ? ('BKN_FLIGHTRESULTS_RT_RETURN' as const) : ('BKN_FLIGHTRESULTS_DEPARTURE' as const),
    copyIDOptions: { destination, origin },
    selectedDay: formatedDateByLanguage(
      formatFlightDateBooking(isReturn ? returnDate : departureDate),
      language,
    ),
  };
}

interface FlightDateListProps {
  /**
   * Printed in the badge as it is; zero draws no badge.
   */
  countFilter: number;
  isReturn: boolean;
  /**
   * True takes the filter button away, and the badge with it, whatever countFilter says.
   */
  noFlights: boolean;
  openFiltersModal: () => void;
  /**
   * Reaches the heading's own text element; the heading is drawn the same without it.
   */
  titleRef?: Ref<Text>;
}

/** The heading of the list, with its day and the filter button. */
export function FlightDateList({
  countFilter,
  isReturn,
  noFlights,
  openFiltersModal,
  titleRef,
}: FlightDateListProps) {
  const { selectedDay, ...title } = useDirection(isReturn);
  return (
    <Line>
      <Texts>
        <TextBase ref={titleRef} {...title} textType="title4" role="heading" />
        <TextBase idTest="bknFlightOptions_lbl_selectedDate" fontColor="TextSeconday">
          {selectedDay}
        </TextBase>
      </Texts>
      {!noFlights && (
        <FilterButton testID="bknFlightOptions_btn_openFilterModal" onPress={openFiltersModal}>
          <CustomIcon name="SystemMasterButton24" testID="bknFlightOptions_icn_iconFilter" />
          <TextBase
            idTest="bknFlightOptions_lbl_filterText"
            copyID="BKN_FLIGHTRESULTS_SEVENDAYCALENDAR_FILTER"
            textType="footnote"
            maxFontScaling={1.4}
          />
          {countFilter > 0 && (
            <Badge>
              <TextBase textType="caption2" fontColor="TextInverse" maxFontScaling={1}>
                {String(countFilter)}
              </TextBase>
            </Badge>
          )}
        </FilterButton>
      )}
    </Line>
  );
}

/** Stands for the return while the departure is being chosen. */
export function FlightListCollapsed() {
  // The argument is fixed, because this block speaks of the return whichever direction the page is
  // choosing. The day it shows is the form's returnDate.
  const { selectedDay, ...title } = useDirection(true);
  return (
    <Waiting testID="bknFlightOptions_pnl_collapsedContainer">
      <TextBase {...title} idTest="bknFlightOptions_lbl_collapsedReturn" textType="body2" />
      <TextBase idTest="bknFlightOptions_lbl_returnDate" fontColor="TextSeconday">
        {selectedDay}
      </TextBase>
    </Waiting>
  );
}

/** The chosen departure above the returns, with the price that theirs add to. A press lists the departures again. */
export function FlightListSelected({ currencyCode }: { currencyCode: string }) {
  // The cabin's name is itself a copy text that goes into another one as an option, so it has to
  // be turned into a plain string during render.
  const translateNow = useTranslate();
  const { isDarkTheme } = useContext(GlobalThemeContext);
  const { outboundRef, selectDepartureFlights } = useChosenFlights();
  const { cabins } = useFareConfiguration();
  // Read without a check, and the flight is used at once by the line and the total below, so this
  // card belongs on the page only when a departure has been chosen.
  const { cabin, flight } = outboundRef;
  return (
    <Touchable testID="bknFlightOptions_btn_selectedFlight" onPress={selectDepartureFlights}>
      <Card>
        <Line>
          <Texts>
            <TextBase
              copyID="BKN_FLIGHTRESULTS_YOUR_DEPARTURE"
              copyIDOptions={{
                cabin: translateNow(asIs(getCabinConfig(cabin, isDarkTheme, cabins).cabinText)),
              }}
              textType="footnote"
            />
          </Texts>
          <TextBase copyID="BKN_FLIGHTRESULTS_CHANGE" textType="footnote" fontColor="TextLinks" />
        </Line>
        <FlightLine flight={flight} />
        <TotalPerPassenger currencyCode={currencyCode} fontColor="TextSeconday" />
      </Card>
    </Touchable>
  );
}

function TotalPerPassenger({ currencyCode, fontColor }: { currencyCode: string; fontColor?: TextColor }) {
  // Needs a chosen departure too, which is why the bar mounts this component only for a return.
  const { cabin, flight } = useChosenFlights().outboundRef;
  // The cheapest fare is sought in the chosen cabin alone, and its totalRT is shown rather than
  // its one-way total. If the flight has no fare in that cabin, the total is undefined and goes to
  // the formatter as such.
  const total = flight.getCheapFareByCabin(cabin, useFareConfiguration().cabins)?.currency.totalRT;
  return (
    <TextBase
      copyID="BKN_FLIGHTRESULTS_ROUND_TRIP_FROM"
      copyIDOptions={{ total: formatPriceCurrency(total, currencyCode) }}
      fontColor={fontColor}
      maxFontScaling={1.3}
    />
  );
}

interface DepartureBarProps {
  /**
   * Only its bar style is used here; the rest serves other parts of the page.
   */
  animations: FlightOptionsAnimations;
  currencyCode: string;
  isReturn: boolean;
}

/** Says again, over a list whose top has been scrolled away, which flights these are and what a return adds to. */
export function DepartureBar({ animations, currencyCode, isReturn }: DepartureBarProps) {
  // The bar repeats what the page already says, so it is hidden from screen readers, which would
  // otherwise meet the same title twice. Its second line is the day for a departure and the total
  // for a return.
  const { selectedDay, ...title } = useDirection(isReturn);
  return (
    <Bar aria-hidden style={animations.bar}>
      <TextBase {...title} textType="footnote" numberOfLines={1} maxFontScaling={1.3} />
      {isReturn ? (
        <TotalPerPassenger currencyCode={currencyCode} />
      ) : (
        <TextBase numberOfLines={1} maxFontScaling={1.3}>
          {selectedDay}
        </TextBase>
      )}
    </Bar>
  );
}

/**
 * Lies over the list without taking room from it, and has to be an Animated.View to accept the
 * animated style. BAR_HEIGHT comes from the animations' module, so both work with one figure; as a
 * minimum it still lets the bar grow with larger letters.
 */
const Bar = styled(Animated.View)`
  position: absolute;
  top: 0;
  right: 0;
  left: 0;
  justify-content: center;
  min-height: ${BAR_HEIGHT}px;
  padding: 4px ${HORIZONTAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.Background.Background5};
`;

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

const FilterButton = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 6px;
  padding: 0 12px;
  ${cardGround}
`;

/**
 * Placed against the filter button, out of whose corner it sticks by 7 of its 20 points. The size
 * is fixed and the radius is half of it, which makes a circle; the number inside must therefore
 * not scale with the system's letters.
 */
const Badge = styled.View`
  position: absolute;
  top: -7px;
  right: -7px;
  align-items: center;
  justify-content: center;
  width: 20px;
  height: 20px;
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.Elements.UIRoseAX};
`;

/**
 * A plain view and not a Touchable: the return cannot be opened from here.
 */
const Waiting = styled.View`
  gap: 2px;
  padding: 12px 16px;
  border-width: 1px;
  border-radius: ${CORNER_RADIUS}px;
  border-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;
