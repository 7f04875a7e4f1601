import type { RefObject } from 'react';
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import type { InelegibleProps } from './CheckinInelegibleContent';
import { CheckinInelegibleContent } from './CheckinInelegibleContent';
import { CheckinInelegibleInfantModal } from './CheckinInelegibleInfantModal';

export enum InelegibleModalType {
  Default = 0,
  Infant = 1,
}

interface CKIInelegibleBSModalProps extends InelegibleProps {
  /** `present()` opens the sheet. */
  ref: RefObject<SheetModalControls | null>;
  type?: InelegibleModalType;
}

/** Explains a refusal, or asks for the agreement on children, which only its button closes. */
export function CKIInelegibleBSModal({ ref, type, ...about }: CKIInelegibleBSModalProps) {
  const navigation = useNavigation();
  if (type !== InelegibleModalType.Infant) {
    return (
      <CustomBottomSheetModal ref={ref} enableDynamicSizing>
        <CheckinInelegibleContent {...about} bottomSheetRef={ref} />
      </CustomBottomSheetModal>
    );
  }
  // Who does not agree leaves the screen.
  const leave = (): void => {
    ref.current?.dismiss();
    goBack(navigation);
  };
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
