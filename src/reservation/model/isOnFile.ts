import type { DocumentRecord } from './record';

/** Whether the airline has a document. The device keeps no numbers, so after a restart the rest of it has to tell. */
export function isOnFile(document: DocumentRecord | null): boolean {
  if (!document) return false;
  return 'number' in document ? Boolean(document.number) : Object.values(document).some(Boolean);
}
