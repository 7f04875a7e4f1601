/*
 * Describes a pick list to browsers as a listbox with options, and moves the focus into it.
 */
import type { OpenerAccess, OptionAccess } from './listAccess';

export const openerAccess = ({ fieldRef, hasError, errorId }: OpenerAccess): object => ({
  ref: fieldRef,
  'aria-haspopup': 'listbox',
  'aria-invalid': hasError,
  'aria-describedby': hasError ? errorId : undefined,
});

/**
 * Only the stop can be reached with Tab; -1 still lets a script focus the others.
 */
export const optionAccess = ({ isChosen, isStop }: OptionAccess): object => ({
  role: 'option',
  'aria-selected': isChosen,
  tabIndex: isStop ? 0 : -1,
});

export const listAccess = { role: 'listbox' };

/**
 * The group already says the name, so the visible title is hidden to keep it from being read
 * twice.
 */
export const partAccess = (name: string): object => ({
  group: { role: 'group', 'aria-label': name },
  title: { 'aria-hidden': true },
});

/** Gives the focus to the choice that was made before. */
export function enterList(list: Element | null): void {
  // Relies on the role and `tabIndex` that `optionAccess` sets; without a list or a stop, the
  // focus stays where it is.
  list?.querySelector<HTMLElement>('[role=option][tabindex="0"]')?.focus();
}
