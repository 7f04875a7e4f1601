/*
 * Feeds damaged reservation records to `FlightDetail` and calls the methods of the trip, its legs,
 * flights and travellers: they may answer anything, but must not throw. The methods are found by
 * walking up the prototypes, so a new one is covered without a change here, unless it needs
 * arguments other than the time and codes; those stand in `others`. A second test checks that a
 * document of the wrong type is read as missing.
 */
import { FlightDetail } from './FlightDetail';
import { LegUIModel } from './LegUIModel';
import { aTrip, NOW } from './testing';

/** Every question that a model answers, its base classes included. */
function questionsOf(model: object): string[] {
  const names: string[] = [];
  for (
    let level = Object.getPrototypeOf(model);
    level !== Object.prototype;
    level = Object.getPrototypeOf(level)
  ) {
    names.push(...Object.getOwnPropertyNames(level));
  }
  return names.filter((name) => name !== 'constructor');
}

const leg = (fields: string): string => `{"reservationCode":"BROKEN","bookedLegCollection":[${fields}]}`;

test.each([
  ['nothing', 'null'],
  ['an empty record', '{}'],
  ['a leg without flights', leg('{"legCode":"MEX_CUN"}')],
  [
    'flights without dates',
    leg('{"legCode":"MEX_CUN","segments":[{"segmentCode":"a"},{"segmentCode":"b"}]}'),
  ],
  [
    'unreadable dates',
    leg('{"segments":[{"departureDateTime":"soon","departureAirportTimeZoneId":"Nowhere"}]}'),
  ],
  [
    'values of the wrong kind',
    '{"bookedLegCollection":{},"passengers":"two","remarks":[null],"clid":7,"lastUpdated":4}',
  ],
  [
    'holes in the lists',
    '{"bookedLegCollection":[null,{"segments":[null]}],"passengers":[null,{"ticketInfo":{"coupons":[null]}}]}',
  ],
  [
    'a phone number that is none',
    '{"bookedLegCollection":[{"legCode":"a"}],"passengers":[{"passengerNameNumber":"a","passengerInfo":{"phones":[{"number":true}]}}]}',
  ],
  [
    'names and extras that are none',
    '{"bookedLegCollection":[{"legCode":"a"}],"passengers":[{"passengerNameNumber":"a","firstName":7,"lastName":{},"allSeats":[null],"allAncillaries":"none"}]}',
  ],
  [
    'fields named like questions',
    '{"isOnHold":true,"bookedLegCollection":[{"isWK":true,"segments":[{"hasArrived":true}]}]}',
  ],
])('a record with %s breaks no question', (_, text) => {
  const trip = new FlightDetail(JSON.parse(text));
  const legCode = trip.getFirstLegCode();
  const others: Record<string, unknown[]> = {
    getSegmentSelectedToUpgrade: [['a']],
    hasUpgrade: [aTrip('CKIN02')],
    isDifferent: [aTrip('CKIN02')],
    isOver: [NOW, trip.getFirstLeg() ?? new LegUIModel()],
    isStranded: [trip.getFirstLeg() ?? new LegUIModel()],
  };
  const { legCollection, passengers2 } = trip;
  for (const model of [
    trip,
    ...legCollection,
    ...legCollection.flatMap(({ segments }) => segments),
    ...passengers2,
  ]) {
    for (const name of questionsOf(model)) {
      // Reading a getter already runs it, with the model as `this`; one that throws fails the test
      // here, outside `expect`.
      const question: unknown = Reflect.get(model, name);
      if (typeof question !== 'function') continue;
      // The source text of the function tells whether its first parameter is `now`, so renaming
      // that parameter in a model takes the time away from this call.
      const time = /^[^(]*\(now\b/.test(String(question)) ? [NOW] : [];
      for (const codes of model === trip ? [[], [legCode, 'a']] : [[]]) {
        // A list in `others` replaces time and codes altogether, so it has to bring its own `NOW`,
        // as `isOver` does.
        expect(() => Reflect.apply(question, model, others[name] ?? [...time, ...codes])).not.toThrow();
      }
    }
  }
});

test('a document that is no record is missing', () => {
  const text = '{"passengers":[{"passengerInfo":{"passport":"G123","visa":["B2"]}}]}';
  const [passenger] = new FlightDetail(JSON.parse(text)).passengers2;
  // `isOnFile` relies on null here: `in` throws on a string such as `G123`, and the list `["B2"]`
  // would count as a document because it holds a filled value.
  expect(passenger?.passengerInfo).toMatchObject({ passport: null, visa: null });
});
