import type { ReactNode } from 'react';
import { SHORT_PAIR } from './copyTags';
import { wholePairs } from './wholePairs';

/** The text with its short hyphenated words and routes held together, and each number with what belongs to it. */
export function wholeWords(words: string): ReactNode {
  const text = wholePairs(words);
  if (!SHORT_PAIR.test(text)) return text;
  return text.split(SHORT_PAIR).map((piece, index) =>
    index % 2 ? (
      <span key={index} style={{ whiteSpace: 'nowrap' }}>
        {piece}
      </span>
    ) : (
      piece
    ),
  );
}
