import { useContext, useEffect, useRef } from 'react';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import type { SheetControls, SheetHeight } from './sheet';
import { useBottomSheetBackHandler } from './useBottomSheetBackHandler';

/** Position of a closed sheet. */
export const BOTTOM_LIMIT = -1;

interface SheetState {
  /** In points; 0 follows the content. */
  height?: number;
  isOpen?: boolean;
  onClose: () => void;
}

/** Moves an in-screen sheet as `isOpen` says, and tells when it has closed, whatever closed it. */
export function useBottomSheetController({ height = 100, isOpen = false, onClose }: SheetState) {
  const { colors } = useContext(GlobalThemeContext).currentTheme;
  const bottomSheetRef = useRef<SheetControls>(null);
  const { handleSheetPositionChange } = useBottomSheetBackHandler(() => bottomSheetRef.current?.close());

  useEffect(() => {
    if (isOpen) bottomSheetRef.current?.expand();
    else bottomSheetRef.current?.close();
  }, [isOpen]);

  return {
    bottomSheetRef,
    colors,
    snapPoints: height ? ([height] as readonly [SheetHeight]) : undefined,
    index: isOpen ? 0 : BOTTOM_LIMIT,
    handleSheetChanges: (index: number) => {
      handleSheetPositionChange(index);
      if (index === BOTTOM_LIMIT) onClose();
    },
  };
}
