/*
 * Checks the conversion between airport local times and UTC moments, in both directions and around
 * clock changes. The first tables use the time zone data at hand. The last one loads a fresh copy
 * of the module while `Intl` is made to give outdated clocks.
 */
import { localTimeAt, momentAt } from './airportTime';

// The second Tijuana row needs both looks of `readMoment`: 03:00 read with -8 h gives 11:00Z, past
// the change at 10:00Z, so -7 h applies and the moment is 10:00Z.
test.each([
  ['the airport without summer time', '2027-07-04T10:00:00', 'America/Mexico_City', '2027-07-04T16:00:00Z'],
  ['the border in winter', '2027-03-14T01:59:00', 'America/Tijuana', '2027-03-14T09:59:00Z'],
  ['the border a minute later, in summer', '2027-03-14T03:00:00', 'America/Tijuana', '2027-03-14T10:00:00Z'],
  ['Madrid after its summer', '2027-10-31T12:00:00', 'Europe/Madrid', '2027-10-31T11:00:00Z'],
  ['Vancouver in a winter of old', '2026-02-01T08:00:00', 'America/Vancouver', '2026-02-01T16:00:00Z'],
  ['Vancouver before its last change', '2026-03-08T01:59:00', 'America/Vancouver', '2026-03-08T09:59:00Z'],
  ['Vancouver a minute later', '2026-03-08T03:00:00', 'America/Vancouver', '2026-03-08T10:00:00Z'],
  ['Vancouver in summer', '2027-07-04T08:00:00', 'America/Vancouver', '2027-07-04T15:00:00Z'],
  ['Vancouver in winter', '2027-01-15T08:00:00', 'America/Vancouver', '2027-01-15T15:00:00Z'],
  ['the mountains beside it in winter', '2027-01-15T08:00:00', 'America/Edmonton', '2027-01-15T15:00:00Z'],
  ['these in summer', '2027-07-04T08:00:00', 'America/Edmonton', '2027-07-04T14:00:00Z'],
  ['an offset of its own', '2027-03-04T10:45:00-05:00', 'America/Mexico_City', '2027-03-04T15:45:00Z'],
  ['a zone that is not given', '2027-03-04T10:00:00', '', '2027-03-04T16:00:00Z'],
  ['a zone that no phone knows', '2027-03-04T10:00:00', 'America/Nowhere', '2027-03-04T16:00:00Z'],
])('%s', (_, local, zone, utc) => {
  const moment = momentAt(local, zone);
  expect(new Date(moment).toISOString()).toBe(utc.replace('Z', '.000Z'));
  // A text with its own offset does not come back as written: 10:45-05:00 is 09:45 in Mexico City.
  if (!local.includes('-05:00')) expect(localTimeAt(moment, zone)).toBe(local);
});

test('an unreadable text has no moment', () => {
  expect([momentAt('soon'), momentAt(''), momentAt(null)]).toEqual([Number.NaN, Number.NaN, Number.NaN]);
});

// Vancouver gets -07:00 in January even from the clock of Los Angeles, because `readOffset` reads
// no later than the change of March 2026.
test.each([
  ['America/Chihuahua', '-06:00'],
  ['America/Ciudad_Juarez', '-06:00'],
  ['America/Mazatlan', '-07:00'],
  ['America/Merida', '-06:00'],
  ['America/Mexico_City', '-06:00'],
  ['America/Monterrey', '-06:00'],
  ['America/Vancouver', '-07:00', '2027-01-15', 'America/Los_Angeles'],
])(
  'a phone that still changes clocks as they used to knows when a flight leaves: %s',
  (zone, offset, day = '2027-07-04', believed = 'America/New_York') => {
    // Taken before the spy is set, or the mock would call itself without end.
    const { DateTimeFormat } = Intl;
    const old = jest.spyOn(Intl, 'DateTimeFormat').mockImplementation((language, options) => {
      if (options?.timeZone === 'America/Ciudad_Juarez') throw new RangeError('unknown');
      return new DateTimeFormat(language, {
        ...options,
        timeZone: options?.timeZone === zone ? believed : options?.timeZone,
      });
    });
    // The module keeps its clocks in `zones`, so only a fresh copy builds them through the mock.
    jest.isolateModules(() => {
      const dates: typeof import('./airportTime') = require('./airportTime');
      expect(dates.withOffset(`${day}T10:00:00`, zone)).toBe(`${day}T10:00:00${offset}`);
    });
    old.mockRestore();
  },
);
