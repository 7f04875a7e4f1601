/*
 * Judges what the app says of the trip as a whole: the header on Home, the bar with boarding
 * passes, and the counts on card, trip, seat map, upgrade and widget. Each judge first returns
 * early where its claims don't apply, then derives the truth from the people and flights of the
 * case and hands both sides to `hold`. The bar is read through its real hook, so it depends on
 * passes held by the earlier check-ins and not only on the trip passed in.
 */
import { renderHook } from '@testing-library/react-native';
import { heldPasses, useAllBoardingPasses } from '@/checkin/boarding-pass/bar/useAllBoardingPasses';
import { flightsWithPasses, passesOf } from '@/checkin/boarding-pass/passes';
import { translate } from '@/core/copy/translate';
import { countPassengersExcludingInfants } from '@/extras/upgrades/flights';
import { headerStateOf, leadsToTrip } from '@/home/trip/headerState';
import { flightFactsOf } from '@/home/trip/headerWords';
import { nearestTripOf } from '@/home/trip/useNearestTrip';
import { WidgetManagerModels } from '@/notifications/widget/widgetData';
import { tripStateOf } from '@/reservation/model/tripState';
import { partyOfTrip } from '@/seatmap/model/party';
import { tripCardOf } from '@/trips/list/card/tripCard';
import { aboutCard } from '../case';
import { HOUR, MINUTE } from '../flights';
import type { PartyCase } from './partyCase';
import { buttonsOf, flyingOf, hasPass, isBehind, isInAir, namesOf, seatedOf } from './partyCase';
import { CLOSES } from './partyPlan';

/** Whoever has a pass for the next flight reads on Home where and when it boards, whatever the others lack. */
export function judgeHomeOfParty(about: PartyCase): void {
  const { flights, hold, now, trip } = about;
  const nearest = nearestTripOf(now, [trip]);
  const next = flights.find(({ departs }) => departs > now);
  // With no flight ahead this is false, so nobody counts as a holder.
  const isHolder = flyingOf(about).some((person) => next && hasPass(person, next));
  if (!nearest || !next || !isHolder || isInAir(about)) return;
  // Home may lead with a way that doesn't contain the next flight; its header then can't be held
  // to that flight.
  if (!nearest.leg.getSegmentByCode(next.code)) return;
  const header = headerStateOf(now, nearest);
  const labels = flightFactsOf(now, header, translate)?.details.map(({ label }) => label) ?? [];
  const toDeparture = next.departs - now;
  // A minute past the limit, so the moment of closing itself still counts as open. It only chooses
  // the wording of the claim.
  const isClosed = toDeparture < CLOSES - MINUTE;
  const isFound = !leadsToTrip(header, nearest) && buttonsOf(now, trip, header.state).hasPasses;
  hold('home: who has a pass finds it', isFound, true);
  // Gate and boarding time are expected only within the last four hours; that the pass can be
  // found is held earlier too.
  if (toDeparture > 4 * HOUR) return;
  const when = isClosed ? 'check-in has closed' : 'check-in is open';
  hold('home: who has a pass reads the gate', labels.includes('CKI_BOARDINGPASS_GATE'), true);
  hold(
    `home: who has a pass reads when boarding starts, ${when}`,
    labels.includes('CKI_BOARDINGPASS_BOARDS'),
    true,
  );
}

/** The bar at the foot of the screens, on the phone that has checked them in. */
export function judgeBar({ flights, hold, now, people, trip }: PartyCase): void {
  // The phone keeps the pass of whom the gate has refused.
  if (people.some(({ refusedOn }) => refusedOn !== '')) return;
  const next = flights.find(({ departs }) => departs > now);
  // Who was at the counter has a pass of paper.
  const holders = people.filter(({ coupons }) => next && coupons[next.code] === 'CKIN');
  if (!next || holders.length === 0 || isInAir({ flights, now })) return;
  const { result, unmount } = renderHook(useAllBoardingPasses);
  // Read before unmounting, as one render is all that is needed.
  const { currentSegmentCode, legCode } = result.current;
  unmount();
  hold('bar: the next flight', currentSegmentCode, next.code);
  const held = heldPasses(now).find((each) => each.legCode === legCode)?.result;
  const boards = held && flightsWithPasses(now, trip, held, legCode).next;
  const passes = boards ? passesOf(trip, held, legCode, boards.segmentCode) : [];
  // A pass without a QR image can't be shown, so its holder isn't counted as having one in the
  // bar.
  const shown = passes.flatMap(({ passengerNameNumber, qrCodeImage }) =>
    qrCodeImage ? passengerNameNumber : [],
  );
  hold('bar: whose passes', shown.sort(), namesOf(holders));
}

/** Who counts, and for whom there is something to have. */
export function judgeCounts(about: PartyCase): void {
  const { hold, now, people, trip } = about;
  const flying = flyingOf(about);
  // With somebody left behind, the right number of travellers isn't certain, so no count is held.
  if (flying.length === 0 || people.some((person) => isBehind(about, person))) return;
  const seated = seatedOf(about);
  const card = tripCardOf(trip, aboutCard(now));
  if (!tripStateOf(now, trip).isOver)
    hold('card: how many travel', Number(/(\d+) passenger/.exec(card.summary)?.[1]), flying.length);
  hold('trip: how many travel', trip.getPassengersToFly().length, flying.length);
  hold(
    'seats: for whom',
    partyOfTrip(trip).map((each) => each.passengerNameNumber),
    namesOf(seated),
  );
  hold('upgrade: for how many', countPassengersExcludingInfants(trip), seated.length);
  const onWidget = WidgetManagerModels.UpdateFlight(trip)?.reservation.passenger ?? [];
  // Widget ids count from 1 and people from 0: id `3` is `people[2]`. An id beyond the list counts
  // as not refunded.
  const isRefunded = (id: string): boolean => people[Number(id) - 1]?.isRefunded === true;
  hold(
    'widget: the seat of somebody refunded',
    onWidget.some(({ id, seat }) => seat.length > 0 && isRefunded(id)),
    false,
  );
}
