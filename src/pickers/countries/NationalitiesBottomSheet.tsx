import type { Ref } from 'react';
import { useTheme } from 'styled-components/native';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { useSheetModal } from '@/design-system/components/sheets/useSheetModal';
import type { NationalitiesProps } from './NationalitiesBottomSheetContent';
import { NationalitiesBottomSheetContent } from './NationalitiesBottomSheetContent';

const HEIGHT = ['80%'] as const;

/** The sheet from which a nationality, a country, a calling code or a state is chosen; its ref presents it. */
export function NationalitiesBottomSheet({
  ref,
  ...content
}: NationalitiesProps & { ref?: Ref<SheetModalControls> }) {
  const { backgroundColor, onClose } = useNationalitiesBottomSheetController();
  return (
    // A drag on the rows scrolls them.
    <CustomBottomSheetModal
      ref={ref}
      snapPoints={HEIGHT}
      backgroundColor={backgroundColor}
      enableContentPanningGesture={false}
    >
      <NationalitiesBottomSheetContent {...content} onClose={onClose} />
    </CustomBottomSheetModal>
  );
}

export function useNationalitiesBottomSheetController() {
  const { colors } = useTheme();
  const { dismiss } = useSheetModal();
  return { backgroundColor: colors.Background.Background1, onClose: dismiss };
}
