import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { createContext } from 'react';
import { useBarHeight } from '@/design-system/components/containers/AboveBar';
import { Covered, SheetsProvider } from './SheetGround';

/** How far the phone's bar reaches into the sheets of the host, whatever is below the screens that open them. */
export const HostBarHeight = createContext(0);

/**
 * Draws the modal sheets of everything in it, above its content. Sheets see the contexts around the host, not those
 * around the screen that opens them.
 */
export function SheetModalHost({ children }: PropsWithChildren) {
  return (
    <HostBarHeight value={useBarHeight()}>
      <SheetsProvider>
        <BottomSheetModalProvider>
          <Covered>{children}</Covered>
        </BottomSheetModalProvider>
      </SheetsProvider>
    </HostBarHeight>
  );
}
