import type { Copy } from '@/core/copy/translate';
import { translate } from '@/core/copy/translate';
import { showDialog } from '@/platform/dialog';

interface Question {
  alertTitle: Copy;
  alertMessage: Copy;
  cancelButton: Copy;
  confirmButton: Copy;
}

export interface SwipeCopies extends Question {
  deleteLabel: Copy;
}

/** The texts with which the profile asks before it deletes. */
export const deleting = (alertTitle: Copy, alertMessage: Copy, confirmButton: Copy): SwipeCopies => ({
  alertTitle,
  alertMessage,
  confirmButton,
  cancelButton: 'ZQR_TRAVEL_COMPANIONS_CANCEL',
  deleteLabel: 'ZQR_GENERAL_DELETE_BUTTON',
});

/** The texts with which the profile asks before it makes something the default. */
export const makingDefault = (alertTitle: Copy): Question => ({
  alertTitle,
  alertMessage: 'ZQR_PROFILE_DEFAULT_MESSAGE',
  confirmButton: 'ZQR_PROFILE_MAKE_DEFAULT',
  cancelButton: 'ZQR_TRAVEL_COMPANIONS_CANCEL',
});

interface Answers {
  onConfirm: () => void;
  /** Also when the alert is left without a button. */
  onCancel?: () => void;
  isDestructive?: boolean;
}

/** Asks before something is deleted or made the default. */
export const confirm = (question: Question, { isDestructive, onCancel, onConfirm }: Answers): void =>
  showDialog({
    title: translate(question.alertTitle),
    message: translate(question.alertMessage),
    buttons: [
      { text: translate(question.cancelButton), style: 'cancel', onPress: onCancel },
      {
        text: translate(question.confirmButton),
        style: isDestructive ? 'destructive' : 'default',
        onPress: onConfirm,
      },
    ],
  });
