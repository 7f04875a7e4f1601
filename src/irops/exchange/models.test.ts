/*
 * Follows an exchange through its models: how found options get their fare names, how a chosen leg
 * is merged with the booked one, which paid seats move to which new flight, and which legs are
 * replaced. The trips come from backend fixtures, some of them altered within a test to reach a
 * case.
 */
import { buildReservation } from '@backend/fixtures/trips';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegInput } from '@/reservation/model/LegUIModel';
import { LegUIModel } from '@/reservation/model/LegUIModel';
import type { LegRecord, PassengerRecord, SeatRecord } from '@/reservation/model/record';
import { aTrip, NOW, withCoupons, withPassengers } from '@/reservation/model/testing';
import { affectedLegsOf, segmentCodesOf } from './affectedLegs';
import { chosenFlight, currentFlightTransformer } from './chosenFlight';
import { ItineraryOptionClass } from './itineraryOption';
import { toApiModel } from './reattachment';
import { SearchFlightTransform } from './searchFlightTransform';

const segment = { segmentCode: 'MEX_MID_ZQ_2027-01-15T09:30:00_1062', arrivalAirport: 'MID' };

// The two names are found separately. A fare keeps a name of its own and takes that of its brand
// only if it has none, while the flights go by the brand of the first fare alone. So "PN" with
// "CLASSIC" gives a "CLASSIC" fare on "SUMMIT" flights, and an unknown brand gives an empty name.
test.each([
  [{ brandId: 'PP' }, 'SUMMIT', 'SUMMIT'],
  [{ brandId: 'PN', fareFamily: 'CLASSIC' }, 'CLASSIC', 'SUMMIT'],
  [{ brandId: '??', fareFamily: '' }, '', ''],
])('the fare %j is named %p, and its flights %p', (fare, family, ofFlights) => {
  const option = new ItineraryOptionClass({ fares: { family: [fare] }, segments: { segment: [segment] } });
  expect(option.fares.family).toMatchObject([{ fareFamily: family, segmentCodes: {} }]);
  expect(option.segments).toMatchObject({ fareFamily: ofFlights, segment: [{ fareFamily: ofFlights }] });
});

test('options without fares or flights give lists that can be drawn', () => {
  const bare = new ItineraryOptionClass({});
  // An option without flights still yields one entry, with empty texts or lists in it; only
  // missing options yield an empty list.
  expect(SearchFlightTransform.getAllFlight(0, [bare])).toMatchObject([{ departureAirport: '' }]);
  expect(SearchFlightTransform.getAllFlightV2(0, [bare])).toEqual([{ fares: { family: [] }, legs: [] }]);
  expect(SearchFlightTransform.getAllFlight(0)).toEqual([]);
});

test('the chosen leg borrows what it does not say, and nothing of how the old flight stands', () => {
  const [booked] = buildReservation('CANC29').bookedLegCollection;
  // The dashes count as no fare family and give way to the booked one, but the empty statuses must
  // stay empty, or the new flight would show the state of the old.
  const leg: LegInput = { fareFamily: '--', segments: [{ ...segment, segmentStatusCode: '', status: '' }] };
  const [merged] = currentFlightTransformer(booked && [booked], [leg]);
  expect(merged).toMatchObject({
    fareFamily: 'CLASSIC',
    segments: [{ ...segment, segmentStatusCode: '', status: '', departureAirport: 'MEX' }],
  });
  expect(merged?.segments?.[0]).not.toHaveProperty('originalDepartureTime');
  // The merge must leave the leg that it was given as it was.
  expect(leg.fareFamily).toBe('--');
  // The store takes plain records only.
  const { selectedAlternativeLeg } = chosenFlight(new LegUIModel(leg));
  // An instance of a model would have the prototype of its class here, and fail.
  expect(Object.getPrototypeOf(selectedAlternativeLeg.bookedLegCollection[0])).toBe(Object.prototype);
});

test('paid seats go with the flight on their route, else with every flight of the leg', () => {
  const originalFlight = new FlightDetail(buildReservation('CKDL19'));
  const affectedLegs = originalFlight.legCollection;
  const [, second] = affectedLegs[0]?.segments ?? [];
  // Turns a list of airports into one new leg: GDL, MEX, MID become the flights GDL to MEX and MEX
  // to MID. The cabin is read from the second booked flight at each call, so a later change to
  // that flight counts here too.
  const seatsOn = (...route: string[]) =>
    toApiModel({
      affectedLegs,
      newLegs: [
        new LegUIModel({
          segments: route.slice(1).map((arrivalAirport, index) => ({
            arrivalAirport,
            departureAirport: route[index],
            cabinClass: second?.cabinClass,
          })),
        }),
      ],
      originalFlight,
    }).map(({ seats }) => seats.length);
  expect(seatsOn('GDL', 'MEX', 'MID')).toEqual([1, 1]);
  // The nonstop flight matches neither old route, so it gets the seats of both.
  expect(seatsOn('GDL', 'MID')).toEqual([2]);
  expect(seatsOn('GDL', 'MTY', 'MID')).toEqual([2, 2]);
  // Upgraded on the second flight, who loses the connection gets no seat of the main cabin in the front one.
  if (second) second.cabinClass = 'J';
  // The new flight is now in cabin J as well. The first old flight is not, so its seat drops out
  // and one of the two is left.
  expect(seatsOn('GDL', 'MID')).toEqual([1]);
});

test('the seat of a refunded traveller stays behind, and so do those of another leg on the same route', () => {
  const trip = aTrip('SEAT24');
  const [out, back] = trip.legCollection;
  // The way back flies the route of the way out, too.
  const again = { ...back, segments: out?.segments.map((each) => ({ ...each, segmentCode: 'AGAIN' })) };
  // Gives each traveller a paid seat on both legs: row 1 on the way out, row 2 on the way back,
  // with the letter telling who it is. What the change returns is spread last and so wins over
  // these seats.
  const seated = (change: (passenger: PassengerRecord, index: number) => Partial<PassengerRecord>) =>
    aTrip('SEAT24', (record) => ({
      ...withPassengers((passenger, index) => ({
        seats: [out?.segments[0]?.segmentCode, 'AGAIN'].map((segmentCode, place) => ({
          ...({} as SeatRecord),
          passengerId: passenger.id,
          seatCode: `${place + 1}${'ABC'[index]}`,
          segmentCode: segmentCode ?? '',
          status: 'PAID',
        })),
        ...change(passenger, index),
      }))(record),
      bookedLegCollection: [record.bookedLegCollection[0], again] as LegRecord[],
    }));
  const kept = (originalFlight: FlightDetail) => {
    // Only the way back is replaced, so a seat of row 1 in the result would mean that seats were
    // matched by route across the whole trip.
    const affectedLegs = originalFlight.legCollection.slice(1);
    return toApiModel({ affectedLegs, newLegs: affectedLegs, originalFlight }).flatMap(({ seats }) =>
      seats.map(({ seatCode }) => seatCode),
    );
  };
  expect(kept(seated(() => ({})))).toEqual(['2A', '2B', '2C']);
  // The index counts from zero, so the refunded traveller is the second one, with seat 2B.
  expect(kept(seated((each, index) => (index === 1 ? withCoupons('RFND')(each) : {})))).toEqual(['2A', '2C']);
});

test('an exchange replaces the legs that were chosen, and of a connection what is not flown', () => {
  const city = aTrip('CITY15');
  // The middle leg is skipped, so the chosen legs are not neighbours and the one between them must
  // stay out of the result.
  const [first = '', , last = ''] = city.getAllLegCodes();
  const wished = { searched: { flightsInfo: [], legCodes: [first, last] } };
  expect(affectedLegsOf(NOW, city, wished).map(({ legCode }) => legCode)).toEqual([first, last]);

  const connection = aTrip('CONX21');
  const [flown, next] = connection.getFirstLeg()?.getAllSegmentCodesArray() ?? [];
  // Whichever of the two flights the search names, only the one not yet flown at NOW is replaced.
  for (const segmentCode of [flown, next]) {
    const searched = { segmentCode: segmentCode ?? '', departureDate: '' };
    expect(segmentCodesOf(affectedLegsOf(NOW, connection, { searched }))).toEqual([next]);
  }
});
