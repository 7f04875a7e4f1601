import { families } from './families';
import { registryOf } from './registryOf';

export const DarkIcons = registryOf('dark', families);
export const LightIcons = registryOf('light', families);
