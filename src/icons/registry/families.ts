import { CoreIcons } from '../rows/core';
import { LineArtIcons } from '../rows/lineArt';
import { TripIcons } from '../rows/trip';

/** Every family of named icons; a new row file takes one line here. */
export const families = [CoreIcons, TripIcons, LineArtIcons] as const;
