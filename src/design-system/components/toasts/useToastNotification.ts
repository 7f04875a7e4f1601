import type { Copy } from '@/core/copy/translate';
import type { ToastOptions } from './toast';
import { useToast } from './useToast';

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
        text2: text || 'ZQR_GENERAL_ERROR_SERVICE',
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
