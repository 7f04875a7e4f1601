import { unlinkedBrightness } from './brightnessTypes';

/** A page has no say in the brightness. */
export const SettingsController = unlinkedBrightness;
