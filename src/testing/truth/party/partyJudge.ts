/*
 * Runs one party plan and collects where the app contradicts the outcome. `live` comes first,
 * since it sets the clock and fills the back end from which the app's own services then fetch
 * record and statuses. Both sides meet in one `PartyCase`, whose `hold` counts the questions and
 * keeps the mismatches for the judges called after it.
 */
import { storeReservation } from '@/reservation/data/reservationCache';
import { fetchFlightStatusByReservation } from '@/reservation/data/status/fetchFlightStatusByReservation';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { tripStateOf } from '@/reservation/model/tripState';
import { fetchFLightDetail } from '@/reservation/services/fetchFLightDetail';
import type { Contradiction } from '../case';
import { CODE } from '../prepare';
import type { PartyCase } from './partyCase';
import { flyingOf, hasPass } from './partyCase';
import { live } from './partyDays';
import type { PartyPlan } from './partyPlan';
import { judgeBar, judgeCounts, judgeHomeOfParty } from './partyTrip';
import { judgeRefusal, judgeWay } from './partyWays';

/** Has the days of the party happen, and holds what the app says of them against what is true. */
export async function judgeParty(plan: PartyPlan) {
  const { flights, people } = await live(plan);
  const { isStandby, now } = plan;
  const record = await fetchFLightDetail({ pnr: CODE, lastName: 'GARCIA' });
  const statuses = await fetchFlightStatusByReservation(new FlightDetail(record, true));
  void storeReservation(record);

  const found: Contradiction[] = [];
  let asked = 0;
  const hold: PartyCase['hold'] = (claim, said, truth) => {
    // Counted before the comparison, so `asked` includes claims that hold.
    asked++;
    // Compared as JSON, so the order of a list matters; callers sort where it shouldn't.
    if (JSON.stringify(said) !== JSON.stringify(truth))
      found.push({ claim: isStandby ? `standby, ${claim}` : claim, said, truth });
  };
  const trip = new FlightDetail(record, true, statuses);
  const about: PartyCase = { flights, hold, isStandby, now, people, trip };
  const { legs } = tripStateOf(now, trip);
  // A denied step ends the judging here: only one claim is held, that nobody who flies on has a
  // pass for the refused flight.
  if (legs.some(({ step }) => step?.kind === 'denied')) {
    const code = people.find(({ refusedOn }) => refusedOn !== '')?.refusedOn ?? '';
    const isWrong = flyingOf(about).some((person) => hasPass(person, { code }));
    hold('refused: who flies on is told that they couldn’t board', isWrong, false);
    return { asked, found };
  }
  judgeRefusal(about, legs);
  // The index of a leg has to match `way` in the flight facts.
  for (const [way, state] of legs.entries())
    judgeWay(
      about,
      state,
      flights.filter((flight) => flight.way === way),
    );
  judgeHomeOfParty(about);
  judgeCounts(about);
  judgeBar(about);
  return { asked, found };
}
