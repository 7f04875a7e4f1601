/** In a browser each change of tab is a page of its own, and Back leads to the one before. */
export const BACK_FROM_A_TAB = 'fullHistory';
