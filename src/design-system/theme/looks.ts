/** Looks that every component shares; colours are in the theme, text sizes in the typography, spacing in the grid. */

/** Corners of cards and controls, in points. */
export const CORNER_RADIUS = 5;

/** The least height and width of whatever can be pressed. */
export const TOUCH_SIZE = 44;

/** Height of a main button and of the controls beside it. */
export const CONTROL_HEIGHT = 48;

/** How much of a thing without a fill of its own shows while a finger is on it. */
export const PRESSED_OPACITY = 0.6;

/** How much of such a thing shows while it cannot be used. */
export const DISABLED_OPACITY = 0.5;

/** Duration of a change that a press causes, in milliseconds. */
export const MOTION_MS = 200;

/** What the tabs take at the foot of the app, without the phone's own bar; in points. */
export const TAB_BAR_HEIGHT = 80;
