/*
 * Puts the explanation of a refusal into a bottom sheet. One ref goes to both sheet and content:
 * the owner opens the sheet with it, the content's buttons dismiss it, and its presence makes the
 * content choose the sheet layout.
 */
import type { RefObject } from 'react';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import type { InelegibleProps } from './CheckinInelegibleContent';
import { CheckinInelegibleContent } from './CheckinInelegibleContent';

interface CKIInelegibleBSModalProps extends InelegibleProps {
  /** `present()` opens the sheet. */
  ref: RefObject<SheetModalControls | null>;
}

/** Explains a refusal. */
export const CKIInelegibleBSModal = ({ ref, ...about }: CKIInelegibleBSModalProps) => (
  <CustomBottomSheetModal ref={ref} enableDynamicSizing>
    <CheckinInelegibleContent {...about} bottomSheetRef={ref} />
  </CustomBottomSheetModal>
);
