const TAGS = ['bold', 'color', 'linkTag', 'p', 'underline'] as const;

type CopyTag = (typeof TAGS)[number];

/** A text as a tree: plain pieces, and pieces within a tag. */
export type CopyPart = string | { tag: CopyTag; parts: CopyPart[] };

const TAG_PATTERN = new RegExp(`<(/?)(${TAGS.join('|')})>`);

/** Reads the five tags that a copy may hold. Everything else is text; a tag without its partner is left out. */
export function readTags(copy: string): CopyPart[] {
  const root: CopyPart[] = [];
  const open: { tag: CopyTag; parts: CopyPart[] }[] = [];
  // The pattern's groups stand between the texts: text, slash, tag, text, slash, tag, text.
  const pieces = copy.split(TAG_PATTERN);

  for (let index = 0; index < pieces.length; index += 3) {
    const [text = '', slash, name] = pieces.slice(index, index + 3);
    const current = open.at(-1)?.parts ?? root;
    if (text) current.push(text);
    if (!name) continue;
    const tag = name as CopyTag;
    if (!slash) {
      const part = { tag, parts: [] };
      current.push(part);
      open.push(part);
    } else if (open.some((part) => part.tag === tag)) {
      while (open.pop()?.tag !== tag);
    }
  }
  return root;
}

export const mapText = (parts: CopyPart[], change: (text: string) => string): CopyPart[] =>
  parts.map((part) =>
    typeof part === 'string' ? change(part) : { ...part, parts: mapText(part.parts, change) },
  );

/** The words without their tags. */
export const plainText = (parts: CopyPart[]): string =>
  parts.map((part) => (typeof part === 'string' ? part : plainText(part.parts))).join('');

/**
 * "check-in", "carry-on": so short that half of it on a line of its own looks like a mistake. And the dash of "MEX – CUN",
 * behind which a line would break in spite of the space that holds it.
 */
export const SHORT_PAIR = /(\b[a-z]{2,6}-[a-z]{2,3}\b|–\u00a0)/i;

/** A line ends after the sign between two of its parts, never before it; "MEX – CUN" and "123 456 782" stay whole. */
export const wholeParts = (text: string): string =>
  text.replace(/ ([·–]) /g, '\u00a0$1 ').replace(/(–(?= [A-Z]{3}\b)|\d{3}(?= \d{3}\b)) /g, '$1\u00a0');
