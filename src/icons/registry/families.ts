import { CoreIcons } from '../rows/core';

/** Every family of named icons; a new row file takes one line here. */
export const families = [CoreIcons] as const;
