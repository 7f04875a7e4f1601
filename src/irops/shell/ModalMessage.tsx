/*
 * Lays out a heading, a text, optional children and two buttons in a bottom sheet. The owner
 * decides through its visible prop when the sheet opens, and hears through onRequestClose that it
 * has closed. The main button only calls the owner, while the close button dismisses the sheet
 * itself through its ref.
 */
import type { PropsWithChildren } from 'react';
import { useRef } from 'react';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';

interface ModalMessageProps {
  /**
   * Never changed in here, so an owner has to set it to false once it is told of the closing.
   */
  visible: boolean;
  titCopyID: Copy;
  desCopyID: Copy;
  /**
   * Goes to the title and the text alike, but not to the button labels.
   */
  copyOptions?: CopyOptions;
  buttonCopyID?: Copy;
  /**
   * Does not close the sheet, so the owner can keep it open to show progress or a failure.
   */
  onPress?: () => void;
  /** Holds the sheet open. */
  isLoading?: boolean;
  /** Told however the sheet is closed. */
  onRequestClose?: () => void;
  testID?: string;
}

/** A short message with one way on. Its children stand between the text and the buttons. */
export function ModalMessage({
  buttonCopyID = 'IROPS_MODAL_CHECKIN_CONTINUE',
  children,
  copyOptions,
  desCopyID,
  isLoading = false,
  onPress,
  onRequestClose,
  testID,
  titCopyID,
  visible,
}: PropsWithChildren<ModalMessageProps>) {
  const sheet = useRef<SheetModalControls>(null);
  // While loading, the backdrop, the downward swipe and the close button are all blocked together;
  // leaving one active would let the sheet go in the middle of the owner's work.
  return (
    <CustomBottomSheetModal
      ref={sheet}
      visible={visible}
      enableDynamicSizing
      testID={testID}
      disableBackdropPress={isLoading}
      enablePanDownToClose={!isLoading}
      onClose={onRequestClose}
    >
      <SheetBody>
        <TextBase copyID={titCopyID} copyIDOptions={copyOptions} textType="title3" role="heading" />
        <News aria-live="polite">
          <TextBase
            copyID={desCopyID}
            copyIDOptions={copyOptions}
            textType="body1"
            fontColor="TextSeconday"
          />
        </News>
        {children}
        <AppButton copyID={buttonCopyID} isLoading={isLoading} onPress={onPress} />
        <AppButton
          appearance="text"
          copyID="GENERAL_CLOSE"
          isDisabled={isLoading}
          onPress={() => sheet.current?.dismiss()}
        />
      </SheetBody>
    </CustomBottomSheetModal>
  );
}
