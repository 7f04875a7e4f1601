import type { CapturedDocument, DocumentType } from '@/platform/scan';

export interface ScanRequest {
  documentType: DocumentType;
  mapNativeCopies: Record<string, string>;
  onCapture: (document: CapturedDocument) => void;
  /** The traveller would rather type. */
  onManualCapture?: () => void;
  onScanningTipsClose?: () => void;
  /** For a form that opened straight into the scanner: takes the place of closing, unless something was read. */
  customGoBack?: () => void;
}

declare module '@/core/navigation/params' {
  interface ModalParams {
    SCAN_DOCUMENT: ScanRequest;
    SCAN_TIPS: { documentType: DocumentType; onClose?: () => void; shouldSetTransparentBackground?: boolean };
    WHERE_IS_MY_TRAVEL_DOC_INFORMATION: { documentType: DocumentType };
  }
}
