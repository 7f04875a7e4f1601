/*
 * Puts a question with two answers in a bottom sheet: overwrite the document in the profile, or
 * continue without saving. The owner passes a ref to the sheet and one callback for each answer.
 * The same ref goes to the sheet and to the content inside it, so that a button can close the
 * sheet that it stands in. Swapping the wording per document is left to the controller hook.
 */
import type { RefObject } from 'react';
import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { DocumentType } from '@/platform/scan';

/**
 * The ref holds null while no sheet is mounted, so its users have to allow for that.
 */
type SheetRef = RefObject<SheetModalControls | null>;

/**
 * What is asked and what follows. Both callbacks are optional; an answer without one just closes
 * the sheet.
 */
interface Question {
  doc: DocumentType;
  onPressOverwriteAndContinue?: () => void;
  onPressContinueWithoutSaving?: () => void;
}

/** Asks before a document takes the place of the one in the profile. Dismissing it answers nothing. */
export const SaveOverwrittenBSModal = ({ ref, ...question }: Question & { ref: SheetRef }) => (
  <CustomBottomSheetModal ref={ref} enableDynamicSizing>
    <SaveToProfileOverwrittenModal {...question} bottomSheetRef={ref} />
  </CustomBottomSheetModal>
);

/**
 * Draws only; the wording and the handlers come from the hook below.
 */
function SaveToProfileOverwrittenModal(props: Question & { bottomSheetRef?: SheetRef }) {
  const { documentCopyID, handleOnPressContinueWithoutSaving, handleOnPressOverwriteAndContinue } =
    useSaveToProfileOverwrittenModalController(props);
  return (
    <Content>
      <Words>
        <CustomIcon name="EditDocument" />
        <TextBase copyID="CKI_OVERWRITTEN_INFORMATION" textType="title3" align="center" role="heading" />
        <TextBase
          copyID="CKI_OVERWRITTEN_JUST_ONE_DOCUMENT"
          copyIDOptions={{ document: documentCopyID }}
          align="center"
        />
      </Words>
      <AppButton
        appearance="outline"
        copyID="CKI_OVERWRITTEN_WITHOUT_SAVING"
        onPress={handleOnPressContinueWithoutSaving}
      />
      <AppButton copyID="CKI_OVERWRITTEN_ACTIONABLE_SAVE" onPress={handleOnPressOverwriteAndContinue} />
    </Content>
  );
}

function useSaveToProfileOverwrittenModalController({
  bottomSheetRef,
  doc,
  onPressContinueWithoutSaving,
  onPressOverwriteAndContinue,
}: Question & { bottomSheetRef?: SheetRef }) {
  const translateNow = useTranslate();
  return {
    documentCopyID: translateNow(`CKI_TITLE_${doc}`).toLowerCase(),
    // The callback runs first and the sheet closes after it, without waiting for anything that the
    // callback started. If the callback throws, the sheet stays open.
    handleOnPressContinueWithoutSaving: (): void => {
      onPressContinueWithoutSaving?.();
      bottomSheetRef?.current?.dismiss();
    },
    handleOnPressOverwriteAndContinue: (): void => {
      onPressOverwriteAndContinue?.();
      bottomSheetRef?.current?.dismiss();
    },
  };
}

const Content = styled.View`
  gap: 12px;
  padding: ${GAP_SIZE}px ${HORIZONTAL_PADDING}px ${4 * GAP_SIZE}px;
`;

const Words = styled.View`
  align-items: center;
  gap: 12px;
  padding-bottom: 12px;
`;
