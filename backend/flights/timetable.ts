import { AIRPORTS, distance } from '../airports/airports';
import { CARRIER, DEFAULT_AIRCRAFT } from '../fixtures/parts';
import { fixtureFlights } from '../fixtures/trips';
import { reservations } from '../reservations/records';
import type { World } from '../world';

/** One flight as it runs every day. */
export interface TimetableFlight {
  /** Four digits. */
  number: string;
  origin: string;
  destination: string;
  /** Local time at the origin, "10:00". */
  departure: string;
  /** Minutes in the air and on the ground. */
  duration: number;
  aircraftType: string;
  /** Where it lands on the way, so many minutes after it has left and for so many; everybody stays on board. */
  stop?: { airport: string; after: number; minutes: number };
}

/** Where each hub's flights go, and how often a day; every flight has its way back. */
const NETWORK: Record<string, string> = {
  MEX: `CUN8 GDL8 MTY8 TIJ6 MID6 SJD4 PVR4 OAX4 VSA3 TGZ3 VER3 HMO3 CUL3 CUU3 BJX3 QRO2 AGU2 SLP2 MZT2 TAM2 HUX2
    PXM2 ACA2 ZIH2 LAP2 CJS2 TRC2 DGO1 ZCL1 MLM1 LMM1 CEN1 MXL1 REX2 NLD1 TAP1 CME2 CPE1 CTM1 CZM1 TQO2 MTT1 ZLO1
    SLW1 LTO1 JFK4 LAX4 MIA3 ORD3 IAH3 DFW2 SAT2 SFO2 LAS2 MCO2 ATL3 BOS1 IAD1 DEN1 SEA1 AUS1 DTW1 YYZ1 YVR1 YUL1
    GUA2 SAL1 SAP1 MGA1 SJO1 PTY1 HAV2 SDQ1 PUJ1 SJU1 BOG2 MDE1 UIO1 LIM1 SCL1 EZE1 GRU1 MAD2 BCN1 CDG1 AMS1 LHR1
    FCO1 NRT1 ICN1`,
  GDL: 'TIJ3 MTY3 CUN2 MXL1 SJD1 PVR1 LAX3 SFO1 ORD1 SMF1 FAT1 LAS1 ATL1 SLC1',
  MTY: 'CUN3 TIJ2 MID1 QRO1 SJD1 IAH1 LAX1 ATL1 MAD1 LAS1',
  CUN: 'TIJ1 MID1 MIA1 HAV1 BOG1',
  QRO: 'DTW1 ATL1 CUN1',
};

/** Numbers below are those of the fixed trips. */
const FIRST_NUMBER = 1000;
const FIRST_DEPARTURE = 6 * 60;
const LAST_DEPARTURE = 22 * 60;
const TURNAROUND = 75;

const clock = (minutes: number): string => {
  const ofDay = minutes % (24 * 60);
  return `${String(Math.floor(ofDay / 60)).padStart(2, '0')}:${String(ofDay % 60).padStart(2, '0')}`;
};

export function kilometres(origin: string, destination: string): number {
  const from = AIRPORTS.get(origin);
  const to = AIRPORTS.get(destination);
  return from && to ? distance(from, to) : 0;
}

/** Minutes from gate to gate. */
const durationOf = (origin: string, destination: string): number =>
  Math.round((45 + kilometres(origin, destination) / 13) / 5) * 5;

function aircraftOf(length: number, number: number): string {
  if (length > 6500) return '789';
  if (length > 4500) return '788';
  if (length < 700) return 'E90';
  return ['738', '7M8', '7M9', '7S8'][number % 4] ?? '738';
}

/** The fixed trips fly with the timetable: their flights keep number and time on every day. */
function flightsOfTrips(): TimetableFlight[] {
  const flights = new Map<string, TimetableFlight>();
  for (const flight of fixtureFlights) {
    const { aircraft = DEFAULT_AIRCRAFT, from, minutes, number, operatingCarrier = CARRIER, to } = flight;
    if ('inMinutes' in flight || operatingCarrier !== CARRIER) continue;
    flights.set(number, {
      number,
      origin: from,
      destination: to,
      departure: flight.time,
      duration: minutes,
      aircraftType: aircraft,
    });
  }
  return [...flights.values()];
}

const daily = (
  number: string,
  [origin, destination]: [string, string],
  departure: string,
  aircraftType: string,
): TimetableFlight => ({
  number,
  origin,
  destination,
  departure,
  duration: durationOf(origin, destination),
  aircraftType,
});

/** What the network lacks: a flight with a stop, one past midnight, one at midnight, and two more. */
const UNUSUAL: TimetableFlight[] = [
  {
    ...daily('2101', ['MEX', 'LAX'], '09:40', '738'),
    duration: 335,
    stop: { airport: 'GDL', after: 80, minutes: 50 },
  },
  daily('2103', ['MEX', 'LAX'], '23:10', '7M8'),
  daily('2105', ['MEX', 'LAX'], '00:00', '7M9'),
  // Late enough for whoever lands in Saltillo and drives over.
  daily('2107', ['MTY', 'LAX'], '14:20', '738'),
  // No fixed trip flies with the 7M7: its cabin is drawn in a booking only.
  daily('0230', ['MEX', 'GDL'], '16:10', '7M7'),
];

function buildTimetable(): TimetableFlight[] {
  const flights = [...flightsOfTrips(), ...UNUSUAL];
  let next = FIRST_NUMBER;
  const add = (origin: string, destination: string, departure: number): void => {
    const number = next++;
    // The way back is flown by the aircraft of the way there.
    const pair = number - (number % 2);
    flights.push({
      number: String(number),
      origin,
      destination,
      departure: clock(departure),
      duration: durationOf(origin, destination),
      aircraftType: aircraftOf(kilometres(origin, destination), pair / 2),
    });
  };

  for (const [hub, routes] of Object.entries(NETWORK)) {
    for (const route of routes.split(/\s+/)) {
      const destination = route.slice(0, 3);
      const times = Number(route.slice(3));
      const step = (LAST_DEPARTURE - FIRST_DEPARTURE) / times;
      for (let flight = 0; flight < times; flight++) {
        // Spread over the day, each route a little apart from the next.
        const minute = FIRST_DEPARTURE + step * flight + ((next * 35) % Math.min(step, 240));
        const departure = Math.round(minute / 5) * 5;
        add(hub, destination, departure);
        add(destination, hub, departure + durationOf(hub, destination) + TURNAROUND);
      }
    }
  }
  return flights;
}

/** Every flight that the airline itself operates, day after day. */
export const TIMETABLE: readonly TimetableFlight[] = buildTimetable();

/** The timetable of one world: with the flights that leave so many minutes after its start. */
export function timetable(world: World): readonly TimetableFlight[] {
  const flights = new Map(TIMETABLE.map((flight) => [flight.number, flight]));
  for (const { bookedLegCollection } of world.of(reservations).records.values()) {
    for (const segment of bookedLegCollection.flatMap(({ segments }) => segments)) {
      const number = segment.operatingFlightCode;
      if (segment.operatingCarrier !== CARRIER || flights.has(number)) continue;
      flights.set(number, {
        number,
        origin: segment.departureAirport,
        destination: segment.arrivalAirport,
        departure: segment.departureDateTime.slice(11, 16),
        duration: segment.flightDuration,
        aircraftType: segment.aircraftType,
      });
    }
  }
  return [...flights.values()];
}

/** Airports that tickets are sold from. */
export const ORIGINS: readonly string[] = [...new Set(TIMETABLE.map(({ origin }) => origin))];

export const destinationsOf = (origin: string): string[] => [
  ...new Set(TIMETABLE.filter((flight) => flight.origin === origin).map(({ destination }) => destination)),
];
