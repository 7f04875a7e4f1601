import type { TextInputProps } from 'react-native';
import { isCleaned } from './cleanUps';
import { InputValidateField, PhoneNumberProps } from './fieldNames';
import type { InputProps } from './inputProps';

export type EntryKind = 'text' | 'email' | 'tel' | 'number';

const asTyped = { autoCapitalize: 'none', autoCorrect: false } as const;

const settings: Record<EntryKind, TextInputProps> = {
  text: { inputMode: 'text' },
  email: { ...asTyped, inputMode: 'email', autoComplete: 'email' },
  tel: { ...asTyped, inputMode: 'tel', autoComplete: 'tel' },
  number: { ...asTyped, inputMode: 'numeric' },
};

const kindsByName: Partial<Record<string, EntryKind>> = {
  [InputValidateField.email]: 'email',
  [InputValidateField.ffn]: 'number',
  [PhoneNumberProps.contactNumber]: 'tel',
  [PhoneNumberProps.emergencyNumber]: 'tel',
  [PhoneNumberProps.phone]: 'tel',
};

/** Keyboard, corrections and autofill of the text entry: what suits the kind of field, unless the form says otherwise. */
export function entryProps(props: InputProps): TextInputProps {
  const { name, type, keyboardType, maxLength } = props;
  const suited: TextInputProps = {
    ...settings[type ?? kindsByName[name] ?? 'text'],
    ...(props.isHidden && asTyped),
    ...(props.isRemoveAccentsAndCapitalize && { autoCapitalize: 'characters', autoCorrect: false }),
  };
  return {
    autoCapitalize: props.autoCapitalize ?? suited.autoCapitalize,
    autoComplete: props.autoComplete ?? suited.autoComplete,
    autoCorrect: props.autoCorrect ?? suited.autoCorrect,
    autoFocus: props.autoFocus,
    enterKeyHint: props.enterKeyHint ?? 'done',
    // `inputMode` would win over a keyboard that the form chose.
    inputMode: keyboardType ? undefined : suited.inputMode,
    keyboardType,
    // The entry would count the blanks and signs that are cleaned away, and cut off the end of a code for them.
    maxLength: isCleaned(props) || typeof maxLength === 'function' ? undefined : maxLength,
    submitBehavior: props.submitBehavior,
    textContentType: props.textContentType,
  };
}
