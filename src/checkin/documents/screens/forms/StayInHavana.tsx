/*
 * Asks a passenger bound for Havana whether they count as a US person and, if they do, takes them
 * through an agreement to the reason for their stay. A single `view` state decides which of three
 * screens is rendered, moving from question to agreement to reason. The answer "no" takes another
 * way out: it writes the draft itself and calls `savePaxInfoData`, without going through the
 * shared form. The reason screen is an ordinary document form built on `useDocumentForm`, except
 * that its choices come from the missing-forms model.
 */
import { useState } from 'react';
import { useController } from 'react-hook-form';
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { useCustomAlert } from '@/design-system/components/dialog/useCustomAlert';
import { ErrorHandlerRetry } from '@/design-system/components/errors/ErrorHandlerRetry';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { FormError } from '@/design-system/components/forms/FormError';
import { CenteredIndicator } from '@/design-system/components/loaders/CenteredIndicator';
import { AppCheckBox } from '@/design-system/components/selection/AppCheckBox';
import { RadioInput } from '@/design-system/components/selection/RadioInput';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useMissingFormsViewModel } from '../../../store/useMissingFormsViewModel';
import { mapReasonsCodesDocumentation } from '../../logic/choices';
import { passengerDraftsOf } from '../../logic/draft';
import { draftOnFile } from '../../logic/onFile';
import { stayInHavanaValidationSchema } from '../../logic/schemas';
import { useHandlerStorageDocs } from '../../logic/useHandlerStorageDocs';
import { useLegDocuments } from '../../logic/useLegDocuments';
import { DocumentForm } from '../DocumentForm';
import type { DocumentFormProps } from '../formProps';
import { useDocumentForm } from '../useDocumentForm';
import { Card } from './fields';

/** The declaration for a flight to Havana: the question, for a US person the agreement, and then the reason. */
export function StayInHavanaComponent(props: DocumentFormProps) {
  const { handleAcceptAgreementsCTA, handleIsUSPersonCTA, handleNotIsUSPersonCTA, view } =
    useStayInHavanaController(props);
  if (view === 'reason') return <StayInHavanaFormComponent {...props} />;
  if (view === 'agreement') return <AcceptAgreementUSPerson onAccept={handleAcceptAgreementsCTA} />;
  return (
    <AgreementUSPerson
      onAccept={handleIsUSPersonCTA}
      onCancel={handleNotIsUSPersonCTA}
      updateDocumentsIsLoading={props.updateDocumentsIsLoading}
    />
  );
}

/**
 * Holds the position in the three screens and the handlers that move it. The two "yes" steps
 * change nothing but `view`; the draft is written here only when the passenger confirms that they
 * are not a US person.
 */
function useStayInHavanaController({ passengerNameNumber, savePaxInfoData }: DocumentFormProps) {
  const leg = useLegDocuments();
  const translateNow = useTranslate();
  const { showAlert } = useCustomAlert();
  const { getChangedData, writeDrafts } = useHandlerStorageDocs(leg);
  // A `taok` that is already there skips the question and the agreement. `useState` takes this
  // value on the first render only, so a draft that changes later does not move the passenger to
  // another screen.
  const [view, setView] = useState<'question' | 'agreement' | 'reason'>(
    draftOnFile(leg, passengerNameNumber).taok ? 'reason' : 'question',
  );

  // Empties `taok` together with `isUSPerson: false`, so no earlier reason stays beside a "no".
  // This form's kind is also taken off the invalid list while the others stay: ['VISA',
  // 'TYPE_OF_STAY_HAVANA'] becomes ['VISA']. Without a held draft the list is undefined.
  const declareNotUSPerson = (): void => {
    const held = passengerDraftsOf(getChangedData())[passengerNameNumber];
    const invalidForms = held?.invalidForms?.filter((kind) => kind !== 'TYPE_OF_STAY_HAVANA');
    writeDrafts({ [passengerNameNumber]: { isUSPerson: false, taok: '', invalidForms } });
    // Has to follow `writeDrafts`, because the send in `useDocumentsController` reads the drafts
    // when it starts. There `updateInService: true` sends at once, even if another form would come
    // next.
    savePaxInfoData({ updateInService: true });
  };

  return {
    view,
    handleIsUSPersonCTA: (): void => setView('agreement'),
    handleAcceptAgreementsCTA: (): void => setView('reason'),
    // Only the confirming button carries a handler. Cancelling writes nothing and leaves `view` at
    // the question.
    handleNotIsUSPersonCTA: (): void =>
      showAlert(translateNow('CKI_HAVANA_CONFIRM_TITLE'), translateNow('CKI_HAVANA_CONFIRM_DESCRIPTION'), [
        { text: translateNow('CKI_HAVANA_CONFIRM_NOT'), style: 'cancel' },
        { text: translateNow('CKI_HAVANA_CONFIRM_YES'), onPress: declareNotUSPerson },
      ]),
  };
}

const US_PERSONS = [
  'CKI_HAV_U_S_CITIZENS_DETAIL',
  'CKI_HAV_U_S_RESIDENTS_DETAILS',
  'CKI_HAV_AGREEMENT_1',
  'CKI_HAV_AGREEMENT_2',
] as const;

/**
 * "No" can start the send while this screen is still up, which is why both buttons take the
 * loading flag.
 */
const AgreementUSPerson = (props: {
  onAccept: () => void;
  onCancel: () => void;
  updateDocumentsIsLoading: boolean;
}) => (
  <FlowScreen
    heading="CKI_HAV_CONSIDERED_US_PAX"
    footer={
      <>
        <AppButton
          copyID="CKI_HAV_US_PAX_YES"
          isLoading={props.updateDocumentsIsLoading}
          onPress={props.onAccept}
        />
        <AppButton
          appearance="outline"
          copyID="CKI_HAV_US_PAX_NOT"
          isLoading={props.updateDocumentsIsLoading}
          onPress={props.onCancel}
        />
      </>
    }
  >
    <Card>
      {US_PERSONS.map((copyID) => (
        <Point key={copyID}>
          <Bullet />
          <Words copyID={copyID} textType="body1" />
        </Point>
      ))}
    </Card>
    <TextBase copyID="CKI_HAV_SELECT_AGREEMENT" textType="body1" />
  </FlowScreen>
);

/**
 * The tick is local to this screen: it unlocks the button, is not written to the draft, and is
 * gone once `view` moves on and the component unmounts.
 */
function AcceptAgreementUSPerson({ onAccept }: { onAccept: () => void }) {
  const translateNow = useTranslate();
  const [isAgreementAccepted, setIsAgreementAccepted] = useState(false);
  return (
    <FlowScreen
      heading="CKI_HAV_AGREEMENT_3"
      footer={
        <AppButton copyID="GENERAL_BUTTONS_CONTINUE" isDisabled={!isAgreementAccepted} onPress={onAccept} />
      }
    >
      <TextBase copyID="CKI_HAV_AGREEMENT_4" textType="body1" />
      <Card>
        <AppCheckBox
          isRightLabel
          isFlexStart
          label={`${translateNow('CKI_HAV_AGREEMENT_5')} ${translateNow('CKI_HAV_AGREEMENT_5_1')}`}
          initialChecked={isAgreementAccepted}
          onCheckedChange={() => setIsAgreementAccepted(!isAgreementAccepted)}
        />
      </Card>
    </FlowScreen>
  );
}

/**
 * The form hook runs before the early return for missing codes, since React needs the same hooks
 * in the same order on every render. Move that return no higher than the last hook.
 */
function StayInHavanaFormComponent(props: DocumentFormProps) {
  const { passengerNameNumber } = props;
  const { currentFlight, currentLegCode, currentPnrCode } = useLegDocuments();
  const { isLoadingMissingForms, missingFormsUIModel, retrieveMissingForms } = useMissingFormsViewModel({
    automaticFetch: true,
    currentFlight,
    currentLegCode,
    currentPnrCode,
    passengerNameNumber,
  });
  // `toDraft` derives the flag from the reason: a chosen code gives `isUSPerson: true`, an empty
  // `taok` gives false. `useDocumentForm` offers the `forAll` box only where `elegiblesPaxIds`
  // holds somebody else.
  const form = useDocumentForm(props, {
    kind: 'TYPE_OF_STAY_HAVANA',
    resolver: stayInHavanaValidationSchema,
    // Only a US person gives a reason: the two can never be sent apart.
    toDraft: (values) => ({ ...values, isUSPerson: Boolean(values.taok) }),
    forAll: 'applyAllPaxesStayInHavana',
  });
  const segmentCode = currentFlight.getSegmentCodeToHavana(currentLegCode) ?? '';
  // Codes become strings here because they serve as React keys and are compared with the field's
  // value by `===`; a number would never equal the stored text.
  const codes = missingFormsUIModel
    .getMissingFormsDocumentsByPax(passengerNameNumber, currentLegCode, segmentCode)
    .map(({ code }) => String(code));

  // An empty list means either that the answer is still on its way or that it brought nothing to
  // choose from, and the loading flag tells these apart. Codes that are already there keep the
  // form on show during a further load.
  if (codes.length === 0) {
    return isLoadingMissingForms ? (
      <CenteredIndicator />
    ) : (
      <FlowScreen>
        <ErrorHandlerRetry onRefresh={() => retrieveMissingForms()} />
      </FlowScreen>
    );
  }
  return (
    <DocumentForm form={form} heading="CKI_HAV_REASON_HEADING" detail="CKI_HAV_REASON_DETAIL">
      <Reasons codes={codes} />
    </DocumentForm>
  );
}

/**
 * `useController` gets no `control`, so it takes the form from context and this component must be
 * rendered inside a form provider.
 */
function Reasons({ codes }: { codes: string[] }) {
  const translateNow = useTranslate();
  const { field, fieldState } = useController({ name: 'taok' });
  return (
    <>
      {fieldState.invalid && <FormError errorMessage={asIs(fieldState.error?.message ?? '')} />}
      <List role="radiogroup" aria-label={translateNow('CKI_HAV_REASON_HEADING')}>
        {codes.map((code) => (
          <RadioInput
            key={code}
            isCircle
            copyID={mapReasonsCodesDocumentation[code] ?? asIs(code)}
            value={code}
            checked={field.value === code}
            handlePress={field.onChange}
          />
        ))}
      </List>
    </>
  );
}

/**
 * These rules come after those of `Card` and win: the gap goes from 12px to 0 and the vertical
 * padding from 16px to 8px, while the sides keep 16px.
 */
const List = styled(Card)`
  gap: 0px;
  padding: 8px 16px;
`;

const Point = styled.View`
  flex-direction: row;
  gap: 12px;
`;

/**
 * The 10px margin plus half of the 4px height puts the dot's centre 12px below the top of the row,
 * so it stays by the first line when the text wraps.
 */
const Bullet = styled.View`
  width: 4px;
  height: 4px;
  margin-top: 10px;
  border-radius: 2px;
  background-color: ${({ theme }) => theme.colors.Text.TextPrimary};
`;

/**
 * Takes the width left beside the bullet, so that long text wraps inside the card.
 */
const Words = styled(TextBase)`
  flex: 1;
`;
