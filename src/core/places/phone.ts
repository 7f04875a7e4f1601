import type { CountryCallingCode, PhoneNumber } from 'libphonenumber-js/min';
import { parsePhoneNumberFromString } from 'libphonenumber-js/min';

function parse(phone: string, callingCode: string): PhoneNumber | undefined {
  try {
    return parsePhoneNumberFromString(phone, { defaultCallingCode: callingCode as CountryCallingCode });
  } catch {
    // The library has no such calling code.
    return undefined;
  }
}

/** The number with its country's code and grouping; one that cannot be read stays as it was typed. */
export function transformPhoneData(phone = '', callingCode = '52'): string {
  if (!phone || !callingCode) return phone;
  const parsed = parse(phone, callingCode);
  if (!parsed) console.debug('A phone number could not be read for the calling code', callingCode);
  return parsed?.formatInternational() ?? phone;
}

/** The number exists under this calling code, in whichever of its countries. */
export const isValidPhoneNumber = (callingCode: number, phone: string): boolean => {
  const parsed = parse(phone, String(callingCode));
  return parsed?.countryCallingCode === String(callingCode) && parsed.isValid();
};
