const { wholeWords } = jest.requireActual('./wholeWords');

test.each([
  ['Total: $320 MXN, Visa •••• 2222', 'Total: $320_MXN, Visa ••••_2222'],
  ['Mar, 17 ene · ZQ 47 · 25 kg', 'Mar, 17_ene · ZQ_47 · 25_kg'],
  ['Tue, Jan 17 · 3 passengers', 'Tue, Jan_17 · 3 passengers'],
])('no line breaks between a number and its unit in "%s"', (text, shown) => {
  expect(wholeWords(text)).toBe(shown.replaceAll('_', '\u00a0'));
});
