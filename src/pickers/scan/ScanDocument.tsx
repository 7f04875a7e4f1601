import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { images } from '@/core/cms/images/images';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import type { CapturedDocument, DocumentType } from '@/platform/scan';
import { scanner } from '@/platform/scan';

interface ScanDocumentProps {
  documentType: DocumentType;
  mapNativeCopies: Record<string, string>;
  onCapture: (document: CapturedDocument) => void;
  onClose: () => void;
  testID?: string;
}

const PICTURES = {
  iconAlert: images.CAMERA_ALERT,
  iconBack: images.CAMERA_BACK,
  iconFlashOff: images.CAMERA_FLASH_OFF,
  iconFlashOn: images.CAMERA_FLASH_ON,
  iconInfo: images.CAMERA_INFO,
  iconSuccess: images.CAMERA_SUCCESS,
};

const nothing = (): void => undefined;

/** The native scanner: hands over what it has read, and closes. */
export function ScanDocument({
  documentType,
  mapNativeCopies,
  onCapture,
  onClose,
  testID,
}: ScanDocumentProps) {
  const { currentThemeString } = useContext(GlobalThemeContext);
  if (!scanner) return null;
  return (
    <Container testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <scanner.View
        assets={PICTURES}
        currentTheme={currentThemeString}
        documentType={documentType}
        resource={mapNativeCopies}
        onDocumentCaptured={({ nativeEvent }) => {
          const { documentNumber, expirationDate, issueCountry, nationality } = nativeEvent;
          onCapture({ documentNumber, expirationDate, issueCountry, nationality });
          onClose();
        }}
        onBackButtonPress={onClose}
        onEnterManuallyButtonPress={onClose}
        onInfoButtonPress={nothing}
        onPermissionCancel={nothing}
        style={styles.fill}
      />
    </Container>
  );
}

const Container = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
`;

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
