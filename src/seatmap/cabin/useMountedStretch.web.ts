import type { MountedStretch } from './useMountedStretch';

const EVERYTHING: MountedStretch = { from: 0, to: Number.POSITIVE_INFINITY };

/** A browser holds a whole cabin with ease, and its search and its keyboard find only what is there. */
export const useMountedStretch = (): MountedStretch => EVERYTHING;
