import { BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef } from 'react';
import type { SheetModalProps } from './sheet';
import { KeyboardRoom, useSheetParts } from './useSheetParts';

/** A sheet that its ref presents above everything; it is drawn at the nearest `SheetModalHost`. */
export function SheetModal({ ref, stackBehavior, children, ...look }: SheetModalProps) {
  const parts = useSheetParts(look);
  const sheet = useRef<BottomSheetModal<object>>(null);
  useImperativeHandle(ref, () => ({
    present: (data) => sheet.current?.present(data),
    dismiss: () => sheet.current?.dismiss(),
  }));

  return (
    <BottomSheetModal {...parts} ref={sheet} stackBehavior={stackBehavior}>
      {({ data }: { data?: object }) => (
        <>
          <KeyboardRoom />
          {look.height === undefined ? (
            <BottomSheetScrollView keyboardShouldPersistTaps="handled">
              {children(data)}
            </BottomSheetScrollView>
          ) : (
            children(data)
          )}
        </>
      )}
    </BottomSheetModal>
  );
}
