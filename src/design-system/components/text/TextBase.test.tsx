/*
 * Each test renders `TextBase` through `show` and looks at the outcome: the words, the colour, the
 * places where a line may break, or what a pressed link does. Copies that a case needs are laid
 * over the English translation first, so they take the same way through lookup, tag reading and
 * filling in as real ones. For links, `Linking.openURL` is replaced by a mock, and the analytics
 * event is read back from `vendorLog`.
 */
import { buildLeg } from '@backend/fixtures/parts';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Linking } from 'react-native';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { translation } from '@/core/copy/translation';
import type { ThemeName } from '@/design-system/theme/themeSlice';
import { vendorLog } from '@/platform/vendorLog';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { renderScreen } from '@/testing/render';
import type { TextBaseProps } from './TextBase';
import { TextBase } from './TextBase';

/** One leg is all that analytics asks of the trip here. */
const trip = new FlightDetail({
  reservationCode: 'CKIN02',
  bookedLegCollection: [
    buildLeg(
      [{ from: 'MEX', to: 'CUN', day: 1, number: '0047', time: '10:45', minutes: 150 }],
      1,
      Date.now(),
    ),
  ],
});

/**
 * Dark unless told otherwise; the colours expected below, such as `#ffffff` for the default,
 * belong to that theme.
 */
const show = (element: ReactElement, theme: ThemeName = 'dark') => renderScreen(element, { theme });

/** Adds a copy as the content service would. */
function addCopy(id: string, text: string): Copy {
  // Must run before the render that looks the copy up. Calls within the rows of a table run while
  // the file loads, ahead of the first test.
  translation.layOver('en', { [id]: text });
  return id as Copy;
}

// In the TORN row `</bold>` finds no open tag and is dropped, while `<underline>` is never closed
// and keeps the "c" inside it, so all words survive. In the GREETING row the tags are read before
// the name goes in, which leaves its `<p>` as plain characters.
test.each<[string, TextBaseProps, string]>([
  ['the copy', { copyID: 'TH_ERROR_REFRESH' }, 'Try again'],
  [
    'the copy, a blank and the children',
    { copyID: 'TH_ERROR_REFRESH', children: '10:45' },
    'Try again 10:45',
  ],
  ['the children alone', { copyID: asIs(''), children: '10:45' }, '10:45'],
  ['a text that is no copy id as it stands', { copyID: asIs('Ana <bold>') }, 'Ana <bold>'],
  [
    'a value with tags as it was typed',
    { copyID: addCopy('GREETING', 'Hello <bold>{{name}}</bold>!'), copyIDOptions: { name: '<p>Ana</p> <3' } },
    'Hello <p>Ana</p> <3!',
  ],
  ['tags within tags', { copyID: addCopy('NESTED', 'a <p>b <color>c</color></p> d') }, 'a b c d'],
  ['what lacks its partner', { copyID: addCopy('TORN', 'a</bold> b <underline>c') }, 'a b c'],
])('shows %s', (_, props, text) => {
  show(<TextBase {...props} testID="text" />);
  expect(screen.getByTestId('text')).toHaveTextContent(text);
});

// The last row holds a name that no token has: the text then gets no colour rule at all instead of
// a wrong one.
test.each<[TextBaseProps, string | undefined]>([
  [{}, '#ffffff'],
  [{ fontColor: 'BP_GRAY_D' }, '#81859E'],
  [{ fontColor: 'SELECTED' }, '#E8006B'],
  [{ fontColor: 'CTAFilled' }, '#035cf7'],
  [{ fontColor: 'TextLinks', reverseColor: true }, '#020C41'],
  [{ fontColor: 'NoSuchColour' as never }, undefined],
])('takes the colour of %j', (props, color) => {
  show(<TextBase {...props} testID="text" />);
  expect(screen.getByTestId('text').props.style.color).toBe(color);
});

// An underscore marks a no-break space in the expected text. "– CUN" is held together because
// three capitals follow the dash; "– Cancún" may break there.
test.each([
  ['From $900 per passenger · MEX – CUN', 'From $900 per passenger_· MEX_–_CUN'],
  ['Ciudad de México – Cancún', 'Ciudad de México_– Cancún'],
])('"%s" breaks only between its parts', (text, shown) => {
  show(<TextBase testID="text">{text}</TextBase>);
  // Without a copy one of the children is `false`, which `join` writes out as a word, so the text
  // is looked for within the string instead of compared with the whole.
  expect([screen.getByTestId('text').props.children].flat(2).join('')).toContain(
    shown.replaceAll('_', '\u00a0'),
  );
});

// The id decides as much as the words: it can supply an address of its own, which wins over the
// words, or make them a phone number. With the id ANY the words themselves have to be an allowed
// address.
test.each([
  ['<linkTag>https://zenqora.test/a</linkTag>', 'ANY', 'https://zenqora.test/a'],
  ['Call <linkTag>55 5133 4000</linkTag>', 'CKI_PASSENGERINFO_CHANGE_DETAILS', 'tel:55 5133 4000'],
  [
    '<linkTag>Deals</linkTag>',
    'CKI_PERSO_DESCRIPTION_DEALS',
    'http://pages.localhost:8080/web/en-us/promotions/flight-deals',
  ],
  [
    '<linkTag>Terms</linkTag>',
    'TH_RP_TERMS_CONDITIONS_LINK',
    'http://pages.localhost:8080/web/en-us/legal/terms-and-conditions',
  ],
  ['Please <linkTag>contact us</linkTag>', 'ANY', undefined],
  ['<linkTag>javascript:alert(1)</linkTag>', 'ANY', undefined],
])('the link in "%s" of %s opens %s', (copy, id, address) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // Several rows share the id ANY, so each text is laid down just before its own render.
  show(<TextBase copyID={addCopy(id, copy)} />);
  fireEvent.press(screen.getByRole('link'));
  // A row without an address demands that nothing was opened, not merely that another address was.
  expect(open.mock.calls).toEqual(address ? [[address]] : []);
  open.mockRestore();
});

test('a link without words is not drawn, and a handler of the caller takes the place of the target', () => {
  const onPressLinkTag = jest.fn();
  const help = addCopy('OWN', '<linkTag>Help</linkTag>');
  show(<TextBase copyID={addCopy('EMPTY', 'Nothing <linkTag></linkTag>')} />);
  // Has to come before the second render, which does draw a link.
  expect(screen.queryByRole('link')).toBeNull();
  show(<TextBase copyID={help} onPressLinkTag={onPressLinkTag} />);
  // "Help" is no address, but the caller's handler runs before the address is checked.
  fireEvent.press(screen.getByRole('link'));
  expect(onPressLinkTag).toHaveBeenCalledTimes(1);
});

test('a pressed link is recorded for the trip that it was shown with', async () => {
  jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const copyID = addCopy('HAZMAT', '<linkTag>https://zenqora.test/a</linkTag>');
  show(<TextBase copyID={copyID} dataForMetrics={{ flightDetails: trip }} screenForMetrics="HAZMATS" />);
  fireEvent.press(screen.getByRole('link'));
  // The recording code is loaded by a dynamic import after the press, so the event arrives later
  // than `fireEvent` returns.
  await waitFor(() =>
    expect(vendorLog.of('analytics', 'logEvent').map(({ args }) => args)).toEqual([
      ['outbound_click', expect.objectContaining({ pnr: 'CKIN02', link_url: 'https://zenqora.test/a' })],
    ]),
  );
});
