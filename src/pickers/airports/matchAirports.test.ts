/*
 * Checks the booking search: blank text, accents, hyphens, ranking and regular expression signs.
 */
import { searchAirports } from './matchAirports';

const airports = [
  { code: 'SJO', city: 'San José', airportName: 'Juan Santamaría', country: 'Costa Rica' },
  { code: 'GRU', city: 'São Paulo', airportName: 'Guarulhos', country: 'Brasil' },
  { code: 'SAN', city: 'San Diego', country: 'Estados Unidos' },
  { code: 'CAN', city: 'Guangzhou', country: 'China' },
  { code: 'YUL', city: 'Montréal', country: 'Canadá', isOperatingByZq: 'true' },
];

// 'can' scores 2000 for CAN and only 1.5 for YUL through Canadá, yet YUL leads because it is
// marked as operated by the airline.
test.each([
  ['  ', 'SJO GRU SAN CAN YUL'],
  ['sao paulo', 'GRU'],
  ['san-jose', 'SJO'],
  ['SAN', 'SAN SJO'],
  ['gua', 'CAN GRU'],
  ['can', 'YUL CAN'],
  ['(.*', ''],
])('"%s" finds "%s"', (text, codes) => {
  expect(
    searchAirports(airports, text)
      .map(({ code }) => code)
      .join(' '),
  ).toBe(codes);
});
