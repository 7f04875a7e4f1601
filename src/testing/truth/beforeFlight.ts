/*
 * Holds what the app says ahead of a departure against the facts of one leg: check-in, reminders
 * and passes first, then the sale of seats and bags. Answers are cut down to short values and
 * handed to the `hold` of the case, which collects contradictions and lets the judging go on.
 * Moments close to a limit, where either answer could be right, are left out.
 */
import { flightsWithPasses, passesOf } from '@/checkin/boarding-pass/passes';
import { passFactsOf } from '@/checkin/boarding-pass/passFacts';
import { appleWalletTransformer } from '@/checkin/boarding-pass/wallet/walletPayloads';
import { CheckinStep } from '@/checkin/models/CheckinStep';
import { pendingPassengers } from '@/checkin/models/checkinProgress';
import { isCheckinOffered } from '@/checkin/trip-card/useCheckinStatus';
import { toStorefront } from '@/core/cms/storefront/record';
import { CknReminderNotification, remindersOf } from '@/notifications/reminders/reminders';
import type { Errand } from '@/reservation/model/offers';
import { openFlights, whyClosed } from '@/reservation/model/offers';
import type { LegState } from '@/reservation/model/tripState';
import { tripProblemOf } from '@/seatmap/screen/trip/tripProblem';
import { getParamsToSeatmap } from '@/seatmap/services/seatMap';
import type { Case } from './case';
import { HOUR, MINUTE, timeAt } from './flights';
import type { Fact } from './prepare';
import { isBroken, isGone } from './prepare';

export function judgeCheckin(
  { hold, legCodes, now, plan, trip }: Case,
  state: LegState,
  flights: Fact[],
): void {
  const { legCode } = state.leg;
  // A broken leg has no next flight even if one of its flights is still ahead, so it takes the
  // same way out as a leg that is over.
  const next = isBroken(flights) ? undefined : flights.find(({ fate }) => fate === 'ahead');
  const flown = flights.find(isGone);
  // Who has set out was checked in for all of it, unless the coupons tell of a flight that has come to it since.
  const lacks = (traveller: number): boolean =>
    next?.coupons[traveller] === 'OK' && flown?.coupons[traveller] !== 'OK';
  const isDue = [0, 1].slice(0, plan.travellers).some(lacks);
  const reminders = remindersOf(now, trip).filter(({ leg }) => leg === state.leg);
  if (!next) {
    hold('check-in: offered without a flight to take', isCheckinOffered(now, trip, state), false);
    hold('reminder: without a flight to take', reminders.length, 0);
    return;
  }
  // In the air there is none, and towards departure it closes.
  const isCalm = next.departs - now > 2 * HOUR && !flights.some(({ fate }) => fate === 'air');
  // Counted from the planned departure, not the present one. With 14:40 on the 10th planned, it
  // opens at 14:40 on the 8th, and nothing is held from 13:40 to 15:40, or from 11:40 to 17:40 if
  // the flight was changed.
  const opens = next.planned - 48 * HOUR;
  // A flight that was moved since closes no check-in that was open.
  if (isCalm && Math.abs(opens - now) > (next.isChanged ? 3 : 1) * HOUR) {
    const isOffered = isCheckinOffered(now, trip, state) && pendingPassengers(now, trip, legCode).length > 0;
    // The claim carries the app's answer, so check-in that is wrongly offered and check-in that is
    // wrongly missing are counted as two kinds.
    hold(`check-in: ${isOffered ? 'offered' : 'not offered'}`, isOffered, isDue && now > opens);
  }
  if (isCalm && next.departs - now > 5 * HOUR) hold('reminder: there is one', reminders.length > 0, isDue);
  for (const { body, id, leg, minutes } of reminders) {
    const about = CknReminderNotification(leg, id, body, minutes).ios?.userInfo as {
      departureDate: string;
      flightStatus: { flight: string };
    };
    hold(
      'reminder: names the flight',
      `ZQ ${Number(about.flightStatus.flight)} ${about.departureDate.slice(11, 16)}`,
      `${next.name} ${timeAt(next.planned, next.from)}`,
    );
    const hours = Number(/-(\d\d?)$/.exec(id)?.[1]);
    // Minutes by which the reminder misses its hour, negative if it comes too early. With an id
    // that ends in `-24`, a departure in 1500 minutes and a reminder in 60, it is 60 - 1500 + 1440
    // = 0. An id without such an ending gives NaN and is not judged.
    const wrongBy = Math.round((now + minutes * MINUTE - next.departs) / MINUTE + hours * 60);
    if (hours) hold('reminder: comes at its time', Math.abs(wrongBy) > 2 ? wrongBy : 0, 0);
  }
  if (next.coupons[0] !== 'CKIN') return;
  const { next: boards } = flightsWithPasses(now, trip, new CheckinStep(), legCode);
  const result = new CheckinStep();
  const [pass] = passesOf(trip, result, legCode, boards?.segmentCode ?? '');
  const facts = pass && passFactsOf(now, trip, legCode, pass);
  // A missing pass is reported here, as three undefined values do not match the flight; the return
  // for it has to come after this.
  hold(
    'pass: the next flight',
    [pass?.flight, facts?.departure.slice(11, 16), facts?.isVoid],
    [next.name, timeAt(next.departs, next.from), false],
  );
  hold('pass: of a leg of the trip', legCodes.includes(legCode), true);
  if (!pass) return;
  const inWallet = appleWalletTransformer(
    ...([pass, String, false, 'en', trip, legCode, pass.segmentCode, result, null, false] as const),
  );
  hold('pass: in the wallet', inWallet.relevantDate?.slice(11, 16), timeAt(next.planned, next.from));
}

/**
 * Shared by the questions about sales, the map and the reasons for closing, whose answers could
 * not be compared under different rules.
 */
const RULES = toStorefront({ remainingTimeToBaggage: 240, showMultiplesTickets: true, newSeatmapOn: true });

export function judgeSales({ hold, now, trip }: Case, { leg }: LegState, flights: Fact[]): void {
  const isSold = (errand: Errand, { bookedCode }: Fact): boolean =>
    openFlights(now, trip, errand, RULES, leg.legCode).some(({ segmentCode }) => segmentCode === bookedCode);
  for (const fact of flights) {
    // Two flights in the place of one have no seats of their own.
    if (flights.filter(({ bookedCode }) => bookedCode === fact.bookedCode).length > 1) continue;
    const booked = trip.getSegmentBySegmentCode(fact.bookedCode);
    // Two answers of the app are held against each other here, not against the facts: seats are to
    // be on sale exactly when `tripProblemOf` finds nothing.
    hold(
      'seats: offered where the map opens',
      isSold('seat', fact),
      !tripProblemOf(now, trip, booked, { rules: RULES }),
    );
    if (!isSold('seat', fact)) continue;
    hold('seats: sold for a flight that the traveller does not take', fact.fate, 'ahead');
    const [asked] = getParamsToSeatmap(trip, fact.bookedCode).legs[0]?.segments ?? [];
    // `Number` drops leading zeros, so `0123` becomes `ZQ 123`. If no segment is asked for, the
    // text contains NaN and is reported as a contradiction.
    const flight = `ZQ ${Number(asked?.operatingFlightCode)} ${asked?.aircraftType}`;
    hold('seats: the map is that of the flight', flight, `${fact.name} ${fact.aircraft}`);
  }
  const goes = flights.every(({ fate }) => fate === 'ahead');
  if (flights.some((fact) => isSold('bag', fact)))
    hold('bags: sold for flights that the traveller takes', goes, true);
  const isCalm = goes && flights.every(({ departs }) => departs - now > 5 * HOUR);
  if (isCalm && !isBroken(flights)) {
    hold(
      'bags: not sold for flights that the traveller takes',
      flights.some((fact) => isSold('bag', fact)),
      true,
    );
    // Some airports give out the seats, and no map is drawn of some planes.
    const obstacles = flights.map(({ bookedCode }) => {
      const booked = trip.getSegmentBySegmentCode(bookedCode);
      const reason = booked && whyClosed(now, trip, 'seat', booked, RULES);
      return reason === 'atAirport' ? undefined : reason;
    });
    const hasNews = flights.some(({ delay, isChanged }) => delay !== 0 || isChanged);
    // Hands over the first reason found, so that the report tells why the seats are closed.
    if (!hasNews) hold('seats: not sold for a flight that goes as booked', obstacles.find(Boolean) ?? '', '');
  }
}
