import { getStore } from '@/core/store/access';
import { clearBiometricsData } from '../store/profileSlice';
import { transformAccountNumber } from './accountNumber';
import { storedBiometricUser, storedCredentials } from './storedLogin';

/** Makes the present login the one that a fingerprint replays, if it is that account's. */
export async function validateBiometricExclusivity(account: string): Promise<void> {
  const [credentials, user] = await Promise.all([storedCredentials.read(), storedBiometricUser.read()]);
  const accountNumber = transformAccountNumber(account);
  if (credentials?.accountNumber !== accountNumber) return;
  if (user?.accountNumber !== accountNumber || user.password !== credentials.password)
    await storedBiometricUser.write(credentials);
}

/** After a change of password: the login to replay goes, and the member will be asked again. */
export async function forgetBiometricLogin(): Promise<void> {
  getStore().dispatch(clearBiometricsData());
  await storedBiometricUser.remove();
}
