/*
 * Shows a dialog with two buttons before a screen is left: accepting runs the caller's callback
 * and goes back one screen, cancelling runs the other callback and navigates nowhere.
 */
import { showDialog } from '@/platform/dialog';

interface Warning {
  /** All texts are translated already. */
  title: string;
  description: string;
  confirmationButtonText: string;
  cancelButtonText: string;
  navigation: { goBack: () => void };
  onAccept?: () => void;
  onCancel?: () => void;
}

/** Asks before leaving; a yes goes back one screen. */
export function showWarningAlert({ description, navigation, onAccept, onCancel, title, ...texts }: Warning) {
  const leave = () => {
    // Runs before the step back, so a callback that throws keeps the screen where it is.
    onAccept?.();
    navigation.goBack();
  };
  showDialog({
    title,
    message: description,
    buttons: [
      { text: texts.confirmationButtonText, style: 'destructive', onPress: leave },
      { text: texts.cancelButtonText, style: 'cancel', onPress: onCancel },
    ],
  });
}
