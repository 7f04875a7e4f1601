/*
 * Lays out a form with a save button in its footer and shares the form methods with the fields
 * through context. It neither checks nor saves anything itself.
 */
import type { PropsWithChildren } from 'react';
import type { FieldValues } from 'react-hook-form';
import { FormProvider } from 'react-hook-form';
import type { Copy } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import type { ProfileForm } from './useProfileForm';

interface FormPageProps<Values extends FieldValues> extends PropsWithChildren {
  form: ProfileForm<Values>;
  heading: Copy;
  detail?: Copy;
  /**
   * Should go through `form.submit`, as that is what validates the fields and ignores a second
   * press.
   */
  onPressSave: () => void;
}

/** A page whose button saves its fields. */
export function FormPage<Values extends FieldValues>({ form, onPressSave, ...page }: FormPageProps<Values>) {
  return (
    <FormProvider {...form.formMethods}>
      <FlowScreen
        {...page}
        avoidsKeyboard
        footer={<AppButton copyID="ZQR_PROFILE_SAVE" isLoading={form.isSaving} onPress={onPressSave} />}
      />
    </FormProvider>
  );
}
