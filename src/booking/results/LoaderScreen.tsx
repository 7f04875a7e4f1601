/*
 * Fills the space under the header with a spinner, a line of text and a card that repeats the
 * search. Cities and passengers come from `useSearchSummary`, the dates straight from the booking
 * form. It takes no props and keeps no state, so it follows the form.
 */
import styled from 'styled-components/native';
import { formatDate } from '@/core/dates/bookingLabels';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { Card, Column } from '@/design-system/components/flow/cards';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { GeneralLoader } from '@/design-system/components/loaders/GeneralLoader';
import { TextBase } from '@/design-system/components/text/TextBase';
import { routeOf } from '../model/searchForm';
import { useBookingForm } from '../store/bookingForm';
import { DottedLines } from './card/DetailsCol';
import { useSearchSummary } from './FlightDetailHeader';

/** Stands under the results' header while a search runs, and says which. */
export function LoaderScreen() {
  const form = useBookingForm();
  const { destination, origin, passengersOnReservation } = useSearchSummary();
  const { departureDate, returnDate } = routeOf(form);
  // A one-way trip gives a single date, and `join` then adds no dash; other trips give two dates
  // with a dash between them.
  const dates = form.tripType === BookingTripType.OW ? [departureDate] : [departureDate, returnDate];
  return (
    <Screen testID="bknFlightOptions_pnl_loader">
      <Waiting>
        <GeneralLoader />
        <TextBase
          idTest="bknFlightOptions_lbl_loaderDescription"
          copyID="BKN_FLIGHTRESULTS_SEARCHING"
          textType="title2"
          align="center"
          maxFontScaling={1.5}
        />
      </Waiting>
      <Card>
        <Column $gap={4}>
          <Cities>
            <City textType="body2">{origin}</City>
            <Between>
              <DottedLines />
            </Between>
            <City textType="body2" align="right">
              {destination}
            </City>
          </Cities>
          <TextBase fontColor="TextSeconday" align="center">
            {dates.map(formatDate).join(' – ')}
          </TextBase>
          <TextBase fontColor="TextSeconday" align="center">
            {passengersOnReservation}
          </TextBase>
        </Column>
      </Card>
    </Screen>
  );
}

/**
 * The padding is at the bottom only, so the centred content sits 32px, half of the 64px, above the
 * true middle.
 */
const Screen = styled.View`
  flex: 1;
  justify-content: center;
  gap: 40px;
  padding: 0 ${HORIZONTAL_PADDING}px 64px;
`;

const Waiting = styled.View`
  align-items: center;
`;

/** Long names, or large letters, take a line for each city. */
const Cities = styled.View`
  flex-flow: row wrap;
  align-items: center;
  gap: 4px 12px;
  margin-bottom: 8px;
`;

const City = styled(TextBase)`
  flex-grow: 1;
`;

/**
 * This may grow but not shrink below 48px. With the two 12px gaps, the names must leave 72px free
 * in the row; otherwise the row wraps instead of squeezing the line away.
 */
const Between = styled.View`
  flex: 1 0 48px;
`;
