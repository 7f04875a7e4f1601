import type { useTranslate } from '@/core/copy/translate';
import { daysBetween } from '@/core/dates/airportTime';
import {
  dateWithin,
  formatDateReravoZoz,
  formatMonthDay,
  timeDuration,
  timeFormatReravoZoz,
} from '@/core/dates/tripLabels';
import type { LegEnd, LegFacts } from '../model/legFacts';

type Translate = ReturnType<typeof useTranslate>;

export interface EndWords {
  airport: string;
  time: string;
  date: string;
  formerTime: string;
  formerDate: string;
  isOff: boolean;
  /** The time has moved forward: at a departure, who comes as booked is too late. */
  isEarlier: boolean;
}

/** "+1" beside an arrival on another date, and how that is read out. */
export interface DayShift {
  text: string;
  spoken: string;
}

export interface LegWords {
  departure: EndWords;
  arrival: EndWords;
  dayShift: DayShift | null;
  duration: string;
  /** "Nonstop", "2 stops" */
  stops: string;
}

/** Start or end of a leg in the current language. */
export function endWordsOf(
  { airport, dateTime, formerDateTime, isOff }: LegEnd,
  dateOf: (dateTime: string) => string,
): EndWords {
  return {
    isOff,
    // Both texts are of the airport's clock, so their order tells.
    isEarlier: dateTime < formerDateTime,
    airport,
    time: timeFormatReravoZoz(dateTime),
    date: dateOf(dateTime),
    formerTime: timeFormatReravoZoz(formerDateTime),
    formerDate: dateOf(formerDateTime),
  };
}

/** The facts of a leg in the current language. It needs the translate function to be asked again when that changes. */
export function legWordsOf(
  facts: Pick<LegFacts, 'arrival' | 'daysLater' | 'departure' | 'duration' | 'stops'>,
  translateNow: Translate,
  hideDayStringInDate = false,
): LegWords {
  const { daysLater, duration, stops } = facts;
  const dateOf = hideDayStringInDate ? formatMonthDay : formatDateReravoZoz;
  return {
    departure: endWordsOf(facts.departure, dateOf),
    arrival: endWordsOf(facts.arrival, dateOf),
    dayShift: dayShiftOf(daysLater, translateNow),
    duration: timeDuration(duration),
    stops:
      stops.length === 0
        ? translateNow('TH_LEG_NONSTOP')
        : translateNow('TH_LEG_STOPS', { count: stops.length }),
  };
}

export function dayShiftOf(days: number, translateNow: Translate): DayShift | null {
  if (days === 0) return null;
  return days > 0
    ? { text: `+${days}`, spoken: translateNow('TH_LEG_DAYS_LATER', { count: days }) }
    : { text: `−${-days}`, spoken: translateNow('TH_LEG_DAY_EARLIER') };
}

export interface BoardingWords {
  place: string[];
  /** By itself, because it is looked for most. */
  gate: string;
}

/** Where to go for the next flight, as far as it is known; null where none is left. */
export function boardingWordsOf(
  { boarding, departure }: Pick<LegFacts, 'boarding' | 'departure'>,
  translateNow: Translate,
): BoardingWords | null {
  if (!boarding) return null;
  const { airport, dateTime, gate, isRemote, terminal } = boarding;
  const isOnLaterDay = daysBetween(departure.dateTime, dateTime) > 0;
  return {
    place: [
      `${airport} ${timeFormatReravoZoz(dateTime)}`.trim(),
      isOnLaterDay ? dateWithin(dateTime) : '',
      terminal && translateNow('TH_LEG_TERMINAL', { terminal }),
    ].filter(Boolean),
    gate: isRemote ? translateNow('TH_LEG_BUS_TO_PLANE') : gate && translateNow('TH_LEG_GATE', { gate }),
  };
}
