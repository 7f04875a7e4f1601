import { useState } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { formatDateReravoZoz, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { useMinute } from '@/core/dates/useMinute';
import { Alert } from '@/design-system/components/alerts/Alert';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { flightsInWords } from '../flightsInWords';
import { CardList, Column, Row, Texts } from '../parts';
import { PassengerName } from '../passengers/PassengerName';
import type { ConfirmedPassenger } from './outcome';
import type { Review } from './useCheckinReviewController';

const PICTURE_HEIGHT = 120;

/** The flights, and every chosen passenger with their seat or without a check-in. */
export function ConfirmedCard({ confirmed, currentFlight, currentLegCode, left, segmentCodes }: Review) {
  const now = useMinute();
  const [width, setWidth] = useState(0);
  const { arrival, departure, flightNumbers } = flightsInWords(
    now,
    currentFlight,
    currentLegCode,
    segmentCodes,
  );
  return (
    <Ticket>
      {left.length === 0 && (
        <Picture onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          {width > 0 && <Landscape airport={arrival.airport} width={width} height={PICTURE_HEIGHT} />}
        </Picture>
      )}
      <CardList>
        <Row>
          <End {...departure} align="left" />
          <Texts>
            <TextBase
              copyID={asIs(flightNumbers)}
              textType="callout1"
              fontColor="TextSeconday"
              align="center"
            />
          </Texts>
          <End {...arrival} align="right" />
        </Row>
        {confirmed.map((passenger) => (
          <Confirmed
            key={passenger.passengerNameNumber}
            {...passenger}
            owesPass={!passenger.hasBoardingPass && confirmed.some(({ hasBoardingPass }) => hasBoardingPass)}
            isBySegment={currentFlight.isCKIBySegment()}
          />
        ))}
        {left.map((nameNumber) => (
          <Row key={nameNumber}>
            <Texts>
              <PassengerName nameNumber={nameNumber} />
              <Alert alertType="alert" copyID="CKI_CONFIRMATION_NOT_CHECKED_IN" textType="callout1" />
            </Texts>
          </Row>
        ))}
      </CardList>
    </Ticket>
  );
}

const End = ({
  airport,
  align,
  dateTime,
}: {
  airport: string;
  dateTime: string;
  align: 'left' | 'right';
}) => (
  <Column>
    <TextBase copyID={asIs(airport)} textType="footnote" align={align} />
    <TextBase
      copyID={asIs(timeFormatReravoZoz(dateTime))}
      textType="largeTitle4"
      align={align}
      hasEqualFigures
    />
    <TextBase
      copyID={asIs(formatDateReravoZoz(dateTime))}
      textType="caption1"
      fontColor="TextSeconday"
      align={align}
    />
  </Column>
);

interface ConfirmedProps extends ConfirmedPassenger {
  isBySegment: boolean;
  /** The others have theirs, so the heading does not speak of it. */
  owesPass: boolean;
}

function Confirmed(passenger: ConfirmedProps) {
  const { checkinSegmentsFailed, isBySegment, isOnStandby, owesPass, passengerNameNumber, seat } = passenger;
  // On standby a flight without a check-in has merely not had its turn.
  const hasFailedFlights = checkinSegmentsFailed > 0 && !isBySegment;
  return (
    <Row>
      <Texts>
        <PassengerName nameNumber={passengerNameNumber} />
        {hasFailedFlights ? (
          <Alert
            alertType="alert"
            copyID="CKI_CONFIRMATION_FLIGHTS_LEFT"
            copyIDOptions={{ count: checkinSegmentsFailed }}
            textType="callout1"
          />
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
      <Column>
        <TextBase copyID="CKI_CONFIRMATION_SEAT" textType="caption1" fontColor="TextSeconday" align="right" />
        <TextBase
          copyID={asIs(isOnStandby && seat === '-' ? 'STB' : seat.replace(/^0+/, ''))}
          textType="title1Semibold"
          align="right"
          hasEqualFigures
        />
      </Column>
    </Row>
  );
}

const Ticket = styled.View`
  overflow: hidden;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Picture = styled.View`
  height: ${PICTURE_HEIGHT}px;
`;
