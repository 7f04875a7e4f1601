/*
 * Builds the rules a login form is checked by: the flag picks which of two rules the account field
 * gets, while keepMeLogged, a plain boolean, has none.
 */
import {
  accountValidations,
  passwordValidationsZero,
  randomQuestionValidations,
  validateFFN,
} from '@/core/validation/accountRules';
import { formResolver } from '@/core/validation/fieldRule';

export interface LoginValues {
  account: string;
  password: string;
  keepMeLogged: boolean;
  randomQuestion: string;
}

export const loginValidationSchema = (withEmail: boolean) =>
  formResolver<LoginValues>({
    account: withEmail ? accountValidations : validateFFN,
    password: passwordValidationsZero,
    randomQuestion: randomQuestionValidations,
  });
