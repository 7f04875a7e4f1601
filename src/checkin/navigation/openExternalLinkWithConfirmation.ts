import { translate } from '@/core/copy/translate';
import { getDomainFromURL } from '@/core/text/addresses';
import { showDialog } from '@/platform/dialog';
import { openAddress } from '@/platform/links';

interface Answers {
  onCancel?: () => void;
  /** Runs before the link opens. */
  onConfirm?: () => void;
}

/** The texts are already translated. */
interface LinkQuestion extends Answers {
  title: string;
  description: string;
  buttonCancelText: string;
  buttonOKText: string;
  link: string;
}

export function openExternalLinkWithConfirmation({
  link,
  onCancel,
  onConfirm,
  ...texts
}: LinkQuestion): void {
  const open = (): void => {
    onConfirm?.();
    openAddress(link);
  };
  showDialog({
    title: texts.title,
    message: texts.description,
    buttons: [
      { text: texts.buttonCancelText, style: 'cancel', onPress: onCancel },
      { text: texts.buttonOKText, onPress: open },
    ],
  });
}

/** Names the host that a link leads to, and opens it if the traveller agrees to leave the app. */
export const askToLeaveTheApp = (link: string, answers: Answers = {}): void =>
  openExternalLinkWithConfirmation({
    title: translate('CKI_CONFIRMATION_LEAVING_ZQ_APP'),
    description: translate('CKI_CONFIRMATION_TAP_OK', { linkText: getDomainFromURL(link) }),
    buttonCancelText: translate('CKI_CONFIRMATION_CANCEL'),
    buttonOKText: translate('CKI_CONFIRMATION_OK'),
    link,
    ...answers,
  });
