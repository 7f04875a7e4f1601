import { wallClock } from '@/core/dates/wallClock';
import { PassengerType } from '@/core/reservation/passengerType';
import { orNA } from '../analytics/values';
import { DateValues } from './DateValues';
import type { AnalysedPassenger } from './reservation';

const BETWEEN_PASSENGERS = ' | ';

/** Passengers, their tickets and their loyalty numbers. */
export class PassengerValues extends DateValues {
  /** The passengers of a type. Adult minors count among the adults, too. */
  getPassengersByType(type: string): AnalysedPassenger[] {
    const passengers = this.flight.passengers2;
    const ofType = (wanted: string) =>
      passengers.filter(({ passengerInfo }) => passengerInfo?.type === wanted);
    if (type !== PassengerType.ADULT_MINOR) return ofType(type);
    const departure = wallClock(this.firstLeg?.segments[0]?.departureDateTime);
    return ofType(PassengerType.ADULT).filter(({ passengerInfo }) => {
      const age = departure.diff(wallClock(passengerInfo?.dateOfBirth), 'year');
      return age > 14 && age < 18;
    });
  }

  getEticketPassengers(passengers: readonly AnalysedPassenger[] = this.flight.passengers2 ?? []): string {
    return passengers.map(({ ticketInfo }) => orNA(ticketInfo?.eticket)).join(BETWEEN_PASSENGERS);
  }

  /** Loyalty numbers and programmes of the whole party, with a placeholder for whoever has none. */
  // Kept, though nothing uses it yet.
  getAllPassengersFFN(): { ffnId: string; ffnProgram: string } {
    const infos = this.flight.passengers2.map(({ passengerInfo }) => passengerInfo);
    return {
      ffnId: infos.map((info) => orNA(info?.ffNumber)).join(BETWEEN_PASSENGERS),
      ffnProgram: infos.map((info) => orNA(info?.ffProgram)).join(BETWEEN_PASSENGERS),
    };
  }

  /** The loyalty numbers or programmes of all the passengers, or the record of one. */
  getffnNameNumber(
    nameNumber: string,
    passengers: readonly AnalysedPassenger[],
    all: true,
    kind?: string,
  ): string;
  getffnNameNumber(
    nameNumber: string,
    passengers: readonly AnalysedPassenger[],
    all: false,
    kind?: string,
  ): { ffNumber: string; ffProgram: string };
  getffnNameNumber(
    nameNumber: string,
    passengers: readonly AnalysedPassenger[],
    all: boolean,
    kind?: string,
  ): string | { ffNumber: string; ffProgram: string } {
    if (all) {
      const field = kind === 'FFN_PROGRAM' ? 'ffProgram' : 'ffNumber';
      return passengers.flatMap(({ passengerInfo }) => passengerInfo?.[field] || []).join('|');
    }
    const passenger = passengers.find((candidate) =>
      [candidate.nameNumber, candidate.passengerNameNumber].includes(nameNumber),
    );
    const { ffNumber = '', ffProgram = '' } = passenger?.passengerInfo ?? {};
    return { ffNumber, ffProgram };
  }
}
