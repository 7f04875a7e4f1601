import type { CopyId } from '@/core/copy/dictionary';
import type { useTranslate } from '@/core/copy/translate';
import { daysBetween } from '@/core/dates/airportTime';
import { getTimeLeftMinutes, timeDuration, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { UNKNOWN } from '@/core/text/signs';
import { headerCancellationText, headerDelayedText } from '@/irops/rules/disruptionTexts';
import type { LegWords } from '@/reservation/leg-card/legWords';
import { legWordsOf } from '@/reservation/leg-card/legWords';
import { cancelledElsewhereWords, cannotWait, stepWordsOf } from '@/reservation/leg-card/stepWords';
import type { LegFacts } from '@/reservation/model/legFacts';
import { endsOf, flightNumbersOf, gateOf } from '@/reservation/model/legFacts';
import type { HeaderKind, HeaderState } from './headerState';
import { isLedByDelay } from './headerState';

type Translate = ReturnType<typeof useTranslate>;

/** What the traveller reads first. `cityOf` names an airport. */
export function headerTitleOf(
  header: HeaderState,
  cityOf: (airport: string) => string,
  translateNow: Translate,
): string {
  const { flight, kind, segment, state, status } = header;
  const { daysAway, leg, step } = state;
  const destination = cityOf(leg.getEnds().destination);
  const nextCity = cityOf(flight?.arrivalAirport ?? segment?.arrivalAirport ?? '');
  if (kind === 'denied') return translateNow('TH_NEXT_DENIED');
  if (kind === 'refunded') return translateNow('TH_HOME_REFUNDED', { destination });
  if (kind === 'cancelled')
    // Who reads "your flight" stays away from one that goes.
    return step?.kind === 'cancelled' && step.isPartly
      ? stepWordsOf(step, destination, translateNow).title
      : translateNow(headerCancellationText(false, false));
  if (isLedByDelay(header))
    return translateNow(
      !flight && state.flight !== segment
        ? 'TH_LEG_CONNECTION_MOVED'
        : headerDelayedText(status, false, false) || 'IROPS_HOME_DELAY_TITLE',
    );
  if (kind === 'delayed' && !cannotWait(step)) return translateNow('TH_LEG_CONNECTION_AT_RISK');
  if (kind === 'inFlight') return translateNow('TH_HOME_ARRIVAL_BANNER', { destination: nextCity });
  // Once its flight boards, whoever has landed for it runs to the gate.
  const isUrgent = step?.kind === 'board' ? step.hasStarted : cannotWait(step);
  if (kind === 'connection' && !isUrgent)
    return translateNow('TH_HOME_CONNECTION_BANNER', { destination: nextCity });
  if (step && ['pay', 'expired', 'unsold', 'missedConnection', 'board', 'checkinClosed'].includes(step.kind))
    return stepWordsOf(step, destination, translateNow, cityOf).title;

  const days = daysAway ?? 0;
  if (days > 1) return translateNow('TH_HOME_FLY_DAYS', { count: days, destination });
  return translateNow(days === 1 ? 'TH_HOME_FLY_TOMORROW' : 'TH_HOME_FLY_TODAY', { destination });
}

/** Of each other leg that has lost a flight: which one. */
export const lostElsewhereOf = (
  { cancelledElsewhere }: HeaderState,
  cityOf: (airport: string) => string,
  translateNow: Translate,
): string[] => cancelledElsewhere.map(({ step }) => cancelledElsewhereWords(step, cityOf, translateNow));

export interface FlightFact {
  label: CopyId;
  value: string;
  /** Whoever overlooks this can miss the flight. */
  isUrgent?: boolean;
}

export interface FlightFacts {
  /** A `FLIGHT_STATUS` value; empty where there is nothing to say. */
  status: string;
  movedBy: number;
  /** "ZQ 47" */
  flightNumbers: string;
  words: LegWords;
  /** What else counts now: a gate, a terminal, the time that is left. */
  details: FlightFact[];
}

/** The strip of the flight: of the leg until it has begun, then of the one flight that the header speaks of. */
export function flightFactsOf(now: number, header: HeaderState, translateNow: Translate): FlightFacts | null {
  const { flight, kind, segment, state, status } = header;
  const { facts } = state;
  if (!facts || !segment) return null;
  const ends: Pick<LegFacts, 'arrival' | 'daysLater' | 'departure' | 'duration' | 'stops'> = flight
    ? {
        ...endsOf(flight),
        daysLater: daysBetween(flight.departure, flight.arrival),
        duration: flight.duration,
        stops: [],
      }
    : facts;
  const isBooked = facts.boarding !== null && kind !== 'unpaid' && kind !== 'refunded';
  return {
    status:
      kind === 'denied' ? FLIGHT_STATUS.UNAVAILABLE : status || (isBooked ? FLIGHT_STATUS.SCHEDULED : ''),
    movedBy: (flight ?? facts).movedBy,
    flightNumbers: flight ? flightNumbersOf([segment]) : facts.flightNumbers,
    words: legWordsOf(ends, translateNow),
    details: detailsOf(now, header, translateNow),
  };
}

/** In these states nobody waits for a departure, unless it is that of a flight before the one that is lost. */
const NO_DEPARTURE: readonly HeaderKind[] = ['cancelled', 'denied', 'refunded', 'inFlight', 'missed'];

function detailsOf(
  now: number,
  { kind, segment, state }: HeaderState,
  translateNow: Translate,
): FlightFact[] {
  const { facts, isLive, step } = state;
  const isToBoard = facts?.flights.some((each) => each.segment === segment && !each.isFlown && !each.isOff);
  if (!segment || (NO_DEPARTURE.includes(kind) && !isToBoard)) return [];
  const { gate, isRemote, terminal } = gateOf(segment);
  const atTerminal: FlightFact = { label: 'TH_HOME_TERMINAL', value: terminal || UNKNOWN };
  if (step?.kind === 'wait') {
    const value = timeToCheckin(step.minutesToCheckin, translateNow);
    return [atTerminal, { label: 'TH_HOME_CHECKIN_OPENS', value }];
  }
  if (!isLive) return [];
  const boardingTime = step?.kind === 'board' || step?.kind === 'checkin' ? step.boardingTime : '';
  return [
    atTerminal,
    {
      label: 'CKI_BOARDINGPASS_GATE',
      value: isRemote ? translateNow('TH_LEG_BUS_TO_PLANE') : gate || UNKNOWN,
    },
    boardingTime
      ? { label: 'CKI_BOARDINGPASS_BOARDS', value: timeFormatReravoZoz(boardingTime), isUrgent: true }
      : {
          label: 'TH_HOME_LEAVES_IN',
          value: timeToDeparture(segment.minutesToDeparture(now), translateNow),
        },
  ];
}

const MINUTES_PER_HOUR = 60;

/** Whole hours, minutes within the last one, and a dash from the departure on. */
function timeToDeparture(minutes: number, translateNow: Translate): string {
  if (!(minutes > 0)) return UNKNOWN;
  return minutes < MINUTES_PER_HOUR
    ? timeDuration(minutes)
    : translateNow('TH_HOME_HOURS', { hours: Math.floor(minutes / MINUTES_PER_HOUR) });
}

/** As exact as the countdown on the trip's card. */
function timeToCheckin(minutes: number, translateNow: Translate): string {
  const { time, unit } = getTimeLeftMinutes(minutes);
  if (unit === 'd') return translateNow('TH_NEXT_DAYS', { count: time ?? 0 });
  return unit === 'h' ? translateNow('TH_HOME_HOURS', { hours: time }) : timeDuration(minutes);
}
