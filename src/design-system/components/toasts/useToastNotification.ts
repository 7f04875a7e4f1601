import { onlineManager } from '@tanstack/react-query';
import type { Copy } from '@/core/copy/translate';
import type { ToastOptions } from './toast';
import { useToast } from './useToast';

/** Why something may have failed, where its caller knows no reason. */
const likelyReason = (): Copy =>
  onlineManager.isOnline() ? 'ZQR_GENERAL_ERROR_SERVICE' : 'GENERAL_ERRORWIFI_NOINTERNETWI';

/** The two toasts that tell how a save or a deletion went. Options are laid over their own values. */
export function useToastNotification() {
  const { addToast } = useToast();
  return {
    showToastErrorTry: (text?: Copy | '', options?: ToastOptions) =>
      addToast({
        type: 'error',
        iconType: 'alert',
        autoHide: true,
        showRemove: true,
        text2: text || likelyReason(),
        ...options,
      }),
    showToastSuccess: (text?: Copy | '', options?: ToastOptions) =>
      addToast({
        iconType: 'success',
        autoHide: true,
        hasBorderRadius: true,
        hasHorizontalMargin: true,
        isLeftIconCentered: true,
        text2: text || 'GENERAL_DONE_ALERT',
        ...options,
      }),
  };
}
