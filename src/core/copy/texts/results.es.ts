/*
 * Pairs the empty English map with an equally empty Spanish one.
 */
import type { resultsEn } from './results.en';

export const resultsEs: Record<keyof typeof resultsEn, string> = {};
