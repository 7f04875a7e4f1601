/** The digits of a phone number, without the "+52 " that a pasted or autofilled one begins with. */
export function cleanPhoneNumber(text?: string | null, callingCode = ''): string {
  const typed = text ?? '';
  const rest = typed.replace(/^\+\d*\s*/, '');
  if (rest) return rest.replace(/\D/g, '');
  // Nothing parts the code from the number, so only the chosen code can be told from it.
  const digits = typed.replace(/\D/g, '');
  return digits.startsWith(callingCode) ? digits.slice(callingCode.length) : digits;
}
