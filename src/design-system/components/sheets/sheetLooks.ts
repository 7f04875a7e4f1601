/** Round corners of whatever lies over a screen, in points. */
export const SHEET_RADIUS = 16;

/** How much the screen behind an open sheet is darkened. */
export const SHEET_BACKDROP_OPACITY = 0.5;
