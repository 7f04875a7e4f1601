import Sheet, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef } from 'react';
import type { BottomSheetProps } from './sheet';
import { KeyboardRoom, useSheetParts } from './useSheetParts';

/** A sheet within a screen, opened and closed by its ref; it covers the view that it stands in. */
export function BottomSheet({ ref, index = 0, children, ...look }: BottomSheetProps) {
  const parts = useSheetParts(look);
  const sheet = useRef<Sheet>(null);
  useImperativeHandle(ref, () => ({
    expand: () => sheet.current?.expand(),
    close: () => sheet.current?.close(),
  }));

  return (
    <Sheet {...parts} ref={sheet} index={index}>
      <KeyboardRoom />
      {look.height === undefined ? <BottomSheetScrollView>{children}</BottomSheetScrollView> : children}
    </Sheet>
  );
}
