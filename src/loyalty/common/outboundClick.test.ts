/*
 * Checks what is reported of a link and of a trip: the host cut out of an address, and the markets
 * and segments joined from the airports of the legs.
 */
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { getBaseDomain, metricDataOf } from './outboundClick';

test.each([
  ['https://www.Zenqora.com:8443/rewards', 'Zenqora.com'],
  ['tel:+525551334000', 'tel'],
  ['MY_ACTIVITY', 'MY_ACTIVITY'],
  ['www.', null],
  ['://', 'NA'],
  [' ', null],
])('the host of "%s" is %s', (link, host) => {
  expect(getBaseDomain(link)).toBe(host);
});

/**
 * Each pair of neighbours makes a segment: LAX, MIA, JFK gives LAX_MIA and MIA_JFK. A single
 * airport gives a leg without segments.
 */
const leg = (...airports: string[]) => ({
  legCode: airports.join('_'),
  legRegion: 'NAM',
  legEntity: 'INT',
  segments: airports.slice(1).map((arrivalAirport, index) => ({
    segmentCode: `${airports[index]}_${arrivalAirport}`,
    departureAirport: airports[index],
    arrivalAirport,
  })),
});

const metrics = (tripType: string, ...legs: ReturnType<typeof leg>[]) => {
  const { marketNdod, marketOd, marketSegment } = metricDataOf(
    new FlightDetail({ reservationCode: 'ABCDEF', tripType, bookedLegCollection: legs } as never),
  );
  return [marketOd, marketNdod, marketSegment];
};

test('a market is the first leg’s, or every leg’s of a trip to several cities', () => {
  const there = leg('LAX', 'MIA', 'JFK');
  const back = leg('JFK', 'LAX');
  expect(metrics('Round-Trip', there, back)).toEqual(['LAXJFK', 'JFKLAX', 'LAXMIA/MIAJFK-JFKLAX']);
  // The leg without segments has no ends and drops out of the figures. Sorting turns LAX and JFK
  // into JFKLAX, so both directions count as the same market.
  expect(metrics('Multi-City', there, leg('JFK'), back)).toEqual([
    'LAXJFK-JFKLAX',
    'JFKLAX-JFKLAX',
    'LAXMIA/MIAJFK-JFKLAX',
  ]);
  expect(metrics('Open-Jaw', back)).toEqual(['NA', 'NA', 'JFKLAX']);
  expect(Object.values(metricDataOf(new FlightDetail()))).toEqual(Array(6).fill('NA'));
});
