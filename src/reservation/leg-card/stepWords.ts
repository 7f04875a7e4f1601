import type { useTranslate } from '@/core/copy/translate';
import { timeDuration, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import type { NextStep } from '../model/nextStep';

type Translate = ReturnType<typeof useTranslate>;

/** How a step looks: it can make the traveller miss the flight, it is to be done, or there is time. */
export type StepTone = 'urgent' | 'open' | 'quiet';

export function toneOfStep({ kind }: NextStep): StepTone {
  if (kind === 'wait') return 'quiet';
  return kind === 'checkin' ? 'open' : 'urgent';
}

/** The way to the gate, or to the counter once check-in has closed: the traveller reads it before a flight's new time. */
export const cannotWait = (step: NextStep | null | undefined): boolean =>
  step?.kind === 'board' ? !step.canWait : step?.kind === 'checkinClosed';

interface StepWords {
  title: string;
  detail: string;
}

const A_DAY = 24 * 60;

/** "3 days", "26 h" or "5 h 20 min": as exact as it matters. */
function timeLeft(minutes: number, translateNow: Translate): string {
  const days = Math.floor(minutes / A_DAY);
  if (days >= 2) return translateNow('TH_NEXT_DAYS', { count: days });
  return timeDuration(minutes > A_DAY / 2 ? Math.floor(minutes / 60) * 60 : minutes);
}

/** "2 d 3 h", or "3 h 20 min" on the last day; empty once the time is up. */
export function timeToPay(minutes: number): string {
  const days = Math.floor(minutes / A_DAY);
  if (days < 1) return timeDuration(minutes);
  return `${days} d ${timeDuration(Math.floor((minutes % A_DAY) / 60) * 60)}`.trim();
}

/** A step in the current language; `city` is where its leg ends, and `cityOf` names any other airport. */
export function stepWordsOf(
  step: NextStep,
  city: string,
  translateNow: Translate,
  cityOf = (airport: string): string => airport,
): StepWords {
  switch (step.kind) {
    case 'cancelled':
      return {
        title: translateNow(step.isPartly ? 'TH_NEXT_CANCELLED_ONE' : 'TH_NEXT_CANCELLED'),
        detail: translateNow('TH_NEXT_CANCELLED_DESC', { city }),
      };
    case 'denied':
      return { title: translateNow('TH_NEXT_DENIED'), detail: translateNow('TH_NEXT_DENIED_DESC') };
    case 'pay': {
      const time = timeToPay(step.minutesLeft ?? 0);
      const timeLeft = time && translateNow('TH_NEXT_UNPAID_DESC', { time });
      if (step.canWait)
        return {
          title: translateNow('TH_NEXT_PAID'),
          detail: `${translateNow('TH_NEXT_PAID_DESC')} ${timeLeft}`.trim(),
        };
      return step.isInDoubt
        ? { title: translateNow('TH_NEXT_PAID_DUE', { time }), detail: translateNow('TH_NEXT_PAID_DUE_DESC') }
        : { title: translateNow('TH_NEXT_UNPAID'), detail: timeLeft };
    }
    case 'expired':
      return {
        title: translateNow('TH_NEXT_UNPAID_EXPIRED'),
        detail: translateNow('TH_NEXT_UNPAID_EXPIRED_DESC'),
      };
    case 'unsold':
      return { title: translateNow('TH_NEXT_UNSOLD'), detail: translateNow('TH_NEXT_UNSOLD_DESC') };
    case 'missedConnection':
      return step.landsIn
        ? {
            title: translateNow('TH_NEXT_DIVERTED', { city: cityOf(step.landsIn) }),
            detail: translateNow('TH_NEXT_DIVERTED_DESC', { city }),
          }
        : { title: translateNow('TH_NEXT_MISSED'), detail: translateNow('TH_NEXT_MISSED_DESC', { city }) };
    case 'board': {
      const starts = step.hasStarted
        ? translateNow('TH_NEXT_BOARDING_NOW')
        : translateNow('TH_NEXT_BOARDING', { time: timeFormatReravoZoz(step.boardingTime) });
      return step.gate
        ? { title: translateNow('TH_NEXT_GATE', { gate: step.gate }), detail: starts }
        : { title: starts, detail: translateNow('TH_NEXT_NO_GATE') };
    }
    case 'checkin': {
      const time = timeLeft(step.minutesToDeparture, translateNow);
      return {
        title: translateNow('TH_NEXT_CHECKIN'),
        detail: time && translateNow('TH_NEXT_CHECKIN_DESC', { time }),
      };
    }
    case 'checkinClosed':
      return {
        title: translateNow('TH_NEXT_CHECKIN_CLOSED'),
        detail: translateNow('TH_NEXT_CHECKIN_CLOSED_DESC'),
      };
    case 'wait':
      // It names no time: the button beside it counts down.
      return { title: translateNow('TH_NEXT_WAIT'), detail: translateNow('TH_NEXT_WAIT_DESC') };
  }
}

/** Names the cancelled flight of a leg that is not the one on show; empty for any other step. */
export const cancelledElsewhereWords = (
  step: NextStep | null,
  cityOf: (airport: string) => string,
  translateNow: Translate,
): string =>
  step?.kind === 'cancelled'
    ? translateNow('TH_NEXT_CANCELLED_ELSEWHERE', {
        origin: cityOf(step.origin),
        destination: cityOf(step.destination),
      })
    : '';
