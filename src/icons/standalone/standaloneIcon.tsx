import type { ComponentProps } from 'react';
import { useContext } from 'react';
import type { Svg } from 'react-native-svg';
import { ThemeContext } from 'styled-components/native';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { colourOf } from '../drawing/colourOf';
import type { ColourProp, Paint, Part } from '../drawing/drawing';
import { Picture } from '../drawing/Picture';
import { replayTags } from './replayTags';

type CanvasProps = Partial<Omit<ComponentProps<typeof Svg>, ColourProp | 'children'>>;

/** What a caller may give to an icon that is imported by itself; what one of them heeds stands in its row. */
export interface StandaloneProps extends CanvasProps, Partial<Record<ColourProp, string | null>> {
  /** Width and height in one. */
  size?: number;
  /** A tab's icon: in full strength on the tab that is open. */
  focused?: boolean;
  /** Some icons follow this instead of the app's theme, such as those of tabs. */
  isDarkTheme?: boolean;
}

export interface StandaloneRow {
  /** What tells it from the other icons in a session's recording. */
  readonly name?: string;
  /** Left out, the icon fills its place. */
  readonly size?: readonly [width: number, height: number];
  /** Left out, a unit is a point at any size; otherwise the picture grows with the canvas. */
  readonly viewBox?: string;
  /** The colour of parts without one. */
  readonly fill?: Paint;
  readonly parts: readonly Part[];
  /** The only props that count, for an icon that does not hand on the rest to its canvas. */
  readonly heeds?: readonly (keyof StandaloneProps)[];
  /** Props that no caller can change. */
  readonly fixed?: CanvasProps;
  /** Takes its colours from the theme of the styled parts around it, which a part of a screen can change. */
  readonly isStyled?: boolean;
  /** Takes the ground that it lies on from its caller. */
  readonly isToldGround?: boolean;
  readonly isTab?: boolean;
}

/** Makes an icon that screens import by itself, with a size and colours of its own. */
export const standaloneIcon = (row: StandaloneRow) => (props: StandaloneProps) => (
  <StandalonePicture row={row} {...props} />
);

export function StandalonePicture({ row, ...asked }: StandaloneProps & { row: StandaloneRow }) {
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  const styledTheme = useContext(ThemeContext);

  const { color, backgroundColor, circledColor, rectColor, size, focused, ...rest } = heeded(
    asked,
    row.heeds,
  );
  const { isDarkTheme: isDarkGround, fill, ...canvas } = rest;
  const inks = {
    isDark: row.isTab || row.isToldGround ? isDarkGround === true : isDarkTheme,
    theme: row.isStyled ? styledTheme : currentTheme,
    given: { color, backgroundColor, circledColor, rectColor, fill },
  };
  const tab = row.isTab && { opacity: focused === true ? 1 : 0.5 };

  return (
    <Picture
      parts={row.parts}
      inks={inks}
      width={size ?? row.size?.[0]}
      height={size ?? row.size?.[1]}
      viewBox={row.viewBox}
      fill={fill === undefined ? colourOf(row.fill ?? 'none', inks) : (fill ?? undefined)}
      {...(row.name && replayTags(row.name))}
      {...canvas}
      {...row.fixed}
      {...tab}
    />
  );
}

/** Wrappers pass on props that nobody gave as `undefined`, and those must not take the place of a default. */
function heeded(
  asked: StandaloneProps,
  names: readonly (keyof StandaloneProps)[] = Object.keys(asked) as (keyof StandaloneProps)[],
): StandaloneProps {
  return Object.fromEntries(
    names.map((name) => [name, asked[name]]).filter(([, value]) => value !== undefined),
  );
}
