/*
 * Drives the real Input inside a real react-hook-form form and checks what the form stores, what
 * the entry shows and what a submit hands on. A test mounts its field with one helper, fires
 * focus, typing, blur or press events on it, then reads the result from the form object that the
 * last render left in a shared variable. Because the touched mark, validation and submitting
 * settle later than the event, such checks wait, while checks on the stored value or the shown
 * text alone can follow at once. The last table calls the width calculation directly, without
 * rendering.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { FormProvider, useForm, useFormContext } from 'react-hook-form';
import { asIs } from '@/core/copy/translate';
import type { FormRules } from '@/core/validation/fieldRule';
import { formResolver, required } from '@/core/validation/fieldRule';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { Input } from './Input';
import type { InputProps } from './inputProps';
import { useInputWidth } from './useInputWidth';
import { useSubmit } from './useSubmit';

/**
 * Set again on each render of Form, so it belongs to the latest show() and is undefined before the
 * first one.
 */
let form: UseFormReturn;

function Form({ values, rules = {}, children }: FormCase & { children: ReactElement }) {
  // With onBlur the rules run when the field is left, not at each letter, until the form has been
  // submitted once.
  form = useForm({ defaultValues: values, mode: 'onBlur', resolver: formResolver(rules) });
  return <FormProvider {...form}>{children}</FormProvider>;
}

interface FormCase {
  values?: FieldValues;
  rules?: FormRules<FieldValues>;
}

/**
 * Input takes its colours from the theme and its value from the form context, so it needs both
 * wrappers.
 */
const show = (element: ReactElement, formCase: FormCase = {}) =>
  render(
    <ThemeScope name="dark">
      <Form {...formCase}>{element}</Form>
    </ThemeScope>,
  );

const entry = () => screen.getByLabelText('Name');

/**
 * Typing already stores cleaned text; the blur makes the field tidy it once more and then report
 * itself as touched.
 */
function typeAndLeave(text: string) {
  fireEvent(entry(), 'focus');
  fireEvent.changeText(entry(), text);
  fireEvent(entry(), 'blur');
}

// Each row gives a title, the props, the typed text and what the form must hold afterwards.
// Cleaning comes before the cut to maxLength: "55 512" becomes "55512" and then "5551", where
// cutting first would leave only "551". With transformData a number keeps its inner blanks, so "12
// 34 " loses just the last one.
test.each<[string, Partial<InputProps>, string, unknown]>([
  ['blanks that a keyboard adds', {}, ' Ana  Ruiz ', 'Ana Ruiz'],
  ['accents and small letters of a name', { isRemoveAccentsAndCapitalize: true }, 'Núñez ', 'NUNEZ'],
  [
    'the signs in a name',
    { isRemoveAccentsAndCapitalize: true, isRemoveNameSigns: true },
    'O’Brien - Díaz',
    'OBRIEN DIAZ',
  ],
  [
    'signs that phones and other keyboards write',
    { isRemoveAccentsAndCapitalize: true, isRemoveNameSigns: true },
    'O‘NeillʼS Lee–Smith‑Garci\u0301a',
    'ONEILLS LEE SMITH GARCIA',
  ],
  ['whatever is no letter', { allowOnlyLetters: true }, 'Ana 2', 'Ana'],
  ['all blanks', { isRemoveSpaces: true }, '55 51', '5551'],
  ['the blanks and dashes in a number', { type: 'number' }, '12 3-4', '1234'],
  [
    'the blanks and dashes in the number of a document',
    { isRemoveAccentsAndCapitalize: true, isRemoveDashes: true, isRemoveSpaces: true },
    'g–12 3-4',
    'G1234',
  ],
  [
    'only what groups a number in its own field',
    { type: 'number', transformData: (digits) => digits },
    '12 34 ',
    '12 34',
  ],
  ['signs', { isRemoveSpecialCharactersAndCapitalize: true }, 'ab-1', 'AB1'],
  ['what is too long once it is clean', { isRemoveSpaces: true, maxLength: 4 }, '55 512', '5551'],
  ['nothing of a secret', { isHidden: true }, ' a b ', ' a b '],
  ['nothing when leaving writes nothing', { handleOnBlur: false }, 'Ana ', 'Ana '],
  ['nothing when the form tidies by itself', { disableCreateCustomValues: true }, 'Ana ', 'Ana '],
])('takes away %s', async (_, props, typed, stored) => {
  show(<Input name="field" label="Name" {...props} />);
  typeAndLeave(typed);
  // Leaving writes the value first and marks the field as touched through afterPress, so once the
  // mark is there the value is final.
  await waitFor(() => expect(form.getFieldState('field').isTouched).toBe(true));
  expect(form.getValues('field')).toBe(stored);
});

/**
 * useFormContext works only below the provider, so the submit handler has to be made in a
 * component within Form.
 */
function LastField({ send }: { send: (values: FieldValues) => Promise<void> }) {
  const onSubmit = useSubmit(useFormContext(), send);
  return <Input name="field" label="Name" onSubmitEditing={onSubmit} />;
}

test('Enter sends the tidied value, once, and again when the work is over', async () => {
  const sent: FieldValues[] = [];
  let finish = (): void => undefined;
  const send = (values: FieldValues) =>
    new Promise<void>((resolve) => {
      // The promise stays open until the test calls finish, which keeps the first sending at work
      // while Enter comes a second time.
      sent.push(values);
      finish = resolve;
    });
  show(<LastField send={send} />);
  fireEvent.changeText(entry(), 'Ana ');
  fireEvent(entry(), 'submitEditing');
  fireEvent(entry(), 'submitEditing');
  await waitFor(() => expect(sent).toEqual([{ field: 'Ana' }]));

  // Lets the end of the sending reach the hook before the next Enter, which would otherwise still
  // count as a repeat.
  await act(async () => finish());
  fireEvent(entry(), 'submitEditing');
  await waitFor(() => expect(sent).toHaveLength(2));
});

// No blur comes before the submit here, so the stored value must be tidy from the typing alone.
// "Ana  Ruiz " stays on show because tidying it gives the stored "Ana Ruiz"; the blur then drops
// the typed form.
test.each<[string, Partial<InputProps>, string, string]>([
  ['without the blanks that a keyboard adds', {}, 'Ana  Ruiz ', 'Ana Ruiz'],
  ['whole where it is a secret', { isHidden: true }, ' a b ', ' a b '],
])('sends what is still being typed %s, and shows it as it was typed', async (_, props, typed, stored) => {
  const send = jest.fn();
  show(<Input name="field" label="Name" {...props} />);
  fireEvent.changeText(entry(), typed);
  await act(() => form.handleSubmit(send)());
  expect([send.mock.lastCall?.[0], entry().props.value]).toEqual([{ field: stored }, typed]);
  fireEvent(entry(), 'blur');
  expect(entry().props.value).toBe(stored);
});

test('shows a value in another form than it is stored', () => {
  const transformData = (code: string) => `+ ${code}`;
  show(<Input name="field" label="Name" transformData={transformData} />, { values: { field: '52' } });
  expect(entry().props.value).toBe('+ 52');
  // Leaving reads the form's value and not the text on show; otherwise "+ 52" would be stored.
  fireEvent(entry(), 'blur');
  expect(form.getValues('field')).toBe('52');
});

test('opens its picker from anywhere in the field and keeps what the picker has set', () => {
  // Stands in for a picker that sets the form directly, past the input's own change handler.
  const open = jest.fn(() => form.setValue('field', 'MEX'));
  show(
    <Input name="field" label="Name" editable={false} handleOnBlur={false} onPressIn={open} testID="field" />,
  );
  fireEvent.press(screen.getByTestId('field'));
  fireEvent(screen.getByDisplayValue('MEX'), 'blur');
  expect([open.mock.calls.length, form.getValues('field')]).toEqual([1, 'MEX']);
});

test('says what is wrong once the field is left, and takes it back when it is mended', async () => {
  const rules = { field: required('CKI_CHECK_IN_EMPTY') };
  show(<Input name="field" label="Name" />, { rules });
  // Two blanks are tidied to an empty text, so they fail the required rule just as an untouched
  // field would.
  typeAndLeave('  ');
  expect(await screen.findByText('Fill in this field')).toBeOnTheScreen();
  typeAndLeave('Ana');
  await waitFor(() => expect(screen.queryByText('Fill in this field')).not.toBeOnTheScreen());
});

test('clears the field, and tells a caller who follows the typing', () => {
  const follow = jest.fn();
  show(<Input name="field" label="Name" onChangeText={follow} />, { values: { field: 'Ana' } });
  fireEvent.press(screen.getByRole('button', { name: 'Clear Name' }));
  // lastCall is the list of arguments, hence the empty text within an array.
  expect([form.getValues('field'), follow.mock.lastCall]).toEqual(['', ['']]);
});

test.each<[string, Partial<InputProps>, string, boolean]>([
  ['a field', {}, 'fs-mask', false],
  ['a field that the form shows', { fsClass: 'fs-unmask' }, 'fs-unmask', false],
  ['a secret, whatever the form says', { isHidden: true, fsClass: 'fs-unmask' }, 'fs-exclude', true],
])('records %s as it may', (_, props, fsClass, isSecure) => {
  show(<Input name="field" label="Name" {...props} />, { values: { field: 'Ana' } });
  expect(entry().props).toMatchObject({ fsClass, secureTextEntry: isSecure });
});

test.each([
  ['where that is offered', true, true],
  ['and nowhere else', false, false],
])('shows a secret by its error mark %s', async (_, canBeShownIfHidden, isShown) => {
  // The error mark appears only without a clear button, and a filled field has one by default, so
  // it is switched off.
  const secret = { isHidden: true, canBeShownIfHidden, showRemoveButton: false, testID: 'field' };
  show(<Input name="field" label="Name" {...secret} />, {
    values: { field: 'Ana' },
    rules: { field: () => asIs('Wrong') },
  });
  fireEvent(entry(), 'blur');
  fireEvent.press(await screen.findByTestId('field_alert', { includeHiddenElements: true }));
  expect(entry().props.secureTextEntry).toBe(!isShown);
  expect(screen.queryAllByRole('button', { name: 'Hide Name' })).toHaveLength(isShown ? 1 : 0);
});

// In a container of 300 the text gets 274 with no icons, 238 with the clear button and 166 with
// all three: 36 less for the first, 72 less for the other two together. The hook is called outside
// a component, so it can't use React state or context.
test.each([
  [false, false, false, 274],
  [true, false, false, 238],
  [true, true, true, 166],
])('leaves the text its room beside the icons', (showRemove, showEye, hasIcon, inputMaxWidth) => {
  expect(useInputWidth({ containerWidth: 300, showRemove, showEye, hasIcon })).toEqual({ inputMaxWidth });
});
