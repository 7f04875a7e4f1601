import type { RefObject } from 'react';
import { useEffect, useEffectEvent, useState } from 'react';
import { subscribeBackButton } from '@/platform/backButton';

/** While a sheet is open, going back closes it, or does nothing; the screen behind stays either way. */
export function useBottomSheetBackHandler(
  sheet: RefObject<{ dismiss: () => void } | null>,
  closeOnBack = true,
  onBack?: () => void,
): { handleSheetPositionChange: (index: number) => void } {
  const [isOpen, setIsOpen] = useState(false);
  const tellOfBack = useEffectEvent(() => onBack?.());

  useEffect(() => {
    if (!isOpen) return;
    return subscribeBackButton(() => {
      if (closeOnBack) sheet.current?.dismiss();
      tellOfBack();
      return true;
    });
  }, [isOpen, closeOnBack, sheet]);

  return { handleSheetPositionChange: (index) => setIsOpen(index >= 0) };
}
