/*
 * Turns biometric login on or off for the logged-in member and reports whether it is on. A flip of
 * the switch checks the device first, then either clears the stored preference or goes through the
 * prompts, and lastly rereads the state that the switch shows. One flip is handled at a time.
 */
import { useRef } from 'react';
import { useSessionToken } from '@/member/session/useSessionToken';
import { clearBiometricsAccountPreferences, readBiometricAccount } from '../biometrics/preference';
import {
  handleBiometrics,
  showAlertBiometricsOff,
  showAlertBiometricsUserChange,
  tell,
  validateAccountsForBiometrics,
} from '../biometrics/prompts';
import { readDevice, useBiometrics } from '../biometrics/useBiometrics';

/**
 * Resolves to true once the prompt has succeeded. Refusing to replace another member's login
 * leaves that login stored, whereas a failed prompt clears the preferences.
 */
async function switchOn(account: string): Promise<boolean> {
  if (!(await validateAccountsForBiometrics(account))) return false;
  const present = await readBiometricAccount();
  if (present && present !== account && !(await showAlertBiometricsUserChange())) return false;
  // A success stores this member's login in place of any other.
  const result = await handleBiometrics({ account });
  if (result !== false && result.success) return true;
  await clearBiometricsAccountPreferences();
  return false;
}

async function switchTo(isOn: boolean, account: string): Promise<void> {
  // Checked before the direction of the flip: on an unusable device even switching off ends in the
  // alert, without the message that it was saved.
  if (!(await readDevice())?.isUsable) {
    await clearBiometricsAccountPreferences();
    return showAlertBiometricsOff();
  }
  if (!isOn) await clearBiometricsAccountPreferences();
  else if (!(await switchOn(account))) return;
  tell(undefined, 'ZQR_BIOMETRICS_SAVED');
}

/** The switch for biometric login; it is on for the member whom a fingerprint logs in. */
export function useBiometricSwitch() {
  const { account } = useSessionToken();
  const { biometricAccount, hasSensor, label, refresh } = useBiometrics();
  // A ref, because it changes at once; state would still hold the old value for a second flip
  // before the next render.
  const isAtWork = useRef(false);

  const onValueChange = (isOn: boolean): void => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    // The refresh also follows a declined prompt, so the switch falls back to what is stored. The
    // lock is freed even after a failure.
    switchTo(isOn, account)
      .then(refresh)
      .finally(() => {
        isAtWork.current = false;
      });
  };
  return { hasSensor, label, isActive: account !== '' && biometricAccount === account, onValueChange };
}
