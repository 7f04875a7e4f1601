/*
 * Hands openOnAnswer the sending of the code as its question and the modal as what opens on a yes,
 * so another press does nothing while a code is still being sent.
 */
import { useAlertWithoutAnswer, useSendOTPViewModel } from '@/account/recovery/viewModels';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { useSessionToken } from '@/member/session/useSessionToken';
import { openOnAnswer } from './openOnAnswer';

/** Sends the member a code, and then asks for it. */
export function useVerifyEmailPress(): () => void {
  const navigation = useNavigation();
  const { account: accountNumber } = useSessionToken();
  const { errorSendOTPBody, sendOTPBody } = useSendOTPViewModel();
  useAlertWithoutAnswer(errorSendOTPBody);
  const open = (): void => {
    // The answer may come after the traveller has gone to another screen, and the modal would then
    // open over that one.
    if (navigation.isFocused())
      navigation.navigate(RootStackScreens.MODAL, { type: ModalCatalog.VERIFY_EMAIL, hasCode: true });
  };
  return () => void openOnAnswer(() => sendOTPBody({ accountNumber }), open);
}
