import type { CopyId } from '@/core/copy/dictionary';
import { translate } from '@/core/copy/translate';
import { getStore, readState } from '@/core/store/access';
import { validateBiometricExclusivity } from '@/member/session/biometricLogin';
import { storedCredentials } from '@/member/session/storedLogin';
import {
  addBiometricAttemptRequest,
  BIO_TYPES_RESPONSE,
  MAX_BIOMETRICS_ATTEMPS_ALLOWED,
} from '@/member/store/profileSlice';
import { biometrics } from '@/platform/biometrics';
import type { Verification } from '@/platform/biometricsPort';
import { CANCELED, NOT_AVAILABLE, NOT_SET_UP, UNAVAILABLE_ON_IOS } from '@/platform/biometricsPort';
import { isIOS } from '@/platform/device';
import { showDialog } from '@/platform/dialog';
import {
  clearBiometricsAccountPreferences,
  readBiometricAccount,
  setBiometricsAccountPreferences,
} from './preference';

const CANCELLATIONS: readonly unknown[] = [CANCELED, 'Fingerprint operation canceled', 'Cancel'];

const attemptsMade = (): number => readState().profileSlice.biometricsRequestAttemptsMade ?? 0;

/** The system's prompt; rejects when it cannot be shown. */
export const verify = (
  title: CopyId = 'ZQR_BIOMETRICS_PROMPT_TITLE',
  subtitle: CopyId | undefined = isIOS ? undefined : 'ZQR_BIOMETRICS_PROMPT_SUBTITLE',
): Promise<Verification> =>
  new Promise((resolve) => {
    if (!biometrics) return resolve({ success: false, errorDescription: NOT_AVAILABLE });
    biometrics.performVerifyBiometrics(
      translate(title),
      subtitle ? translate(subtitle) : '',
      resolve,
      translate('GENERAL_CANCEL'),
    );
  });

/** An alert that resolves with false for its first button, and with true for its second. */
const ask = (title: CopyId | undefined, message: CopyId, no: CopyId, yes: CopyId): Promise<boolean> =>
  new Promise((resolve) =>
    showDialog({
      title: title ? translate(title) : '',
      message: translate(message),
      buttons: [
        { text: translate(no), style: 'cancel', onPress: () => resolve(false) },
        { text: translate(yes), onPress: () => resolve(true) },
      ],
    }),
  );

export const tell = (title: CopyId | undefined, message: CopyId): void =>
  showDialog({
    title: title ? translate(title) : '',
    message: translate(message),
    buttons: [{ text: translate('GENERAL_CLOSE') }],
  });

export const showAlertBiometricsUserChange = (): Promise<boolean> =>
  ask(undefined, 'ZQR_BIOMETRICS_USER_CHANGE', 'GENERAL_CANCEL', 'ZQR_BIOMETRICS_USER_CHANGE_YES');

export async function showAlertBiometricsOff(): Promise<void> {
  if (
    await ask('ZQR_BIOMETRICS_OFF_TITLE', 'ZQR_BIOMETRICS_OFF', 'GENERAL_CANCEL', 'ZQR_BIOMETRICS_SETTINGS')
  )
    biometrics?.openSetting();
}

/** Asks for the member's fingerprint or face, and keeps what that means for the preference. False when it could not ask. */
export async function handleBiometrics({ account }: { account: string }): Promise<Verification | false> {
  let result: Verification;
  try {
    result = await verify();
  } catch (error) {
    showDialog({ title: '', message: String(error) });
    return false;
  }
  const isAtLimit = attemptsMade() >= MAX_BIOMETRICS_ATTEMPS_ALLOWED;
  if (result.success) await setBiometricsAccountPreferences(account);
  else if (isAtLimit || (isIOS && result.error === UNAVAILABLE_ON_IOS)) {
    await clearBiometricsAccountPreferences();
    if (isAtLimit) tell('ZQR_BIOMETRICS_ATTEMPTS_TITLE', 'ZQR_BIOMETRICS_ATTEMPTS');
  } else if (!CANCELLATIONS.includes(result.errorDescription))
    getStore().dispatch(addBiometricAttemptRequest());
  return result;
}

/** Whether the device holds a login of the account that a fingerprint could replay. */
export const validateAccountsForBiometrics = async (account: string): Promise<boolean> =>
  (await storedCredentials.read())?.accountNumber === account;

/** Asks once more when the member comes back from the settings; only once, or it would ask for a member who has left. */
function verifyOnReturn(account: string): void {
  const subscription = biometrics?.ZqBiometricsEventEmitter?.addListener(
    'BiometricSetting',
    async ({ success }) => {
      subscription?.remove();
      if (!success || !(await validateAccountsForBiometrics(account))) return;
      const result = await verify().catch(() => undefined);
      if (result?.success) await setBiometricsAccountPreferences(account);
    },
  );
}

/** Offers biometric login to a member who has just logged in and has not decided yet. Its end does not mean a yes. */
export async function offerBiometrics(account: string): Promise<void> {
  // The password may have been changed elsewhere since the member accepted.
  if ((await readBiometricAccount()) === account) await validateBiometricExclusivity(account);
  const { reason } = readState().profileSlice;
  if (reason === BIO_TYPES_RESPONSE.USER_ACCEPT || reason === BIO_TYPES_RESPONSE.USER_DENIED) return;
  const device = await biometrics?.read().catch(() => undefined);
  if (!device?.hasSensor || !(await validateAccountsForBiometrics(account))) return;

  const failedBefore = attemptsMade();
  const result = await handleBiometrics({ account });
  if (!result || (result.errorDescription !== NOT_AVAILABLE && result.errorDescription !== NOT_SET_UP))
    return;
  if (isIOS && failedBefore < 1) return;
  const setsUp = await ask(
    'ZQR_BIOMETRICS_SET_UP_TITLE',
    'ZQR_BIOMETRICS_SET_UP',
    'ZQR_BIOMETRICS_DECLINE',
    'ZQR_BIOMETRICS_SETTINGS',
  );
  if (!setsUp) return clearBiometricsAccountPreferences();
  verifyOnReturn(account);
  biometrics?.openSetting();
}
