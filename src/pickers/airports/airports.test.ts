/*
 * Checks which airports are listed, in which sections and order, for a text and nearby codes, and
 * which country names count as Mexico.
 */
import { isMexicanAirport } from './matchAirports';
import { sectionsOf } from './useSearchAirportViewController';

const airports = [
  ['CUN', 'Cancún', 'México'],
  ['YUL', 'Montréal', 'Canadá'],
  ['CAN', 'Guangzhou', 'China'],
  ['MEX', 'Ciudad de México', 'México'],
].map(([code = '', city = '', country = '']) => ({
  code,
  city,
  country,
  airportName: '',
  isOperatingByZq: '',
}));

// For 'can' the code CAN scores 2000, the city Cancún 150 and the country Canadá 1.5, hence CAN
// CUN YUL.
test.each([
  ['', [], ['CUN YUL CAN MEX']],
  ['', ['MEX', 'XXX', 'CUN', 'YUL', 'CAN'], ['MEX CUN YUL', 'CUN YUL CAN MEX']],
  ['can', ['MEX'], ['CAN CUN YUL']],
  ['MONTREAL ', [], ['YUL']],
  ['méx', [], ['MEX CUN']],
  ['[(.*', [], ['']],
])('"%s" near %j lists %j', (text, nearby, listed) => {
  expect(
    sectionsOf(airports, nearby, text).map(({ data }) => data.map(({ code }) => code).join(' ')),
  ).toEqual(listed);
});

test('only Mexico is Mexico', () => {
  expect(['MÉXICO', 'Mexico', 'New Mexico'].map(isMexicanAirport)).toEqual([true, true, false]);
});
