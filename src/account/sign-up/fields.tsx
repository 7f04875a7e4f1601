/*
 * Supplies building blocks for sign-up forms: the gender choice, an input for names, and a group
 * of fields under a heading. One list holds both the gender values and their labels, so the
 * dropdown and the label lookup cannot disagree.
 */
import type { PropsWithChildren } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { Input } from '@/design-system/components/forms/Input';
import type { InputProps } from '@/design-system/components/forms/inputProps';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import { TextBase } from '@/design-system/components/text/TextBase';
import { Fields } from '../steps/Step';

export const genderList = [
  { value: 'F', label: 'CKI_GENDER_FEMALE' },
  { value: 'M', label: 'CKI_GENDER_MALE' },
  { value: 'X', label: 'CKI_GENDER_UNSPECIFIED' },
] as const;

/**
 * A value outside the list, such as the '' of an untouched form, gives '' and not a label, so the
 * caller has to allow for that.
 */
export const getGenderLabelCopyID = (gender: string): CopyId | '' =>
  genderList.find(({ value }) => value === gender)?.label ?? '';

export function GenderField() {
  const translateNow = useTranslate();
  return (
    <Dropdown
      name="gender"
      copyID="ZQR_ACCOUNT_GENDER"
      items={genderList.map(({ label, value }) => ({ label: translateNow(label), value }))}
    />
  );
}

/** A name as tickets write it: "Muñoz-Gil" becomes "MUNOZ GIL" instead of an error. */
export const NameInput = (props: InputProps) => (
  <Input {...props} isRemoveAccentsAndCapitalize isRemoveNameSigns />
);

/** Fields that belong together, under their heading. */
export const Group = ({ children, title }: PropsWithChildren<{ title: CopyId }>) => (
  <Fields>
    <TextBase copyID={title} textType="title4" role="heading" />
    {children}
  </Fields>
);
