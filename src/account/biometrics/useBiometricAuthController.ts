import { useNavigation } from '@/core/navigation/navigation';
import { useAppDispatch } from '@/core/store/hooks';
import { setIsBiometricsEnabled } from '@/member/store/profileSlice';
import { verify } from './prompts';

/** For a screen that offers to enable biometric login or to skip it; either answer closes the screen. */
// Kept, though nothing uses it yet.
export function useBiometricAuthController(_present: unknown, wanted: boolean) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const close = (isEnabled: boolean): void => {
    dispatch(setIsBiometricsEnabled(isEnabled));
    navigation.pop();
  };
  return {
    handleBiometric: (): Promise<void> =>
      verify('ZQR_BIOMETRICOS_CONFIRMUSINGFORFINGERPRINT', 'ZQR_BIOMETRICOS_YOURFINGER').then(
        ({ success }) => close(success && wanted),
        () => close(false),
      ),
    handleNotbiometrics: (): void => close(false),
  };
}
