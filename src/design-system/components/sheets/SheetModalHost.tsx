import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';

/**
 * Draws the modal sheets of everything in it, above its content. Sheets see the contexts around the host, not those
 * around the screen that opens them.
 */
export function SheetModalHost({ children }: PropsWithChildren) {
  return <BottomSheetModalProvider>{children}</BottomSheetModalProvider>;
}
