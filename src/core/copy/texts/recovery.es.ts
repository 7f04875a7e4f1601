/*
 * Gives the Spanish labels for the birth date and last name asked for at login, with keys that
 * must match the English table.
 */
import type { recoveryEn } from './recovery.en';

/**
 * The birth date is asked for in three parts, day, month and year, each with its own label. The
 * name label means the paternal last name, which comes first of the two in Spanish usage, and that
 * is why the English table calls it the first last name. Asking for the full surname in either
 * language would change what people type.
 */
export const recoveryEs: Record<keyof typeof recoveryEn, string> = {
  ZQR_LOGIN_ADD_DOB: 'Tu día de nacimiento',
  ZQR_LOGIN_ADD_MONTH_BIRTHDAY: 'Tu mes de nacimiento',
  ZQR_LOGIN_ADD_PATERNAL: 'Tu apellido paterno',
  ZQR_LOGIN_ADD_YEAR_BIRTHDAY: 'Tu año de nacimiento',
};
