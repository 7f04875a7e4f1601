/*
 * An empty Spanish table, tied to `cobrandEn` by type alone.
 */
import type { cobrandEn } from './cobrand.en';

export const cobrandEs: Record<keyof typeof cobrandEn, string> = {};
