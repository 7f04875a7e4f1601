// Where lines end and what is left over for the next one.
import type { View } from '../native/view';
import { allIn, isText, lettersOf, shownChildren } from '../native/view';
import type { Check } from './checks';
import type { Display } from './display';
import type { Box } from './layout';
import type { Line } from './text';

const lettersIn = ({ runs }: Line): string =>
  runs
    .map(({ text }) => text)
    .join('')
    .trim();
const textsIn = (view: View): string => allIn(view).filter(isText).map(lettersOf).join(' ').trim();

/** What tears a text's lines apart, though each word is whole. */
export function faultsOfLines(lines: Line[]): string[] {
  if (lines.length < 2) return [];
  const texts = lines.map(lettersIn);
  const isTorn = texts.some(
    (text, index) => /\$ ?[\d,.]+$/.test(text) && /^[A-Z]{3}\b/.test(texts[index + 1] ?? ''),
  );
  return [
    ...(isTorn ? ['broken within an amount'] : []),
    ...(texts.some((text) => /^\d{1,3}$/.test(text)) ? ['a number alone in a line'] : []),
    ...(texts.some((text) => text.startsWith('·')) ? ['a line begins with "·"'] : []),
  ];
}

/** So few letters stand in one line wherever that is long enough for them. */
const SHORT = 10;

/** Whether a text such as "New York" is broken only because of what stands beside it. */
export function isSqueezed(box: Box, width: number, { boxes, propsOf }: Display): boolean {
  const text = lettersOf(box.view);
  if (text.length > SHORT || text.includes('\n')) return false;
  let part = box;
  for (let around = box.parent; around; around = around.parent) {
    const { flexDirection, flexWrap } = propsOf(around.view);
    const isRow = flexDirection === 'row' && flexWrap !== 'wrap';
    const others = around.view.children.filter(({ tag }) => tag !== part.view.tag && boxes().has(tag));
    if (isRow && others.some(textsIn))
      return width <= around.width - around.padding.left - around.padding.right;
    part = around;
  }
  return false;
}

/** A larger one is a picture, which may have a line of its own. */
const ICON = 48;

/** What a row that has no room for all of its parts puts into further lines. */
export const strayParts: Check = (display) => {
  const boxes = display.boxes();
  const isPicture = (view: View): boolean => allIn(view).some(({ kind }) => /Svg|Image/.test(kind));

  function faultsOfRow(row: View): string[] {
    const { flexDirection, flexWrap } = display.propsOf(row);
    if (flexDirection !== 'row' || flexWrap !== 'wrap') return [];
    const lines: Box[][] = [];
    for (const { position, tag } of shownChildren(row).map((view) => ({
      ...display.propsOf(view),
      ...view,
    }))) {
      const box = boxes.get(tag);
      if (!box || box.width < 1 || box.height < 1 || position === 'absolute') continue;
      const line = lines.at(-1);
      if (line?.some(({ height, y }) => box.y < y + height - 1)) line.push(box);
      else lines.push([box]);
    }
    return lines.slice(1).flatMap((line) => {
      const text = line.map(({ view }) => textsIn(view)).join('');
      if (text.startsWith('·')) return [`a line begins with "·": "${textsIn(row)}"`];
      const isIcon =
        !text && line.length === 1 && line.some(({ height, view }) => height <= ICON && isPicture(view));
      return isIcon && textsIn(row) ? [`an icon alone in a line: "${textsIn(row)}"`] : [];
    });
  }
  return display.roots().flatMap(allIn).flatMap(faultsOfRow);
};
