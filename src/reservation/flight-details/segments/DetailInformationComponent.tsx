/*
 * Draws the card of one listed flight, from its number and status down to fare and amenities. The
 * leg's facts are turned into translated words for both ends and the gate, while the segment
 * supplies terminals, carriers, aircraft code and cabin. A three-row timeline joins departure,
 * duration and arrival. The fare and amenities close the card, except on the later part of a
 * flight with a hidden stop.
 */
import styled from 'styled-components/native';
import { useAircraftTypes } from '@/core/cms/aircraft/useAircraftTypes';
import { asIs, useTranslate } from '@/core/copy/translate';
import { timeDuration } from '@/core/dates/tripLabels';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import DividerGeneral from '@/design-system/components/sections/DividerGeneral';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { LegStatusBadge } from '../../leg-card/badges/LegStatusBadge';
import { FareFamilyIconText } from '../../leg-card/fare-family/FareFamilyIconText';
import { boardingWordsOf, legWordsOf } from '../../leg-card/legWords';
import { flightNumberOf } from '../../model/LegUIModel';
import { getAircraftType } from '../aircraft';
import { Amenities } from '../amenities/Amenities';
import type { ListedFlight } from './listedFlights';
import { SegmentEnd } from './SegmentEnd';
import { TimelineRow } from './Timeline';

interface DetailInformationProps {
  flight: ListedFlight;
  /** The trip was sold under the newer fares. */
  isNewBF?: boolean;
  /**
   * Also the source of the card's accessibility label, through getTextLabel.
   */
  testID?: string;
}

/** One flight: when and where it leaves and arrives, who flies it with what, and what there is on board. */
export function DetailInformationComponent({ flight, isNewBF, testID }: DetailInformationProps) {
  const translateNow = useTranslate();
  const { aircraftTypes } = useAircraftTypes();
  // The segment's flags decide on the cabin block: an ordinary segment shows it, and of two hidden
  // parts the first shows it and the second does not, so fare and amenities appear once.
  const { duration, facts, isTotalDuration, segment, status } = flight;
  // These words also govern the arrival terminal. It belongs to segment.arrivalAirport, so it is
  // shown while words.arrival names that airport and left empty otherwise: words for MTY on a
  // segment to CUN give ''. At departure the boarding facts' terminal comes first, then the
  // segment's.
  const words = legWordsOf(facts, translateNow);
  // Without boarding words the gate is undefined, which SegmentEnd turns into '' and leaves out.
  const gate = boardingWordsOf(facts, translateNow)?.gate;
  const isCancelled = status === FLIGHT_STATUS.CANCELLED;
  // An empty result must not reach the total-duration phrase, which would then have a gap in it;
  // the row shows the bare empty text instead.
  const time = timeDuration(duration);
  return (
    <Card testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <Head>
        <Names>
          <TextBase copyID={asIs(facts.flightNumbers)} textType="headline" hasEqualFigures />
          {segment.aircraftType !== '' && (
            <TextBase
              copyID={asIs(getAircraftType(segment.aircraftType, aircraftTypes))}
              fontColor="TextSeconday"
            />
          )}
        </Names>
        {status !== '' && <LegStatusBadge status={status} movedBy={facts.movedBy} />}
      </Head>
      <SoldAs flight={flight} />

      <Flight>
        <TimelineRow mark="start">
          <SegmentEnd
            words={words.departure}
            isDeparture
            isCancelled={isCancelled}
            terminal={facts.boarding?.terminal || segment.departureTerminal}
            gate={gate}
          />
        </TimelineRow>
        <TimelineRow mark="way">
          <Way>
            <TextBase
              copyID={
                isTotalDuration && time !== ''
                  ? asIs(translateNow('TH_FLIGHT_DETAILS_TOTAL_DURATION', { duration: time }))
                  : asIs(time)
              }
              fontColor="TextSeconday"
            />
          </Way>
        </TimelineRow>
        <TimelineRow mark="end">
          <SegmentEnd
            words={words.arrival}
            isDeparture={false}
            isCancelled={isCancelled}
            shift={words.dayShift}
            terminal={words.arrival.airport === segment.arrivalAirport ? segment.arrivalTerminal : ''}
          />
        </TimelineRow>
      </Flight>

      {/* Both parts of a flight with a stop are flown in the same cabin. */}
      {(!segment.isHiddenSegment || segment.isFirstHidden) && (
        <>
          <DividerGeneral />
          <FareFamilyIconText fareFamily={segment.getFareFamily()} isNewBF={isNewBF} />
          <Amenities segment={segment} />
        </>
      )}
    </Card>
  );
}

/** Tickets and bags show the number of the airline that sold the flight, the boards may show either. */
function SoldAs({ flight: { segment } }: { flight: ListedFlight }) {
  const { marketingCarrier, marketingFlightCode, operatingCarrier } = segment;
  // Both codes must be known and differ. Sold by ZQ and flown by XY, the line appears; with either
  // code empty, or ZQ for both, there is nothing to add to the card's heading.
  if (!marketingCarrier || !operatingCarrier || marketingCarrier === operatingCarrier) return null;
  return (
    <TextBase
      copyID="TH_FLIGHT_DETAILS_SOLD_AS"
      copyIDOptions={{
        carrier: operatingCarrier,
        // Kept on one line.
        flight: `${marketingCarrier}\u00a0${flightNumberOf(marketingFlightCode)}`,
      }}
      fontColor="TextSeconday"
    />
  );
}

const Card = styled.View`
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
  ${cardGround}
`;

/**
 * Wrapping lets the status badge drop below the names when both do not fit side by side.
 */
const Head = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: flex-start;
  justify-content: space-between;
  gap: ${GAP_SIZE}px;
`;

/**
 * Has no rules of its own, but makes number and aircraft one item, so that Head's space-between
 * parts the pair from the badge.
 */
const Names = styled.View``;

const Flight = styled.View``;

const Way = styled.View`
  justify-content: center;
  padding: ${2 * GAP_SIZE}px 0;
`;
