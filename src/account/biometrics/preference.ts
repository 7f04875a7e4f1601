import { getStore, readState } from '@/core/store/access';
import { transformAccountNumber } from '@/member/session/accountNumber';
import { forgetBiometricLogin, validateBiometricExclusivity } from '@/member/session/biometricLogin';
import { secureRecord, storedBiometricUser } from '@/member/session/storedLogin';
import {
  BIO_TYPES_RESPONSE,
  clearBiometricsData,
  setBiometricsReason,
  setIsBiometricsEnabled,
} from '@/member/store/profileSlice';

/** The member who chose biometric login. Whether it is on, and why, stands in the store. */
const preference = secureRecord<{ account: string }>('auth-biometric-account');

/** Switches biometric login on for the account, together with the login that it replays, or not at all. */
export async function setBiometricsAccountPreferences(account: string): Promise<void> {
  const accountNumber = transformAccountNumber(account);
  await validateBiometricExclusivity(accountNumber);
  if ((await storedBiometricUser.read())?.accountNumber !== accountNumber) return;
  await preference.write({ account: accountNumber });
  const { dispatch } = getStore();
  // Failed tries with a finger or face are counted anew.
  dispatch(clearBiometricsData());
  dispatch(setIsBiometricsEnabled(true));
  dispatch(setBiometricsReason(BIO_TYPES_RESPONSE.USER_ACCEPT));
}

/** Switches biometric login off and takes the password off the device; the app does not offer it again by itself. */
export async function clearBiometricsAccountPreferences(): Promise<void> {
  const forgetting = forgetBiometricLogin();
  getStore().dispatch(setBiometricsReason(BIO_TYPES_RESPONSE.USER_DENIED));
  await Promise.all([forgetting, preference.remove()]);
}

/** The member whom a fingerprint logs in: the preference and the stored login have to name the same one. */
export async function readBiometricAccount(): Promise<string> {
  const [chosen, user] = await Promise.all([preference.read(), storedBiometricUser.read()]);
  const isOn = readState().profileSlice.isBiometricsEnabled && chosen?.account === user?.accountNumber;
  return (isOn && chosen?.account) || '';
}
