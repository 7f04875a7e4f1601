import { Linking } from 'react-native';

const ALLOWED_SCHEMES = /^(?:https?|tel|mailto|zenqoraapp):/i;

/** Whether an address from the CMS or from a text may leave the app; script and file addresses never may. */
export const isAllowedAddress = (address: string): boolean => ALLOWED_SCHEMES.test(address.trim());

/** Whether it is a whole web address, and nothing that only looks like one. */
export const isWebAddress = (address?: string | null): boolean =>
  /^https?:\/\/[^\s/?#]+\S*$/i.test(address ?? '');

/** Opens a web address, a phone number, an e-mail or one of the app's own links; false when it was not opened. */
export async function openAddress(address: string): Promise<boolean> {
  if (!isAllowedAddress(address)) return false;
  try {
    await Linking.openURL(address.trim());
    return true;
  } catch {
    return false;
  }
}

/** Opens the app's page in a phone's settings. */
export const openSystemSettings = (): Promise<void> => Linking.openSettings().catch(() => undefined);
