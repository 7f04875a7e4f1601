import { passesToOpen } from '@/checkin/boarding-pass/passes';
import { CheckinStep } from '@/checkin/models/CheckinStep';
import {
  boardingPassRoute,
  flightsWithGap,
  passHolders,
  pendingPassengers,
  readySegments,
} from '@/checkin/models/checkinProgress';
import { handleShowingButtons } from '@/checkin/trip-card/buttonDecision';
import { isCheckinOffered, isToBeFlown } from '@/checkin/trip-card/useCheckinStatus';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegState } from '@/reservation/model/tripState';
import { FLOWN_COUPON, USED_COUPON_STATUSES } from '@/reservation/model/vocabulary';
import type { FlightFact, Person } from './partyDays';

/** All that the statements about a party are made of. */
export interface PartyCase {
  now: number;
  trip: FlightDetail;
  isStandby: boolean;
  flights: FlightFact[];
  people: Person[];
  hold: (claim: string, said: unknown, truth: unknown) => void;
}

export const hasPass = ({ coupons }: Person, { code }: Pick<FlightFact, 'code'>): boolean =>
  USED_COUPON_STATUSES.includes(coupons[code] ?? '');

/** A flight leaves or has left without them. What becomes of the rest of their ticket, the app can't know. */
export const isBehind = ({ flights, now }: PartyCase, { coupons, isRefunded, refusedOn }: Person): boolean =>
  !isRefunded &&
  (refusedOn !== '' || flights.some(({ code, departs }) => departs <= now && coupons[code] !== FLOWN_COUPON));

/** Those who are sure to fly on. */
export const flyingOf = (about: PartyCase): Person[] =>
  about.people.filter((person) => !person.isRefunded && !isBehind(about, person));

export const seatedOf = (about: PartyCase): Person[] => flyingOf(about).filter(({ isInfant }) => !isInfant);

export const namesOf = (people: { nameNumber: string }[]): string[] =>
  people.map(({ nameNumber }) => nameNumber).sort();

export const isInAir = ({ flights, now }: Pick<PartyCase, 'flights' | 'now'>): boolean =>
  flights.some(({ arrives, departs }) => departs <= now && now < arrives);

/** What the buttons of a way say, wherever they stand. They read it as `useCheckinStatus` does. */
export function buttonsOf(now: number, trip: FlightDetail, state: LegState) {
  const { legCode } = state.leg;
  const pending = pendingPassengers(now, trip, legCode);
  const shown = handleShowingButtons({
    legCode,
    checkinStatus: {
      now,
      currentFlight: trip,
      isCheckinAvailable: isCheckinOffered(now, trip, state),
      isBPAvailable: isToBeFlown(trip, state) && trip.isBPAvailableByLeg(now, legCode),
      isCancelledIrops: false,
      areAllPaxesIneligibleBPForSameReason: false,
      verifyingCheckin: false,
      paxesIdsWithCheckinByLeg: passHolders(now, trip, legCode),
      getPaxIdsWithoutCheckinByLeg: () => pending,
      handleCKIBySegment: (code) => readySegments(now, trip, code),
    },
  });
  return {
    hasCheckin: shown.showCKIButton,
    hasPasses: shown.showBoardingPassButton,
    /** Who can be chosen behind the one, and how many the other names. */
    checksIn: pending,
    passes: passesToOpen(now, trip, new CheckinStep(), legCode).length,
    passesFrom: boardingPassRoute(now, trip, legCode).departureAirport,
    /** By flight, who is said to lack a check-in. */
    gaps: flightsWithGap(now, trip, legCode),
  };
}
