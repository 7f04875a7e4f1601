/*
 * Keeps the state behind the scan buttons: the document type in hand, whether the sheet is open
 * and whether the camera was refused. The camera is asked for on mount and again whenever the type
 * changes, not when the sheet opens.
 */
import { useEffect, useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { getMapNativeCopies } from '@/pickers/scan/getMapNativeCopies';
import { askForCamera } from '@/pickers/scan/openScanner';
import { DocumentType } from '@/platform/scan';

export function useAddTripScanningController() {
  const { showBPScanner, showPassportScanner, showVisaScanner } = useStorefront();
  const language = useLanguageCode();
  const [modalVisible, setModalVisible] = useState(false);
  const [isNotPermission, setIsNotPermission] = useState(false);
  // With VISA as the start, a first press on the passport button asks for the camera again, while
  // a first press on the visa button relies on the answer from mount.
  const [documentType, setDocumentType] = useState<DocumentType>(DocumentType.VISA);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each kind of document asks anew
  useEffect(() => {
    const ask = async (): Promise<void> => {
      if (!(await askForCamera())) setIsNotPermission(true);
    };
    // A failed request is only logged; it does not count as a refusal.
    ask().catch((error) => console.warn('The camera could not be asked for', error));
  }, [documentType]);

  // Returns the press handler for one type. React batches both updates, so the sheet opens with
  // the new type already set.
  const open = (type: DocumentType) => (): void => {
    setDocumentType(type);
    setModalVisible(true);
  };
  return {
    documentType,
    /** The scanner reads no boarding passes, so no entry leads here. */
    handleScanBoardingPass: (): void => undefined,
    handleScanPassport: open(DocumentType.PASSPORT),
    handleScanVisa: open(DocumentType.VISA),
    isNotPermission,
    mapNativeCopies: getMapNativeCopies(language),
    modalVisible,
    setModalVisible,
    showBPScanner,
    showPassportScanner,
    showVisaScanner,
  };
}
