import type { ReactNode } from 'react';
import { SHORT_PAIR } from './copyTags';

/** The text with its short hyphenated words held together. */
export function wholeWords(text: string): ReactNode {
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
