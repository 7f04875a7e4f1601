import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { BottomSheetBackdrop, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useEffect } from 'react';
import { Keyboard, Platform } from 'react-native';
import { useTranslate } from '@/core/copy/translate';
import type { SheetLook } from './sheet';
import { SHEET_BACKDROP_OPACITY, SHEET_RADIUS } from './sheetLooks';

/** Our sheets in the words of the phones' sheet component. */
export function useSheetParts({
  height,
  handle,
  backgroundColor,
  topInset,
  pressBehavior = 'close',
  enablePanDownToClose = true,
  enableContentPanningGesture = true,
  accessibilityLabel = '',
  onChange,
}: SheetLook) {
  const closeLabel = useTranslate()('GENERAL_CLOSE');

  const renderBackdrop = (props: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={SHEET_BACKDROP_OPACITY}
      pressBehavior={pressBehavior}
      accessible={pressBehavior === 'close'}
      accessibilityLabel={closeLabel}
      accessibilityHint=" "
    />
  );
  const renderHandle = () => handle ?? null;

  return {
    snapPoints: height === undefined ? undefined : [height],
    enableDynamicSizing: height === undefined,
    topInset,
    enablePanDownToClose,
    enableContentPanningGesture,
    handleComponent: renderHandle,
    backdropComponent: renderBackdrop,
    backgroundStyle: { backgroundColor, borderRadius: SHEET_RADIUS },
    // As one element the whole sheet would be read out at once, and nothing in it could be reached.
    accessible: false,
    accessibilityLabel,
    keyboardBlurBehavior: 'restore',
    android_keyboardInputMode: 'adjustResize',
    onChange: (index: number) => onChange?.(index),
  } as const;
}

/** The sheet only makes room for the keyboard when a field of its own kind has the focus; this speaks for all others. */
export function KeyboardRoom() {
  const { animatedKeyboardState } = useBottomSheetInternal();

  useEffect(() => {
    const showing = Platform.OS === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow';
    const subscription = Keyboard.addListener(showing, () =>
      animatedKeyboardState.set((state) => ({ ...state, target: 1 })),
    );
    return () => subscription.remove();
  }, [animatedKeyboardState]);

  return null;
}
