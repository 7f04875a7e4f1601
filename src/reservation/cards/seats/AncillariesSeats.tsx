import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs } from '@/core/copy/translate';
import { copyIdByFareFamily } from '@/core/reservation/fareFamilyNames';
import { routeLabel } from '@/core/text/signs';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { Closed } from '../../model/offers';
import { ChevronRightCard } from '../ChevronRightCard';
import { CLOSED_WORDS } from '../closedWords';
import { NO_SEAT } from './getDataManageSeat';

interface AncillariesSeatsProps {
  arrivalAirport: string;
  departureAirport: string;
  fareFamily: string;
  /** A seat, or "NA" for none, for each passenger. */
  seats: string[];
  /** For a party: a line for each passenger, below the route. */
  seatsData?: { name: string; seat: string }[];
  /** Why no seat can be chosen: the card only shows. */
  closed?: Closed;
  /** Stands at the foot of the card. */
  customComponent?: ReactNode;
  segmentIsAvailableToSeats: boolean;
  /** Sits on a lap, and needs no seat. */
  isInfant?: boolean;
  /** Gets a seat at the gate. */
  isStandby?: boolean;
  /** The card only shows. */
  disabled?: boolean;
  /** Opens the seat map. */
  onPress: () => void;
  testID?: string;
}

/** The seats on one flight. */
export function AncillariesSeats({
  arrivalAirport,
  closed,
  customComponent,
  departureAirport,
  disabled = false,
  fareFamily,
  isInfant = false,
  isStandby = false,
  onPress,
  seats,
  seatsData,
  segmentIsAvailableToSeats,
  testID,
}: AncillariesSeatsProps) {
  const fare = copyIdByFareFamily(fareFamily);
  // That a flight has left needs no word, and of standby the place of the seat tells.
  const note = segmentIsAvailableToSeats && closed !== 'standby' ? closed : undefined;
  const withoutSeat: CopyId = isStandby ? 'TH_SEAT_STANDBY' : 'TH_SEAT_NONE';
  return (
    <ChevronRightCard
      onPress={segmentIsAvailableToSeats && !disabled && !closed ? onPress : undefined}
      testID={testID}
    >
      <Flight>
        <Route>
          <TextBase copyID={asIs(routeLabel(departureAirport, arrivalAirport))} textType="body2" />
          {fare !== '' && <TextBase copyID={fare} fontColor="TextSeconday" />}
        </Route>
        {seats.map((seat, index) =>
          seat === NO_SEAT ? (
            <TextBase
              key={index}
              copyID={isInfant ? 'TH_SEAT_ON_LAP' : withoutSeat}
              fontColor="TextSeconday"
            />
          ) : (
            <TextBase key={index} copyID={asIs(seat)} textType="title1Semibold" hasEqualFigures />
          ),
        )}
      </Flight>
      {seatsData?.map(({ name, seat }, index) => (
        <Flight key={index}>
          <Route>
            <TextBase copyID={asIs(name)} isMasked />
          </Route>
          {seat === NO_SEAT ? (
            <TextBase copyID={withoutSeat} fontColor="TextSeconday" />
          ) : (
            <TextBase copyID={asIs(seat)} textType="title4" hasEqualFigures />
          )}
        </Flight>
      ))}
      {note && <TextBase copyID={CLOSED_WORDS[note]} textType="callout1" fontColor="TextSeconday" />}
      {customComponent}
    </ChevronRightCard>
  );
}

// A seat without room beside its flight or its passenger goes below.
const Flight = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  gap: ${GAP_SIZE}px;
`;

const Route = styled.View`
  flex: 1 0 auto;
  max-width: 100%;
`;
