/** Most services want a loyalty account number in this length. */
const LENGTH = 11;

/** The account number with the zeros in front that the services expect, however many were typed; none stays none. */
export const transformAccountNumber = (accountNumber: string): string =>
  accountNumber === '' ? '' : accountNumber.replace(/^0+(?=\d{11}$)/, '').padStart(LENGTH, '0');

/** The account number as a member knows it; what is no text stays as it is. */
export const transformAccountNumberQuitZero = <Value>(value: Value): Value | string =>
  typeof value === 'string' ? value.replace(/^0+/, '') : value;

/** The account number in groups, for reading. */
export function formatAccountNumber(value: string, keepsZeros = false): string {
  const digits = keepsZeros ? value : transformAccountNumberQuitZero(value);
  if ([5, 7].includes(digits.length)) return `${digits.slice(0, 3)} ${digits.slice(3)}`;
  return [6, 8, 9].includes(digits.length) ? digits.replace(/(.{3})(?=.)/g, '$1 ') : digits;
}
