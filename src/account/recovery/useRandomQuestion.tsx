/*
 * Supplies the extra question for a login by e-mail address, as a field ready to render. The
 * question is drawn on the first render and kept; the identifier decides merely whether it is
 * shown and sent. The field has one name whatever the question, so the kind is returned beside it.
 */
import { useState } from 'react';
import { matches, regExps } from '@/core/validation/regExps';
import { Input } from '@/design-system/components/forms/Input';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import { fsClassValues } from '@/design-system/components/testing/sessionReplay';

/**
 * Two-digit choices counted from one: upTo(12) runs from "01" to "12".
 */
const upTo = (last: number) =>
  Array.from({ length: last }, (_, index) => String(index + 1).padStart(2, '0')).map((value) => ({
    label: value,
    value,
  }));

const QUESTIONS = [
  { kind: 'dayB', copyID: 'ZQR_LOGIN_ADD_DOB', items: upTo(31) },
  { kind: 'lastN', copyID: 'ZQR_LOGIN_ADD_PATERNAL', type: 'text' },
  { kind: 'monthB', copyID: 'ZQR_LOGIN_ADD_MONTH_BIRTHDAY', items: upTo(12) },
  { kind: 'yearB', copyID: 'ZQR_LOGIN_ADD_YEAR_BIRTHDAY', type: 'number' },
] as const;

/**
 * Math.random stays below 1, so the index fits the list: 0.6 times 4 is 2.4, which gives index 2,
 * the month.
 */
const draw = () => QUESTIONS[Math.floor(Math.random() * QUESTIONS.length)] ?? QUESTIONS[0];

/** The security question of a login by e-mail address: one about the member, drawn once for each login form. */
export function useRandomQuestion(identifier = '') {
  // The function itself is passed, not its result, so React draws on the first render and typing
  // does not change the question.
  const [question] = useState(draw);
  const isAsked = matches(regExps.EMAIL, identifier);
  const field = { name: 'randomQuestion', copyID: question.copyID, fsClass: fsClassValues.fsExclude };
  return {
    randomQuestionType: question.kind,
    randomQuestionLabel: question.copyID,
    inputRandomQuestion:
      'items' in question ? (
        <Dropdown {...field} items={question.items} />
      ) : (
        <Input {...field} type={question.type} autoComplete="off" isHidden canBeShownIfHidden />
      ),
    sendRandomQuestionForRequest: isAsked,
    shouldRenderRandomQuestion: isAsked,
  };
}
