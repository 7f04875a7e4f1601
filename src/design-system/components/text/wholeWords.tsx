import type { ReactNode } from 'react';
import { SHORT_PAIR } from './copyTags';
import { wholePairs } from './wholePairs';

/** No line breaks at it, and nobody sees or hears it. */
const WORD_JOINER = '\u2060';

/** The text with its short hyphenated words and routes held together, and each number with what belongs to it. */
export const wholeWords = (text: string): ReactNode =>
  wholePairs(
    text
      .split(SHORT_PAIR)
      .map((piece, index) => (index % 2 ? piece.replace(/[-–]/, `$&${WORD_JOINER}`) : piece))
      .join(''),
  );
