import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { showDialog } from '@/platform/dialog';
import { openAddress } from '@/platform/links';

/** Employees change their trips in a portal of their own. */
const EMPLOYEE_PORTAL = /employee|empleado/i;

/** Opens a web address once the traveller has agreed to leave the app. */
export function useExternalNavigation(address = '') {
  const translate = useTranslate();
  const isPortal = EMPLOYEE_PORTAL.test(address);
  const usual = isPortal ? 'IROPS_EMPLOYEE_CORE_MESSAGE' : 'IROPS_GENERAL_DISCLAIMER_BODY';
  return {
    showAlertRedirect: (message: CopyId = usual): void =>
      showDialog({
        title: translate(isPortal ? 'IROPS_EMPLOYEE_CORE_HEADER' : 'IROPS_REDIRECT_TITLE'),
        message: translate(message),
        buttons: [
          { text: translate('GENERAL_CANCEL'), style: 'cancel' },
          { text: translate('CKI_CONFIRMATION_OK'), onPress: () => void openAddress(address) },
        ],
      }),
  };
}
