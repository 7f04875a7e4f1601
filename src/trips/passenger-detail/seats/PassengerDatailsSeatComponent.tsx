/*
 * Lists a passenger's seats, grouped by leg and then by flight. The controller supplies the legs
 * already shaped for display, together with what holds for the passenger on all flights, and each
 * card's press sends its own entry back to the controller to open the seat map.
 */
import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { AncillariesSeats } from '@/reservation/cards/seats/AncillariesSeats';
import { SeatSegmentHeader } from '@/reservation/cards/seats/SeatSegmentHeader';
import { PassengerSection } from '../screen/PassengerSection';
import { usePassengerDetailsSeatController } from './usePassengerDetailsSeatController';

/** Where the passenger sits on each flight of the trip. */
export function PassengerDatailsSeatComponent({ nameNumber }: { nameNumber: string }) {
  // `takesSeat` is false for an infant on a lap, a refunded passenger and an unknown one. The
  // cards are then disabled, and `closed` is withheld, so a card gives no reason about the flight
  // where the passenger is what rules a seat out.
  const { dataTransformedLegs, isInfant, isStandby, redirectManageSeats, takesSeat } =
    usePassengerDetailsSeatController(nameNumber);
  return (
    <PassengerSection title="TH_PASSENGER_INFO_PASSENGER_SEATS">
      {dataTransformedLegs.map(({ cityArrival, cityDeparture, data, legCode }) => (
        <Leg key={legCode}>
          <SeatSegmentHeader cityArrival={cityArrival} cityDeparture={cityDeparture} />
          {data.map((entry) => (
            <AncillariesSeats
              key={entry.segmentCode}
              arrivalAirport={entry.arrivalAirport}
              departureAirport={entry.departureAirport}
              fareFamily={entry.fareFamily}
              seats={entry.seats}
              segmentIsAvailableToSeats={entry.segmentIsAvailableToSeats}
              isInfant={isInfant}
              isStandby={isStandby}
              disabled={!takesSeat}
              closed={takesSeat ? entry.closed : undefined}
              onPress={() => redirectManageSeats(entry)}
              testID={`seat_${entry.segmentCode}`}
            />
          ))}
        </Leg>
      ))}
    </PassengerSection>
  );
}

const Leg = styled.View`
  gap: ${GAP_SIZE}px;
`;
