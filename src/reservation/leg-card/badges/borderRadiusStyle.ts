const RADII = { none: 0, sm: '4px', md: '8px', lg: '16px', full: 360 } as const;

type RadiusSize = keyof typeof RADII;

/** The corners of the cards in a disruption flow. */
// Kept, though nothing uses it yet.
export const borderRadiusStyle = (size: RadiusSize = 'none') => ({ borderRadius: RADII[size] });
