import { requireOptionalNativeModule } from 'expo';
import type { LiveActivity } from './widgetModules';
import { completeWidgets, loggedLiveActivity } from './widgetModules';

// Both are missing in a build that does not carry them.
export const ZqWidgets = completeWidgets(requireOptionalNativeModule('ZqWidgets'));
export const ZqLiveActivity =
  requireOptionalNativeModule<LiveActivity>('ZqLiveActivity') ?? loggedLiveActivity;
