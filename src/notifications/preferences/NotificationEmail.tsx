/*
 * Shows the current notification address and takes a new one, typed twice. Saving puts it in the
 * notification store, not in the profile, and the shared address hook then prefers it to the
 * profile's. The caller's callback runs next, which is how a switch that was waiting for an
 * address gets turned on, and closing the modal comes last.
 */
import { FormProvider, useForm } from 'react-hook-form';
import { closeScreen } from '@/core/navigation/leaveScreen';
import type { ModalProps } from '@/core/navigation/registry';
import { useAppDispatch } from '@/core/store/hooks';
import { formResolver, sameAs } from '@/core/validation/fieldRule';
import { emailValidations } from '@/core/validation/travelerRules';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Screen } from '@/design-system/components/containers/Screen';
import { useAskBeforeLeaving, useIsTyped } from '@/design-system/components/dialog/useAskBeforeLeaving';
import { Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Input } from '@/design-system/components/forms/Input';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { TextBase } from '@/design-system/components/text/TextBase';
import { setNotificationEmail } from '../store/notificationChannelsSlice';
import { useNotificationAddresses } from './useNotificationAddresses';

/**
 * Gives the form its starting values and the resolver its field names. The fields start blank even
 * when there is an address, which is shown in the text above them instead.
 */
const EMPTY = { newEmail: '', confirmNewEmail: '' };

/**
 * The second field is checked against the first by its name, so renaming `newEmail` means changing
 * the string here too.
 */
const resolver = formResolver<typeof EMPTY>({
  newEmail: emailValidations,
  confirmNewEmail: sameAs('newEmail', 'IROPS_PREFERENCE_EMAIL_NOT_SAME'),
});

const title = <HeaderTitle title="IROPS_PREFERENCE_EMAIL_TITLE" />;

/** Changes the address for notifications; the one that the member logs in with stays. */
export default function NotificationEmail({ navigation, onSaved }: ModalProps<'EDIT_EMAIL_NOTIFICATION'>) {
  const dispatch = useAppDispatch();
  const { email } = useNotificationAddresses();
  const formMethods = useForm({ defaultValues: EMPTY, delayError: 600, mode: 'all', resolver });
  // Closing goes through this guard, which is told whether anything has been typed in the form.
  const leave = useAskBeforeLeaving(useIsTyped(formMethods));

  // The address must be stored before `onSaved`, as that may switch on a channel that needs it.
  // Opened just to change the address, the modal has no callback and goes straight on to closing.
  const save = useSubmit(formMethods, async ({ newEmail }) => {
    dispatch(setNotificationEmail(newEmail));
    onSaved?.();
    leave(() => closeScreen(navigation));
  });

  return (
    <Screen>
      <CustomHeader isModal showBackButton={false} showCross customHeaderTitle={{ component: title }} />
      <FlowScreen avoidsKeyboard footer={<AppButton copyID="IROPS_PREFERENCE_SAVE" onPress={save} />}>
        <FormProvider {...formMethods}>
          <Column $gap={16}>
            <TextBase
              copyID={email ? 'IROPS_PREFERENCE_EMAIL_PRESENT' : 'IROPS_PREFERENCE_EMAIL_NONE'}
              copyIDOptions={{ email }}
              isMasked
              textType="body1"
            />
            <Input name="newEmail" type="email" copyID="IROPS_PREFERENCE_EMAIL_NEW" />
            <Input
              name="confirmNewEmail"
              type="email"
              copyID="IROPS_PREFERENCE_EMAIL_CONFIRM"
              onSubmitEditing={save}
            />
          </Column>
        </FormProvider>
      </FlowScreen>
    </Screen>
  );
}
