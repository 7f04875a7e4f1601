import { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useContext } from 'react';
import { HostBarHeight } from './SheetModalHost';
import type { SheetModalProps } from './sheet';
import { useModalMoves } from './useModalMoves';
import { SheetContent, useSheetParts } from './useSheetParts';

/** A sheet that its ref presents above everything; it is drawn at the nearest `SheetModalHost`. */
export function SheetModal({ ref, stackBehavior, children, ...look }: SheetModalProps) {
  const barHeight = useContext(HostBarHeight);
  const { onChange, ...parts } = useSheetParts(look, barHeight);
  const moves = useModalMoves(ref, onChange);

  return (
    <BottomSheetModal {...parts} {...moves} stackBehavior={stackBehavior}>
      {({ data }: { data?: object }) => (
        <SheetContent {...look} barHeight={barHeight} isModal>
          {children(data)}
        </SheetContent>
      )}
    </BottomSheetModal>
  );
}
