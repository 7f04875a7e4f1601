/*
 * Spanish side of homeScreenEn; with no English keys, an empty object satisfies it.
 */
import type { homeScreenEn } from './homeScreen.en';

export const homeScreenEs: Record<keyof typeof homeScreenEn, string> = {};
