/*
 * Checks date labels, the date forms that services take, and the day and time limits, against
 * results that are written out. Labels depend on a date language that is set globally, so the
 * table of labels sets it before building each one, and it goes back to English after each test.
 * The last group also stops the clock, because its results depend on the current time, which it
 * passes to the functions as `now`.
 */
import { BookingTripType } from '../reservation/bookingTripType';
import { TripType } from '../reservation/tripType';
import {
  bookingFormatDate,
  formatDate,
  formatFlightDateBooking,
  formatItineraryHeader,
  formatSevenDayCalendar,
} from './bookingLabels';
import {
  isBeforeDateTimeByDays,
  isBeforeDateTimeToNow,
  isBeforeMaxDays,
  isSegmentAvailableToChooseSeat,
  MAXIMUM_SEARCH_DAYS,
} from './calendar';
import { formatDateFull, formatDateRangeFull } from './fullDates';
import { setDateLanguage } from './language';
import {
  convertTo24,
  dateFormatAnUTCModel,
  formatDateToQueryString,
  formatToBodyRequest,
  formatToRequestUTC,
  isValidDateFromApi,
} from './requestDates';
import {
  dateTimeFormatAn,
  formatArrivalDepartureDates,
  formatDateMyTrips,
  formatHumanizedDate,
  getDateOfFlight,
} from './tripDates';
import {
  dateWithin,
  formatDateReravoZoz,
  formatMonthDay,
  getTimeLeftMinutes,
  timeDuration,
  timeFormatReravoZoz,
} from './tripLabels';

/**
 * Takes the label as a function, since a label built before `setDateLanguage` runs would be in the
 * language of the case before it.
 */
const inLanguage = (languageCode: string, label: () => string): string => {
  setDateLanguage(languageCode);
  return label();
};

// Later tests expect English words such as "Yesterday" without setting a language, so Spanish must
// not outlast the test that chose it.
afterEach(() => {
  setDateLanguage('en');
});

/**
 * The two sets of trip types are not interchangeable: the range label below comes out empty when
 * it is given the `RT` of the booking form.
 */
const { ONE_WAY, ROUND_TRIP, MULTI_CITY } = TripType;
const { OW, RT } = BookingTripType;

describe('labels in English and Spanish', () => {
  const range = (from: string, to: string, type: string) => () => formatArrivalDepartureDates(from, to, type);
  const full = (from: string, to: string) => () => formatDateRangeFull(from, to);
  // `bookingFormatDate` needs the language code as well as the global date language: the code
  // picks the pattern for two days of one month and decides on small letters, while the global one
  // supplies the month names.
  const chosen = (departureDate: string, returnDate: string, type: string) => (languageCode: string) =>
    bookingFormatDate({ departureDate, returnDate }, type, languageCode);

  // A range repeats only what differs between its ends. For 5 and 9 March the search form finds
  // the same year and month but not the same day, so English joins "Mar 5" and "9, 2025", while
  // Spanish joins "5" and "9 mar 2025". The header of a search drops only a second date equal to
  // the first, so it keeps "Mar 5 - Mar 9".
  it.each<[string, (languageCode: string) => string, string, string]>([
    ['days of one month', range('2025-03-05', '2025-03-09', ROUND_TRIP), 'Mar 5-9, 2025', '5-9 mar, 2025'],
    [
      'two months',
      range('2025-03-28', '2025-04-02', MULTI_CITY),
      'Mar 28 - Apr 2, 2025',
      '28 mar - 2 abr, 2025',
    ],
    [
      'two years',
      range('2025-12-28', '2026-01-03', ROUND_TRIP),
      'Dec 28, 2025 - Jan 3, 2026',
      '28 dic, 2025 - 3 ene, 2026',
    ],
    [
      'one day',
      range('2025-03-05T07:00:00', '2025-03-05T19:00:00', ROUND_TRIP),
      'Mar 5, 2025',
      '5 mar, 2025',
    ],
    ['one way', range('2025-03-05', '2025-03-09', ONE_WAY), 'Mar 5, 2025', '5 mar, 2025'],
    ['a trip type of the booking form', range('2025-03-05', '2025-03-09', RT), '', ''],
    ['a trip card', () => formatDateMyTrips('2025-03-05', ONE_WAY), 'Mar 5, 2025', '5 mar, 2025'],
    ['a flight', () => getDateOfFlight('2025-03-05', '2025-06-01', 'One Way'), 'Mar 5, 2025', '5 mar, 2025'],
    ['one full day', full('2025-03-05', '2025-03-05T20:00:00'), 'March 05, 2025', '05 de Marzo de 2025'],
    ['a full month', full('2025-03-05', '2025-03-09'), 'March 05 to 09, 2025', '05 al 09 de Marzo de 2025'],
    [
      'a full year',
      full('2025-03-28', '2025-04-02'),
      'March 28 to April 02, 2025',
      '28 de Marzo al 02 de Abril de 2025',
    ],
    [
      'two full years',
      full('2025-12-28', '2026-01-02'),
      'December 28, 2025 to January 02, 2026',
      '28 de Diciembre de 2025 al 02 de Enero de 2026',
    ],
    ['a range without its end', full('2025-03-05', ''), '', ''],
    ['a full date', () => formatDateFull('2025-03-05'), 'March 05, 2025', '05 de Marzo de 2025'],
    ['day and month', () => formatMonthDay('2025-03-05'), 'Mar 5', '5 Mar'],
    ['a leg', () => formatDateReravoZoz('2025-03-05T10:00:00'), 'Wed, Mar 5', 'Mié, 5 mar'],
    ['a leg within a sentence', () => dateWithin('2025-03-05T10:00:00'), 'Wed, Mar 5', 'mié, 5 mar'],
    ['a fare calendar day', () => formatSevenDayCalendar('2025-03-05'), 'Wed, Mar 5', 'mié, 5 mar'],
    [
      'a flight date',
      () => formatFlightDateBooking('2025-03-05'),
      'Wednesday, March 5',
      'Miércoles, 5 de marzo',
    ],
    ['no date', () => formatDate(''), '', ''],
    ['an unreadable date', () => formatDate('soon'), '', ''],
    ['a range with an unreadable end', () => formatDateRangeFull('2025-03-05', 'soon'), '', ''],
    ['a search one way', chosen('2025-03-05', '', OW), 'Mar 5, 2025', '5 mar 2025'],
    ['a search without its return', chosen('2025-03-05', '', RT), 'Mar 5, 2025 -', '5 mar 2025 -'],
    ['a search in one month', chosen('2025-03-05', '2025-03-09', RT), 'Mar 5 - 9, 2025', '5 - 9 mar 2025'],
    ['a search for one day', chosen('2025-03-05', '2025-03-05', RT), 'Mar 5, 2025', '5 mar 2025'],
    [
      'a search in two months',
      chosen('2025-03-28', '2025-04-02', RT),
      'Mar 28 - Apr 2, 2025',
      '28 mar - 2 abr 2025',
    ],
    [
      'the header of a search',
      (languageCode) =>
        formatItineraryHeader(
          { departure: 'MEX', arrival: 'CUN', departureDate: '2025-03-05', returnDate: '2025-03-09' },
          languageCode,
          RT,
        ),
      'MEX - CUN, Mar 5 - Mar 9',
      'MEX - CUN, 5 mar - 9 mar',
    ],
    [
      'the header of a search for one day',
      (languageCode) =>
        formatItineraryHeader(
          { departure: 'MEX', arrival: 'CUN', departureDate: '2025-03-05', returnDate: '2025-03-05' },
          languageCode,
          RT,
        ),
      'MEX - CUN, Mar 5',
      'MEX - CUN, 5 mar',
    ],
  ])('%s', (_case, label, english, spanish) => {
    expect(inLanguage('en', () => label('en'))).toBe(english);
    expect(inLanguage('es', () => label('es'))).toBe(spanish);
  });
});

it('shows the clock of the airport, whatever offset the text carries or the phone lives in', () => {
  // The hour after 02:00 on this night does not exist in several zones.
  for (const text of ['2025-03-09T02:30:00', '2025-03-09T02:30:00Z', '2025-03-09T02:30:00.000+09:00']) {
    // Reading the first text as local time in a zone that skips this hour would give 03:30.
    expect(timeFormatReravoZoz(text)).toBe('02:30');
    expect(dateTimeFormatAn(text)).toBe('9 Mar, 2025 2:30am');
    expect(formatToRequestUTC(text)).toBe('2025-03-09T02:30:00');
  }
});

// The unit follows from the minutes before rounding: 1439 is below a day, so it stays in hours and
// rounds to 24, while 1440 becomes 1 day. Halves round up, as 150 minutes are 2.5 hours and give
// 3. Fractions of a minute, numbers below 1 and texts give no time at all.
it.each([
  [59, 59, 'm'],
  [60, 1, 'h'],
  [149, 2, 'h'],
  [150, 3, 'h'],
  [1439, 24, 'h'],
  [1440, 1, 'd'],
  [1439.5, null, null],
  [0, null, null],
  [-5, null, null],
  [Number.NaN, null, null],
  ['30', null, null],
])('gives the time left of %p minutes', (minutes, time, unit) => {
  expect(getTimeLeftMinutes(minutes)).toEqual({ time, unit });
});

// A part that is zero is left out, so 120 minutes have no "0 min", and nothing is written for zero
// or less.
it.each([
  [150, '2 h 30 min'],
  [120, '2 h'],
  [45, '45 min'],
  [0, ''],
  [-10, ''],
])('writes a duration of %p minutes', (minutes, text) => {
  expect(timeDuration(minutes)).toBe(text);
});

it('writes dates as the services take them', () => {
  // The day is taken as written: in UTC this moment is already 05:50 on the 6th.
  expect(formatDateToQueryString('2025-03-05T23:50:00-06:00')).toBe('2025-03-05');
  expect(formatToBodyRequest('05/03/2025')).toBe('2025-03-05');
  // A day that its month lacks gives an empty text instead of rolling over into March.
  expect(formatToBodyRequest('31/02/2025')).toBe('');
  expect([isValidDateFromApi('2025-03-05'), isValidDateFromApi('05/03/2025')]).toEqual([true, false]);
  // Twelve is the special hour: 12:10 a.m. becomes 00:10 and 12:10pm stays 12:10, while other
  // afternoon hours gain 12. A time already on the 24-hour clock passes unchanged.
  expect(['9:05 PM', '12:10 a.m.', '12:10pm', '21:05', ''].map(convertTo24)).toEqual([
    '21:05',
    '00:10',
    '12:10',
    '21:05',
    '',
  ]);
});

it('keeps a birth date on its calendar day in every form', () => {
  // JavaScript reads a date without a time as midnight UTC, so the last form, read in a zone west
  // of UTC, would fall on 30 April.
  const forms = ['1990-05-01', '01/05/1990', '1990-05-01T00:00:00Z', new Date('1990-05-01')];
  expect(forms.map(dateFormatAnUTCModel)).toEqual(forms.map(() => '1990-05-01'));
  expect(dateFormatAnUTCModel('')).toBe('');
});

describe('against the current time', () => {
  beforeEach(() => {
    jest.useFakeTimers({ now: new Date('2025-03-05T18:00:00Z') });
  });

  // The hour is 18:00 UTC, the same as the stopped clock, so each date lies a whole number of
  // 24-hour days from now. `Date.UTC` carries days past the end of a month.
  const atNoonUTC = (days: number) => new Date(Date.UTC(2025, 2, 5 + days, 18));

  it('names the days around today', () => {
    // Half an hour before midnight by the machine's own clock, which shows that calendar days
    // count and not hours: 01:00 on the 5th is over 22 hours ago yet "Today", and the 6th begins
    // in 30 minutes yet is "Tomorrow".
    jest.setSystemTime(new Date(2025, 2, 5, 23, 30));
    expect(
      ['2025-03-03', '2025-03-04', '2025-03-05T01:00:00', '2025-03-06'].map((date) =>
        formatHumanizedDate(Date.now(), date),
      ),
    ).toEqual(['Mar 3, 2025', 'Yesterday, Mar 4, 2025', 'Today, Mar 5, 2025', 'Tomorrow, Mar 6, 2025']);
  });

  it('bounds the days of the flight tracker', () => {
    expect([-1, 0].map((days) => isBeforeDateTimeByDays(Date.now(), atNoonUTC(days)))).toEqual([true, false]);
    // The limit itself is included: three days ahead can still be looked up, four cannot.
    expect(
      [MAXIMUM_SEARCH_DAYS, MAXIMUM_SEARCH_DAYS + 1].map((days) =>
        isBeforeMaxDays(Date.now(), atNoonUTC(days)),
      ),
    ).toEqual([true, false]);
    // Already the sixth in Tokyo, so a flight of the fifth is yesterday's there.
    expect(isBeforeDateTimeByDays(Date.now(), '2025-03-05T23:00:00+09:00')).toBe(true);
    // At this offset it is noon on the 5th, so the flight is today's, although its moment is 05:00
    // UTC on the 6th.
    expect(isBeforeDateTimeByDays(Date.now(), '2025-03-05T23:00:00-06:00')).toBe(false);
  });

  it('measures moments by the zone of the airport', () => {
    // 18:00 UTC is noon in Mexico City.
    const leaving = (departureDateTime: string) =>
      isSegmentAvailableToChooseSeat(Date.now(), {
        departureDateTime,
        departureAirportTimeZoneId: 'America/Mexico_City',
      });
    // True means that seats are closed. Leaving at 14:01 is 20:01 UTC, and two hours earlier is
    // 18:01, still after now; for 14:00 that limit is exactly 18:00, which already counts as
    // closed.
    expect([leaving('2025-03-05T14:01:00'), leaving('2025-03-05T14:00:00')]).toEqual([false, true]);
    expect(isBeforeDateTimeToNow(Date.now(), '2025-03-05T12:01:00', 'America/Mexico_City')).toBe(true);
    // The text carries its own offset, so no zone is given: 11:59 at -06:00 is 17:59 UTC, a minute
    // ago.
    expect(isBeforeDateTimeToNow(Date.now(), '2025-03-05T11:59:00-06:00')).toBe(false);
  });
});
