import type * as Source from './spanishSource';

/** A browser starts with English, which every text falls back on, and downloads Spanish. */
export const spanishAtStart: typeof Source.spanishAtStart = undefined;

export const fetchSpanish: typeof Source.fetchSpanish = async () => (await import('./spanish')).spanish;
