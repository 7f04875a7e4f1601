/**
 * Holds the joining rules to whole sentences: each sample goes through the module itself, past any
 * mock of it, and must come back with only its spaces changed.
 */
const { wholeWords } = jest.requireActual('./wholeWords');

test.each([
  ['Total: $320 MXN, Visa •••• 2222', 'Total: $320_MXN, Visa ••••_2222'],
  ['Mar, 17 ene · ZQ 47 · 25 kg', 'Mar, 17_ene · ZQ_47 · 25_kg'],
  ['Tue, Jan 17 · 3 passengers', 'Tue, Jan_17 · 3_passengers'],
  ['4 may 1991, Jan 17, 2027, +52 5512345678', '4_may_1991, Jan_17,_2027, +52_5512345678'],
  ['19-23 ene, 2027 · 2 pasajeros', '19-23_ene, 2027 · 2_pasajeros'],
  ['15,000 welcome points', '15,000 welcome points'],
  ['Terminal 2 · Gate 24', 'Terminal_2 · Gate_24'],
  ['Who’s passenger 2?', 'Who’s passenger_2?'],
  ['Card ending in 1234, 3 of 40 seats', 'Card ending in_1234, 3_of 40_seats'],
])('no line breaks between a number and its unit in "%s"', (text, shown) => {
  // The underscores of the table make no-break spaces visible, so no sample may hold an underscore
  // of its own.
  expect(wholeWords(text)).toBe(shown.replaceAll('_', '\u00a0'));
});

test('no line breaks behind the dash of a route, whose spaces alone would not hold it', () => {
  expect(wholeWords('MEX\u00a0–\u00a0CUN')).toBe('MEX\u00a0–\u2060\u00a0CUN');
});
