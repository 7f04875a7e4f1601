import { CoreIcons } from '../rows/core';
import { TripIcons } from '../rows/trip';

/** Every family of named icons; a new row file takes one line here. */
export const families = [CoreIcons, TripIcons] as const;
