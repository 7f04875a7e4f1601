import type { ReactNode } from 'react';

/** "check-in", "carry-on": so short that half of it on a line of its own looks like a mistake. */
const SHORT_PAIR = /\b([a-z]{2,6}-[a-z]{2,3})\b/i;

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
