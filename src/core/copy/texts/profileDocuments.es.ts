/*
 * The Spanish counterpart of an empty English table, tied to it by type so that the two grow
 * together.
 */
import type { profileDocumentsEn } from './profileDocuments.en';

/**
 * With no keys in profileDocumentsEn, keyof gives never and the empty object satisfies the Record.
 * As soon as the English table gets a key, this line stops compiling until the same key has a
 * Spanish text.
 */
export const profileDocumentsEs: Record<keyof typeof profileDocumentsEn, string> = {};
