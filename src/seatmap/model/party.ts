import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { isHeld } from '@/reservation/model/reservationPassenger';
import { plainSeatCode, rowOfSeat } from './seatMapResponse';

/** A traveller with a seat of their own, of a trip or of a booking: all that rules and drawing ask of one. */
export interface PartyMember {
  passengerNameNumber: string;
  /** "Ana Garcia" */
  name: string;
  /** "AG", with those of an infant on a second line. */
  initials: string;
  isChild: boolean;
  hasInfant: boolean;
  hasWheelChair: boolean;
  /** The seats that the reservation holds. A booking has none: its seats are cart seats. */
  seats: { segmentCode: string; seatCode: string; wasBought?: boolean }[];
}

export type Party = readonly PartyMember[];

/** A seat that somebody of the party has in the cart, or in the booking. */
export interface CartSeatEntry {
  passenger: { passengerNameNumber: string };
  /** Despite its name the code of the seat: "14C". */
  sectionCode: string;
  row: string;
  segmentCode: string;
}

export const cartSeatEntry = (
  passengerNameNumber: string,
  segmentCode: string,
  seatCode: string,
): CartSeatEntry => ({
  passenger: { passengerNameNumber },
  sectionCode: seatCode,
  row: rowOfSeat(seatCode),
  segmentCode,
});

/** The travellers of a booked trip who need a seat. */
export const partyOfTrip = (trip: FlightDetail): Party =>
  trip.passengers2
    .filter((passenger) => passenger.takesSeat())
    .map((passenger) => ({
      passengerNameNumber: passenger.passengerNameNumber,
      name: passenger.getDisplayName(),
      initials: trip.getNameWithInfantSeatMap(passenger.passengerNameNumber),
      isChild: passenger.isPassengerChild,
      hasInfant: passenger.passengerInfant !== '',
      hasWheelChair: passenger.hasWheelChair(),
      // A seat that is put aside and not paid is not the passenger’s yet. One entry may stand for several segments.
      seats: passenger.seats
        .filter((seat) => !isHeld(seat))
        .flatMap(({ currency, seatCode, segmentCode }) =>
          segmentCode.split('.').map((code) => ({
            segmentCode: code,
            seatCode: plainSeatCode(seatCode),
            ...((currency?.total ?? 0) > 0 && { wasBought: true }),
          })),
        ),
    }));
