/*
 * Shows one view a series of texts and compares what the iPhone variant announces with the
 * expected list. Rerendering keeps the same instance, and with it the memory of what was told
 * last.
 */
import { render } from '@testing-library/react-native';
import type { ViewProps } from 'react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { News } from './News';

// The order of the rows counts, as `lastChange` outlives a test: the row before leaves '$12'
// there, so the total that appears after '…' is no news, and only '$15' is told.
test.each<[string, ViewProps, string[], told: string[]]>([
  ['what has just come', { role: 'alert' }, ['No flights'], ['No flights']],
  ['nothing twice', { role: 'alert' }, ['No flights', 'No flights'], ['No flights']],
  ['what has changed', { role: 'status' }, ['1 bag', '2 bags'], ['1 bag', '2 bags']],
  ['what comes again', { role: 'status' }, ['No match', '', 'No match'], ['No match', 'No match']],
  ['only changes of what was there all the time', { 'aria-live': 'polite' }, ['$10', '$10', '$12'], ['$12']],
  [
    'no total that the step before showed',
    { 'aria-live': 'polite' },
    ['…', '$12', '…', '$12', '$15'],
    ['$15'],
  ],
  ['a count, though another has just reached it', { 'aria-live': 'polite' }, ['$12', '$15'], ['$15']],
])('an iPhone tells %s', (_, kind, texts, told) => {
  // The reset drops the calls of the rows before.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReset();
  // Three dots stand for what is not known yet.
  const news = (text: string) => (
    <News aria-busy={text === '…'} {...kind}>
      <Text>{text}</Text>
    </News>
  );
  const view = render(news(texts[0] ?? ''));
  for (const text of texts.slice(1)) view.rerender(news(text));
  expect(announce.mock.calls.map(([words]) => words)).toEqual(told);
});
