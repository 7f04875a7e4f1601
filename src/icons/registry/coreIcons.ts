import { CoreIcons } from '../rows/core';
import { registryOf } from './registryOf';

/** The icons of the first screens, there from the start. */
export const coreIcons = { dark: registryOf('dark', [CoreIcons]), light: registryOf('light', [CoreIcons]) };
