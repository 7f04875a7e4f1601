import type { DocumentRecord } from './record';

/** Whether the airline has a document. The device keeps no numbers, only that there was one. */
export function isOnFile(document: DocumentRecord | null): boolean {
  if (!document) return false;
  if ('number' in document) return Boolean(document.number);
  return 'isOnFile' in document ? document.isOnFile === true : Object.values(document).some(Boolean);
}
