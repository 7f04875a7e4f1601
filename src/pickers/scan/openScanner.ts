import { translate } from '@/core/copy/translate';
import type { Navigation } from '@/core/navigation/navigation';
import { isIOS } from '@/platform/device';
import { scanner } from '@/platform/scan';
import { getMapNativeCopies } from './getMapNativeCopies';
import type { ScanRequest } from './routes';
import { loadStandIn } from './standIn';

/** False in a build without any scanner: a form then offers only to be typed into. */
export const canScan = scanner !== null || loadStandIn !== null;

/** Whether the scanner may open, asking for the camera where it may not yet. On Android the scanner asks by itself. */
export async function askForCamera(): Promise<boolean> {
  if (!isIOS || !scanner || (await scanner.checkPermission())) return true;
  return scanner.requestPermission({
    btnCancel: translate('GENERAL_CANCEL'),
    btnContinue: translate('CKI_CAMERA_PERMIT_BTN_CONTINUE'),
    message: translate('CKI_CAMERA_PERMIT_MESSAGE'),
    title: translate('CKI_CAMERA_PERMIT_TITLE'),
  });
}

/** Opens the scanner over a form, and tells whether it did: not without the camera. */
export async function openScanner(
  navigation: Navigation,
  request: Omit<ScanRequest, 'mapNativeCopies'>,
): Promise<boolean> {
  if (!canScan || !(await askForCamera().catch(() => false))) return false;
  // A second press, or the form was left while the camera was asked for.
  if (!navigation.isFocused()) return false;
  // Pushed: the form may be a modal of the same route itself.
  navigation.push('Modal', { type: 'SCAN_DOCUMENT', mapNativeCopies: getMapNativeCopies(), ...request });
  return true;
}
