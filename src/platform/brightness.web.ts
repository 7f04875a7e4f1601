import { unlinkedBrightness } from './brightnessTypes';

/** Does nothing: a page has no say in the brightness. */
export const SettingsController = unlinkedBrightness;
