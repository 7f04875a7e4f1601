/*
 * Holds no texts, as the English table gives it no ids.
 */
import type { upgradesEn } from './upgrades.en';

export const upgradesEs: Record<keyof typeof upgradesEn, string> = {};
