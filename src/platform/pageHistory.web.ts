/** How long the browser may take to move to another entry of its history; it moves after it was told, not at once. */
export const HISTORY_SETTLES_MS = 150;

/** Makes the browser forget where its Forward would lead: a new entry, though the same as this one, cuts it off. */
export const forgetPagesAhead = (): void => window.history.pushState(window.history.state, '');

/** In a browser each change of tab is a page of its own, and Back leads to the one before. */
export const BACK_FROM_A_TAB = 'fullHistory';
