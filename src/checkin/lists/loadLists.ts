/** The screen of the lists is one download, for the trip's stack and for that of check-in. */
export const loadLists = () => import('./StandbyUpgradeListView');
