import Sheet from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useBarHeight } from '@/design-system/components/containers/AboveBar';
import { SheetLayer } from './SheetGround';
import type { BottomSheetProps } from './sheet';
import { SheetContent, useSheetParts } from './useSheetParts';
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
  useImperativeHandle(ref, () => ({
    expand: () => {
      expectClosing();
      Keyboard.dismiss();
      sheet.current?.expand();
    },
    close: () => sheet.current?.close(),
  }));

  return (
    <SheetLayer isOpen={isOpen}>
      <Sheet
        {...parts}
        ref={sheet}
        index={index}
        // It is open from its first move on: back must close it, and not the screen behind.
        onAnimate={(_from, to) => to >= 0 && tell(to)}
        onChange={tell}
        onClose={() => tell(-1)}
      >
        <SheetContent {...look} barHeight={barHeight}>
          {children}
        </SheetContent>
      </Sheet>
    </SheetLayer>
  );
}
