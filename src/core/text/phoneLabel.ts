import { normalizeInputPhone, normalizePhone } from './text';

/** In groups as they are read out there, by calling code. */
const GROUPS: Partial<Record<string, (phone: string) => string>> = {
  1: normalizeInputPhone,
  52: normalizePhone,
};

/** "+52 55 1234 5678"; the number alone where nobody knows its country, and empty without one. */
export const phoneLabel = (callingCode?: string | number | null, phone?: string | null): string =>
  phone && callingCode ? `+${callingCode} ${GROUPS[callingCode]?.(phone) ?? phone}` : (phone ?? '');
