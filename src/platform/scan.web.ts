export const DocumentType = {
  PASSPORT: 'PASSPORT',
  VISA: 'VISA',
  RESIDENCE: 'RESIDENCE',
} as const;

/** None: a browser reads no documents. */
export const scanner = null;
