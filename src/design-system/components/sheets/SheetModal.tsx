import { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useContext } from 'react';
import { HostBarHeight } from './SheetModalHost';
import type { SheetModalProps } from './sheet';
import { useModalMoves } from './useModalMoves';
import { SheetContent, useSheetParts } from './useSheetParts';

/** A sheet that its ref presents above everything; it is drawn at the nearest `SheetModalHost`. */
export function SheetModal({ ref, stackBehavior, children, ...look }: SheetModalProps) {
  const barHeight = useContext(HostBarHeight);
  const parts = useSheetParts(look, barHeight);
  const { noteArrival, noteLeave, sheet } = useModalMoves(ref);

  return (
    <BottomSheetModal
      {...parts}
      ref={sheet}
      stackBehavior={stackBehavior}
      onAnimate={noteArrival}
      onChange={(index) => {
        if (index >= 0) noteArrival();
        parts.onChange(index);
      }}
      onDismiss={noteLeave}
    >
      {({ data }: { data?: object }) => (
        <SheetContent {...look} barHeight={barHeight}>
          {children(data)}
        </SheetContent>
      )}
    </BottomSheetModal>
  );
}
