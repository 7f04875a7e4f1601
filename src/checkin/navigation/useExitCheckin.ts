import { useTranslate } from '@/core/copy/translate';
import { closeScreen, leaveForTrip } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { ROOT_STACK_ID } from '@/core/navigation/routes';
import { useCustomAlert } from '@/design-system/components/dialog/useCustomAlert';

export function useLeaveCheckinAlertText() {
  const translate = useTranslate();
  return {
    title: translate('CKI_LEAVE_CHECK-IN'),
    message: translate('CKI_LEAVE_CONFIRMATION'),
    cancel: translate('CKI_LEAVE_CONTINUE_CKI'),
    confirm: translate('CKI_LEAVE_BUTTON'),
  };
}

/** The ways out of check-in: back to the screen from which it was entered, or on to the trip. */
export function useExitCheckin() {
  const navigation = useNavigation();
  const { showAlert } = useCustomAlert();
  const { title, message, cancel, confirm } = useLeaveCheckinAlertText();

  const exitCheckinFlow = (): void => closeScreen(navigation.getParent(ROOT_STACK_ID) ?? navigation);
  return {
    exitCheckinFlow,
    backToTrip: (): void => leaveForTrip(navigation),
    /** Asks first: for a step whose entries would be lost. */
    handleExitFlow: (): void =>
      showAlert(title, message, [
        { text: cancel, style: 'cancel' },
        { text: confirm, style: 'destructive', onPress: exitCheckinFlow },
      ]),
  };
}
