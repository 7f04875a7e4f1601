import Sheet from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef } from 'react';
import { useBarHeight } from '@/design-system/components/containers/AboveBar';
import type { BottomSheetProps } from './sheet';
import { SheetContent, useSheetParts } from './useSheetParts';

/** A sheet within a screen, opened and closed by its ref; it covers the view that it stands in. */
export function BottomSheet({ ref, index = 0, children, ...look }: BottomSheetProps) {
  const barHeight = useBarHeight();
  const parts = useSheetParts(look, barHeight);
  const sheet = useRef<Sheet>(null);
  useImperativeHandle(ref, () => ({
    expand: () => sheet.current?.expand(),
    close: () => sheet.current?.close(),
  }));

  return (
    <Sheet {...parts} ref={sheet} index={index}>
      <SheetContent {...look} barHeight={barHeight}>
        {children}
      </SheetContent>
    </Sheet>
  );
}
