import type { PropsWithChildren } from 'react';
import { useEffect } from 'react';
import type { FieldValues } from 'react-hook-form';
import { FormProvider, useForm } from 'react-hook-form';
import type { FormRules } from '@/core/validation/fieldRule';
import { formResolver } from '@/core/validation/fieldRule';

interface Props {
  values?: FieldValues;
  /** Checked at once, so that the errors can be seen. */
  rules?: FormRules<FieldValues>;
}

/** A form for the components that need one around them. */
export function GalleryForm({ values, rules = {}, children }: PropsWithChildren<Props>) {
  const form = useForm({ defaultValues: values, mode: 'onTouched', resolver: formResolver(rules) });
  const { trigger } = form;
  useEffect(() => {
    trigger();
  }, [trigger]);
  return <FormProvider {...form}>{children}</FormProvider>;
}
