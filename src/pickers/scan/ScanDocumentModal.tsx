/*
 * Puts the scanner into a modal and turns its callbacks into moves between screens. What was read
 * goes to the opener's `onCapture` first, and the modal closes after that. A traveller who would
 * rather type is reported through `onManualCapture` and then leaves the same way as by the back
 * button. The tips are pushed on top, so the scanner stays open beneath them.
 */
import { closeScreen, goBack } from '@/core/navigation/leaveScreen';
import type { ModalProps } from '@/core/navigation/registry';
import { Screen } from '@/design-system/components/containers/Screen';
import type { CapturedDocument } from '@/platform/scan';
import { captureOf, ScannerView } from './ScannerView';

type Props = ModalProps<'SCAN_DOCUMENT'>;

/** The scanner over a form, which gets what was read. Open it with `openScanner`. */
export default function ScanDocumentModal(props: Props) {
  const scan = useScanDocumentModalController(props);
  return (
    <Screen>
      <ScannerView
        documentType={props.documentType}
        resource={props.mapNativeCopies}
        onBackButtonPress={scan.handleClose}
        onDocumentCaptured={scan.handleOnDocumentCapture}
        onEnterManuallyButtonPress={scan.handleManualCapture}
        onInfoButtonPress={scan.handleOnInfoButtonPress}
        onPermissionCancel={scan.handleGoBack}
      />
    </Screen>
  );
}

function useScanDocumentModalController(props: Props) {
  const { customGoBack, documentType, navigation, onCapture, onManualCapture, onScanningTipsClose } = props;
  // `customGoBack` takes the place of closing here, so it also runs after `onManualCapture`. A
  // finished capture and a cancelled permission go round it.
  const handleClose = (): void => (customGoBack ? customGoBack() : closeScreen(navigation));
  return {
    handleClose,
    handleGoBack: (): void => goBack(navigation),
    handleManualCapture: (): void => {
      onManualCapture?.();
      handleClose();
    },
    handleOnDocumentCapture: (event: { nativeEvent: CapturedDocument }): void => {
      onCapture(captureOf(event));
      closeScreen(navigation);
    },
    handleOnInfoButtonPress: (): void =>
      navigation.push('FullModal', {
        type: 'SCAN_TIPS',
        documentType,
        onClose: onScanningTipsClose,
        shouldSetTransparentBackground: true,
      }),
  };
}
