import type { CountryCallingCode, PhoneNumber } from 'libphonenumber-js/min';
import { loadPhoneLibrary } from './phoneLibrary';

async function parse(phone: string, callingCode: string): Promise<PhoneNumber | undefined> {
  const { parsePhoneNumberFromString } = await loadPhoneLibrary();
  try {
    return parsePhoneNumberFromString(phone, { defaultCallingCode: callingCode as CountryCallingCode });
  } catch {
    // There is no such calling code.
    return undefined;
  }
}

/** The number with its country's code and grouping; one that cannot be read stays as it was typed. */
// Kept, though nothing uses it yet.
export async function transformPhoneData(phone = '', callingCode = '52'): Promise<string> {
  if (!phone || !callingCode) return phone;
  const parsed = await parse(phone, callingCode).catch(() => undefined);
  if (!parsed) console.debug('A phone number could not be read for the calling code', callingCode);
  return parsed?.formatInternational() ?? phone;
}

/** The number exists under this calling code, in whichever of its countries. Rejects without the library. */
export async function isValidPhoneNumber(callingCode: number, phone: string): Promise<boolean> {
  const parsed = await parse(phone, String(callingCode));
  return parsed?.countryCallingCode === String(callingCode) && parsed.isValid();
}
