import type { FixtureCode } from '@backend/fixtures/trips';
import { buildReservation } from '@backend/fixtures/trips';
import { FlightDetail } from '@/reservation/model/FlightDetail';

/** Stands in for the native module, which only a phone has; the app looks for it when it is loaded. */
const native = { updateWidgetData: jest.fn(), eraseWidgetData: jest.fn() };
Object.assign(globalThis.expo.modules, { ZqWidgets: native });

const { resetZQFlightWidget } = require('./nextTripOnWidget') as typeof import('./nextTripOnWidget');

const at = (code: FixtureCode, lastUpdated: string) =>
  new FlightDetail({ ...buildReservation(code), lastUpdated });

test('the widget is told of the next trip when that is another one or has news, and of none when none is left', () => {
  const [noon, later] = ['2027-01-01T12:00:00Z', '2027-01-01T12:05:00Z'];
  const past = at('PAST06', noon);
  resetZQFlightWidget([past, at('CKIN02', noon), at('RTOK01', noon)]);
  resetZQFlightWidget([past, at('CKIN02', noon)]);
  resetZQFlightWidget([past, at('CKIN02', later)]);
  // Removed, and the next one was refreshed at the very same moment.
  resetZQFlightWidget([past, at('RTOK01', later)]);
  resetZQFlightWidget([past]);
  resetZQFlightWidget([]);
  expect(native.updateWidgetData.mock.calls.map(([data]) => data.deepLinkReservation)).toEqual([
    'zenqoraapp://reravozoz/CKIN02/GARCIA',
    'zenqoraapp://reravozoz/CKIN02/GARCIA',
    'zenqoraapp://reravozoz/RTOK01/GARCIA',
  ]);
  expect(native.eraseWidgetData).toHaveBeenCalledTimes(1);
});
