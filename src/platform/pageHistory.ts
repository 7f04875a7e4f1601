/** Phones leave a screen as soon as they are told to. */
export const HISTORY_SETTLES_MS = 0;

/** Phones cannot go forward to a screen that was left. */
export const forgetPagesAhead = (): void => undefined;

/** On a phone back leads from every tab to the first one, and then out of the app. */
export const BACK_FROM_A_TAB = 'firstRoute';
