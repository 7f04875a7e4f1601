import type { DocumentRecord, PassengerRecord } from './record';

/** Whether the airline has a document. The device keeps no numbers, only that there was one. */
export function isOnFile(document: DocumentRecord | null): boolean {
  if (!document) return false;
  if ('number' in document) return Boolean(document.number);
  return 'isOnFile' in document ? document.isOnFile === true : Object.values(document).some(Boolean);
}

const FIELDS: Record<string, 'passport' | 'permanentResidentCard' | 'visa' | undefined> = {
  PASSPORT: 'passport',
  VISA: 'visa',
  RESIDENCE: 'permanentResidentCard',
};

/** The first passenger of whom the airline has no such document; `doc` names its form. */
export function withoutDocument(
  { passengers }: { passengers: PassengerRecord[] },
  doc: string,
): PassengerRecord | undefined {
  const field = FIELDS[doc];
  return field && passengers.find(({ passengerInfo }) => !isOnFile(passengerInfo[field]));
}
