/*
 * Draws the summary of a flight as one pressable strip: status and flight numbers on top, the next
 * departure in the middle, and labelled details below. Everything shown comes in ready-made facts,
 * and the press is left to the parent, so nothing is fetched or decided here beyond leaving out
 * empty parts.
 */
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { LegStatusBadge } from '@/reservation/leg-card/badges/LegStatusBadge';
import { URGENT } from '@/reservation/leg-card/badges/statusLooks';
import { NextFlight } from '@/trips/list/card/NextFlight';
import type { FlightFact, FlightFacts } from '../trip/headerWords';

interface FlightStatusProps {
  /**
   * An empty status leaves out the badge, and an empty list of details leaves out the bottom row
   * together with its gap.
   */
  facts: FlightFacts;
  onPress: () => void;
}

/** A flight at arm's length: how it stands, when it leaves, and from where. It leads to the trip. */
export function HeaderFlightStatus({ facts, onPress }: FlightStatusProps) {
  const { details, flightNumbers, movedBy, status, words } = facts;
  return (
    <Strip onPress={onPress} testID="home_flightStatus">
      <Ends>
        {status !== '' && <LegStatusBadge status={status} movedBy={movedBy} />}
        <Way>
          <FlightNumbers copyID={asIs(unbroken(flightNumbers))} fontColor="TextSeconday" align="right" />
          <CustomIcon name="SystemControlsChevronright16" />
        </Way>
      </Ends>
      <NextFlight next={words} />
      {details.length > 0 && (
        <Ends>
          {details.map((detail) => (
            <Detail key={detail.label} {...detail} />
          ))}
        </Ends>
      )}
    </Strip>
  );
}

/** "ZQ 235, ZQ 686" may take two lines, but not in the middle of a number. */
const unbroken = (flightNumbers: string): string => flightNumbers.replace(/ (?=\d)/g, '\u00A0');

/**
 * The label is a copy id to be translated, while the value is already text and is shown as it is.
 * Enlargement stops at 1.5 so that several values can still share a row.
 */
const Detail = ({ isUrgent = false, label, value }: FlightFact) => (
  <Column>
    <TextBase copyID={label} textType="caption1" fontColor="TextSeconday" />
    <TextBase
      copyID={asIs(value)}
      textType="title3"
      fontColor={isUrgent ? URGENT : 'TextPrimary'}
      maxFontScaling={1.5}
      hasEqualFigures
    />
  </Column>
);

/**
 * The gap separates only the parts that are rendered, so leaving one out does not double the
 * space.
 */
const Strip = styled(Touchable)`
  gap: ${2 * GAP_SIZE}px;
`;

/**
 * Used for both the top and the bottom row; what does not fit beside its neighbour wraps to the
 * next line.
 */
const Ends = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: space-between;
  gap: ${GAP_SIZE}px;
`;

/** Takes the next line where it has no room beside the status. */
const Way = styled.View`
  flex: 1 0 auto;
  max-width: 100%;
  flex-direction: row;
  align-items: center;
  justify-content: flex-end;
  gap: ${GAP_SIZE}px;
`;

/**
 * Being able to shrink lets long numbers break inside their own text instead of pushing the
 * chevron out of the row. Since the spaces before digits do not break, the line ends after a
 * comma.
 */
const FlightNumbers = styled(TextBase)`
  flex-shrink: 1;
`;

/**
 * Lets a long value wrap within its column rather than widen the row.
 */
const Column = styled.View`
  flex-shrink: 1;
`;
