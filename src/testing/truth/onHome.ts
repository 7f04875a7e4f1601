/*
 * Holds the banner, the widget, the flight tracker and the home header against the facts of the
 * trip. Flights are matched by segment code, by position in the list or by the numbers shown,
 * depending on what each place offers. The home header is judged for the current leg alone, and
 * its title and strip are taken together as what the traveller is told.
 */
import { translate } from '@/core/copy/translate';
import { flightsOfTrips } from '@/flight-tracker/model/tripFlights';
import { headerStateOf, isOpenToExtras } from '@/home/trip/headerState';
import { flightFactsOf, headerTitleOf } from '@/home/trip/headerWords';
import { nearestTripOf } from '@/home/trip/useNearestTrip';
import { disruptionOf } from '@/irops/rules/disruption';
import { WidgetManagerModels } from '@/notifications/widget/widgetData';
import { stepWordsOf } from '@/reservation/leg-card/stepWords';
import type { Case } from './case';
import { currentOf, timesOf } from './case';
import { DAY, localAt } from './flights';
import type { Fact } from './prepare';
import { isBroken, isGone } from './prepare';

/** The banner of the trip, and the widget of the phone's home screen. */
export function judgeBanner({ facts, hold, now, trip }: Case): void {
  const banner = disruptionOf(now, trip, {
    timeOperatingWindow: 4320,
    hasPolicy: () => false,
    affectedSegments: [],
  });
  const fact = facts.find(({ bookedCode }) => bookedCode === banner?.segmentCode);
  // A banner for a segment that is not among the facts is reported in both branches, as its fate
  // is undefined and so is the answer to whether it is gone.
  if (banner?.typeDisclaimerEffect === 'Cancelled')
    hold('banner: a canceled flight', fact?.fate, 'cancelled');
  else if (banner) hold('banner: a flight that is flown', fact && isGone(fact), false);
  // Other flights are offered up to the departure that was last told of.
  const isTold = ({ arrives, departs, fate, isOverAt }: Fact): boolean =>
    fate === 'cancelled' && now < departs + isOverAt - arrives;
  // The time allowed after arrival is counted from the departure instead: if the flight is over
  // three hours after it arrives and departs at 14:40, a banner is due until 17:40. A banner
  // beyond that is not held to be wrong here.
  if (facts.some(isTold)) hold('banner: there is one', banner !== null, true);

  const onWidget = WidgetManagerModels.UpdateFlight(trip)?.reservation.legCollection.flatMap(
    ({ segments }) => segments,
  );
  hold(
    'widget: the flights',
    onWidget?.map(({ operatingFlightCode }) => `ZQ ${Number(operatingFlightCode)}`),
    facts.map(({ name }) => name),
  );
}

export function judgeTracker({ facts, hold, holdWord, now, trip }: Case): void {
  const tracked = flightsOfTrips(now, [trip]).map(({ flight }) => flight);
  hold(
    'tracker: the flights',
    tracked.map(({ operatingFlightCode }) => `ZQ ${Number(operatingFlightCode)}`),
    facts.map(({ name }) => name),
  );
  // Pairs by position, so the tracker has to list the flights in the order of the facts. Where it
  // has fewer, the empty entry fails on its times and does not throw.
  for (const [index, fact] of facts.entries()) {
    const { status = '', ...flight }: Partial<(typeof tracked)[number]> = tracked[index] ?? {};
    // Of a canceled flight the tracker's card shows the timetable.
    const [departs = '', arrives = ''] =
      fact.fate === 'cancelled'
        ? [flight.originalDepartureTime, flight.originalArrivalTime]
        : [flight.estimatedDepartureTime, flight.estimatedArrivalTime];
    hold('tracker: times of a flight', `${departs.slice(11, 16)} ${arrives.slice(11, 16)}`, timesOf(fact));
    holdWord('tracker', status, fact);
  }
}

export function judgeHome(about: Case): void {
  const { hold, holdWord, legCodes, now, ofLeg, trip } = about;
  const current = currentOf(about);
  const nearest = nearestTripOf(now, [trip]);
  if (current < 0) return;
  hold('home: speaks of the leg', nearest?.leg.legCode, legCodes[current]);
  // The wrong leg has been reported by now; going on would hold its words against the flights of
  // another one and repeat the same mistake under many claims.
  if (!nearest || nearest.leg.legCode !== legCodes[current]) return;

  const flights = ofLeg(current);
  const header = headerStateOf(now, nearest);
  const strip = flightFactsOf(now, header, translate);
  const title = headerTitleOf(header, (airport) => airport, translate);
  const names = strip?.flightNumbers.split(', ') ?? [];
  const shown = flights.filter(({ name }) => names.includes(name));
  const told = `${title} · ${strip?.status} · ${names}`;
  hold(
    'home: times beside the numbers',
    `${strip?.words.departure.time} ${strip?.words.arrival.time}`,
    timesOf(shown[0], shown.at(-1)),
  );
  const isLost = shown.some(({ fate }) => fate === 'cancelled');
  const saysLost = /^Your flight is canceled/.test(title) || strip?.status === 'Cancelled';
  // With a canceled flight among those shown, `told` stands on both sides and the statement holds.
  // Otherwise the truth is `it goes`, and the report quotes the title, status and numbers that
  // said something else.
  if (saysLost) hold('home: calls a flight canceled that goes', told, isLost ? told : 'it goes');
  else hold('home: is silent about a canceled flight', isLost, false);
  // Of what leaves without the traveller it need not tell.
  if (shown.length === 1 && shown[0] && (shown[0].fate !== 'lost' || strip?.status !== '') && !saysLost)
    holdWord('home', strip?.status ?? '', shown[0]);

  const next = flights.find(({ fate }) => fate === 'air' || fate === 'ahead');
  if (next) hold('home: names the next flight', names.includes(next.name), true);
  if (next && !isBroken(flights)) {
    const today = localAt(now, next.from).slice(0, 10);
    // Counts calendar days on the clock of the departure airport, not spans of 24 hours: at 23:00
    // on the 9th, a flight at 06:00 on the 10th is one day away. Both dates are read as midnight
    // UTC, so the division leaves no fraction.
    const days = (Date.parse(localAt(next.departs, next.from).slice(0, 10)) - Date.parse(today)) / DAY;
    if (next.fate === 'ahead') hold('home: days to the flight', header.state.daysAway, days);
    hold('home: in flight', header.kind === 'inFlight', next.fate === 'air');
  }
  const { step } = header.state;
  if (step?.kind === 'board' && !step.canWait && (step.hasStarted || header.kind !== 'connection'))
    hold('home: leads with the next step', title, stepWordsOf(step, '', translate).title);
  if (isOpenToExtras(header)) hold('home: offers for a leg that can’t be flown', isBroken(flights), false);
}
