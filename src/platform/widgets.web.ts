import { completeWidgets, loggedLiveActivity } from './widgetModules';

// A browser has no home screen to draw on.
export const ZqWidgets = completeWidgets(null);
export const ZqLiveActivity = loggedLiveActivity;
