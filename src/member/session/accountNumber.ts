/** Most services want a loyalty account number in this length. */
const LENGTH = 11;

/** The account number with the zeros in front that the services expect; none stays none. */
export const transformAccountNumber = (accountNumber: string): string =>
  accountNumber === '' ? '' : accountNumber.padStart(LENGTH, '0');
