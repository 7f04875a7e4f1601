/** For the browser only. It gives keys to its own elements, not to roles: a control here just names its role. */

/** What the space bar presses, beside buttons. */
const PRESSED_BY_SPACE = ['checkbox', 'menuitem', 'option', 'radio', 'switch', 'tab'];

interface Group {
  role: string;
  previous: string;
  next: string;
  /** The arrows lead from the last member to the first. */
  isRing: boolean;
  /** Reaching a member presses it. */
  isChosenAtOnce?: boolean;
}

/** Controls that stand in a group, by their role. */
const GROUPS: Partial<Record<string, Group>> = {
  menuitem: { role: 'menu', previous: 'ArrowUp', next: 'ArrowDown', isRing: true },
  option: { role: 'listbox', previous: 'ArrowUp', next: 'ArrowDown', isRing: false },
  radio: { role: 'radiogroup', previous: 'ArrowUp', next: 'ArrowDown', isRing: true, isChosenAtOnce: true },
  tab: { role: 'tablist', previous: 'ArrowLeft', next: 'ArrowRight', isRing: true, isChosenAtOnce: true },
};

/** After this pause a letter begins a new word. */
const TYPING_MS = 1000;

let typed = { word: '', at: 0 };

const plain = (text: string): string => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** The word that a key makes of what was typed before it; empty when the key is no part of a word. */
function wordWith({ key, timeStamp }: KeyboardEvent): string {
  const before = timeStamp - typed.at < TYPING_MS ? typed.word : '';
  const word = key.length === 1 ? (before + plain(key)).trimStart() : '';
  // An accent is a key of its own, and so is Shift.
  if (!['Dead', 'Shift'].includes(key)) typed = { word, at: timeStamp };
  return word;
}

/** The member that begins with the word; one letter, however often, goes on to the next that begins with it. */
function memberNamed(word: string, members: HTMLElement[], from: number): HTMLElement | undefined {
  // Days and years are typed in full.
  if (/^\d/.test(word)) return members.find((member) => member.textContent.startsWith(word));
  const letter = word.charAt(0);
  const isOneLetter = word === letter.repeat(word.length);
  const start = isOneLetter ? from + 1 : from;
  return [...members.slice(start), ...members.slice(0, start)].find((member) =>
    plain(member.textContent).startsWith(isOneLetter ? letter : word),
  );
}

const isInColumn = (member: HTMLElement, control: HTMLElement): boolean =>
  Math.abs(member.getBoundingClientRect().left - control.getBoundingClientRect().left) <
  control.offsetWidth / 2;

/** Where a key leads within the control's group; nowhere when it is none of the group's keys. */
function memberAfter(event: KeyboardEvent, control: HTMLElement, group: Group): HTMLElement | undefined {
  const members = [
    ...(control
      .closest(`[role=${group.role}]`)
      ?.querySelectorAll<HTMLElement>(`[role=${control.getAttribute('role')}]:not([aria-disabled=true])`) ??
      []),
  ];
  const from = members.indexOf(control);
  const word = group.isChosenAtOnce ? '' : wordWith(event);
  if (word) return memberNamed(word, members, from) ?? control;

  // Members that stand side by side, as the days of a month do, are walked in both directions.
  const column = group.role === 'listbox' ? members.filter((member) => isInColumn(member, control)) : members;
  const inColumn = (step: number) => members.indexOf(column[column.indexOf(control) + step] ?? control);
  const steps: Partial<Record<string, number>> =
    column.length < members.length
      ? { ArrowLeft: from - 1, ArrowRight: from + 1, ArrowUp: inColumn(-1), ArrowDown: inColumn(1) }
      : { [group.previous]: from - 1, [group.next]: from + 1 };
  // Radio buttons obey all four arrows, however they stand.
  if (group.role === 'radiogroup') Object.assign(steps, { ArrowLeft: from - 1, ArrowRight: from + 1 });
  const to = { ...steps, Home: 0, End: members.length - 1 }[event.key];
  if (to === undefined) return undefined;
  return (group.isRing ? members.at(to % members.length) : members[to]) ?? control;
}

function isPress({ key }: KeyboardEvent, control: HTMLElement, role: string): boolean {
  if (key === 'Enter') return role === 'link' && !control.hasAttribute('href');
  return key === ' ' && PRESSED_BY_SPACE.includes(role);
}

/** A key that is held down would press whatever its first press has given the focus to. */
function isHeldPress({ key, repeat }: KeyboardEvent, control: HTMLElement, role: string): boolean {
  if (!repeat) return false;
  if (key === 'Enter') return !control.matches('textarea');
  return key === ' ' && (role === 'button' || PRESSED_BY_SPACE.includes(role));
}

/** Escape that no sheet, menu or dialog has taken presses the way out of the modal on show. */
function leaveModal({ defaultPrevented, isComposing, repeat }: KeyboardEvent): void {
  if (defaultPrevented || isComposing || repeat) return;
  [...document.querySelectorAll<HTMLElement>('[aria-keyshortcuts=Escape]')]
    .findLast((wayOut) => wayOut.getClientRects().length > 0)
    ?.click();
}

/** Does for a key what the role of the control in focus promises. */
export function answerKey(event: KeyboardEvent): void {
  const { target: control, altKey, ctrlKey, metaKey } = event;
  if (!(control instanceof HTMLElement) || altKey || ctrlKey || metaKey) return;
  const role = control.getAttribute('role') ?? '';
  const group = GROUPS[role];
  const member = group && memberAfter(event, control, group);

  if (isHeldPress(event, control, role)) {
    event.preventDefault();
    event.stopPropagation();
  } else if (member) {
    event.preventDefault();
    member.focus();
    if (group.isChosenAtOnce && member !== control) member.click();
  } else if (isPress(event, control, role)) {
    event.preventDefault();
    control.click();
  } else if (event.key === 'Escape') {
    leaveModal(event);
  }
}
