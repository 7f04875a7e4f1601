import type { ThemeTree } from '@/design-system/theme/themes';
import type { Colour, ColourProp, Paint } from './drawing';

/** What the colours of a drawing depend on. */
export interface Inks {
  isDark: boolean;
  /** The theme that names such as `Text.TextPrimary` are looked up in. */
  theme?: ThemeTree | null;
  given: { [Prop in ColourProp]?: string | null };
}

/** The colour text of a paint, or nothing where the shape takes the fill of what holds it. */
export function colourOf(paint: Paint | undefined, inks: Inks): string | undefined {
  if (typeof paint !== 'object' || !('prop' in paint)) return textOf(paint, inks);
  const given = inks.given[paint.prop];
  if (given === undefined) return textOf(paint.or, inks) || textOf(paint.last, inks);
  return given || textOf(paint.empty, inks) || undefined;
}

function textOf(colour: Colour | undefined, { isDark, theme }: Inks): string | undefined {
  const text = typeof colour === 'object' ? colour[isDark ? 0 : 1] : colour;
  const [group = '', token] = text?.split('.') ?? [];
  if (!token) return text;
  const colors: Record<string, Record<string, string> | undefined> | undefined = theme?.colors;
  return colors?.[group]?.[token];
}
