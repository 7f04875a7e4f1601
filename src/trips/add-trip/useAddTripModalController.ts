import { useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { CopyId } from '@/core/copy/dictionary';
import type { CapturedDocument } from '@/platform/scan';
import { DocumentType, scanner } from '@/platform/scan';
import type { AddTripProps } from './AddTripModalComponent';

/** A captured document and what it is. */
export interface ScannedDocument extends CapturedDocument {
  documentType: DocumentType;
}

export function useAddTripModalController({
  isIropsDeeplink = false,
}: Pick<AddTripProps, 'isIropsDeeplink'>) {
  const { showScanExpAddTrip } = useStorefront();
  const [documents, setDocuments] = useState<Partial<Record<DocumentType, string>>>({});
  // Without a scanner the traveller would be asked for what can't be done.
  const showControlIrops = isIropsDeeplink && showScanExpAddTrip && scanner !== null;
  const thAddTripTitle: CopyId = showControlIrops ? 'IROPS_SCAN_TITLE' : 'TH_ADD_TRIP_TITLE';
  return {
    showControlIrops,
    thAddTripTitle,
    /** The last scanned documents as JSON; never stored. */
    scanedDocumentPassport: documents[DocumentType.PASSPORT] ?? '',
    scanedDocumentVisa: documents[DocumentType.VISA] ?? '',
    handleScanDocumnt: (document?: ScannedDocument): void => {
      if (document) setDocuments({ ...documents, [document.documentType]: JSON.stringify(document) });
    },
  };
}
