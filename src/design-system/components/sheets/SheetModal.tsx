import { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { useContext } from 'react';
import { SheetLayer } from './SheetGround';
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
    <BottomSheetModal {...parts} {...moves} stackBehavior={stackBehavior} containerComponent={Layer}>
      {({ data }: { data?: object }) => (
        <SheetContent {...look} barHeight={barHeight} isModal>
          {children(data)}
        </SheetContent>
      )}
    </BottomSheetModal>
  );
}

/** It is there only while the sheet is. */
const Layer = ({ children }: PropsWithChildren) => <SheetLayer isOpen>{children}</SheetLayer>;
