/*
 * Picks what to draw from the state of the controller hook: a loading indicator, a request for the
 * passport first, or the one form whose turn it is. The form gets the controller's form object as
 * its props and is looked up by its doc. A refusal by the partner is drawn above the form and does
 * not replace it, so what was typed stays in view.
 */
import type { ComponentType } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Alert } from '@/design-system/components/alerts/Alert';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { CenteredIndicator } from '@/design-system/components/loaders/CenteredIndicator';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TypesDocuments } from '@/reservation/passenger-header/typesDocuments';
import { useSeamlessCKIErrors } from '../../seamless/useSeamlessCKIErrors';
import type { LegDocuments } from '../logic/useLegDocuments';
import type { DocumentFormProps } from './formProps';
import { BasicDetailsForm } from './forms/BasicDetailsForm';
import { EmergencyContactForm } from './forms/EmergencyContactForm';
import { ImmigrationForm } from './forms/ImmigrationForm';
import { PassportForm } from './forms/PassportForm';
import { DestinationForm, StayAndReturnForm } from './forms/StayForms';
import { StayInHavanaComponent } from './forms/StayInHavana';
import { ResidenceForm, VisaInformationForm, VisaOrResidenceForm } from './forms/VisaForms';
import { useDocumentsController } from './useDocumentsController';

/**
 * Typed as a Record over TypesDocuments, so a new kind of document does not compile until it has a
 * form here. Several kinds may share a component: both spellings of the destination open
 * DestinationForm.
 */
const FORMS: Record<TypesDocuments, ComponentType<DocumentFormProps>> = {
  BASIC_DETAILS: BasicDetailsForm,
  PASSPORT: PassportForm,
  VISA: VisaInformationForm,
  VISA_OR_RSDN: VisaOrResidenceForm,
  RESIDENCE: ResidenceForm,
  DESTINATION: DestinationForm,
  DESTINATION_ADRESS: DestinationForm,
  // Of an address at home only the country is asked, with the passport.
  RESIDENCE_ADRESS: PassportForm,
  EMERGENCY_CONTACT: EmergencyContactForm,
  STAY_AND_RETURN: StayAndReturnForm,
  TYPE_OF_STAY_HAVANA: StayInHavanaComponent,
  'e-Ticket': ImmigrationForm,
};

/** The forms for what a passenger owes, one at a time, below the header that the stack draws. */
export default function Documents() {
  // The order of the returns matters: nothing is decided while loading, and addPassport, a
  // function only when the passport has to come first, wins over the form.
  const { addPassport, form, isLoading, leg, partnerRefusal } = useDocumentsController();
  if (isLoading) return <CenteredIndicator />;
  if (addPassport) {
    return (
      <FlowScreen
        heading="CKI_DOCUMENTS_PASSPORT_FIRST"
        detail="CKI_DOCUMENTS_PASSPORT_FIRST_DETAIL"
        footer={<AppButton copyID="CKI_DOCUMENTS_ADD_PASSPORT" onPress={addPassport} />}
      />
    );
  }
  // The key below joins passenger and document, so moving from "01.01 VISA" to "02.01 VISA" mounts
  // a new form even though the component is the same, and no local state crosses over.
  const Form = FORMS[form.doc];
  return (
    <>
      {partnerRefusal !== '' && <PartnerRefusal leg={leg} reason={partnerRefusal} />}
      <Form key={`${form.passengerNameNumber} ${form.doc}`} {...form} />
    </>
  );
}

/** The partner that flies the leg has not taken the documents; trying again would not help. */
function PartnerRefusal({ leg, reason }: { leg: LegDocuments; reason: string }) {
  // Called before the early return, as hooks must run in the same order on every render.
  const { getSeamlessCKIErrorInfo, wasSeamlessCKIError } = useSeamlessCKIErrors({
    ...leg,
    automaticFetch: true,
    reason,
  });
  // Nothing is drawn unless the hook recognises the refusal as one of its errors.
  if (!wasSeamlessCKIError) return null;
  // There may be no texts for a refusal, and then both lines fall back to fixed copy. An empty
  // title falls back too, while a description is shown as it came.
  const texts = getSeamlessCKIErrorInfo();
  return (
    <Notice role="alert">
      <Alert
        alertType="alert"
        copyID={texts?.title ? asIs(texts.title) : 'CKI_DOCUMENTS_NOT_SAVED'}
        textType="body2"
      />
      <TextBase copyID={texts ? asIs(texts.description) : 'CKI_CONFIRMATION_NOT_ELIGIBLE_DIGITAL_CKI'} />
    </Notice>
  );
}

const Notice = styled(News)`
  gap: 4px;
  padding: ${2 * GAP_SIZE}px ${HORIZONTAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;
