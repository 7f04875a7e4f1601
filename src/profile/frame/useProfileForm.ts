import { useRef, useState } from 'react';
import type { DefaultValues, FieldValues, Resolver, UseFormReturn } from 'react-hook-form';
import { useForm } from 'react-hook-form';
import { translate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { useAskBeforeLeaving, useIsTyped } from '@/design-system/components/dialog/useAskBeforeLeaving';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import { isTold } from '@/member/profile/save/useUpdateProfile';
import { readMemberSession } from '@/member/session/memberSession';
import { showDialog } from '@/platform/dialog';

export const tellIncomplete = (): void => showDialog({ title: translate('ZQR_INPUT_INFO_MISSING') });

export interface ProfileForm<Values extends FieldValues> {
  formMethods: UseFormReturn<Values>;
  isSaving: boolean;
  /** Does one piece of work at a time, locked at the press. A failure is told, and the form keeps what was typed. */
  attempt: (work: () => Promise<unknown>) => void;
  /** Checks the fields, then attempts to save them. */
  submit: (save: (values: Values) => Promise<unknown>) => void;
  /** Says that it is saved and closes the form, and the screens that only led to it. */
  finish: (screens?: number) => void;
  /** Closes the form without asking about what was typed: it is stored, or there is nothing left to store it in. */
  leave: (close?: () => void) => void;
}

/** A field drops its keyboard's blank when it is left, but on a phone the footer's button does not make it leave. */
const trimmed = <Values extends FieldValues>(values: Values): Values =>
  Object.fromEntries(
    Object.entries(values).map(([field, value]) => [field, typeof value === 'string' ? value.trim() : value]),
  ) as Values;

/**
 * What the forms of the profile have in common. They start from what is stored when they open, and `resolver` lets all
 * of that pass which is `stored`.
 */
export function useProfileForm<Values extends FieldValues>(
  defaultValues: Values,
  resolver: Resolver<Values, Partial<Values> | undefined>,
  stored: Partial<Values> = defaultValues,
): ProfileForm<Values> {
  const navigation = useNavigation();
  const { showToastErrorTry, showToastSuccess } = useToastNotification();
  const formMethods = useForm<Values>({
    defaultValues: defaultValues as DefaultValues<Values>,
    mode: 'onTouched',
    resolver: (values, _context, options) => resolver(trimmed(values), stored, options),
  });
  const isAtWork = useRef(false);
  const [isSaving, setIsSaving] = useState(false);
  const leave = useAskBeforeLeaving(useIsTyped(formMethods), isSaving);

  const attempt = (work: () => Promise<unknown>): void => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    work()
      .catch((failure) => {
        // Who has lost the login is asked for it instead.
        if (!isTold(failure) && readMemberSession()) showToastErrorTry();
      })
      .finally(() => {
        isAtWork.current = false;
        setIsSaving(false);
      });
  };

  const busy =
    <Given extends unknown[]>(work: (...given: Given) => Promise<unknown>) =>
    (...given: Given) => {
      setIsSaving(true);
      return work(...given);
    };

  return {
    attempt: (work) => attempt(busy(work)),
    finish: (screens = 1) => {
      showToastSuccess('ZQR_PROFILE_SAVED');
      leave(() => navigation.canGoBack() && navigation.pop(screens));
    },
    formMethods,
    isSaving,
    leave,
    submit: (save) => attempt(formMethods.handleSubmit(busy(save), tellIncomplete)),
  };
}
