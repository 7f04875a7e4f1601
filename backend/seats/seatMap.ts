import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import type { SeatSectionCode } from '@/core/reservation/seatSections';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ReservationRecord } from '@/reservation/model/record';
import { lowestPriceOf } from '@/seatmap/model/SeatMapDetail';
import type { SeatMap, SeatMapResponse, SeatPrice } from '@/seatmap/model/seatMapResponse';
import { plainSeatCode, seatsOf } from '@/seatmap/model/seatMapResponse';
import { isRefunded } from '../checkin/state';
import { reservations } from '../reservations/records';
import type { World } from '../world';
import type { CabinSeat } from './cabins';
import { cabinSeats, cabinSections } from './cabins';

/** A flight as somebody sees its seats, booked or not. A reservation's segment is one. */
export interface SeatFlight {
  /** Of a reservation or of a booking's cart; it is only handed back. */
  segmentCode: string;
  aircraftType: string;
  operatingFlightCode: string;
  departureDateTime: string;
  fareFamily: string;
  /** Flown under a company's agreement. */
  isCorporate?: boolean;
}

const RATES = { rateUsdMxn: 17.1, rateUsdPP: 0.01, localToUSDcurrencyRate: 0.058 };
const TAX = 1.16;

/** Pesos with tax, points, and the section's name in a map's summary. */
const SECTIONS: Record<SeatSectionCode, [total: number, points: number, name: string]> = {
  COACH: [199, 2100, 'Coach'],
  PREFERRED: [349, 3700, 'Preferred'],
  EXIT_ROW: [499, 5200, 'ExitRow'],
  ZQ_PLUS: [649, 6800, 'ZqPlus'],
  FIRST_CLASS: [1899, 0, 'FirstClass'],
  SUMMIT_LIGHT: [1899, 0, 'FirstClass'],
};

/** The front cabin is sold to a ZQ Plus fare only; to the cheaper ones it is closed, and names no price. */
export function costs(
  { fareFamily, isCorporate }: Pick<SeatFlight, 'fareFamily' | 'isCorporate'>,
  section: SeatSectionCode,
): boolean {
  const { isFlex, isSummit, stem } = fareFamilyFacts(fareFamily);
  if (isSummit) return false;
  if (stem === 'ZQPLUS' || section === 'FIRST_CLASS') return stem === 'ZQPLUS' && section === 'FIRST_CLASS';
  if (isFlex || isCorporate) return section !== 'COACH' && section !== 'PREFERRED';
  return fareFamily !== 'MAIN_CLASSIC' || section !== 'COACH';
}

const cents = (amount: number): number => Math.round(amount * 100) / 100;

function priceIn(flight: SeatFlight, section: SeatSectionCode): SeatPrice {
  const [total, totalCPPoints] = costs(flight, section) ? SECTIONS[section] : [0, 0];
  const base = cents(total / TAX);
  const totalUSD = cents(total / RATES.rateUsdMxn);
  return { currencyCode: 'MXN', base, totalTax: cents(total - base), total, totalCPPoints, totalUSD };
}

export const seatOf = ({ aircraftType }: SeatFlight, seatCode: string): CabinSeat | undefined =>
  cabinSeats(aircraftType).find(({ code }) => code === plainSeatCode(seatCode));

/** What a seat costs; nothing for one that the aircraft lacks. */
export function seatPriceOf(flight: SeatFlight, seatCode: string): SeatPrice | undefined {
  const seat = seatOf(flight, seatCode);
  return seat && priceIn(flight, seat.sectionCode);
}

/** A booked flight as it goes: a schedule change may have given it another plane. */
export function asItGoes<Booked extends SeatFlight>(record: ReservationRecord, booked: Booked): Booked {
  if (record.oldBookedLegCollection.length === 0) return booked;
  const flight = new FlightDetail(record).getSegmentBySegmentCode(booked.segmentCode)?.getFlightToday();
  const { aircraftType, departureDateTime, operatingFlightCode } = flight ?? booked;
  return { ...booked, aircraftType, departureDateTime, operatingFlightCode };
}

/** Rows that no stranger takes, so that a party finds seats side by side on every flight. */
const EMPTY_ROWS: readonly number[] = [2, 10, 18, 20, 21, 24];

/** About a third of the other seats belong to strangers: the same ones on every day that the flight runs. */
function hasStranger({ operatingFlightCode }: SeatFlight, { column, row }: CabinSeat): boolean {
  const mixed = Math.imul(
    Number(operatingFlightCode) * 7919 + row * 131 + column.charCodeAt(0) * 17,
    0x9e3779b1,
  );
  return !EMPTY_ROWS.includes(row) && (Math.imul(mixed ^ (mixed >>> 15), 0x85ebca6b) >>> 8) % 100 < 34;
}

const runOf = ({ departureDateTime, operatingFlightCode }: SeatFlight): string =>
  `${Number(operatingFlightCode)}/${departureDateTime.slice(0, 10)}`;

/** The seats of a flight in which somebody sits: a stranger, or a traveller of any reservation with a valid ticket. */
export function takenSeats(flight: SeatFlight, world: World): Set<string> {
  const strangers = cabinSeats(flight.aircraftType).filter((seat) => hasStranger(flight, seat));
  const held = [...world.of(reservations).records.values()].flatMap((record) => {
    const segment = record.bookedLegCollection
      .flatMap(({ segments }) => segments)
      .find((each) => runOf(asItGoes(record, each)) === runOf(flight));
    return record.passengers
      .flatMap((passenger) => (isRefunded(passenger) ? [] : passenger.seats))
      .filter(({ segmentCode }) => segmentCode === segment?.segmentCode);
  });
  return new Set([
    ...strangers.map(({ code }) => code),
    ...held.map(({ seatCode }) => plainSeatCode(seatCode)),
  ]);
}

function seatMapOf(flight: SeatFlight, world: World): SeatMap {
  const { aircraftType, operatingFlightCode, segmentCode } = flight;
  const taken = takenSeats(flight, world);
  const sections = cabinSections(aircraftType, ({ code, sectionCode }) => ({
    isTaken: taken.has(code),
    price: priceIn(flight, sectionCode),
  }));
  const summary = sections.flatMap((section) => {
    const [, , name] = SECTIONS[section.code as SeatSectionCode];
    const lowest = lowestPriceOf(seatsOf(section));
    return [
      [`lowestPrice${name}`, lowest?.total ?? 0],
      [`lowestPoints${name}`, lowest?.totalCPPoints ?? 0],
    ];
  });
  return {
    pointsAvailable: true,
    segment: { aircraftType, operatingFlightCode, segmentCode },
    seatSummary: Object.fromEntries(summary),
    sections: { sections },
  };
}

/** What every seat-map service answers: a map for each flight asked for. */
export const seatMapAnswer = (flights: readonly SeatFlight[], world: World): SeatMapResponse => ({
  ...RATES,
  seatMap: flights.map((flight) => seatMapOf(flight, world)),
});
