import type { ReactElement, ReactNode, Ref } from 'react';
import { cloneElement, useEffect, useImperativeHandle, useRef } from 'react';
import { ThemeProvider, useTheme } from 'styled-components/native';
import { SheetBoundary } from '@/design-system/components/errors/boundaries';
import { SheetModal } from './SheetModal';
import type { SheetHeight, SheetLook, SheetModalControls, StackBehavior } from './sheet';
import { Indicator } from './sheetParts';
import { useBottomSheetBackHandler } from './useBottomSheetBackHandler';

interface CustomBottomSheetModalProps extends Omit<SheetLook, 'height' | 'handle' | 'backgroundColor'> {
  ref?: Ref<SheetModalControls>;
  /** Opens and closes the sheet where no press does it through the ref. */
  visible?: boolean;
  /** Told however the sheet was closed. */
  onClose?: () => void;
  /** The content; data given to `present` reaches it as `data`, and each field as a property of its own. */
  renderChildren?: ReactElement<Record<string, unknown>>;
  /** The content when `renderChildren` is not used. */
  children?: ReactNode;
  /** As high as the content, whatever `snapPoints` says. */
  enableDynamicSizing?: boolean;
  /** The height; without it the sheet follows its content. */
  snapPoints?: readonly [SheetHeight];
  /** The handle area. */
  indicator?: ReactElement;
  backgroundColor?: string;
  stackBehavior?: StackBehavior;
  disableBackdropPress?: boolean;
  /** Told of the system's back while the sheet is open. */
  onBack?: () => void;
}

/** A sheet above everything, opened and closed through its ref or by `visible`. */
export function CustomBottomSheetModal({
  ref,
  visible,
  onClose,
  renderChildren,
  children,
  enableDynamicSizing = false,
  snapPoints,
  indicator,
  backgroundColor,
  stackBehavior = 'push',
  pressBehavior = 'close',
  disableBackdropPress = false,
  enablePanDownToClose = true,
  onBack,
  onChange,
  ...look
}: CustomBottomSheetModalProps) {
  const theme = useTheme();
  const sheet = useRef<SheetModalControls>(null);
  const dismiss = () => sheet.current?.dismiss();
  useImperativeHandle(ref, () => ({ present: (data) => sheet.current?.present(data), dismiss }));
  useEffect(() => {
    if (visible) sheet.current?.present();
    else if (visible === false) sheet.current?.dismiss();
  }, [visible]);

  const backdropCloses = pressBehavior === 'close' && !disableBackdropPress;
  // A sheet that no gesture closes waits for an answer, so going back does not close it either.
  const closesOnBack = backdropCloses || enablePanDownToClose;
  const { handleSheetPositionChange } = useBottomSheetBackHandler(dismiss, closesOnBack, onBack);

  const withData = (data?: object) =>
    renderChildren && data ? cloneElement(renderChildren, { data, ...data }) : renderChildren;

  return (
    <SheetModal
      {...look}
      ref={sheet}
      height={enableDynamicSizing ? undefined : snapPoints?.[0]}
      handle={indicator ?? <Indicator />}
      backgroundColor={backgroundColor ?? theme.colors.Background.Background0}
      stackBehavior={stackBehavior}
      pressBehavior={backdropCloses ? 'close' : 'none'}
      enablePanDownToClose={enablePanDownToClose}
      onChange={(index) => {
        handleSheetPositionChange(index);
        onChange?.(index);
        if (index < 0) onClose?.();
      }}
    >
      {(data) => (
        // Its host may stand outside the theme of the screen that opens it.
        <ThemeProvider theme={theme}>
          <SheetBoundary close={dismiss}>{withData(data) ?? children}</SheetBoundary>
        </ThemeProvider>
      )}
    </SheetModal>
  );
}
