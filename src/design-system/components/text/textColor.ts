import type { ColorToken, ThemeTree } from '@/design-system/theme/themes';

/** A text's colour by name; a name that several groups have means the first of them. */
export type TextColor = ColorToken<'Text'> | ColorToken<'TEXT_COLORS'> | ColorToken<'CABIN_SEATMAP'>;

const find = (group: Record<string, string>, name: string): string | undefined =>
  Object.hasOwn(group, name) ? group[name] : undefined;

/** The colour of a text, or none when no group has the name: the device's own colour is used then. */
export function getTextColor(
  { colors }: ThemeTree,
  fontColor: string,
  isReversed = false,
): string | undefined {
  if (isReversed) return colors.Text.TextReversed;
  return (
    find(colors.Text, fontColor) ??
    find(colors.TEXT_COLORS, fontColor) ??
    find(colors.CABIN_SEATMAP, fontColor)
  );
}

/** The colour of a copy's `color` tag; it may also be a colour value of its own. */
export const getTagColor = ({ colors }: ThemeTree, tagColor: string): string =>
  find(colors.Loyalty, tagColor) ?? find(colors.Text, tagColor) ?? tagColor;
