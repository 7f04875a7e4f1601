/*
 * Gathers the colour groups into two trees of the same shape, one for each mode. Groups with two
 * sides are picked by mode, the shared ones go into both trees as they are. The types are derived
 * from the function that builds the trees, so a group added there reaches `ThemeTree`,
 * `ColorGroup` and `ColorToken` without further work.
 */
import { ACCENT_TINTS } from './groups/accentTints';
import { Background } from './groups/background';
import { Badge } from './groups/badge';
import { CTAs } from './groups/ctas';
import { DISABLED } from './groups/disabled';
import { DIVIDER } from './groups/divider';
import { Elements } from './groups/elements';
import { Gradients } from './groups/gradients';
import { HELPER_COLORS } from './groups/helperColors';
import { Helpers } from './groups/helpers';
import { ICONS } from './groups/icons';
import { IconsNew } from './groups/iconsNew';
import { INPUT_COLORS } from './groups/inputColors';
import { Lines } from './groups/lines';
import { Loyalty } from './groups/loyalty';
import { Seats } from './groups/seats';
import { Shadowns } from './groups/shadows';
import { ALERTS } from './groups/shared/alerts';
import { CABIN_SEATMAP } from './groups/shared/cabinSeatmap';
import { flightStatusColors } from './groups/shared/flightStatus';
import { LINES } from './groups/shared/lines';
import { MAIN_TINTS } from './groups/shared/mainTints';
import { REWARDS } from './groups/shared/rewards';
import { BLACK_TO_WHITE_SHADES, SHADES_OF_COLOR } from './groups/shared/shades';
import { SKELETON } from './groups/skeleton';
import {
  BORDER_COLORS,
  DIVIDER_COLORS,
  FILL_COLORS,
  MAIN_BACKGROUNDS,
  OVERLAY,
  SEPARATOR_COLORS,
} from './groups/surfaces';
import { System } from './groups/system';
import { Text } from './groups/text';
import { TEXT_COLORS } from './groups/textColors';

/** The groups that are the same in both themes. */
export const SharedColorGroups = {
  ALERTS,
  BLACK_TO_WHITE_SHADES,
  CABIN_SEATMAP,
  FLIGHT_STATUS: flightStatusColors,
  LINES,
  MAIN_TINTS,
  REWARDS,
  SHADES_OF_COLOR,
};

/**
 * Both themes hold the very same shared objects: `DarkTheme.colors.LINES` is
 * `LightTheme.colors.LINES`, so a change made in place would show in both. They are spread last,
 * so a shared group would replace one of the same name above it.
 */
const groupsOf = (mode: 'dark' | 'light') => ({
  ACCENT_TINTS: ACCENT_TINTS[mode],
  BORDER_COLORS: BORDER_COLORS[mode],
  Background: Background[mode],
  Badge: Badge[mode],
  CTAs: CTAs[mode],
  DISABLED: DISABLED[mode],
  DIVIDER: DIVIDER[mode],
  DIVIDER_COLORS: DIVIDER_COLORS[mode],
  Elements: Elements[mode],
  FILL_COLORS: FILL_COLORS[mode],
  Gradients: Gradients[mode],
  HELPER_COLORS: HELPER_COLORS[mode],
  Helpers: Helpers[mode],
  ICONS: ICONS[mode],
  INPUT_COLORS: INPUT_COLORS[mode],
  IconsNew: IconsNew[mode],
  Lines: Lines[mode],
  Loyalty: Loyalty[mode],
  MAIN_BACKGROUNDS: MAIN_BACKGROUNDS[mode],
  OVERLAY: OVERLAY[mode],
  SEPARATOR_COLORS: SEPARATOR_COLORS[mode],
  SKELETON: SKELETON[mode],
  Seats: Seats[mode],
  Shadowns: Shadowns[mode],
  System: System[mode],
  TEXT_COLORS: TEXT_COLORS[mode],
  Text: Text[mode],
  ...SharedColorGroups,
});

type Groups = ReturnType<typeof groupsOf>;

/** All colours of one theme by group and token; a part of a screen may be given a copy with other colours. */
export interface ThemeTree {
  /**
   * Widens each colour to `string`: the shared groups are `as const`, and with their literal types
   * a copy could not take another colour. Optional tokens stay optional, so `HELPER_COLORS.WHITE`
   * may be undefined.
   */
  colors: { [Group in keyof Groups]: { [Token in keyof Groups[Group]]: string } };
}

export type ColorGroup = keyof ThemeTree['colors'];

/** Names of the colours of one group. */
export type ColorToken<Group extends ColorGroup> = keyof ThemeTree['colors'][Group];

/**
 * Built once when the module loads, so each theme stays the same object and can be compared by
 * reference. A part that needs other colours takes a copy.
 */
export const DarkTheme: ThemeTree = { colors: groupsOf('dark') };
export const LightTheme: ThemeTree = { colors: groupsOf('light') };
