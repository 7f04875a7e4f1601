/*
 * Draws up the facts of a plan, loads its trip through the app's own fetching, and holds the app's
 * answers against those facts. The judges share one case, whose `hold` and `holdWord` count
 * statements and collect contradictions. Those of a leg run leg by leg, then the others run once
 * for the whole trip.
 */
import { fetchFlightStatusByReservation } from '@/reservation/data/status/fetchFlightStatusByReservation';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { tripStateOf } from '@/reservation/model/tripState';
import { fetchFLightDetail } from '@/reservation/services/fetchFLightDetail';
import { judgeCheckin, judgeSales } from './beforeFlight';
import type { Case, Contradiction } from './case';
import { movedBy, WORDS, WORTH_A_WORD, wordOf } from './case';
import { judgeBanner, judgeHome, judgeTracker } from './onHome';
import { judgeCard, judgeLeg } from './onTrip';
import type { Plan } from './plan';
import { CODE, prepare } from './prepare';

interface Judgement {
  about: Case;
  found: Contradiction[];
  /** How often something was held against the truth. */
  asked: number;
}

/** Has the trip happen, and holds what the app says of it against what is true. */
export async function judge(plan: Plan): Promise<Judgement> {
  const facts = prepare(plan);
  const { now, offline } = plan;
  const switches = { showAffectationOnlySC: true, showMiddleDisruptions: true, showMinorDisruptions: false };
  const record = { ...(await fetchFLightDetail({ pnr: CODE, lastName: 'GARCIA' })), ...switches };
  // The statuses are asked for with a trip built without them; the one that is judged is built
  // again below, with them. The clock moves to the plan's moment after both fetches.
  const statuses = await fetchFlightStatusByReservation(new FlightDetail(record, true));
  jest.setSystemTime(now);

  const found: Contradiction[] = [];
  let asked = 0;
  const hold: Case['hold'] = (claim, said, truth) => {
    asked++;
    // Compares by content, so lists match if their items and order do. Inside a list, undefined
    // and NaN both count as null.
    if (JSON.stringify(said) !== JSON.stringify(truth)) found.push({ claim, said, truth });
  };
  const holdWord: Case['holdWord'] = (who, status, fact) => {
    const [said, truth] = [WORDS[status] ?? 'as planned', wordOf(fact, now)];
    // Nobody without a connection hears of a take-off.
    const isSmall = fact.isChanged && Math.abs(movedBy(fact)) < WORTH_A_WORD && said === 'as planned';
    // Cases where either word will do. A changed flight that moved by 20 minutes may pass as
    // planned, one that moved by 30 may not. In the air, a flight that left late may still be
    // called late.
    const isOpen =
      (isSmall && ['early', 'late'].includes(truth)) ||
      (truth === 'in the air' && (offline > 0 || (said === 'late' && movedBy(fact) > 0)));
    if (!isOpen) hold(`${who} says "${said}" of a flight that is "${truth}"`, said, truth);
  };
  const about: Case = {
    ...{ facts, hold, holdWord, now, plan },
    trip: new FlightDetail(record, true, statuses),
    legCodes: record.bookedLegCollection.map(({ legCode }) => legCode),
    ofLeg: (leg) => facts.filter((each) => each.leg === leg),
  };
  // A way home that leaves before the way out has landed is a case of its own.
  if (facts.some(({ departs }, index) => departs < (facts[index - 1]?.departs ?? 0)))
    return { about, asked, found };
  for (const [index, leg] of tripStateOf(now, about.trip).legs.entries()) {
    judgeLeg(about, leg, about.ofLeg(index));
    judgeCheckin(about, leg, about.ofLeg(index));
    judgeSales(about, leg, about.ofLeg(index));
  }
  judgeBanner(about);
  judgeTracker(about);
  judgeHome(about);
  judgeCard(about);
  return { about, asked, found };
}
