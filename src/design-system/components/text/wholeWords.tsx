import type { ReactNode } from 'react';
import { SHORT_PAIR } from './copyTags';

/** No line breaks at it, and nobody sees or hears it. */
const WORD_JOINER = '\u2060';

/** The space in "$320 MXN", "25 kg", "17 ene", "Jan 17", "ZQ 47" and "•••• 2222". */
const WITHIN_PAIR = /(?<=\d) (?=[a-z]{1,4}\b|[A-Z]{3}\b)|(?<=•|\bZQ|\b[A-Z][a-z]{2}) (?=\d)/g;

/** The text with its short hyphenated words held together, and each number with what belongs to it. */
export const wholeWords = (text: string): ReactNode =>
  text
    .split(SHORT_PAIR)
    .map((piece, index) => (index % 2 ? piece.replace('-', `-${WORD_JOINER}`) : piece))
    .join('')
    .replace(WITHIN_PAIR, '\u00a0');
