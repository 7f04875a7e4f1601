/*
 * Leads from an accepted code step to the form for the new password, shown in a modal. The account
 * number comes from the step's result, the origin from whoever uses the hook.
 */
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { isRecord } from '@/core/validation/recordSchema';
import { RecoverPasswordForm } from './RecoverPasswordForm';

/** Opens the form for the new password over the step that has taken the code. */
export function useRecoverFormController({ origin }: { origin?: string }) {
  const navigation = useNavigation();
  const onSuccess = (data?: unknown): void => {
    // The result is of unknown shape. Without a text as account number nothing opens, since the
    // form could not say whose password to set.
    if (!isRecord(data) || typeof data.accountNumber !== 'string') return;
    navigation.navigate(RootStackScreens.MODAL_FORM, {
      type: ModalCatalog.MODAL_PROFILE,
      title: 'ZQR_PERSONAL_DATA_RESETPASSWORD',
      children: <RecoverPasswordForm accountNumber={data.accountNumber} origin={origin} />,
    });
  };
  return { onSuccess };
}
