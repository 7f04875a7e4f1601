/*
 * Wraps the agreement in a bottom sheet that the parent opens through `ref`. The same ref goes to
 * the content, so that it can control the sheet as well.
 */
import type { RefObject } from 'react';
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { CheckinInelegibleInfantModal } from '../../trip-card/ineligible/CheckinInelegibleInfantModal';

/** Asks for the agreement on children, which only its button closes. */
export function ChildrenAgreementSheet({ ref }: { ref: RefObject<SheetModalControls | null> }) {
  const navigation = useNavigation();
  // Who does not agree leaves the screen.
  const leave = (): void => {
    ref.current?.dismiss();
    goBack(navigation);
  };
  // Backdrop presses and dragging down are switched off, so neither can get round the agreement;
  // going back runs `leave`.
  return (
    <CustomBottomSheetModal
      ref={ref}
      enableDynamicSizing
      disableBackdropPress
      enablePanDownToClose={false}
      onBack={leave}
    >
      <CheckinInelegibleInfantModal bottomSheetRef={ref} />
    </CustomBottomSheetModal>
  );
}
