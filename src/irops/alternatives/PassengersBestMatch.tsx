import type { CopyId } from '@/core/copy/dictionary';
import { CardList } from '@/design-system/components/flow/cards';
import { PassengerRow } from '@/design-system/components/flow/rows';
import type { Passenger } from '@/reservation/model/reservationPassenger';

/** What stands under a passenger's name. */
export interface SeatWords {
  detail: CopyId;
  /** The seat on each flight. */
  seats?: readonly string[];
}

interface PassengersProps {
  passengers: readonly Passenger[];
  /** Given the passenger's place in the reservation, too. */
  seatOf: (passenger: Passenger, index: number) => SeatWords | undefined;
  /** Missing where nobody can choose a seat. */
  onPress?: (index: number) => void;
}

/** Who flies, and in which seats. Infants have none. */
export const PassengersBestMatch = ({ onPress, passengers, seatOf }: PassengersProps) => (
  <CardList heading="BKN_TRIP_SUMMARY_PASSENGERS">
    {passengers.flatMap((passenger, index) => {
      if (!passenger.takesSeat()) return [];
      const seat = seatOf(passenger, index);
      const seats = [...new Set(seat?.seats)];
      return (
        <PassengerRow
          key={passenger.id}
          name={passenger.getDisplayName()}
          initials={passenger.getDisplayNameInitialsWithOutInfant()}
          detail={seat?.detail}
          detailOptions={{ seats: seats.join(', '), count: seats.length || 1 }}
          onPress={onPress && (() => onPress(index))}
        />
      );
    })}
  </CardList>
);
