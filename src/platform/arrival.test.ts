/*
 * Plays series of presses against the rules that drop a press meant for what stood there before.
 * Plain objects stand for controls, and `counted` does as the app's root would: it asks
 * `isMisplaced` first and notes only the presses that count. The state of `arrival` lives in its
 * module and passes from one test to the next, so a test begins by noting what it builds on.
 * Presses carry their own time stamps, while arrivals go by the faked clock.
 */
import { isMisplaced, noteArrival, noteBar, noteMiss, notePress, noteWish } from './arrival';

interface Control {
  textContent: string;
  contains: (other: unknown) => boolean;
}
interface Press {
  control: Control;
  at: number;
  x: number;
}

/**
 * The same name gives the same object, as identity is what `isMisplaced` compares. `createControl`
 * gives a new one with equal words.
 */
const controls = new Map<string, Press['control']>();
function createControl(textContent: string, ...parts: unknown[]): Control {
  const control: Control = { textContent, contains: (other) => other === control || parts.includes(other) };
  return control;
}
function press(name: string, at: number, x = 100): Press {
  const control = controls.get(name) ?? createControl(name);
  controls.set(name, control);
  return { control, at, x };
}
/**
 * The height is fixed, so only `x` decides whether two presses are near: 100 and 144 are 44 apart,
 * beyond the limit of 24.
 */
const placeOf = ({ at, x }: Press) => ({ x, y: 700, timeStamp: at });
const note = (each: Press): void => notePress(each.control, placeOf(each));

/** Which of these count, as the app's root counts them. */
const counted = (presses: Press[]): boolean[] =>
  presses.map((each) => {
    const counts = !isMisplaced(each.control, placeOf(each));
    if (counts) note(each);
    return counts;
  });

// "Close" at 0 opens a window until 600. A dropped "Pay" stretches it to 800, so a third press at
// 700 is dropped too, while one at exactly 800 is heard.
test.each<[string, Press[], boolean[]]>([
  ['the second half of a double press', [press('Pay', 500)], [false]],
  ['a press that follows reading', [press('Pay', 700)], [true]],
  ['the same button again', [press('Close', 100), press('Close', 200)], [true, true]],
  ['the button beside it', [press('Pay', 100, 144)], [true]],
  ['a third press out of impatience', [press('Pay', 350), press('Pay', 700)], [false, false]],
  ['whoever goes on for longer', [400, 800].map((at) => press('Pay', at)), [false, true]],
])('after "Close", %s', (_which, presses, expected) => {
  note(press('Close', 0));
  expect(counted(presses)).toEqual(expected);
});

test('whoever has pressed beside a button, and now meets it, is heard', () => {
  const button = press('Check in', 400);
  // The ground around the button had the first press and contains the button, which excuses the
  // second one.
  note({ ...button, control: createControl('Check in Baggage', button.control), at: 0 });
  expect(counted([button])).toEqual([true]);
});

test('whoever has pressed nothing corrects the finger at once', () => {
  note(press('Close', 0));
  noteMiss();
  expect(counted([press('Pay', 300)])).toEqual([true]);
});

test('whoever goes on pressing a busy button does not press what it brings', () => {
  note(press('Use this card', 0));
  // Misses on the same control renew the window, to 1100 and then to 1800, so "Pay" at 1700 still
  // falls into it.
  for (const at of [500, 1200]) noteMiss(press('Use this card', at).control, placeOf(press('', at)));
  expect(counted([press('Pay', 1700)])).toEqual([false]);
});

test('a button that has got another meaning is another one', () => {
  const button = press('Next flight', 0);
  note(button);
  // The object stays the same; only the words noted at the press tell the two meanings apart.
  button.control.textContent = 'Done';
  expect(counted([{ ...button, at: 400 }])).toEqual([false]);
});

test('whoever goes quickly through pages by one button never loses two presses in turn', () => {
  // New objects with the same words, as on successive pages. 400 falls before 600 and is dropped;
  // 800 is heard and opens a window until 1400, which takes 1200 but not 1600.
  const next = (at: number): Press => ({ ...press('Next', at), control: createControl('Next') });
  note(next(0));
  expect(counted([400, 800, 1200, 1600].map(next))).toEqual([false, true, false, true]);
});

test('the next step may have the very same button', () => {
  jest.useFakeTimers();
  note(press('Continue', 0));
  noteArrival();
  // Lets the reading time run out, so that only the double-press window until 600 is left to drop
  // the press at 500.
  jest.advanceTimersByTime(300);
  expect(counted([press('Continue', 500), press('Continue', 700)])).toEqual([false, true]);
});

test('what comes unasked takes neither a press nor its second half, while the tabs go on', () => {
  jest.useFakeTimers();
  noteBar({ contains: (control: unknown) => control === controls.get('More') });
  note(press('Profile', 0));
  noteArrival(true);
  // "More" belongs to the bar and is heard. "Leave" is dropped but noted, as its screen came
  // unasked, and so opens a window until 800 that also takes the press at 650.
  expect(counted([press('More', 100, 200), press('Leave', 200, 300)])).toEqual([true, false]);
  jest.advanceTimersByTime(300);
  expect(counted([press('Leave', 650, 300), press('Leave', 900, 300)])).toEqual([false, true]);
});

test('what the system’s Back has brought takes a press at once, unlike what that press brings', () => {
  jest.useFakeTimers({ now: Date.now() + 10_000 });
  noteWish();
  noteArrival();
  expect(counted([press('Save', 10_000)])).toEqual([true]);
  // The press on "Save" has used up the wish, so this arrival starts the reading time. The clock
  // stands still, and both presses meet it.
  noteArrival();
  expect(counted([press('Leave', 10_100, 300), press('Leave', 10_200, 300)])).toEqual([false, false]);
});

test('after an answered alert one press is dropped at most', () => {
  jest.useFakeTimers({ now: Date.now() + 20_000 });
  // A wish of 0 ms is over at once, so the arrival is guarded, yet it counts as asked for. The
  // dropped press is therefore not noted and opens no window of its own.
  noteWish(0);
  noteArrival();
  expect(counted([press('Save', 20_000)])).toEqual([false]);
  jest.advanceTimersByTime(300);
  expect(counted([press('Save', 20_300)])).toEqual([true]);
});

test('a single click by mouse is meant, unless something has come that nobody asked for', () => {
  jest.useFakeTimers();
  // The place is far from the last press, which keeps the double-press rule out of it. The final
  // `true` marks a single click.
  const isDropped = (): boolean =>
    isMisplaced(createControl('Leave'), { x: 300, y: 300, timeStamp: 20_000 }, true);
  noteArrival();
  expect(isDropped()).toBe(false);
  noteArrival(true);
  expect(isDropped()).toBe(true);
});
