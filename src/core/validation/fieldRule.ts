import { toNestErrors } from '@hookform/resolvers';
import type { FieldErrors, FieldValues, Resolver } from 'react-hook-form';
import type { Copy } from '../copy/translate';
import { removeAccentsAndCapitalize } from '../text/removeAccentsAndCapitalize';
import { matches } from './regExps';

/** What is wrong with a value, as the copy id that the field shows; undefined when it is fine. */
type Problem = Copy | undefined;

/** Judges one field. It sees the whole form, as some fields depend on others. */
export type FieldRule = (value: unknown, form: FieldValues) => Problem | Promise<Problem>;

const isEmpty = (value: unknown): boolean => value === undefined || value === null || value === '';

/** Applies rules one after the other: the first problem speaks, and what follows it is not asked. */
export function inOrder(...rules: readonly FieldRule[]): FieldRule {
  return (value, form) => {
    for (const [position, rule] of rules.entries()) {
      const problem = rule(value, form);
      if (problem instanceof Promise) {
        const rest = inOrder(...rules.slice(position + 1));
        return problem.then((found) => found ?? rest(value, form));
      }
      if (problem) return problem;
    }
    return undefined;
  };
}

/** A test of the field's text. */
export const text =
  (passes: (typed: string, form: FieldValues) => boolean, message: Copy): FieldRule =>
  (value, form) =>
    passes(String(value ?? ''), form) ? undefined : message;

export const atLeast = (length: number, message: Copy): FieldRule =>
  text((typed) => typed.length >= length, message);

/** The longest that a text may be. Put it before `pattern`: some patterns take for ever on long texts. */
export const atMost = (length: number, message: Copy): FieldRule =>
  text((typed) => typed.length <= length, message);

export const pattern = (expression: RegExp, message: Copy): FieldRule =>
  text((typed) => matches(expression, typed), message);

/** The rules for a field that may stay empty. */
export const optional = (...rules: readonly FieldRule[]): FieldRule => {
  const rule = inOrder(...rules);
  return (value, form) => (isEmpty(value) ? undefined : rule(value, form));
};

/** The rules for a field that must be filled in. A form may wrap a ready rule to give it its own message. */
export const required = (message: Copy, ...rules: readonly FieldRule[]): FieldRule =>
  inOrder((value) => (isEmpty(value) ? message : undefined), ...rules);

/** The rules for a field that counts only while the rest of the form asks for it. */
export const when = (applies: (form: FieldValues) => boolean, ...rules: readonly FieldRule[]): FieldRule => {
  const rule = inOrder(...rules);
  return (value, form) => (applies(form) ? rule(value, form) : undefined);
};

/** The field repeats another one. */
export const sameAs = (field: string, message: Copy): FieldRule =>
  text((typed, form) => typed === String(form[field] ?? ''), message);

export type FormRules<Values extends FieldValues> = { readonly [Field in keyof Values]?: FieldRule };

/** Fields tidy these away by themselves, so a text that differs in nothing else was not typed over. */
const asTidied = (value: unknown): string => removeAccentsAndCapitalize(String(value ?? '')).trim();

/**
 * The rules of a form that opens with what is stored. They are for typing: a value that the airline has taken before is
 * good as it is, unless something else in the form has changed and now speaks against it.
 */
export const overStored = <Values extends FieldValues>(
  rules: FormRules<Values>,
  stored: Partial<Values>,
): FormRules<Values> => {
  const excusing =
    (rule: FieldRule, held: unknown): FieldRule =>
    (value, form) => {
      const problem = rule(value, form);
      if (!problem || isEmpty(value) || asTidied(value) !== asTidied(held)) return problem;
      const before = rule(held, stored);
      if (problem instanceof Promise || before instanceof Promise)
        return Promise.all([problem, before]).then(([now, then]) => (now === then ? undefined : now));
      return problem === before ? undefined : problem;
    };
  return Object.fromEntries(
    Object.entries<FieldRule | undefined>(rules).map(([field, rule]) => [
      field,
      rule && excusing(rule, stored[field]),
    ]),
  ) as FormRules<Values>;
};

/**
 * Binds rules to a form: `useForm({ resolver: formResolver({ email: emailValidations }) })`. A form over what is stored
 * names that as its `context`.
 */
export const formResolver =
  <Values extends FieldValues>(rules: FormRules<Values>): Resolver<Values, Partial<Values> | undefined> =>
  async (values, stored, options) => {
    const errors: Record<string, { type: string; message: string }> = {};
    const asked = stored ? overStored(rules, stored) : rules;
    for (const [field, rule] of Object.entries<FieldRule | undefined>(asked)) {
      const message = await rule?.(values[field], values);
      if (message) errors[field] = { type: 'validate', message };
    }
    return Object.keys(errors).length > 0
      ? { values: {}, errors: toNestErrors<Values>(errors as FieldErrors<Values>, options) }
      : { values, errors: {} };
  };

/** Whether a record keeps all rules, answered at once; rules that need time to answer count as broken. */
export const isValidRecord = <Values extends FieldValues>(
  rules: FormRules<Values>,
  record: Values,
): boolean =>
  Object.entries<FieldRule | undefined>(rules).every(
    ([field, rule]) => rule?.(record[field], record) === undefined,
  );
