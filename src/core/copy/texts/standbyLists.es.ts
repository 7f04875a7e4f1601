import type { standbyListsEn } from './standbyLists.en';

export const standbyListsEs: Record<keyof typeof standbyListsEn, string> = {};
