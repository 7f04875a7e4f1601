import type { BottomSheetBackdropProps, BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { BottomSheetBackdrop, useBottomSheet, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { useContext, useEffect } from 'react';
import { Keyboard, Platform, Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useTranslate } from '@/core/copy/translate';
import { AboveBar } from '@/design-system/components/containers/AboveBar';
import { noteRelease, OwnClose } from '@/platform/reader';
import { SheetScrollView } from './SheetScrollView';
import type { SheetLook } from './sheet';
import { SHEET_BACKDROP_OPACITY, SHEET_RADIUS } from './sheetLooks';

/** Our sheets in the words of the phones' sheet component; `barHeight` is how far the phone's bar reaches into them. */
export function useSheetParts(
  {
    height,
    handle,
    backgroundColor,
    topInset,
    reachesBottom = false,
    pressBehavior = 'close',
    enablePanDownToClose = true,
    enableContentPanningGesture = true,
    onChange,
  }: SheetLook,
  barHeight: number,
) {
  const statusBar = useContext(SafeAreaInsetsContext)?.top ?? 0;

  const renderBackdrop = (props: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={SHEET_BACKDROP_OPACITY}
      pressBehavior={pressBehavior}
      // A screen reader would press its middle, where the sheet is.
      accessible={false}
      accessibilityLabel={null}
      accessibilityRole={null}
      accessibilityHint=" "
    >
      <View
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderRelease={noteRelease}
      />
    </BottomSheetBackdrop>
  );
  const canBeClosed = pressBehavior === 'close' || enablePanDownToClose;
  const renderHandle = () => (handle && canBeClosed ? <Closing>{handle}</Closing> : (handle ?? null));

  return {
    snapPoints: height === undefined ? undefined : [typeof height === 'number' ? height + barHeight : height],
    enableDynamicSizing: height === undefined,
    // The keyboard lifts a high sheet up to here, and what is as high as its content may be higher than the screen.
    topInset: topInset ?? (reachesBottom ? 0 : statusBar),
    enablePanDownToClose,
    enableContentPanningGesture,
    handleComponent: renderHandle,
    backdropComponent: renderBackdrop,
    backgroundComponent: Background,
    backgroundStyle: { backgroundColor, borderRadius: SHEET_RADIUS },
    // As one element the whole sheet would be read out at once, and nothing in it could be reached.
    accessible: false,
    // Android would stop at the sheet itself, before its heading says the same.
    accessibilityLabel: null,
    accessibilityRole: null,
    keyboardBlurBehavior: 'restore',
    // Not Android's "adjustResize": its window reaches below the keyboard and keeps its height.
    android_keyboardInputMode: 'adjustPan',
    onChange: (index: number) => onChange?.(index),
  } as const;
}

/** The library's own is read out. */
const Background = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
);

/** The handle of a sheet closes it for those who can't drag it, unless its content does. */
function Closing({ children }: PropsWithChildren) {
  const { close } = useBottomSheet();
  const [isClosedByContent] = useContext(OwnClose);
  const translateNow = useTranslate();
  if (isClosedByContent) return children;
  return (
    <Pressable
      role="button"
      aria-label={translateNow('GENERAL_CLOSE_PANEL')}
      style={styles.closing}
      onPress={() => close()}
    >
      {children}
    </Pressable>
  );
}

interface SheetContentProps extends PropsWithChildren, Pick<SheetLook, 'height' | 'reachesBottom'> {
  barHeight: number;
  /** Whether nothing lies below it, such as the tabs. */
  isModal?: boolean;
}

/** What stands in every sheet: it scrolls where the sheet follows its height, and ends above the phone's bar. */
export function SheetContent({
  barHeight,
  children,
  height,
  isModal = false,
  reachesBottom = false,
}: SheetContentProps) {
  const content = <AboveBar isAbove={!reachesBottom}>{children}</AboveBar>;
  const room = { paddingBottom: reachesBottom ? 0 : barHeight };
  return (
    <>
      <KeyboardRoom isModal={isModal} />
      {height === undefined ? (
        <SheetScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={room}>
          {content}
        </SheetScrollView>
      ) : (
        <View style={[styles.fill, room]}>{content}</View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ closing: { alignSelf: 'center' }, fill: { flex: 1 } });

/**
 * The sheet only makes room for the keyboard when a field of its own kind has the focus; this speaks for all others. And
 * on a page that an iPhone lays over others, it takes what lies above the page for something below the sheet.
 */
function KeyboardRoom({ isModal }: { isModal: boolean }) {
  const { animatedKeyboardState, animatedLayoutState } = useBottomSheetInternal();

  useEffect(() => {
    const showing = Platform.OS === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow';
    const subscription = Keyboard.addListener(showing, () => {
      if (isModal)
        animatedLayoutState.set((state) => ({
          ...state,
          containerOffset: { ...state.containerOffset, bottom: 0 },
        }));
      animatedKeyboardState.set((state) => ({ ...state, target: 1 }));
    });
    return () => subscription.remove();
  }, [animatedKeyboardState, animatedLayoutState, isModal]);

  return null;
}
