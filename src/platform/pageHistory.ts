/** On a phone back leads from every tab to the first one, and then out of the app. */
export const BACK_FROM_A_TAB = 'firstRoute';
