// A road is worth something only if a fault makes it fail: tiny apps, each with one fault.
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import { Script } from 'node:vm';
import type { Phone } from './phone';
import { createPhone } from './phone';
import { loadLayout } from './screen/layout';

/**
 * Source text put in front of each tiny app and run inside the phone, so TypeScript checks nothing
 * in it. The helpers nest like elements: text("Bags") is an RCTText around an RCTRawText, and
 * children.reduce works because appendChild gives back the parent. Nodes are created for root 11,
 * the same root that show completes. In button the props are spread last, so a row can replace the
 * default 40 by 90, as { height: 0 } does. Absolute places come from below, whose number is the
 * distance from the top.
 */
const TINY = `
  const { appendChild, completeRoot, createNode, registerEventHandler } = nativeFabricUIManager;
  registerEventHandler(() => undefined);
  let tag = 0;
  const view = (kind, props, ...children) =>
    children.reduce(appendChild, createNode(++tag, kind, 11, props, { memoizedProps: props }));
  const letters = (text) => view('RCTRawText', { text });
  const text = (words, props = {}) => view('RCTText', props, letters(words));
  const button = (name, props, ...children) =>
    view('RCTView', { accessibilityLabel: name, onClick: true, height: 40, width: 90, ...props }, ...children);
  const field = (top) =>
    view("AndroidTextInput", { accessibilityLabel: "Name", height: 40, width: 90, ...below(top) });
  const show = (...views) => completeRoot(11, [view('RCTView', { flex: 1 }, ...views)]);
  const row = (width, ...parts) => view('RCTView', { flexDirection: 'row', flexWrap: 'wrap', width }, ...parts);
  const SHEET = { position: 'absolute', top: 0, height: 800, width: 360 };
  const below = (top) => ({ position: 'absolute', top });
`;

// node:test finishes this hook before the first test, so the phones find the layout loaded.
before(loadLayout);

/** Starts a phone with an app that does just this, and tells what was wrong once the road has ended. */
async function faultsOf(
  os: 'android' | 'ios',
  work: string,
  road?: (phone: Phone) => Promise<void>,
  isNew?: (texts: string) => boolean,
) {
  // Faults come from two sources, the phone's onFault and a road that throws, and both end in this
  // one list.
  const faults: string[] = [];
  // The work stands inside runApplication, so it runs when the phone starts the app and not while
  // the script is being loaded. Quotes in a row's work must therefore form valid JavaScript after
  // they are pasted in here.
  const bundle = new Script(`${TINY} globalThis.RN$AppRegistry = { runApplication() { ${work} } };`);
  // Notes and steps are dropped: the tests judge by faults alone. Without an isNew argument the
  // option is undefined.
  const phone = createPhone(
    os,
    { bundle, patience: 300, isNew },
    { onFault: (fault) => faults.push(fault), onNote: () => undefined, onStep: () => undefined },
  );
  // The app has to be started before the road can touch anything on its screen.
  await phone.restart();
  // A road that throws, such as a press that finds its button covered, adds its message to the
  // faults, so a row's pattern can match it like the others. Without a road the whole chain is
  // skipped, catch included.
  await road?.(phone).catch((error: Error) => faults.push(error.message));
  // One fault a line, and an empty string for none. That is why the pattern /^$/ in the tables
  // below means that nothing at all was wrong.
  return faults.join('\n');
}

/**
 * Each row holds the end of the test's name, the phone, the app's work and what the faults must
 * match. A pattern with both ^ and $ also proves that there was no second fault:
 * nativeLoggingHook("odd", 3) has to give exactly "console: odd". Patterns without these anchors
 * leave room for further faults, as when a bad date is followed by a RangeError.
 */
const FAULTS: [string, 'android' | 'ios', string, RegExp][] = [
  ['an error', 'ios', 'setTimeout(() => { throw new Error("lost") })', /^uncaught: Error: lost/],
  ['what the engine lacks', 'ios', '[2, 1].toSorted()', /toSorted is not a function/],
  ['a message for developers', 'ios', 'nativeLoggingHook("odd", 3)', /^console: odd$/],
  ['letters outside of a text', 'ios', 'show(letters("stray"))', /text outside of a Text: "stray"/],
  ['a text without size', 'ios', 'show(text("unseen", { height: 0 }))', /without size: "unseen"/],
  [
    'a text in a box without height',
    'ios',
    'show(view("RCTView", { height: 0 }, text("unseen")))',
    /without size/,
  ],
  [
    'a text that is cut off',
    'ios',
    'show(view("RCTView", { height: 0, overflow: "hidden" }, text("unseen", { ...below(0), width: 90 })))',
    /without size/,
  ],
  ['a text that is missing', 'ios', 'show(text("GENERAL_CLOSE"))', /a raw copy id or placeholder: "GENERAL/],
  [
    'a name that no iPhone reads',
    'ios',
    'show(view("RCTView", { role: "img", accessibilityLabel: "Step 2 of 4" }))',
    /never reads: "Step 2 of 4"/,
  ],
  [
    'news in silence',
    'android',
    'show(text("No flights", { role: "alert" }))',
    /no phone tells, .*"No flights"/,
  ],
  ['a date that only Node reads', 'ios', 'new Date("12/28/2026")', /a phone reads no date from "12/],
  ['what follows from it', 'ios', 'new Date("12/28/2026").toISOString()', /RangeError: Invalid time value/],
  ['a module', 'ios', 'nativeModuleProxy.Nowhere', /Does a phone have Nowhere\?/],
  ['a method', 'ios', 'nativeModuleProxy.ShareModule.shout', /Does a phone have ShareModule\.shout\?/],
  ['a method of Expo', 'ios', 'expo.modules.ExpoClipboard.shout()', /shout is not a function/],
  ['a view of the other phone', 'android', 'show(view("RNSFullWindowOverlay"))', /android has no RNSFull/],
];
// One test for each row, so a failing row is named and the others still run. No road is given:
// starting the app has to be enough to show the fault.
for (const [name, os, work, fault] of FAULTS)
  test(`fails for ${name}`, async () => assert.match(await faultsOf(os, work), fault));

/**
 * Rows for a press on "Go", with /^$/ where the press has to succeed. The numbers decide who
 * covers whom: Go at 300 with a height of 40 reaches to 340, while the Wall at 200 with a height
 * of 400 reaches to 600 and comes later, so it lies on top. Opacity 0 doesn't let the finger
 * through, but pointerEvents "none" does. The button at 2500 in a page of 3000 must be reached
 * although it starts far below the screen.
 */
const PRESSES: [string, string, RegExp][] = [
  ['what lies free', 'show(button("Go", below(300)))', /^$/],
  [
    'what lies further down',
    'show(view("RCTScrollView", { flex: 1, overflow: "scroll" }, view("RCTView", { height: 3000 }, button("Go", below(2500)))))',
    /^$/,
  ],
  ['what lies under the bar', 'show(button("Go", below(770)))', /under the phone's own bar/],
  ['what lies half under the bar', 'show(button("Go", below(730)))', /under the phone's own bar/],
  ['what lies beside the screen', 'show(button("Go", { ...below(300), left: 500 }))', /off the screen/],
  ['what has no size', 'show(button("Go", { ...below(300), height: 0 }))', /has no size/],
  [
    'what something covers',
    'show(button("Go", below(300)), button("Wall", { ...below(200), height: 400 }))',
    /behind "Wall"/,
  ],
  [
    'what an invisible view covers',
    'show(button("Go", below(300)), button("Wall", { ...below(200), height: 400, opacity: 0 }))',
    /behind "Wall"/,
  ],
  [
    'what a view without touch covers',
    'show(button("Go", below(300)), button("Veil", { ...below(200), height: 400, pointerEvents: "none" }))',
    /^$/,
  ],
];
// The same road for each row. If press throws, faultsOf turns the message into a fault that the
// pattern can check.
for (const [name, work, fault] of PRESSES)
  test(`presses ${name} as a finger does`, async () =>
    assert.match(await faultsOf('android', work, (phone) => phone.press('Go')), fault));

/**
 * A scrolled page of 3000. The array of views is put into the template as it is, and JavaScript
 * joins it with commas, which are just what separates the arguments of view. The text ends with
 * the closing bracket of show, so a row can cut that off with slice(0, -1) and add a view that
 * stands beside the page instead of in it.
 */
const PAGE = (...views: string[]): string =>
  `show(view("RCTScrollView", { flex: 1, overflow: "scroll" }, view("RCTView", { height: 3000 }, ${views})))`;
/**
 * Rows about how letters and controls look, with no road. Those that expect /^$/ guard against
 * false alarms: a control within another, white letters on a picture, content that is closed and
 * hidden from the screen reader, or a page that moves under a bar. Compare the two controls: Back
 * reaches from 0 to 40 and Next from 15 to 55, so they overlap by 25 and are a fault, while Add
 * inside Bag is none.
 */
const LETTERS: [string, string, RegExp][] = [
  ['a broken word', 'show(text("on Wednesday", { width: 50 }))', /broken within a word: "on Wed/],
  [
    'a line that ends early',
    'show(text("on Friday", { width: 50, numberOfLines: 1 }))',
    /after 1 of 2 lines/,
  ],
  [
    'a number wider than its field',
    'show(view("AndroidTextInput", { text: "5587654321", width: 50 }))',
    /wider/,
  ],
  [
    'a card that is too low',
    'show(view("RCTView", { height: 10, overflow: "hidden" }, text("Bags")))',
    /higher than its box: "Bags"/,
  ],
  ['words beside the screen', 'show(text("Bags", { ...below(0), left: 350 }))', /at its side: "Bags"/],
  ['a line upon another', PAGE('text("Bags")', 'text("Seats", below(5))'), /under "Seats": "Bags"/],
  [
    'a card upon a line',
    PAGE('text("Bags")', 'button("Go", { ...below(5), backgroundColor: -1 })'),
    /under "RCTV/,
  ],
  ['an amount in two lines', 'show(text("from $10,000 MXN", { width: 70 }))', /broken within an amount/],
  ['a lonely number', 'show(text("3 pasajeros", { width: 70 }))', /a number alone in a line: "3 pas/],
  ['a line that begins with a dot', 'show(text("MEX to Cancún · ZQ 47", { width: 100 }))', /begins with "·"/],
  [
    'a part that begins so',
    'show(row(100, text("Cancún"), text("· Nonstop")))',
    /begins with "·": "Cancún · Nonstop"/,
  ],
  [
    'a lonely icon',
    'show(row(105, text("Code UTUGDE"), button("Copy", { width: 24 }, view("RCTImageView", { width: 24, height: 24 }))))',
    /an icon alone in a line: "Code UTUGDE"/,
  ],
  [
    'a name beside another',
    'show(view("RCTView", { flexDirection: "row", width: 150 }, text("New York", { width: 40 }), text("Nonstop")))',
    /squeezed into two lines: "New York"/,
  ],
  [
    'a time right behind a date',
    'show(view("RCTView", { flexDirection: "row" }, text("Dec 28 "), text("22:58")))',
    /runs into "22:58": "Dec 28"/,
  ],
  [
    'a control upon another',
    PAGE('button("Back", below(0))', 'button("Next", below(15))'),
    /a control under "Next": "Back"/,
  ],
  [
    'white on white',
    'show(view("RCTView", { backgroundColor: -1 }, text("Home", { color: -1 })))',
    /as pale as its ground: "Home"/,
  ],
  ['white on a picture', 'show(view("RCTImageView", SHEET), text("Home", { color: -1 }))', /^$/],
  ['a control in another', PAGE('button("Bag", { height: 90 }, button("Add", {}))'), /^$/],
  [
    'what is closed',
    'show(view("RCTView", { height: 9, overflow: "hidden", importantForAccessibility: "no-hide-descendants" }, text("Bags")))',
    /^$/,
  ],
  [
    'what is closed on an iPhone',
    'show(view("RCTView", { height: 0, overflow: "hidden", accessibilityElementsHidden: true }, text("Bags", below(0))))',
    /^$/,
  ],
  ['a bar that a page moves under', `${PAGE('text("Bags")').slice(0, -1)}, text("Home", below(5)))`, /^$/],
];
// These run on Android only, with the app's first screen as the thing to be judged.
for (const [name, work, fault] of LETTERS)
  test(`sees ${name}`, async () => assert.match(await faultsOf('android', work), fault));

// The width of 88 is chosen so that "Wednesday" fits at the size the phone starts with and breaks
// once the letters grow. The second look proves the first half of this, the first look the other.
test('looks at a new screen in every size', async () => {
  const work = 'show(text("on Wednesday", { width: 88 }))';
  const seen: string[] = [];
  // The answer is fixed for a whole look: true has the screen tried in the other sizes, false
  // leaves it at its own.
  const look = (isNew: boolean) =>
    faultsOf('ios', work, undefined, (texts) => {
      // Recorded before the answer, so the screens that are turned down are counted as well.
      seen.push(texts);
      return isNew;
    });
  // The same fault in several sizes must come as one line that joins them with "and". It starts
  // with the first entry of SIZES and ends with the letters of the last, 2. As a dot matches no
  // line break, a second fault would make this fail.
  assert.match(
    await look(true),
    /^a text .*within a word: "on Wed.*", with --size 360x800 --letters 1.15 and .* 2$/,
  );
  // With a screen that is known already, the other sizes are not tried and nothing is wrong.
  assert.equal(await look(false), '');
  // One question for each of the two looks. Each text on the screen ends with a line break, hence
  // the \n.
  assert.deepEqual(seen, ['on Wednesday\n', 'on Wednesday\n']);
});

/**
 * A scrolled page that is only 760 high, unlike the 3000 of PAGE, with the button of its row near
 * the end, at 700 to 740.
 */
const list = (inside: string): string =>
  `view("RCTScrollView", { flex: 1, overflow: "scroll" }, view("RCTView", { height: 760 }, ${inside}))`;
/**
 * Each app has a field called "Name" and a button called "Go", as the road below looks for these.
 * The last two rows differ in what holds the button: in the scrolled page it stays behind the
 * keyboard, on a plain screen the keyboard can be closed to reach it.
 */
const TYPED: [string, string, RegExp][] = [
  [
    'beside a field that the keyboard covers',
    'show(field(600), button("Go", below(300)))',
    /is typed into unseen/,
  ],
  [
    'on what scrolls and stays behind the keyboard',
    `show(${list('field(100), button("Go", below(700))')})`,
    /behind the key/,
  ],
  ['where the keyboard can be closed for it', 'show(field(100), button("Go", below(600)))', /^$/],
];
// The titles come from the rows, and the road is the same for all three.
for (const [name, work, fault] of TYPED)
  test(`types and presses ${name}`, async () => {
    // Typing comes first because the press is to meet the keyboard that typing has brought up.
    const typeAndPress = async (phone: Phone): Promise<void> => {
      // If this throws, the press is left out and the message becomes the fault that the row
      // expects.
      await phone.type('Name', 'Eva');
      await phone.press('Go');
    };
    assert.match(await faultsOf('android', work, typeAndPress), fault);
  });

/**
 * What a screen reader finds. The phone is part of a row because each system has its own props and
 * rules: importantForAccessibility is used on Android, accessible boxes with controls in them on
 * iOS. A SHEET of 360 by 800 covers the page, and the last row shows the way out: a page that is
 * hidden from the reader is no fault behind it.
 */
const SPOKEN: [string, 'android' | 'ios', string, RegExp][] = [
  ['a control without a name', 'android', 'show(button(""))', /a control without a name/],
  ['a control with words', 'android', 'show(button("", {}, text("Go")))', /^$/],
  [
    'a link within a box',
    'ios',
    'show(button("Accept", { accessible: true }, view("RCTText", {}, view("RCTVirtualText", { onClick: true }, letters("terms")))))',
    /can't reach "terms" within "Accept"/,
  ],
  [
    'a field that opens a list and is read once more',
    'android',
    'show(button("Country", {}, view("AndroidTextInput", { accessibilityLabel: "Country", editable: false, height: 40, width: 90 })))',
    /stops twice at "Country"/,
  ],
  [
    'a control in the middle of another',
    'ios',
    'show(button("Accept", { accessible: true }, button("Terms", { height: 40 })))',
    /a double tap on "Accept" presses "Terms"/,
  ],
  [
    'a page behind a sheet',
    'ios',
    'show(text("Home"), button("Close", SHEET))',
    /finds "Home" behind a sheet/,
  ],
  [
    'a page behind a sheet',
    'android',
    'show(text("Home"), button("Close", SHEET))',
    /finds "Home" behind a sheet/,
  ],
  [
    'the ground of a sheet',
    'android',
    'show(view("RCTView", { ...SHEET, accessible: true, accessibilityLabel: "Bottom Sheet" }), view("RCTView", SHEET, text("Bags")))',
    /finds "Bottom Sheet" behind a sheet/,
  ],
  [
    'a page that is hidden behind a sheet',
    'android',
    'show(view("RCTView", { importantForAccessibility: "no-hide-descendants" }, text("Home")), button("Close", SHEET))',
    /^$/,
  ],
];
// The phone belongs in the title, as "a page behind a sheet" is there once for each system and the
// two tests would otherwise share a name.
for (const [name, os, work, fault] of SPOKEN)
  test(`hears ${name} on ${os}`, async () => assert.match(await faultsOf(os, work), fault));
