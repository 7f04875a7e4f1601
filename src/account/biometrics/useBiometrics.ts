import { useEffect, useState } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import { useAppSelector } from '@/core/store/hooks';
import { biometrics } from '@/platform/biometrics';
import type { BiometricDevice } from '@/platform/biometricsPort';
import { readBiometricAccount } from './preference';

export function getBiometricText(isFaceId = false, isTouchId = false): CopyId {
  if (isFaceId) return 'ZQR_PERSONAL_DATA_LOGIN_WITH_FACE_ID';
  return isTouchId ? 'ZQR_LOG_IN_LOGIN_WITH_TOUCH_ID' : 'ZQR_ACCOUNT_SETTINGS_BIOMETRICS';
}

export const readDevice = async () => biometrics?.read().catch(() => undefined);

/** What a screen shows of biometric login: whether the device has it, its name, and whom it logs in. */
export function useBiometrics() {
  const isEnabled = useAppSelector((state) => state.profileSlice.isBiometricsEnabled);
  const [device, setDevice] = useState<BiometricDevice>();
  const [account, setAccount] = useState('');

  useEffect(() => {
    readDevice().then(setDevice);
    if (isEnabled) readBiometricAccount().then(setAccount);
  }, [isEnabled]);

  return {
    hasSensor: device?.hasSensor ?? false,
    isUsable: device?.isUsable ?? false,
    label: getBiometricText(device?.isFaceId, device?.isTouchId),
    biometricAccount: isEnabled ? account : '',
    /** For analytics. */
    biometricType: device?.isFaceId ? 'face' : 'fingerprint',
    /** Reads again whom a fingerprint logs in: that may change while biometric login stays on. */
    refresh: (): Promise<void> => readBiometricAccount().then(setAccount),
  };
}
