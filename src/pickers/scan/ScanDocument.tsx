/*
 * Fits the scanner into a screen and reduces its events to two callbacks: a captured document, or
 * a close. A successful scan leads to both, in that order, while the back button and the wish to
 * type by hand only close, so the caller can't tell those two apart.
 */
import styled from 'styled-components/native';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import type { CapturedDocument, DocumentType } from '@/platform/scan';
import { captureOf, ScannerView } from './ScannerView';

interface ScanDocumentProps {
  documentType: DocumentType;
  mapNativeCopies: Record<string, string>;
  onCapture: (document: CapturedDocument) => void;
  onClose: () => void;
  testID?: string;
}

/** The scanner within a screen: hands over what it has read, and closes. */
export function ScanDocument({ testID, ...props }: ScanDocumentProps) {
  const scan = useScanDocumentController(props);
  return (
    <Container testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <ScannerView
        documentType={scan.documentType}
        resource={scan.mapNativeCopies}
        onDocumentCaptured={scan.handleOnDocumentCapture}
        onBackButtonPress={scan.handleClose}
        onEnterManuallyButtonPress={scan.handleClose}
        onInfoButtonPress={scan.handleOnInfoButtonPress}
        onPermissionCancel={scan.handleGoBack}
      />
    </Container>
  );
}

/**
 * Shared by the scanner events that have no effect here: the info button and a cancelled
 * permission request, which leaves the screen open.
 */
const nothing = (): void => undefined;

export function useScanDocumentController({
  documentType,
  mapNativeCopies,
  onCapture,
  onClose,
}: ScanDocumentProps) {
  return {
    documentType,
    mapNativeCopies,
    // The wrapper keeps the scanner's event arguments from reaching `onClose`.
    handleClose: (): void => onClose(),
    handleGoBack: nothing,
    handleOnInfoButtonPress: nothing,
    // The document is unpacked from the native event and handed over before the close, so the
    // caller has it by the time it leaves the screen.
    handleOnDocumentCapture: (event: { nativeEvent: CapturedDocument }): void => {
      onCapture(captureOf(event));
      onClose();
    },
  };
}

const Container = styled.View`
  flex: 1;
`;
