/*
 * Turns the `show` flag into present and dismiss calls on a bottom sheet, and reports when the
 * sheet closes while the flag is still set.
 */
import type { ReactNode } from 'react';
import { useEffect, useRef } from 'react';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { CALENDAR_HEIGHT } from './Calendar';

interface PickerSheetProps {
  show: boolean;
  /** The traveller closed it by a gesture or a key. */
  onDismiss: () => void;
  testID?: string;
  children: ReactNode;
}

/** The sheet of a date picker, open while `show`. */
export function PickerSheet({ show, onDismiss, testID, children }: PickerSheetProps) {
  const sheet = useRef<SheetModalControls>(null);

  // The cleanup dismisses both when `show` turns false and on unmount; it keeps the controls it
  // presented, since the ref may be empty by then.
  useEffect(() => {
    if (!show) return;
    const controls = sheet.current;
    controls?.present();
    return () => controls?.dismiss();
  }, [show]);

  return (
    <CustomBottomSheetModal
      ref={sheet}
      snapPoints={[CALENDAR_HEIGHT]}
      enableContentPanningGesture={false}
      testID={testID}
      onChange={(index) => {
        // A negative index means closed. When the caller closed it, `show` is already false and
        // nothing is reported.
        if (index < 0 && show) onDismiss();
      }}
    >
      {children}
    </CustomBottomSheetModal>
  );
}
