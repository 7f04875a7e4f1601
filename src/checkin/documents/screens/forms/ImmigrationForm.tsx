/*
 * Sends the traveller to an external immigration form and records their statement that it is
 * filled in. The controller hook looks up the link for this passenger and leg, holds the tick in
 * local state, and on confirmation writes it to the draft before moving the flow on. Opening the
 * link and ticking the box are independent: neither one triggers the other.
 */
import { useState } from 'react';
import { useTranslate } from '@/core/copy/translate';
import { Alert } from '@/design-system/components/alerts/Alert';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { AppCheckBox } from '@/design-system/components/selection/AppCheckBox';
import { askToLeaveTheApp } from '../../../navigation/openExternalLinkWithConfirmation';
import { useMissingFormsViewModel } from '../../../store/useMissingFormsViewModel';
import { useHandlerStorageDocs } from '../../logic/useHandlerStorageDocs';
import { useLegDocuments } from '../../logic/useLegDocuments';
import type { DocumentFormProps } from '../formProps';
import { Card } from './fields';

/** The destination's own web form. The airline can't see it, and takes the traveller's word. */
export function ImmigrationForm(props: DocumentFormProps) {
  const translateNow = useTranslate();
  const { handleAcknowledgeButton, handleCheckBoxPressed, handleCompleteFormButton, isFormCompleted } =
    useImmigrationFormController(props);
  // The footer button stays disabled until the box is ticked. The open button is drawn only when
  // there is a handler, that is, when a link was found; the box can be ticked either way.
  return (
    <FlowScreen
      heading="CKI_IMMIGRATION_HEADING"
      detail="CKI_IMMIGRATION_DETAIL"
      footer={
        <AppButton
          copyID="CKI_IMMIGRATION_CONFIRM"
          isDisabled={!isFormCompleted}
          isLoading={props.updateDocumentsIsLoading}
          onPress={handleAcknowledgeButton}
        />
      }
    >
      <Card>
        <Alert alertType="alert" copyID="CKI_IMMIGRATION_WARNING" textType="callout1" />
        {handleCompleteFormButton && (
          <AppButton appearance="outline" copyID="CKI_IMMIGRATION_OPEN" onPress={handleCompleteFormButton} />
        )}
      </Card>
      <AppCheckBox
        isRightLabel
        label={translateNow('CKI_IMMIGRATION_FILLED')}
        initialChecked={isFormCompleted}
        onCheckedChange={handleCheckBoxPressed}
      />
    </FlowScreen>
  );
}

function useImmigrationFormController({ passengerNameNumber, savePaxInfoData }: DocumentFormProps) {
  const { currentFlight, currentLegCode, currentPnrCode } = useLegDocuments();
  const { writeDrafts } = useHandlerStorageDocs({ currentPnrCode });
  const { missingFormsUIModel } = useMissingFormsViewModel({
    automaticFetch: true,
    currentFlight,
    currentLegCode,
    currentPnrCode,
    passengerNameNumber,
  });
  // Starts unticked on each mount and isn't read back from the draft, so a traveller who returns
  // to a remounted screen has to tick it again.
  const [immigrationFormFilled, setImmigrationFormFilled] = useState(false);
  // Undefined as long as the model has no form, or no link, for this passenger on this leg.
  const link = missingFormsUIModel.getImmigrationFormByPax(passengerNameNumber, currentLegCode)?.bookingLink;
  return {
    isFormCompleted: immigrationFormFilled,
    // Flips the state and ignores whatever the checkbox passes. That works because both start from
    // the same value through `initialChecked`: the first press gives true, the second false.
    handleCheckBoxPressed: (): void => setImmigrationFormFilled(!immigrationFormFilled),
    handleCompleteFormButton: link ? () => askToLeaveTheApp(link) : undefined,
    handleAcknowledgeButton: (): void => {
      // Has to come before `savePaxInfoData`, which may send all the drafts; the other way round,
      // this answer could be left out. The button works only when ticked, so the value written
      // here is true.
      writeDrafts({ [passengerNameNumber]: { immigrationFormFilled } });
      savePaxInfoData({ updateInService: true });
    },
  };
}
