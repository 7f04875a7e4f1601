/*
 * Draws the card of the review: the flights, a row for each confirmed passenger and a row for each
 * one left. ConfirmedCard is for outcomes in which somebody got through, LeftCard for those in
 * which nobody did, and both take their unconfirmed rows from leftRows. A confirmed passenger may
 * still lack some flight, so the rows compare the flights left with those that were asked for. The
 * destination picture is kept for the case in which nothing is missing for anybody.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { formatDateReravoZoz } from '@/core/dates/tripLabels';
import { useMinute } from '@/core/dates/useMinute';
import { Alert } from '@/design-system/components/alerts/Alert';
import { CardList, Column, Row, Texts } from '@/design-system/components/flow/cards';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { LegEnds } from '@/reservation/leg-card/flight/LegEnds';
import { endWordsOf } from '@/reservation/leg-card/legWords';
import { FlightsLeft } from '../FlightsLeft';
import { flightsInWords } from '../flightsInWords';
import { PassengerName } from '../passengers/PassengerName';
import type { ConfirmedPassenger } from './outcome';
import type { Review } from './useCheckinReviewController';

/**
 * Used both for the frame and for the drawing in it, so the two must stay equal.
 */
const PICTURE_HEIGHT = 120;

/** The flights, and every chosen passenger with their seat or without a check-in. */
export function ConfirmedCard(review: Review) {
  const { confirmed, currentFlight, currentLegCode, flightsLeftOf, left, segmentCodes } = review;
  const now = useMinute();
  const isStacked = useIsStacked();
  // Zero until the frame has been laid out. The landscape needs a width in points, so it is drawn
  // only after onLayout has reported one.
  const [width, setWidth] = useState(0);
  // May come back empty; the card then leaves out the picture and the flights but still lists the
  // passengers.
  const flights = flightsInWords(now, currentFlight, currentLegCode, segmentCodes);
  // On standby a flight that was not asked for has merely not had its turn.
  const failedOf = (nameNumber: string): string[] =>
    flightsLeftOf(nameNumber).filter(
      (code) => !currentFlight.isCKIBySegment() || segmentCodes.includes(code),
    );
  // Nobody is left and nobody lacks a flight that counts. Suppose a leg has flights A and B, only
  // A was sent and B is still left: with check-in by segment B is ignored and the card is
  // complete, otherwise B counts as failed and the picture is omitted.
  const isComplete =
    left.length === 0 && confirmed.every((each) => failedOf(each.passengerNameNumber).length === 0);
  return (
    <Ticket>
      {isComplete && flights && (
        <Picture onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          {width > 0 && <Landscape airport={flights.arrival.airport} width={width} height={PICTURE_HEIGHT} />}
        </Picture>
      )}
      <CardList>
        {flights && (
          <Flights>
            <LegEnds
              words={{
                departure: endWordsOf(flights.departure, formatDateReravoZoz),
                arrival: endWordsOf(flights.arrival, formatDateReravoZoz),
                dayShift: null,
                duration: '',
                stops: '',
              }}
              flightNumbers={flights.flightNumbers}
              isStacked={isStacked}
            />
          </Flights>
        )}
        {confirmed.map((passenger) => (
          <Confirmed
            key={passenger.passengerNameNumber}
            {...passenger}
            owesPass={
              !passenger.hasBoardingPass &&
              !passenger.isPassUnknown &&
              confirmed.some(({ hasBoardingPass }) => hasBoardingPass)
            }
            failedFlights={failedOf(passenger.passengerNameNumber)}
          />
        ))}
        {leftRows(review)}
      </CardList>
    </Ticket>
  );
}

/** Who was chosen, when none of them is checked in. */
export const LeftCard = (review: Review) => <CardList>{leftRows(review)}</CardList>;

/**
 * A plain function and not a component, so its rows become direct children of whichever CardList
 * calls it.
 */
const leftRows = ({ canRetry, currentFlight, currentLegCode, flightsLeftOf, left }: Review) =>
  left.map(({ passengerNameNumber, why }) => {
    const flights = flightsLeftOf(passengerNameNumber);
    // Tells a partial check-in from none at all. On a leg of two flights, one left means the other
    // is done, so the remaining flight is named; two left means that nothing is done, and the row
    // just says not checked in.
    const hasOtherFlights = flights.length < currentFlight.getSegmentsByLegCode(currentLegCode).length;
    return (
      <Row key={passengerNameNumber}>
        <Texts>
          <PassengerName nameNumber={passengerNameNumber} />
          {hasOtherFlights ? (
            <FlightsLeft segmentCodes={flights} way={canRetry ? 'here' : 'fromTrip'} />
          ) : (
            <Alert alertType="alert" copyID="CKI_CONFIRMATION_NOT_CHECKED_IN" textType="callout1" />
          )}
          {why !== '' && <TextBase copyID={asIs(why)} fontColor="TextSeconday" />}
        </Texts>
      </Row>
    );
  });

interface ConfirmedProps extends ConfirmedPassenger {
  /**
   * Empty when every flight that counts is checked in; the row then shows the completed line
   * instead of the flights.
   */
  failedFlights: readonly string[];
  /** The pass waits at the counter. The heading does not speak of that, as the others have theirs. */
  owesPass: boolean;
}

/**
 * Shows one confirmed passenger, with the seat on the right when there is something to tell. A
 * seat of '-' means none: on standby it reads STB, otherwise the column is left out. Leading zeros
 * are dropped, so '07C' reads 7C. While it is unknown whether there is a pass, no seat is shown
 * either. The hint about the counter appears only if another passenger does have a pass, as
 * owesPass requires.
 */
function Confirmed(passenger: ConfirmedProps) {
  const { failedFlights, isOnStandby, isPassUnknown, owesPass, passengerNameNumber, seat } = passenger;
  return (
    <Row>
      <Texts>
        <PassengerName nameNumber={passengerNameNumber} />
        {failedFlights.length > 0 ? (
          <FlightsLeft segmentCodes={failedFlights} way="fromTrip" />
        ) : (
          <Alert
            alertType="completed"
            copyID={isOnStandby ? 'CKI_CONFIRMATION_ON_STANDBY' : 'CKI_CHECKINHUB_CKI_COMPLETE'}
            textType="callout1"
            fontColor="TextSuccess"
          />
        )}
        {owesPass && <TextBase copyID="CKI_CONFIRMATION_VISIT_COUNTER_FORBP" fontColor="TextSeconday" />}
      </Texts>
      {/* Whose pass waits at the counter gets the seat there too. */}
      {!isPassUnknown && (isOnStandby || seat !== '-') && (
        <Column>
          <TextBase
            copyID="CKI_CONFIRMATION_SEAT"
            textType="caption1"
            fontColor="TextSeconday"
            align="right"
          />
          <TextBase
            copyID={asIs(isOnStandby && seat === '-' ? 'STB' : seat.replace(/^0+/, ''))}
            textType="title1Semibold"
            align="right"
            hasEqualFigures
          />
        </Column>
      )}
    </Row>
  );
}

const Ticket = styled.View`
  overflow: hidden;
  ${cardGround}
`;

const Flights = styled.View`
  padding: 16px 0;
`;

/**
 * The fixed height holds the place before the width is known, so the flights below do not jump
 * when the landscape appears.
 */
const Picture = styled.View`
  height: ${PICTURE_HEIGHT}px;
`;
