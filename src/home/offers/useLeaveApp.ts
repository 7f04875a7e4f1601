import { useTranslate } from '@/core/copy/translate';
import { showDialog } from '@/platform/dialog';
import { openAddress } from '@/platform/links';

/** Opens a page of the website, if the traveller agrees to leave the app. */
export function useLeaveApp(): (url: string) => void {
  const translateNow = useTranslate();
  const open = async (url: string): Promise<void> => {
    // The answer is awaited first, so this dialog comes only when openAddress answers no; an
    // address that opens shows nothing more.
    if (!(await openAddress(url))) showDialog({ title: translateNow('CKI_PERSO_BAD_URL') });
  };
  // Only the accept button reaches open; cancel has no handler, so the question just closes.
  return (url) =>
    showDialog({
      title: translateNow('BKG_ALPHA_MSG_TITLE'),
      message: translateNow('GENERAL_LINK_OUT'),
      buttons: [
        { text: translateNow('GENERAL_CANCEL_BUTTON_CANCEL'), style: 'cancel' },
        { text: translateNow('GENERAL_ALERTS_ACCEPT'), onPress: () => void open(url) },
      ],
    });
}
