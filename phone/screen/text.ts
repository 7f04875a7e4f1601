// Measures and breaks text as a phone does, with the app's own typeface. A system's typeface is replaced by it.
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Font } from 'fontkit';
import { create } from 'fontkit';
import type { Colour, Props, View } from '../native/view';
import { isLetters } from '../native/view';

const FOLDER = join(__dirname, '..', '..', 'node_modules', '@expo-google-fonts', 'plus-jakarta-sans');

export interface Letters {
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number;
  fontFamily?: string;
  fontSize?: number;
  fontWeight?: string | number;
  fontVariant?: string[];
  lineHeight?: number;
  letterSpacing?: number;
  color?: Colour;
  textTransform?: string;
  textDecorationLine?: string;
}
/** Letters of one look, and the view that they stand in. */
export interface Run {
  text: string;
  look: Letters;
  width: number;
}
export interface Line {
  runs: Run[];
  height: number;
  width: number;
  /** A word had to be broken because the line is too narrow for it. */
  isBroken?: boolean;
}
export interface Face {
  font: Font;
  size: number;
  /** Points for a unit of the typeface. */
  scale: number;
  ascent: number;
  descent: number;
  height: number;
}

/**
 * A nested text takes only these props over from the one around it. runsOf copies nothing else
 * into a look, so a prop left out here never reaches measuring or breaking.
 */
const INHERITED = [
  'allowFontScaling',
  'maxFontSizeMultiplier',
  'fontFamily',
  'fontSize',
  'fontWeight',
  'fontVariant',
  'lineHeight',
  'letterSpacing',
  'color',
  'textTransform',
  'textDecorationLine',
] as const;

const fonts = new Map<string, Font>();

function fontOf({ fontFamily, fontWeight }: Letters): Font {
  // A family such as PlusJakartaSans_600SemiBold names its own cut, and the weight is then
  // ignored. Any other family, or none, gets one of two cuts by weight: 600 gives 700Bold, 500
  // gives 400Regular.
  const own = /^PlusJakartaSans_(\w+)$/.exec(fontFamily ?? '')?.[1];
  const cut = own ?? (/bold|[6-9]00/.test(String(fontWeight)) ? '700Bold' : '400Regular');
  const known = fonts.get(cut);
  if (known) return known;
  const file = join(FOLDER, cut, `PlusJakartaSans_${cut}.ttf`);
  if (!existsSync(file)) throw new Error(`The app has no typeface "${fontFamily}"`);
  const font = create(readFileSync(file)) as Font;
  fonts.set(cut, font);
  return font;
}

export function faceOf(look: Letters): Face {
  const font = fontOf(look);
  // scaled falls back to the same 14, and the two must agree, or a text without a size would
  // change its base once it is enlarged.
  const size = look.fontSize ?? 14;
  const scale = size / font.unitsPerEm;
  // The typeface counts its descent as a negative number, hence the minus signs here.
  return {
    font,
    size,
    scale,
    ascent: font.ascent * scale,
    descent: -font.descent * scale,
    height: (font.ascent - font.descent + font.lineGap) * scale,
  };
}

export const featuresOf = ({ fontVariant }: Letters): string[] =>
  fontVariant?.includes('tabular-nums') ? ['tnum'] : [];

const widths = new Map<string, number>();
export function widthOf(text: string, look: Letters): number {
  // Whatever changes the width has to be in this key, or a look gets the width stored for another.
  // Line height and colour don't change it. Letters are measured as given: wordsOf applies
  // textTransform beforehand.
  const key = [
    look.fontFamily,
    look.fontWeight,
    look.fontSize,
    look.letterSpacing,
    look.fontVariant,
    text,
  ].join();
  const known = widths.get(key);
  if (known !== undefined) return known;
  const { font, scale } = faceOf(look);
  // Letter spacing counts after the last letter too: 4 letters at 0.5 add 2 points.
  const width =
    font.layout(text, featuresOf(look)).advanceWidth * scale + (look.letterSpacing ?? 0) * text.length;
  widths.set(key, width);
  return width;
}

/** Android enlarges small letters more than large ones: what becomes of each size at a setting. */
const SIZES = [8, 10, 12, 14, 18, 20, 24, 30, 100];
/**
 * Each row matches SIZES place by place, so both must keep the same length and order. A setting
 * without a row is plainly multiplied.
 */
const ENLARGED: Record<number, number[]> = {
  1.15: [9.2, 11.5, 13.8, 16.4, 19.8, 21.8, 25.2, 30, 100],
  1.3: [10.4, 13, 15.6, 18.8, 21.6, 23.6, 26.4, 30, 100],
  1.5: [12, 15, 18, 22, 24, 26, 28, 30, 100],
  1.8: [14.4, 18, 21.6, 24.4, 27.6, 30.8, 32.8, 34.8, 100],
  2: [16, 20, 24, 26, 30, 34, 36, 38, 100],
};

function enlarged(size: number, fontScale: number): number {
  const sizes = ENLARGED[fontScale];
  if (!sizes || size > 100) return size * fontScale;
  // At least 1, so that a size of 8 or less still has an entry before it. For 16 at 1.3 the
  // neighbours are 14 and 18, which become 18.8 and 21.6, so halfway between them gives 20.2.
  // Below 8 the first entry's ratio holds: 6 becomes 7.8.
  const above = Math.max(
    1,
    SIZES.findIndex((each) => each >= size),
  );
  const [from = 0, to = 0] = SIZES.slice(above - 1, above + 1);
  const [low = 0, high = 0] = sizes.slice(above - 1, above + 1);
  return size < 8 ? (size * low) / from : low + ((size - from) / (to - from)) * (high - low);
}

/** What the system's size of letters makes of a look. */
export function scaled(look: Letters, os: string, fontScale: number): Letters {
  if (fontScale === 1 || look.allowFontScaling === false) return look;
  const size = look.fontSize ?? 14;
  const { letterSpacing, lineHeight, maxFontSizeMultiplier = 0 } = look;
  // A multiplier below 1, or none, sets no limit.
  const most = maxFontSizeMultiplier >= 1 ? maxFontSizeMultiplier : Number.POSITIVE_INFINITY;
  if (os === 'ios') {
    // Letters and line height grow by one factor: at a setting of 2 with a limit of 1.5, size 20
    // becomes 30.
    const factor = Math.min(fontScale, most);
    return { ...look, fontSize: size * factor, lineHeight: lineHeight && lineHeight * factor };
  }
  return {
    ...look,
    fontSize: Math.min(enlarged(size, fontScale), size * most),
    lineHeight: lineHeight && enlarged(lineHeight, fontScale),
    letterSpacing: letterSpacing && Math.sign(letterSpacing) * enlarged(Math.abs(letterSpacing), fontScale),
  };
}

/** The letters of a text with the look of each, which it has from the texts around it. */
export function runsOf(view: View, from: Letters = {}): Omit<Run, 'width'>[] {
  // A prop that is null counts as not set, so it doesn't wipe out what the outer text passes down.
  const own = INHERITED.filter((name) => (view.props[name] ?? undefined) !== undefined);
  const look: Letters = { ...from, ...Object.fromEntries(own.map((name) => [name, view.props[name]])) };
  return view.children.flatMap((child) => {
    if (isLetters(child)) return [{ text: child.props.text ?? '', look }];
    // Anything else set within the text stands as one replacement character, which is measured and
    // wrapped like a letter.
    return /Text$/.test(child.kind) ? runsOf(child, look) : [{ text: '\ufffc', look }];
  });
}

/**
 * The hyphen put in here isn't among those after which wordsOf splits, so the word still holds
 * together.
 */
const cased = (letters: string, { textTransform }: Letters): string => {
  // The typeface has no hyphen that holds a word together; a phone draws the plain one then.
  const text = letters.replaceAll('\u2011', '\u2010');
  if (textTransform === 'uppercase') return text.toUpperCase();
  return textTransform === 'capitalize' ? text.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase()) : text;
};

const isSpace = (text: string): boolean => /^[ \t]+$/.test(text);
const widthOfRuns = (runs: Run[]): number => runs.reduce((sum, { width }) => sum + width, 0);

/** Words, spaces and line ends. A word may change its look halfway. */
function wordsOf(runs: Omit<Run, 'width'>[]): Run[][] {
  const words: Run[][] = [];
  let isWithinWord = false;
  for (const { look, text } of runs)
    for (const part of cased(text, look).split(/(\n|[ \t]+|(?<=[-–—/])(?=[\p{L}\u00a0]))/u)) {
      // Splitting at a place without a character leaves an empty part: "a-b" gives "a-", "" and
      // "b".
      if (!part) continue;
      // A word joiner is never drawn.
      const letters = part.replaceAll('\u2060', '');
      const run = { text: letters, look, width: part === '\n' ? 0 : widthOf(letters, look) };
      const isWord = part !== '\n' && !isSpace(part);
      // Without a space or line end between them, parts of two runs form one word, which mustn't
      // be separated at the change of look. After a dash or slash a new word starts, since a line
      // may end there.
      if (isWord && isWithinWord && !/[-–—/]$/.test(words.at(-1)?.at(-1)?.text ?? ''))
        words.at(-1)?.push(run);
      else words.push([run]);
      isWithinWord = isWord;
    }
  return words;
}

export function breakLines(
  runs: Omit<Run, 'width'>[],
  width: number,
  { ellipsizeMode, numberOfLines }: Props = {},
): Line[] {
  const first = runs[0];
  if (!first) return [];
  const lines: Line[] = [];
  let line: Run[] = [];
  let isBroken = false;
  const end = (): void => {
    // Spaces at the end of a line don't count towards its width.
    while (isSpace(line.at(-1)?.text ?? '')) line.pop();
    // An empty line has no look of its own and takes its height from the first run.
    const looks = line.length > 0 ? line : [first];
    const height = Math.max(...looks.map(({ look }) => look.lineHeight || faceOf(look).height));
    lines.push({ runs: line, height, width: widthOfRuns(line), isBroken });
    line = [];
    isBroken = false;
  };

  for (const word of wordsOf(runs)) {
    const text = word[0]?.text ?? '';
    const room = width + 0.01 - widthOfRuns(line);
    if (text === '\n') end();
    else if (isSpace(text)) {
      // A space is added without checking for room, because end drops it if the next word moves
      // down.
      if (line.length > 0) line.push(...word);
    } else if (widthOfRuns(word) <= room) line.push(...word);
    else {
      // A word too long for the rest of the line goes to the next one first, and is broken only if
      // a whole line can't hold it.
      if (line.length > 0) end();
      if (widthOfRuns(word) <= width + 0.01) line.push(...word);
      else
        for (const { look, text: letters } of word) {
          let piece = '';
          const put = (): void =>
            void (piece && line.push({ text: piece, look, width: widthOf(piece, look) }));
          for (const letter of letters) {
            const isFull = widthOfRuns(line) + widthOf(piece + letter, look) > width;
            // Each line takes at least one letter, however narrow it is; otherwise empty lines
            // would pile up.
            if (isFull && (piece || line.length > 0)) {
              put();
              end();
              // Set after end, which resets it, so the mark falls on the line that continues the
              // word. With letters 10 wide and a width of 25, "abcde" gives "ab", "cd" and "e",
              // and the last two are marked.
              isBroken = true;
              piece = '';
            }
            piece += letter;
          }
          // The remainder stays on the open line, where the next run or word may follow.
          put();
        }
    }
  }
  // Closes the last line, so even an empty run yields one line, and a text ending in a line break
  // yields an empty one after it.
  end();

  const most = Number(numberOfLines) || lines.length;
  const last = lines[most - 1];
  const cut = last?.runs.at(-1);
  if (lines.length <= most || !last || !cut || ellipsizeMode === 'clip') return lines.slice(0, most);
  // What the other runs of the line leave over: with a width of 100, a line of 90 and a last run
  // of 30, that run and its ellipsis get 40.
  const room = width - last.width + cut.width;
  while (cut.text && widthOf(`${cut.text}…`, cut.look) > room) cut.text = cut.text.slice(0, -1);
  cut.text += '…';
  cut.width = widthOf(cut.text, cut.look);
  last.width = widthOfRuns(last.runs);
  return lines.slice(0, most);
}

/**
 * The width is rounded up to a third of a point, but never beyond the given one: 50.1 becomes
 * 50.33. No lines give zero for both.
 */
export const sizeOf = (lines: Line[], width: number): { width: number; height: number } => ({
  width: Math.min(Math.ceil(Math.max(0, ...lines.map((line) => line.width)) * 3) / 3, width),
  height: lines.reduce((sum, { height }) => sum + height, 0),
});
