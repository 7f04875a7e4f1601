import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { SnapPoint } from '@/core/navigation/ModalProvider';
import { useModal } from '@/core/navigation/ModalProvider';
import { SheetBoundary } from '@/design-system/components/errors/boundaries';
import { BottomSheet } from '@/design-system/components/sheets/BottomSheet';
import type { SheetControls } from '@/design-system/components/sheets/sheet';
import { useBottomSheetBackHandler } from '@/design-system/components/sheets/useBottomSheetBackHandler';

const FULL: SnapPoint = '100%';

/** The app-wide sheet: shows what `openModal` was given, over every screen. */
export function ModalRouter() {
  const { closeModal, modalContent, modalVisible, snapPoints } = useModal();
  const sheet = useRef<SheetControls>(null);
  const { handleSheetPositionChange } = useBottomSheetBackHandler(() => sheet.current?.close());
  if (!modalVisible) return null;

  const follow = (index: number): void => {
    handleSheetPositionChange(index);
    if (index < 0) closeModal();
  };

  return (
    <BottomSheet
      ref={sheet}
      height={snapPoints[1] ?? FULL}
      backgroundColor="transparent"
      reachesBottom
      onChange={follow}
    >
      {/* The sheet has no ground of its own: beside the content one sees, and presses, the shade behind it. */}
      <Pressable testID="modal_shade" aria-hidden tabIndex={-1} style={styles.shade} onPress={closeModal} />
      <SheetBoundary close={closeModal}>{modalContent}</SheetBoundary>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ shade: { position: 'absolute', inset: 0 } });
