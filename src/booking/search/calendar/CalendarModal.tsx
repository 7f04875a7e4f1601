/*
 * Lets the traveller choose the travel dates in a modal and writes them to the search only on
 * saving. The controller keeps a draft of the dates in local state, which taps and the clear
 * button change. The same draft feeds the calendar, the date fields and the check that enables
 * saving. Leaving by the cross therefore drops the draft and touches nothing else.
 */
import { useEffect, useState } from 'react';
import styled, { useTheme } from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { formatDate } from '@/core/dates/bookingLabels';
import { useMinute } from '@/core/dates/useMinute';
import { closeScreen } from '@/core/navigation/leaveScreen';
import type { ModalProps } from '@/core/navigation/registry';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { useAppSelector } from '@/core/store/hooks';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card, Texts } from '@/design-system/components/flow/cards';
import { FlowFooter } from '@/design-system/components/flow/FlowScreen';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useEditedSearch } from '../editCopy';
import { DepartureReturnLabel } from '../header/DepartureReturnLabel';
import { PickerScreen } from '../PickerScreen';
import { Calendar } from './Calendar';
import { bookableFrom, NO_DATES, todayAt, withDay } from './days';

const CAL_INPUTS_FONT_SCALING = 1;

/** The day of a one-way trip, or the two of a round trip. Nothing changes until they are saved. */
export function CalendarModal(props: ModalProps<'BOOKING_CALENDAR'>) {
  // The calendar object carries the full set of props for Calendar and is spread into it below.
  const { calendar, clearAll, hasDateRange, isSaveDisabled, route, saveDates, tripType } =
    useCalendarModalController(props);
  const { endDate, startDate } = calendar.selectedDates;
  return (
    <PickerScreen
      title={hasDateRange ? 'BKN_CALENDAR_TITLE_DATE_SELECTION' : 'BKN_CALENDAR_TITLE_DATE_SELECTION_OW'}
    >
      <InputsSection>
        <DepartureReturnLabel
          departureIATA={route.departure}
          returnIATA={route.arrival}
          tripType={tripType}
        />
        <Fields as={News} aria-live="polite">
          <DateField
            label="BKN_CALENDAR_DATE_SELECTION_DEPARTURE"
            icon="SystemPlaneTripOverviewDeparture24"
            date={startDate}
          />
          {hasDateRange && (
            <DateField
              label="BKN_CALENDAR_DATE_SELECTION_RETURN"
              icon="SystemPlaneTripOverviewArrival24"
              date={endDate}
            />
          )}
        </Fields>
      </InputsSection>
      <Calendar {...calendar} />
      <FlowFooter>
        <Buttons>
          <AppButton
            appearance="text"
            autoWidth
            copyID="BKN_CALENDAR_CLEAR"
            isDisabled={!startDate}
            onPress={clearAll}
          />
          <Texts>
            <AppButton
              copyID={
                hasDateRange ? 'BKN_CALENDAR_CALL_TO_ACTION_SAVE' : 'BKN_CALENDAR_CALL_TO_ACTION_SAVE_OW'
              }
              isDisabled={isSaveDisabled}
              onPress={saveDates}
            />
          </Texts>
        </Buttons>
      </FlowFooter>
    </PickerScreen>
  );
}

interface DateFieldProps {
  label: Copy;
  icon: 'SystemPlaneTripOverviewDeparture24' | 'SystemPlaneTripOverviewArrival24';
  /**
   * Empty while nothing is chosen.
   */
  date: string;
}

/**
 * Without a date the label stands alone in body size, like a placeholder. With one it shrinks to a
 * caption above the formatted date, and the icon takes the primary colour.
 */
function DateField({ date, icon, label }: DateFieldProps) {
  const { TextPrimary, TextSeconday } = useTheme().colors.Text;
  return (
    <Field>
      <CustomIcon name={icon} color={date ? TextPrimary : TextSeconday} />
      <Texts>
        <TextBase
          copyID={label}
          textType={date ? 'caption1' : 'body1'}
          fontColor="TextSeconday"
          maxFontScaling={CAL_INPUTS_FONT_SCALING}
        />
        {date !== '' && (
          <TextBase textType="body2" maxFontScaling={CAL_INPUTS_FONT_SCALING}>
            {formatDate(date)}
          </TextBase>
        )}
      </Texts>
    </Field>
  );
}

function useCalendarModalController({ navigation, ...copy }: ModalProps<'BOOKING_CALENDAR'>) {
  const { changeRoute, route, search } = useEditedSearch(copy);
  // Worked out anew on each render from useMinute, so the bookable days move on while the modal
  // stays open.
  const today = todayAt(useMinute());
  // Every trip type other than one-way needs two dates.
  const hasDateRange = search.tripType !== BookingTripType.OW;
  // The initial value counts only on the first render, so later changes to the route do not
  // overwrite what was tapped. The dates are compared as text, and an empty departure sorts before
  // today, so it starts without dates too.
  const [selectedDates, setSelectedDates] = useState(
    // A day that has passed meanwhile cannot be saved again.
    route.departureDate < today
      ? NO_DATES
      : { startDate: route.departureDate, endDate: hasDateRange ? route.returnDate : '' },
  );
  const { endDate, startDate } = selectedDates;

  const isTimerOpen = useAppSelector(({ bookingForm }) => bookingForm.isTimerOpen);
  // Once isTimerOpen is set, the modal gives way and its unsaved dates are lost. The focus check
  // keeps it from closing a screen when it is not the one in front.
  useEffect(() => {
    if (isTimerOpen && navigation.isFocused()) closeScreen(navigation);
  }, [isTimerOpen, navigation]);

  // Works from the latest dates and not from those of the last render, so quick taps build on one
  // another. In a round trip, the 10th and then the 3rd give a stay from the 3rd to the 10th.
  const onDateSelected = (day: string): void =>
    setSelectedDates((dates) => withDay(dates, day, hasDateRange));
  return {
    calendar: { ...bookableFrom(today), initialDate: route.departureDate, onDateSelected, selectedDates },
    // Empties only the draft; the dates in the route stay until something is saved.
    clearAll: (): void => setSelectedDates(NO_DATES),
    hasDateRange,
    isSaveDisabled: !startDate || (hasDateRange && !endDate),
    route,
    // The button is disabled until the dates are complete, so startDate is set here, and for a
    // round trip endDate too. The focus check ignores a second quick press while the modal is
    // closing.
    saveDates: (): void => {
      if (!navigation.isFocused()) return;
      // A one-way edit keeps the return of the search, in case the traveller thinks better of it.
      const keepsReturn = copy.isEditMode && !endDate;
      // Leaving returnDate out is not the same as passing it empty. A one-way edit sends only
      // departureDate, whereas a one-way search outside edit mode also sends an empty returnDate.
      changeRoute({ departureDate: startDate, ...(keepsReturn ? {} : { returnDate: endDate }) });
      closeScreen(navigation);
    },
    tripType: search.tripType,
  };
}

const InputsSection = styled.View`
  gap: 12px;
  padding: 16px ${HORIZONTAL_PADDING}px;
`;

const Fields = styled(Card)`
  flex-direction: row;
  gap: 8px;
  min-height: 64px;
  padding: 4px 16px;
`;

/**
 * Fields share the row equally, so the single one of a one-way trip fills it.
 */
const Field = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

const Buttons = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;
