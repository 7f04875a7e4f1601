import { Image } from 'react-native';
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { TextBase } from '@/design-system/components/text/TextBase';
import { LegStatusBadge } from '@/reservation/leg-card/badges/LegStatusBadge';
import { DelayTimeTHComponent } from '@/reservation/leg-card/flight/DelayTimeTHComponent';
import { FlightProgress } from './FlightProgress';
import type { FlightCard } from './useFlightInfo';

/** The most that the airports' letters grow: each end of the way keeps to one line. */
const LARGEST = 1.3;

export function FlightHeader(card: FlightCard) {
  const { airlineLogo, airplaneName, showStatusTime, status = '', statusLabel } = card;
  const isLate = showStatusTime && status === FLIGHT_STATUS.DELAYED;
  return (
    <Head>
      <Group>
        {airlineLogo !== undefined && <Logo source={airlineLogo} aria-hidden />}
        <TextBase textType="body2">{airplaneName}</TextBase>
      </Group>
      {statusLabel && (
        <LegStatusBadge
          status={status}
          text={statusLabel}
          timeText={isLate ? card.departureDifferenceInMinutesFormat : undefined}
        />
      )}
    </Head>
  );
}

export function FlightCities(card: FlightCard) {
  if (!card.showCityNames) return null;
  const look = {
    textType: 'callout1',
    fontColor: card.fontColor,
    numberOfLines: 1,
    maxFontScaling: LARGEST,
  } as const;
  // Without stops between them a short name leaves its room to a long one.
  const side = card.showIatas ? ({ width: `${card.widthByIatas}%` } as const) : { flexShrink: 1 };
  return (
    <Row>
      <TextBase {...look} style={side}>
        {card.departureCity}
      </TextBase>
      {card.showIatas && <TextBase {...look}>{card.iatasText}</TextBase>}
      <TextBase {...look} style={side} align="right">
        {card.arrivalCity}
      </TextBase>
    </Row>
  );
}

export function FlightTimes(card: FlightCard) {
  const { fontColor, textDecorationLine, showEstimatedDepartureDates: isEstimated, setContainerWidth } = card;
  const look = {
    textType: 'largeTitle4',
    fontColor,
    textDecorationLine,
    maxFontScaling: 1.2,
    hasEqualFigures: true,
  } as const;
  return (
    <Row>
      <TextBase {...look}>
        {isEstimated ? card.estimatedDepartureTimeFormat : card.originalDepartureTimeFormat}
      </TextBase>
      <Middle onLayout={({ nativeEvent }) => setContainerWidth(nativeEvent.layout.width)}>
        <FlightProgress
          containerWidth={card.containerWidth}
          progress={card.progress}
          showScales={card.showScales}
          totalScales={card.iatasScales.length}
          hideAirplane={card.cancelStatus || card.hideAirplaneProgress}
        />
      </Middle>
      <TextBase {...look}>
        {isEstimated ? card.estimatedArrivalTimeFormat : card.originalArrivalTimeFormat}
      </TextBase>
    </Row>
  );
}

export function FlightAirports(card: FlightCard) {
  const translateNow = useTranslate();
  const end = (airport: string | undefined, terminal: string | false, isAtEnd: boolean) => (
    <Side $isAtEnd={isAtEnd}>
      <TextBase textType="footnote" fontColor={card.fontColor} maxFontScaling={LARGEST}>
        {airport}
      </TextBase>
      {terminal !== false && (
        <TextBase textType="callout1" fontColor="TextSeconday" maxFontScaling={LARGEST}>
          {asIs(`${translateNow('CKI_FLIGHTSTATUS_T')}${terminal}`)}
        </TextBase>
      )}
    </Side>
  );
  return (
    <Row>
      {end(card.departureAirport, card.showBoardingTerminal && card.boardingTerminal, false)}
      {!card.cancelStatus && (
        <TextBase textType="caption1" fontColor="TextSeconday" maxFontScaling={LARGEST}>
          {card.totalFormat}
        </TextBase>
      )}
      {end(card.arrivalAirport, card.showArrivalTerminal && card.arrivalTerminal, true)}
    </Row>
  );
}

/** The days, each with the planned time struck through where the flight has moved. */
export function FlightDates(card: FlightCard) {
  if (!card.showShortDates) return null;
  const end = (side: 'Departure' | 'Arrival') => {
    const plan = { day: card[`original${side}ShortWeekday`], time: card[`original${side}TimeFormat`] };
    const { day, time } = card.showEstimatedDepartureDates
      ? { day: card[`estimated${side}ShortWeekday`], time: card[`estimated${side}TimeFormat`] }
      : plan;
    return (
      <Side $isAtEnd={side === 'Arrival'}>
        {(time !== plan.time || day !== plan.day) && (
          <DelayTimeTHComponent
            timeDelayed={plan.time}
            dateDelayed={plan.day}
            isDiferentDayToOriginal={day !== plan.day}
            isDeparture={side === 'Departure'}
          />
        )}
        <TextBase textType="caption1" fontColor="TextSeconday" maxFontScaling={LARGEST}>
          {day}
        </TextBase>
      </Side>
    );
  };
  return (
    <Row>
      {end('Departure')}
      {card.showIatainShotDates && <TextBase textType="caption1">{card.iatasText}</TextBase>}
      {end('Arrival')}
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

const Head = styled(Row)`
  flex-wrap: wrap;
  gap: 8px;
  margin-bottom: 12px;
`;

const Group = styled(Row)`
  gap: 8px;
`;

const Logo = styled(Image).attrs({ resizeMode: 'contain' })`
  width: 24px;
  height: 24px;
`;

const Middle = styled.View`
  flex: 1;
  margin: 0px 20px;
`;

const Side = styled.View<{ $isAtEnd: boolean }>`
  flex: 1;
  flex-flow: row wrap;
  justify-content: ${({ $isAtEnd }) => ($isAtEnd ? 'flex-end' : 'flex-start')};
  column-gap: 6px;
`;
