import type { DialogButton } from '@/platform/dialog';
import { showDialog } from '@/platform/dialog';
import type { Copy } from '../copy/translate';
import { translate } from '../copy/translate';
import { getXTransactionIdPreview } from '../requests/conventions';

/** The end of an alert's message: the booking's id, which a traveller reads out to support; empty without one. */
function sessionId(): string {
  const id = getXTransactionIdPreview();
  return id && ` \n\n ID: ${id}`;
}

interface RetryAlert {
  title: Copy;
  message: Copy;
  cancelFunction?: () => void;
  retryFunction: () => void;
}

/** Tells that something failed and offers to try again. */
export const showErrorAlertWithSessionId = ({
  title,
  message,
  cancelFunction,
  retryFunction,
}: RetryAlert): void =>
  showDialog({
    title: translate(title),
    message: translate(message) + sessionId(),
    buttons: [
      { text: translate('GENERAL_ERROR_BUTTON_CANCEL'), style: 'destructive', onPress: cancelFunction },
      { text: translate('GENERAL_ERROR_BUTTON_TRY'), onPress: retryFunction },
    ],
  });

interface GenericAlert {
  title: Copy;
  description: Copy;
  /** The texts of buttons are already translated. */
  confirmText: string;
  confirmAction?: () => void;
  confirmStyle?: DialogButton['style'];
  cancelText?: string;
  cancelAction?: () => void;
  cancelStyle?: DialogButton['style'];
  hasSessionId?: boolean;
}

/** An alert with one button, or two where it can be declined. */
export function showGenericAlert({
  title,
  description,
  confirmText,
  confirmAction,
  confirmStyle = 'default',
  cancelText,
  cancelAction,
  cancelStyle = 'default',
  hasSessionId = true,
}: GenericAlert): void {
  const confirm = { text: confirmText, style: confirmStyle, onPress: confirmAction };
  showDialog({
    title: translate(title),
    message: translate(description) + (hasSessionId ? sessionId() : ''),
    buttons: cancelText
      ? [{ text: cancelText, style: cancelStyle, onPress: cancelAction }, confirm]
      : [confirm],
  });
}
