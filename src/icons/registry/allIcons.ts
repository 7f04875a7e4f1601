import { standaloneIcons } from '../standalone/standaloneIcons';
import { families } from './families';
import { registryOf } from './registryOf';

export const DarkIcons = registryOf('dark', families);
export const LightIcons = registryOf('light', families);

// Browsers load this module by itself behind the first screen. Whoever wants the standalone icons with it takes them
// from here: a second lazy chunk with the same outlines would move them into the one that every screen waits for.
export { standaloneIcons };
