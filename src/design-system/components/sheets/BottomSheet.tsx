import Sheet from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useBarHeight } from '@/design-system/components/containers/AboveBar';
import { SheetLayer } from './SheetGround';
import type { BottomSheetProps } from './sheet';
import { SheetContent, useSheetParts } from './useSheetParts';
import { useSureOpening } from './useSureOpening';
import { useToldOfClosing } from './useToldOfClosing';

/** A sheet within a screen, opened and closed by its ref; it covers the view that it stands in. */
export function BottomSheet({ ref, index = 0, children, ...look }: BottomSheetProps) {
  const barHeight = useBarHeight();
  const { onChange, ...parts } = useSheetParts(look, barHeight);
  const [isOpen, setIsOpen] = useState(index >= 0);
  const follow = (place: number): void => {
    setIsOpen(place >= 0);
    onChange(place);
  };
  const { expectClosing, tell } = useToldOfClosing(follow, index >= 0);
  const sheet = useRef<Sheet>(null);
  const expand = () => sheet.current?.expand();
  const { isOpening, open, stopOpening } = useSureOpening(expand);
  useImperativeHandle(ref, () => ({
    expand: () => {
      expectClosing();
      Keyboard.dismiss();
      if (isOpen) expand();
      else open();
    },
    close: () => {
      stopOpening();
      sheet.current?.close();
    },
  }));
  const note = (place: number): void => {
    if (place >= 0) stopOpening();
    if (!isOpening()) tell(place);
  };

  return (
    <SheetLayer isOpen={isOpen}>
      <Sheet
        {...parts}
        ref={sheet}
        index={index}
        // It is open from its first move on: back must close it, and not the screen behind.
        onAnimate={(_from, to) => to >= 0 && note(to)}
        onChange={note}
        onClose={() => note(-1)}
      >
        <SheetContent {...look} barHeight={barHeight}>
          {children}
        </SheetContent>
      </Sheet>
    </SheetLayer>
  );
}
