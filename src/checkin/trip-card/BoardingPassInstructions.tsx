/*
 * Opens a bottom sheet that tells why a leg has no boarding passes, from a title and an outlined
 * button on the card. The outer component owns the ref to the sheet and hands it to the content,
 * which can so dismiss the sheet it stands in. A controller hook takes the reason of one refused
 * passenger, looks up its description, image and link, and returns ready values with two handlers.
 */
import type { RefObject } from 'react';
import { useRef } from 'react';
import styled from 'styled-components/native';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { asIs } from '@/core/copy/translate';
import { getDomainFromURL } from '@/core/text/addresses';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { askToLeaveTheApp } from '../navigation/openExternalLinkWithConfirmation';
import type { LegNames } from '../store/useCheckinLeg';
import { useElegibilityInfo } from '../store/useElegibilityInfo';
import { useGetEligibilityViewModel } from '../store/useGetEligibilityViewModel';
import { Advice, ModalBody } from './ineligible/Advice';

interface ActionableProps {
  legCode: string;
  /** The card's own trip; the flow's without it. */
  reservationCode?: string;
}

/** For a leg on which everybody is refused a pass for one reason: the way to that reason. */
export function BoardingPassInstructionsActionable({ legCode, reservationCode }: ActionableProps) {
  // Null until the sheet is mounted, so both `present` and `dismiss` go through `?.` and do
  // nothing without it.
  const sheet = useRef<SheetModalControls>(null);
  return (
    <Instructions>
      <TextBase copyID="CKI_BOARDINGPASS_INSTRUCTIONS_TITLE" textType="body1" align="center" />
      <AppButton
        appearance="outline"
        copyID="CKI_BOARDINGPASS_INSTRUCTIONS_BTN"
        onPress={() => sheet.current?.present()}
      />
      <CustomBottomSheetModal ref={sheet} enableDynamicSizing>
        <BoardingPassInstructions
          bottomSheetRef={sheet}
          currentLegCode={legCode}
          currentPnrCode={reservationCode}
        />
      </CustomBottomSheetModal>
    </Instructions>
  );
}

type InstructionsProps = LegNames & { bottomSheetRef: RefObject<SheetModalControls | null> };

function BoardingPassInstructions(props: InstructionsProps) {
  const { firstDescription, firstLink, handleClose, imageURL, isLoading, linkText, showAlertMessage } =
    useBoardingPassInstructionsController(props);
  // Without a link the closing button is the only one and is filled; with a link it steps back to
  // plain text, and the button to the link leads.
  return (
    <ModalBody>
      <Advice
        title="CKI_BOARDINGPASS_MODAL_TITLE"
        description={firstDescription}
        imageURL={imageURL}
        isLoading={isLoading}
      />
      {!!firstLink && (
        <AppButton copyID="CKI_CHECK_IN_GO_TO_LINK" copyIDOptions={{ linkText }} onPress={showAlertMessage} />
      )}
      <AppButton
        appearance={firstLink ? 'text' : 'filled'}
        copyID="CKI_INELEGIBLE_GOT_IT"
        onPress={handleClose}
      />
    </ModalBody>
  );
}

function useBoardingPassInstructionsController({ bottomSheetRef, ...names }: InstructionsProps) {
  const { getAllIneligibleBoardingPassesByLeg } = useGetEligibilityViewModel(names);
  const { elegibilityInfo, isLoadingElegibilityInfo } = useElegibilityInfo({
    ...names,
    automaticFetch: true,
  });
  // One passenger speaks for the leg: the first of the first group. That is enough because
  // CheckinButtons shows these instructions only where all are refused for the same reason. With
  // no group the reason is undefined, and the lookup has to cope with that.
  const reason = getAllIneligibleBoardingPassesByLeg(names.currentLegCode)[0]?.passengers[0]
    ?.reasonInelegible;
  const { description, image, link } = elegibilityInfo(reason, true);
  const handleClose = (): void => bottomSheetRef.current?.dismiss();
  return {
    firstDescription: asIs(description),
    firstLink: link,
    handleClose,
    imageURL: image ? getLinkToCMSImage(image) : null,
    isLoading: isLoadingElegibilityInfo,
    linkText: getDomainFromURL(link),
    // Staying in the app closes the sheet too, since `handleClose` also serves as `onCancel`.
    showAlertMessage: (): void => askToLeaveTheApp(link, { onCancel: handleClose }),
  };
}

const Instructions = styled.View`
  gap: 16px;
`;
