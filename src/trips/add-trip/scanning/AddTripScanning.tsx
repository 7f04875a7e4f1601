/*
 * Draws the scan buttons that the storefront allows, a notice when the camera was refused, and a
 * sheet that holds the scanner. The state lives in the controller hook: a press picks the document
 * type and opens the sheet. A capture goes up through onScaned with that same type attached, since
 * the parent files documents by type.
 */
import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ScanDocument } from '@/pickers/scan/ScanDocument';
import type { ScannedDocument } from '../useAddTripModalController';
import { ModalDialog } from './ModalDialog';
import { useAddTripScanningController } from './useAddTripScanningController';

/** Leaves the header of the modal in view. */
const TOP = 100;

/** Offers to scan a passport or a visa. */
export function AddTripScanning({ onScaned }: { onScaned: (document: ScannedDocument) => void }) {
  const scan = useAddTripScanningController();
  const { documentType, isNotPermission, setModalVisible } = scan;
  // Serves both the scanner's own close and Android's way back. onCapture does not call it, so
  // handing over a document does not by itself hide the sheet here.
  const close = (): void => setModalVisible(false);
  return (
    <Controls>
      {scan.showPassportScanner && (
        <AppButton
          appearance="outline"
          copyID="CKI_SCANNER_SCAN_PASSPORT"
          onPress={scan.handleScanPassport}
        />
      )}
      {scan.showVisaScanner && (
        <AppButton appearance="outline" copyID="CKI_SCANNER_SCAN_VISA" onPress={scan.handleScanVisa} />
      )}
      {isNotPermission && <TextBase copyID="TH_ADD_TRIP_NO_CAMERA" fontColor="TextSeconday" />}
      <ModalDialog altoScreen={TOP} visible={scan.modalVisible} onRequestClose={close}>
        <ScanDocument
          documentType={documentType}
          mapNativeCopies={scan.mapNativeCopies}
          onCapture={(document) => onScaned({ ...document, documentType })}
          onClose={close}
        />
      </ModalDialog>
    </Controls>
  );
}

const Controls = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;
