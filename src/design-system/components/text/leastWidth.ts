import { wholeParts } from './copyTags';
import { wholePairs } from './wholePairs';

const SLIM = /[fijlrtI.,:·()’'\s]/;
const WIDE = /[mwCDGHMNOQUW%@]/;

/** About how long a line is, as a multiple of its letters' size: rather too much than too little. */
export function widthOf(text: string): number {
  const count = (letters: RegExp): number => text.split(letters).length;
  return 0.68 * text.length + 0.26 * (count(WIDE) - count(SLIM)) - 0.06 * (count(/\d/) - 1);
}

/** In a column of fewer letters nobody likes to read a longer text. */
const COLUMN = 6;

/** The width that a text needs on several lines, measured likewise: no word and no amount may break. */
export function leastWidthOf(text: string): number {
  const pieces = wholePairs(wholeParts(text)).split(' ');
  return Math.max(Math.min(widthOf(text), COLUMN), ...pieces.map(widthOf));
}
