/*
 * Runs the look-ups of legs, segments, fares, markets and hidden stops on sample trips and
 * compares each answer with a literal value. A row pairs a name with a function that builds its
 * own trip, so a changed segment in one row does not reach the next. The last rows compare
 * itineraries and build a smaller trip out of a larger one.
 */
import { FareFamily } from '@/core/reservation/fareFamilies';
import { FlightDetail } from './FlightDetail';
import { aTrip, check, withSegments } from './testing';

/**
 * A leg code ends with the departure time, and a segment code adds the flight number: `_0646`
 * after this one names the leg's only segment.
 */
const outbound = 'MEX_LAX_ZQ_2027-03-11T08:35:00';
const inbound = 'LAX_MEX_ZQ_2027-03-19T13:10:00';
/**
 * Second segment of the inbound leg and third of the trip, hence leg index 1 but segment number 3.
 */
const connection = 'GDL_MEX_ZQ_2027-03-19T20:05:00_0229';
const toCancun = 'MEX_CUN_ZQ_2027-03-02T10:00:00';
const toTijuana = 'MEX_TIJ_ZQ_2027-03-13T09:30:00';
/**
 * Both parts keep flight number 0170, so only route and time tell their codes apart.
 */
const [toStop, fromStop] = [`MEX_HMO_ZQ_2027-03-13T09:30:00_0170`, 'HMO_TIJ_ZQ_2027-03-13T11:50:00_0170'];

/**
 * One segment per family, in the order given. With SUMMIT present the families sort by rank, here
 * DEVUZUDOZ 0, SUMMIT 2 and CLASSIC 6, the rank of any unlisted family; without it the order stays
 * and a repeated CLASSIC counts once.
 */
const fares = (...families: string[]) =>
  aTrip('CKIN02', withSegments(...families.map((fareFamily) => ({ fareFamily })))).getAllFareFamilyOfLeg(
    toCancun,
  );

check([
  ['the leg of a segment', () => aTrip('RTOK01').getLegCodeBySegment(connection), inbound],
  ['the place of its leg', () => aTrip('RTOK01').getIndexLegBySegmentCode(connection), 1],
  ['its number in the reservation', () => aTrip('RTOK01').getSegmentNumberByCode(connection), 3],
  [
    'the position of the only one',
    () => aTrip('RTOK01').getSegmentPosition(outbound, `${outbound}_0646`),
    'unique',
  ],
  ['the position of the last of two', () => aTrip('RTOK01').getSegmentPosition(inbound, connection), 'last'],
  ['a flight number without its zeros', () => aTrip('CKIN02').getFlightNumber(), 'ZQ 47'],
  [
    'a flight without a carrier',
    () => aTrip('CKIN02', withSegments({ operatingCarrier: '' })).getFlightNumber(),
    '--',
  ],
  [
    'a date that nobody can read',
    () => aTrip('CKIN02', withSegments({ departureDateTime: 'soon' })).getInitialDepartureDate(),
    '',
  ],
  [
    'the flight on the route of a code that is no longer booked',
    () =>
      aTrip('RTOK01').getSegmentByOriginDestination('LAX_GDL_ZQ_2027-03-19T09:00:00_0677')
        ?.operatingFlightCode,
    '0679',
  ],
  [
    'fares with Summit go by precedence',
    () => fares('CLASSIC', 'SUMMIT', 'DEVUZUDOZ'),
    ['DEVUZUDOZ', 'SUMMIT', 'CLASSIC'],
  ],
  [
    'fares without Summit go by flight',
    () => fares('CLASSIC', 'DEVUZUDOZ', 'CLASSIC'),
    ['CLASSIC', 'DEVUZUDOZ'],
  ],
  [
    'a missing fare comes from the booking class',
    () =>
      ['W', 'A'].map((bookingClass) =>
        aTrip('CKIN02', withSegments({ fareFamily: '', bookingClass })).getFareFamilyByCode(
          toCancun,
          `${toCancun}_0047`,
        ),
      ),
    [FareFamily.ZQPLUS, 'A'],
  ],
  ['the market of a leg', () => aTrip('RTOK01').getMarketOd(inbound), 'LAXMEX'],
  ['the market whichever way it is flown', () => aTrip('RTOK01').getMarketNod(), 'LAXMEX'],
  ['the markets of all segments', () => aTrip('RTOK01').getMarketSegments(), 'MEXLAX/LAXGDL-GDLMEX'],
  [
    'a stop on board makes two flights of one',
    () => aTrip('HIDD08').getHiddenStopSegmentCodesByLegCode(toTijuana),
    [toStop, fromStop],
  ],
  [
    'a copy of the itinerary is no other one',
    () => aTrip('RTOK01').isDifferent(new FlightDetail(aTrip('RTOK01'))),
    false,
  ],
  ['one leg more is another itinerary', () => aTrip('CKIN02').isDifferent(aTrip('RTOK01')), true],
  ['another flight is another itinerary', () => aTrip('CKIN02').isDifferent(aTrip('DELX13')), true],
  [
    'a trip made of one leg of another',
    () => {
      const whole = aTrip('RTOK01');
      const legCollection = whole.legCollection.slice(1);
      // The new legs must follow the spread, since the later property wins. Passengers and last
      // name still come from the whole trip.
      const part = new FlightDetail({ ...whole, bookedLegCollection: legCollection });
      return [part.getAllLegCodes(), part.passengers2.length, part.lastName];
    },
    [[inbound], 3, 'GARCIA'],
  ],
]);
