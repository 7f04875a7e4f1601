import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import type { Dialog, DialogButton } from '@/platform/dialog';
import { showDialog } from '@/platform/dialog';

/** The system's alert in the app's theme, which may be another than the phone's. Texts are already translated. */
export function useCustomAlert() {
  const { currentThemeString } = useTheme();
  return {
    showAlert: (
      title: string,
      message?: string,
      buttons?: DialogButton[],
      options?: Dialog['options'],
    ): void =>
      showDialog({
        title,
        message,
        buttons,
        options: { ...options, userInterfaceStyle: currentThemeString },
      }),
  };
}
