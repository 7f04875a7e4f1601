import type { useTranslate } from '@/core/copy/translate';
import { timeDuration, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import type { StepIconName } from '@/icons/sets/StepIcon';
import type { LiveStatus } from '@/reservation/data/useFlightStatus';
import { legFactsOf } from '@/reservation/leg-card/legFacts';
import { minutesBetween, momentAt } from '@/reservation/model/airportTime';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import { currentMinutes } from '@/reservation/model/remainingTime';

/** How a step looks: it can make the traveller miss the flight, it is to be done, or there is time. */
export type StepTone = 'urgent' | 'open' | 'quiet';

interface NextStep {
  icon: StepIconName;
  title: string;
  detail: string;
  tone: StepTone;
  /** Who can help, where the traveller can't do it alone. */
  action?: 'pay' | 'contact';
}

export interface Situation {
  flight: FlightDetail;
  leg: LegUIModel;
  /** A `FLIGHT_STATUS` value of the leg. */
  status: string;
  /** What is known by now of the flight that the traveller takes next. */
  live: LiveStatus | null;
  /** Name of the city in which the leg ends. */
  city: string;
  /** Time left to pay a held reservation; empty once it is over, and where there is no limit. */
  timeToPay: string;
  /** How such a reservation is paid; nothing where the app knows no way. */
  paidIn?: 'app' | 'web';
  /** The present minute in epoch milliseconds. */
  now: number;
  translateNow: ReturnType<typeof useTranslate>;
}

const A_DAY = 24 * 60;

/** Before that nobody has to think of the gate. */
const WAY_TO_GATE = 4 * 60;

/** So close to boarding, check-in is over: who is to fly has done it at the airport. */
const AFTER_CHECKIN = 20;

/** "3 days", "26 h" or "5 h 20 min": as exact as it matters. */
function timeLeft(minutes: number, translateNow: Situation['translateNow']): string {
  const days = Math.floor(minutes / A_DAY);
  if (days >= 2) return translateNow('TH_NEXT_DAYS', { count: days });
  return timeDuration(minutes > A_DAY / 2 ? Math.floor(minutes / 60) * 60 : minutes);
}

function payment({ flight, paidIn, timeToPay, translateNow }: Situation): NextStep | null {
  if (!flight.isOnHold()) return null;
  const step = { icon: 'time', tone: 'urgent' } as const;
  if (flight.ticketTimeLimit > 0 && !timeToPay) {
    return {
      ...step,
      title: translateNow('TH_NEXT_UNPAID_EXPIRED'),
      detail: translateNow('TH_NEXT_UNPAID_EXPIRED_DESC'),
      action: 'contact',
    };
  }
  const detail = [
    timeToPay && translateNow('TH_NEXT_UNPAID_DESC', { time: timeToPay }),
    paidIn === 'web' && translateNow('TH_NEXT_UNPAID_ON_WEB'),
  ];
  return {
    ...step,
    title: translateNow('TH_NEXT_UNPAID'),
    detail: detail.filter(Boolean).join(' '),
    action: paidIn ? 'pay' : 'contact',
  };
}

/** A late flight lands after the next one has left. */
const losesConnection = ({ flight, leg, now }: Situation): boolean =>
  legFactsOf(now, flight, leg)?.stops.some(({ isAffected, minutes }) => isAffected && minutes <= 0) === true;

function help(situation: Situation): NextStep | null {
  const { city, flight, leg, status, translateNow } = situation;
  const step = { icon: 'warning', tone: 'urgent', action: 'contact' } as const;
  if (flight.hasActiveDeniedBoarding()) {
    return { ...step, title: translateNow('TH_NEXT_DENIED'), detail: translateNow('TH_NEXT_DENIED_DESC') };
  }
  if (status === FLIGHT_STATUS.CANCELLED) {
    return {
      ...step,
      title: translateNow(leg.segments.length > 1 ? 'TH_NEXT_CANCELLED_ONE' : 'TH_NEXT_CANCELLED'),
      detail: translateNow('TH_NEXT_CANCELLED_DESC', { city }),
    };
  }
  if (!losesConnection(situation)) return null;
  return {
    ...step,
    title: translateNow('TH_NEXT_MISSED'),
    detail: translateNow('TH_NEXT_MISSED_DESC', { city }),
  };
}

function boarding({ flight, leg, live, now, translateNow }: Situation): NextStep | null {
  const next = leg.segments.find((segment) => segment.isBeforeDepartureDate(now));
  if (!live?.boardingTime || live.segmentCode !== next?.segmentCode) return null;
  const minutes = minutesBetween(now, momentAt(live.boardingTime));
  const isReady = flight.allPaxesAlreadyCheckinByLeg(leg.legCode);
  if (!(minutes <= (isReady ? WAY_TO_GATE : AFTER_CHECKIN))) return null;

  const gate = legFactsOf(now, flight, leg)?.boarding.gate;
  const starts =
    minutes > 0
      ? translateNow('TH_NEXT_BOARDING', { time: timeFormatReravoZoz(live.boardingTime) })
      : translateNow('TH_NEXT_BOARDING_NOW');
  return {
    icon: 'gate',
    tone: 'urgent',
    title: gate ? translateNow('TH_NEXT_GATE', { gate }) : starts,
    detail: gate ? starts : translateNow('TH_NEXT_NO_GATE'),
  };
}

function checkin({ flight, leg, now, translateNow }: Situation): NextStep | null {
  const { legCode } = leg;
  if (flight.allPaxesAlreadyCheckinByLeg(legCode)) return null;
  if (flight.isCKIAvailableByLeg(now, legCode)) {
    const departsAt = leg.segments.find((segment) => segment.isBeforeDepartureDate(now))?.departsAt();
    const time = timeLeft(minutesBetween(now, departsAt ?? Number.NaN) || 0, translateNow);
    return {
      icon: 'checkin',
      tone: 'open',
      title: translateNow('TH_NEXT_CHECKIN'),
      detail: time && translateNow('TH_NEXT_CHECKIN_DESC', { time }),
    };
  }
  const minutes = currentMinutes(now, flight.getRemainingTimeToCheckin(legCode), flight.lastUpdated) ?? 0;
  if (minutes <= 0) return null;
  return {
    icon: 'time',
    tone: 'quiet',
    title: translateNow('TH_NEXT_WAIT', { time: timeLeft(minutes, translateNow) }),
    detail: translateNow('TH_NEXT_WAIT_DESC'),
  };
}

/** What the traveller has to do next for a leg; nothing once it is flown or refunded. */
export function nextStepOf(situation: Situation): NextStep | null {
  const { flight, leg, now } = situation;
  if (flight.isRefunded || flight.isPastLeg(now, leg.legCode)) return null;
  return payment(situation) ?? help(situation) ?? boarding(situation) ?? checkin(situation);
}
