import { useEffect, useEffectEvent, useState } from 'react';
import { subscribeBackButton } from '@/platform/backButton';

/** While a sheet is open, going back closes it, or does nothing; the screen behind stays either way. */
export function useBottomSheetBackHandler(
  close: () => void,
  closeOnBack = true,
  onBack?: () => void,
): { handleSheetPositionChange: (index: number) => void } {
  const [isOpen, setIsOpen] = useState(false);
  const goBack = useEffectEvent(() => {
    if (closeOnBack) close();
    onBack?.();
  });

  useEffect(() => {
    if (!isOpen) return;
    return subscribeBackButton(() => {
      goBack();
      return true;
    });
  }, [isOpen]);

  return { handleSheetPositionChange: (index) => setIsOpen(index >= 0) };
}
