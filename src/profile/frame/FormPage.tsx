import type { PropsWithChildren } from 'react';
import type { FieldValues } from 'react-hook-form';
import { FormProvider } from 'react-hook-form';
import type { Copy } from '@/core/copy/translate';
import { Page } from './Page';
import type { ProfileForm } from './useProfileForm';

interface FormPageProps<Values extends FieldValues> extends PropsWithChildren {
  form: ProfileForm<Values>;
  heading: Copy;
  intro?: Copy;
  onPressSave: () => void;
}

/** A page whose button saves its fields. */
export function FormPage<Values extends FieldValues>({ form, onPressSave, ...page }: FormPageProps<Values>) {
  return (
    <FormProvider {...form.formMethods}>
      <Page
        {...page}
        action={{ copyID: 'ZQR_PROFILE_SAVE', isLoading: form.isSaving, onPress: onPressSave }}
      />
    </FormProvider>
  );
}
