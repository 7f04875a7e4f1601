import styled from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { formatSevenDayCalendar } from '@/core/dates/bookingLabels';
import { isBeforeDateTimeByDays } from '@/core/dates/calendar';
import { useMinute } from '@/core/dates/useMinute';
import { formatPriceCurrency } from '@/core/money/money';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { formatedDateByLanguage } from '@/core/text/text';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { toggleState } from '@/design-system/components/selection/toggleState';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { widthOf } from '@/design-system/components/text/leastWidth';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFrame } from '@/platform/frame';
import { askBeforeExtrasGo } from '../../cart/askBeforeExtrasGo';
import { useProducts } from '../../cart/useProducts';
import { FlightType, StatusEnum } from '../../model/searchAnswer';
import { routeOf } from '../../model/searchForm';
import { useBookingForm, useItineraryActions } from '../../store/bookingForm';
import { useSevenDayCalendar } from './useSevenDayCalendar';

interface SevenDayCalendarProps {
  cabinKey: string;
  flightType: FlightType;
  /** The search has found nothing on the chosen day. */
  noFlights: boolean;
  /** A day's price includes the airport tax, and knows neither a promo code nor a chosen departure. */
  showPrices: boolean;
}

/** The most that its letters grow. */
const LARGEST = 1.25;

/** Size of a price's letters. */
const PRICE_SIZE = 14;

/** The day before, the chosen day and the day after, each with its lowest price. A press searches that day. */
export function SevenDayCalendar(props: SevenDayCalendarProps) {
  const days = useDaysController(props);
  const dayWidth = (useFrame().width - 2 * HORIZONTAL_PADDING) / days.length;
  /** As far as the amount stays in one line. */
  const scaleOf = (price: string): number =>
    Math.max(1, Math.min(LARGEST, dayWidth / (PRICE_SIZE * widthOf(price))));
  return (
    <Strip testID="bknFlightOptions_pnl_containerSevenDayCalendar">
      {days.map(({ date, isLoading, isRuledOut, isSelected, isUnavailable, label, onPress, price }) => {
        const fontColor = isSelected ? 'TextPrimary' : 'TextSeconday';
        const text = { align: 'center', fontColor, maxFontScaling: LARGEST } as const;
        return (
          <Day
            key={date}
            testID="bknFlightOptions_btn_selectItinerary"
            {...toggleState(isSelected)}
            disabled={isRuledOut}
            onPress={onPress}
            $isSelected={isSelected}
          >
            <TextBase
              {...text}
              idTest="bknFlightOptions_lbl_dateFormated"
              textType={isSelected ? 'footnote' : 'body3'}
            >
              {label}
            </TextBase>
            {isUnavailable && <TextBase {...text} copyID="BKN_FLIGHTRESULTS_DATE_UNAVAILABLE" />}
            {!isUnavailable && price && (
              <TextBase
                {...text}
                textType={isSelected ? 'footnote' : 'body3'}
                maxFontScaling={scaleOf(price)}
                hasEqualFigures
              >
                {price}
              </TextBase>
            )}
            {!isUnavailable && isLoading && <Skeleton width={64} height={20} />}
          </Day>
        );
      })}
    </Strip>
  );
}

function useDaysController({ cabinKey, flightType, noFlights, showPrices }: SevenDayCalendarProps) {
  const form = useBookingForm();
  const language = useLanguageCode();
  const now = useMinute();
  const { updateItineraryList } = useItineraryActions();
  const { products } = useProducts();
  const { noPricesSevenDayCalendar } = useStorefront();
  const { calendar, isLoading, selectedDay } = useSevenDayCalendar(cabinKey, flightType);
  const route = routeOf(form);
  const isReturn = flightType === FlightType.INBOUND;
  const hasPrices = showPrices && !noPricesSevenDayCalendar;

  return calendar.map(({ date, known }) => {
    const isSelected = date === selectedDay;
    const isOutOfOrder = isReturn
      ? date < route.departureDate
      : form.tripType === BookingTripType.RT && date > route.returnDate;
    const isRuledOut = isOutOfOrder || (!isSelected && isBeforeDateTimeByDays(now, date));
    return {
      date,
      isLoading: hasPrices && isLoading && !known,
      isRuledOut,
      isSelected,
      isUnavailable: isRuledOut || (isSelected && noFlights) || known?.status === StatusEnum.UNAVAILABLE,
      label: formatedDateByLanguage(formatSevenDayCalendar(date), language),
      onPress: (): void => {
        const day = isReturn ? { returnDate: date } : { departureDate: date };
        if (!isSelected) askBeforeExtrasGo(products, () => updateItineraryList([{ ...route, ...day }]));
      },
      price:
        hasPrices && known?.total !== undefined
          ? formatPriceCurrency(Math.ceil(known.total), 'MXN')
          : undefined,
    };
  });
}

const Strip = styled.View`
  flex-direction: row;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Day = styled(Touchable)<{ $isSelected: boolean }>`
  flex: 1;
  align-items: center;
  justify-content: center;
  margin-bottom: -1px;
  padding: 4px 0 8px;
  border-bottom-width: 2px;
  border-bottom-color: ${({ theme, $isSelected }) => ($isSelected ? theme.colors.Elements.UIRoseAX : 'transparent')};
`;
