import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import BottomSheet, { BottomSheetBackdrop, BottomSheetView } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import { useModal } from '@/core/navigation/ModalProvider';

/** The app-wide sheet: shows what `openModal` was given, over every screen. */
export function ModalRouter() {
  const { closeModal, modalContent, modalVisible, snapPoints } = useModal();
  if (!modalVisible) return null;

  const backdrop = (props: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop
      {...props}
      opacity={0.57}
      appearsOnIndex={1}
      disappearsOnIndex={0}
      pressBehavior="none"
      onPress={closeModal}
    />
  );

  return (
    <BottomSheet
      index={1}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      enableHandlePanningGesture={false}
      backgroundComponent={null}
      backdropComponent={backdrop}
      handleStyle={styles.handle}
      handleIndicatorStyle={styles.indicator}
      onChange={(index) => {
        if (index === 0) closeModal();
      }}
    >
      <BottomSheetView style={styles.content}>{modalContent}</BottomSheetView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  handle: { opacity: 0.3 },
  indicator: { backgroundColor: 'transparent', shadowOpacity: 0.3 },
  content: { flex: 1 },
});
