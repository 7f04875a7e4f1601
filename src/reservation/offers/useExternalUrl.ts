import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { showDialog } from '@/platform/dialog';
import { openAddress } from '@/platform/links';

interface ExternalPage {
  url: string;
  copyIdTitle: CopyId;
  copyIdMessage: CopyId;
  /** Runs before the page opens. */
  onAccept?: () => void;
}

/** Opens a page of somebody else once the traveller has agreed to leave the app. */
export function useExternalUrl({ copyIdMessage, copyIdTitle, onAccept, url }: ExternalPage) {
  const translateNow = useTranslate();
  const open = (): void => {
    onAccept?.();
    openAddress(url);
  };
  return {
    showAlertRedirect: (): void =>
      showDialog({
        title: translateNow(copyIdTitle),
        message: translateNow(copyIdMessage),
        buttons: [
          { text: translateNow('GENERAL_CANCEL'), style: 'cancel' },
          { text: translateNow('CKI_CONFIRMATION_OK'), onPress: open },
        ],
      }),
  };
}
