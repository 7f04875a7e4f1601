import { useEffect, useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { translate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { getMapNativeCopies } from '@/pickers/scan/getMapNativeCopies';
import { isIOS } from '@/platform/device';
import { DocumentType, scanner } from '@/platform/scan';

/** Whether the camera may be used, asking for it where it may not yet. */
async function askForCamera(): Promise<boolean> {
  if (!scanner || (await scanner.checkPermission())) return true;
  return scanner.requestPermission({
    btnCancel: translate('GENERAL_CANCEL'),
    btnContinue: translate('CKI_CAMERA_PERMIT_BTN_CONTINUE'),
    message: translate('CKI_CAMERA_PERMIT_MESSAGE'),
    title: translate('CKI_CAMERA_PERMIT_TITLE'),
  });
}

export function useAddTripScanningController() {
  const { showBPScanner, showPassportScanner, showVisaScanner } = useStorefront();
  const language = useLanguageCode();
  const [modalVisible, setModalVisible] = useState(false);
  const [isNotPermission, setIsNotPermission] = useState(false);
  const [documentType, setDocumentType] = useState<DocumentType>(DocumentType.VISA);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each kind of document asks anew
  useEffect(() => {
    // On Android the scanner asks by itself.
    if (!isIOS) return;
    const ask = async (): Promise<void> => {
      if (!(await askForCamera())) setIsNotPermission(true);
    };
    ask().catch((error) => console.warn('The camera could not be asked for', error));
  }, [documentType]);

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
