export const DocumentType = {
  PASSPORT: 'PASSPORT',
  VISA: 'VISA',
  RESIDENCE: 'RESIDENCE',
} as const;

/** A browser reads no documents. */
export const scanner = null;
