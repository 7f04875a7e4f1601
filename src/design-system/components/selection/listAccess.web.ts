import type { OpenerAccess, OptionAccess } from './listAccess';

const optionsOf = (list: Element): HTMLElement[] => [...list.querySelectorAll<HTMLElement>('[role=option]')];

export const openerAccess = ({ fieldRef, hasError, errorId }: OpenerAccess): object => ({
  ref: fieldRef,
  'aria-haspopup': 'listbox',
  'aria-invalid': hasError,
  'aria-describedby': hasError ? errorId : undefined,
});

export const optionAccess = ({ isChosen, isStop, onPress }: OptionAccess): object => ({
  role: 'option',
  'aria-selected': isChosen,
  tabIndex: isStop ? 0 : -1,
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    onPress();
  },
});

const steps: Partial<Record<string, (from: number, last: number) => number>> = {
  ArrowDown: (from, last) => Math.min(from + 1, last),
  ArrowUp: (from) => Math.max(from - 1, 0),
  Home: () => 0,
  End: (_from, last) => last,
};

/** Arrows go from option to option. */
export const listAccess = {
  role: 'listbox',
  onKeyDown: (event: KeyboardEvent & { currentTarget: Element }) => {
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    const options = optionsOf(event.currentTarget);
    const from = options.indexOf(document.activeElement as HTMLElement);
    options[step(from, options.length - 1)]?.focus();
  },
};

/** Starts at the choice that was made before. */
export function enterList(list: Element | null): void {
  const options = list ? optionsOf(list) : [];
  options.find((option) => option.tabIndex === 0)?.focus();
}
